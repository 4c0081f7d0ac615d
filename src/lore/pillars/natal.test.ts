/*
 * Checks the charts that natal casts, and what is worked out from them, against pillars, stars,
 * relations and dates written down here. A birth goes through natal first, and the chart then
 * feeds the functions for luck, strength, stars and extra pillars. The test of the solar terms has
 * no written list: astronomy-engine finds each instant, and liuYue names the months on either side
 * of it. The relations are tested on bare stems and branches, without a chart.
 */
import { SearchSunLongitude } from 'astronomy-engine';
import { expect, test } from 'vitest';
import { clockIn } from '@/base/clocks';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { liuYue, luckDetail } from './luck';
import { buildLuckYears } from './luckYears';
import { natal } from './natal';
import { extraPillars } from './pillarDetails';
import { relationsAmong } from './relations';
import { shenShaFull } from './stars';
import { assessDayMasterStrength, getPattern } from './strength';

const pillarsOf = (input: ChartInput) =>
  natal(input)
    .pillars.map(({ ganZhi }) => ganZhi)
    .join(' ');

// Year and month follow the instant among the solar terms, day and hour the sun at the birthplace,
// so one birth can split between them. In Kashgar in 1990 the clock's 01:30 falls back to the hour
// 亥 of the evening before, which also turns the day from 丁卯 to 丙寅.
test.each<[string, ChartInput, string]>([
  ['an afternoon in 1949', born('1949-10-01', '15:00'), '己丑 癸酉 甲子 壬申'],
  // The start of spring, at 16:27 and some seconds.
  ['before the new year', born('2024-02-04', '16:27'), '癸卯 乙丑 戊戌 庚申'],
  ['after it', born('2024-02-04', '16:28'), '甲辰 丙寅 戊戌 庚申'],
  ['late in the evening', born('2000-01-01', '23:30'), '己卯 丙子 己未 甲子'],
  // Its hour is the next day's first either way.
  ['with days from midnight', born('2000-01-01', '23:30', { sect: 2 }), '己卯 丙子 戊午 甲子'],
  // In the far west the sun is two hours behind, summer time takes a third.
  ['in Kashgar', born('1990-07-01', '01:30', { longitude: 76 }), '庚午 壬午 丙寅 己亥'],
  ['in Taipei', born('1990-07-01', '01:30', { placeName: '台北' }), '庚午 壬午 丁卯 辛丑'],
  // The same moment as in Beijing, where the new year had begun half an hour before.
  ['in Kashgar in spring', born('2024-02-04', '17:00', { longitude: 76 }), '甲辰 丙寅 戊戌 己未'],
  ['in New York', born('2024-02-04', '04:00', { utcOffset: -5 }), '甲辰 丙寅 戊戌 甲寅'],
  ['without the hour', born('1990-07-01', '01:30', { hourKnown: false }), '庚午 壬午 丁卯'],
  // 二月三十, and the same month once more.
  ['a lunar date', born('2023-02-30', '12:00', { calendar: 'lunar' }), '癸卯 乙卯 戊寅 戊午'],
  [
    'in a leap month',
    born('2023-02-01', '12:00', { calendar: 'lunar', leapMonth: true }),
    '癸卯 乙卯 己卯 庚午',
  ],
])('the pillars of a birth %s', (_, input, pillars) => {
  expect(pillarsOf(input)).toBe(pillars);
});

test.each([
  ['乌鲁木齐', 87.6, 8, 'Asia/Shanghai'],
  ['新德里', 77.2, 5.5, 'Asia/Kolkata'],
  ['纽约', -74, -5, 'America/New_York'],
])(
  'in %s year and month change at the instant of a solar term',
  (placeName, longitude, utcOffset, zone) => {
    // The clock of the zone shows summer time where it was in force, so natal has to undo it to
    // find the same instant again.
    const clock = clockIn(zone);
    // The pillars of a birth so many minutes after the solar term with which a month begins.
    const pillarsAfter = (minutes: number, year: number, month: number) => {
      // Month 0 is searched from 1 February for longitude 315, the start of spring. Month 11 rolls
      // over to 1 January of the next year, where (315 + 330) % 360 gives 285, the 小寒 that opens
      // the last month.
      const from = new Date(Date.UTC(year, month + 1, 1));
      const term = SearchSunLongitude((315 + 30 * month) % 360, from, 15)?.date;
      const shown = clock?.(new Date(Number(term) + minutes * 60_000));
      const place = { placeName, longitude, utcOffset };
      // Two pairs and the space between them: the year and the month, without the day and hour.
      return pillarsOf(born(shown?.date ?? '', shown?.time ?? '', place)).slice(0, 5);
    };
    for (const year of [1905, 1962, 1988, 2096]) {
      // The day stem 甲 is arbitrary, since it changes the ten gods and not the pillars compared
      // here.
      const months = [year - 1, year].flatMap((each) => liuYue('甲', each));
      const pillars = months.map(({ yearGanZhi, ganZhi }) => `${yearGanZhi} ${ganZhi}`);
      const found = (minutes: number) =>
        Array.from({ length: 12 }, (_, month) => pillarsAfter(minutes, year, month));
      // Of the 24 months, index 12 is the first of this year. Two minutes before its term a birth
      // still belongs to index 11, the last month of the year before, so the whole list shifts by
      // one.
      expect(found(-2)).toEqual(pillars.slice(11, 23));
      expect(found(2)).toEqual(pillars.slice(12));
    }
  },
);

