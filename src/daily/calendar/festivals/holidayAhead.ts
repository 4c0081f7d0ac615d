import { nearDay } from '@/base/language/inDays';
import { nameIn } from '../englishNames';
import type { UpcomingHoliday } from './holidays';

/** "国庆节明天放假 · 共 8 天", or "距国庆节放假 9 天 · 共 8 天". */
export function holidayAhead({ name, days, daysLeft }: UpcomingHoliday): string {
  const holiday = nameIn('zh', name);
  const near = nearDay(daysLeft, 'zh');
  return `${near ? `${holiday}${near}放假` : `距${holiday}放假 ${daysLeft} 天`} · 共 ${days} 天`;
}
