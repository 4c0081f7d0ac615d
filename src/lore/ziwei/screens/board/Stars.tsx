import { memo } from 'react';
import { View } from 'react-native';
import type { Brightness, Mutagen, StarName } from '@/lore/ziwei-engine/names';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

interface StarProps {
  name: StarName;
  /** The fourteen major stars lead, the stars of a layer come and go. */
  kind: 'major' | 'minor' | 'flowing';
  brightness?: Brightness;
  /** What the birth year makes of it, and what the layer does. */
  birth?: Mutagen;
  layer?: Mutagen;
}

/** A star as old charts write it: downwards, and below it how bright it is and what it turns into. */
export const Star = memo(function Star({ name, kind, brightness, birth, layer }: StarProps) {
  const styles = useStyles(starStyles);
  return (
    <View style={styles.star}>
      <Text style={[styles.name, styles[kind]]}>{name}</Text>
      {brightness && <Text style={styles.brightness}>{brightness}</Text>}
      {birth && <Seal mark={birth} of="birth" />}
      {layer && <Seal mark={layer} of="layer" />}
    </View>
  );
});

interface SealProps {
  mark: Mutagen;
  of: 'birth' | 'layer';
}

/** A transformation: what the birth brings is stamped in cinnabar, what a layer brings is drawn in gold. */
export function Seal({ mark, of }: SealProps) {
  const styles = useStyles(starStyles);
  return (
    <View style={[styles.seal, styles[of]]}>
      <Text style={[styles.mark, styles[`${of}Mark`]]}>{mark}</Text>
    </View>
  );
}

const starStyles = sheetOf((c) => ({
  star: { alignItems: 'center' },
  // As wide as one character, so that the next one begins a line.
  name: { textAlign: 'center' },
  major: {
    width: 20 * c.fontScale,
    fontSize: 17,
    lineHeight: 19,
    fontWeight: '900',
    color: c.ink,
  },
  minor: {
    width: 14 * c.fontScale,
    fontSize: 12,
    lineHeight: 14,
    fontWeight: '600',
    color: c.inkSoft,
  },
  flowing: { width: 14 * c.fontScale, fontSize: 12, lineHeight: 14, color: c.gold },
  brightness: { fontSize: 11, lineHeight: 13, color: c.muted },
  seal: {
    width: 14 * c.fontScale,
    height: 14 * c.fontScale,
    marginTop: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
  },
  birth: { backgroundColor: c.brand },
  layer: { borderWidth: 1, borderColor: c.gold },
  mark: { fontSize: 10.5, lineHeight: 13, fontWeight: '800' },
  birthMark: { color: c.onBrand },
  layerMark: { color: c.gold },
}));
