import type { Lang } from './lang';

const CHINESE = [...'日一二三四五六'];
const ENGLISH = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** The seven names as they head the columns of a calendar, from Sunday. */
export const WEEKDAY_HEADS: Record<Lang, readonly string[]> = { zh: CHINESE, en: ENGLISH };

/** 3 gives "周三" or "Wed". */
export function shortWeekday(lang: Lang, weekday: number): string {
  return `${lang === 'zh' ? '周' : ''}${WEEKDAY_HEADS[lang][weekday] ?? ''}`;
}

/** 3 gives "星期三" or "Wed". */
export function longWeekday(lang: Lang, weekday: number): string {
  return `${lang === 'zh' ? '星期' : ''}${WEEKDAY_HEADS[lang][weekday] ?? ''}`;
}
