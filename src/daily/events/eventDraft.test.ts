/*
 * Checks how the draft behind the event form answers to each change: a new start takes the end
 * along, a new date the end of the series, and a new kind of event its reminders. Each step takes
 * a draft and gives the next, and some results go through `normalizeEvent` to see what would be
 * saved. What depends on the clock gets the time as an argument, so the outcome doesn't hang on
 * the day of the run.
 */
import { expect, test } from 'vitest';
import { normalizeEvent } from './event';
import {
  addRemind,
  draftFromEvent,
  type EventDraft,
  emptyEventDraft,
  moreRemindChoices,
  newEventDraft,
  nthChoices,
  setAllDay,
  setDate,
  setRemind,
  setRepeat,
  setRepeatInterval,
  setStart,
  usualRemind,
} from './eventDraft';
import { lateLeads } from './reminderLeads';
import { FULL_EVENT } from './testEvent';

const DRAFT = { ...emptyEventDraft('2024-05-10'), title: '组会' };

// The draft has to carry the id and the creation time along, or `normalizeEvent` would make new
// ones and the events would differ.
test.each([FULL_EVENT, normalizeEvent({ title: '看书', date: '2024-05-10' })])(
  'an event edited without a change stays what it was: %o',
  (event) => {
    expect(normalizeEvent(draftFromEvent(event))).toEqual(event);
  },
);

// The offer is the next full hour, ending at 23:59 rather than at midnight. At 23:00 none is left:
// without a chosen day it goes to the next morning, while a chosen day is kept as all-day. A
// reminder due at this very minute counts as over, so 20:45 gives 5 and not 15.
test.each([
  ['2024-05-11', '20:15', '05-11 09:00–10:00', 15],
  ['2024-05-10', '20:15', '05-10 21:00–22:00', 15],
  // The usual quarter of an hour ahead would be over.
  ['2024-05-10', '20:45', '05-10 21:00–22:00', 5],
  ['2024-05-10', '20:55', '05-10 21:00–22:00', 0],
  ['2024-05-10', '22:00', '05-10 23:00–23:59', 15],
  [undefined, '23:00', '05-11 09:00–10:00', 15],
  ['2024-05-10', '23:00', '05-10 all day', null],
])('a new event for %s, begun on May 10 at %s, is offered on %s', (day, time, offered, remind) => {
  const now = new Date(`2024-05-10T${time}`);
  const draft = newEventDraft(day, now);
  const hours = draft.allDay ? 'all day' : `${draft.start}–${draft.end}`;
  expect(`${draft.date.slice(5)} ${hours}`).toBe(offered);
  expect(draft.remind).toBe(remind);
  expect(lateLeads(draft, now)).toEqual([]);
});

// At 20:00 an event at 20:10 can't have 15 minutes, which would be 19:55, but 5 still fit. All-day
// events count from 9:00, which is over on May 10.
test.each<[Partial<EventDraft>, number | null]>([
  [{ start: '20:30' }, 15],
  [{ start: '20:10' }, 5],
  [{ start: '19:00' }, null],
  [{ date: '2024-05-11', allDay: true }, 0],
  [{ allDay: true }, null],
  // Its other days have their mornings to come.
  [{ allDay: true, repeat: 'yearly' }, 0],
])(
  'an event of May 10 with %j, entered at 20:00, is reminded of %j minutes ahead',
  (given, lead) => {
    expect(usualRemind({ ...DRAFT, ...given }, new Date('2024-05-10T20:00'))).toBe(lead);
  },
);

// For 20:30, 30 minutes ahead is 20:00 sharp and already late, while 15 is not. An all-day event
// ignores its leftover start of 23:00.
test.each<[Partial<EventDraft>, number[]]>([
  [{ start: '20:30', remind: 15, remindMore: [30, 1440] }, [30, 1440]],
  [{ start: '09:00', remind: 0 }, [0]],
  [{ allDay: true, start: '23:00', remind: 0 }, [0]],
  [{ start: '09:00', remind: 0, repeat: 'daily' }, [0]],
  // Its reminders have been coming for a while.
  [{ date: '2024-05-09', remind: 0, repeat: 'daily' }, []],
  [{ since: '2024-05-09', remind: 0, repeat: 'daily' }, []],
])('of the reminders of %j, %j come too late on May 10 at 20:00', (given, late) => {
  expect(lateLeads({ ...DRAFT, ...given }, new Date('2024-05-10T20:00'))).toEqual(late);
});

test('what the form hides is not saved', () => {
  const series = { ...setRepeat(DRAFT, 'weekly'), interval: 4, repeatUntil: '2024-06-01' };
  const draft = setRemind(setRepeat(setAllDay(addRemind(series, 60), true), 'none'), null);
  // Comparing the keys also catches fields left as undefined, which `toEqual` would pass over.
  expect(Object.keys(normalizeEvent(draft)).sort()).toEqual(
    ['id', 'title', 'date', 'allDay', 'repeat', 'remind', 'createdAt'].sort(),
  );
});

