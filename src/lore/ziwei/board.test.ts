import { expect, test } from 'vitest';
import { born } from '@/daily/birthdays/birth/testBirth';
import { buildZiweiBoard } from './board';
import { DEFAULT_ZIWEI_SCHOOL, formatZiweiSchoolSummary, type ZiweiSchool } from './schools';
import { boardOf } from './testBoard';

test.each<[string, string, string, Partial<ZiweiSchool>, string]>([
  ['the year begins on the first of the first month', '2024-02-04', '12:00', {}, '癸卯 乙丑'],
  ['or on the day of 立春', '2024-02-04', '12:00', { yearDivide: 'exact' }, '甲辰 乙丑'],
  ['the hour before midnight is the next day', '2024-02-10', '23:30', {}, '甲辰 丙寅 乙巳'],
  ['or still this one', '2024-02-10', '23:30', { lateZi: 'current-day' }, '甲辰 丙寅 甲辰'],
])('%s', (_, date, time, school, pillars) => {
  expect(boardOf(date, time, { school }).meta.chineseDate).toMatch(pillars);
});

// 2023 has a second month twice.
test.each<[string, ZiweiSchool['leapMonth'], string]>([
  ['2023-04-05', 'split', '2023-03-06'],
  ['2023-04-06', 'split', '2023-05-05'],
  ['2023-04-06', 'current', '2023-03-07'],
  ['2023-04-05', 'next', '2023-05-04'],
  ['2023-04-06', 'next', '2023-05-05'],
])('a birth on %s of a leap month, by "%s", has the palaces of %s', (date, leapMonth, alike) => {
  const board = boardOf(date, '08:00', { school: { leapMonth } });
  expect(board.places).toEqual(boardOf(alike, '08:00').places);
  expect(board.meta.lunarDate).toMatch('二〇二三年闰二月');
});

test('a school decides what 庚 transforms, and how bright a star is', () => {
  const { mutagens, named } = boardOf('1990-06-15', '10:00', {
    school: { gengMutagen: 'ft', brightness: 'quanshu' },
  });
  expect(mutagens.map(({ star }) => star)).toEqual(['太阳', '武曲', '天府', '天同']);
  expect(named.命宫.majorStars).toMatchObject([{ name: '太阳', brightness: '陷' }, {}]);
  expect(
    formatZiweiSchoolSummary(
      { ...DEFAULT_ZIWEI_SCHOOL, gengMutagen: 'ft', lateZi: 'current-day' },
      'zh',
    ),
  ).toMatch(/当日.*阳武府同/);
});

// The first decade begins at six.
test.each([
  ['1990-06-14', 'unborn', undefined, null, 1990],
  ['1990-06-15', 'child', '童限', 2, 1990],
  ['1995-01-10', 'child', '童限', 6, 1994],
  ['1995-07-01', 'decades', '大限', 7, 1995],
  ['2109-07-01', 'decades', '大限', 1, 2109],
  ['2110-07-01', 'ended', undefined, null, 2110],
])('%s in the life of somebody born on 15 June 1990', (on, stage, decadal, minorLimit, year) => {
  const board = boardOf('1990-06-15', '10:00', { on });
  expect(board.on).toMatchObject({ stage, minorLimit, year });
  expect(board.layers.decadal?.name).toBe(decadal);
});

test('without the hour there is no board', () => {
  const input = born('1990-06-15', '10:00', { hourKnown: false });
  expect(buildZiweiBoard(input, '2026-05-10', DEFAULT_ZIWEI_SCHOOL)).toBeNull();
});
