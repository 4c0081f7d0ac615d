/*
 * Checks what planSystemSync hands to the device's calendar for a fixed day. A series that the
 * device can repeat becomes one item under the event's id, while others become one item a day,
 * keyed by id and date. The remaining tests cover what is left out, the limit of 500 items and the
 * fields that have no effect on the plan.
 */
import { expect, test } from 'vitest';
import { unseenBy } from '../testEvent';
import { planSystemSync } from './syncPlan';

const TODAY = '2025-04-16';

// Alarms count in minutes from the start. An all-day event starts at 00:00 but is reminded
// relative to 09:00, so a day ahead gives 540 - 1440 = -900, which is 09:00 on the day before.
test.each([
  [
    'a timed event over midnight',
    { date: TODAY, start: '22:00', end: '01:00', remind: 15, remindMore: [60] },
    { start: '2025-04-16T22:00', end: '2025-04-17T01:00', alarms: [-15, -60] },
  ],
  [
    'a shift of 24 hours',
    { date: TODAY, start: '08:00', end: '08:00' },
    { start: '2025-04-16T08:00', end: '2025-04-17T08:00' },
  ],
  [
    'one without an end late in the evening',
    { date: TODAY, start: '23:30' },
    { start: '2025-04-16T23:30', end: '2025-04-16T23:30' },
  ],
  [
    'an all-day event, reminded from the morning on',
    { date: TODAY, remind: 1440 },
    { start: '2025-04-16T00:00', end: '2025-04-17T00:00', alarms: [-900] },
  ],
  [
    'an old series that the device repeats by itself',
    { date: '2020-04-15', repeat: 'weekly', interval: 2, repeatUntil: '2025-12-31' },
    {
      start: '2020-04-15T00:00',
      recurrence: { frequency: 'weekly', interval: 2, endDate: '2025-12-31' },
    },
  ],
])('%s', (_, event, item) => {
  // Only the fields named in a row are compared, but there must be exactly one item.
  const { items } = planSystemSync([{ id: 'a', title: 't', ...event }], TODAY, 'ios');
  expect(items).toEqual([expect.objectContaining({ key: 'a', ...item })]);
});

test('a series that the device cannot repeat is written day by day for a year', () => {
  const series = { id: 'a', title: 't', date: '2025-04-02', repeat: 'weekly' };
  const { items } = planSystemSync([{ ...series, exDates: ['2025-04-23'] }], TODAY, 'ios');
  // From 16 April 2025 to 15 April 2026 there are 53 Wednesdays; without the excluded 23 April, 52
  // remain.
  expect(items).toHaveLength(52);
  expect(items.slice(0, 2).map(({ key }) => key)).toEqual(['a:2025-04-16', 'a:2025-04-30']);
});

test('what is over is left out, and beyond 500 the earliest are written', () => {
  const over = [
    { id: 'a', title: 't', date: '2025-04-15' },
    { id: 'b', title: 't', date: '2025-01-01', repeat: 'daily', repeatUntil: '2025-04-15' },
  ];
  expect(planSystemSync(over, TODAY, 'ios')).toEqual({ items: [], truncated: false });

  const later = { id: 'later', title: 't', date: '2027-01-01' };
  // Each series has roughly 250 workdays in a year, so the four entries go far beyond 500. The
  // event of 2027 stands first in the input, which shows that the date decides and not the
  // position.
  const workdays = ['c', 'd'].map((id) => ({ id, title: 't', date: TODAY, repeat: 'workdays' }));
  const plan = planSystemSync([later, ...workdays, ...workdays], TODAY, 'ios');
  expect(plan.truncated).toBe(true);
  expect(plan.items).toHaveLength(500);
  expect(plan.items.some(({ key }) => key === 'later')).toBe(false);
});

test('whatever changes in an event changes its copy, but for what the device has no place for', () => {
  const unseen = unseenBy((event) => planSystemSync([event], TODAY, 'ios'));
  expect(unseen).toEqual(['createdAt', 'category', 'series', 'seriesDay']);
});
