/*
 * Filters the fillers down to those without a phrase and expects none to be left.
 */
import { expect, test } from 'vitest';
import { OMEN_FILLERS, OMEN_PHRASES } from './omens';

test('every filler has its wording, since it may stand beside a phrase', () => {
  expect(OMEN_FILLERS.filter((word) => OMEN_PHRASES[word] === undefined)).toEqual([]);
});
