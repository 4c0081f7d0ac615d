import { addDays, type DateText, type Moment } from '@/base/dates';
import type { DaysFrom, NamedDays } from './date';
import type { SpokenRepeat } from './repeat';
import { isOver, type SpokenTime } from './time';

/** What a sentence says, piece by piece. */
export interface Reading {
  series: SpokenRepeat;
  /** Minutes ahead. */
  remind: number | null;
  location: string | null;
  time: SpokenTime | null;
  days: SpokenDays | null;
  /** What the readers have left. */
  title: string;
}

export interface SpokenDays extends NamedDays {
  /** They were given on the lunar calendar. */
  lunar?: true;
  /** The festival that the sentence names. */
  name?: string;
  /**
   * How they come back each year; null where no repeat can follow them. Some series can only begin before
   * the day that is meant.
   */
  yearly?: (SpokenRepeat & { date: DateText }) | null;
}

/** Doesn't match an e-mail address. An English name may have several words: @Noodle Bar. */
export const PLACE = /@(?![\w-]+\.\w)(?:[A-Z][\w'-]*(?: [A-Z][\w'-]*(?=\s))+|[^\s,。]+)/;

/** On Wednesday evening, 周三下午 is next Wednesday. */
export function daysFrom(time: SpokenTime | null, { date: today, time: clock }: Moment): DaysFrom {
  const weekday = time && isOver(time, clock) ? addDays(today, 1) : today;
  return { today, date: today, weekday };
}
