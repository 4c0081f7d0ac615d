import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import type { LineValue } from '@/lore/divination/lineValues';
import { isPhone } from '@/platform/isPhone';
import { wantsStillness } from '@/platform/stillness';
import { OriginalText } from '@/ui/text/OriginalText';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

/** How long the last coin is in the air. */
export const FLIGHT_MS = 760;

const SIZE = 52;
const GAP = 6;
const LIFT = 26;
/** How far askew each coin lies, and how much later than the first it lands. */
const COINS = [
  { tilt: '-14deg', later: 0 },
  { tilt: '9deg', later: 70 },
  { tilt: '24deg', later: 140 },
];

/** It is read downwards, then from right to left. */
const INSCRIPTION = [
  ['開', 'top'],
  ['元', 'bottom'],
  ['通', 'right'],
  ['寶', 'left'],
] as const;

interface CoinsProps {
  /** How often they have been thrown. */
  tosses: number;
  /** What the last toss gave. */
  value?: LineValue;
}

/** Three coins that fly at each toss; their sides tell the line. */
export function Coins({ tosses, value = 6 }: CoinsProps) {
  const styles = useStyles(coinStyles);
  const backs = value - 6;
  return (
    <View style={styles.coins} aria-hidden>
      {COINS.map(({ tilt, later }, index) => (
        <Coin
          key={tilt}
          tilt={tilt}
          later={later}
          tosses={tosses}
          // Varies which coin differs from the others.
          isBack={(index + tosses) % COINS.length < backs}
        />
      ))}
    </View>
  );
}

interface CoinProps {
  tosses: number;
  isBack: boolean;
  tilt: string;
  later: number;
}

function Coin({ tosses, isBack, tilt, later }: CoinProps) {
  // The characters are as large as the coin allows.
  const styles = useStyles(coinStyles, 1);
  // In half turns; and in tosses, each of which goes up and down once.
  const [turn] = useState(() => new Animated.Value(0));
  const [flight] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const halfTurns = tosses * 4 + (isBack ? 1 : 0);
    if (tosses === 0 || wantsStillness()) {
      turn.setValue(halfTurns);
      return flight.setValue(tosses);
    }
    const move = { delay: later, duration: FLIGHT_MS - 140, useNativeDriver: isPhone };
    const toss = Animated.parallel([
      Animated.timing(turn, { ...move, toValue: halfTurns, easing: Easing.out(Easing.quad) }),
      Animated.timing(flight, { ...move, toValue: tosses, easing: Easing.linear }),
    ]);
    toss.start();
    return () => toss.stop();
  }, [turn, flight, tosses, isBack, later]);

  const translateY = Animated.modulo(flight, 1).interpolate({
    inputRange: [0, 0.2, 0.5, 0.8, 1],
    outputRange: [0, -0.64 * LIFT, -LIFT, -0.64 * LIFT, 0],
  });
  const angle = (from: number) =>
    turn.interpolate({ inputRange: [0, 1], outputRange: [`${from}deg`, `${from + 180}deg`] });
  const side = (from: number) => ({
    transform: [{ perspective: 400 }, { translateY }, { rotateX: angle(from) }, { rotateZ: tilt }],
  });
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.coin, side(0)]}>
        <View style={styles.hole} />
        {INSCRIPTION.map(([character, place]) => (
          <OriginalText
            key={place}
            hans={character}
            trad={character}
            style={[styles.character, styles[place]]}
          />
        ))}
      </Animated.View>
      <Animated.View style={[styles.coin, styles.back, side(180)]}>
        <View style={styles.hole} />
      </Animated.View>
    </View>
  );
}

const coinStyles = sheetOf((c) => ({
  coins: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    // Two lie over the third.
    width: 2 * SIZE + GAP,
    columnGap: GAP,
  },
  place: { width: SIZE, height: SIZE },
  coin: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 2.5,
    borderColor: c.gold,
    backgroundColor: c.cardAlt,
    backfaceVisibility: 'hidden',
  },
  back: { backgroundColor: c.goldSoft },
  hole: {
    width: 14,
    height: 14,
    borderWidth: 1.5,
    borderColor: c.gold,
    backgroundColor: c.card,
  },
  character: {
    position: 'absolute',
    fontSize: 11,
    lineHeight: 13,
    fontWeight: '700',
    color: c.gold,
  },
  top: { top: 3 },
  bottom: { bottom: 3 },
  right: { right: 4 },
  left: { left: 4 },
}));
