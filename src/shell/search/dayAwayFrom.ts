import { addMonths, type DateText } from '@/base/dates';
import { dayIn } from './dayNamed';
import { daysAway, numberOf } from './inFigures';
import { namedDay } from './namedDays';
import { withoutQuestion } from './questions';

const AWAY =
  /^(.+?)(?:过|[之以往])?([后前])的?第?([\d零一二两三四五六七八九十百]+)(天|个?周|个?月|年)$/;
/** Whoever says one of these doesn't mean that of last year. */
const NEAR = /[今明后昨]天|周/;

/** The day that is so long before or after another, and which that is: 10月3日后100天. */
export function dayAwayFrom(
  text: string,
  today: DateText,
): { date: DateText; from: DateText } | null {
  const [, named = '', side, count = '', unit = ''] = AWAY.exec(withoutQuestion(text)) ?? [];
  const next = named && dayNamed(named, today);
  const away = numberOf(count);
  if (!next || !away) return null;
  const counted = (from: DateText) => ({
    from,
    date: daysAway(from, side === '前' ? -away : away, unit),
  });
  // In December, 100 days after October 3 are still to come.
  const last = !NEAR.test(named) && dayNamed(named, addMonths(today, -12));
  return last && counted(last).date >= today ? counted(last) : counted(next);
}

const dayNamed = (name: string, today: DateText): DateText | null =>
  dayIn(name, today) ?? namedDay(name, today)?.date ?? null;
