/*
 * Checks what a finished chart answers: the layers that rule a given moment, the lists of decades,
 * years and months, and questions about palaces and stars. Most tests read one chart, cast once
 * for them all; those about another school or an earlier birth cast their own.
 */
import { expect, test } from 'vitest';
import { dateOf } from '@/base/dates';
import { bySolar } from './astro';
import { type AstroConfig, DEFAULT_CONFIG } from './config';
import type { Layers } from './layers';
import type { TimeIndex } from './moment';
import { branchOfPalace, fixIndex } from './palaces/palaceRing';

const cast = (solarDate: string, timeIndex: TimeIndex, school: Partial<AstroConfig> = {}) =>
  bySolar({ solarDate, timeIndex, gender: 'male' }, { ...DEFAULT_CONFIG, ...school });

/** 庚午年五月廿三巳时: the life palace is 己丑, and the first decade begins at six. */
const chart = cast('1990-06-15', 5);

/** The name and the pillar of layers, and the branch of the palace that serves as their life palace. */
const layersAt = (date: string, time: string, scopes: readonly (keyof Layers)[]) => {
  // The time goes in through a `Date`, so the chart works out the double hour from the clock
  // itself.
  const horoscope = chart.horoscope(dateOf(date, time));
  const texts = scopes.map((scope) => {
    const { index, name, heavenlyStem, earthlyBranch } = horoscope[scope];
    // A negative index means that no palace serves the layer. It has to be caught before
    // `fixIndex`, which would turn it into a place on the ring.
    const place = index < 0 ? '无' : branchOfPalace(fixIndex(index));
    return `${name}${heavenlyStem}${earthlyBranch}${place}`;
  });
  return texts.join(' ');
};

// Ages count from 1 in the lunar year of birth. 1994 is age 5, one short of the first decade,
// 6-15; 2115 is age 126, one past the last, 116-125.
test.each([
  ['at birth', '1990-07-01', '童限己丑丑 小限庚辰辰'],
  ['the year before the first decade', '1994-07-01', '童限己卯卯 小限甲申申'],
  ['in the first decade', '1995-07-01', '大限己丑丑 小限乙酉酉'],
  ['in the year before the birth', '1989-07-01', '大限甲子无 小限甲子无'],
  ['beyond the last decade', '2115-07-01', '大限甲子无 小限甲子无'],
])('what rules the life %s', (_, date, expected) => {
  expect(layersAt(date, '08:00', ['decadal', 'age'])).toBe(expected);
});

test.each([
  ['the 15th of a leap month', '2023-04-05', '08:00', '流月乙卯巳 流日癸巳未 流时丙辰亥'],
  ['the 16th', '2023-04-06', '08:00', '流月丙辰午 流日甲午酉 流时戊辰丑'],
  ['the late evening', '2024-02-09', '22:30', '流月乙丑卯 流日癸卯申 流时癸亥未'],
  // The new year has begun.
  ['its last hour', '2024-02-09', '23:30', '流月丙寅巳 流日甲辰巳 流时甲子巳'],
])('month, day and hour on %s', (_, date, time, expected) => {
  expect(layersAt(date, time, ['monthly', 'daily', 'hourly'])).toBe(expected);
});

test('layers follow the school of the chart', () => {
  const other = cast('1990-06-15', 5, { horoscopeDivide: 'exact', ageDivide: 'birthday' });
  const { yearly, age } = other.horoscope('2024-02-04');
  expect([yearly.heavenlyStem, yearly.earthlyBranch, age.nominalAge]).toEqual(['甲', '辰', 34]);
  // By the year alone 2024 would be age 35. Counted by birthday, the age is still 34 on 五月廿三
  // itself, which falls on 2024-06-28, and rises the day after.
  expect(other.horoscope('2024-06-28').age.nominalAge).toBe(34);
  expect(other.horoscope('2024-06-29').age.nominalAge).toBe(35);
});

