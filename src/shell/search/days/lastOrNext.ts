import { type DateText, daysBetween } from '@/base/dates';

/** Whoever says 今年春节 in December means the one that is coming. */
const SOON = 60;

const PAST = /过了[几多]|过去|上一?[次回个]|放了|\b(?:last(?! day)|ago|was|since|did)\b/;
const THIS_YEAR = /今年|过了?[吗没]|过完[了没吗]|\bthis year\b/;

/** Whether a question means the last day of its name rather than the next one: 冬至过了几天, 今年中秋. */
export function meansLast(
  text: string,
  { today, last, next }: Record<'today' | 'last' | 'next', DateText>,
): boolean {
  if (PAST.test(text)) return true;
  const isOfThisYear = last.slice(0, 4) === today.slice(0, 4);
  return THIS_YEAR.test(text) && isOfThisYear && daysBetween(today, next) > SOON;
}
