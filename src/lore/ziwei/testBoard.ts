import type { DateText, TimeText } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { buildZiweiBoard, type ZiweiBoard } from './board';
import { DEFAULT_ZIWEI_SCHOOL, type ZiweiSchool } from './schools';

interface Cast extends Partial<ChartInput> {
  /** The day that is looked at. */
  on?: DateText;
  school?: Partial<ZiweiSchool>;
}

/** A board for tests: a man's, under the school of most, unless a case says otherwise. */
export function boardOf(
  date: string,
  time: TimeText,
  { on, school, ...more }: Cast = {},
): ZiweiBoard {
  const board = buildZiweiBoard(born(date, time, more), on ?? '2026-05-10', {
    ...DEFAULT_ZIWEI_SCHOOL,
    ...school,
  });
  if (!board) throw new Error(`no board: ${date} ${time}`);
  return board;
}
