/*
 * Runs edits of events and series through the functions behind the form and compares the outcome
 * as short text. Most tests store an event with normalizeEvent, open it on one day with
 * draftFromEvent, and lay a row's change over that to get the draft. The pair of opened and draft
 * then goes to the function under test, along with the reach where it matters. The series are
 * dated around the fixed TODAY, so a row can tap a day that is over or one still to come. The
 * tests of new events pass their own clock times to newEventDraft instead.
 */
import { expect, test } from 'vitest';
import { normalizeEvent, type RawEvent } from './event';
import { draftFromEvent, type EventDraft, newEventDraft, setDate } from './eventDraft';
import {
  editedEvents,
  isPutInPast,
  offeredAnew,
  type Reach,
  reachesOf,
  restAfter,
} from './eventEdit';
import { eventOccurrences } from './recurrence';
import { FULL_EVENT, unseenBy } from './testEvent';

/** A Monday. */
const TODAY = '2025-10-06';

/**
 * Each entry holds only what sets its series apart; the tests put id, title and start in front of
 * it, so an entry can replace them, as `timetable` does with its id. The days of `mondays` are 22
 * September, 6, 13 and 20 October and 3 November, so just the first is over on TODAY, and its end
 * is itself one of its days. `workdays` follows a holiday calendar: the rows expect nothing from 1
 * to 8 October, but do expect Saturday the 11th.
 */
const SERIES: Record<string, RawEvent> = {
  mondays: {
    repeat: 'weekly',
    date: '2025-09-22',
    exDates: ['2025-09-29', '2025-10-27'],
    repeatUntil: '2025-11-03',
  },
  workdays: {
    repeat: 'workdays',
    date: '2025-09-29',
    exDates: ['2025-10-14'],
    repeatUntil: '2025-10-15',
  },
  secondMondays: {
    repeat: 'monthlyNth',
    date: '2025-10-13',
    exDates: ['2025-12-08'],
    repeatUntil: '2026-02-28',
  },
  // Both begin on a 30th, which the month of the tapped day lacks. From 2025 to 2029 the years do, too.
  newYearsEves: { repeat: 'lunarYearly', date: '2024-02-09', repeatUntil: '2030-12-31' },
  lunarMonths: { repeat: 'lunarMonthly', date: '2025-07-24', repeatUntil: '2025-12-31' },
  monthsEnds: { repeat: 'monthlyLast', date: '2025-09-30' },
  timetable: { id: 'ics_piano', repeat: 'weekly', date: '2025-09-22' },
  // Was made of one day of that.
  grown: { id: 'ics_piano.day_1', repeat: 'weekly', date: '2025-09-22' },
  lastMonday: { repeat: 'weekly', date: '2025-11-03', repeatUntil: '2025-11-09' },
  journey: { allDay: true, repeat: 'daily', date: '2025-10-10', repeatUntil: '2025-10-12' },
  twoTrips: {
    allDay: true,
    repeat: 'daily',
    date: '2025-10-10',
    exDates: ['2025-10-11'],
    repeatUntil: '2025-10-12',
  },
};

/**
 * Seven minutes is none of the leads that the form offers, so it can only come from the stored
 * event, not from a default of the draft.
 */
const REMINDED = { remind: 7, remindMore: [60] };
/**
 * Changes the hours alone, which counts as moved: the past of a series keeps its old time. The
 * series here have no end time, so none has to move along.
 */
const AT_TEN = { start: '10:00' };
/**
 * Changes the words alone, which counts as reworded but not as moved, so that the whole series can
 * be meant, its past included.
 */
const LI = { title: '钢琴课（李老师）' };

