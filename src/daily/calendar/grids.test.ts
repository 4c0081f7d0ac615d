/*
 * Pins the month, week and year layouts to dates whose weekday, ISO week, lunar date and days off
 * are known. The cases sit on edges: months with and without leading gaps, weeks that cross New
 * Year, years without announced holidays.
 */
import { expect, test } from 'vitest';
import { monthGrid, weekGrid, yearGrid } from './grids';

test.each([
  [2026, 2, 0, 4, 0, [2026, 6]],
  [2026, 2, 1, 5, 6, [2026, 5]],
  [2025, 1, 0, 5, 3, [2025, 1]],
] as const)('%i-%i from weekday %i has %i rows', (year, month, start, rows, empty, week) => {
  const grid = monthGrid(year, month, start);
  expect(grid.weeks).toHaveLength(rows);
  expect(grid.weeks[0]?.filter((cell) => cell === null)).toHaveLength(empty);
  // The number comes from the row's Monday, even one in the month before: January 2025 starts on a
  // Wednesday, so its Monday is 2024-12-30, in week 1 of 2025.
  expect(grid.weekNumbers[0]).toEqual({ year: week[0], week: week[1] });
});

test('a cell is labelled by what matters most', () => {
  const labels = new Map(
    monthGrid(2025, 1)
      .weeks.flat()
      .map((cell) => [cell?.day, cell?.label]),
  );
  const shown = [1, 2, 5, 29, 30].map((day) => labels.get(day));
  expect(shown.join(' ')).toBe('元旦 初三 小寒 春节 初二');
});

test('a week may lie in two years', () => {
  const week = weekGrid('2025-12-31');
  expect(week).toMatchObject({
    from: '2025-12-28',
    to: '2026-01-03',
    isoWeek: { year: 2026, week: 1 },
    spansMonths: true,
    spansYears: true,
    summary: { festivals: [{ date: '2026-01-01', name: '元旦' }], daysOff: 3, makeupWorkdays: 0 },
  });
  // With Monday first, a Sunday closes its week: (0 - 1 + 7) % 7 = 6 days back, to 2025-12-22.
  expect(weekGrid('2025-12-28', 1).to).toBe('2025-12-28');
});

test.each([
  ['2025-10-15', 0],
  ['2099-01-21', null],
])('the week of %s has %s days off', (date, daysOff) => {
  expect(weekGrid(date).summary.daysOff).toBe(daysOff);
});

test('a year marks its solar terms, lunar months and days off', () => {
  const { months, announced } = yearGrid(2025);
  // Year 900 adds a lunar month that starts in January but belongs to the lunar year before.
  const cells = [...yearGrid(900).months, ...months].flatMap(({ weeks }) => weeks.flat());
  const days = new Map(cells.map((cell) => [cell?.date, cell]));
  expect(announced).toBe(true);
  expect(days.get('0900-01-05')?.lunarMonthText).toBe('腊月');
  expect(days.get('2025-12-21')?.jieQi).toBe('冬至');
  expect(days.get('2025-06-25')?.lunarMonthText).toBe('六月');
  expect(days.get('2025-07-25')?.lunarMonthText).toBe('闰六月');
  expect(days.get('2025-01-26')?.dayOff).toEqual({ type: 'workday', name: null });
  expect(yearGrid(2031).announced).toBe(false);
});
