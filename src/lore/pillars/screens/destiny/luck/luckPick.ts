import { type LuckDetail, luckStepIn, type StartAgeMethod } from '@/lore/pillars/luck';

/** The part of a life that the user looks at. It follows the present year until the user picks another. */
export interface LuckPick {
  method: StartAgeMethod;
  /** The decade's place among the steps. */
  step: number | null;
  year: number | null;
  /** The month's place in its year, from 寅. */
  month: number | null;
}

export const NOTHING_PICKED: LuckPick = { method: 1, step: null, year: null, month: null };

/** The decade and the year to show: those picked, else the present ones, else the first. */
export function shownLuck(
  luck: LuckDetail,
  pick: LuckPick,
  thisYear: number,
): { step: number; year: number } {
  const present = luckStepIn(luck, thisYear);
  const step = pick.step ?? (present ? luck.steps.indexOf(present) : 0);
  const { startYear = 0, endYear = 0 } = luck.steps[step] ?? {};
  const years = [pick.year, thisYear].filter((year) => year !== null);
  return { step, year: years.find((year) => startYear <= year && year <= endYear) ?? startYear };
}
