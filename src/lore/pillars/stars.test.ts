/*
 * Checks the star rules against one woman's chart, through shenShaFull for its own four pillars
 * and through shenShaOf for twelve successive years, with the names compared in rule order.
 */
import { expect, test } from 'vitest';
import { born } from '@/daily/birthdays/birth/testBirth';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import { natal } from './natal';
import { shenShaFull, shenShaOf } from './stars';

// A woman's chart, worked out by hand. In twelve years every branch comes once, and with it its stars.
test('the stars of one chart, and those that twelve years bring to it', () => {
  const chart = natal(born('1982-09-22', '07:30', { gender: 'female' }));
  const own = shenShaFull(chart).map(({ pillar, stars }) => [pillar.ganZhi, ...stars].join(' '));
  expect(own).toEqual([
    '壬戌 华盖 太极贵人 血刃',
    '己酉 桃花',
    '戊申 文昌 驿马 太极贵人 福星贵人 学堂 天医 阴差阳错 孤鸾煞 天赦日',
    '丙辰 华盖 太极贵人 福星贵人 红艳煞',
  ]);
  // Her year 壬戌 is yang, so for a woman steps run backwards: from 戌, 元辰 lies seven back at 卯, 勾煞
  // three back at 未 and 绞煞 three on at 丑.
  const years = '庚子 辛丑 壬寅 癸卯 甲辰 乙巳 丙午 丁未 戊申 己酉 庚戌 辛亥'.split(' ');
  expect(years.map((year) => [year, ...shenShaOf(chart, year as StemBranch)].join(' '))).toEqual([
    '庚子 将星 月德贵人 德秀贵人 灾煞',
    '辛丑 天乙贵人 太极贵人 国印贵人 金舆 德秀贵人 绞煞',
    '壬寅 驿马 学堂 天德贵人 空亡',
    '癸卯 桃花 元辰 空亡',
    '甲辰 华盖 太极贵人 福星贵人 红艳煞',
    '乙巳 禄神 红鸾 太极贵人 词馆 月德合 德秀贵人 劫煞 亡神',
    '丙午 羊刃 将星 灾煞',
    '丁未 天乙贵人 寡宿 太极贵人 国印贵人 金舆 勾煞',
    '戊申 文昌 驿马 太极贵人 福星贵人 学堂 天医',
    '己酉 桃花',
    '庚戌 华盖 太极贵人 月德贵人 德秀贵人 血刃',
    '辛亥 天喜 孤辰 词馆 天德合 德秀贵人 劫煞 亡神 天罗',
  ]);
});
