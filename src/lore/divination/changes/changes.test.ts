/*
 * Holds the classics and the glosses to the same names in the same order, and the classics to
 * sixty-four different line patterns.
 */
import { expect, test } from 'vitest';
import { classics } from './classics';
import { glosses } from './glosses';

test('every hexagram has its six lines, its own picture and a gloss', () => {
  expect(Object.keys(glosses)).toEqual(classics.map(({ name }) => name));
  expect(new Set(classics.map(({ lines }) => lines)).size).toBe(64);
  for (const { lines, yao } of classics) {
    const places = yao.map(({ title }) => title.replace(/[九六]/, '')).join('');
    // 用九 and 用六 shorten to a seventh 用, allowed only where all six lines are alike.
    expect(places).toBe(/^(1+|0+)$/.test(lines) ? '初二三四五上用' : '初二三四五上');
  }
});
