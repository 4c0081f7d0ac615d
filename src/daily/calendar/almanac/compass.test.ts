/*
 * Checks the compass arithmetic and the directions of the day's gods against fixed values.
 */
import { expect, test } from 'vitest';
import { dayDirections, dial, directionName, headingFrom, smoothHeading, turnTo } from './compass';

test('the trigrams stand clockwise from north', () => {
  expect(dial().map(({ trigram, desc, bearing }) => `${trigram}${desc}${bearing}`)).toEqual([
    '坎正北0',
    '艮东北45',
    '震正东90',
    '巽东南135',
    '离正南180',
    '坤西南225',
    '兑正西270',
    '乾西北315',
  ]);
});

// A field along the right edge means that the top faces west: atan2(-1, 0) is -90, normalized to
// 270.
test.each([
  [0, 1, 0],
  [-1, 0, 90],
  [0, -1, 180],
  [1, 0, 270],
  [0, 0, null],
  [Number.NaN, 1, null],
])('a field of %f to the right and %f to the top gives heading %s', (x, y, heading) => {
  expect(headingFrom({ x, y })).toBe(heading);
});

// A plain mean of 350 and 10 would give 265; averaging sines and cosines crosses north instead.
test.each([
  [0, 90, 18.43],
  [350, 10, 354.96],
  [40, 220, 40],
  [null, 30, 30],
  [30, null, 30],
])('from %s towards %s the heading moves to %f', (previous, next, heading) => {
  expect(smoothHeading(previous, next, 0.25)).toBeCloseTo(heading, 2);
});

// Rounding comes before the tolerance of 5, so 5.4 is faced and 5.5 is a turn of 6. A half turn
// comes out as -180, hence left.
test.each([
  [90, 80, 10, '向右转 10°'],
  [10, 350, 20, '向右转 20°'],
  [0, 176, -176, '向左转 176°'],
  [0, 180, -180, '向左转 180°'],
  [5.4, 0, 5.4, '正对着'],
  [5.5, 0, 5.5, '向右转 6°'],
])('to face %f from %f', (target, heading, delta, text) => {
  const turn = turnTo(target, heading);
  expect(turn?.delta).toBeCloseTo(delta);
  expect(turn?.text).toBe(text);
});

// 359 / 45 rounds to 8, which the remainder wraps to 0, north.
test.each([
  [22.4, '正北'],
  [22.5, '东北'],
  [359, '正北'],
  [-90, '正西'],
])('heading %f is %s', (heading, name) => {
  expect(directionName(heading)).toBe(name);
});

test('the gods stand where the day puts them', () => {
  expect(dayDirections('2025-01-01').map(({ zh, desc }) => `${zh}${desc}`)).toEqual([
    '喜神西北',
    '财神正东',
    '福神西南',
    '阳贵人正南',
    '阴贵人东北',
  ]);
  expect(() => dayDirections('2025-1-1')).toThrow('YYYY-MM-DD');
});
