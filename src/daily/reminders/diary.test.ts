/*
 * Plays through days of using the app and writes down what the phone would have rung. openApp
 * first lets the waiting reminders fire up to its moment, because they come from the old plan;
 * then it changes the notes, plans anew with planAll and records the events on home. passUntil
 * alone stands for time with the app closed. These tests share notes, diary and waiting, so their
 * calls have to follow the clock. Two others call planAll directly, for an imported timetable and
 * a lunar birthday.
 */
import { expect, test, vi } from 'vitest';
import { dateText, timeText } from '@/base/dates';
import { normalizeSettings } from '@/core/settings';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { agendaAhead } from '@/daily/events/agenda';
import { normalizeEvent } from '@/daily/events/event';
import { fromICS } from '@/daily/events/ical/icalImport';
import { listWithFile } from '@/daily/events/ical/listWithFile';
import { parseQuickEvent } from '@/daily/events/sentence/quickEntry';
import { toggleCheck } from '@/daily/notes/habits';
import { type Notes, normalizeNotes } from '@/daily/notes/notes';
import { toggleTodo } from '@/daily/notes/todos';
import { planAll } from './plan';
import type { PlannedNotification } from './plannedNotification';

/**
 * In such a year the birthday falls on the 29th instead, which is 29 September: hence the rings on
 * 09-29 and, three days ahead, on 09-26.
 */
const anniversaries = [
  // The eighth month of 2027 has no 30th.
  {
    id: 'birthday',
    name: '外婆生日',
    calendar: 'lunar' as const,
    month: 8,
    day: 30,
    startYear: 1943,
  },
].map((each) => normalizeAnniversary({ ...each, remind: true, remindDaysBefore: 3 }));
/**
 * The shift ends at an earlier hour than it starts, so it runs into the 28th. It rings at 21:00,
 * an hour ahead, and the train at 11:40, 120 minutes before 13:40.
 */
const events = [
  normalizeEvent({ title: '回家的火车', date: '2027-10-01', start: '13:40', remind: 120 }),
  normalizeEvent({ title: '夜班', date: '2027-09-27', start: '22:00', end: '06:30', remind: 60 }),
];
const settings = normalizeSettings({ dailyBrief: true, festivalAlerts: { on: true } });
let notes = normalizeNotes({
  todos: [
    // Due on the last day of each month.
    { id: 'rent', title: '交房租', due: '2027-08-31', time: '18:00', repeat: 'monthly' },
    { id: 'medicine', title: '吃药', due: '2027-09-26', time: '07:30', repeat: 'daily' },
  ],
  habits: [{ id: 'sleep', name: '早睡', remindAt: '22:00', checks: ['2027-09-23', '2027-09-24'] }],
});

const diary: string[] = [];
/** What the phone has been given; it goes on with that while the app is closed. */
let waiting: PlannedNotification[] = [];

function passUntil(moment: Date) {
  for (const { fireAt, id } of waiting) {
    // An id begins with its source, as in evt:a:2024-05-10.
    const [source] = id.split(':');
    const time = `${dateText(fireAt).slice(5)} ${timeText(fireAt)}`;
    // A reminder due at this very moment has rung. The list isn't emptied here: passing the same
    // time twice would write it down twice, unless openApp has put a new plan in its place.
    if (fireAt <= moment) diary.push(`${time} ${source}`);
  }
}

function openApp(time: string, use: (notes: Notes) => Partial<Notes> = () => ({})) {
  const moment = new Date(time);
  passUntil(moment);
  notes = { ...notes, ...use(notes) };
  waiting = planAll({ anniversaries, events, notes, settings }, moment);
  const [today] = agendaAhead(events, [], moment);
  const shown = today?.occurrences.map(({ event }) => event.title) ?? [];
  if (shown.length > 0) diary.push(`${time.slice(5).replace('T', ' ')} on home: ${shown}`);
}

