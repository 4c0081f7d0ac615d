import { daysBetween, weekdayOf } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import { shortWeekday } from '@/base/language/weekday';
import { openCalendarAt } from '@/core/navigation';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { parseDateQuery } from '../dateQuery';
import { joined, lunarText, type Search } from '../result';

const NO_LEAP = {
  zh: (year: number) => `${year} 年没有闰月`,
  en: (year: number) => `${year} has no leap month`,
};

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
