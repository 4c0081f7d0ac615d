/*
 * Merges a short list with file events under ids that it already holds, and checks which fields
 * follow the file and which parts of a series go.
 */
import { expect, test } from 'vitest';
import { normalizeEvent } from '../event';
import { FULL_EVENT } from '../testEvent';
import { importInto } from './importInto';

test('of an event that is there, a file changes the title, the times and the repeat alone', () => {
  const { id, title: _title, date: _date, ...kept } = FULL_EVENT;
  // The times and the repeat's details are taken out here, so `own` holds what has to outlast the
  // file.
  const {
    start: _start,
    end: _end,
    repeatUntil: _until,
    interval: _interval,
    nth: _nth,
    ...own
  } = kept;
  const bare = { id, title: '周会', date: '2026-01-05' };
  const [event] = importInto([FULL_EVENT], [normalizeEvent({ ...bare, repeat: 'weekly' })]);
  expect(event).toEqual({ ...own, ...bare, allDay: true, repeat: 'weekly' });
});

test('a series that a file brings back whole takes the part that was cut from it along', () => {
  const series = normalizeEvent({
    id: 'ics_a',
    title: '数学',
    date: '2027-01-04',
    repeat: 'weekly',
  });
  const later = { ...series, date: '2027-02-01' };
  const before = { ...series, id: 'evt_b', series: 'ics_a', repeatUntil: '2027-01-31' };
  // `toMatchObject` also compares the length of arrays, so a leftover `evt_b` would fail here.
  expect(importInto([later, before], [series])).toMatchObject([
    { id: 'ics_a', date: '2027-01-04' },
  ]);
});
