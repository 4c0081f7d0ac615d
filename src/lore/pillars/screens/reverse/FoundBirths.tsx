/*
 * Lists the results of a reverse search as cards, each with the solar and lunar date and the span
 * of true solar time in which the pillars hold. If the hour was searched for, a card also gives a
 * clock time. Its link opens the chart with the birth that birthIn makes of the window, as if born
 * at the longitude of BEIJING. Without results an empty card stands in, and the footnote is there
 * either way.
 */
import { View } from 'react-native';
import { weekdayOf } from '@/base/dates';
import { monthDay } from '@/base/language/shortDate';
import { shortWeekday } from '@/base/language/weekday';
import { open } from '@/core/navigation';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { lunarDateIn } from '@/daily/calendar/englishNames';
import {
  BEIJING,
  birthIn,
  type FoundBirth,
  type ReverseWindow,
} from '@/lore/pillars/reverseSearch';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Pressable } from '@/ui/controls/Pressable';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { destiny } from '../destiny/tool';
import { TEXTS } from './reverseTexts';

interface FoundProps {
  /**
   * The start date is the React key of a card, so no two windows may begin on the same date.
   */
  windows: readonly ReverseWindow[];
  /** Whether the search had a pillar of the hour. */
  hourKnown: boolean;
}

/** The births that have the pillars. */
export function FoundBirths({ windows, ...props }: FoundProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <>
      {windows.length > 0 ? (
        <SectionTitle>{t.count(windows.length)}</SectionTitle>
      ) : (
        <EmptyCard text={t.none} />
      )}
      {windows.map((window) => (
        <FoundCard key={window.start.date} window={window} {...props} />
      ))}
      <Text style={shared.footnote}>{t.note}</Text>
    </>
  );
}

interface FoundCardProps extends Omit<FoundProps, 'windows'> {
  window: ReverseWindow;
}

/** The day of a birth, and from when to when on it. */
function FoundCard({ window, hourKnown }: FoundCardProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(foundStyles);
  const { start, end } = window;
  // The day of the end counts, not that of the start: a window from 23:00 on the 14th to 01:00 on
  // the 15th belongs to the 15th, as the day pillar changes at 23:00.
  const { year, yearText, monthText, dayText } = dayInfo(end.date).lunar;
  const crossesMidnight = start.date !== end.date;
  // Names the date of the start before its time, since the heading shows only that of the end.
  // Empty when both are on one day.
  const eve = crossesMidnight ? `${monthDay(lang, start.date)} ` : '';
  // Made once for both the clock line and the chart, so that the chart opens at the time shown on
  // the card.
  const birth = birthIn(window, hourKnown);
  return (
    <View style={[shared.card, styles.card]} testID={`found-${end.date}`}>
      <Text style={styles.date}>{`${end.date} ${shortWeekday(lang, weekdayOf(end.date))}`}</Text>
      <Text style={styles.line}>
        {lang === 'en'
          ? `Lunar ${year}, ${lunarDateIn(lang, `${monthText}${dayText}`)}`
          : `${yearText} ${monthText}${dayText}`}
      </Text>
      <Text style={styles.line}>
        {`${t.bySun(`${eve}${start.time}–${end.time}`)}${crossesMidnight && hourKnown ? t.crossDay : ''}`}
      </Text>
      {hourKnown && <Text style={styles.line}>{t.clock(birth.time, birth.dst)}</Text>}
      <Pressable
        style={styles.open}
        onPress={() => openChart(birth, t.meridian)}
        testID={`found-${end.date}-open`}
      >
        <Text style={shared.quickLink}>{t.open}</Text>
      </Pressable>
    </View>
  );
}

/**
 * `dst` serves only the text on the card and is left out of the birth that the chart gets.
 */
function openChart({ dst: _, ...found }: FoundBirth, placeName: string) {
  const { calendar, leapMonth, longitude, utcOffset } = BEIJING;
  const place = { placeName, longitude, utcOffset, placeFromRecord: true };
  // The pillars don't tell the gender, so it stays null.
  const birth = { ...found, calendar, leapMonth, gender: null, ...place };
  open(destiny, { birth });
}

const foundStyles = sheetOf((c) => ({
  card: { marginBottom: 10 },
  date: { fontSize: 20, fontWeight: '900', fontVariant: ['tabular-nums'], color: c.ink },
  line: { marginTop: 4, fontSize: 14, lineHeight: 21, color: c.inkSoft },
  open: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, marginBottom: -12 },
}));
