import { StyleSheet, View } from 'react-native';
import type { ZiweiLayer, ZiweiPalace, ZiweiScope } from '@/lore/ziwei/board';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { isPhone } from '@/platform/isPhone';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { palaceName, TEXTS } from '../ziweiTexts';
import { Star } from './Stars';
import { spokenPalace } from './spokenPalace';

interface PalaceCellProps {
  palace: ZiweiPalace;
  scope: ZiweiScope | null;
  layer: ZiweiLayer | null;
  isSelected: boolean;
  /** It is read together with the selected one. */
  isRead: boolean;
  onSelect: (index: PalaceIndex | null) => void;
}

/** One of the twelve palaces: its stars, and below them what it is called and its ten years. */
export function PalaceCell({
  palace,
  scope,
  layer,
  isSelected,
  isRead,
  onSelect,
}: PalaceCellProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(cellStyles);
  const { index, name, heavenlyStem, earthlyBranch, majorStars, minorStars, decadal } = palace;
  const drawn = (
    kind: 'major' | 'minor',
    star: (typeof majorStars | typeof minorStars)[number],
  ) => (
    <Star
      key={star.name}
      kind={kind}
      name={star.name}
      brightness={kind === 'major' ? star.brightness : undefined}
      birth={star.mutagen}
      layer={layer?.mutagens.find((each) => each.star === star.name)?.mutagen}
    />
  );
  return (
    <View style={[styles.cell, isRead && styles.read]}>
      <View style={styles.stars} aria-hidden={isPhone}>
        {majorStars.map((star) => drawn('major', star))}
        <View style={styles.others}>
          {minorStars.map((star) => drawn('minor', star))}
          {layer?.stars[index].map((star, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the next day's star takes the place of this one
            <Star key={place} kind="flowing" name={star} />
          ))}
        </View>
      </View>
      <View style={[styles.foot, lang === 'en' && styles.names]} aria-hidden={isPhone}>
        <Text style={styles.name}>{palaceName(name, lang)}</Text>
        {scope && layer && (
          <Text style={[styles.layer, layer.index === index && styles.life]}>
            {t.marks[scope] + palaceName(layer.palaceNames[index], lang).replace('宫', '')}
          </Text>
        )}
      </View>
      <View style={styles.foot} aria-hidden={isPhone}>
        <Text style={styles.note}>{`${heavenlyStem}${earthlyBranch}`}</Text>
        {palace.isBodyPalace && <Text style={styles.tag}>{t.body}</Text>}
        {palace.isOriginalPalace && <Text style={styles.tag}>{t.origin}</Text>}
        <Text style={styles.note}>{decadal.range.join('–')}</Text>
      </View>
      {/* Over the cell, so that a step in time leaves it alone. */}
      <Pressable
        style={[StyleSheet.absoluteFill, isSelected && styles.frame]}
        onPress={() => onSelect(isSelected ? null : index)}
        // In browsers, what the layer brings is read where it stands.
        accessibilityLabel={spokenPalace(palace, scope, isPhone ? layer : null, lang)}
        accessibilityState={{ selected: isSelected }}
        testID={`palace-${earthlyBranch}`}
      />
    </View>
  );
}

const cellStyles = sheetOf((c) => ({
  cell: {
    flexGrow: 1,
    minHeight: 116 * c.fontScale,
    // A hairline for two neighbours.
    marginRight: -1,
    marginBottom: -1,
    paddingTop: 5,
    paddingBottom: 3,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  read: { backgroundColor: c.cardAlt },
  // Within the cell: its own border lies under those of its neighbours.
  frame: { borderWidth: 2, borderColor: c.brand },
  stars: { flexGrow: 1, flexDirection: 'row', paddingBottom: 2 },
  others: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 3 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 2,
  },
  // In English two names have no room side by side.
  names: { flexDirection: 'column', alignItems: 'flex-start', paddingBottom: 2 },
  name: { fontSize: 13, lineHeight: 17, fontWeight: '900', color: c.brand },
  layer: { fontSize: 11, lineHeight: 15, fontWeight: '700', color: c.gold },
  life: { paddingHorizontal: 2, borderRadius: 3, color: c.card, backgroundColor: c.gold },
  note: { fontSize: 11, lineHeight: 14, fontVariant: ['tabular-nums'], color: c.muted },
  tag: { fontSize: 11, lineHeight: 14, fontWeight: '800', color: c.brand },
}));
