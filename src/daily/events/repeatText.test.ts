/*
 * Builds the combinations of repeat, place and interval for one Monday and makes sure that their
 * descriptions differ in both languages, so that a user can tell two series apart.
 */
import { expect, test } from 'vitest';
import { shortWeekday } from '@/base/language/weekday';
import { type Event, INTERVAL_REPEATS, REPEATS } from './event';
import { describeRepeat } from './repeatText';

const MONDAY = '2024-05-13';

/** Every repeat there is, each place of a weekday and each interval counted as one of its own. */
const SERIES = REPEATS.flatMap((repeat) => {
  const places = repeat === 'monthlyNth' ? ([1, 2, 3, 4, -1] as const) : [undefined];
  // Other repeats get only interval 1, because their text doesn't mention it and would count as a
  // duplicate.
  const intervals = INTERVAL_REPEATS.includes(repeat) ? [1, 2, 3] : [1];
  return places.flatMap((nth) =>
    intervals.map((interval): Pick<Event, 'date' | 'repeat' | 'interval' | 'nth'> => {
      return { date: MONDAY, repeat, interval, nth };
    }),
  );
});

test.each(['zh', 'en'] as const)('no two series read alike in %s', (lang) => {
  const texts = SERIES.map((series) => describeRepeat(series, lang));
  // Keeps the texts that occurred earlier in the list, so a failure shows the ambiguous wording
  // itself.
  expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
  // The place is 2, so the "3" can only come from the interval.
  const thirdMonth = { date: MONDAY, repeat: 'monthlyNth', nth: 2, interval: 3 } as const;
  expect(describeRepeat(thirdMonth, lang)).toContain('3');
  expect(describeRepeat(thirdMonth, lang)).toContain(shortWeekday(lang, 1));
});
