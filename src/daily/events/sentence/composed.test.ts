/*
 * Checks `parseQuickEvent` with sentences composed from parts, each paired with the fields it
 * should give. `misread` collects the failures, so a failing test lists all its wrong sentences at
 * once, with what was read instead.
 */
import { expect, test } from 'vitest';
import { parseQuickEvent } from './quickEntry';
import {
  type Composed,
  MOMENTS,
  moved,
  NOW,
  ordered,
  reminded,
  SERIES_MOMENTS,
  titled,
} from './testParts';

/** The sentences that are read in another way than follows from their parts. */
function misread(sentences: Composed[]) {
  return sentences.flatMap(([sentence, means]) => {
    const event = parseQuickEvent(sentence, NOW);
    // Only the expected fields are compared, in their expected order, because the JSON texts must
    // match exactly. Other fields of the event go unchecked.
    const is = Object.fromEntries(Object.keys(means).map((key) => [key, event[key as 'date']]));
    return JSON.stringify(is) === JSON.stringify(means) ? [] : [{ sentence, is }];
  });
}

test('a day and an hour are read in all their usual orders', () => {
  expect(misread(ordered(MOMENTS))).toEqual([]);
});

test('what has been moved is at its new moment, and what may be moved stays', () => {
  expect(misread(moved())).toEqual([]);
});

test('a reminder rings at its own moment, wherever that stands', () => {
  expect(misread(reminded())).toEqual([]);
});

test('a title stays whole beside days, series, hours and lengths', () => {
  expect(misread(titled(MOMENTS.slice(0, 1)))).toEqual([]);
  expect(misread(titled([...MOMENTS, ...SERIES_MOMENTS], ['看牙']))).toEqual([]);
});
