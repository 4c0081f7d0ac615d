/*
 * Shows where the day's gods stand and how far to turn towards the chosen one. Readings of the
 * magnetic field pass through useHeading, which gives either degrees or a word for why there are
 * none; this one value drives the status line, the turning hint and the dial. Nothing rotates the
 * dial as a whole: each label is placed anew at its bearing minus the heading, and so stays
 * upright. Without a heading 0 is used, which puts north on top.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import {
  BEARINGS,
  dayDirections,
  dial,
  directionName,
  type GodDirection,
  headingFrom,
  NOTE,
  smoothHeading,
  turnTo,
} from '@/daily/calendar/almanac/compass';
import { directionIn, nameIn } from '@/daily/calendar/englishNames';
import { watchMagneticField } from '@/platform/magnetometer';
import { Pressable } from '@/ui/controls/Pressable';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import type { Palette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

/**
 * The keys noSensor, waiting and sideways are also the words that useHeading returns, and the
 * screen looks them up with t[reading]. Rename them in both places.
 */
const TEXTS = {
  zh: {
    heading: (direction: string, degrees: number) => `手机朝向 ${direction} ${degrees}°`,
    noSensor: '这台设备读不到磁力计（模拟器或权限受限），表盘固定为北朝上。',
    waiting: '正在读取磁力计…',
    sideways: '横着拿时方向不准，请把屏幕竖过来。',
    pick: '点一路神，看往哪边转',
    today: (date: DateText) => `${date} 的方位`,
    god: ({ zh, desc, trigram, bearing }: GodDirection) =>
      bearing === null
        ? `${zh}  中宫（不指向任何方向）`
        : `${zh}  ${desc}（${trigram}，${bearing}°）`,
    plain: ({ plain }: GodDirection) => plain,
    // The Chinese hint comes ready-made from turnTo, while the English one is built from its
    // delta.
    turn: ({ text }: { text: string }) => text,
    note: NOTE,
  },
  en: {
    heading: (direction: string, degrees: number) =>
      `Facing ${nameIn('en', direction)}, ${degrees}°`,
    noSensor: 'This device has no compass sensor, so north stays on top.',
    waiting: 'Reading the compass…',
    sideways: 'Held sideways, the compass points the wrong way. Hold the device upright.',
    pick: 'Tap one to see which way to turn',
    today: (date: DateText) => `Directions for ${date}`,
    god: ({ id, zh, desc, bearing }: GodDirection) =>
      bearing === null
        ? `${GODS_EN[id].name} ${zh}: centre, no direction`
        : `${GODS_EN[id].name} ${zh}: ${nameIn('en', desc ?? '')}, ${bearing}°`,
    plain: ({ id }: GodDirection) => GODS_EN[id].plain,
    // A positive delta means a turn to the right. Rounding comes before the comparison: 5.4
    // becomes 5 and reads "Straight ahead", 5.6 becomes 6 and reads "Turn right 6°".
    turn: ({ delta }: { delta: number }) => {
      const degrees = Math.round(Math.abs(delta));
      return degrees <= 5 ? 'Straight ahead' : `Turn ${delta > 0 ? 'right' : 'left'} ${degrees}°`;
    },
    note: 'The directions follow from the day’s stem, as in the almanac: folk tradition, for reading. A phone points to magnetic north, in most of China 2° to 11° west of true north. Near metal, magnets and appliances it strays; lay it flat and move it in a figure of eight to set it right.',
  },
};

/**
 * Keyed by every id, so that a god added to the type doesn't compile until it has its English
 * texts.
 */
const GODS_EN: Record<GodDirection['id'], { name: string; plain: string }> = {
  xi: {
    name: 'God of joy',
    plain: 'People set out on a journey, to a wedding or to open a shop in this direction.',
  },
  cai: { name: 'God of wealth', plain: 'Where people turn when it is about money or trade.' },
  fu: { name: 'God of fortune', plain: 'For prayers, and when leaving the house.' },
  yangGui: { name: 'Patron by day', plain: 'For asking somebody a favour while it is light.' },
  yinGui: { name: 'Patron by night', plain: 'The same after dark.' },
};

const DIAL = 280;
/**
 * Measured from the centre of the dial to the middle of a box. At the far left or right a trigram
 * reaches 114 + 24 = 138, just within the dial's radius of 140.
 */
const TRIGRAM_RADIUS = 114;
const TRIGRAM = { width: 48, height: 36 };
const GOD_RADIUS = 70;
const GOD = { width: 44, height: 22 };
const GAP = 2;
/** The dial doesn't grow with its texts, which would run into each other beyond this. */
const DIAL_SCALE = 1.15;

const READ_EVERY_MS = 100;
/**
 * How long the sensor may stay silent before the screen says that there is none.
 */
