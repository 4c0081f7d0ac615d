/*
 * Pins down which day a typed text stands for, and which texts are no date at all. The first table
 * runs on one fixed day and normalises its texts, as the parser expects; the second gives each
 * text a day of its own, for cases that turn on where in the lunar year today lies.
 */
import { expect, it } from 'vitest';
import { normalize } from '../normalize';
import { parseDateQuery } from './dateQuery';

// A date without its year is the next one, and today counts: 3-1 is the day itself, while 2-29
// waits for the leap year 2028. 九九 starts eight times nine days after the solstice of 21 December
// 2025, on 3 March.
it.each([
  ['2026 年 1 月 1 日', '2026-01-01'],
  ['2027.1.1', '2027-01-01'],
  ['20261002', '2026-10-02'],
  ['2026-02-30', undefined],
  ['2027', '2027-01-01'],
  ['2027年5月', '2027-05-01'],
  ['6.18', '2026-06-18'],
  ['3-1', '2026-03-01'],
  ['2-29', '2028-02-29'],
  ['10月2日（周五）', '2026-10-02'],
  ['Fri, Oct 2', '2026-10-02'],
  ['Thu, Oct 2', undefined],
  ['腊月初八', '2027-01-15'],
  ['正月初6', '2027-02-11'],
  ['臘月初八', '2027-01-15'],
  ['2025年腊月初八', '2026-01-26'],
  ['农历八月十五', '2026-09-25'],
  ['三月初三', '2026-04-19'],
  ['大年初五', '2027-02-10'],
  ['双十二', '2026-12-12'],
  ['下周三', '2026-03-04'],
  ['入伏', '2026-07-15'],
  ['2028年春节', '2028-01-26'],
  ['春节', undefined],
  ['九九', '2026-03-03'],
  ['出伏', '2026-08-24'],
  ['next Monday', '2026-03-02'],
  ['next weekend', '2026-03-07'],
  ['Nov 2', '2026-11-02'],
  ['22 November 2027', '2027-11-22'],
  ['Nov 2 2027', '2027-11-02'],
  ['lunar month 8, day 15', '2026-09-25'],
  ['Lunar 2025, leap month 6, day 1', '2025-07-25'],
  ['lunar leap 5/1', '2028-06-23'],
  ['1st May', '2026-05-01'],
  ['February 2nd, 2026', '2026-02-02'],
  ['may', undefined],
  ['八月十五', undefined],
  ['阳历八月十五', '2026-08-15'],
  ['阳历2027年八月十五', '2027-08-15'],
  ['阳历中秋', undefined],
  ['农历三月三', undefined],
  // New Year's Eve, though no such month has 30 days before 2030.
  ['腊月三十', '2027-02-05'],
  ['农历十二月30', '2027-02-05'],
  ['2029年腊月三十', '2030-02-02'],
  ['农历八月15号', '2026-09-25'],
  ['正月廿', undefined],
  ['9999年腊月初八', undefined],
  ['农历九十九', undefined],
  ['闰六月初一', undefined],
])('on 1 March 2026, “%s” is %s', (text, date) => {
  // The parser gives null for what it doesn't take as a date, and the optional chain turns that
  // into the undefined of the table.
  expect(parseDateQuery(normalize(text), '2026-03-01')?.date).toBe(date);
});

it.each([
  // The last month of the lunar year that still runs.
  ['腊月初八', '2026-01-10', '2026-01-26'],
  // It is the second of the first month.
  ['初五', '2026-02-18', '2026-02-21'],
])('“%s”, typed on %s, is %s', (text, today, date) => {
  expect(parseDateQuery(text, today)?.date).toBe(date);
});