test('a week, of which the app is closed for three days', () => {
  // Ticking the rent moves it from 08-31 to 09-30, where it rings at 18:00.
  openApp('2027-09-25T19:00', ({ todos }) => ({
    todos: toggleTodo(todos, 'rent', new Date('2027-09-25T19:00').toISOString()),
  }));
  openApp('2027-09-26T21:00', ({ habits }) => ({
    habits: toggleCheck(habits, 'sleep', '2027-09-26'),
  }));
  openApp('2027-09-27T22:30');
  openApp('2027-09-28T00:30', ({ todos }) => ({
    todos: toggleTodo(todos, 'medicine', new Date('2027-09-28T00:30').toISOString()),
  }));
  openApp('2027-10-01T12:00');
  passUntil(new Date('2027-10-02T00:00'));

  expect(diary).toEqual([
    // On Saturday evening the app is set up, and August's rent is ticked off.
    '09-25 20:00 festival',
    '09-25 22:00 habit',
    // On Sunday the user forgets the medicine, but goes to bed early, and says so.
    '09-26 07:30 todo',
    '09-26 08:00 brief',
    '09-26 09:00 birthday',
    // On Monday it is forgotten again, and ticked only after midnight: Tuesday's is still to come. The
    // night shift is on home until it ends.
    '09-27 07:30 todo',
    '09-27 08:00 brief',
    '09-27 21:00 evt',
    '09-27 22:00 habit',
    '09-27 22:30 on home: 夜班',
    '09-28 00:30 on home: 夜班',
    // From then to Thursday the app stays closed.
    '09-28 07:30 todo',
    '09-28 08:00 brief',
    '09-28 22:00 habit',
    '09-29 07:30 todo',
    '09-29 08:00 brief',
    '09-29 09:00 birthday',
    '09-29 22:00 habit',
    '09-30 07:30 todo',
    '09-30 08:00 brief',
    '09-30 18:00 todo',
    '09-30 20:00 festival',
    '09-30 22:00 habit',
    // On Friday it is opened at noon.
    '10-01 07:30 todo',
    '10-01 08:00 brief',
    '10-01 11:40 evt',
    '10-01 12:00 on home: 回家的火车',
    '10-01 22:00 habit',
  ]);
});

test('the last days before 春节: February’s timetable comes in, and a sentence asks for the eve', () => {
  const timetable = (start: string) =>
    fromICS(
      [
        'BEGIN:VEVENT',
        'UID:maths',
        `DTSTART:${start}T080000`,
        'RRULE:FREQ=WEEKLY;BYDAY=TU,TH',
        'END:VEVENT',
      ].join('\n'),
    );
  const january = listWithFile([], timetable('20270105'));
  // The February file has the same UID and no reminder of its own, yet the lessons must still ring
  // ten minutes ahead, at 07:50, and once instead of twice.
  const reminded = january.map((lesson) => normalizeEvent({ ...lesson, remind: 10 }));
  const moment = { date: '2027-02-01', time: '20:15' };
  const eve = parseQuickEvent('除夕晚上6点年夜饭 提前1小时提醒', moment);
  const plan = planAll(
    {
      anniversaries: [],
      events: [...listWithFile(reminded, timetable('20270202')), normalizeEvent(eve)],
      notes: normalizeNotes({}),
      settings: normalizeSettings({}),
    },
    new Date(`${moment.date}T${moment.time}`),
  );
  const times = plan.map(({ fireAt }) => `${dateText(fireAt).slice(5)} ${timeText(fireAt)}`);
  // Month, day and time have fixed widths, so within one year sorting them as text sorts them by
  // time.
  expect(times.sort().slice(0, 3)).toEqual(['02-02 07:50', '02-04 07:50', '02-05 17:00']);
});

test('a birthday of the eleventh lunar month rings twice in 2029, and is counted on', () => {
  const father = { id: 'ba', name: '爸爸', kind: 'birthday', calendar: 'lunar' } as const;
  const born = normalizeAnniversary({
    ...father,
    month: 11,
    day: 19,
    startYear: 1964,
    remind: true,
  });
  const ringsFrom = (morning: string) =>
    planAll(
      {
        anniversaries: [born],
        events: [],
        notes: normalizeNotes({}),
        settings: normalizeSettings({ backupRemind: false }),
      },
      new Date(`${morning}T08:00`),
    ).map(({ fireAt, body }) => [dateText(fireAt), /\d+/.exec(body)?.[0]]);
  // The count goes by lunar years: 3 January 2029 still belongs to that of 2028, and 2028 − 1964 =
  // 64. The day in December belongs to 2029 and gives 65.
  expect(ringsFrom('2029-01-01')).toEqual([['2029-01-03', '64']]);
  expect(ringsFrom('2029-01-04')).toEqual([['2029-12-23', '65']]);
});

test('a flight: reminders go by the clock of London once the app has been opened there', () => {
  notes = normalizeNotes({ habits: [{ id: 'read', name: '晨读', remindAt: '07:00' }] });
  vi.stubEnv('TZ', 'Asia/Shanghai');
  openApp('2027-10-09T21:00');
  // The call before has let the reminders left over from the first test ring into the diary. They
  // are no part of the flight; its own plan stays in waiting.
  diary.length = 0;
  vi.stubEnv('TZ', 'Europe/London');
  // Seven o'clock in Shanghai is midnight in London's summer time. Opening the app at 06:30 plans
  // anew, so the same two reminders come again at London's hours.
  openApp('2027-10-10T06:30');
  passUntil(new Date('2027-10-10T12:00'));

  expect(diary).toEqual([
    // Over Siberia the phone still goes by Shanghai's seven and eight o'clock.
    '10-10 00:00 habit',
    '10-10 01:00 brief',
    '10-10 07:00 habit',
    '10-10 08:00 brief',
  ]);
});