test('a lunar date that the year does not have is refused', () => {
  expect(() => natal(born('2024-01-30', '12:00', { calendar: 'lunar' }))).toThrow();
});

test('strength, pattern and stars of one chart', () => {
  const chart = natal(born('1990-06-15', '10:30', { longitude: 116.4 }));
  expect(pillarsOf(chart.input)).toBe('庚午 壬午 辛亥 癸巳');
  expect(assessDayMasterStrength(chart)).toMatchObject({
    score: 26,
    level: '弱',
    seasonLabel: '死',
    favorable: ['印', '比劫'],
  });
  expect(getPattern(chart)).toBe('七杀格');
  // One line for each pillar, from year to hour; the first two are alike because both branches are
  // 午.
  expect(shenShaFull(chart).map(({ stars }) => stars.join(' '))).toEqual([
    '天乙贵人 将星 福星贵人',
    '天乙贵人 将星 福星贵人',
    '太极贵人 金舆 天德贵人 月德合 劫煞 孤鸾煞 十灵日',
    '驿马 福星贵人 国印贵人 学堂 德秀贵人 天医 亡神',
  ]);
});

test('the luck begins with the neighbouring solar term, forward or backward', () => {
  const input = born('1990-06-15', '10:30', { longitude: 116.4 });
  const man = luckDetail(natal(input));
  expect(man).toMatchObject({ forward: true, jiaoYun: '1997-11-25 09:30' });
  // Summer time makes 10:30 the standard 09:30. Seven years, five months, seven days and twelve
  // hours later it is 21:30 on 22 November.
  const toTheHour = { start: { years: 7, months: 5, days: 7, hours: 12 } };
  expect(luckDetail(natal(input), 2)).toMatchObject({ ...toTheHour, jiaoYun: '1997-11-22 21:30' });
  expect(man.steps.slice(0, 2)).toMatchObject([
    { ganZhi: '癸未', startYear: 1997, endYear: 2006, startAge: 8 },
    { ganZhi: '甲申', startYear: 2007, endYear: 2016, startAge: 18 },
  ]);
  const years = buildLuckYears(input, 1);
  expect(years).toHaveLength(10);
  expect(years[0]).toEqual({ year: 2007, age: 18, ganZhi: '丁亥', shiShen: '七杀' });
  // Ten steps are built, with indexes 0 to 9, so 10 is the first beyond them.
  expect(buildLuckYears(input, 10)).toEqual([]);
  const woman = luckDetail(natal({ ...input, gender: 'female' }));
  expect([woman.forward, woman.steps[0]?.ganZhi]).toEqual([false, '辛巳']);
  // These count from the hour 癸巳, one pair on for the man and one back for the woman.
  const firstYears = [man, woman].map(({ xiaoYun }) => xiaoYun[0]?.ganZhi);
  expect(firstYears).toEqual(['甲午', '壬辰']);
});

test('abroad, luck goes by the instant of the solar terms, and what depends on the hour by the local one', () => {
  const chart = natal(born('2024-02-04', '04:00', { utcOffset: -5 }));
  const { steps, xiaoYun, jiaoYun } = luckDetail(chart);
  // The steps count on from the month 丙寅, the other years from the local hour 甲寅.
  expect([steps[0]?.ganZhi, xiaoYun[0]?.ganZhi]).toEqual(['丁卯', '乙卯']);
  expect(jiaoYun).toMatch(/ 04:00$/);
  // The hour 寅 has place 0, as has the month, so (23 - 0 - 0) % 12 picks the twelfth month, 丁丑.
  expect(extraPillars(chart)).toMatchObject({ taiYuan: '丁巳', mingGong: '丁丑' });
});

test.each([
  // A complete punishment replaces its pairs; whatever else the branches do is named.
  [
    ['庚寅', '辛巳', '甲申'],
    [
      '年干庚 与 日干甲 相冲',
      '年支寅、月支巳、日支申 三刑（无恩之刑）',
      '年支寅 与 月支巳 相害',
      '年支寅 与 日支申 相冲',
      '月支巳 与 日支申 六合（化水）',
      '月支巳 与 日支申 相破',
    ],
  ],
  // Pairs are written in the order of their tables, not of the pillars.
  [
    ['己丑', '甲子'],
    ['年干己 与 月干甲 相合（甲己合化土）', '年支丑 与 月支子 六合（化土）'],
  ],
  [['壬申', '甲辰'], ['年支申 与 月支辰 拱合水局（缺子）']],
  [['甲子', '丙子', '戊辰'], ['年支子、月支子、日支辰 半合水局']],
])('%j stand to each other', (pillars, texts) => {
  const labels = ['年', '月', '日'];
  // The casts only satisfy the types, as charAt returns a plain string.
  const list = pillars.map((pair, index) => ({
    label: labels[index] ?? '',
    gan: pair.charAt(0) as '甲',
    zhi: pair.charAt(1) as '子',
  }));
  expect(relationsAmong(list).map(({ text }) => text)).toEqual(texts);
});
