import { type LuckDetail, type LuckStep, luckStepIn, type StartAgeMethod } from '@/pillars/luck';

/** Where somebody looks in the course of a life. What isn't picked follows the present year. */
export interface LuckPick {
  method: StartAgeMethod;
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
): { step: LuckStep; year: number } {
  const step =
    (pick.step === null ? luckStepIn(luck, thisYear) : luck.steps[pick.step]) ??
    (luck.steps[0] as LuckStep);
  const isWithin = (year: number) => step.startYear <= year && year <= step.endYear;
  const year = [pick.year ?? thisYear, thisYear].find(isWithin) ?? step.startYear;
  return { step, year };
}