test('decades, their years and the months of a year', () => {
  // Before the lunar new year: the years count from 1989.
  const early = cast('1990-01-20', 4);
  expect(early.decadalList().map(({ ageRange, yearRange }) => [...ageRange, ...yearRange])).toEqual(
    expect.arrayContaining([[4, 13, 1992, 2001]]),
  );
  // The second decade starts at 16, and 1990 + 16 - 1 is 2005.
  expect(chart.yearlyList('父母').map(({ age, year }) => [age, year])).toEqual(
    Array.from({ length: 10 }, (_, step) => [16 + step, 2005 + step]),
  );
  expect(() => chart.yearlyList(12)).toThrow('invalid decadal index');
  const months = chart.monthlyList(2023);
  // The leap second month has 29 days and is cut after the 15th. Its first half shares the palace
  // of the second month, its second half that of the third.
  expect(months.slice(1, 5)).toMatchObject([
    { month: 2, part: 'normal', dayRange: [1, 30], index: 3 },
    { month: 2, part: 'first', dayRange: [1, 15], index: 3 },
    { month: 2, part: 'second', dayRange: [16, 29], index: 4 },
    { month: 3, part: 'normal', dayRange: [1, 29], index: 4 },
  ]);
  // Twelve months and the leap one, which is now a single entry.
  expect(chart.monthlyList(2023, false)).toHaveLength(13);
});

test('what the palaces answer', () => {
  // 己 transforms 武曲, 贪狼, 天梁 and 文曲.
  const life = chart.palace('命宫');
  // The places come in the order 禄, 权, 科, 忌.
  expect(life.mutagedPlaces().map(({ name }) => name)).toEqual(['兄弟', '父母', '官禄', '财帛']);
  // `fliesTo` wants all the transformations named, `fliesOneOfTo` a single one. An empty list
  // gives false for the first and true for the second.
  expect([
    life.fliesTo('兄弟', '禄'),
    life.fliesTo('兄弟', ['禄', '忌']),
    life.fliesOneOfTo('兄弟', ['禄', '忌']),
    life.notFlyTo('父母', '禄'),
    life.fliesTo('兄弟', []),
    life.fliesOneOfTo('兄弟', []),
    life.selfMutagedOneOf(),
    // 甲申 holds 廉贞 itself.
    chart.palace('疾厄').selfMutaged('禄'),
  ]).toEqual([true, false, true, true, false, true, false, true]);

  // The three stars stand in three palaces: 天梁 in 官禄, 文曲 in 财帛 and 天钺 opposite, in 迁移. 武曲 and 贪狼
  // are next door to 命宫, so they flank it without surrounding it.
  expect(chart.isSurrounded('命宫', ['天梁', '文曲', '天钺'])).toBe(true);
  expect(chart.isSurroundedOneOf('命宫', ['武曲', '贪狼'])).toBe(false);
  expect(chart.flankingPalaces('命宫').have(['武曲', '贪狼'])).toBe(true);
  expect(chart.surroundedPalaces('官禄').haveMutagen('禄')).toBe(true);
  // 迁移 holds only 天钺 and 陀罗, which don't fill a palace unless they are named.
  expect(chart.palace('迁移').isEmpty()).toBe(true);
  expect(chart.palace('迁移').isEmpty(['陀罗'])).toBe(false);
  expect(chart.star('太阳').oppositePalace()?.name).toBe('迁移');
  expect(() => chart.palace(12)).toThrow('invalid palace index');
  expect(() => chart.star('劫杀')).toThrow('invalid star name');
});

test('what a horoscope answers about the palaces of its layers', () => {
  // A year of 癸 has its 禄 in 子, and transforms 破军 in 戌.
  const horoscope = chart.horoscope('2023-07-01');
  expect(horoscope.hasHoroscopeStars('兄弟', 'origin', ['流禄'])).toBe(true);
  expect(horoscope.notHaveHoroscopeStars('田宅', 'yearly', ['流禄'])).toBe(true);
  // The life palace of a 卯 year is 卯, which puts that year's 疾厄 on 戌, the 子女 of the birth chart.
  expect(horoscope.palace('疾厄', 'yearly').name).toBe('子女');
  expect(horoscope.hasHoroscopeMutagen('疾厄', 'yearly', '禄')).toBe(true);
  // The same palace as above, but the scope also chooses whose transformations count, and the 禄 on
  // 破军 belongs to the year.
  expect(horoscope.hasHoroscopeMutagen('子女', 'origin', '禄')).toBe(false);
});