/** The series first, under its id; then what has become of its other days. */
test.each<[series: string, on: string, string | Partial<EventDraft>, Reach | null, string[]]>([
  ['mondays', '10-20', '10-21', 'one', ['09:00 09-22 10-06 10-13 11-03', '09:00 10-21']],
  ['mondays', '10-20', '10-17', 'one', ['09:00 09-22 10-06 10-13 11-03', '09:00 10-17']],
  ['mondays', '10-20', '10-21', 'later', ['09:00 10-21 11-04', '09:00 09-22 10-06 10-13']],
  ['mondays', '10-20', AT_TEN, 'later', ['10:00 10-20 11-03', '09:00 09-22 10-06 10-13']],
  ['mondays', '10-20', { repeat: 'none' }, 'later', ['09:00 09-22 10-06 10-13 10-20']],
  [
    'mondays',
    '10-20',
    { repeat: 'none', ...AT_TEN },
    'later',
    ['10:00 10-20', '09:00 09-22 10-06 10-13'],
  ],
  [
    'mondays',
    '10-20',
    { repeat: 'none', ...LI },
    'later',
    ['09:00 10-20', '09:00 09-22 10-06 10-13'],
  ],
  // The 27th stays called off, and no other day in its place.
  ['mondays', '10-13', { interval: 2 }, 'later', ['09:00 10-13', '09:00 09-22 10-06']],
  ['mondays', '10-20', { interval: 2 }, 'later', ['09:00 10-20 11-03', '09:00 09-22 10-06 10-13']],
  // What has been stays, also when a past day was tapped.
  ['mondays', '09-22', AT_TEN, 'one', ['09:00 10-06 10-13 10-20 11-03', '10:00 09-22']],
  ['mondays', '09-22', AT_TEN, 'later', ['10:00 10-06 10-13 10-20 11-03', '09:00 09-22']],
  ['mondays', '09-22', { repeat: 'none' }, 'later', ['09:00 09-22']],
  ['mondays', '10-20', LI, 'one', ['09:00 09-22 10-06 10-13 11-03', '09:00 10-20']],
  ['mondays', '10-20', LI, 'later', ['09:00 10-20 11-03', '09:00 09-22 10-06 10-13']],
  ['mondays', '10-20', LI, 'all', ['09:00 09-22 10-06 10-13 10-20 11-03']],
  // This is meant for the whole series, whatever day it was opened on.
  ['mondays', '10-20', { repeatUntil: '2025-10-13' }, null, ['09:00 09-22 10-06 10-13']],
  [
    'workdays',
    '10-09',
    AT_TEN,
    'later',
    ['10:00 10-09 10-10 10-11 10-13 10-15', '09:00 09-29 09-30'],
  ],
  ['secondMondays', '10-13', '10-14', 'later', ['09:00 10-14 11-11 01-13 02-10']],
  ['secondMondays', '10-13', '10-20', 'later', ['09:00 10-20 11-17 01-19 02-16']],
  [
    'newYearsEves',
    '2026-02-16',
    AT_TEN,
    'later',
    ['10:00 02-16 02-05 01-25 02-12 02-02', '09:00 02-09 01-28'],
  ],
  ['lunarMonths', '10-20', AT_TEN, 'later', ['10:00 10-20 11-19 12-19', '09:00 07-24 08-22 09-21']],
  ['journey', '10-10', '10-11', 'later', ['all day 10-11 10-12 10-13']],
  // Moved back in time, it takes its own earlier days along, and leaves those on which it doesn't stand.
  ['journey', '10-11', '10-09', 'later', ['all day 10-09 10-10']],
  [
    'mondays',
    '10-20',
    '10-08',
    'later',
    ['09:00 10-08 10-15 10-22 11-05', '09:00 09-22 10-06 10-13'],
  ],
  // Who goes on a week or more later has called off the same week as before, and nothing in a pause.
  ['mondays', '10-06', '10-15', 'later', ['09:00 10-15 10-22 11-05', '09:00 09-22']],
  ['mondays', '10-13', '10-29', 'later', ['09:00 10-29 11-05', '09:00 09-22 10-06']],
  ['mondays', '10-20', '10-27', 'later', ['09:00 10-27 11-03', '09:00 09-22 10-06 10-13']],
  [
    'workdays',
    '10-13',
    '10-15',
    'later',
    ['09:00 10-15 10-16 10-17', '09:00 09-29 09-30 10-09 10-10 10-11'],
  ],
  ['twoTrips', '10-10', '10-20', 'later', ['all day 10-20 10-22']],
  [
    'workdays',
    '10-13',
    { date: '2025-10-09', repeat: 'daily', interval: 2 },
    'later',
    ['09:00 10-09 10-11 10-13 10-15', '09:00 09-29 09-30 10-10'],
  ],
])('%s, opened on %s and changed to %o for %s', (name, on, change, reach, expected) => {
  const raw = { id: 'series', title: '钢琴课', start: '09:00', ...REMINDED, ...SERIES[name] };
  const stored = normalizeEvent(raw);
  // The draft must know the first day of its series, or setDate could not move the end along. A
  // row with a bare date goes through setDate: from 20 to 21 October, the end goes from 3 to 4
  // November. A row with an object is laid over the draft as it is, and the end stays unless the
  // row names another.
  const opened = draftFromEvent(stored, dated(on));
  const draft =
    typeof change === 'string' ? setDate(opened, dated(change)) : { ...opened, ...change };
  const events = editedEvents(stored, { opened, draft, reach, today: TODAY });
  // Which event comes first depends on the reach: for `one` the single day precedes its series,
  // for `later` the part still to come is first and keeps the id. Picking by id gives the rows one
  // fixed order.
  const ofSeries = events.filter(({ id }) => id === 'series');
  // The set drops the second copy of the series and keeps its first place. The days are listed up
  // to the latest end in SERIES. Their year is cut off, so lunar dates of successive years can
  // seem to run backwards, like 02-16 02-05 01-25.
  const texts = [...new Set([...ofSeries, ...events])].map((event) => {
    const days = Array.from(eventOccurrences(event, event.date, '2030-12-31'), ({ date }) => date);
    return [event.start ?? 'all day', ...days.map((day) => day.slice(5))].join(' ');
  });
  expect(texts).toEqual(expected);
  // The texts show no reminders, so this checks that split parts and single days carry them on,
  // too.
  for (const event of events) expect(event).toMatchObject(REMINDED);
});

