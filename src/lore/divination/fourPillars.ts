import type { StemBranch } from '@/daily/calendar/ganZhi';
import type { EightCharacters } from '@/daily/calendar/lunarLibrary';

/** The pairs of the year, the month, the day and the hour for which something is cast. */
export type FourPillars = Readonly<Record<'year' | 'month' | 'day' | 'hour', StemBranch>>;

export function fourPillarsOf(characters: EightCharacters): FourPillars {
  return {
    year: characters.getYear() as StemBranch,
    month: characters.getMonth() as StemBranch,
    day: characters.getDay() as StemBranch,
    hour: characters.getTime() as StemBranch,
  };
}
