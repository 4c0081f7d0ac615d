import { addDays, type DateText } from '@/base/dates';
import { withoutQuestion } from '../words/questions';
import { parseDateQuery } from './dateQuery';
import { datesInChinese, MONTH } from './englishDates';
import { daysIn } from './spanAsked';

/** Days in a row, both included. */
export interface Days {
  from: DateText;
  to: DateText;
}

/** Where no day is named, or only 近期. */
const SOON = /^(?:(?:这|近)?几天|近期|接下来|upcoming|coming|next)?$/;
const ASKS = /什么|哪|谁|最近|近期|接下来|几天|\b(?:what|who|upcoming|coming|next)/;

const HOURS = /(?:早上|上午|中午|下午|傍晚|晚上)$/;

/** 下周, 这个月, 四月份, 周末 */
const SPAN = new RegExp(
  `^(?:[这本下]*个?(?:周末?|月)|[\\d一二三四五六七八九十]+月份?|in ${MONTH})$`,
);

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
  const span = spanNamed(named);
  const days = SPAN.test(span) ? daysIn(span, today) : null;
  if (days) return { from: days.from, to: addDays(days.from, days.days - 1) };
  const date = parseDateQuery(named, today)?.date;
  return date ? { from: date, to: date } : null;
}

/** As the reader of spans knows it. "This" and "in" are lost with the question. */
const spanNamed = (named: string): string =>
  datesInChinese(named)
    .replace(/^weeks?$/, '这周')
    .replace(/^months?$/, '这个月')
    .replace(/^(?=[a-z]+$)/, 'in ');
