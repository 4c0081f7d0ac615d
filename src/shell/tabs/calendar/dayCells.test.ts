/*
 * Checks which single caption monthCells gives a day, and of which kind, in January 2025.
 */
import { expect, test } from 'vitest';
import { monthGrid } from '@/daily/calendar/grids';
import { monthCells } from './dayCells';

const birthday = [{ id: 'a', label: '妈妈’s birthday', short: '妈妈' }];

// A birthday lies on the 5th and the 7th: it replaces the plain label, but gives way to the
// festival.
test.each([
  ['2025-01-29', '春节', 'monthStart'],
  ['2025-01-07', '腊八节', 'festival'],
  ['2025-01-05', '妈妈', 'anniversary'],
  ['2025-01-20', '大寒', 'term'],
  ['2025-01-21', '廿二', 'day'],
])('%s is captioned %s', (date, text, kind) => {
  const cells = monthCells(monthGrid(2025, 1).weeks, {
    today: '2025-01-01',
    eventDates: new Set(),
    anniversaries: { '2025-01-05': birthday, '2025-01-07': birthday },
  });
  const cell = cells.flat().find((each) => each?.date === date);
  expect(cell?.captions).toEqual([{ text, kind }]);
});
