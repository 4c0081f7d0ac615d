import { type DateText, daysBetween, lastOfMonth } from '@/base/dates';
import { counted } from '@/base/language/counted';
import type { Lang } from '@/base/language/lang';
import { openCalendarAt } from '@/core/navigation';
import { resolveName } from '@/daily/calendar/festivals/festivals';
import { parseQuickEvent } from '@/daily/events/sentence/quickEntry';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { type DateQueryResult, monthWithoutDay, parseDateQuery } from '../days/dateQuery';
import { dayFacts } from '../days/dayFacts';
import { dayNames } from '../days/namedDays';
import { dayText, joined, type Search, type SearchResult } from '../result';

const NO_LEAP = {
  zh: (year: number) => `${year} 年没有闰月`,
  en: (year: number) => `${year} has no leap month`,
};
const NEXT_LEAP = {
  zh: (date: DateText) => `下一个从 ${date} 开始`,
  en: (date: DateText) => `The next one begins on ${date}`,
};

const COUNTED_FROM = {
  zh: (date: DateText) => `从 ${date} 算`,
  en: (date: DateText) => `counted from ${date}`,
};

const UNTIL = {
  zh: (name: string, date: DateText) => `${name}到 ${date} 结束`,
  en: (name: string, date: DateText) => `${name} until ${date}`,
};

const NO_DAY = { zh: '没有这一天', en: 'There is no such day' };
const LAST_DAY = {
  zh: (day: string) => `那个月最后一天是 ${day}`,
  en: (day: string) => `That month ends on ${day}`,
};

const APART = {
  zh: (days: number) => `相隔 ${days} 天`,
  en: (days: number) => `${counted(days, 'day')} apart`,
};

const ASKED = 100;
/** Anything that fits at all comes first. */
const MENTIONED = 10;

/** The day that a typed date names, or else a sentence as one types it for an event. */
export const searchDates: Search = (query) => {
  const { text, today, lang } = query;
  const asked = parseDateQuery(text, today);
  const month = asked ? null : monthWithoutDay(text, today);
  if (month) return [rowOfMonth(month, lang)];
  const found = asked ?? dayOfSentence(text, today);
  if (!found || !isInCalendar(found.date)) return [];
  const { date, last, from, name, until, withoutLeap } = found;
  if (last) return [rowOfSpan(date, last, lang)];
  return [
    {
      key: `date-${date}`,
      score: asked ? ASKED : MENTIONED,
      title: withoutLeap ? NO_LEAP[lang](withoutLeap) : date,
      subtitle: () =>
        joined(
          withoutLeap !== undefined && NEXT_LEAP[lang](date),
          from && COUNTED_FROM[lang](from),
          // Festivals are among what is told of a day.
          name && !resolveName(name) && (until ? UNTIL[lang](name, until) : name),
          dayFacts(date, query),
        ),
      open: () => openCalendarAt(date),
    },
  ];
};

/** For whoever names the 30th of February. */
function rowOfMonth(month: DateText, lang: Lang): SearchResult {
  const last = lastOfMonth(month);
  return {
    key: `date-none-${month}`,
    score: ASKED,
    title: NO_DAY[lang],
    subtitle: () => LAST_DAY[lang](dayText(last, lang)),
    open: () => openCalendarAt(last),
  };
}

/** From one day to another: 1月1号到3月5号. */
const rowOfSpan = (date: DateText, last: DateText, lang: Lang): SearchResult => ({
  key: `date-${date}-${last}`,
  score: ASKED,
  title: APART[lang](daysBetween(date, last)),
  subtitle: () => [date, last].map((day) => dayText(day, lang)).join(' – '),
  open: () => openCalendarAt(date),
});

function dayOfSentence(text: string, today: DateText): DateQueryResult | null {
  const { date, dayUnknown, repeat } = parseQuickEvent(text, { date: today, time: '00:00' });
  return dayUnknown || date === today || repeat !== 'none' ? null : { date };
}

searchDates.names = dayNames;
