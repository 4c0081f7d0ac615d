/*
 * Checks the search from pillars to births. Two tables fix the exact windows and the first error
 * that validate reports. The last test goes full circle: natal turns a birth into pillars,
 * reverseBazi finds their windows, birthIn picks a birth in each, and natal must give the same
 * pillars again. Rows without a sect rely on the default of 1.
 */
import { expect, test } from 'vitest';
import { later } from '@/base/dates';
import type { Sect } from '@/daily/birthdays/birth/birth';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import { jieQiTable } from '@/daily/calendar/lunarLibrary';
import { natal } from './natal';
import { BEIJING, birthIn, type ReverseQuery, reverseBazi, validate } from './reverseSearch';

const queryOf = (pillars: string): ReverseQuery => {
  // Three pillars leave the hour null, which asks for whole days. The casts let malformed ones
  // such as 甲丑 through to validate.
  const [year, month, day, hour = null] = pillars.split(' ') as StemBranch[];
  return { year, month, day, hour } as ReverseQuery;
};

// The search rounds 16:27:08 up to 16:28, and 14 minutes less make 16:14. Ends are inclusive, so
// the month before closes at 16:13.
test.each<[string, string[], Sect?]>([
  // Spring began at 16:27:08, when the sun was 14 minutes behind; the day belongs to both years.
  [
    '甲辰 丙寅 戊戌',
    [
      '1904-03-04 23:00 – 1904-03-05 22:59',
      '1964-02-18 23:00 – 1964-02-19 22:59',
      '2024-02-04 16:14 – 2024-02-04 22:59',
    ],
  ],
  [
    '癸卯 乙丑 戊戌',
    ['2024-02-03 23:00 – 2024-02-04 16:13', '2084-01-19 23:00 – 2084-01-20 22:59'],
  ],
  [
    '甲辰 丙寅 戊戌 壬子',
    ['1904-03-04 23:00 – 1904-03-05 00:59', '1964-02-18 23:00 – 1964-02-19 00:59'],
  ],
  // No such month in a 甲 year.
  ['甲辰 甲寅 戊戌', []],
  // Where days begin at midnight, two halves of a double-hour open and close them.
  [
    '癸卯 乙丑 戊戌',
    ['2024-02-04 00:00 – 2024-02-04 16:13', '2084-01-20 00:00 – 2084-01-20 23:59'],
    2,
  ],
  [
    '癸卯 乙丑 戊戌 壬子',
    ['2024-02-04 00:00 – 2024-02-04 00:59', '2084-01-20 00:00 – 2084-01-20 00:59'],
    2,
  ],
  ['癸卯 乙丑 戊戌 甲子', ['2084-01-20 23:00 – 2084-01-20 23:59'], 2],
  ['癸卯 乙丑 戊戌 甲子', []],
])('%s held', (pillars, windows, sect) => {
  const found = reverseBazi(queryOf(pillars), { sect });
  expect(
    found.map(({ start, end }) => `${start.date} ${start.time} – ${end.date} ${end.time}`),
  ).toEqual(windows);
});

test.each<[string, string | undefined, string, Sect?]>([
  ['甲辰 丙寅 戊戌 壬子', undefined, ''],
  ['甲丑 丙寅 戊戌', 'badPillar', '年柱「甲丑」'],
  ['甲辰 丙寅 戊戌 子', 'badPillar', '时柱「子」'],
  ['甲辰 甲寅 戊戌', 'monthMismatch', '甲年的月柱只能是 丙寅、'],
  ['甲辰 丙寅 戊戌 甲子', 'hourMismatch', '戊日的时柱只能是 壬子、'],
  // Its last hour is the next day's first.
  ['甲辰 丙寅 戊戌 甲子', undefined, '', 2],
])('%s: what is wrong with it', (pillars, code, message, sect) => {
  const found = validate(queryOf(pillars), { sect });
  expect(found?.code).toBe(code);
  expect(found?.message ?? '').toContain(message);
});

test.each([1, 2] as const)(
  'the chart of what was found under sect %i has the pillars that were looked for',
  (sect) => {
    // On the days on which the months begin, in a year with summer time.
    for (const term of jieQiTable(1988)) {
      // Times near midnight matter because sect 1 begins the day at 23:00 and sect 2 at 00:00.
      const atDay = ['00:20', '12:00', '23:40'].map((time) => ({ date: term.date, time }));
      for (const { date, time } of [...atDay, later(term, -1), later(term, 1)]) {
        const { pillars } = natal({
          ...BEIJING,
          date,
          time,
          hourKnown: true,
          gender: 'male',
          sect,
        });
        for (const hourKnown of [true, false]) {
          const wanted = pillars.map(({ ganZhi }) => ganZhi).slice(0, hourKnown ? 4 : 3);
          const found = reverseBazi(queryOf(wanted.join(' ')), { sect });
          // Without this, an empty result would skip the loop below and pass.
          expect(found.length).toBeGreaterThan(0);
          for (const window of found) {
            // Each window is tried, including those in other years than 1988, since the same
            // pillars come round again.
            const chart = natal({ ...BEIJING, ...birthIn(window, hourKnown), gender: 'male' });
            expect(chart.pillars.map(({ ganZhi }) => ganZhi)).toEqual(wanted);
          }
        }
      }
    }
  },
);
