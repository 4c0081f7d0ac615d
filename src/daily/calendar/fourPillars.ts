import type { StemBranch } from './ganZhi';
import type { EightCharacters } from './lunarLibrary';

/** The pairs of a moment's year, month, day and hour. */
export type FourPillars = Readonly<Record<'year' | 'month' | 'day' | 'hour', StemBranch>>;

export function fourPillarsOf(characters: EightCharacters): FourPillars {
  return {
    year: characters.getYear() as StemBranch,
    month: characters.getMonth() as StemBranch,
    day: characters.getDay() as StemBranch,
    hour: characters.getTime() as StemBranch,
  };
}
