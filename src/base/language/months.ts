import { pad2 } from '../dates';
import type { Lang } from './lang';

/** The English names of the months in short, from January. */
export const SHORT_MONTHS: readonly string[] =
  'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** "2025 年 1 月" or "2025-01". */
export function monthTitle(lang: Lang, year: number, month: number): string {
  return lang === 'zh' ? `${year} 年 ${month} 月` : `${year}-${pad2(month)}`;
}
