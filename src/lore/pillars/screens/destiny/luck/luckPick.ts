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
  { childhood, steps }: LuckDetail,
  pick: LuckPick,
  thisYear: number,
): { step: number; year: number } {
  // None has begun for a child, whose place among them is that of the years before.
  const wanted = pick.step ?? steps.findLastIndex(({ startYear }) => startYear <= thisYear);
  const step = childhood ? wanted : Math.max(0, wanted);
  const { startYear = 0, endYear = 0 } = (step === CHILDHOOD ? childhood : steps[step]) ?? {};
  const years = [pick.year, thisYear].filter((year) => year !== null);
  return { step, year: years.find((year) => startYear <= year && year <= endYear) ?? startYear };
}
