/*
 * Checks how device events are split into one piece per day: `pieces` maps a single event and
 * renders the result as short texts to compare. Timed events are built in local time, all-day ones
 * in UTC for Android and in local time for iOS, just as the mapper reads their days.
 */
import { expect, test } from 'vitest';
import type { DeviceEvent } from '@/platform/deviceCalendar';
import { mapSystemEvents } from './systemOccurrence';

/**
 * Months count from 0, so 4 is May; day -1 rolls back to April 29.
 */
const local = (day: number, hour = 0, minute = 0) => new Date(2024, 4, day, hour, minute);
const utc = (day: number) => new Date(Date.UTC(2024, 4, day));

const range = { from: '2024-05-01', to: '2024-05-31' };

/** "day start–end" of each piece, the day of May 2024. */
function pieces(event: Partial<DeviceEvent>, platform: 'android' | 'ios' = 'android') {
  const base = {
    id: '1',
    calendarId: '1',
    title: '',
    location: '',
    allDay: false,
    start: null,
    end: null,
    alarms: [],
    recurrence: null,
  };
  const occurrences = mapSystemEvents([{ ...base, ...event }], [], platform, range);
  return occurrences.map(
    ({ date, event: { allDay, start, end = '' } }) =>
      `${Number(date.slice(8))} ${allDay ? 'all day' : `${start}–${end}`}`,
  );
}

// "Until midnight" ends a millisecond before May 2 began, so it stays one piece. "For ever" is
// stopped by the range.
test.each([
  ['over two nights', local(1, 22), local(3, 10), ['1 22:00–', '2 all day', '3 00:00–10:00']],
  ['until midnight', local(1, 22), local(2), ['1 22:00–00:00']],
  ['without an end', local(1, 22), null, ['1 22:00–']],
  ['for ever', local(30, 22), new Date(10_000, 0, 1, 7, 59), ['30 22:00–', '31 all day']],
  ['that ends long before it starts', local(1, 22), new Date(-1, 0), ['1 22:00–']],
  ['from the month before', local(-1, 9), local(1, 10), ['1 00:00–10:00']],
  ['without a real start', new Date(Number.NaN), local(1), []],
])('a timed event %s', (_, start, end, days) => {
  expect(pieces({ start, end })).toEqual(days);
});

// The end is exclusive: May 3 at 00:00 gives the 1st and 2nd.
test.each([
  ['android', utc(1), utc(2), ['1 all day']],
  ['android', utc(1), utc(3), ['1 all day', '2 all day']],
  ['android', utc(1), null, ['1 all day']],
  ['ios', local(1), local(1, 23, 59), ['1 all day']],
  ['ios', local(1), local(3), ['1 all day', '2 all day']],
] as const)('an all-day event on %s', (platform, start, end, days) => {
  expect(pieces({ allDay: true, start, end }, platform)).toEqual(days);
});
