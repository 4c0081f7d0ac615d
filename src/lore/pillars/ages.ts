import { type DateText, parseDate } from '@/base/dates';
import type { BirthdayProfile } from '@/daily/birthdays/birth/profile';
import { lunarMoment } from '@/daily/calendar/lunarLibrary';
import type { NatalPillars } from './natal';

/** Up to this age, as the Chinese count, a child has neither work nor a partner. */
const LAST_CHILD_AGE = 15;
/** Up to this age few have a family of their own, and many still study: most who are 20 count as 22. */
const LAST_YOUNG_AGE = 22;
/** From this age on few still go to work. */
const FIRST_OLD_AGE = 66;

/** What a reading can speak of: a child has most of life ahead, and the old have most of it behind them. */
export type LifeStage = 'child' | 'young' | 'grown' | 'old';

/**
 * What a reading says, where it can't say the same to everybody. The words for the grown serve each stage that
 * has none of its own, and an empty text leaves the matter out.
 */
export type Told = string | ({ grown: string } & Partial<Record<LifeStage, string>>);

export function toldAt(stage: LifeStage, text: Told): string {
  return typeof text === 'string' ? text : (text[stage] ?? text.grown);
}

export function stageAt(nominalAge: number): LifeStage {
  if (nominalAge <= LAST_CHILD_AGE) return 'child';
  if (nominalAge <= LAST_YOUNG_AGE) return 'young';
  return nominalAge < FIRST_OLD_AGE ? 'grown' : 'old';
}

/** That of somebody whose birthday is saved. Without the year of birth they are taken for grown. */
export const stageToday = ({ age }: Pick<BirthdayProfile, 'age'>): LifeStage =>
  age ? stageAt(age.nominal) : 'grown';

/**
 * How old one is at the end of a Gregorian year, as the Chinese count: a year old at birth, and a year older
 * with each lunar new year.
 */
export function nominalAgesOf({ moment }: NatalPillars): (year: number) => number {
  const born = lunarYearOf(moment.date);
  return (year) => year - born + 1;
}

export const stageOn = (natal: NatalPillars, date: DateText): LifeStage =>
  stageAt(nominalAgesOf(natal)(lunarYearOf(date)));

function lunarYearOf(date: DateText): number {
  const { year, month, day } = parseDate(date);
  return lunarMoment(year, month, day).getYear();
}
