import { type DateText, parseDate } from '@/base/dates';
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
  const { startYear = 0, endYear = 0 } = (step === CHILDHOOD ? childhood : steps[step]) ?? {};
  const lastYear = lastYearOf(luck, endYear, today);
  const years = [pick.year, parseDate(today).year].filter((year) => year !== null);
  return { step, year: years.find((year) => startYear <= year && year <= lastYear) ?? startYear };
}

/** The last year to show with a decade: while it lasts, that in which the next one will begin. */
export function lastYearOf({ steps }: LuckDetail, endYear: number, today: DateText): number {
  const next = steps.find(({ startYear }) => startYear === endYear + 1);
  const lasts = next?.startYear === parseDate(today).year && today < next.begins;
  return lasts ? next.startYear : endYear;
}
