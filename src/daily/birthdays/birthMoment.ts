import { addDays, type DateText, isDateText, parseTime, type TimeText, ymd } from '@/base/dates';
import { type DayInfo, dayInfo, type LunarDateInfo, lunarToSolar } from '@/daily/calendar/dayInfo';
import { type ShichenRow, shichenOf } from '@/daily/calendar/hours/shichen';
import { DEFAULT_UTC_OFFSET, solarTime } from '@/daily/calendar/hours/solarTime';
import { zodiacOf } from '@/daily/calendar/zodiac';
import type { Anniversary } from './anniversary';
import { type AnniversaryNextDate, nextAnniversary } from './nextAnniversary';

/** Where the user lives; stands in for a birthplace that isn't recorded. */
export type DefaultPlace = Partial<Pick<Anniversary, 'placeName' | 'longitude' | 'utcOffset'>>;

/** The birth moment from which every chart starts. */
export interface AnniversaryMoment {
  /** Year, month and day as recorded: a lunar date for lunar records. Null without a year. */
  date: string | null;
  /** "12:00" when the hour isn't known. */
  time: TimeText;
  calendar: 'solar' | 'lunar';
  leapMonth: boolean;
  hourKnown: boolean;
  gender: Anniversary['gender'];
  placeName: string | null;
  longitude: number | null;
  utcOffset: number;
  /** The longitude is the birthplace's own, not that of the default place. */
  placeFromRecord: boolean;
}

/** That of a birthday which tells its year. */
export type DatedMoment = AnniversaryMoment & { date: string };

/** The birth hour by the sun over the birthplace. */
export interface TrueSolarBirth {
  time: TimeText;
  date: DateText;
  shichen: ShichenRow;
  correctionMinutes: number;
  dstApplied: boolean;
  placeName: string | null;
  placeFromRecord: boolean;
  /** The sun's double-hour isn't the clock's. */
  shiftsShichen: boolean;
}

/** All that a birthday tells about its person; what needs the birth date is null without it. */
export interface BirthdayProfile {
  name: string;
  solarDate: DateText | null;
  lunar: LunarDateInfo | null;
  /** As in the chart: by the sun a day begins at eleven in the evening. */
  dayPillar: string | null;
  bornOn: Pick<DayInfo, 'weekdayText' | 'jieQi' | 'festivals'> | null;
  /** Changes at the lunar new year… */
  animal: string | null;
  /** …while this changes at the start of spring. */
  ganZhiYear: string | null;
  constellation: string | null;
  /** Full years, and years as traditionally counted: one at birth, one more each lunar new year. */
  age: { actual: number; nominal: number } | null;
  /** The first year of the person's own animal from today on, and the nominal age in it. */
  benMing: { year: number; isThisYear: boolean; age: number } | null;
  hour: { time: TimeText; shichen: ShichenRow; trueSolar: TrueSolarBirth | null } | null;
  gender: Anniversary['gender'];
  next: AnniversaryNextDate | null;
}

export function birthMomentOf(record: Anniversary, defaults: DefaultPlace = {}): AnniversaryMoment {
  const time = knownTimeOf(record);
  return {
    date: record.startYear ? ymd(record.startYear, record.month, record.day) : null,
    time: time ?? '12:00',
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

export function birthProfileOf(
  record: Anniversary | null | undefined,
  today: DateText,
  defaults: DefaultPlace = {},
): BirthdayProfile | null {
  if (!record) return null;
  const now = dayInfo(today);
  const solarDate = solarBirthOf(record);
  const birth = solarDate ? dayInfo(solarDate) : null;
  const hour = birthHourOf(record, solarDate, defaults);
  return {
    name: record.name,
    solarDate,
    lunar: birth?.lunar ?? null,
    dayPillar: solarDate && dayPillarOf(solarDate, hour),
    bornOn: birth && {
      weekdayText: birth.weekdayText,
      jieQi: birth.jieQi,
      festivals: birth.festivals,
    },
    animal: birth?.lunar.animal ?? null,
    ganZhiYear: birth?.ganZhi.year ?? null,
    constellation: constellationOf(record, solarDate),
    age: birth && agesOf(birth, now),
    benMing: birth && ownAnimalYear(birth.lunar.year, now.lunar.year),
    hour,
    gender: record.gender || null,
    next: nextAnniversary(record, today),
  };
}

/** The Gregorian birth date; null without a year, or when the recorded date doesn't exist. */
export function solarBirthOf(record: Anniversary | null | undefined): DateText | null {
  if (!record?.startYear) return null;
  const { calendar, startYear, month, day, leapMonth = false } = record;
  if (calendar !== 'lunar') {
    const date = ymd(startYear, month, day);
    return isDateText(date) ? date : null;
  }
  const found = lunarToSolar(startYear, month, day, leapMonth);
  return 'error' in found ? null : found.date;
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

/** A Gregorian day has its sign in any year, so a leap year serves where none is recorded. */
function constellationOf(record: Anniversary, solarDate: DateText | null): string | null {
  const anyYear = record.calendar === 'lunar' ? null : ymd(2000, record.month, record.day);
  const date = solarDate ?? anyYear;
  return isDateText(date) ? zodiacOf(date).constellation : null;
}

function agesOf(birth: DayInfo, now: DayInfo): { actual: number; nominal: number } {
  const birthdayToCome = now.date.slice(5) < birth.date.slice(5);
  return {
    actual: now.year - birth.year - (birthdayToCome ? 1 : 0),
    nominal: now.lunar.year - birth.lunar.year + 1,
  };
}

function dayPillarOf(solarDate: DateText, hour: BirthdayProfile['hour']): string {
  const { date, time } = hour?.trueSolar ?? { date: solarDate, time: hour?.time ?? '12:00' };
  return dayInfo(parseTime(time).hour === 23 ? addDays(date, 1) : date).ganZhi.day;
}

function ownAnimalYear(birthYear: number, thisYear: number): BirthdayProfile['benMing'] {
  const cycles = Math.max(0, Math.ceil((thisYear - birthYear) / 12));
  const year = birthYear + 12 * cycles;
  return { year, isThisYear: year === thisYear, age: year - birthYear + 1 };
}

function birthHourOf(
  record: Anniversary,
  solarDate: DateText | null,
  defaults: DefaultPlace,
): BirthdayProfile['hour'] {
  const time = knownTimeOf(record);
  if (!time) return null;
  const shichen = shichenOf(parseTime(time).hour);
  const { longitude, utcOffset, placeName, placeFromRecord } = birthMomentOf(record, defaults);
  if (!solarDate || longitude === null) return { time, shichen, trueSolar: null };
  const sun = solarTime({ date: solarDate, time, longitude, utcOffset, placeName });
  return {
    time,
    shichen,
    trueSolar: {
      time: sun.trueSolar,
      date: sun.trueSolarDate,
      shichen: sun.shichen,
      correctionMinutes: sun.totalMinutes,
      dstApplied: sun.dstApplied,
      placeName,
      placeFromRecord,
      shiftsShichen: sun.shichen.branch !== shichen.branch,
    },
  };
}
