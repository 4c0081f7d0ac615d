import { expect, test } from 'vitest';
import { born } from '@/daily/birthdays/birth/testBirth';
import { elementProfile } from './elementProfile';
import { natal } from './natal';

test.each([
  // 甲子 丙寅 戊午 庚申: the four stems count one each, and what the branches hide 6.1 in all.
  [
    '1924-02-09',
    '16:00',
    { 木: 20, 火: 25, 土: 21, 金: 20, 水: 15 },
    '火为主、土辅成的命盘结构',
    { most: ['火'], least: ['水'] },
  ],
  // 庚申 丙戌 丁丑 乙巳: two lead with 3.3 of 11.2, and two have 1.
  [
    '1980-10-31',
    '10:00',
    { 木: 9, 火: 29, 土: 23, 金: 29, 水: 9 },
    '火为主、金辅成的命盘结构',
    { most: ['火', '金'], least: ['木', '水'] },
  ],
])('the elements of a birth on %s at %s', (date, time, ratio, archetype, extremes) => {
  expect(elementProfile(natal(born(date, time)))).toMatchObject({ ratio, archetype, ...extremes });
});
