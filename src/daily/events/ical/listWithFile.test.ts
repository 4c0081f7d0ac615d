/*
 * Runs small lists through `listWithFile` together with a file and compares the whole resulting
 * list, so an event too many or a field carried to the wrong place fails as well. The cases go
 * from single fields to series that were cut into parts, days moved by the user or the file, and
 * files that break off. Most build on `fileOf` and override what they need.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { type Event, normalizeEvent } from '../event';
import { FULL_EVENT } from '../testEvent';
import { listWithFile } from './listWithFile';

/**
 * A complete file from elsewhere with one event, which calls nothing off; tests spread it to
 * change single fields.
 */
const fileOf = (event: Event) => ({
  events: [event],
  cancelled: [],
  daysOff: [],
  isExport: false,
  breaksOff: false,
});

const MATHS = normalizeEvent({
  id: 'ics_a',
  title: '数学',
  date: '2027-01-04',
  repeat: 'weekly',
});

test('of an event that is there, a file changes the title, the times and the repeat alone', () => {
  const { id, title: _title, date: _date, ...kept } = FULL_EVENT;
  const {
    start: _start,
    end: _end,
    repeatUntil: _until,
    interval: _interval,
    nth: _nth,
    ...own
  } = kept;
  const bare = { id, title: '周会', date: '2026-01-05' };
  const [event] = listWithFile([FULL_EVENT], fileOf(normalizeEvent({ ...bare, repeat: 'weekly' })));
  expect(event).toEqual({ ...own, ...bare, allDay: true, repeat: 'weekly' });
});

test('a series that a file brings back whole takes the part that was cut from it along', () => {
  const later = { ...MATHS, date: '2027-02-01' };
  // Only the part has these, so finding them on `ics_a` afterwards shows that they were handed
  // over before the part went.
  const own = { exDates: ['2027-01-11'], note: '带尺子' };
  const before = {
    ...MATHS,
    ...own,
    id: 'ics_a.part_b',
    series: 'ics_a',
    repeatUntil: '2027-01-31',
  };
  expect(listWithFile([later, before], fileOf(MATHS))).toMatchObject([
    { id: 'ics_a', date: '2027-01-04', ...own },
  ]);
});

test('what a part has of its own goes to the whole series, but for its times', () => {
  const { series: id, title, date, repeat } = FULL_EVENT;
  const whole = fileOf(normalizeEvent({ id, title, date, repeat }));
  // With the empty default, a missing event counts every field as lost and fails the comparison
  // below.
  const [event = {}] = listWithFile([FULL_EVENT], whole);
  const lost = Object.keys(FULL_EVENT).filter((field) => !(field in event));
  expect(lost).toEqual(['start', 'end', 'repeatUntil', 'interval', 'series']);
});

test('a lesson that the user has moved goes once the file calls it off or moves it, too', () => {
  const series = normalizeEvent({ ...MATHS, exDates: ['2027-01-11'] });
  const { title, createdAt } = series;
  const lesson = { title, createdAt, series: 'ics_a', seriesDay: '2027-01-11' };
  const note = '带尺子';
  // Both moved lessons stand for Monday the 11th but differ in id and date, so only `seriesDay`
  // can match them.
  const list = [series, normalizeEvent({ ...lesson, id: 'ics_a.day_b', date: '2027-01-12', note })];
  const moved = normalizeEvent({ ...lesson, id: 'ics_a.day_20270111', date: '2027-01-13' });
  // The file's series leaves out the 11th and has no entry for it elsewhere, which calls the
  // lesson off.
  expect(listWithFile(list, fileOf(series))).toEqual([series]);
  const file = { ...fileOf(series), events: [series, moved] };
  expect(listWithFile(list, file)).toEqual([series, { ...moved, note }]);
  // On Tuesdays, the others leave it where it is, and would do without it if they were back on Mondays.
  const tuesdays = normalizeEvent({ ...series, date: '2027-01-05', exDates: undefined });
  // The series moves to Tuesday the 5th but keeps the 11th, a Monday, among its left-out days.
  expect(listWithFile(list, fileOf(tuesdays))).toEqual([
    { ...series, date: '2027-01-05' },
    list[1],
  ]);
});

