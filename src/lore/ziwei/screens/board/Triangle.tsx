import { View } from 'react-native';
import { sanFangSiZheng } from '@/lore/ziwei/board';
import { BOARD_PLACES } from '@/lore/ziwei/boardLayout';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

interface TriangleProps {
  selected: PalaceIndex;
  /** Of the board's middle, which it crosses. */
  width: number;
  height: number;
}

/** Where along the middle's edge the four columns and rows touch it. */
const EDGE = [0, 0.25, 0.75, 1];

/** Joins a palace with those that are read together with it: the triangle, and the opposite one. */
export function Triangle({ selected, width, height }: TriangleProps) {
  const styles = useStyles(lineStyles);
  const corners = sanFangSiZheng(selected).map((index) => {
    const place = BOARD_PLACES.indexOf(index);
    return {
      x: (EDGE[place % 4] ?? 0) * width,
      y: (EDGE[Math.floor(place / 4)] ?? 0) * height,
    };
  });
  const [own, partner, opposite, other] = corners;
  const lines = [
    [own, partner],
    [partner, other],
    [other, own],
    [own, opposite],
  ];
  return lines.map(([from, to], index) => {
    if (!from || !to) return null;
    const length = Math.hypot(to.x - from.x, to.y - from.y);
    return (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        key={index}
        style={[
          styles.line,
          {
            width: length,
            left: (from.x + to.x - length) / 2,
            top: (from.y + to.y) / 2,
            transform: [{ rotate: `${Math.atan2(to.y - from.y, to.x - from.x)}rad` }],
          },
        ]}
      />
    );
  });
}

const lineStyles = sheetOf((c) => ({
  // Pale, because they run on behind the words.
  line: { position: 'absolute', height: 1, backgroundColor: c.goldSoft, opacity: 0.4 },
}));