// The 24th is a fourth Friday with a fifth to come on the 31st; the 25th is both the fourth and
// the last Saturday. A fifth weekday can only be the last, as there is no 5 among the choices.
test.each([
  ['2024-05-10', [2]],
  ['2024-05-24', [4]],
  ['2024-05-25', [4, -1]],
  ['2024-05-29', [-1]],
])('%s is weekday number %o of its month', (date, nth) => {
  expect(nthChoices(date)).toEqual(nth);
});

test('reminders follow the kind of event, never double, and end with the first', () => {
  const hourAhead = setRemind(DRAFT, 60);
  // An hour ahead means nothing for a day counted from 9:00, so the reminder starts anew at 0;
  // switching back gives 15, not the former 60.
  expect(setAllDay(hourAhead, true).remind).toBe(0);
  expect(setAllDay(setAllDay(hourAhead, true), false).remind).toBe(15);
  expect(setAllDay(setRemind(DRAFT, null), true).remind).toBeNull();

  const two = addRemind(addRemind(DRAFT, 60), 5);
  expect(two.remindMore).toEqual([5, 60]);
  expect(moreRemindChoices(two)).toEqual([]);
  // The 5 becomes the first reminder and leaves the further ones, which frees a place for another
  // choice.
  expect(setRemind(two, 5).remindMore).toEqual([60]);
  expect(moreRemindChoices(setRemind(two, 5))).toEqual([0, 15, 30, 1440]);
  expect(setRemind(two, null).remindMore).toEqual([]);
});

// The length is kept, also over midnight: 22:00 to 01:00 is three hours, so 08:00 leads to 11:00.
test.each([
  ['09:00', '10:00', '14:30', '15:30'],
  ['22:00', '01:00', '08:00', '11:00'],
  ['09:00', '10:00', '23:30', '00:30'],
  ['09:00', '', '23:30', ''],
] as const)('from %s to "%s", begun at %s, ends at "%s"', (start, end, moved, result) => {
  expect(setStart({ ...DRAFT, start, end }, moved)).toMatchObject({ start: moved, end: result });
});

// The second Mondays October 13, November 10 and December 8 become October 8, November 12 and
// December 10. Shifting the end by the same five days would give December 3 and lose the third
// one.
test.each<[Partial<EventDraft>, until: string, moved: string, end: string]>([
  [{ date: '2025-02-28', repeat: 'monthly' }, '2025-04-28', '2025-03-02', '2025-05-02'],
  // From the second Mondays to the second Wednesdays, which may come a week later.
  [{ date: '2025-10-13', repeat: 'monthlyNth', nth: 2 }, '2025-12-08', '2025-10-08', '2025-12-10'],
  [{ date: '2025-10-10', repeat: 'daily' }, '2025-10-12', '2025-10-20', '2025-10-22'],
  // Lessons on another day of the week, and those that go on after the winter break.
  [{ date: '2026-01-07', repeat: 'weekly' }, '2026-03-25', '2026-01-09', '2026-03-27'],
  [{ date: '2026-01-07', repeat: 'weekly' }, '2026-03-25', '2026-02-06', '2026-03-27'],
  [{ date: '2026-01-07', repeat: 'weekly' }, '2026-01-14', '2026-02-04', '2026-02-11'],
  // The last lesson has a note of its own, or is left out.
  [
    { date: '2026-01-07', repeat: 'weekly', exDates: ['2026-03-25'] },
    '2026-03-25',
    '2026-01-09',
    '2026-03-27',
  ],
  // Another part follows: on the 14th; and on the 20th, so that only one lesson is left, which skips a week.
  [{ date: '2025-10-07', repeat: 'weekly' }, '2025-10-13', '2025-10-06', '2025-10-12'],
  [{ date: '2025-10-13', repeat: 'weekly' }, '2025-10-19', '2025-10-22', '2025-10-22'],
  // It didn't end with one of its days.
  [{ date: '2025-10-06', repeat: 'monthly' }, '2025-12-31', '2025-10-20', '2025-12-31'],
])('%j until %s, moved to %s, ends on %s', (given, repeatUntil, moved, end) => {
  const opened = { ...DRAFT, since: given.date, ...given, repeatUntil };
  expect(setDate(opened, moved).repeatUntil).toBe(end);
  // A wrong date picked first must leave no trace: with the opened draft given along, the end
  // comes out as if the right date had been picked at once.
  const mistaken = setDate(opened, '2027-01-31', opened);
  expect(setDate(mistaken, moved, opened).repeatUntil).toBe(end);
});

test('an interval stays with the kinds that have one', () => {
  const often = setRepeatInterval(setRepeat(DRAFT, 'weekly'), 100);
  expect(often.interval).toBe(99);
  expect(setRepeat(often, 'monthlyNth', 2)).toMatchObject({ interval: 99, nth: 2 });
  // `normalizeEvent` refuses an interval above 1 for workdays, so it has to go back to 1 here.
  expect(setRepeat(often, 'workdays').interval).toBe(1);
  expect(setRepeatInterval(often, 0).interval).toBe(1);
});
