import type { DateText, Moment, TimeText } from '@/base/dates';
import { type LunarHour, lunarHourOf } from '@/daily/calendar/hours/lunarHour';
import { areCastNumbers } from '../castNumbers';
import { byTrigrams, changedFrom, type Hexagram, mutualOf } from '../hexagrams';
import { type LineValue, valuesOf } from '../lineValues';
import { elementRelation, type Relation } from '../relation';
import { TRIGRAM_NAMES, TRIGRAMS, type TrigramName } from '../trigrams';

/** What is counted: a moment, or numbers that were named then. */
export interface MeihuaInput extends Moment {
  /** Missing where the moment itself is counted. */
  numbers?: readonly number[];
}

/** A hexagram with one moving line, counted out from a moment or from numbers. */
export interface MeihuaCast {
  basis: TimeBasis | NumbersBasis;
  /** The hexagram that was cast, the one within it, and the one it turns into. */
  ben: Hexagram;
  hu: Hexagram;
  bian: Hexagram;
  /** 1 to 6. */
  moving: number;
  /** The six lines as Liuyao takes them. */
  lines: LineValue[];
  /** The body, which is the person who asks. */
  ti: TrigramName;
  /** The use, which is the matter: the trigram with the moving line. */
  yong: TrigramName;
  tiYong: Relation;
  /** The trigrams of the other two hexagrams, as the body sees them. */
  others: readonly [lower: OtherTrigram, upper: OtherTrigram, changed: OtherTrigram];
}

interface TimeBasis extends LunarHour, Moment {
  method: 'time';
}

interface NumbersBasis {
  method: 'numbers';
  numbers: readonly number[];
}

/** A trigram of another hexagram than the one that was cast. */
export interface OtherTrigram {
  role: '互卦下卦' | '互卦上卦' | '变卦（用卦所变）';
  trigram: TrigramName;
  relation: Relation;
}

/** Throws for a date that doesn't exist. */
export function castMeihua({ date, time, numbers }: MeihuaInput): MeihuaCast {
  return numbers ? castByNumbers(numbers) : castByTime(date, time);
}

/** Throws for a date that doesn't exist. */
export function castByTime(date: DateText, time: TimeText): MeihuaCast {
  const hour = lunarHourOf(date, time);
  const upper = hour.yearNumber + hour.month + hour.day;
  const all = upper + hour.hourNumber;
  return castOf({ method: 'time', date, time, ...hour }, upper, all, all);
}

/** The third number chooses the moving line; without it, the sum of the first two. */
export function castByNumbers(numbers: readonly number[]): MeihuaCast {
  if (!areCastNumbers(numbers)) throw new Error(`no cast from the numbers ${numbers}`);
  const [upper = 0, lower = 0, moving = upper + lower] = numbers;
  return castOf({ method: 'numbers', numbers }, upper, lower, moving);
}

/** Takes counts of any size and counts them around the eight trigrams and the six lines. */
function castOf(
  basis: MeihuaCast['basis'],
  upperCount: number,
  lowerCount: number,
  movingCount: number,
): MeihuaCast {
  const ben = byTrigrams(trigramAt(upperCount), trigramAt(lowerCount));
  const moving = ((movingCount - 1) % 6) + 1;
  const hu = mutualOf(ben);
  const bian = changedFrom(ben, [moving]);
  const yongSide = moving > 3 ? 'upper' : 'lower';
  const yong = ben[yongSide];
  const ti = ben[moving > 3 ? 'lower' : 'upper'];
  const relationTo = (trigram: TrigramName) =>
    elementRelation(TRIGRAMS[ti].element, TRIGRAMS[trigram].element);
  const other = (role: OtherTrigram['role'], trigram: TrigramName) => ({
    role,
    trigram,
    relation: relationTo(trigram),
  });
  return {
    ...{ basis, ben, hu, bian, moving, ti, yong },
    lines: valuesOf(ben, moving),
    tiYong: relationTo(yong),
    others: [
      other('互卦下卦', hu.lower),
      other('互卦上卦', hu.upper),
      other('变卦（用卦所变）', bian[yongSide]),
    ],
  };
}

function trigramAt(count: number): TrigramName {
  return TRIGRAM_NAMES[(count - 1) % 8] as TrigramName;
}
