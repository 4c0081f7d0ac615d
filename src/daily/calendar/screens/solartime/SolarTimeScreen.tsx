/*
 * Converts a clock time at a place into true solar time and lists the parts of the difference.
 * City, longitude and UTC offset are separate state: picking a city fills all three and saves them
 * in the settings, while numbers typed by hand stay on this page. The typed texts are read anew on
 * each render, and a problem with them takes the place of the result. Otherwise the place, date
 * and time go through solarTime, and the card below the fields shows what comes back.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { View } from 'react-native';
import { type DateText, dateOfTime, type TimeText, timeText } from '@/base/dates';
import { typedNumber } from '@/base/language/typedNumbers';
import { withSign } from '@/base/language/withSign';
import { longitudeText, utcText } from '@/base/places/placeTexts';
import { changeSettings } from '@/core/changeSettings';
import { CLOCK_SHIFT_TEXTS } from '@/daily/calendar/hours/clockShiftTexts';
import type { ShichenRow } from '@/daily/calendar/hours/shichen';
import { type SolarTimeResult, solarTime } from '@/daily/calendar/hours/solarTime';
import { clockAt, DEFAULT_UTC_OFFSET, knowsClocksOf } from '@/daily/calendar/hours/standardTime';
import { Pressable } from '@/ui/controls/Pressable';
import { CityField } from '@/ui/forms/cities/CityField';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { DateField } from '@/ui/forms/dates/DateField';
import { DateTimeField } from '@/ui/forms/dates/DateTimeField';
import { FieldPair } from '@/ui/forms/FieldPair';
import { SIGNED_NUMBERS, TextField } from '@/ui/forms/TextField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './solarTimeTexts';

/**
 * Longitude is in degrees, positive to the east, and utcOffset in hours, so half hours are written
 * as 5.5.
 */
interface Place {
  placeName: string;
  longitude: number;
  utcOffset: number;
}

/**
 * The place comes in as flat props and is gathered again as home. These values just start the
 * state below: later changes to them don't overwrite what the user has entered.
 */
interface SolarTimeScreenProps extends Place {
  /**
   * Passed on to solarTime as it is; the screen itself makes no use of it.
   */
  dstAdjust: boolean;
  now: Date;
}

