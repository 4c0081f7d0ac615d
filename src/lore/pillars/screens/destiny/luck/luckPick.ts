import type { DateText } from '@/base/dates';
import { yearOn } from '@/lore/pillars/fortune/reckoning';
import type { LuckDetail, StartAgeMethod } from '@/lore/pillars/luck';

/** The part of a life that the user looks at. It follows the present year until the user picks another. */
export interface LuckPick {
  method: StartAgeMethod;
  /** The decade's place among the steps, or the years before them. */
  step: number | null;
  year: number | null;
  /** The month's place in its year, from 寅. */
  month: number | null;
}

/** In place of a step: the years before the first one. */
export const CHILDHOOD = -1;

export const NOTHING_PICKED: LuckPick = { method: 1, step: null, year: null, month: null };

/** The decade and the year to show: those picked, else the present ones, else those nearest to the present. */
export function shownLuck(
  luck: LuckDetail,
  pick: LuckPick,
  today: DateText,
): { step: number; year: number } {
  const { childhood, steps } = luck;
  // None has begun for a child, whose place among them is that of the years before.
  const wanted = pick.step ?? steps.findLastIndex(({ begins }) => begins <= today);
  const step = childhood ? wanted : Math.max(0, wanted);
  const { from, to } = yearsOf(luck, step, today);
  const years = [pick.year, yearOn(today)].filter((year) => year !== null);
  return { step, year: years.find((year) => from <= year && year <= to) ?? from };
}

/** The years to show with a decade, or with those before; while it lasts, also the present one beside them. */
export function yearsOf(
  { childhood, steps }: LuckDetail,
  step: number,
  today: DateText,
): { from: number; to: number } {
  const { startYear = 0, endYear = 0 } = (step === CHILDHOOD ? childhood : steps[step]) ?? {};
  const [begins = '', ends = ''] = [steps[step]?.begins, steps[step + 1]?.begins];
  const year = yearOn(today);
  return {
    from: year === startYear - 1 && begins <= today ? year : startYear,
    to: year === endYear + 1 && today < ends ? year : endYear,
  };
}
