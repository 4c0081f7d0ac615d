/*
 * Checks how raw input becomes a stored event: what is filled in, dropped or cut, on which day a
 * repeat begins and which code a complaint carries. Most cases lay a few fields over one minimal
 * valid event and pass it through `normalizeEvent`. The last test goes through `cleanList`, which
 * drops invalid events silently but logs other errors.
 */
import { expect, test, vi } from 'vitest';
import { cleanList, normalizeEvent, problemOf } from './event';

const PLAIN = { id: 'a', title: '开会', date: '2024-05-01', createdAt: '2024-04-01T08:00:00.000Z' };

test('an event is completed and loses what does not go together', () => {
  // Without a repeat, `repeatUntil` isn't even read, so "never" raises no complaint. Without a
  // start the event is all-day and loses its end, and `remind: false` drops the further reminders
  // unchecked.
  expect(
    normalizeEvent({
      ...PLAIN,
      title: ' 开会 ',
      note: ' ',
      category: 'sport',
      repeatUntil: 'never',
      interval: '1',
      nth: 2,
      end: '10:00',
      exDates: ['2024-05-03', 'bad', '2024-05-01', '2024-05-03', 7],
      remind: false,
      remindMore: ['x'],
    }),
  ).toEqual({
    ...PLAIN,
    allDay: true,
    repeat: 'none',
    remind: null,
  });
  const { id, createdAt } = normalizeEvent({ title: '开会', date: '2024-05-01' });
  expect(id).toMatch(/^evt_[0-9a-z]+_[0-9a-z]+$/);
  expect(Date.now() - Date.parse(createdAt)).toBeLessThan(1000);
});

// Three reminders are the limit, counted in the given order before sorting: 15, 90 and 30 fill it,
// so 60 is lost though it is less than 90. The cut at 120 would halve the house, so its first half
// goes too, leaving 119.
test.each([
  ['a number given as text', { remind: '15' }, { remind: 15 }],
  [
    'the days that a series leaves out',
    { repeat: 'daily', exDates: ['2024-05-03', 'bad', '2024-05-02', '2024-05-03', 7] },
    { exDates: ['2024-05-02', '2024-05-03'] },
  ],
  ['further reminders', { remind: 15, remindMore: [90, 15, 30, 30, 60] }, { remindMore: [30, 90] }],
  ['an end on the next day', { start: '22:00', end: '08:00' }, { allDay: false, end: '08:00' }],
  [
    'a place too long, cut between characters',
    { location: `${'a'.repeat(119)}🏠b` },
    { location: 'a'.repeat(119) },
  ],
  ['a title without an end, cut', { title: '字'.repeat(1e6) }, { title: '字'.repeat(500) }],
])('%s is kept as it should be', (_, given, kept) => {
  expect(normalizeEvent({ ...PLAIN, ...given })).toMatchObject(kept);
});

test.each([
  ['weekdays', '2024-06-01', {}, '2024-06-03'],
  ['workdays', '2025-10-01', {}, '2025-10-09'],
  ['monthlyLast', '2024-02-10', {}, '2024-02-29'],
  ['monthlyNth', '2024-05-10', { nth: 1 }, '2024-06-07'],
  ['monthlyNth', '2024-12-30', { nth: 2 }, '2025-01-13'],
  // Every second Sunday of March.
  ['monthlyNth', '2026-03-15', { nth: 2, interval: 12 }, '2027-03-14'],
  ['monthlyNth', '2024-05-30', {}, '2024-05-30'], // the fifth Thursday counts as the last one
  ['monthly', '2024-05-31', {}, '2024-05-31'],
])('a %s event from %s on begins on its first day', (repeat, date, more, first) => {
  const event = normalizeEvent({ ...PLAIN, repeat, date, ...more });
  expect(event.date).toBe(first);
  // A second pass must not move the date again, as stored events are normalized anew when edited.
  expect(normalizeEvent(event)).toEqual(event);
});

// June 1, 2024 is a Saturday, so weekdays begin on the 3rd, after the end on the 2nd. The last row
// holds the highest values still allowed.
test.each([
  ['title', { title: ' ' }],
  ['date', { date: '2023-02-29' }],
  ['date', { repeat: 'daily', repeatUntil: '2024-5-9' }],
  ['range', { repeat: 'daily', repeatUntil: '2024-04-30' }],
  ['range', { date: '2024-06-01', repeat: 'weekdays', repeatUntil: '2024-06-02' }],
  ['repeat', { repeat: 'hourly' }],
  ['repeat', { repeat: 'weekdays', interval: 2 }],
  ['repeat', { repeat: 'daily', interval: 100 }],
  ['repeat', { repeat: 'monthlyNth', nth: 5 }],
  ['time', { allDay: false }],
  ['time', { start: '9:00' }],
  ['time', { start: '09:00', end: '24:00' }],
  ['remind', { remind: 40321 }],
  ['remind', { remind: 15, remindMore: [30, 'x'] }],
  [null, { repeat: 'daily', interval: 99, remind: 40320 }],
])('the complaint is about %s for %j', (code, given) => {
  expect(problemOf(() => normalizeEvent({ ...PLAIN, ...given }))).toBe(code);
});

test('a fault of the app is not passed over as a damaged event', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  expect(cleanList([{ ...PLAIN, title: '' }])).toEqual([]);
  expect(log).not.toHaveBeenCalled();
  // The getter throws once the title is read. A TypeError is no EventError, so it is logged and
  // the entry dropped.
  const fault = {
    get title() {
      throw new TypeError();
    },
  };
  cleanList([fault]);
  expect(log).toHaveBeenCalledOnce();
});
