/*
 * Checks almanacOf and hoursOf on real days: the form of their fields, lists without a filler
 * word, the order of the hours, and refused dates.
 */
import { expect, test } from 'vitest';
import { almanacOf, hoursOf } from './dayAlmanac';

test('a day has its activities, its clash and its gods', () => {
  const almanac = almanacOf('2025-1-5');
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
  // Months run from 1 to 12 and days from 1 to 28, so each date exists: day 40 gives 2025-2-13.
  const days = Array.from({ length: 365 }, (_, day) =>
    almanacOf(`2025-${Math.floor(day / 31) + 1}-${(day % 28) + 1}`),
  );
  expect(days.flatMap(({ yi, ji }) => [...yi, ...ji])).not.toContain('无');
});

test('the hours begin with the late 子 of the evening', () => {
  const hours = hoursOf('2025-01-05');
  expect(hours).toHaveLength(12);
  expect(hours[0]).toMatchObject({ branch: '子', range: '23:00–00:59' });
  expect(hours.at(-1)).toMatchObject({ branch: '亥' });
});

// The last one has the right form, so the form alone doesn't suffice.
test.each(['2025-00-10', 'today', '2025-02-30'])('%s is refused', (date) => {
  expect(() => almanacOf(date)).toThrow('date must be YYYY-MM-DD');
});
