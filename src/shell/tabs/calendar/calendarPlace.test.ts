/*
 * Checks where a calendar stands after turning, picking a day, opening at a day and passing
 * midnight. The expected places are mostly built with placeOn, so these tests rest on it.
 */
import { expect, test } from 'vitest';
import { type CalendarView, goneOn, jumpedTo, placeAt, placeOn, turned } from './calendarPlace';

const TODAY = '2025-10-06';

// Day and week turns move the selected day, month and year turns leave it. In the last two rows
// the turn would lead to the years 9999 and 1, outside the range, so the place stays as it was.
test.each([
  ['day', '2025-12-31', 1, '2026-1', '2026-01-01'],
  ['week', '2025-12-29', 1, '2026-1', '2026-01-05'],
  ['month', '2025-12-29', 1, '2026-1', '2025-12-29'],
  ['month', '2026-01-05', -1, '2025-12', '2026-01-05'],
  ['year', '2025-12-29', -1, '2024-12', '2025-12-29'],
  ['day', '9998-12-31', 1, '9998-12', '9998-12-31'],
  ['month', '0002-01-01', -1, '2-1', '0002-01-01'],
] as const)('the %s view turns from %s by %i to %s', (view, from, by, month, selected) => {
  const place = turned(placeOn(from, view), by);
  expect([`${place.year}-${place.month}`, place.selected]).toEqual([month, selected]);
});

// October 2025 holds TODAY, so today is selected there and not the 1st.
test.each<[CalendarView, string, string]>([
  ['week', '2026-02-17', '2026-02-17'],
  ['month', '2026-02-17', '2026-02-01'],
  ['month', '2025-10-31', TODAY],
])('in the %s view, picking %s selects %s', (view, picked, selected) => {
  expect(jumpedTo(placeOn('2025-01-01', view), picked, TODAY)).toEqual(placeOn(selected, view));
});

test('a calendar opened at a day shows its month in place of the year', () => {
  expect(placeAt('2026-02-17', TODAY, 'year')).toEqual(placeOn('2026-02-17', 'month'));
  expect(placeAt(null, TODAY, 'year')).toEqual(placeOn(TODAY, 'year'));
});

// Turned back, the calendar shows September while 31 October is selected.
test('at midnight a calendar goes on to the new day, and stays at a month that was turned to', () => {
  const [october, november] = [placeOn('2025-10-31', 'month'), placeOn('2025-11-01', 'month')];
  expect(goneOn(october, '2025-11-01')).toEqual(november);
  expect(goneOn(turned(october, -1), '2025-11-01')).toMatchObject({
    month: 9,
    selected: '2025-11-01',
  });
});
