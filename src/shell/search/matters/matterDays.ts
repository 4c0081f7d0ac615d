import { addDays, type DateText, weekdayOf } from '@/base/dates';
import { type DayLuck, dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import type { Animal } from '@/daily/calendar/zodiac';
import { firstDays, type Span } from '../days/spanAsked';
import type { AskedMatter } from './matters';

/** How the almanac stands to a matter on a day. */
export interface MatterLuck {
  /** "closed" where it finds the day good for a few other things alone. */
  verdict: 'good' | 'bad' | 'torn' | 'open' | 'closed';
  suits: string[];
  avoids: string[];
  clashes: boolean;
}

export interface Wanted {
  most: number;
  /** Whose day it is to be. */
  animal?: Animal | undefined;
  weekdays?: readonly number[] | null;
}

type Asked = Pick<AskedMatter, 'terms' | 'isOnlyAvoided'>;

const NOTHING_ELSE = ['馀事勿取', '诸事不宜'];

/** @param animal whose day it is to be: some days clash with it */
export function luckFor({ terms }: Asked, day: DayLuck, animal?: Animal): MatterLuck {
  const [suits, avoids] = [day.yi, day.ji].map((words) =>
    terms.filter((term) => words.includes(term)),
  ) as [string[], string[]];
  const clashes = animal !== undefined && day.chong.endsWith(animal);
  const verdict = clashes ? 'bad' : verdictOf(suits, avoids, day);
  return { verdict, suits, avoids, clashes };
}

function verdictOf(suits: string[], avoids: string[], { yi, ji }: DayLuck): MatterLuck['verdict'] {
  if (avoids.length > 0) return suits.length > 0 ? 'torn' : 'bad';
  if (suits.length > 0) return 'good';
  return [...yi, ...ji].some((word) => NOTHING_ELSE.includes(word)) ? 'closed' : 'open';
}

/** The first days on which all speaks for a matter; those of the black path only where there are no others. */
export function goodDays(
  matter: Asked,
  { from, days }: Span,
  { most, animal, weekdays = null }: Wanted,
): DateText[] {
  const yellow: DateText[] = [];
  const black: DateText[] = [];
  for (let ahead = 0; ahead < days && yellow.length < most; ahead += 1) {
    const date = addDays(from, ahead);
    if (weekdays && !weekdays.includes(weekdayOf(date))) continue;
    const day = dayLuckOf(date);
    const { verdict } = luckFor(matter, day, animal);
    const isGood = verdict === 'good' || (matter.isOnlyAvoided && verdict === 'open');
    if (isGood) (day.tianShenType === '黄道' ? yellow : black).push(date);
  }
  return yellow.length > 0 ? yellow : black.slice(0, most);
}

/** The first days that should be kept free of a matter. */
export const badDays = (matter: Asked, span: Span, most: number): DateText[] =>
  firstDays(span, most, (date) => luckFor(matter, dayLuckOf(date)).verdict === 'bad');
