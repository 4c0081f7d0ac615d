import { daysBetween } from '@/base/dates';
import { openCalendarAt } from '@/core/navigation';
import { parseDateQuery } from '../dateQuery';
import { joined, type Search } from '../result';

/** The day that a typed date names. */
export const searchDates: Search = ({ text, today }) => {
  const found = parseDateQuery(text, today);
  if (!found) return [];
  const { date, lunarText } = found;
  const days = daysBetween(today, date);
  const away = days === 0 ? '今天' : `${Math.abs(days)} 天${days > 0 ? '后' : '前'}`;
  return [
    {
      key: `date-${date}`,
      title: date,
      subtitle: () => joined(lunarText && `农历${lunarText}`, away),
      open: () => openCalendarAt(date),
    },
  ];
};
