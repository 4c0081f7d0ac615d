import { daysBetween, weekdayOf } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import { shortWeekday } from '@/base/language/weekday';
import { openCalendarAt } from '@/core/navigation';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { parseDateQuery } from '../dateQuery';
import { joined, lunarText, type Search } from '../result';

/** The day that a typed date names. */
export const searchDates: Search = ({ text, today, lang }) => {
  const found = parseDateQuery(text, today);
  if (!found || !isInCalendar(found.date)) return [];
  const { date } = found;
  const away = inDays(daysBetween(today, date), lang);
  const day = joined(shortWeekday(lang, weekdayOf(date)), away);
  return [
    {
      key: `date-${date}`,
      score: 100,
      title: date,
      subtitle: () => joined(found.name, found.lunarText && lunarText(found.lunarText, lang), day),
      open: () => openCalendarAt(date),
    },
  ];
};
