/*
 * Draws one palace as a pressable cell: stars at the top, then the palace name beside its name in
 * the viewed layer, then stem and branch, the body mark and the age range. It keeps no state of
 * its own; selection comes in through the props and a press goes back out through onPress. The
 * natal palace supplies the base content, and the layer, if there is one, is laid over it by
 * palace index and by star name.
 */
import { View } from 'react-native';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import type { Palette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import type { ZiweiLayer, ZiweiPalace } from '../board';
import { Star } from './Stars';

interface PalaceCellProps {
  palette: Palette;
  palace: ZiweiPalace;
  /**
   * Null shows the natal board alone: no second mutagen on the stars, no flowing stars and no
   * second palace name.
   */
  layer: ZiweiLayer | null;
  /**
   * Put straight before the layer's palace name, so it is not drawn when there is no layer.
   */
  layerMark: string;
  /**
   * Wins over isMeant where both are true, because its background comes later in the style array.
   */
  isSelected: boolean;
  /** It stands in the triangle of the selected one. */
  isMeant: boolean;
  onPress: () => void;
}

/** One of the twelve palaces: its stars, and below them its name and its ten years. */
export function PalaceCell({
  palette,
  palace,
  layer,
  layerMark,
  isSelected,
  isMeant,
  onPress,
}: PalaceCellProps) {
  const styles = cellStyles(palette);
  // The index also picks this palace's entry in layer.palaceNames and layer.stars, so both must be
  // in the same order as the palaces.
  const { index, name, heavenlyStem, earthlyBranch, majorStars, minorStars, decadal } = palace;
  // A name such as 财帛宫 is cut to 财帛 to save room in the narrow cell. Without a layer this stays
  // null, and the text below is left out.
  const layerName = layer && layer.palaceNames[index].replace('宫', '');
  return (
    <Pressable
      style={[styles.cell, isMeant && styles.meant, isSelected && styles.selected]}
      onPress={onPress}
      accessibilityState={{ selected: isSelected }}
      testID={`palace-${earthlyBranch}`}
    >
      <View style={styles.stars}>
        {majorStars.map((star) => (
          <Star
            key={star.name}
            palette={palette}
            kind="major"
            name={star.name}
            brightness={star.brightness}
            birth={star.mutagen}
            layer={layer?.mutagens.find((each) => each.star === star.name)?.mutagen}
          />
        ))}
        <View style={styles.others}>
          {minorStars.map((star) => (
            <Star
              key={star.name}
              palette={palette}
              kind="minor"
              name={star.name}
              birth={star.mutagen}
              layer={layer?.mutagens.find((each) => each.star === star.name)?.mutagen}
            />
          ))}
          {layer?.stars[index].map((star) => (
            <Star key={star} palette={palette} kind="flowing" name={star} />
          ))}
        </View>
      </View>
      <View style={styles.foot}>
        <Text style={styles.name}>{name}</Text>
        {layerName && (
          <Text style={[styles.layer, layer.index === index && styles.life]}>
            {layerMark + layerName}
          </Text>
        )}
      </View>
      <View style={styles.foot}>
        <Text style={styles.note}>{`${heavenlyStem}${earthlyBranch}`}</Text>
        {palace.isBodyPalace && <Text style={styles.tag}>身</Text>}
        <Text style={styles.note}>{decadal.range.join('–')}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The minimum height grows with the font scale: at 1.5 it is 168 instead of 112. Only the right
 * and bottom edges have a line, so neighbouring cells do not double it; the top and left lines of
 * the whole board are not drawn here. The life style must come after layer in the array, or its
 * text would stay gold on gold.
 */
const cellStyles = sheetOf((c) => ({
  cell: {
    flex: 1,
    minHeight: 112 * c.fontScale,
    paddingTop: 5,
    paddingBottom: 3,
    paddingHorizontal: 4,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  meant: { backgroundColor: c.cardAlt },
  selected: { backgroundColor: c.track },
  stars: { flexGrow: 1, flexDirection: 'row' },
  others: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 3 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontSize: 13, lineHeight: 17, fontWeight: '900', color: c.brand },
  layer: { fontSize: 11, lineHeight: 15, fontWeight: '700', color: c.gold },
  life: { paddingHorizontal: 2, borderRadius: 3, color: c.card, backgroundColor: c.gold },
  note: { fontSize: 11, lineHeight: 14, fontVariant: ['tabular-nums'], color: c.muted },
  tag: { fontSize: 11, lineHeight: 14, fontWeight: '800', color: c.brand },
}));
