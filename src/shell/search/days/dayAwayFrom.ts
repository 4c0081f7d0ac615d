import { addMonths, type DateText } from '@/base/dates';
import { withoutQuestion } from '../words/questions';
import { dayIn } from './dayNamed';
import { daysAway, numberOf } from './inFigures';
import { namedDay } from './namedDays';

const AWAY =
  /^(.+?)(?:过|[之以往])?([后前加减])的?第?([\d零一二两三四五六七八九十百]+)(天|个?周|个?月|年)$/;
const BORN = /出生|生[的日]|\bborn\b/;
/** 满百天, "100 days old" */
const LIVED = /第?(?<![月\d])(百|一百|\d{3,5}) ?(?:[天日](?!期)|days?\b(?: old)?)/;
/** Whoever says one of these doesn't mean that of last year. */
const NEAR = /[今明后昨]天|周/;

interface DayAway {
  date: DateText;
  /** The day from which it was counted. */
  from: DateText;
}

/** The day that is so long before or after another: 10月3日后100天, or the hundredth of those born on one. */
export function dayAwayFrom(text: string, today: DateText): DayAway | null {
  const [, named = '', side, count = '', unit = ''] = AWAY.exec(withoutQuestion(text)) ?? [];
  const away = numberOf(count);
  if (named && away) {
    return countedFrom(named, today, (day) =>
      daysAway(day, '前减'.includes(side ?? '后') ? -away : away, unit),
    );
  }
  const [lived, days = ''] = (BORN.test(text) && LIVED.exec(text)) || [];
  // The day of birth is the first.
  const more = (numberOf(days.replace(/^百/, '一百')) ?? 0) - 1;
  return lived
    ? countedFrom(text.replace(lived, ' '), today, (day) => daysAway(day, more, '天'))
    : null;
}

function countedFrom(
  named: string,
  today: DateText,
  count: (from: DateText) => DateText,
): DayAway | null {
  const next = dayCalled(named, today);
  // In December, 100 days after October 3 are still to come.
  const last = NEAR.test(named) ? null : dayCalled(named, addMonths(today, -12));
  const from = last && count(last) >= today ? last : next;
  return from ? { from, date: count(from) } : null;
}

const dayCalled = (name: string, today: DateText): DateText | null =>
  dayIn(name, today) ?? namedDay(name, today)?.date ?? null;