test('a part leaves out no day that another one did, and gets no note of it', () => {
  const morning = normalizeEvent({
    id: 'a',
    title: '吃药',
    date: '2027-01-04',
    start: '08:00',
    repeat: 'daily',
  });
  // Both parts fall on the same days, and only the morning has a left-out day, a note and a
  // reminder, so any leak to the evening shows.
  const pills = [
    { ...morning, exDates: ['2027-01-11'], note: '饭后', remind: 0 },
    { ...morning, id: 'a.part_b', series: 'a', start: '20:00' },
  ].map(normalizeEvent);
  expect(listWithFile(pills, { ...fileOf(morning), events: pills })).toEqual(pills);
  const [first = morning, evening = morning] = pills;
  const day = { series: 'a', seriesDay: '2027-01-12', repeat: 'none' };
  const later = normalizeEvent({ ...evening, ...day, id: 'a.day_c', start: '21:00' });
  // Only the evening of the 12th moves, to 21:00; the morning must still take place that day.
  const moved = [first, normalizeEvent({ ...evening, exDates: ['2027-01-12'] }), later];
  expect(listWithFile(pills, { ...fileOf(morning), events: moved })).toEqual(moved);
  // The 30th of a lunar month: the later part counts from one on which the earlier one stands.
  const whole = normalizeEvent({ ...morning, date: '2025-07-24', repeat: 'lunarMonthly' });
  const parts = [
    { ...whole, date: '2025-09-21', exDates: ['2025-09-21'], start: '10:00' },
    { ...whole, id: 'a.part_b', series: 'a', repeatUntil: '2025-10-19' },
  ].map(normalizeEvent);
  // The later part leaves out 2025-09-21 because the earlier one covers it. The whole series has
  // to get that day back, so the left-out day must not be carried over.
  expect(listWithFile(parts, fileOf(whole))).toEqual([whole]);
});

test('thousands of moved days of one series take no time, whether the file still has them or not', () => {
  const days = Array.from({ length: 3300 }, (_, place) => addDays('2027-01-05', place));
  const lesson = { title: '数学', start: '08:00' };
  const series = normalizeEvent({ ...lesson, id: 'ics_a', date: '2027-01-04', repeat: 'daily' });
  const moved = days.map((day) =>
    normalizeEvent({
      ...lesson,
      id: `ics_a.day_${day.replaceAll('-', '')}`,
      date: day,
      start: '10:00',
      series: series.id,
      seriesDay: day,
    }),
  );
  const list = [normalizeEvent({ ...series, exDates: days }), ...moved];
  // Nothing measures the time: slow matching of 3300 days would show only as a test timeout.
  expect(listWithFile(list, { ...fileOf(series), events: list })).toEqual(list);
  // Unlike the list's series, the file's leaves out no days, so it calls none off and the moved
  // ones stay.
  expect(listWithFile(list, fileOf(series))).toEqual(list);
});

test.each([true, false])(
  'a file that breaks off changes no series that is here, be it an export or not: %s',
  (isExport) => {
    const monday = normalizeEvent({ ...MATHS, exDates: ['2027-01-11'] });
    const list = [
      monday,
      normalizeEvent({
        id: 'ics_a.day_20270111',
        title: '数学',
        date: '2027-01-12',
        series: 'ics_a',
        seriesDay: '2027-01-11',
      }),
      { ...monday, id: 'ics_a_TH', date: '2027-01-07' },
      {
        ...monday,
        id: 'ics_a.part_b',
        series: 'ics_a',
        date: '2026-12-07',
        repeatUntil: '2026-12-28',
      },
    ];
    // The new start of 09:00 would show on the Monday series if anything of the broken-off file
    // were taken over.
    const file = { ...fileOf({ ...monday, start: '09:00' }), isExport, breaksOff: true };
    expect(listWithFile(list, file)).toEqual(list);
  },
);
