/*
 * Checks two habits of the module beside it: the yearly table of solar terms and its order, and
 * how a date from the 1582 gap is read.
 */
import { expect, test } from 'vitest';
import { jieQiTable, lunarMoment } from './lunarLibrary';

test('a year has its 24 solar terms, from 小寒 to 冬至', () => {
  const terms = jieQiTable(2026);
  expect(terms).toHaveLength(24);
  expect(terms[0]).toMatchObject({ name: '小寒', date: '2026-01-05' });
  expect(terms.at(-1)).toMatchObject({ name: '冬至', date: '2026-12-22', time: '04:50' });
  // Dates written YYYY-MM-DD sort as text just as they do in time.
  expect(terms.map(({ date }) => date)).toEqual(terms.map(({ date }) => date).sort());
});

test('a day that the calendar left out in 1582 is the first one after them', () => {
  expect(lunarMoment(1582, 10, 10).toString()).toBe(lunarMoment(1582, 10, 15).toString());
});
