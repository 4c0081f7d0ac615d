import { expect, test } from 'vitest';
import { elementProfile } from './elementProfile';
import { natal } from './natal';
import { born } from './testBirth';

test.each([
  // 甲子 丙寅 戊午 庚申: of 17.5, earth has 3 by the day's stem and three hidden halves.
  [
    '1924-02-09',
    '16:00',
    { 木: 20, 火: 23, 土: 26, 金: 20, 水: 11 },
    '土为主、火辅成的命盘结构',
    '水',
  ],
  // 庚申 己丑 丁亥 乙巳: three lead with 4.5, and two have 2.5.
  [
    '1981-01-09',
    '10:00',
    { 木: 14, 火: 24, 土: 24, 金: 24, 水: 14 },
    '火为主、土辅成的命盘结构',
    '水',
  ],
])('the elements of a birth on %s at %s', (date, time, ratio, archetype, weak) => {
  expect(elementProfile(natal(born(date, time)))).toMatchObject({ ratio, archetype, weak });
});
