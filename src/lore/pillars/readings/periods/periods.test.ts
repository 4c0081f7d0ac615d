import { expect, test } from 'vitest';
import { born } from '@/daily/birthdays/birth/testBirth';
import type { Branch } from '@/daily/calendar/ganZhi';
import { liuYue, luckDetail } from '../../luck';
import { natal } from '../../natal';
import { taiSuiOf } from '../taiSui';
import { readLuckStep } from './readLuckStep';
import { readMonth } from './readMonth';
import { readYear } from './readYear';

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
  const step = luck.steps[3];
  const decade = step && readLuckStep(chart, luck, step);
  expect(decade?.summary).toMatch(
    /戊寅.*2023.*2032.*正印.*正财.*五合、半合、六合、六破、相刑、六害/,
  );
  expect(decade?.paragraphs[0]?.basis).toMatch(/逆排.*时辰精算/);

  const year = readYear(chart, luck, 2026);
  expect(year.summary).toMatch(/丙午.*正官.*七杀.*值太岁、刑太岁.*戊寅/);
  expect(year.paragraphs[1]?.text).toMatch(/本命年.*自刑/);
  // Places that the year meets in one way are named together, also one in the decade.
  expect(year.paragraphs[2]?.text).toMatch(/年柱、月柱、大运.*火/);

  const last = liuYue(chart.day.gan, 2026).at(-1);
  const month = last && readMonth(chart, last);
  expect(month?.summary).toMatch(/腊月.*辛丑.*比肩.*偏印/);
  expect(month?.paragraphs[2]?.text).toMatch(/辛金.*丑土.*喜用/);
});

test.each([
  ['before the first decade', 1984, '尚未交大运'],
  ['with the pillar of its decade', 2014, '岁运并临'],
])('a year %s', (_, year, text) => {
  const chart = natal(born('1981-03-23', '18:30', { gender: 'female' }));
  expect(readYear(chart, luckDetail(chart), year).paragraphs[3]?.text).toContain(text);
});

test('a child’s year, month and decade say whose affairs they tell', () => {
  const chart = natal(born('2012-03-20', '09:00'));
  const luck = luckDetail(chart);
  const [step, next] = luck.steps.map((each) => readLuckStep(chart, luck, each));
  const [first] = liuYue(chart.day.gan, 2026);
  const ofChild = [step, readYear(chart, luck, 2026), first && readMonth(chart, first)];
  const ofAdult = [next, readYear(chart, luck, 2027)];
  const isTold = [...ofChild, ...ofAdult].map((each) =>
    /虚岁\d+岁/.test(`${each?.paragraphs[0]?.text}`),
  );
  expect(isTold).toEqual([true, true, true, false, false]);
});
