/*
 * Collects what a search row says of a day and strings it together in a fixed order. `dayFacts`
 * first adds what the text asks for by a pattern in `FURTHER`, then the lunar date, weekday,
 * distance from today, festivals and the user's own plans. Whether the day is worked comes from
 * `workOn` and moves to the front when the question is about that. Each part is worked out anew
 * from the date and the query, and a part that doesn't apply is passed on as an empty or false
 * value.
 */
import { type DateText, daysBetween, parseDate, weekdayOf } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { anniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import { type DayInfo, dayInfo, type IsoWeek, isoWeek } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalsOnDate } from '@/daily/calendar/festivals/festivals';
import { breakName } from '@/daily/calendar/festivals/holidayAhead';
import { holidayYearAnnounced } from '@/daily/calendar/festivals/holidays';
import { jieQiTable, lunarMoment, termsAround } from '@/daily/calendar/lunarLibrary';
import { type Moon, moonOf } from '@/daily/calendar/moons';
import { eventOccurrences } from '@/daily/events/recurrence';
import { joined, lunarText, type SearchQuery } from '../result';
import { asksForWork, elsewhere } from './workAsked';

/**
 * Both languages need the same keys with the same parameters, since callers pick by `TEXTS[lang]`
 * and don't look at which one they got.
 */
const TEXTS = {
  zh: {
    workday: '调休，要上班',
    asUsual: (isWeekend: boolean) => (isWeekend ? '周末，不补班' : '中国大陆照常上班'),
    unknown: '没有收录那年的放假安排',
    counted: (name: string, day: number) => `${name}第 ${day} 天`,
    // The year is that of the week, which can differ from the date's: January 1, 2027 lies in week
    // 53 of 2026.
    week: ({ year, week }: IsoWeek) => `${year} 年第 ${week} 周`,
    moon: ({ name, seen }: Moon) => `${name}，${seen.zh}`,
    moonToday: ({ seen }: Moon) => `今晚${seen.zh}`,
    terms: (name: string, next: string, date: DateText) => `${name}，下一个是${next} ${date}`,
  },
  en: {
    workday: 'a workday in China, to make up for a holiday',
    asUsual: (isWeekend: boolean) =>
      isWeekend ? 'no public holiday in China, but a weekend' : 'no public holiday in China',
    unknown: 'this version doesn’t know China’s holidays of that year',
    counted: (name: string, day: number) => `${name}, day ${day}`,
    week: ({ year, week }: IsoWeek) => `week ${week} of ${year}`,
    moon: ({ seen }: Moon) => `the moon: ${seen.en}`,
    moonToday: ({ seen }: Moon) => `tonight’s moon: ${seen.en}`,
    terms: (name: string, next: string, date: DateText) => `${name}, then ${next} on ${date}`,
  },
};

/** What is told of a day only to those who ask for it. */
const FURTHER: readonly (readonly [
  asked: RegExp,
  tell: (day: DayInfo, lang: Lang, today: DateText) => string,
])[] = [
  [
    /[几数第][九伏]/,
    ({ sanFu, shuJiu }, lang) => {
      // The first belongs to summer and the second to winter, so at most one is there; outside
      // both the answer is empty.
      const count = sanFu ?? shuJiu;
      return count ? TEXTS[lang].counted(nameIn(lang, count.name), count.index) : '';
    },
  ],
  [
    /第几个?周|\b(?:week number|(?:what|which) week)\b/,
    ({ date }, lang) => TEXTS[lang].week(isoWeek(date)),
  ],
  [/节气|\bsolar terms?\b/, ({ date }, lang) => termsOn(date, lang)],
  [/月相|月亮|月圆|\bmoon\b/, moonOn],
];

