import type { TimeText } from '@/base/dates';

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
  /** Birthdays only, as is everything down to the offset. */
  birthTime: TimeText | null;
  hourKnown: boolean;
  gender: 'male' | 'female' | null;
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

/** What a stored record or one from a file has to hold at least. */
export type StoredAnniversary = Pick<Anniversary, 'id' | 'name' | 'calendar' | 'month' | 'day'> &
  Partial<Anniversary>;

/** The last of four digits, less one, because a lunar year ends in the next. */
const LAST_YEAR = 9998;

export function isAnniversary(value: unknown): value is StoredAnniversary {
  if (typeof value !== 'object' || value === null) return false;
  const { id, name, calendar, month, day } = value as Record<string, unknown>;
  return (
    typeof id === 'string' &&
    typeof name === 'string' &&
    (calendar === 'solar' || calendar === 'lunar') &&
    isWithin(month, 12) &&
    isWithin(day, 31)
  );
}

/** Completes a stored record and takes off what doesn't go together. */
export function normalizeAnniversary(record: StoredAnniversary): Anniversary {
  const kind = kindOf(record);
  const { birthTime, gender, placeName, longitude, utcOffset }: Partial<Anniversary> =
    kind === 'birthday' ? record : {};
  const hourKnown = Boolean(record.hourKnown) && typeof birthTime === 'string';
  const startYear = (isWithin(record.startYear, LAST_YEAR) && record.startYear) || null;
  return {
    ...record,
    kind,
    leapMonth: record.leapMonth ?? false,
    startYear,
    birthTime: hourKnown ? birthTime : null,
    hourKnown,
    gender: gender === 'male' || gender === 'female' ? gender : null,
    placeName: typeof placeName === 'string' ? placeName : null,
    longitude: typeof longitude === 'number' ? longitude : null,
    utcOffset: typeof utcOffset === 'number' ? utcOffset : null,
    remind: record.remind ?? false,
    remindDaysBefore: record.remindDaysBefore ?? 0,
    milestones: record.milestones === true && startYear !== null,
    createdAt: record.createdAt ?? '',
  };
}

/** Whether a name itself says that it is somebody's birthday. */
export function saysBirthday(name: string): boolean {
  return /生日|生辰|诞辰|birthday|bday/i.test(name);
}

/** Its label among other days. The name "妈妈" alone doesn't say that it is a birthday. */
export function labelOf(
  { kind, name }: Pick<Anniversary, 'kind' | 'name'>,
  lang: 'zh' | 'en' = 'zh',
): string {
  if (kind !== 'birthday' || saysBirthday(name)) return name;
  return lang === 'zh' ? `${name}生日` : `${name}'s birthday`;
}

/** Whether a value is a whole number from 1 to a limit; others make dates that can't be worked with. */
function isWithin(value: unknown, limit: number): boolean {
  return Number.isInteger(value) && Number(value) >= 1 && Number(value) <= limit;
}

function kindOf({ kind, name }: StoredAnniversary): Anniversary['kind'] {
  if (kind === 'birthday' || kind === 'anniversary') return kind;
  return saysBirthday(name) ? 'birthday' : 'anniversary';
}
