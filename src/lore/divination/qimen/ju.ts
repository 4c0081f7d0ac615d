import { dayNumber, type Moment } from '@/base/dates';
import { type DayBoundary, dayAt } from '@/daily/calendar/hours/dayBoundary';
import { type JieQiEntry, jieQiTable } from '@/daily/calendar/lunarLibrary';
import type { PalaceNumber } from './palaces';
import type { Dun } from './plate';

/** The three parts of a solar term, five days each. */
export const YUAN = ['上元', '中元', '下元'] as const;
export type Yuan = (typeof YUAN)[number];

/** The plates of each solar term, a digit for each of its three parts. */
const JU: Readonly<Record<Dun, Readonly<Record<string, string>>>> = {
  阳遁: {
    冬至: '174',
    小寒: '285',
    大寒: '396',
    立春: '852',
    雨水: '963',
    惊蛰: '174',
    春分: '396',
    清明: '417',
    谷雨: '528',
    立夏: '417',
    小满: '528',
    芒种: '639',
  },
  阴遁: {
    夏至: '936',
    小暑: '825',
    大暑: '714',
    立秋: '258',
    处暑: '147',
    白露: '936',
    秋分: '714',
    寒露: '693',
    霜降: '582',
    立冬: '693',
    小雪: '582',
    大雪: '471',
  },
};

export function juOf(term: string, yuan: Yuan): { dun: Dun; ju: PalaceNumber } {
  const dun = term in JU.阳遁 ? '阳遁' : '阴遁';
  return { dun, ju: Number(JU[dun][term]?.charAt(YUAN.indexOf(yuan))) as PalaceNumber };
}

/** The fifteen days that a term governs where they begin with one of the heads 甲子 己卯 甲午 己酉. */
export interface TermBlock {
  /** The day number of its head. */
  head: number;
  term: JieQiEntry;
  /** How many days the head comes before the term's own day; below 0 when it comes after. */
  ahead: number;
  /** It repeats the term of the block before it. */
  isLeap: boolean;
}

const BLOCK_DAYS = 15;
/** The terms between one leap and the next possible one. */
const TERMS_BETWEEN_LEAPS = 12;
const LEAP_TERMS = ['芒种', '大雪'];
/** A head that comes earlier than this before a leap term takes the term a second time. */
const MOST_DAYS_AHEAD = 9;

/**
 * The block of a day. Terms last a little longer than blocks, so the heads run ahead of them, until at
 * 芒种 or 大雪 one is more than nine days early: then the next block repeats the term.
 *
 * So the last block of a leap term, repeated or not, is the one whose head comes at most nine days
 * before it, and from there the terms follow block by block.
 *
 * @param head the last head on or before the day
 */
export function termBlockAt(head: number, year: number, dayBoundary: DayBoundary): TermBlock {
  const terms = [year - 1, year, year + 1].flatMap(jieQiTable);
  const dayOf = (term: JieQiEntry) => dayNumberAt(term, dayBoundary);
  const leaps = terms.flatMap((term, index) => {
    if (!LEAP_TERMS.includes(term.name)) return [];
    const latest = dayOf(term) - MOST_DAYS_AHEAD + BLOCK_DAYS - 1;
    return { index, head: head + Math.floor((latest - head) / BLOCK_DAYS) * BLOCK_DAYS };
  });
  const last = leaps.findLastIndex((leap) => leap.head <= head);
  const [before, from] = [leaps[last - 1], leaps[last]];
  const blocks = from && (head - from.head) / BLOCK_DAYS;
  const term = from && terms[from.index + (blocks ?? 0)];
  if (!before || !from || !term) throw new RangeError(`no solar terms around ${year}`);
  return {
    head,
    term,
    ahead: dayOf(term) - head,
    isLeap: blocks === 0 && (from.head - before.head) / BLOCK_DAYS > TERMS_BETWEEN_LEAPS,
  };
}

/** The number of the day that a moment belongs to. */
export function dayNumberAt(moment: Moment, dayBoundary: DayBoundary): number {
  return dayNumber(dayAt(moment, dayBoundary));
}
