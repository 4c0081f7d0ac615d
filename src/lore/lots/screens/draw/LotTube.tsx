/*
 * Draws a tube holding five fixed sticks and a sixth that rises out of it while a lot is being
 * drawn. One animated value, `time`, runs from 0 to 1 and drives both the sway of the tube and the
 * climb of the stick, so the two stay in step. A run starts when `isDrawing` turns true, and
 * nothing here tells the caller that it has ended.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { isPhone } from '@/platform/isPhone';
import { wantsStillness } from '@/platform/stillness';
import { OriginalText } from '@/ui/text/OriginalText';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

/**
 * Covers the whole run, not just the shaking: the tube is upright again at 0.62, after about 651
 * ms, and the rest is left for the stick to rise.
 */
const SHAKE_MS = 1050;

/** How far the sticks look out of the tube, and how they lean. */
const STICKS = [
  { left: 6, height: 30, tilt: '-7deg' },
  { left: 20, height: 40, tilt: '-3deg' },
  { left: 48, height: 36, tilt: '2deg' },
  { left: 62, height: 42, tilt: '5deg' },
  { left: 74, height: 28, tilt: '9deg' },
];

/** A tube of lots. It is shaken until one of them rises. */
export function LotTube({ isDrawing }: { isDrawing: boolean }) {
  // The characters are as large as the tube allows.
  const styles = useStyles(tubeStyles, 1);
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isDrawing || wantsStillness()) return;
    // The same value is kept from one draw to the next, so without this a second run would start
    // at 1, with the stick already up.
    time.setValue(0);
    const shaking = Animated.timing(time, {
      toValue: 1,
      duration: SHAKE_MS,
      easing: Easing.linear,
      useNativeDriver: isPhone,
    });
    shaking.start();
    return () => shaking.stop();
  }, [time, isDrawing]);

  const rotate = time.interpolate({
    inputRange: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.62, 1],
    outputRange: ['0deg', '-6deg', '6deg', '-7deg', '7deg', '-4deg', '0deg', '0deg'],
  });
  // The stick creeps up by 10 during the shaking and makes the other 30 once the tube stands
  // still. Its top goes from 34 to -6, its lower end from 134 to 94, which is still behind the
  // body, whose upper edge lies at 66.
  const translateY = time.interpolate({
    inputRange: [0, 0.2, 0.35, 0.5, 0.62, 0.85, 1],
    outputRange: [0, -4, -2, -8, -10, -38, -40],
  });
  return (
    <Animated.View style={[styles.tube, { transform: [{ rotate }] }]} aria-hidden>
      {STICKS.map(({ left, height, tilt }) => (
        <View
          key={left}
          style={[styles.stick, { left, top: 68 - height, transform: [{ rotate: tilt }] }]}
        >
          <View style={styles.head} />
        </View>
      ))}
      <Animated.View style={[styles.stick, styles.rising, { transform: [{ translateY }] }]}>
        <View style={styles.head} />
      </Animated.View>
      <View style={styles.body}>
        <View style={styles.label}>
          <OriginalText hans="灵" trad="靈" style={styles.character} />
          <OriginalText hans="签" trad="籤" style={styles.character} />
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * The body is 106 high in a tube of 172 and is drawn last, so it hides the lower ends of the
 * sticks. The tube turns about its bottom edge, as if held there.
 */
const tubeStyles = sheetOf((c) => ({
  tube: { width: 92, height: 172, transformOrigin: 'bottom' },
  stick: {
    position: 'absolute',
    width: 10,
    height: 100,
    borderRadius: 3,
    borderWidth: 1,
    borderColor: c.gold,
    backgroundColor: c.cardAlt,
    overflow: 'hidden',
  },
  head: { height: 10, backgroundColor: c.brand },
  rising: { left: 34, top: 34 },
  body: {
    position: 'absolute',
    bottom: 0,
    width: 92,
    height: 106,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
    backgroundColor: c.brand,
  },
  label: { padding: 6, borderRadius: 6, borderWidth: 1, borderColor: c.onBrand },
  character: { fontSize: 22, lineHeight: 30, fontWeight: '800', color: c.onBrand },
}));
