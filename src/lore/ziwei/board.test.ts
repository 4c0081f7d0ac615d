/*
 * Tests how a birth, a school and the day looked at turn into a board. The cases sit on the
 * borders where calendars disagree: the lunar new year and 立春, the hour before midnight, a leap
 * month, and the first and last years that a chart covers. Most compare a board with fixed values,
 * some with the board of another birth that has to come out alike.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { born } from '@/daily/birthdays/birth/testBirth';
import { buildZiweiBoard } from './board';
import {
  DEFAULT_ZIWEI_SCHOOL,
  formatZiweiSchoolSummary,
  normalizeZiweiSchool,
  type ZiweiSchool,
} from './schools';
import { boardOf } from './testBoard';

// The pillars are those of the four-pillars chart. Where the year of the board is another, it is named.
test.each<[string, string, string, Partial<ZiweiSchool>, string, string]>([
  [
    'after the term of a month',
    '1990-10-10',
    '12:00',
    {},
    '庚午 丙戌 戊申 戊午',
    '一九九〇年八月廿二 午时',
  ],
  [
    'between the lunar new year and 立春',
    '2023-01-25',
    '12:00',
    {},
    '壬寅 癸丑 癸未 戊午',
    '二〇二三年正月初四 午时（按癸卯年排盘）',
  ],
  [
    'on the day of 立春, before its moment',
    '2024-02-04',
    '08:00',
    { yearDivide: 'exact' },
    '癸卯 乙丑 戊戌 丙辰',
    '二〇二三年腊月廿五 辰时（按甲辰年排盘）',
  ],
  [
    "late on New Year's Eve",
    '2025-01-28',
    '23:40',
    {},
    '甲辰 丁丑 戊戌 壬子',
    '二〇二四年腊月廿九 晚子时（按乙巳年排盘）',
  ],
  [
    'late, the day not over',
    '2024-02-10',
    '23:30',
    { lateZi: 'current-day' },
    '甲辰 丙寅 甲辰 甲子',
    '二〇二四年正月初一 晚子时',
  ],
])('born %s', (_, date, time, school, pillars, moment) => {
  // The year and month pillars come from the four-pillars chart, the day and hour from the engine.
  // On 2023-01-25 立春 is still to come, so the pillars begin with 壬寅 while the board goes by 癸卯.
  const { meta } = boardOf(date, time, { school });
  expect([meta.chineseDate, `${meta.lunarDate} ${meta.time}`]).toEqual([pillars, moment]);
});

test.each([
  ['in the second half of a leap month', '2023-04-10', '辰', '癸', 2023],
  ['on the last day of a month', '2024-12-30', '丑', '甲', 2024],
  ["on New Year's Eve", '2025-01-28', '寅', '乙', 2025],
])('a birth before midnight %s has the board of the next day', (_, date, life, yearStem, year) => {
  // The meta is left out because it keeps the date and hour of the birth itself, 晚子时 against 早子时.
  // All the rest has to be equal.
  const { meta, ...board } = boardOf(date, '23:40');
  const { meta: __, ...next } = boardOf(addDays(date, 1), '00:40');
  expect(board).toEqual(next);
  expect([board.named.命宫.earthlyBranch, meta.year.charAt(0)]).toEqual([life, yearStem]);
  // The decades count their years from this one. For 2025-01-28 it is already 2025, though the
  // lunar date still reads 二〇二四年.
  expect(meta.birthLunarYear).toBe(year);
});

// 2023 has a second month twice.
test.each<[string, ZiweiSchool['leapMonth'], string]>([
  ['2023-04-05', 'split', '2023-03-06'],
  ['2023-04-06', 'split', '2023-05-05'],
  ['2023-04-06', 'current', '2023-03-07'],
  ['2023-04-05', 'next', '2023-05-04'],
  ['2023-04-06', 'next', '2023-05-05'],
])(
  'a birth on %s of a leap month, by "%s", has the palaces and layers of %s',
  (date, leapMonth, alike) => {
    // 5 April is the fifteenth of the leap month and 6 April the sixteenth, so "split" counts the
    // first to the second month and the next to the third. The lunar date keeps its 闰 whichever
    // way the school counts.
    const board = boardOf(date, '08:00', { school: { leapMonth } });
    const { places, layers } = boardOf(alike, '08:00');
    expect([board.places, board.layers]).toEqual([places, layers]);
    expect(board.meta.lunarDate).toMatch('二〇二三年闰二月');
  },
);

test('a school decides what 庚 transforms, and how bright a star is', () => {
  const { mutagens, named } = boardOf('1990-06-15', '10:00', {
    school: { gengMutagen: 'ft', brightness: 'quanshu' },
  });
  // 1990 is a 庚 year. The order is 禄, 权, 科, 忌, so here 天府 has the 科 and 天同 the 忌.
  expect(mutagens.map(({ star }) => star)).toEqual(['太阳', '武曲', '天府', '天同']);
  // The empty object asks nothing of the second star except that it is there.
  expect(named.命宫.majorStars).toMatchObject([{ name: '太阳', brightness: '陷' }, {}]);
  // What isn't one of the choices is as most schools have it.
  const school = normalizeZiweiSchool({
    gengMutagen: 'ft',
    lateZi: 'current-day',
    leapMonth: 'none',
  });
  // "none" is no choice for a leap month, so 十五分界 appears, while the two valid choices are kept.
  expect(formatZiweiSchoolSummary(school, 'zh')).toMatch(/十五分界.*当日.*阳武府同/);
});

// The first decade begins at six.
test.each([
  ['1990-06-14', 'unborn', undefined, null, 1990],
  ['1990-06-15', 'beforeDecades', '童限', 2, 1990],
  ['1995-01-10', 'beforeDecades', '童限', 6, 1994],
  ['1995-07-01', 'decades', '大限', 7, 1995],
  ['2109-07-01', 'decades', '大限', 1, 2109],
  ['2110-07-01', 'ended', undefined, null, 2110],
])('%s in the life of somebody born on 15 June 1990', (on, stage, decadal, minorLimit, year) => {
  // In January 1995 the lunar year is still 1994 and the age five, one short of the first decade.
  // 2109 is the year of age 120, and 2110 lies past the end.
  const board = boardOf('1990-06-15', '10:00', { on });
  expect(board.on).toMatchObject({ stage, minorLimit, year });
  expect(board.layers.decadal?.name).toBe(decadal);
});

test('without the hour there is no board', () => {
  // The time is given all the same, to show that hourKnown alone decides.
  const input = born('1990-06-15', '10:00', { hourKnown: false });
  expect(buildZiweiBoard(input, '2026-05-10', DEFAULT_ZIWEI_SCHOOL)).toBeNull();
});
