import { addDays, addMonths, type DateText, lastOfMonth } from '@/base/dates';
import { dayOfWeek } from '@/daily/events/sentence/nextDay';
import { parseDateQuery } from '../days/dateQuery';
import { withoutQuestion } from '../words/questions';

/** Days in a row, both included. */
export interface Days {
  from: DateText;
  to: DateText;
}

const SUNDAY = 0;
const MONDAY = 1;

/** What people call several days at once; of those that have begun, only the rest is asked about. */
const SPANS: readonly (readonly [name: RegExp, days: (today: DateText) => Days])[] = [
  [
    /^(?:[这本]?周|(?:this )?weeks?)$/,
    (today) => ({ from: today, to: dayOfWeek(today, 0, SUNDAY) }),
  ],
  [
    /^(?:下周|next week)$/,
    (today) => ({ from: dayOfWeek(today, 1, MONDAY), to: dayOfWeek(today, 1, SUNDAY) }),
  ],
  [/^(?:[这本]?个?月|month)$/, (today) => ({ from: today, to: lastOfMonth(today) })],
  [/^(?:下个?月|next month)$/, (today) => monthOf(addMonths(today, 1))],
];

const SOON = /^(?:(?:这|近)?几天|近期|接下来|upcoming|coming|next)?$/;
const ASKS = /什么|哪|谁|最近|近期|接下来|几天|\b(?:what|who|upcoming|coming|next)/;

const HOURS = /(?:早上|上午|中午|下午|傍晚|晚上)$/;

/**
 * The days about which a question with certain words is: this week for 这周有什么事. Null where the words aren't
 * there, or something else is beside them.
 *
 * @param soon how many days ahead count where none are named
 */
export function daysAsked(
  text: string,
  words: RegExp,
  { today, soon }: { today: DateText; soon: number },
): Days | null {
  if (!words.test(text)) return null;
  const asked = withoutQuestion(text.replace(words, ' ')).replace(/^[还都]|[还都]$/g, '');
  // An hour is among those of its day, which is today's where none is named.
  const named = asked.replace(HOURS, '') || (HOURS.test(asked) ? '今天' : '');
  if (SOON.test(named)) return ASKS.test(text) ? { from: today, to: addDays(today, soon) } : null;
  const span = SPANS.find(([name]) => name.test(named));
  if (span) return span[1](today);
  const from = parseDateQuery(named, today)?.date;
  if (from) return { from, to: addDays(from, moreDaysOf(named)) };
  // 四月 and April are known by their first day.
  const first = parseDateQuery(`${named.replace(/份$/, '')}1`, today)?.date;
  if (!first?.endsWith('-01')) return null;
  return first.slice(5, 7) === today.slice(5, 7)
    ? { from: today, to: lastOfMonth(today) }
    : monthOf(first);
}

/** 下下周 and weekends begin with the day that is read. */
const moreDaysOf = (named: string): number =>
  /周末|weekend/.test(named) ? 1 : named.endsWith('周') ? 6 : 0;

const monthOf = (date: DateText): Days => ({
  from: `${date.slice(0, 8)}01`,
  to: lastOfMonth(date),
});
