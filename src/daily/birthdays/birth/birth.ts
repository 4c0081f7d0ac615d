import { type DateText, isDateText, parseTime, type TimeText, ymd } from '@/base/dates';
import type { Branch, Element } from '@/daily/calendar/ganZhi';
import { type ClockPlace, DEFAULT_UTC_OFFSET } from '@/daily/calendar/hours/standardTime';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { type LunarDateError, validateLunarDate } from '@/daily/calendar/lunarMonths';
import { zodiacOf } from '@/daily/calendar/zodiac';
import type { Anniversary, Gender } from '../anniversary';

/** The day of a birth as it is told. */
export interface BirthDate {
  /**
   * In the calendar that is named: a lunar date is written in the same form. Empty in a form where none has
   * been picked.
   */
  date: string;
  calendar: 'solar' | 'lunar';
  leapMonth: boolean;
}

/** When somebody was born, by the clocks there. */
export interface BirthTime extends BirthDate {
  time: TimeText;
  hourKnown: boolean;
  /** Stands in for an unknown hour where it is known whether the birth was before or after a solar term. */
  assumedTime?: TimeText;
}

/** When and where somebody was born. */
export interface Birth extends BirthTime, ClockPlace {
  /** Degrees east; null when it isn't known. */
  longitude: number | null;
  sect?: Sect;
}

/** How the pillars count days: 1 from eleven in the evening, as usual, and 2 from midnight. */
export type Sect = 1 | 2;

/** What a saved birthday tells of the birth: every chart starts from this. */
export interface AnniversaryMoment extends Omit<Birth, 'date'> {
  /** Null without a year. */
  date: string | null;
  gender: Anniversary['gender'];
  placeName: string | null;
  /** The longitude is the birthplace's own, not that of the default place. */
  placeFromRecord: boolean;
}

/** The same for a birthday whose year is known. */
export type DatedMoment = AnniversaryMoment & { date: string };

/** What a chart is cast from. Without its hour a birth is cast for noon, or for the time assumed. */
export interface ChartInput extends Birth {
  gender: Gender;
  /** False where nobody has told the gender, so that it is taken for a man's birth. */
  genderFromRecord?: boolean;
  /** False where the user's own city stands in for the birthplace. */
  placeFromRecord?: boolean;
  /** Whether the clock is set right by the sun over the birthplace. */
  trueSolarTime: boolean;
  /** The elements that the user holds to be good for them, in place of those worked out. */
  customFavorable?: readonly Element[];
}

/** Where the user lives; stands in for a birthplace that isn't recorded. */
export type DefaultPlace = Partial<Pick<Anniversary, 'placeName' | 'longitude' | 'utcOffset'>>;

export const NOON: TimeText = '12:00';

/** The birthdays that tell a year: without one there is no chart. */
export function datedBirthdays(anniversaries: readonly Anniversary[]): Anniversary[] {
  return anniversaries.filter(({ kind, startYear }) => kind === 'birthday' && startYear);
}

export function birthMomentOf(record: Anniversary, defaults: DefaultPlace = {}): AnniversaryMoment {
  const { startYear, month, day } = record;
  const time = knownTimeOf(record);
  return {
    date: startYear ? ymd(startYear, month, day) : null,
    time: time ?? NOON,
    calendar: record.calendar,
    leapMonth: record.leapMonth === true,
    hourKnown: time !== null,
    gender: record.gender || null,
    placeName: record.placeName || defaults.placeName || null,
    longitude: record.longitude ?? defaults.longitude ?? null,
    utcOffset: record.utcOffset ?? defaults.utcOffset ?? DEFAULT_UTC_OFFSET,
    placeFromRecord: record.longitude != null,
  };
}

/** A birth at noon of a day, or of none yet, where the user lives: what forms begin with. */
export function birthAtNoon(date: DateText, home: DefaultPlace = {}): DatedMoment {
  return {
    date,
    time: NOON,
    calendar: 'solar',
    leapMonth: false,
    hourKnown: true,
    gender: null,
    placeName: home.placeName ?? null,
    longitude: home.longitude ?? null,
    utcOffset: home.utcOffset ?? DEFAULT_UTC_OFFSET,
    placeFromRecord: false,
  };
}

/** Without a gender, the birth is taken for a man's. Null without a year. */
export function chartInputOf(birth: AnniversaryMoment): ChartInput | null {
  const { date, gender, ...rest } = birth;
  if (!date) return null;
  const genderFromRecord = gender !== null;
  return { ...rest, date, gender: gender ?? 'male', genderFromRecord, trueSolarTime: true };
}

/** What is wrong with a date, if anything: its year may lack the day, or the leap month. */
export function dateProblem({ calendar, date, leapMonth }: BirthDate): LunarDateError | null {
  if (calendar === 'solar') return isDateText(date) ? null : 'noSuchDay';
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return validateLunarDate(year, month, day, leapMonth);
}

/** The Gregorian date. Throws for a lunar one that has a problem. */
export function gregorianDateOf({ calendar, date, leapMonth }: BirthDate): DateText {
  if (calendar === 'solar') return date;
  // Not to be read as a Gregorian date on the way: 二月三十 would be 30 February.
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return solarDateOf(year, month, day, leapMonth);
}

/**
 * The branch of the animal in whose year somebody was born. That year begins at the lunar new year, and
 * that of the pillars at the start of spring. Throws for a lunar date that has a problem.
 */
export function animalBranchOf(birth: BirthDate): Branch {
  return zodiacOf(gregorianDateOf(birth)).branch;
}

/** The Gregorian birth date; null without a year, or when the recorded date doesn't exist. */
export function solarBirthOf(record: Anniversary | null | undefined): DateText | null {
  if (!record) return null;
  const { date, calendar, leapMonth } = birthMomentOf(record);
  const born = date ? { date, calendar, leapMonth } : null;
  return born && !dateProblem(born) ? gregorianDateOf(born) : null;
}

/** The birth time when it is known and readable. */
function knownTimeOf({ hourKnown, birthTime }: Anniversary): TimeText | null {
  if (!hourKnown || !birthTime) return null;
  try {
    parseTime(birthTime);
    return birthTime;
  } catch {
    return null;
  }
}
