/*
 * Plans a short summary for each of seven mornings: what the day is called, its events, birthdays,
 * holidays and almanac advice. Events and anniversaries are looked up once for the whole span and
 * then sorted out by day, while the calendar data is fetched for each day. The title is built in
 * one go, but the body is tried at falling levels of detail until it fits into a notification. The
 * parts return an empty text when they have nothing to tell, and joining leaves those out.
 */
import { addDays, type DateText, dateOf, dateText, daysBetween } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { counted } from '@/base/language/counted';
import { inDays, nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { shortWeekday } from '@/base/language/weekday';
import { type Anniversary, labelOf } from '@/daily/birthdays/anniversary';
import { type AnniversaryWithNext, withNextDates } from '@/daily/birthdays/nextAnniversary';
import { type DayLuck, dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { nameIn } from '@/daily/calendar/englishNames';
import { type TodayCardData, todayCard } from '@/daily/calendar/today';
import type { Event } from '@/daily/events/event';
import { type Occurrence, occurrencesBetween } from '@/daily/events/recurrence';
import type { PlannedNotification } from './plannedNotification';

/**
 * Gathered once for a day; `bodyOf` lays out the same data again for each level of detail it
 * tries.
 */
interface BriefDay {
  day: TodayCardData;
  luck: DayLuck;
  occurrences: Occurrence[];
  /** Those of the next days, the soonest first. */
  anniversaries: AnniversaryWithNext[];
}

/** How much room each thing gets: names and titles in characters, activities by number. */
interface Detail {
  /**
   * Measured in Chinese characters and divided by WIDTH when used, so 14 allows 28 Latin letters.
   */
  title: number;
  name: number;
  yi: number;
  ji: number;
}

const DAYS = 7;
/**
 * Also compared as text with the times of events, so it needs its leading zero: '8:00' would sort
 * after '15:30'.
 */
const TIME = '08:00';
/** What a notification shows, in characters. */
const MOST_CHARACTERS = 110;
/** Latin letters take half the room of Chinese characters. */
const WIDTH: Record<Lang, number> = { zh: 1, en: 0.5 };
/** A brief takes the first of them with which it fits. */
const DETAILS: Detail[] = [
  { title: 14, name: 8, yi: 3, ji: 2 },
  { title: 10, name: 6, yi: 3, ji: 2 },
  { title: 10, name: 6, yi: 2, ji: 1 },
  { title: 8, name: 5, yi: 0, ji: 0 },
];
/** How many days ahead anniversaries and holidays are mentioned. */
const ANNIVERSARY_DAYS = 3;
const HOLIDAY_DAYS = 14;

const TEXTS = {
  zh: {
    sinceTerm: (term: string, days: number) => `${term}后第${days}天`,
    workday: '今天调休上班',
    events: (count: number) => `今日${count}项日程：`,
    allDay: '全天',
    anniversary: (name: string, days: number) => {
      const near = nearDay(days, 'zh');
      return near ? `${near}是${name}` : `${days}天后${name}`;
    },
    separator: '，',
    // The full count, with the two named ones in it: four anniversaries give 等4个.
    more: (count: number) => `等${count}个`,
    names: '、',
    inHoliday: (name: string) => `${name}假期中`,
    holidayAhead: (name: string, days: number) => {
      const near = nearDay(days, 'zh');
      return near ? `${name}${near}放假` : `距${name}放假还有${days}天`;
    },
    yi: '宜',
    ji: '忌',
    listed: ' ',
    parts: '｜',
  },
  en: {
    sinceTerm: (term: string, days: number) => `${counted(days, 'day')} after ${term}`,
    workday: 'Workday in China',
    events: (count: number) => `${counted(count, 'event')}: `,
    allDay: 'all day',
    anniversary: (name: string, days: number) =>
      days === 0 ? `Today: ${name}` : `${name} ${inDays(days, 'en')}`,
    separator: ', ',
    // Counts only those not named, so it needs a count above two: four give "and 2 more".
    more: (count: number) => ` and ${count - 2} more`,
    names: ', ',
    inHoliday: (name: string) => `${name} break (CN)`,
    holidayAhead: (name: string, days: number) => `${name} break (CN) ${inDays(days, 'en')}`,
    yi: 'Good for',
    ji: 'Avoid',
    listed: ', ',
    parts: ' · ',
  },
};

/** What each of the next seven mornings brings, in one line. */
export function planDailyBriefs(
  now: Date,
  {
    events,
    anniversaries,
    lang,
  }: { events: readonly Event[]; anniversaries: readonly Anniversary[]; lang: Lang },
): PlannedNotification[] {
  const today = dateText(now);
  // At eight sharp today's brief is no longer ahead, and the seven begin tomorrow.
  const first = dateOf(today, TIME) > now ? today : addDays(today, 1);
  // Looked up once for all briefs: within these days a yearly date falls only once.
  const occurrences = occurrencesBetween(events, first, addDays(first, DAYS - 1)).filter(isAhead);
  // Nameless ones are left out, as the brief would have nothing to call them. One look from the
  // first day serves all briefs: a birthday four days after it is told in the briefs of days one
  // to four, counting the first as day zero.
  const coming = withNextDates(
    anniversaries.filter(({ name }) => name.trim()),
    first,
  );
  return Array.from({ length: DAYS }, (_, ahead) => {
    const date = addDays(first, ahead);
    const brief = {
      day: todayCard({ date, time: '12:00' }),
      luck: dayLuckOf(date),
      occurrences: occurrences.filter((occurrence) => occurrence.date === date),
      anniversaries: coming.filter(({ next }) => isSoon(next.date, date)),
    };
    // The day in the id tells the seven apart, and planning again gives the same day the same id.
    return {
      id: `brief:${date}`,
      date,
      fireAt: dateOf(date, TIME),
      until: dateOf(date, '12:00'),
      title: titleOf(brief.day, lang),
      body: bodyOf(brief, lang),
    };
  });
}

/** Whether an event isn't over by the time of the brief. An end before the start is tomorrow's. */
function isAhead({ event: { start = TIME, end = start } }: Occurrence): boolean {
  // Times are compared as text. Without a start the event counts as starting at eight and stays;
  // without an end it ends as it starts, so one at 07:00 is dropped. One from 07:30 to 15:30 stays
  // by its end, one from 07:10 to 06:00 because it runs into tomorrow.
  return start >= TIME || end > TIME || end < start;
}

function isSoon(date: DateText, from: DateText): boolean {
  // Negative once the date has passed: a birthday on the first day must not turn up in the second
  // day's brief.
  const days = daysBetween(from, date);
  return days >= 0 && days <= ANNIVERSARY_DAYS;
}

/** "八月廿九 周三 · 秋分后第6天", "七月初七 周六 · 七夕节、立秋" */
function titleOf(
  { date, lunar, weekday, festivals, jieQi, jieQiFlow }: TodayCardData,
  lang: Lang,
): string {
  const t = TEXTS[lang];
  const { name, daysSince } = jieQiFlow.prev;
  // A day without a solar term adds an empty list, which `flat` removes. Festivals come before the
  // term.
  const names = [...festivals, jieQi ?? []].flat().map((each) => nameIn(lang, each));
  // An ordinary day has no names, and the empty text gives way to the days since the last term,
  // such as "15 days after Start of Summer" on 20 May 2026.
  const tag = names.join(t.names) || t.sinceTerm(nameIn(lang, name), daysSince);
  return lang === 'zh'
    ? `${lunar.monthText}${lunar.dayText} ${shortWeekday(lang, weekday)} · ${tag}`
    : `${shortDate(lang, date)} · lunar ${lunar.leap ? 'leap ' : ''}${lunar.month}/${lunar.day} · ${tag}`;
}

function bodyOf(brief: BriefDay, lang: Lang): string {
  // 110 characters in Chinese, 220 in English.
  const most = MOST_CHARACTERS / WIDTH[lang];
  let body = '';
  for (const detail of DETAILS) {
    // The order is also one of importance: if even the barest level is too long, the cut takes
    // from the end.
    body = [
      brief.day.dayOff?.type === 'workday' ? TEXTS[lang].workday : '',
      eventsPart(brief, detail, lang),
      anniversariesPart(brief, detail, lang),
      holidayPart(brief, lang),
      ...almanacParts(brief, detail, lang),
    ]
      .filter(Boolean)
      .join(TEXTS[lang].parts);
    // `shortened` leaves a text alone that fits, so an unchanged body ends the search.
    if (shortened(body, most) === body) break;
  }
  // Changes nothing if a level fitted; otherwise it cuts the last one tried, which has no almanac
  // any more.
  return shortened(body, most);
}

function eventsPart({ occurrences }: BriefDay, { title }: Detail, lang: Lang): string {
  const [first] = occurrences;
  if (!first) return '';
  const t = TEXTS[lang];
  const time = first.event.start ?? t.allDay;
  // Counts all events of the day but names only the first, so it relies on the order in which the
  // occurrences come.
  return `${t.events(occurrences.length)}${time} ${shortened(first.event.title, title / WIDTH[lang])}`;
}

function anniversariesPart(
  { day, anniversaries }: BriefDay,
  { name: length }: Detail,
  lang: Lang,
): string {
  const t = TEXTS[lang];
  const named = anniversaries.slice(0, 2).map((item) => {
    // Cut before `labelOf` words it, so that what is added, such as "'s birthday", doesn't use up
    // the room of the name.
    const short = shortened(item.name.trim(), length / WIDTH[lang]);
    // Counted from the day of this brief, because the same `next` is shared by several briefs.
    return t.anniversary(labelOf(item, lang, short), daysBetween(day.date, item.next.date));
  });
  const more = anniversaries.length > 2 ? t.more(anniversaries.length) : '';
  return `${named.join(t.separator)}${more}`;
}

function holidayPart({ day: { dayOff, nextHoliday } }: BriefDay, lang: Lang): string {
  const t = TEXTS[lang];
  // Ends here during a holiday, so the next one isn't counted down until the break is over.
  if (dayOff?.type === 'holiday') return t.inHoliday(nameIn(lang, dayOff.name));
  // Exactly 14 days ahead is still told, 15 is not.
  if (!nextHoliday || nextHoliday.daysLeft > HOLIDAY_DAYS) return '';
  return t.holidayAhead(nameIn(lang, nextHoliday.name), nextHoliday.daysLeft);
}

function almanacParts({ luck }: BriefDay, detail: Detail, lang: Lang): string[] {
  // Each kind is at once a key of the day's luck, of the detail and of the texts, so the three
  // must keep the same names.
  return (['yi', 'ji'] as const).map((kind) => {
    const activities = luck[kind].slice(0, detail[kind]);
    // Reached when the day has no such activity or the detail allows none; without it the heading
    // would stand alone.
    if (activities.length === 0) return '';
    const names = activities.map((name) => nameIn(lang, name)).join(TEXTS[lang].listed);
    return `${TEXTS[lang][kind]} ${names}`;
  });
}
