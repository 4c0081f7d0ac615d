import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { stemOf } from '@/daily/calendar/ganZhi';
import { nominalAgesOf } from './ages';
import { type LuckYear, luckDetail, yearPillar } from './luck';
import { natal } from './natal';
import { shiShenOf } from './tenGods';

/** The ten years of a step of somebody's luck, counted from 0; none beyond the last step. @public */
export function buildLuckYears(input: ChartInput, index: number): LuckYear[] {
  const chart = natal(input);
  const step = luckDetail(chart).steps[index];
  if (!step) return [];
  const ageIn = nominalAgesOf(chart);
  return Array.from({ length: step.endYear - step.startYear + 1 }, (_, place) => {
    const year = step.startYear + place;
    const ganZhi = yearPillar(year);
    return { year, age: ageIn(year), ganZhi, shiShen: shiShenOf(chart.day.gan, stemOf(ganZhi)) };
  });
}
