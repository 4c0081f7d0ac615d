/*
 * Checks how the stored event list is cleaned when it is read and how a restored backup is merged
 * into it. The first test runs against a text store in memory and compares both the list returned
 * and the texts written. The second builds two lists from one weekly meeting: the backup, and what
 * the device holds after further edits. It merges them and compares the days that result, so a
 * part or a single day that survives beside its replacement shows up as a doubled date.
 */
import { expect, test } from 'vitest';
import { withRecords } from '@/base/recordLists';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { type Event, normalizeEvent } from './event';
import { draftFromEvent, type EventDraft } from './eventDraft';
import { editedEvents, type Reach } from './eventEdit';
import { eventList } from './eventList';
import { occurrencesBetween } from './recurrence';
import { seriesOf } from './seriesParts';

test('what is no event is left out, and kept aside before the list is written again', async () => {
  const good = {
    id: 'a',
    title: '开会',
    date: '2024-05-01',
    createdAt: '2024-04-01T08:00:00.000Z',
  };
  const bad = { ...good, title: '' };
  // An earlier version has left a single day that repeats in its series.
  const grown = { ...good, id: 'b', repeat: 'weekly', series: 'a', seriesDay: '2024-05-01' };
  // The records go in as raw JSON, so they reach the list only through its own reading, and the
  // store has to be in place before the first change.
  const device = memoryTextStore({ [eventList.key]: JSON.stringify([good, grown, bad]) });
  replaceTextStore(device);
  const events = await eventList.change((list) => [...list]);
  expect(events).toMatchObject([good, { id: 'b', repeat: 'weekly' }]);
  expect(events.map(seriesOf)).toEqual(['a', 'b']);
  expect(JSON.parse(device.texts.get(eventList.key) ?? '')).toEqual(events);
  expect(device.texts.get(`${eventList.key}.damaged`)).toBe(JSON.stringify([bad]));
});

/**
 * Falls on seven Mondays, 01-04 to 02-15 with both ends included; the expected days below are
 * variations of these.
 */
const MEETING = normalizeEvent({
  id: 'meeting',
  title: '例会',
  date: '2027-01-04',
  start: '09:00',
  repeat: 'weekly',
  repeatUntil: '2027-02-15',
});

/**
 * The day is where the occurrence stands by then, not where the series first put it: after MOVED,
 * the next change has to name 01-20.
 */
type Change = [on: string, Partial<EventDraft>, Reach];
const FROM_FEBRUARY: Change = ['2027-02-01', { start: '10:00' }, 'later'];
const MOVED: Change = ['2027-01-18', { date: '2027-01-20' }, 'one'];

/** The events after the one that occurs on a day was changed there. */
function changed(events: readonly Event[], [on, change, reach]: Change): Event[] {
  const [found] = occurrencesBetween(events, on, on);
  // MEETING only gives the draft something to copy. If nothing occurs on the day, editedEvents
  // still gets undefined.
  const opened = draftFromEvent(found?.event ?? MEETING, on);
  const edit = { opened, draft: { ...opened, ...change } };
  // A fixed today before the first meeting keeps the outcome independent of the real date.
  return withRecords(events, editedEvents(found?.event, { ...edit, reach, today: '2027-01-01' }));
}

// Each case gives its name, the changes before the backup, those since, what the backup holds
// differently for the event with the id of MEETING (null removes it), and the expected days.
test.each<[string, Change[], Change[], Partial<Event> | null, string]>([
  ['a series cut in two', [], [FROM_FEBRUARY], {}, '01-04 01-11 01-18 01-25 02-01 02-08 02-15'],
  [
    'a part that was cut again, and changed',
    [],
    [
      FROM_FEBRUARY,
      ['2027-01-11', { start: '08:00' }, 'later'],
      ['2027-01-04', { title: '早会' }, 'one'],
    ],
    {},
    '01-04 01-11 01-18 01-25 02-01 02-08 02-15',
  ],
  [
    'a part that the backup holds, cut again',
    [FROM_FEBRUARY],
    [['2027-01-18', { start: '08:00' }, 'later']],
    {},
    '01-04 01-11 01-18 01-25 02-01 02-08 02-15',
  ],
  [
    'a day that was moved twice',
    [],
    [MOVED, ['2027-01-20', { date: '2027-01-21' }, 'one']],
    {},
    '01-04 01-11 01-18 01-25 02-01 02-08 02-15',
  ],
  [
    'a single day that the backup holds',
    [MOVED],
    [],
    {},
    '01-04 01-11 01-20 01-25 02-01 02-08 02-15',
  ],
  // Nothing takes its place.
  [
    'a single day, where the backup leaves it out',
    [],
    [MOVED],
    { exDates: ['2027-01-18'] },
    '01-04 01-11 01-20 01-25 02-01 02-08 02-15',
  ],
  [
    'a part, where the backup ends earlier',
    [],
    [FROM_FEBRUARY],
    { repeatUntil: '2027-01-11' },
    '01-04 01-11',
  ],
  // The series itself has ended before the backup.
  ['an earlier part', [FROM_FEBRUARY], [], null, '01-04 01-11 01-18 01-25'],
  ['a single day that is left', [MOVED], [], null, '01-20'],
  [
    'a part that has become another series',
    [],
    [FROM_FEBRUARY, ['2027-01-04', { repeat: 'daily', repeatUntil: '2027-01-06' }, 'later']],
    {},
    '01-04 01-11 01-18 01-25 02-01 02-08 02-15',
  ],
  [
    'a series moved to Wednesdays, later to another hour, with a day of its own',
    [],
    [
      ['2027-01-18', { date: '2027-01-20' }, 'later'],
      ['2027-02-03', { start: '10:00' }, 'later'],
      ['2027-01-27', { date: '2027-01-28' }, 'one'],
    ],
    {},
    '01-04 01-11 01-18 01-25 02-01 02-08 02-15',
  ],
])(
  'after a restore, %s has its days as in the backup, each once',
  (_, before, since, held, days) => {
    const backup = before.reduce(changed, [MEETING]);
    const stored = since.reduce(changed, backup);
    // After FROM_FEBRUARY that id belongs to the later part, so null takes away February and
    // leaves 01-04 to 01-25.
    const restored = backup.flatMap((event) => {
      if (event.id !== MEETING.id) return event;
      return held ? normalizeEvent({ ...event, ...held }) : [];
    });
    // Without a merge the list is empty, which fails every case, as each expects at least one day.
    const { value } =
      eventList.backup && 'merge' in eventList.backup
        ? eventList.backup.merge(stored, restored)
        : { value: [] };
    const found = occurrencesBetween(value, '2027-01-01', '2027-12-31');
    // Comparing the joined text checks order and number too: "01-18 01-18" would not pass for
    // "01-18".
    expect(found.map(({ date }) => date.slice(5)).join(' ')).toBe(days);
  },
);