// An event counts as put in the past only if its date was changed to one before today, it was
// opened as a single event, and none of its days is left. The journey from 5 to 8 October still
// has days from the 6th on; the one that ended on 9 January has none.
test.each<[opened: Partial<EventDraft>, changes: Partial<EventDraft>, boolean]>([
  [{}, { date: '2025-01-07' }, true],
  [{}, { date: '2025-10-07' }, false],
  // Opened on a past day, or an old event that is only reworded.
  [{ date: '2025-01-07' }, { title: '看牙' }, false],
  // A journey that has begun, and one that is over.
  [{}, { date: '2025-10-05', repeat: 'daily', repeatUntil: '2025-10-08' }, false],
  [{}, { date: '2025-01-07', repeat: 'daily', repeatUntil: '2025-01-09' }, true],
  [{ repeat: 'weekly', repeatUntil: '2025-09-30' }, { date: '2025-09-29' }, false],
])('an event of %j that is changed to %j was put in the past: %s', (given, changes, isPast) => {
  // A time without a zone is read as local time, so the draft is for 11:00 to 12:00 today wherever
  // the test runs. Its title is empty, which isPutInPast has to cope with.
  const opened = { ...newEventDraft(TODAY, new Date(`${TODAY}T10:00`)), ...given };
  expect(isPutInPast({ opened, draft: { ...opened, ...changes } }, TODAY)).toBe(isPast);
});

// An empty answer means that nobody is asked. On the first day `all` is left out, because it would
// mean the same as `later`; on the last day `later` is, because nothing follows. An end set before
// the opened day leaves nothing to ask about, either.
test.each<[series: string, on: string, Partial<EventDraft>, asked: string]>([
  ['mondays', '10-20', LI, 'one later all'],
  ['mondays', '09-22', { location: '音乐厅' }, 'one later'],
  ['mondays', '09-22', AT_TEN, 'one later'],
  ['mondays', '11-03', { note: '已付' }, 'one all'],
  ['mondays', '11-03', { ...LI, repeatUntil: '2025-10-20' }, ''],
  ['mondays', '10-20', { ...LI, ...AT_TEN }, 'one later'],
  ['mondays', '10-20', { category: 'study', remind: 0 }, ''],
  ['mondays', '10-20', { title: '钢琴课 ', note: '\n' }, ''],
  ['lastMonday', '11-03', LI, ''],
  ['journey', '10-11', LI, ''],
  ['timetable', '10-20', LI, ''],
  ['grown', '10-20', LI, 'one later all'],
  ['timetable', '10-20', AT_TEN, 'one later'],
  // A single day can't have the repeat that was chosen.
  ['mondays', '10-20', { interval: 2 }, 'later'],
  ['secondMondays', '10-13', { nth: -1 }, 'later'],
  ['secondMondays', '10-13', { date: '2025-10-20', nth: 3 }, 'one later'],
  ['mondays', '10-20', { repeat: 'none' }, 'one later'],
  ['timetable', '10-20', { interval: 2 }, 'later'],
  // The later ones would stay where they are.
  ['monthsEnds', '10-31', { date: '2025-10-25' }, 'one'],
  ['monthsEnds', '10-31', { date: '2025-11-30' }, 'one later'],
  ['workdays', '10-13', { date: '2025-10-12' }, 'one'],
  ['workdays', '10-13', { date: '2025-10-19' }, 'one later'],
])('who opens %s on %s and changes %o is asked for: %s', (name, on, change, asked) => {
  const stored = normalizeEvent({ id: 'series', title: '钢琴课', start: '09:00', ...SERIES[name] });
  const opened = draftFromEvent(stored, dated(on));
  // The change doesn't pass through setDate, so a row that moves the date names the matching `nth`
  // itself: 20 October is the third Monday. Workdays put on Sunday the 12th fall back on Monday
  // the 13th, where they were opened, so only `one` is left; from the 19th they do move.
  const edit = { opened, draft: { ...opened, ...change } };
  // The series is the only event in the list, so no split part or moved single day can add `later`
  // or `all` to the answer.
  expect(reachesOf(stored, edit, [stored], TODAY).join(' ')).toBe(asked);
});

