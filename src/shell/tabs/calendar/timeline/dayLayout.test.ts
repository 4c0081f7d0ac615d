/*
 * Checks the layout of a day in minutes after midnight, then the hour at which a timeline opens.
 * The items carry only the fields that the layout reads.
 */
import { expect, test } from 'vitest';
import { initialHour, layoutDay } from './dayLayout';

const timed = (start: string, end?: string) => ({ event: { allDay: false, start, end } });

/** Each block as [start of the item, top, height, column, columns]. */
const blocks = (...items: ReturnType<typeof timed>[]) =>
  layoutDay(items).timed.map(({ item, top, height, col, cols }) => [
    item.event.start,
    top,
    height,
    col,
    cols,
  ]);

// 10:00 takes column 0 again because 09:00 ends at 600, just when it starts. 11:00 starts at 660,
// where the group's latest end lies, so it opens a new group with the full width.
test('overlapping occurrences share the width, and a column is used again once it is free', () => {
  expect(
    blocks(timed('11:00'), timed('10:00', '10:30'), timed('09:30', '11:00'), timed('09:00')),
  ).toEqual([
    ['09:00', 540, 60, 0, 2],
    ['09:30', 570, 90, 1, 2],
    ['10:00', 600, 30, 0, 2],
    ['11:00', 660, 60, 0, 1],
  ]);
});

// Five minutes are drawn as 30, so the first block runs to 570 and overlaps the one that starts at
// 545.
test('a short occurrence is not covered by the next one', () => {
  expect(blocks(timed('09:00', '09:05'), timed('09:05', '10:00'))).toEqual([
    ['09:00', 540, 30, 0, 2],
    ['09:05', 545, 55, 1, 2],
  ]);
});

test('of two that start together the longer one comes first', () => {
  const short = timed('09:00', '09:30');
  const long = timed('09:00', '10:00');
  expect(layoutDay([short, long]).timed.map((block) => block.item)).toEqual([long, short]);
});

// An end not after the start runs to midnight: 1440 - 600 = 840. A start after 23:30 is pulled
// back to 1410 to leave room for the least height.
test.each([
  ['ends after midnight', timed('22:00', '01:00'), 1320, 120],
  ['ends when it starts', timed('10:00', '10:00'), 600, 840],
  ['has no end late in the day', timed('23:30'), 1410, 30],
  ['is shorter than a finger', timed('09:00', '09:05'), 540, 30],
  ['is short and late', timed('23:50', '23:55'), 1410, 30],
])('an occurrence that %s', (_, item, top, height) => {
  expect(layoutDay([item]).timed[0]).toMatchObject({ top, height });
});

test('what has no start is listed for the whole day', () => {
  const item = { event: { allDay: false } };
  expect(layoutDay([item])).toEqual({ allDay: [item], timed: [] });
});

// With now at 20 and back at 9, the first block's 6 is raised to 20 - 9 = 11. Without back, the
// default of 1 applies.
test.each([
  { opens: 'an hour before now', first: '06:30', now: 14, hour: 13 },
  { opens: 'at midnight', first: '06:30', now: 0, hour: 0 },
  { opens: 'at the first block of the week', first: '06:30', now: 14, back: 9, hour: 6 },
  { opens: 'with the present hour at its end', first: '06:30', now: 20, back: 9, hour: 11 },
  { opens: 'before what comes later', first: '18:00', now: 14, back: 9, hour: 13 },
  { opens: 'before now in an empty week', now: 14, back: 9, hour: 13 },
  { opens: 'at the first block of another day', first: '13:45', hour: 13 },
  { opens: 'after the end of the last night', night: { began: '20:00' }, first: '13:45', hour: 13 },
  { opens: 'after another calendar’s', night: { system: true as const }, first: '13:45', hour: 13 },
  { opens: 'in the morning of an empty day', hour: 8 },
])('a timeline opens $opens', ({ night, first, now, back, hour }) => {
  const party = { ...timed('00:00', '00:30'), ...night };
  const layout = layoutDay([...(night ? [party] : []), ...(first ? [timed(first)] : [])]);
  // A row without now stands for another day, where the 14 passed on has no effect.
  expect(initialHour(layout, now !== undefined, now ?? 14, back)).toBe(hour);
});
