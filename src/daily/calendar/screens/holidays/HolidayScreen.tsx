/*
 * Shows the public holidays of one chosen year, with a countdown to the next one and suggestions
 * for leave. The year comes from the page's address or from the next holiday after today, and the
 * chips at the top change it. holidayPlan turns that year and today into the data that the rest of
 * the page displays, so the cards keep no state of their own. Holiday names pass through nameIn
 * and dates through dayIn, so that both follow the language of the app.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { openCalendarAt } from '@/core/navigation';
import type { Page } from '@/core/screen';
import { nameIn } from '@/daily/calendar/englishNames';
import {
  holidayPlan,
  type LeavePlan,
  type PlannedHoliday,
} from '@/daily/calendar/festivals/holidayPlan';
import { holidayYears, yearOfNextHoliday } from '@/daily/calendar/festivals/holidays';
import { Chip } from '@/ui/controls/Chip';
import { Pressable } from '@/ui/controls/Pressable';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';
import { TEXTS } from './holidayTexts';

interface HolidayScreenProps {
  /**
   * Must begin with the year in four digits, which the screen cuts off for its row of chips.
   */
  today: DateText;
  /** Opened at a year, else at that of the next days off. */
  page: Page<{ year?: number }>;
}

/** A year's days off, and the leave that makes the most of them. */
export function HolidayScreen({ today, page }: HolidayScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(holidayStyles);
  // The calendar year of today, which can differ from comingYear: late in December the next
  // holiday may already belong to the year after.
  const thisYear = Number(today.slice(0, 4));
  const comingYear = yearOfNextHoliday(today);
  // The chips set this year through setYear. The year from the address is optional and takes part
  // just in where the page opens.
  const [year, setYear] = useCurrent(comingYear, page.at.year);
  // Worked out from today as well as from the year, since the status of a holiday and the days
  // left depend on both.
  const plan = holidayPlan(year, today);
  // The first holiday that isn't over, so one that is on now counts too; this relies on the plan
  // listing holidays in order of date. In another year than comingYear the value is false, and
  // with nothing left it is undefined. Both leave out the large countdown below.
  const next = year === comingYear && plan.holidays.find(({ status }) => status !== 'past');
  return (
    <ScreenScroll>
      <View style={shared.cards}>
        <View style={styles.years}>
          {yearsAround(thisYear).map((each) => (
            <Chip
              key={each}
              title={`${each}`}
              selected={each === year}
              onPress={() => setYear(each)}
              testID={`holiday-year-${each}`}
            />
          ))}
        </View>
        {!plan.announced && (
          <Text style={[shared.card, shared.hint, styles.notice]}>{t.notAnnounced(year)}</Text>
        )}
        {next && (
          <View style={styles.hero} testID="holiday-next">
            <HeroDays holiday={next} />
            <Text style={styles.heroNote}>{t.total(plan.totalDays, plan.remainingDays)}</Text>
          </View>
        )}
        {plan.holidays.map((holiday) => (
          <HolidayCard
            key={holiday.from}
            holiday={holiday}
            onOpen={() => openCalendarAt(holiday.from)}
          />
        ))}
      </View>
      {plan.announced && <Text style={shared.footnote}>{t.leaveNote}</Text>}
      {plan.source && <Text style={shared.footnote}>{t.source(plan.source)}</Text>}
    </ScreenScroll>
  );
}

/** Last year to next year, as far as they are announced; this year and the next in any case. */
function yearsAround(thisYear: number): number[] {
  // Cuts off the years before last year, since the announced ones may go back further. With today
  // in 2025 and 2023 to 2025 announced, 2024 and 2025 stay.
  const announced = holidayYears().filter((year) => year >= thisYear - 1);
  // Adds this year and the next even if they aren't announced; the screen then shows a notice for
  // them. The Set drops the doubles, as each year is also the key of its chip: 2024, 2025, 2025,
  // 2026 becomes 2024, 2025, 2026. The comparison function sorts by number, where a plain sort
  // would compare as text.
  return [...new Set([...announced, thisYear, thisYear + 1])].sort((a, b) => a - b);
}

/** How long until the next holiday, or that it is on. */
function HeroDays({ holiday: { name, status, daysLeft } }: { holiday: PlannedHoliday }) {
  // All three hooks run before the early return for a holiday that is on, because React needs the
  // same hooks in the same order on each render.
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(holidayStyles);
  const holiday = nameIn(lang, name);
  if (status === 'ongoing') return <Text style={styles.heroTitle}>{t.heroOn(holiday)}</Text>;
  // For a day close by this is a word, which stands in for both the number and its unit. Otherwise
  // daysLeft is shown with t.days behind it. English words get the smaller heroWord size, while
  // Chinese ones keep the large letters.
  const near = nearDay(daysLeft, lang);
  return (
    <>
      <Text style={styles.heroTitle}>{near ? t.heroNear(holiday) : t.heroUntil(holiday)}</Text>
      <Text style={[styles.heroDays, near && lang === 'en' && styles.heroWord]}>
        {near ? capitalized(near) : daysLeft}
        {!near && <Text style={styles.heroUnit}>{t.days}</Text>}
      </Text>
    </>
  );
}

/**
 * The card gets its way to the calendar as a callback, so it does no navigation itself.
 */
interface HolidayCardProps {
  holiday: PlannedHoliday;
  onOpen: () => void;
}

/**
 * One holiday with its dates, status and leave plans. The lines on weekends, workdays and leave
 * appear just where they add something: a break of 3 days inside a span of 5 gets the line on
 * weekends, while one of 8 days in a span of 8 doesn't.
 */