/** Turns a clock reading at a place into true solar time, and shows what the difference is made of. */
export function SolarTimeScreen({ dstAdjust, now, ...home }: SolarTimeScreenProps) {
  const styles = useStyles(solarStyles);
  const t = useTexts(TEXTS);
  const clockTexts = useTexts(CLOCK_SHIFT_TEXTS);
  const cityName = useCityName();
  const { styles: shared } = useTheme();
  // Keeps the offset that belongs to the city, to be compared with the one in the field.
  const [city, setCity] = useState({ placeName: home.placeName, utcOffset: home.utcOffset });
  // Kept as text, so that a half-typed "-" or "116." can stay in the field until it becomes a
  // number.
  const [longitude, setLongitude] = useState(`${home.longitude}`);
  const [utcOffset, setUtcOffset] = useState(`${home.utcOffset}`);
  // Until the user picks them, date and time are the present ones at the place, also after it has changed.
  const [pickedDate, setDate] = useState<DateText | null>(null);
  // Date and time are picked apart: one can be fixed while the other still follows now. The
  // callbacks onToday and onQuick set theirs back to null.
  const [pickedTime, setTime] = useState<TimeText | null>(null);
  // Just shows or hides the two number fields. What was typed into them stays in force when they
  // are hidden.
  const [byHand, setByHand] = useState(false);

  // Null when the text is no number in range. The tests below compare with null because 0 is a
  // real longitude, that of Greenwich.
  const east = typedNumber(longitude, -180, 180);
  const offset = typedNumber(utcOffset, -12, 14);
  // An offset of 0 is kept, as ?? replaces just null. With the default in place of an unreadable
  // or empty offset, the clock can still be worked out and the date and time fields stay filled.
  const utc = offset ?? DEFAULT_UTC_OFFSET;
  // Once another offset is typed, the clock is no longer that of the city.
  const place = { utcOffset: utc, placeName: utc === city.utcOffset ? city.placeName : null };
  // The present reading at the place, which fills in whatever hasn't been picked. It depends on
  // place, so it must be worked out after the offset has been read.
  const clock = clockAt(now, place);
  const date = pickedDate ?? clock.date;
  const time = pickedTime ?? clock.time;
  // Text that can't be read is a problem, an empty field isn't. A longitude of 200 gives the first
  // message, while an empty one gives neither message nor result. An empty offset counts as the
  // default, and the result is shown. With both wrong, the longitude is named first.
  const problem =
    east === null && longitude.trim() !== ''
      ? t.noLongitude
      : offset === null && utcOffset.trim() !== ''
        ? t.noUtcOffset
        : null;
  return (
    <ScreenScroll>
      <Text style={[shared.hint, { marginBottom: 14 }]}>{t.intro}</Text>
      <CityField
        label={t.place}
        value={
          city.placeName &&
          [
            cityName(city.placeName),
            east !== null && longitudeText(east),
            offset !== null && utcText(offset),
          ]
            .filter(Boolean)
            .join(' · ')
        }
        placeholder={t.placePlaceholder}
        takesLongitude
        onPick={({ name, lon, utc }) => {
          // City and field get the same offset, so the place keeps its name in the next render.
          // With a city at 8, typing 9 drops the name, and typing 8 again brings it back.
          setCity({ placeName: name, utcOffset: utc });
          setLongitude(`${lon}`);
          setUtcOffset(`${utc}`);
          // The place that is picked here is the user's in the whole app.
          changeSettings({ placeName: name, longitude: lon, utcOffset: utc });
        }}
        testID="solar-place"
      />
      <FieldPair>
        <DateField
          label={t.date}
          date={date}
          onChange={setDate}
          onToday={() => setDate(null)}
          testID="solar-date"
        />
        <DateTimeField
          label={t.time}
          mode="time"
          value={dateOfTime(time)}
          display={time}
          onChange={(picked) => setTime(timeText(picked))}
          quickLabel={t.now}
          onQuick={() => setTime(null)}
          testID="solar-time"
        />
      </FieldPair>
      <Pressable
        style={styles.toggle}
        onPress={() => setByHand(!byHand)}
        accessibilityState={{ expanded: byHand }}
        testID="solar-manual"
      >
        <Text style={styles.toggleText}>{byHand ? t.manualHide : t.manual}</Text>
      </Pressable>
      {byHand && (
        <FieldPair>
          <TextField
            label={t.longitude}
            value={longitude}
            onChange={setLongitude}
            keyboardType={SIGNED_NUMBERS}
          />
          <TextField
            label={t.utcOffset}
            value={utcOffset}
            onChange={setUtcOffset}
            keyboardType={SIGNED_NUMBERS}
          />
        </FieldPair>
      )}
      {problem ? (
        <Text style={shared.error} role="alert">
          {problem}
        </Text>
      ) : (
        east !== null && (
          <ResultCard
            result={solarTime({
              ...place,
              date,
              time,
              longitude: east,
              dstAdjust,
            })}
          />
        )
      )}
      {!knowsClocksOf(place) && <Text style={shared.footnote}>{clockTexts.byHand}</Text>}
      <Text style={shared.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}

/**
 * Puts the two clocks side by side, then the warnings that apply, then the difference term by
 * term. It calculates nothing but the sign of the clock shift.
 */
function ResultCard({ result }: { result: SolarTimeResult }) {
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(solarStyles);
  // dayShift isn't 0 when the sun's time falls on another date than the clock's: a clock at 00:10
  // with 30 minutes to take off gives 23:40 of the day before. The card then shows trueSolarDate
  // too. The longitude term compares the place with meridian; at 4 minutes a degree, 116° against
  // 120° makes −16.
  const { dayShift, trueSolarDate, longitude, meridian } = result;
  const clockTexts = useTexts(CLOCK_SHIFT_TEXTS);
  // The minutes say how far the clock is ahead, so they are taken off and shown with the sign
  // turned: 60 in summer time appears as −60. With 0 the line is left out. isSummerTime picks its
  // label.
  const { minutes, isSummerTime, isSkipped } = result.clockShift;
  return (
    <View style={styles.card} testID="solar-result">
      <View style={styles.headline}>
        <Clock
          label={t.clockTime}
          time={result.clock}
          note={t.clockShichen}
          shichen={result.clockShichen}
        />
        <Ionicons name="arrow-forward" size={20} color={c.faint} style={styles.arrow} aria-hidden />
        <Clock
          label={t.trueSolarTime}
          time={result.trueSolar}
          note={t.trueShichen}
          shichen={result.shichen}
          accent
        />
      </View>
      {dayShift !== 0 && (
        <Text style={styles.warning}>
          {`${dayShift < 0 ? t.dayShiftBack : t.dayShiftForward} · ${trueSolarDate}`}
        </Text>
      )}
      {isSkipped && <Text style={styles.warning}>{clockTexts.skipped}</Text>}
      <Text style={styles.breakdown}>{t.breakdown}</Text>
      <Term
        label={t.longitudeTerm(`${longitudeText(longitude)} − ${longitudeText(meridian)}`)}
        minutes={result.longitudeMinutes}
        unit={t.minutes}
      />
      <Term label={t.equationTerm} minutes={result.eotMinutes} unit={t.minutes} />
      {minutes !== 0 && (
        <Term
          label={isSummerTime ? t.dstTerm : t.standardTerm}
          minutes={-minutes}
          unit={t.minutes}
        />
      )}
      <Term label={t.totalTerm} minutes={result.totalMinutes} unit={t.minutes} strong />
    </View>
  );
}

interface ClockProps {
  label: string;
  time: TimeText;
  note: string;
  /**
   * Just the branch is shown, behind the note.
   */
  shichen: ShichenRow;
  /**
   * Colours the time to set the result apart from the clock reading it came from.
   */
  accent?: boolean;
}

function Clock({ label, time, note, shichen, accent = false }: ClockProps) {
  // Both clocks share the half style, whose flex of 1 gives them equal widths on either side of
  // the arrow.
  const styles = useStyles(solarStyles);
  return (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.clock, accent && styles.accent]}>{time}</Text>
      <Text style={styles.note}>{`${note} ${shichen.branch}`}</Text>
    </View>
  );
}

