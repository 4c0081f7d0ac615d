/*
 * Puts the repeat of an event into words. The wording is built in Chinese and English together, by
 * one path for an interval of 1 and another for longer ones, and describeRepeat picks the language
 * at the end.
 */
import { weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import type { Event } from './event';

/**
 * Leaving out monthlyNth makes the compiler demand a label for every other repeat; that one needs
 * the weekday of its date.
 */
const LABELS: Record<Exclude<Event['repeat'], 'monthlyNth'>, { zh: string; en: string }> = {
  none: { zh: '不重复', en: 'Never' },
  daily: { zh: '每天', en: 'Daily' },
  weekly: { zh: '每周', en: 'Weekly' },
  weekdays: { zh: '周一至周五', en: 'Weekdays' },
  workdays: { zh: '法定工作日', en: 'Workdays (CN)' },
  monthly: { zh: '每月', en: 'Monthly' },
  yearly: { zh: '每年', en: 'Yearly' },
  lunarMonthly: { zh: '农历每月', en: 'Lunar monthly' },
  lunarYearly: { zh: '农历每年', en: 'Lunar yearly' },
  monthlyLast: { zh: '每月最后一天', en: 'Last day of month' },
};
const NTH_WORDS = {
  1: { zh: '第一个', en: '1st' },
  2: { zh: '第二个', en: '2nd' },
  3: { zh: '第三个', en: '3rd' },
  4: { zh: '第四个', en: '4th' },
  [-1]: { zh: '最后一个', en: 'last' },
};

type Series = Pick<Event, 'repeat' | 'date' | 'interval' | 'nth'>;

/** How an event repeats: 每 2 周, 每月第二个周一, "Last day of month". */
export function describeRepeat(event: Series, lang: Lang = 'zh'): string {
  const { interval = 1 } = event;
  // A missing interval counts as 1 and takes the plain wording, which avoids "Every 1 days".
  const text = interval > 1 ? everySoMany(event, interval) : every(event);
  return lang === 'zh' ? text.zh : text.en;
}

function every(event: Series): { zh: string; en: string } {
  if (event.repeat !== 'monthlyNth') return LABELS[event.repeat];
  const { zh, en } = nthWeekday(event);
  return { zh: `每月${zh}`, en: `Monthly on the ${en}` };
}

function everySoMany(event: Series, count: number): { zh: string; en: string } {
  switch (event.repeat) {
    case 'daily':
      return { zh: `每 ${count} 天`, en: `Every ${count} days` };
    case 'weekly':
      return { zh: `每 ${count} 周`, en: `Every ${count} weeks` };
    case 'monthly':
      return { zh: `每 ${count} 个月`, en: `Every ${count} months` };
    case 'yearly':
      return { zh: `每 ${count} 年`, en: `Every ${count} years` };
    case 'monthlyLast':
      return { zh: `每 ${count} 个月的最后一天`, en: `Last day every ${count} months` };
    case 'monthlyNth': {
      const { zh, en } = nthWeekday(event);
      return { zh: `每 ${count} 个月的${zh}`, en: `${en} every ${count} months` };
    }
    default:
      // These repeats have no wording for an interval, and ruleDays ignores it for them as well,
      // so the plain label still tells the truth.
      return every(event);
  }
}

/** 第二个周一, "2nd Mon". */
function nthWeekday({ date, nth = 1 }: Series): { zh: string; en: string } {
  // The weekday comes from the first day of the series, and a missing place means the first, just
  // as ruleDays reckons. With 2024-05-13, a Monday, and nth 2 this gives "2nd Mon", and with
  // interval 3 the whole text is "2nd Mon every 3 months".
  const weekday = weekdayOf(date);
  const which = NTH_WORDS[nth];
  return {
    zh: `${which.zh}${shortWeekday('zh', weekday)}`,
    en: `${which.en} ${shortWeekday('en', weekday)}`,
  };
}
