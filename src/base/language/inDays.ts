import { counted } from './counted';
import type { Lang } from './lang';

/** The days that have a word of their own. */
const NEAR: Record<Lang, Readonly<Record<number, string>>> = {
  zh: { [-2]: '前天', [-1]: '昨天', 0: '今天', 1: '明天', 2: '后天' },
  en: { [-1]: 'yesterday', 0: 'today', 1: 'tomorrow' },
};

/** 1 gives "明天" or "tomorrow"; nothing for days that people count. */
export function nearDay(days: number, lang: Lang): string | undefined {
  return NEAR[lang][days];
}

/** "明天", "9 天后" or "3 天前"; "tomorrow", "in 9 days" or "3 days ago". */
export function inDays(days: number, lang: Lang): string {
  const near = nearDay(days, lang);
  if (near) return near;
  if (lang === 'zh') return days > 0 ? `${days} 天后` : `${-days} 天前`;
  return days > 0 ? `in ${counted(days, 'day')}` : `${counted(-days, 'day')} ago`;
}

/** The same of a day that is waited for: "明天" or "还有 9 天"; "tomorrow" or "in 9 days". */
export function daysToGo(days: number, lang: Lang): string {
  return lang === 'en' ? inDays(days, lang) : (nearDay(days, lang) ?? `还有 ${days} 天`);
}
