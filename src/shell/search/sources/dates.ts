import { type DateText, daysBetween, weekdayOf } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import { shortWeekday } from '@/base/language/weekday';
import { openCalendarAt } from '@/core/navigation';
import { parseQuickEvent } from '@/daily/events/sentence/quickEntry';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { type DateQueryResult, parseDateQuery } from '../dateQuery';
import { joined, lunarText, type Search } from '../result';

const NO_LEAP = {
  zh: (year: number) => `${year} 年没有闰月`,
  en: (year: number) => `${year} has no leap month`,
};

const ASKED = 100;
/** Anything that fits at all comes first. */
const MENTIONED = 10;

/** The day that a typed date names, or else a sentence as one types it for an event. */
export const searchDates: Search = ({ text, today, lang }) => {
  const asked = parseDateQuery(text, today);
  const found = asked ?? dayOfSentence(text, today);
  if (!found || !isInCalendar(found.date)) return [];
  const { date } = found;
  const away = inDays(daysBetween(today, date), lang);
  const day = joined(shortWeekday(lang, weekdayOf(date)), away);
  return [
    {
      key: `date-${date}`,
      score: asked ? ASKED : MENTIONED,
      title: date,
      subtitle: () =>
        joined(
          found.withoutLeap !== undefined && NO_LEAP[lang](found.withoutLeap),
          found.name,
          found.lunarText && lunarText(found.lunarText, lang),
          day,
        ),
      open: () => openCalendarAt(date),
    },
  ];
};

function dayOfSentence(text: string, today: DateText): DateQueryResult | null {
  const { date, dayUnknown, repeat } = parseQuickEvent(text, { date: today, time: '00:00' });
  return dayUnknown || date === today || repeat !== 'none' ? null : { date };
}
