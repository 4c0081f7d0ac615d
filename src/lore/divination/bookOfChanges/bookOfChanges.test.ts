/*
 * Checks the data of the 64 hexagrams for gaps and doubles, and the rule by which moving lines
 * choose the texts to be read.
 */
import { expect, test } from 'vitest';
import { byLines, changedFrom } from '../hexagrams';
import { classics } from './classics';
import { glosses } from './glosses';
import { movingLineTexts } from './hexagramText';

// The names are compared in order, so the glosses must stand in the order of the classics. Without
// 九 or 六 a title leaves its place: 九二 becomes 二. Only the two hexagrams of six equal lines have a
// seventh text, 用.
test('every hexagram has its six lines, its own picture and a gloss', () => {
  expect(Object.keys(glosses)).toEqual(classics.map(({ name }) => name));
  expect(new Set(classics.map(({ lines }) => lines)).size).toBe(64);
  for (const { lines, yao } of classics) {
    const places = yao.map(({ title }) => title.replace(/[九六]/, '')).join('');
    expect(places).toBe(/^(1+|0+)$/.test(lines) ? '初二三四五上用' : '初二三四五上');
  }
});

test.each([
  ['100010', [2, 5], '六二 九五'],
  ['111111', [1, 2, 3, 4, 5], '初九 九二 九三 九四 九五'],
  ['111111', [1, 2, 3, 4, 5, 6], '用九'],
  ['000000', [1, 2, 3, 4, 5, 6], '用六'],
  ['101010', [1, 2, 3, 4, 5, 6], '初九 六二 九三 六四 九五 上六'],
])('of %s with the lines %j moving, the book is asked for %s', (lines, moving, titles) => {
  const from = byLines(lines);
  const texts = movingLineTexts(from, changedFrom(from, moving));
  expect(texts.map(({ title }) => title).join(' ')).toBe(titles);
});