function HolidayCard({ holiday, onOpen }: HolidayCardProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(holidayStyles);
  // from to to is the holiday itself, and spanFrom to spanTo the stretch with the weekends next to
  // it. A holiday of a single day has the same from and to, and is then written as one date
  // without a dash.
  const { name, status, from, to, days, spanFrom, spanTo, spanDays, makeupWorkdays } = holiday;
  // Bound to the language, so that it can go straight into map for the list of workdays.
  const short = (date: DateText) => dayIn(lang, date);
  // Greys the card and its texts. A past holiday also loses its leave plans, because no leave can
  // be taken for it any more.
  const isPast = status === 'past';
  return (
    <View style={[shared.card, styles.card, isPast && styles.past]} testID={`holiday-${from}`}>
      <View style={shared.headRow}>
        <Text style={[styles.name, isPast && styles.pastText]} role="heading">
          {nameIn(lang, name)}
        </Text>
        <Text style={[styles.badge, status === 'ongoing' && styles.ongoing]}>
          {t.status[status](holiday.daysLeft)}
        </Text>
      </View>
      <View style={styles.dates}>
        <Text style={[styles.span, isPast && styles.pastText]}>
          {`${from === to ? short(from) : `${short(from)} – ${short(to)}`} · ${t.length(days)}`}
        </Text>
        <Pressable
          style={styles.open}
          onPress={onOpen}
          hitSlop={14}
          testID={`holiday-open-${from}`}
        >
          <Text style={shared.quickLink}>{t.open}</Text>
        </Pressable>
      </View>
      {spanDays > days && (
        <Text style={styles.line}>{t.withWeekends(spanDays, short(spanFrom), short(spanTo))}</Text>
      )}
      {makeupWorkdays.length > 0 && <Dates text={t.makeup(makeupWorkdays.map(short))} />}
      {status !== 'past' && <Plans plans={holiday.plans} />}
    </View>
  );
}

/**
 * Lists the ways to lengthen a holiday by taking leave. An empty list gives a sentence saying so,
 * which keeps the heading from standing alone. The first and last day off together form the key,
 * so two plans of one holiday mustn't share both.
 */
function Plans({ plans }: { plans: readonly LeavePlan[] }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(holidayStyles);
  // The same short form as on the card above, with spaces that don't break, as Dates expects.
  const short = (date: DateText) => dayIn(lang, date);
  return (
    <View style={styles.plans}>
      <Text style={styles.plansTitle}>{t.plans}</Text>
      {plans.length === 0 && <Text style={styles.line}>{t.noPlans}</Text>}
      {plans.map(({ leave, leaveDates, from, to, days }) => (
        <View key={`${from}${to}`} style={styles.plan}>
          <Text style={styles.planHead}>{t.plan(leave, days)}</Text>
          <Dates text={t.leaveDates(leaveDates.map(short))} />
          <Text style={styles.line}>{t.off(short(from), short(to))}</Text>
        </View>
      ))}
    </View>
  );
}

/** "Thu, Oct 9" or "10/9 周四", which doesn't break. */
const dayIn = (lang: Lang, date: DateText) => shortDate(lang, date).replaceAll(' ', '\u00a0');

/** A list of dates that breaks only between them. */
function Dates({ text }: { text: string }) {
  // The row wraps between the pieces that clausesOf cuts, while the no-break spaces from dayIn
  // hold a date such as "Thu, Oct 9" together inside its piece.
  const styles = useStyles(holidayStyles);
  return (
    <View style={styles.list}>
      <Words words={clausesOf(text)} style={styles.line} />
    </View>
  );
}

/**
 * Shared by the screen and all its parts. In a style array the later entry wins, so past,
 * pastText, ongoing and heroWord must come after the style that they change: heroWord behind
 * heroDays turns size 44 into 34.
 */
const holidayStyles = sheetOf((c) => ({
  years: { flexDirection: 'row', gap: 8 },
  notice: { overflow: 'hidden' },
  hero: { gap: 2, padding: 18, borderRadius: 18, backgroundColor: c.brand },
  heroTitle: { fontSize: 15, fontWeight: '800', color: c.onBrand },
  heroDays: { fontSize: 44, fontWeight: '900', color: c.onBrand },
  // “Tomorrow” in the largest letters fills a phone.
  heroWord: { fontSize: 34 },
  heroUnit: { fontSize: 16, fontWeight: '700' },
  heroNote: { marginTop: 4, fontSize: 13, lineHeight: 20, color: c.onBrand },
  card: { gap: 4 },
  // Flat and grey, but still to be read.
  past: { backgroundColor: 'transparent' },
  pastText: { color: c.muted },
  name: { flexShrink: 1, fontSize: 17, fontWeight: '900', color: c.ink },
  badge: { flexShrink: 0, fontSize: 12, fontWeight: '800', color: c.muted },
  ongoing: { color: c.ok },
  dates: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  open: { marginLeft: 'auto' },
  span: { fontSize: 14, fontWeight: '700', color: c.inkSoft },
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  line: { fontSize: 13, lineHeight: 20, color: c.muted },
  plans: { gap: 8, marginTop: 8, paddingTop: 10, borderTopWidth: 1, borderTopColor: c.lineSoft },
  plansTitle: { fontSize: 13, fontWeight: '900', color: c.gold },
  plan: { gap: 2 },
  planHead: { fontSize: 15, fontWeight: '800', color: c.brand },
}));
