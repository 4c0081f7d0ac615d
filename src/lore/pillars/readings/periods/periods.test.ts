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
  expect(decade?.summary).toBe(
    '戊寅运（2023–2032）：正印·正财，喜用上平稳，与原局有五合、半合、六合、六破、相刑、六害。',
  );
  expect(decade?.paragraphs[0]?.basis).toContain(
    '大运逆排（阳男阴女顺、阴男阳女逆），起运按时辰精算',
  );

  const year = readYear(chart, luck, 2026);
  expect(year.summary).toBe('2026 丙午年：正官·七杀，值太岁、刑太岁，喜用上宜稳，行戊寅运。');
  expect(year.paragraphs[1]?.text).toMatch(/^流年地支与本命年支相同，.*两者又相刑，.*午为自刑之支/);
  // Places that the year meets in one way are named together, also one in the decade.
  expect(year.paragraphs[2]?.text).toContain('年柱、月柱、大运半合出火，火宜节制');

  const last = liuYue(chart.day.gan, 2026).at(-1);
  const month = last && readMonth(chart, last);
  expect(month?.summary).toBe('腊月辛丑：比肩·偏印，喜用上偏顺。');
  expect(month?.paragraphs[2]?.text).toMatch(/^天干辛金、地支丑土都是喜用/);
});

test.each([
  ['before the first decade', 1984, '这一年尚未交大运（起运之前）'],
  ['with the pillar of its decade', 2014, '流年与大运同为甲午，古称「岁运并临」'],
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
