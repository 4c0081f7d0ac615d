import { expect, test } from 'vitest';
import { agendaBetween } from './agenda';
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
