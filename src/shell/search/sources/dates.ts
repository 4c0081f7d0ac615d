import { daysBetween } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { openCalendarAt } from '@/core/navigation';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { parseDateQuery } from '../dateQuery';
import { daysAhead, joined, lunarText, type Search } from '../result';

/** The day that a typed date names. */
export const searchDates: Search = ({ text, today, lang }) => {
  const found = parseDateQuery(text, today);
  if (!found || !isInCalendar(found.date)) return [];
  const { date } = found;
  const days = daysBetween(today, date);
  const ago = lang === 'en' ? `${counted(-days, 'day')} ago` : `${-days} 天前`;
  const away = days < 0 ? ago : daysAhead(days, lang);
  return [
    {
      key: `date-${date}`,
      score: 100,
      title: date,
      subtitle: () => joined(found.lunarText && lunarText(found.lunarText, lang), away),
      open: () => openCalendarAt(date),
    },
  ];
};
