/*
 * Draws a card's emblem to fit a given size, in the theme's gold. Cards without a suit get a Roman
 * numeral, pentacles a ringed star, and the other suits a few absolutely placed bars. The first
 * two cases return early, which leaves just the suits that BARS knows for its lookup.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import type { Suit, TarotCard } from '@/lore/astrology/tarot/types';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';

/**
 * The index is the card's number, so the order matters and 0 needs its own entry.
 */
const NUMERALS =
  '0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI'.split(' ');

/** Bars from which a sign is put together, in a square of 24: left, top, width, height, and the rounding below. */
const BARS: Record<Exclude<Suit, 'pentacles'>, [number, number, number, number, number][]> = {
  wands: [
    [10.5, 0, 3, 24, 1.5],
    [5, 5, 5, 3, 3],
    [14, 2, 5, 3, 3],
    [14, 10, 5, 3, 3],
  ],
  cups: [
    [4, 1, 16, 12, 8],
    [11, 13, 2, 7, 0],
    [6.5, 20, 11, 2.5, 0],
  ],
  swords: [
    [10.75, 0, 2.5, 23, 1],
    [5.5, 15, 13, 2.5, 1],
    [9.75, 20.5, 4.5, 3.5, 2],
  ],
};

/** What a card shows: the number of a greater one, the sign of a suit. */
export function Emblem({ card, size }: { card: TarotCard; size: number }) {
  const { c } = useTheme();
  // Scales the square of 24: at size 48 a unit is 2, and the staff of the wands stands 21 from the
  // left, 6 wide and 48 high.
  const unit = size / 24;
  if (card.suit === null) {
    const numeral = NUMERALS[card.number] as string;
    // VIII or XVIII would run too wide: at size 50 they get 31, while XXI, with three letters,
    // gets 40.
    const fontSize = size * (numeral.length > 3 ? 0.62 : 0.8);
    return (
      <Text style={{ fontSize, lineHeight: size, fontWeight: '700', color: c.gold }}>
        {numeral}
      </Text>
    );
  }
  if (card.suit === 'pentacles') {
    return (
      <View
        style={{
          width: size,
          height: size,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 2 * unit,
          borderRadius: size / 2,
          borderColor: c.gold,
        }}
      >
        <Ionicons name="star" size={size * 0.6} color={c.gold} />
      </View>
    );
  }
  return (
    <View style={{ width: size, height: size }}>
      {BARS[card.suit].map(([left, top, width, height, rounding]) => (
        <View
          key={`${left} ${top}`}
          style={{
            position: 'absolute',
            left: left * unit,
            top: top * unit,
            width: width * unit,
            height: height * unit,
            borderBottomLeftRadius: rounding * unit,
            borderBottomRightRadius: rounding * unit,
            backgroundColor: c.gold,
          }}
        />
      ))}
    </View>
  );
}
