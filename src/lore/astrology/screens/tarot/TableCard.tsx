import { useLayoutEffect, useState } from 'react';
import { Animated, Easing, View, type ViewStyle } from 'react-native';
import type { TarotReading } from '@/lore/astrology/tarot/draws';
import { isPhone } from '@/platform/isPhone';
import { useLang } from '@/ui/text/contexts';
import { Words } from '@/ui/text/Words';
import { isDarkPalette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { Emblem } from './Emblem';

const TURN_MS = 460;
/** How much later each card is turned than the one before. */
const NEXT_MS = 160;

/** A label stands on the upper edge of each card. */
const LABEL_ROOM = 9;

/** How long it takes until the last card lies open. */
export const turningTime = (cards: number): number => (cards - 1) * NEXT_MS + TURN_MS;

interface TableCardProps {
  width: number;
  height: number;
  /** How much of its lower end lies under another card. */
  covered: number;
  /** The place in the order in which the cards are turned. */
  index: number;
  /** Null while it lies face down. */
  drawn: TarotReading['cards'][number] | null;
  /** It is being turned over, and not open already. */
  turns: boolean;
}

/** A card on the table, face down until it is drawn. */
export function TableCard({ width, height, covered, index, drawn, turns }: TableCardProps) {
  const styles = useStyles(cardStyles);
  const [turn] = useState(() => new Animated.Value(0));
  // Runs before the next picture, which would otherwise show the new card before it is turned.
  useLayoutEffect(() => {
    turn.setValue(drawn && !turns ? 1 : 0);
    if (!drawn || !turns) return;
    const turning = Animated.timing(turn, {
      toValue: 1,
      delay: index * NEXT_MS,
      duration: TURN_MS,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: isPhone,
    });
    turning.start();
    return () => turning.stop();
  }, [turn, drawn, turns, index]);

  const side = (from: number) => {
    const rotateY = turn.interpolate({
      inputRange: [0, 1],
      outputRange: [`${from}deg`, `${from + 180}deg`],
    });
    return [styles.side, { width, height, transform: [{ perspective: 800 }, { rotateY }] }];
  };
  return (
    <View style={{ width, height }}>
      <Animated.View style={[side(0), styles.back]}>
        <View style={styles.backFrame}>
          <View style={styles.diamond} />
        </View>
      </Animated.View>
      <Animated.View style={side(180)}>
        {drawn && <Face {...drawn} width={width} height={height} covered={covered} />}
      </Animated.View>
    </View>
  );
}

type FaceProps = Pick<TarotReading['cards'][number], 'card' | 'reversed'> &
  Pick<TableCardProps, 'width' | 'height' | 'covered'>;

/** Draws a reversed card upside down, except its writing: a IX upside down is an XI. */
function Face({ card, reversed, width, height, covered }: FaceProps) {
  const styles = useStyles(cardStyles);
  const short = Math.min(width, height);
  const lang = useLang();
  const { nameZh, nameEn } = card;
  // A Chinese name of four characters breaks in the middle.
  const inChinese = nameZh.length > 3 ? [nameZh.slice(0, 2), nameZh.slice(2)] : [nameZh];
  const words = lang === 'en' ? [nameEn.replace(/^The /, '')] : inChinese;
  const size = Math.max(12, Math.min(19, Math.round(short * 0.19)));
  const fontSize = lang === 'en' ? Math.round(size * 0.62) : size;
  return (
    <View
      style={[
        styles.face,
        { flexDirection: directionOf(width > height, reversed) },
        covered > 0 && { paddingBottom: covered + LABEL_ROOM },
      ]}
    >
      <View style={[styles.emblem, reversed && card.suit !== null && styles.upsideDown]}>
        <Emblem card={card} size={short * 0.42} />
      </View>
      <View style={styles.name}>
        <Words words={words} style={[styles.nameText, { fontSize, lineHeight: fontSize * 1.25 }]} />
      </View>
    </View>
  );
}

/** From the emblem to the name. */
function directionOf(isAcross: boolean, reversed: boolean): ViewStyle['flexDirection'] {
  const direction = isAcross ? 'row' : 'column';
  return reversed ? `${direction}-reverse` : direction;
}

const cardStyles = sheetOf((c) => ({
  side: {
    position: 'absolute',
    padding: 3,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
    backfaceVisibility: 'hidden',
  },
  // The full brand colour would glare on dark pages.
  back: isDarkPalette(c)
    ? { borderColor: c.brand }
    : { borderColor: c.brand, backgroundColor: c.brand },
  backFrame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    borderWidth: 1,
    borderColor: isDarkPalette(c) ? c.brand : c.onBrand,
    opacity: 0.5,
  },
  diamond: {
    width: 16,
    height: 16,
    borderWidth: 1,
    borderColor: isDarkPalette(c) ? c.brand : c.onBrand,
    transform: [{ rotate: '45deg' }],
  },
  face: {
    flex: 1,
    alignItems: 'center',
    paddingTop: LABEL_ROOM,
    paddingBottom: 5,
    paddingHorizontal: 4,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: c.goldSoft,
  },
  emblem: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  name: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  nameText: { textAlign: 'center', fontWeight: '900', color: c.ink },
}));
