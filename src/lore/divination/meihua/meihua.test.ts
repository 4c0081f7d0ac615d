/*
 * Checks how moments and numbers are counted into a hexagram, how its trigrams are related, and
 * how the result is scored and read.
 */
import { expect, test } from 'vitest';
import { castLiuyao } from '../liuyao/castLiuyao';
import { MATTER_KEYS } from '../matters';
import { castByNumbers, castByTime, type MeihuaCast } from './castMeihua';
import { readMeihua } from './readMeihua';

test.each([
  // The first hour of the year 乙巳: 6 + 1 + 1 above, 1 more below.
  ['2025-01-29', '00:00', '地天泰 3', '1 1 1'],
  ['2025-01-28', '23:59', '地天泰 3', '1 1 1'],
  ['2025-01-29', '12:00', '地山谦 3', '1 1 7'],
  // A leap month has the number of the one before it: 6 + 6 + 1, and 13 + 2.
  ['2025-07-25', '1:30', '风山渐 3', '6 1 2'],
])('%s %s gives %s', (date, time, cast, numbers) => {
  const { ben, moving, basis } = castByTime(date, time);
  expect(`${ben.name} ${moving}`).toBe(cast);
  // Narrows the type, as only a basis of time has a month, day and hour.
  if (basis.method !== 'time') throw new Error();
  expect(`${basis.month} ${basis.day} ${basis.hourNumber}`).toBe(numbers);
});

test.each([
  [[5, 11], '风火家人 4'],
  [[8, 16, 12], '坤为地 6'],
  [[1, 8, 7], '天地否 1'],
])('the numbers %s give %s', (numbers, cast) => {
  const { ben, moving } = castByNumbers(numbers);
  expect(`${ben.name} ${moving}`).toBe(cast);
});

test('neither an invented day nor half a number is cast from', () => {
  expect(() => castByTime('2025-02-30', '10:00')).toThrow();
  for (const numbers of [[5], [1, 2, 3, 4], [0, 5], [5, -3], [5, 2.5]]) {
    expect(() => castByNumbers(numbers)).toThrow();
  }
});

test('the trigram with the moving line is the use, and the others are seen from the body', () => {
  const sides = ({ ti, yong, others }: MeihuaCast) =>
    [ti, yong, ...others.map(({ trigram, relation }) => `${trigram} ${relation}`)].join(', ');
  expect(sides(castByTime('2025-01-29', '12:00'))).toBe(
    '坤, 艮, 坎 iControl, 震 controlsMe, 坤 same',
  );
  expect(sides(castByNumbers([1, 3, 5]))).toBe('离, 乾, 巽 generatesMe, 乾 iControl, 离 same');
});

test('its lines make the same hexagrams in Liuyao', () => {
  const { lines, ben, bian } = castByNumbers([6, 4, 5]);
  expect(lines).toEqual([7, 8, 8, 8, 9, 8]);
  expect(castLiuyao(lines, '2026-02-19', '10:00')).toMatchObject({ ben, bian });
});

// Here -2 is already hard, while Liuyao still calls it mixed.
test.each([
  [[8, 7, 3], 3, 'good'],
  [[5, 3, 4], 2, 'mixed'],
  [[1, 2, 5], -1, 'mixed'],
  [[1, 4, 5], -2, 'hard'],
])('the numbers %s come to %i: %s', (numbers, score, tone) => {
  expect(readMeihua(castByNumbers(numbers), 'general')).toMatchObject({ score, tone });
});

test('every cast can be read', () => {
  for (let place = 0; place < 8 * 8 * 6; place += 1) {
    // Takes the counter apart into two trigrams and a line: 100 becomes 5, 5, 2.
    const numbers = [(place % 8) + 1, (Math.floor(place / 8) % 8) + 1, Math.floor(place / 64) + 1];
    const matter = MATTER_KEYS[place % MATTER_KEYS.length] ?? 'general';
    expect(JSON.stringify(readMeihua(castByNumbers(numbers), matter))).not.toContain('undefined');
  }
});
