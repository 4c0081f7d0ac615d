/*
 * Parses the text as a date and offers a single row that opens the calendar on that day.
 */
import { daysBetween } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import { openCalendarAt } from '@/core/navigation';
import { markedLunarDateIn, nameIn } from '@/daily/calendar/englishNames';
import { isInCalendar } from '@/shell/tabs/calendar/calendarPlace';
import { parseDateQuery } from '../dates/dateQuery';
import { joined, type Search } from '../result';

/** The day that a typed date names. */
export const searchDates: Search = ({ text, today, lang }) => {
  const found = parseDateQuery(text, today);
  // The row leads into the calendar, so a date outside its range gives none, just like text that
  // is no date.
  if (!found || !isInCalendar(found.date)) return [];
  const { date, name, lunarText: lunarDate } = found;
  return [
    {
      key: `date-${date}`,
      score: 100,
      title: date,
      // The name and the lunar text may be missing, and then the distance from today still
      // follows.
      subtitle: () =>
        joined(
          name && nameIn(lang, name),
          lunarDate && markedLunarDateIn(lang, lunarDate),
          inDays(daysBetween(today, date), lang),
        ),
      open: () => openCalendarAt(date),
    },
  ];
};
