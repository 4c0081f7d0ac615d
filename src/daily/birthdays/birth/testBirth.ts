import type { TimeText } from '@/base/dates';
import type { ChartInput } from './birth';

/** A birth for tests: a man's, by the clock of Beijing, unless a case says otherwise. */
export const born = (date: string, time: TimeText, more: Partial<ChartInput> = {}): ChartInput => ({
  date,
  time,
  hourKnown: true,
  calendar: 'solar',
  leapMonth: false,
  gender: 'male',
  trueSolarTime: true,
  longitude: null,
  utcOffset: 8,
  ...more,
});
