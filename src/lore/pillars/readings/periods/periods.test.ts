/*
 * Checks the relations of a birth branch to the branch of a year, and the readings of decades,
 * years and months for fixed births. The reading tests build a chart, derive its luck from it and
 * match parts of the wording. They mostly pick paragraphs by index, so they also depend on the
 * order of the paragraphs and on whether the one about favour is there.
 */
import { expect, test } from 'vitest';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import type { Branch } from '@/daily/calendar/ganZhi';
import { liuYue, luckDetail } from '@/lore/pillars/luck';
import { natal } from '@/lore/pillars/natal';
import { taiSuiOf } from '../taiSui';
import { readLuckStep } from './readLuckStep';
import { readMonth } from './readMonth';
import { readYear } from './readYear';

// The names are joined before they are compared, so a row fixes their order, too.
test.each<[Branch, Branch, string]>([
  ['子', '子', '值太岁'],
  ['午', '午', '值太岁 刑太岁'],
  ['卯', '子', '刑太岁'],
  ['寅', '巳', '刑太岁 害太岁'],
  ['申', '寅', '冲太岁 刑太岁'],
  ['巳', '申', '刑太岁 破太岁 合太岁'],
  ['子', '辰', ''],
])('born in %s, the year %s: %s', (birth, year, names) => {
  expect(taiSuiOf(birth, year).join(' ')).toBe(names);
});

test('a decade, a year and a month of one life', () => {
  const chart = natal(born('1990-06-15', '10:30', { gender: 'female' }));
  const luck = luckDetail(chart, 2);
  // The fourth step runs from 2023 to 2032 and so is the present one in 2026, told at the starting
  // age plus 3.
  const step = luck.steps[3];
  const decade = step && readLuckStep(chart, luck, step, 2026);
  expect(decade?.summary).toMatch(
    /戊寅.*2023.*2032.*正印.*正财.*五合、半合、六合、六破、相刑、六害/,
  );
  expect(decade?.paragraphs[0]?.basis).toMatch(/逆排.*时辰精算/);
  // Index 4 holds the meetings only because the hour is known: the paragraph on favour then stands
  // at 2 and moves the later ones back by one.
  expect(decade?.paragraphs[4]?.text).toMatch(/时柱合出火.*夫妻宫合出木.*只是合出的火、木宜节制/);

  const year = readYear(chart, luck, 2026);
  expect(year.summary).toMatch(/丙午.*正官.*七杀.*值太岁、刑太岁.*戊寅/);
  expect(year.paragraphs[1]?.text).toMatch(/本命年.*自刑/);
  // Places that the year meets in one way are named together, also one in the decade.
  expect(year.paragraphs[2]?.text).toMatch(/年柱、月柱、大运.*火/);

  // Each month is given the reading of the year, and drops the sentences that the year has told
  // already.
  const months = liuYue(chart.day.gan, 2026).map((each) => readMonth(chart, each, year));
  const month = months.at(-1);
  expect(month?.summary).toMatch(/腊月.*辛丑.*比肩.*偏印/);
  // In a month the paragraph on favour comes last, after the meetings; in a decade it comes before
  // them.
  expect(month?.paragraphs[2]?.text).toMatch(/辛金.*丑土.*喜用/);
  // The year, whose branch is 午 as well, has said what that brings.
  expect(months[4]?.paragraphs[0]?.text).toMatch(/午月.*正财：.+。地支是七杀。$/);
});

test.each([
  ['before the first decade', 1984, '尚未交大运，走的是小运'],
  ['with the pillar of its decade', 2014, '岁运并临'],
])('a year %s', (_, year, text) => {
  const chart = natal(born('1981-03-23', '18:30', { gender: 'female' }));
  expect(readYear(chart, luckDetail(chart), year).paragraphs[3]?.text).toContain(text);
});

// The change falls on 16 December, so the earlier state covers over eleven months of the year, and
// the basis still names it. Without the hour the day is left out and only the month is told.
test.each([
  ['the first decade begins', 1986, true, '12 月 16 日起运，走乙未大运', '起运之前'],
  ['the decade changes', 2026, true, '12 月 16 日从戊戌大运换到己亥大运', '大运戊戌（第4步）'],
  [
    'it does, without the hour',
    2026,
    false,
    '12 月前后从戊戌大运换到己亥大运',
    '大运戊戌（第4步）',
  ],
])('a year in which %s goes by the one that lasts longer', (_, year, hourKnown, text, basis) => {
  const chart = natal(born('1986-07-06', '10:00', { longitude: 116.4, hourKnown }));
  const { summary, paragraphs } = readYear(chart, luckDetail(chart), year);
  // One matcher fills both places, so the summary and the fourth paragraph each have to contain
  // the text.
  expect([summary, paragraphs[3]?.text]).toEqual(Array(2).fill(expect.stringContaining(text)));
  expect(paragraphs[3]?.basis).toContain(basis);
});

test('without the hour no time is judged, unless by elements that the user has chosen', () => {
  // Searches summary, texts and bases alike, because a verdict can turn up in any of them.
  const judged = (change: Partial<ChartInput>) => {
    const chart = natal(born('1990-06-15', '10:30', change));
    const luck = luckDetail(chart);
    const [step] = luck.steps;
    const [month] = liuYue(chart.day.gan, 2026);
    return [
      step && readLuckStep(chart, luck, step, 2026),
      readYear(chart, luck, 2026),
      month && readMonth(chart, month),
    ].map((reading) => /喜用|节制|宜稳|宜守/.test(JSON.stringify(reading)));
  };
  expect(judged({ hourKnown: false })).toEqual([false, false, false]);
  // The user's choice is looked at before the strength, which needs the hour. With 木 alone chosen,
  // all other elements are to be avoided, so none is neutral.
  expect(judged({ hourKnown: false, customFavorable: ['木'] })).toEqual([true, true, true]);
});

test.each([
  ['with', true],
  ['without', false],
])('%s the hour, what a decade does to a family is left for later with a child', (_, hourKnown) => {
  const chart = natal(born('1999-07-07', '11:23', { hourKnown }));
  const luck = luckDetail(chart);
  const [step] = luck.steps;
  const decade = step && readLuckStep(chart, luck, step, 2026);
  expect(decade?.summary).toContain('与原局有六合');
  // Counted from the end, because the paragraph on favour may be missing further up. The summary
  // above still names the 六合, as it lists the kinds of all meetings, whatever the age.
  expect(decade?.paragraphs.at(-2)?.text).toContain('往后成家的事');
});

test('the present decade is told at the age that one has, and no longer at that of its middle', () => {
  const chart = natal(born('2008-03-02', '13:05', { gender: 'female' }));
  const luck = luckDetail(chart);
  const [step] = luck.steps;
  const readIn = (year: number) =>
    step && readLuckStep(chart, luck, step, year).paragraphs[0]?.text;
  expect(step).toMatchObject({ startYear: 2017, endYear: 2026 });
  // In 2026 the age is the starting one plus 9, in 2020 plus 3. The year 2040 lies beyond endYear
  // + 1, which is 2027, so the middle of the decade counts, plus 5, and has to give the same text
  // as plus 3.
  expect(readIn(2026)).not.toBe(readIn(2020));
  expect(readIn(2040)).toBe(readIn(2020));
});
