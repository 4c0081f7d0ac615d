import { type DateText, parseDate } from '@/base/dates';
import { inFigures, withoutYear } from './inFigures';

const THIS_YEAR = /今年|本年|\bthis year/;

/** The year that a text names: 1992, 06年, 九二年, 民国105年, 105年次 or 明年. */
export function askedYear(text: string, today: DateText): number | null {
  const { year } = withoutYear(inFigures(text, today));
  return year ?? (THIS_YEAR.test(text) ? parseDate(today).year : null);
}