interface TermProps {
  label: string;
  /**
   * Signed: a negative number makes solar time earlier than the clock. withSign writes the sign
   * out.
   */
  minutes: number;
  unit: string;
  /**
   * Sets off the total from its parts by colour.
   */
  strong?: boolean;
}

/** One part of the difference between the clock and the sun. */
function Term({ label, minutes, unit, strong = false }: TermProps) {
  const styles = useStyles(solarStyles);
  return (
    <View style={styles.term}>
      <Text style={[styles.termLabel, strong && styles.accent]}>{label}</Text>
      <Text style={[styles.termValue, strong && styles.accent]}>
        {`${withSign(minutes)} ${unit}`}
      </Text>
    </View>
  );
}

/**
 * accent must follow clock, termLabel or termValue in a style array, as it changes their colour.
 * Digits of equal width keep the times and the minutes in line. The toggle is at least 44 high to
 * be easy to touch, and its negative margin makes up for the padding on top.
 */
const solarStyles = sheetOf((c) => ({
  toggle: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: -8,
    paddingVertical: 8,
  },
  toggleText: { fontSize: 13, fontWeight: '800', color: c.brand },
  card: {
    marginTop: 4,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  headline: { flexDirection: 'row', gap: 10 },
  arrow: { alignSelf: 'center' },
  half: { flex: 1, gap: 2 },
  label: { fontSize: 12, fontWeight: '800', color: c.muted },
  clock: { fontSize: 30, fontWeight: '900', fontVariant: ['tabular-nums'], color: c.inkSoft },
  accent: { color: c.brand },
  note: { fontSize: 12, color: c.muted },
  warning: { marginTop: 10, fontSize: 12, fontWeight: '700', color: c.brandSoft },
  breakdown: { marginTop: 18, marginBottom: 6, fontSize: 13, fontWeight: '800', color: c.inkSoft },
  term: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 7,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  termLabel: { flexShrink: 1, fontSize: 14, color: c.muted },
  termValue: {
    flexShrink: 0,
    fontSize: 14,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    color: c.inkSoft,
  },
}));
