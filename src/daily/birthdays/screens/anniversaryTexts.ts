import { capitalized } from '@/base/language/capitalized';
import { inDays } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { countText } from '../countText';
import type { AnniversaryWithNext } from '../nextAnniversary';

/** What is said of a birthday or anniversary on more than one screen. */
export const ANNIVERSARY_TEXTS = {
  zh: {
    daysLeft: (days: number) => (days === 0 ? '就是今天' : inDays(days, 'zh')),
    countDay: (day: number) => `第 ${day} 天`,
    solar: '公历',
    lunar: '农历',
    adjusted: {
      noLeapMonth: '该年无此闰月，按普通月计算',
      shortMonth: '该月只有廿九天，按月末计算',
      noLeapMonthAndShortMonth: '该年无此闰月且月末不足，已按月末计算',
    },
    leapDay: '2 月 29 日只有闰年才有，其他年份没有提醒。',
  },
  en: {
    daysLeft: (days: number) => capitalized(inDays(days, 'en')),
    countDay: (day: number) => `day ${day}`,
    solar: 'Gregorian',
    lunar: 'Lunar',
    adjusted: {
      noLeapMonth: 'No such leap month that year — using the regular month',
      shortMonth: 'That lunar month has 29 days — using its last day',
      noLeapMonthAndShortMonth: 'No such leap month and the month is short — using its last day',
    },
    leapDay: '29 February comes in leap years only; other years have no reminder.',
  },
};

/** "妈妈生日 · 第 60 个", "领证 · 7 周年"; only the name while it isn't known which one comes next. */
export function nameText(item: AnniversaryWithNext, lang: Lang) {
  return [item.name, countText(item, lang)].filter(Boolean).join(' · ');
}

/** Why the next date isn't the one that a reader may expect; null for ordinary dates. */
export function dateNote({ calendar, month, day, next }: AnniversaryWithNext, lang: Lang) {
  const t = ANNIVERSARY_TEXTS[lang];
  if (next.adjusted) return t.adjusted[next.adjusted];
  return calendar === 'solar' && month === 2 && day === 29 ? t.leapDay : null;
}
