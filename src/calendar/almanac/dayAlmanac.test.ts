/*
 * Checks almanacOf and hoursOf on fixed days: the form of their fields, empty lists, repeated
 * names, the order of the hours, and the dates they refuse.
 */
import { expect, test } from 'vitest';
import { almanacOf, hoursOf } from './dayAlmanac';

test('a day has its activities, its clash and its gods', () => {
  const almanac = almanacOf('2025-1-5');
  // The date comes back as it was given, without padding to 2025-01-05.
  expect(almanac).toMatchObject({
    date: '2025-1-5',
    zhiXing: expect.stringMatching(/^[建除满平定执破危成收开闭]$/),
  });
  expect(almanac.chong).toMatch(/[鼠牛虎兔龙蛇马羊猴鸡狗猪]$/);
  expect(almanac.nineStar.name).toBe(
    almanac.nineStar.number + almanac.nineStar.color + almanac.nineStar.wuXing,
  );
});

test('an empty list is empty', () => {
  expect(almanacOf('2025-01-08').ji).toEqual([]);
  expect(almanacOf('2025-04-20').jiShen).toEqual([]);
});

test('a god on duty twice is named once', () => {
  // toEqual compares the order as well, so leaving out a repeat must not move the other names.
  const gods = ['月恩', '四相', '官日', '六仪', '益后', '除神', '玉堂', '鸣吠'];
  expect(almanacOf('2030-10-05').jiShen).toEqual(gods);
});

test('the hours begin with the late 子 of the evening', () => {
  const hours = hoursOf('2025-01-05');
  expect(hours).toHaveLength(12);
  expect(hours[0]).toMatchObject({ branch: '子', range: '23:00–00:59', ganZhi: '丙子' });
  expect(hours.at(-1)).toMatchObject({ branch: '亥' });
});

// Month zero, a word, and a day that February lacks.
test.each(['2025-00-10', 'today', '2025-02-30'])('%s is refused', (date) => {
  expect(() => almanacOf(date)).toThrow('date must be YYYY-MM-DD');
});
