/*
 * Drives the glossary's store through its plain functions, without drawing anything, and reads
 * back the first host and the open term.
 */
import { expect, test } from 'vitest';
import { registerHost, unregisterHost, useGlossary } from './store';
import { openGlossaryTerm } from './terms';

const drawing = () => useGlossary.getState().hosts[0]?.id;
const shown = () => useGlossary.getState().open?.name;

test('one host draws: the most important, then the earliest; the last takes the open term with it', () => {
  const list = registerHost(0);
  const steps = registerHost(0);
  expect(drawing()).toBe(list);
  const app = registerHost(100);
  expect(drawing()).toBe(app);

  openGlossaryTerm('旬空');
  // An unknown name must leave 旬空 open, which the check after two departures relies on.
  openGlossaryTerm('没有这个词');
  unregisterHost(app);
  unregisterHost(list);
  expect([drawing(), shown()]).toEqual([steps, '旬空']);
  unregisterHost(steps);
  expect([drawing(), shown()]).toEqual([undefined, undefined]);
});