/** Who asks for the days off may ask for a day that isn't one. */
export function workOn(date: DateText, text: string, lang: Lang): string | undefined {
  // The order decides: an answer from `elsewhere` comes before the calendar of China, and a listed
  // day before the usual week. A listed day with a name is a holiday, one without is a workday
  // that makes up for it. An ordinary day is mentioned just to those who ask, hence undefined.
  const t = TEXTS[lang];
  const other = elsewhere(text, lang);
  if (other) return other;
  const { dayOff, weekday, year } = dayInfo(date);
  if (dayOff) return dayOff.name ? breakName(lang, dayOff.name) : t.workday;
  if (!asksForWork(text)) return undefined;
  // Weekdays run from 0 for Sunday to 6 for Saturday, and those two alone leave no remainder. In a
  // year not yet announced, nothing is claimed about the day.
  return holidayYearAnnounced(year) ? t.asUsual(weekday % 6 === 0) : t.unknown;
}

/** What a row says of its day: both calendars, whether it is free, its festivals, and what the user has planned. */
export function dayFacts(date: DateText, query: SearchQuery): string {
  const { text, today, lang } = query;
  const info = dayInfo(date);
  const { lunar } = info;
  const work = workOn(date, text, lang);
  // Decides the place of `work` below: before the lunar date if it was asked for, after the
  // distance from today if not. The two conditions exclude each other, so it never appears twice.
  const isFirst = asksForWork(text);
  return joined(
    ...FURTHER.map(([asked, tell]) => asked.test(text) && tell(info, lang, today)),
    isFirst && work,
    lunarText(`${lunar.monthText}${lunar.dayText}`, lang),
    shortWeekday(lang, weekdayOf(date)),
    inDays(daysBetween(today, date), lang),
    !isFirst && work,
    ...festivalsOnDate(date).map((name) => nameIn(lang, name) + timeOf(name, date)),
    ...plansOn(date, query),
  );
}

/** The user's own events and birthdays on a day. */
export function plansOn(
  date: DateText,
  { lang, events, anniversaries }: Pick<SearchQuery, 'lang' | 'events' | 'anniversaries'>,
): string[] {
  // The span is the single day, and asking for the first occurrence is enough to know whether the
  // event falls on it.
  const planned = events.filter((event) => !eventOccurrences(event, date, date).next().done);
  const birthdays = anniversaryMarks(anniversaries, date, date, lang)[date] ?? [];
  return [
    ...planned.map(({ title, allDay, start }) => (allDay || !start ? title : `${start} ${title}`)),
    ...birthdays.map(({ label }) => label),
  ];
}

/**
 * The day of the lunar month that counts as full here.
 */
const FULL_MOON = 15;

/** Whoever asks for the next full moon may be looking at one, or at that of last night. */
function moonOn({ date, lunar }: DayInfo, lang: Lang, today: DateText): string {
  const t = TEXTS[lang];
  const { day } = dayInfo(today).lunar;
  // Example: today is lunar day 16 and the date found is the 15th of the next month. Then
  // tonight's moon is told as well, because the one meant may be that of last night.
  const isNext = date !== today && lunar.day === FULL_MOON;
  const isFullNow = day === FULL_MOON || day === FULL_MOON + 1;
  return joined(t.moon(moonOf(lunar.day)), isNext && isFullNow && t.moonToday(moonOf(day)));
}

/**
 * Looks from the last minute of the day, so a term that begins at 09:46 already counts as `prev`.
 * Seen from 00:00, it would still be `next`.
 */
function termsOn(date: DateText, lang: Lang): string {
  const { year, month, day } = parseDate(date);
  // The term that begins on this day is its own.
  const { prev, next } = termsAround(lunarMoment(year, month, day, 23, 59));
  return TEXTS[lang].terms(nameIn(lang, prev.name), nameIn(lang, next.name), next.date);
}

/** " 09:46" for a solar term, which begins at an instant; nothing for other festivals. */
export function timeOf(festival: string, date: DateText): string {
  // Names that aren't in the year's table of terms, such as 春节, find nothing and add no time.
  const term = jieQiTable(parseDate(date).year).find(({ name }) => name === festival);
  return term ? ` ${term.time}` : '';
}