test('whoever changes a day of a series is asked for which days, but not for what all of them share', () => {
  const opened = draftFromEvent(FULL_EVENT);
  const unasked = unseenBy((event) =>
    reachesOf(FULL_EVENT, { opened, draft: draftFromEvent(event) }, [FULL_EVENT], TODAY),
  );
  // These are the fields that daysOf, timesOf and wordsOf leave out: a difference in them alone
  // makes an edit neither moved nor reworded.
  expect(unasked.join(' ')).toBe(
    'id remind createdAt category repeatUntil exDates remindMore series seriesDay',
  );
});

test.each<[on: string, Partial<EventDraft>, Reach | null, rest: string]>([
  ['10-20', { repeatUntil: '2025-10-27' }, null, '2025-10-28'],
  ['10-20', { repeatUntil: '2025-12-31' }, null, ''],
  ['10-20', { date: '2025-10-17', repeatUntil: '2025-10-31' }, 'later', ''],
  ['10-20', { repeat: 'none' }, 'one', ''],
  ['10-20', { repeat: 'none' }, 'later', '2025-10-21'],
  ['09-22', { repeat: 'none' }, 'later', '2025-10-06'],
  ['10-13', { date: '2025-10-27' }, 'later', '2025-10-14 2025-10-27'],
])('a series until 3 November, opened on %s and changed to %o for %s, rests from %s', (...row) => {
  const [on, change, reach, rest] = row;
  const opened = draftFromEvent(normalizeEvent({ title: '钢琴课', ...SERIES.mondays }), dated(on));
  const edit = { opened, draft: { ...opened, ...change }, reach, today: TODAY };
  // No rest gives an empty text. A break gives two dates, `from` and then `before`: moving 13
  // October to the 27th skips two weeks, so the series rests from the 14th until the 27th.
  expect(Object.values(restAfter(edit) ?? {}).join(' ')).toBe(rest);
});

// At 21:15 the form offers 22:00. Gone on with at 08:50 the next day, it offers 09:00, and the
// reminder is 5, since a quarter of an hour ahead would be 08:45. At 21:01 on the same evening
// 21:00 stays, although it is over, because the offer is renewed only on another day.
test.each<[begun: string, Partial<EventDraft>, goneOnWith: string, offered: string]>([
  ['06T21:15', {}, '07T08:50', '10-07 09:00 5'],
  ['06T21:15', { start: '15:00' }, '07T08:20', '10-07 15:00 15'],
  ['06T21:15', { date: '2025-10-05', remind: null }, '07T08:20', '10-05 09:00 null'],
  // What is still to come stays, also while midnight passes.
  ['06T23:58', {}, '07T00:01', '10-07 09:00 15'],
  ['06T23:58', {}, '07T23:01', '10-08 09:00 15'],
  ['06T20:59', {}, '06T21:01', '10-06 21:00 0'],
])(
  'an event begun on %s with %j and gone on with on %s is for %s',
  (begun, change, later, offered) => {
    const opened = newEventDraft(undefined, new Date(`2025-10-${begun}`));
    const edit = {
      on: `2025-10-${begun.slice(0, 2)}`,
      opened,
      draft: { ...opened, title: '交房租', ...change },
    };
    const { draft } = offeredAnew(edit, new Date(`2025-10-${later}`));
    expect(draft.title).toBe('交房租');
    expect(`${draft.date.slice(5)} ${draft.start} ${draft.remind}`).toBe(offered);
  },
);

test('the usual reminder of a whole day, which was over last night, comes back in the morning', () => {
  // Null in both opened and draft counts as untouched, so the reminder is worked out anew; at
  // 08:00 the one at 9:00 is still to come. Had only the draft held null, it would be the user's
  // choice and stay.
  const opened = { ...newEventDraft(undefined, new Date('2025-10-06T21:15')), remind: null };
  const edit = { on: '2025-10-06', opened, draft: { ...opened, allDay: true } };
  const { draft } = offeredAnew(edit, new Date('2025-10-07T08:00'));
  expect(draft).toMatchObject({ date: '2025-10-07', allDay: true, remind: 0 });
});

/**
 * Five characters are a month and a day of 2025; anything longer is a whole date. The tests call
 * this only once they run, after the module has loaded; a call inside one of the tables would come
 * before the constant is set and throw.
 */
const dated = (day: string) => (day.length > 5 ? day : `2025-${day}`);
