import { isLongitude, isUtcOffset } from '@/base/checks';
import { isRealDay, isTimeText, type TimeText } from '@/base/dates';
import { firstCharacters } from '@/base/language/characters';
import type { Lang } from '@/base/language/lang';

/** A birthday or another day that returns every year, on the Gregorian or the lunar calendar. */
export interface Anniversary {
  id: string;
  name: string;
  kind: 'birthday' | 'anniversary';
  calendar: 'solar' | 'lunar';
  /** Of the record's own calendar; a leap month carries the number of the month that it follows. */
  month: number;
  day: number;
  leapMonth: boolean;
  /** The year of the first one, in the record's own calendar; null when it isn't recorded. */
  startYear: number | null;
  /** Only birthdays have this and what follows, down to `utcOffset`. */
  birthTime: TimeText | null;
  hourKnown: boolean;
  gender: Gender | null;
  placeName: string | null;
  /** Degrees, east positive. */
  longitude: number | null;
  /** Hours; set only together with a longitude. */
  utcOffset: number | null;
  remind: boolean;
  /** How many days ahead it is announced too; 0 for the day alone. */
  remindDaysBefore: number;
  /** Reminders of the 100th, 520th, 1000th … day; only with a start year. */
  milestones: boolean;
  /** An ISO instant. */
  createdAt: string;
}

export type Gender = 'male' | 'female';

/** What a stored record or one from a file has to hold at least. */
export type StoredAnniversary = Pick<Anniversary, 'id' | 'name' | 'calendar' | 'month' | 'day'> &
  Partial<Anniversary>;

/** A date of either calendar that returns every year, since its year if that is known. */
export interface YearlyDate {
  year: number | null;
  month: number;
  day: number;
}

export const MAX_NAME = 120;
/** Years have four digits, and a lunar year ends in the next one. */
const LAST_YEAR = 9998;
/** 29 February is a birthday too, so a date without a year is looked up in a leap year. */
export const ANY_LEAP_YEAR = 2000;
export const LONGEST_LUNAR_MONTH = 30;

/** The one that the user has marked as their own. */
export function ownBirthday(
  anniversaries: readonly Anniversary[],
  selfId: string | null,
): Anniversary | undefined {
  return anniversaries.find(({ id, kind }) => id === selfId && kind === 'birthday');
}

export function isAnniversary(value: unknown): value is StoredAnniversary {
  if (typeof value !== 'object' || value === null) return false;
  const { id, name, calendar, month, day } = value as Record<string, unknown>;
  if (typeof id !== 'string' || typeof name !== 'string') return false;
  if (!isWithin(month, 12) || !isWithin(day, 31)) return false;
  if (calendar !== 'solar' && calendar !== 'lunar') return false;
  // A day that never comes, such as 30 February, would show in no list.
  return dayExists(calendar, { year: null, month, day });
}

/** Whether a day comes in its year, or in any year while none is known. */
export function dayExists(
  calendar: Anniversary['calendar'],
  { year, month, day }: YearlyDate,
): boolean {
  if (calendar === 'solar') return isRealDay(year ?? ANY_LEAP_YEAR, month, day);
  return month >= 1 && month <= 12 && day >= 1 && day <= LONGEST_LUNAR_MONTH;
}

/** Completes a stored record and takes off what doesn't go together. */
export function normalizeAnniversary(record: StoredAnniversary): Anniversary {
  const kind = kindOf(record);
  const { birthTime, gender, placeName, longitude, utcOffset }: Partial<Anniversary> =
    kind === 'birthday' ? record : {};
  const hourKnown = record.hourKnown === true && isTimeText(birthTime);
  const startYear = (isWithin(record.startYear, LAST_YEAR) && record.startYear) || null;
  return {
    ...record,
    name: firstCharacters(record.name, MAX_NAME),
    kind,
    leapMonth: record.leapMonth === true,
    startYear,
    birthTime: hourKnown ? birthTime : null,
    hourKnown,
    gender: gender === 'male' || gender === 'female' ? gender : null,
    placeName: typeof placeName === 'string' ? placeName : null,
    longitude: isLongitude(longitude) ? longitude : null,
    utcOffset: isUtcOffset(utcOffset) ? utcOffset : null,
    remind: record.remind === true,
    remindDaysBefore: isWithin(record.remindDaysBefore, 365) ? record.remindDaysBefore : 0,
    milestones: record.milestones === true && startYear !== null,
    createdAt: typeof record.createdAt === 'string' ? record.createdAt : '',
  };
}

/** Whether a name itself says that it is somebody's birthday. */
export function saysBirthday(name: string): boolean {
  return /生日|生辰|[诞誕]辰|birthday|bday/i.test(name);
}

/** Whether a name says that somebody has died: 爷爷忌日, 奶奶去世, but not 去世界公园. */
export function saysDeath(name: string): boolean {
  return /[忌祭][日辰]|冥[诞誕]|[去过過逝离離]世(?!界)|death|passed away/i.test(name);
}

export function saysAnniversary(name: string): boolean {
  const isNamed = /[纪紀]念|[周週]年|[结結]婚|anniversary|wedding/i.test(name);
  return (isNamed || saysDeath(name)) && !saysBirthday(name);
}

/** Whether a title names a day that people keep every year: 婆婆忌日, but not 小王结婚 or 买生日礼物. */
export function namesYearlyDay(title: string): boolean {
  const endsInDay = /(?:[日辰年诞誕祭]|birthday|anniversary)[^\p{L}\p{N}]*(?:[（(].*)?$/iu;
  return endsInDay.test(title) && (saysBirthday(title) || saysAnniversary(title));
}

/** Whether people call it a birthday: not 爸爸忌日, which is kept as one where the birth is known. */
export function isCalledBirthday({ kind, name }: Pick<Anniversary, 'kind' | 'name'>): boolean {
  return kind === 'birthday' && (saysBirthday(name) || !namesYearlyDay(name));
}

/**
 * Its label among other days. The name "妈妈" alone doesn't say that it is a birthday.
 *
 * @param short what there is room for of the name
 */
export function labelOf(
  anniversary: Pick<Anniversary, 'kind' | 'name'>,
  lang: Lang = 'zh',
  short = anniversary.name,
): string {
  const needsWord = isCalledBirthday(anniversary) && !saysBirthday(anniversary.name);
  return needsWord ? birthdayOf(short, lang) : short;
}

/** The birthday of somebody with a name. One's own birth is called 我 or Me until it is renamed. */
function birthdayOf(name: string, lang: Lang): string {
  if (/^(?:我|me)$/i.test(name.trim())) return lang === 'zh' ? '我的生日' : 'My birthday';
  return lang === 'zh' ? `${name}生日` : `${name}'s birthday`;
}

/** What the cell of a day has room for: in English only whose day it is. */
export function shortLabelOf(anniversary: Pick<Anniversary, 'kind' | 'name'>, lang: Lang): string {
  if (lang === 'zh') return labelOf(anniversary, lang);
  return anniversary.name.replace(/['’]s birthday$/i, '');
}

/** Whether a value is a whole number from 1 to a limit; others make dates that can't be worked with. */
function isWithin(value: unknown, limit: number): value is number {
  return Number.isInteger(value) && Number(value) >= 1 && Number(value) <= limit;
}

function kindOf({ kind, name }: StoredAnniversary): Anniversary['kind'] {
  if (kind === 'birthday' || kind === 'anniversary') return kind;
  return saysBirthday(name) ? 'birthday' : 'anniversary';
}