const PATIENCE_MS = 2000;
const SMOOTHING = 0.25;

/**
 * Matched to the gods by their place in the list, both for the dots and for the chips on the dial,
 * so the two must go through the gods in the same order.
 */
const colorsOf = (c: Palette) => [c.danger, c.gold, c.ok, c.brandSoft, c.muted];

/** Where the day's gods are, on a dial that turns with the phone. */
export function CompassScreen({ today }: { today: DateText }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(compassStyles);
  const reading = useHeading();
  // Null for each of the three words. The dial then falls back to 0, but turnTo has to see the
  // null, or it would take the phone to be facing north.
  const heading = typeof reading === 'number' ? reading : null;
  const gods = dayDirections(today);
  const [selected, setSelected] = useState<GodDirection['id']>('xi');
  // A god in the centre has no bearing and goes in as null too. The hint is drawn only if turnTo
  // returns something.
  const turn = turnTo(gods.find(({ id }) => id === selected)?.bearing ?? null, heading);
  return (
    <ScreenScroll>
      {/* Readings come too fast to be read aloud one after another. */}
      <Text style={styles.status} aria-live={heading === null ? 'polite' : 'off'}>
        {typeof reading === 'number'
          ? t.heading(directionName(reading) ?? '', Math.round(reading))
          : t[reading]}
      </Text>
      <Dial gods={gods} heading={heading ?? 0} selected={selected} />
      <SectionTitle>{t.today(today)}</SectionTitle>
      {reading !== 'noSensor' && <Text style={shared.hint}>{t.pick}</Text>}
      {gods.map((god, index) => (
        <Pressable
          key={god.id}
          style={[styles.god, god.id === selected && styles.chosen]}
          accessibilityState={{ selected: god.id === selected }}
          onPress={() => setSelected(god.id)}
          testID={`god-${god.id}`}
        >
          <View style={[styles.dot, { backgroundColor: colorsOf(c)[index] }]} />
          <View style={styles.texts}>
            <Text style={styles.name}>{t.god(god)}</Text>
            <Text style={styles.plain}>{t.plain(god)}</Text>
          </View>
          {turn && god.id === selected && <Text style={styles.turn}>{t.turn(turn)}</Text>}
        </Pressable>
      ))}
      <Text style={shared.footnote}>{t.note}</Text>
      <View style={styles.bearings}>
        <Words
          words={Object.entries(BEARINGS).map(
            ([name, bearing]) => `${nameIn(lang, name)} ${bearing}°`,
          )}
          style={styles.bearing}
        />
      </View>
    </ScreenScroll>
  );
}

interface DialProps {
  gods: readonly GodDirection[];
  heading: number;
  selected: GodDirection['id'];
}

/**
 * Hidden from screen readers, since the list below it gives the gods' directions in words. With a
 * heading of 90, a god at 135 stands 45 degrees clockwise from the pointer. Gods without a bearing
 * get no chip.
 */
function Dial({ gods, heading, selected }: DialProps) {
  const lang = useLang();
  const { c } = useTheme();
  const styles = useStyles(compassStyles, DIAL_SCALE);
  return (
    <View style={styles.dialArea} aria-hidden>
      <View style={styles.pointer} />
      <View style={styles.dial}>
        {dial().map(({ trigram, desc, bearing }) => (
          <View
            key={trigram}
            style={[styles.trigram, placeAt((bearing ?? 0) - heading, TRIGRAM_RADIUS, TRIGRAM)]}
          >
            <Text style={[styles.trigramName, desc === '正北' && styles.north]}>{trigram}</Text>
            <Text style={[styles.direction, desc === '正北' && styles.north]}>
              {directionIn(lang, desc ?? '')}
            </Text>
          </View>
        ))}
        {gods.map(
          ({ id, zh, bearing }, index) =>
            bearing !== null && (
              <View
                key={id}
                style={[
                  styles.chip,
                  placeAt(bearing - heading, godRadius(gods, index, heading), GOD),
                  { backgroundColor: colorsOf(c)[index] },
                  id === selected && styles.chipChosen,
                ]}
              >
                <Text style={styles.chipText}>{zh.replace('人', '')}</Text>
              </View>
            ),
        )}
      </View>
    </View>
  );
}

/**
 * Gods of one direction stand in a row towards the centre. They keep clear of each other if there is room,
 * and else share it evenly.
 */
