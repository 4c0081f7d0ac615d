/*
 * Runs termNote over charts born just before, just after and away from a solar term, and matches
 * the wording of the Chinese note or its absence.
 */
import { expect, test } from 'vitest';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { natal } from './natal';
import { termNote } from './termNote';

test.each<[string, ChartInput, RegExp | null]>([
  [
    'before the start of spring',
    born('2024-02-04', '16:20'),
    /那天 16:27 交立春.+之前.+年柱和月柱跟日历上的不同/,
  ],
  ['after it', born('2024-02-04', '16:30'), null],
  ['before another term', born('2024-04-04', '15:01'), /那天 15:02 交清明.+所以月柱/],
  // Spring began at 22:58 in China.
  [
    'in Auckland, the evening before',
    born('2021-02-03', '22:00', { placeName: '奥克兰', utcOffset: 12 }),
    /第二天 03:58 交立春.+之前/,
  ],
  ['without the hour', born('2024-02-04', '12:00', { hourKnown: false }), /这里按正午排/],
  ['on any other day', born('2024-02-06', '12:00', { hourKnown: false }), null],
])('what is said of the calendar and a birth %s', (_, input, said) => {
  // A null note becomes an empty text and a null expectation the pattern for one, so those rows
  // fail as soon as a note appears.
  expect(termNote(natal(input), 'zh') ?? '').toMatch(said ?? /^$/);
});
