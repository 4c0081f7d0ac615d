import { nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { nameIn } from '../englishNames';
import type { UpcomingHoliday } from './holidays';

/** "国庆节放假", or "National Day break in China": who reads English may well be at work. */
export function breakName(lang: Lang, holiday: string): string {
  return `${nameIn(lang, holiday)}${lang === 'zh' ? '放假' : ' break in China'}`;
}

/** "国庆节明天放假 · 共 8 天", or "距国庆节放假 9 天 · 共 8 天". */
export function holidayAhead({ name, days, daysLeft }: UpcomingHoliday): string {
  const near = nearDay(daysLeft, 'zh');
  const text = near
    ? `${nameIn('zh', name)}${near}放假`
    : `距${breakName('zh', name)} ${daysLeft} 天`;
  return `${text} · 共 ${days} 天`;
}
