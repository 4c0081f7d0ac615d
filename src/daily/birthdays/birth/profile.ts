import { type DateText, isDateText, ymd } from '@/base/dates';
import { type DayInfo, dayInfo, type LunarDateInfo } from '@/daily/calendar/dayInfo';
import { type SignChange, signChangeOn, zodiacOf } from '@/daily/calendar/zodiac';
import type { Anniversary } from '../anniversary';
import { type AnniversaryNextDate, nextAnniversary } from '../nextAnniversary';
import { type BirthTime, birthMomentOf, type DefaultPlace, solarBirthOf } from './birth';
import { charactersOf } from './characters';
import { termsByClock } from './solarTerms';
import { type BirthHour, birthHourOf } from './trueSolarTime';

/** All that a birthday tells about its person; what needs the birth date is null without it. */
export interface BirthdayProfile {
  name: string;
  solarDate: DateText | null;
  lunar: LunarDateInfo | null;
  /** As in the chart: by the sun a day begins at eleven in the evening. */
  dayPillar: string | null;
  bornOn: Pick<DayInfo, 'weekdayText' | 'jieQi' | 'festivals'> | null;
  /** Animal and name of the lunar year, which begins in January or February… */
  animal: string | null;
  ganZhiYear: string | null;
  /** …while the pillar, as in the chart, changes at the start of spring. */
  yearPillar: string | null;
  /** The Sun's at the birth, or at its noon without the hour; without the year, that of the usual dates. */
  constellation: string | null;
  /** Where the usual dates don't settle it. */
  signChange: SignChange | null;
  /** Full years, and years as traditionally counted: one at birth, one more each lunar new year. */
  age: { actual: number; nominal: number } | null;
  /** The first year of the person's own animal from today on, and the nominal age in it. */
  benMing: { year: number; isThisYear: boolean; age: number } | null;
  hour: BirthHour | null;
  gender: Anniversary['gender'];
  next: AnniversaryNextDate | null;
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
  const moment = birthMomentOf(record, defaults);
  const born = solarDate ? ({ ...moment, calendar: 'solar', date: solarDate } as const) : null;
  const characters = born && charactersOf({ ...born, trueSolarTime: true });
  const terms = born ? termsByClock(born) : [];
  const signChange = born && signChangeOn(born.date, terms);
  const zodiac = solarDate ? zodiacOf(solarDate) : null;
  return {
    name: record.name,
    solarDate,
    lunar: birth?.lunar ?? null,
    dayPillar: characters?.bySun.getDay() ?? null,
    bornOn: birth && {
      weekdayText: birth.weekdayText,
      // The day of a term isn't China's everywhere.
      jieQi: terms.find(({ date }) => date === solarDate)?.name ?? null,
      festivals: birth.festivals,
    },
    animal: zodiac?.animal ?? null,
    ganZhiYear: zodiac?.ganZhiYear ?? null,
    yearPillar: characters?.amongTerms.getYear() ?? null,
    constellation: constellationOf(record, born, signChange),
    signChange,
    age: birth && agesOf(birth, now),
    benMing: birth && ownAnimalYear(birth.lunar.year, now.lunar.year),
    hour: birthHourOf(moment),
    gender: record.gender || null,
    next: nextAnniversary(record, today),
  };
}

function constellationOf(
  { calendar, month, day }: Anniversary,
  born: BirthTime | null,
  change: SignChange | null,
): string | null {
  if (born && change) {
    const isAfter = `${born.date} ${born.time}` > `${change.date} ${change.time}`;
    return isAfter ? change.to : change.from;
  }
  // A Gregorian day has its usual sign in any year, so a leap year serves where none is recorded.
  const anyYear = calendar === 'lunar' ? null : ymd(2000, month, day);
  const date = born?.date ?? anyYear;
  return isDateText(date) ? zodiacOf(date).constellation : null;
}

function agesOf(birth: DayInfo, now: DayInfo): { actual: number; nominal: number } {
  const birthdayToCome = now.date.slice(5) < birth.date.slice(5);
  return {
    actual: now.year - birth.year - (birthdayToCome ? 1 : 0),
    nominal: now.lunar.year - birth.lunar.year + 1,
  };
}

function ownAnimalYear(birthYear: number, thisYear: number): BirthdayProfile['benMing'] {
  const cycles = Math.max(0, Math.ceil((thisYear - birthYear) / 12));
  const year = birthYear + 12 * cycles;
  return { year, isThisYear: year === thisYear, age: year - birthYear + 1 };
}
