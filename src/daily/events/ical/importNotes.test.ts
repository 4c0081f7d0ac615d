/*
 * Checks in both languages that a lone titled entry goes by its title, and others by their number.
 */
import { expect, test } from 'vitest';
import { noteLines } from './importNotes';

/**
 * Thirty characters against a limit of 20: 19 stay, and the ellipsis is the twentieth.
 */
const LONG = '一二三四五六七八九十'.repeat(3);

test.each([
  ['one entry by its title', 1, '周会', ['周会'], ['1']],
  ['many by their number and a title, cut short', 500, LONG, ['500', `${LONG.slice(0, 19)}…`], []],
  ['one without a title by its number', 1, '', ['1'], ['「', '“']],
])('a note names %s', (_, count, example, named, absent) => {
  for (const lang of ['zh', 'en'] as const) {
    const [line = ''] = noteLines([{ kind: 'cancelled', count, example }], lang);
    for (const part of named) expect(line).toContain(part);
    for (const part of absent) expect(line).not.toContain(part);
  }
});
