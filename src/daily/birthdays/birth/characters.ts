import { later } from '@/base/dates';
import { type EightCharacters, eightCharactersAt } from '@/daily/calendar/lunarLibrary';
import type { ChartInput } from './birth';
import { minutesBehindTerms } from './solarTerms';
import { type BirthMoment, resolveBirthMoment } from './trueSolarTime';

/** What the four pillars of a birth are read from. */
interface BirthCharacters {
  moment: BirthMoment;
  /** For year and month: a solar term begins everywhere at the same instant… */
  amongTerms: EightCharacters;
  /** …while days and hours follow the local sun. */
  bySun: EightCharacters;
}

/** Throws for a lunar date that its year does not have. */
export function charactersOf(birth: Omit<ChartInput, 'gender'>): BirthCharacters {
  const moment = resolveBirthMoment(birth);
  const amongTerms = later(moment, minutesBehindTerms(birth) - moment.correctionMinutes);
  return {
    moment,
    amongTerms: eightCharactersAt(amongTerms.date, amongTerms.time),
    bySun: eightCharactersAt(moment.date, moment.time, birth.sect === 2 ? '00' : '23'),
  };
}