function godRadius(gods: readonly GodDirection[], index: number, heading: number): number {
  const bearing = gods[index]?.bearing ?? 0;
  // The places in the list of all gods with this bearing, the asked one among them.
  const places = gods.flatMap((god, place) => (god.bearing === bearing ? [place] : []));
  // The heading matters here because the boxes stay upright while they travel round the dial: the
  // room that two of them need along the radius changes with the angle.
  const angle = ((bearing - heading) * Math.PI) / 180;
  // Boxes are clear of each other once they are a height apart vertically or a width apart
  // horizontally, so the smaller distance will do. The last value keeps the row from running past
  // the centre. Two gods at the top: 24, infinity and 70 give 24, hence radii 70 and 46. Four at
  // the right: 46, a huge number and 23.3 give 23.3, and the last stands in the centre. Dividing
  // by 0 gives infinity, which Math.min passes over.
  const step = Math.min(
    (GOD.height + GAP) / Math.abs(Math.cos(angle)),
    (GOD.width + GAP) / Math.abs(Math.sin(angle)),
    GOD_RADIUS / (places.length - 1),
  );
  // The first god of the row stands outermost. One that is alone has place 0 and keeps the full
  // radius.
  return GOD_RADIUS - step * places.indexOf(index);
}

/** A box around the point so many degrees clockwise from the top of the dial. */
function placeAt(degrees: number, radius: number, { width, height }: typeof GOD) {
  // Sine goes to the right and cosine up, which is subtracted because top grows downwards. At 90
  // degrees and radius 114 a trigram gets left 140 + 114 - 24 = 230 and top 140 - 18 = 122.
  // Negative degrees need no care, as both functions repeat every full turn.
  const angle = (degrees * Math.PI) / 180;
  return {
    left: DIAL / 2 + radius * Math.sin(angle) - width / 2,
    top: DIAL / 2 - radius * Math.cos(angle) - height / 2,
    width,
    height,
  };
}

/** Where the phone points, or why nobody knows. A sensor that was silent may still speak. */
function useHeading(): number | 'waiting' | 'sideways' | 'noSensor' {
  const [heading, setHeading] = useState<ReturnType<typeof useHeading>>('waiting');
  useEffect(() => {
    // The subscription arrives through a promise, perhaps after the screen has closed. This flag
    // tells the late handler to end it at once.
    let gone = false;
    let stop: (() => void) | null = null;
    const silence = setTimeout(() => setHeading('noSensor'), PATIENCE_MS);
    void watchMagneticField(READ_EVERY_MS, (field) => {
      // A missing field counts as held sideways. A null from headingFrom is dropped before the
      // timer is cleared, so if nothing better comes, the wait still ends in noSensor.
      const read = field ? headingFrom(field) : 'sideways';
      if (read === null) return;
      clearTimeout(silence);
      // The effect runs once and would see only the first heading, so the previous one is taken
      // from the updater. Smoothing needs two numbers: the first reading after a word is shown as
      // it is.
      setHeading((previous) => {
        if (typeof previous !== 'number' || read === 'sideways') return read;
        return smoothHeading(previous, read, SMOOTHING) ?? read;
      });
    }).then((unsubscribe) => {
      stop = unsubscribe;
      // Without a function to stop it there is no subscription, so the screen says so without
      // waiting for the timer.
      if (gone) stop?.();
      else if (!stop) setHeading('noSensor');
    });
    // If the promise is still open, stop is null here and the flag leaves the job to its handler.
    // Clearing the timer keeps it from setting state after the screen has gone.
    return () => {
      gone = true;
      clearTimeout(silence);
      stop?.();
    };
  }, []);
  return heading;
}

/**
 * The pointer is a box without size whose borders form a triangle, 16 wide and 12 high, with its
 * tip up. It stands outside the dial and doesn't move.
 */
const compassStyles = sheetOf((c) => ({
  status: { textAlign: 'center', fontSize: 14, lineHeight: 21, fontWeight: '700', color: c.muted },
  dialArea: { alignItems: 'center', marginTop: 14 },
  pointer: {
    width: 0,
    height: 0,
    marginBottom: 4,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: c.brand,
  },
  dial: {
    width: DIAL,
    height: DIAL,
    borderRadius: DIAL / 2,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  trigram: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  trigramName: { fontSize: 16, fontWeight: '900', color: c.ink },
  direction: { fontSize: 10, color: c.muted },
  north: { color: c.danger },
  chip: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
  },
  chipChosen: { borderWidth: 2, borderColor: c.ink },
  chipText: { fontSize: 11, fontWeight: '800', color: c.onBrand },
  god: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    padding: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand },
  dot: { width: 12, height: 12, borderRadius: 6 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 15, fontWeight: '800', color: c.ink },
  plain: { fontSize: 13, lineHeight: 20, color: c.muted },
  turn: { fontSize: 13, fontWeight: '800', color: c.brand },
  bearings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginTop: 14 },
  bearing: { fontSize: 12, lineHeight: 19, color: c.muted },
}));
