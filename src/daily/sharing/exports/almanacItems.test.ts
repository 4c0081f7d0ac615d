/*
 * Checks which almanac entries fall into a span, where a span of whole years ends, and whether the
 * calendar file survives a round trip. The first two tables call collectAlmanacItems and windowOf
 * directly, while the last test sends the entries through almanacIcs and reads them back with
 * fromICS. The expected holidays and notes come from the app's own tables, so a change in those
 * shows up here.
 */
import { expect, test } from 'vitest';
import { fromICS } from '@/daily/events/ical/icalImport';
import { almanacIcs } from './almanacIcs';
import { collectAlmanacItems, DEFAULT_KINDS, KINDS, windowOf } from './almanacItems';

/** What a calendar shows on a stretch of days. */
const shown = (from: string, to: string, kinds = DEFAULT_KINDS) =>
  collectAlmanacItems({ from, to }, kinds).map((item) => `${item.from} ${item.title}`);

test.each([
  [
    'a holiday stands for the festival with which it begins, and for no other',
    shown('2025-10-01', '2025-10-11'),
    [
      '2025-10-01 国庆节、中秋节 放假 8 天',
      '2025-10-06 中秋节',
      '2025-10-08 寒露',
      '2025-10-11 调休上班',
    ],
  ],
  [
    'a holiday that has begun before keeps its first day, and a term stands before a festival',
    shown('2026-06-21', '2026-06-21'),
    ['2026-06-19 端午节 放假 3 天', '2026-06-21 夏至', '2026-06-21 父亲节'],
  ],
  ['one day off is not counted', shown('2027-06-09', '2027-06-09'), ['2027-06-09 端午节 放假']],
  [
    'without the holidays every festival is there',
    shown('2026-05-01', '2026-05-01', ['festivals']),
    ['2026-05-01 劳动节'],
  ],
  [
    'a leap month has its two days, too',
    shown('2025-07-25', '2025-08-08', ['lunar']),
    ['2025-07-25 初一（闰六月初一）', '2025-08-08 十五（闰六月十五）'],
  ],
])('%s', (_, items, expected) => {
  expect(items).toEqual(expected);
});

// The end is the day before the same date years later. From 29 February 2024 that date is 28
// February 2025, so the span ends on the 27th.
test.each([
  ['2025-06-10', 1, '2026-06-09'],
  ['2024-02-29', 1, '2025-02-27'],
  ['2025-06-10', 3, '2028-06-09'],
])('from %s, %i years end on %s', (from, years, to) => {
  expect(windowOf(from, years)).toEqual({ from, to });
});

test('this app reads the file back whole, and a later one brings no entry twice', () => {
  const items = collectAlmanacItems(windowOf('2026-02-04', 1), KINDS);
  const { events, notes } = fromICS(almanacIcs(items, '岚书', new Date()));
  expect(notes).toEqual([]);
  expect(events.map(({ title, date }) => [title, date])).toEqual(
    items.map(({ title, from }) => [title, from]),
  );
  expect(events[0]).toMatchObject({ title: '立春', note: '交节 04:02（北京时间）', allDay: true });
  // A holiday of several days comes back as a daily event that repeats until its last day.
  expect(events.find(({ title }) => title.startsWith('春节 放假'))).toMatchObject({
    repeat: 'daily',
    repeatUntil: '2026-02-23',
    note: '依据：国办发明电〔2025〕7号',
  });
  // The two windows share the days from 2026-03-01 to 2027-02-03, and the file is stamped with
  // another time, which must not reach the ids.
  const later = collectAlmanacItems(windowOf('2026-03-01', 1), KINDS);
  const again = fromICS(almanacIcs(later, '岚书', new Date(0))).events;
  const ids = new Set([...events, ...again].map(({ id }) => id));
  const days = new Set([...items, ...later].map(({ from, title }) => `${from} ${title}`));
  // More ids than days would mean that a shared entry changed its id, fewer that two entries have
  // one in common.
  expect(ids.size).toBe(days.size);
});
