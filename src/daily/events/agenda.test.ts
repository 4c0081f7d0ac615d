/*
 * Checks how the agenda spreads events over days and how long a night event stays listed. The
 * helpers build the user's own events and the device's occurrences, which agendaBetween and
 * agendaAhead take as separate lists. Results are cut down to short rows, so that grouping and
 * order are compared exactly.
 */
import { expect, test } from 'vitest';
import { type AgendaDay, agendaAhead, agendaBetween } from './agenda';
import type { SystemOccurrence } from './device/systemOccurrence';
import { normalizeEvent } from './event';

const own = (title: string, date: string, start?: string, repeat = 'none') =>
  normalizeEvent({ title, date, start, repeat });

const other = (title: string, date: string, start?: string): SystemOccurrence => ({
  system: true,
  date,
  event: { id: `sys:${title}`, title, allDay: !start, start, calendarName: '', color: null },
});

test('each day holds its events in the order in which they happen', () => {
  // The weekly event begins a week before the range and must turn up on its first and last day, 6
  // and 13 October. The last event lies one day beyond.
  const events = [
    own('例会', '2025-09-29', '10:00', 'weekly'),
    own('早茶', '2025-10-06', '08:00'),
    own('家宴', '2025-10-06'),
    own('太远', '2025-10-14'),
  ];
  const others = [
    other('牙医', '2025-10-07', '09:00'),
    other('面试', '2025-10-06', '10:00'),
    other('出差', '2025-10-06'),
    other('过去了', '2025-10-05'),
  ];
  const days = agendaBetween(events, others, '2025-10-06', '2025-10-13');
  expect(
    days.map(({ date, occurrences }) => [date, ...occurrences.map(({ event }) => event.title)]),
  ).toEqual([
    ['2025-10-06', '家宴', '出差', '早茶', '例会', '面试'],
    ['2025-10-07', '牙医'],
    ['2025-10-13', '例会'],
  ]);
});

test('an event past midnight is shown until it ends, on the next day as well', () => {
  const shift = normalizeEvent({
    ...{ title: '夜班', date: '2025-10-06', start: '22:00', end: '06:30' },
    ...{ repeat: 'daily', repeatUntil: '2025-10-07' },
  });
  // It ends exactly at midnight, so nothing of it is left for 7 October.
  const film = normalizeEvent({ title: '电影', date: '2025-10-06', start: '22:00', end: '00:00' });
  // The last number is the day on which the occurrence began: “00:00 06” listed under 07 is what
  // remains of the night before.
  const listed = (days: AgendaDay[]) =>
    days.map(({ date, occurrences }) => [
      date.slice(8),
      ...occurrences.map(({ event, date: day }) => `${event.title} ${event.start} ${day.slice(8)}`),
    ]);
  expect(listed(agendaBetween([film, shift], [], '2025-10-07', '2025-10-09'))).toEqual([
    ['07', '夜班 00:00 06', '夜班 22:00 07'],
    ['08', '夜班 00:00 07'],
  ]);
  const at = (time: string) => listed(agendaAhead([film, shift], [], new Date(time), 3));
  // The rest is dropped at the very minute of its end, because 06:30 is not later than 06:30.
  expect(at('2025-10-07T06:29')).toEqual([['07', '夜班 00:00 06', '夜班 22:00 07']]);
  expect(at('2025-10-07T06:30')).toEqual([['07', '夜班 22:00 07']]);
  expect(at('2025-10-08T06:29')).toEqual([['08', '夜班 00:00 07']]);
  expect(at('2025-10-08T06:30')).toEqual([]);
});
