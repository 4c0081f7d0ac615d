/*
 * Checks how events are saved, split, moved, skipped, deleted, imported and exported, using the
 * real records on a store in memory while dialogs and file access are mocks. A typical test opens
 * a form through the app's navigation, takes its draft from the top place, saves it with a reach
 * and compares the list or the occurrences that follow from it. Before each test the store is new,
 * the mocks are reset and the clock is set to the same Monday in October, so expected days can be
 * worked out by hand. Forms have to be opened before their draft is read, since only the top place
 * tells which one is meant.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { placeAt, topPlace } from '@/core/navigation';
import { changeRecord, heldRecord } from '@/core/records';
import { initialState, setApp } from '@/core/state';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { ask, notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/documents/files';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { agendaLater } from '../agenda';
import { type Event, normalizeEvent } from '../event';
import type { EventDraft } from '../eventDraft';
import { type EventEdit, isMoved, type Reach, reachesOf } from '../eventEdit';
import { eventList } from '../eventList';
import { toICS } from '../ical/icalExport';
import { nextOccurrence, type Occurrence, occurrencesBetween } from '../recurrence';
import { openEvent, openNewEvent, openQuickEvent } from '../screens/form/openForm';
import { writtenRecord } from '../sentence/written';
import { exportIcs, importIcs } from './icsFiles';
import { useSavedLast } from './savedLast';
import { deleteEvent, saveEvent, skipOccurrence } from './saving';
import { writeSentence } from './writing';

// Without an answer from the test, these return undefined. A test that expects a question has to
// queue the answer before the save or import that asks.
vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ pickTextFile: vi.fn(), shareTextFile: vi.fn() }));

/**
 * Shared with the tests so that they can read the raw texts, make writes fail or change the store
 * behind the app's back.
 */
let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  // Drops queued answers as well as recorded calls, so an answer that one test didn't use can't
  // reach a question in the next.
  vi.resetAllMocks();
  device = memoryTextStore();
  replaceTextStore(device);
  // Months count from zero, so 9 is October. Weekly series that begin on this day fall on Mondays.
  setApp(initialState(new Date(2025, 9, 6)), true);
});

/**
 * What the app holds in memory; before anything has been loaded or saved this is an empty list.
 */
const events = () => heldRecord(eventList)?.value ?? [];
const titles = () => events().map(({ title }) => title);
/**
 * Reads past the records straight from the store, so comparing it with events() shows that memory
 * and store agree. Properties that are undefined vanish in JSON, and toEqual overlooks that.
 */
const stored = () => JSON.parse(device.texts.get(eventList.key) ?? '[]');

/** What the open form holds, as the user has changed it. */
function edit(changes: Partial<EventDraft>): EventEdit {
  // Holds only while an event form is on top. The opened state is passed on as it was and only the
  // draft is changed; no other field is adjusted, so a test has to move an end date itself where
  // the form would do so.
  const { opened, draft } = topPlace().at as EventEdit;
  return { opened, draft: { ...draft, ...changes } };
}

async function add(title: string): Promise<void> {
  openNewEvent('2025-10-10', 23);
  await saveEvent(edit({ title }));
}

test('an event is saved, changed in its place, skipped once and deleted, and no other is touched', async () => {
  await add('组会');
  await add('交房租');
  const [first] = events();
  if (!first) throw new Error('nothing was saved');
  // Opened at hour 23, the event ends at the last minute of its day rather than at midnight, which
  // would belong to the next.
  expect([first.start, first.end]).toEqual(['23:00', '23:59']);

  openEvent(first.id, '2025-10-10');
  await saveEvent(edit({ title: '组会（改）', repeat: 'daily' }));
  expect(titles()).toEqual(['组会（改）', '交房租']);

  // The later day is skipped first, yet the list comes out sorted. The other event gets no list at
  // all, not even an empty one.
  await skipOccurrence(first.id, '2025-10-12');
  await skipOccurrence(first.id, '2025-10-11');
  expect(events().map(({ exDates }) => exDates)).toEqual([['2025-10-11', '2025-10-12'], undefined]);

  await deleteEvent(first);
  expect(titles()).toEqual(['交房租']);

  openEvent(events()[0]?.id ?? '', '2025-10-10');
  // From the 10th to the 16th a weekly series has one occurrence, since the next would be on the
  // 17th. Skipping that one leaves nothing, so the event itself has to go.
  await saveEvent(edit({ repeat: 'weekly', repeatUntil: '2025-10-16' }));
  await skipOccurrence(events()[0]?.id ?? '', '2025-10-10');
  expect(titles()).toEqual([]);
  expect(stored()).toEqual(events());
});

test('a series goes with all its parts and single days; a single day goes alone', async () => {
  openNewEvent('2025-10-10');
  await saveEvent(edit({ title: '组会', repeat: 'weekly' }));
  const id = events()[0]?.id ?? '';
  await add('合唱');
  const changes: [on: string, Reach, Partial<EventDraft>][] = [
    ['2025-10-24', 'one', { date: '2025-10-25' }],
    ['2025-10-31', 'one', { date: '2025-11-01' }],
    ['2025-11-07', 'later', { start: '20:00' }],
  ];
  for (const [day, reach, change] of changes) {
    openEvent(id, day);
    await saveEvent(edit(change), reach);
  }
  // New parts have ids the test doesn't know, so they are found by title and first day. If none is
  // found nothing happens, and the titles checked afterwards would show it.
  const remove = async (date: string) => {
    const found = events().find((event) => event.title === '组会' && event.date === date);
    if (found) await deleteEvent(found);
  };
  // Five events stand before this: the series, the choir, two moved days and the part from the
  // 7th. A moved day takes none of the others with it.
  await remove('2025-10-25');
  expect(titles()).toEqual(['组会', '合唱', '组会', '组会']);
  // The beginning of the series takes along the day that is left and the part with the later hour,
  // though both are events of their own in the list.
  await remove('2025-10-10');
  expect(titles()).toEqual(['合唱']);
});

test('a part that is moved back over an earlier one takes its place, and a single day stays', async () => {
  openNewEvent('2025-10-10');
  await saveEvent(edit({ title: '吃药', start: '08:00', repeat: 'daily' }));
  const id = events()[0]?.id ?? '';
  // In the third row the part from the 13th begins on the 12th, so its 09:00 replaces the 08:00
  // there. The 12:00 was moved there as a single day and stays through all rows.
  const changes: [on: string, Reach, Partial<EventDraft>, days: string][] = [
    ['10', 'one', { date: '2025-10-12', start: '12:00' }, '11 08:00, 12 08:00, 12 12:00, 13 08:00'],
    ['13', 'later', { start: '09:00' }, '11 08:00, 12 08:00, 12 12:00, 13 09:00'],
    ['13', 'later', { date: '2025-10-12' }, '11 08:00, 12 09:00, 12 12:00, 13 09:00'],
    ['12', 'later', { date: '2025-10-11' }, '11 09:00, 12 09:00, 12 12:00, 13 09:00'],
  ];
  for (const [day, reach, change, days] of changes) {
    // A save for this and later days leaves the id with the later part, not with the beginning.
    // That is why the same id still opens the 13th, and then the 12th, after the split.
    openEvent(id, `2025-10-${day}`);
    await saveEvent(edit(change), reach);
    const found = occurrencesBetween(events(), '2025-10-10', '2025-10-13');
    expect(found.map(({ date, event }) => `${date.slice(8)} ${event.start}`).join(', ')).toBe(days);
  }
  // The last move covers every day the first part had left, so that part is gone: the moved series
  // and the single day remain.
  expect(events()).toHaveLength(2);
});

const DAILY: Partial<EventDraft> = { repeat: 'daily', repeatUntil: '2025-10-09' };
const WEEKLY: Partial<EventDraft> = { repeat: 'weekly' };
/**
 * The 27th is a Monday. Moved to the 24th with all that follow, the later part falls on the 24th
 * and 31st, while the part before ends on the 26th. Moved three days back itself, that one ends on
 * the 23rd, as one case below has it.
 */
const TO_FRIDAY: [on: string, Partial<EventDraft>] = ['27 08:00', { date: '2025-10-24' }];
/**
 * The first two set only a place, each for one day. When the series then moves from the 6th to the
 * 22nd, the 20th lies before its new beginning and keeps its day, while the 27th goes to the
 * Wednesday of its week, the 29th.
 */
const PAUSED: [on: string, Partial<EventDraft>][] = [
  ['20 08:00', { location: '音乐厅' }],
  ['27 08:00', { location: '礼堂' }],
  ['06 08:00', { date: '2025-10-22' }],
];

// A case has its name, the series, the changes in order and the days that must stand in the end. A
// change finds its occurrence by day, hour and place, as written after the changes before it. In
// the first case the 08:00 lessons are drawn out beside the 20:00 ones, and must all survive when
// those begin a day earlier.
test.each<[string, Partial<EventDraft>, [on: string, Partial<EventDraft>][], days: string]>([
  [
    'what was set beside it stays',
    DAILY,
    [
      ['08 08:00', { start: '20:00' }],
      ['06 08:00', DAILY],
      ['08 20:00', { date: '2025-10-07' }],
    ],
    '06 08:00, 07 08:00, 07 20:00, 08 08:00, 08 20:00, 09 08:00, 09 20:00',
  ],
  [
    'later parts keep their days',
    WEEKLY,
    // The form moves the end along.
    [TO_FRIDAY, ['13 08:00', { date: '2025-10-10', start: '09:00', repeatUntil: '2025-10-23' }]],
    '06 08:00, 10 09:00, 17 09:00, 24 08:00, 31 08:00',
  ],
  [
    'none of its own days is lost',
    WEEKLY,
    [TO_FRIDAY, ['13 08:00', { date: '2025-10-17', start: '09:00' }]],
    '06 08:00, 17 09:00, 24 08:00, 24 09:00, 31 08:00',
  ],
  [
    'it may be set beside later parts',
    WEEKLY,
    [TO_FRIDAY, ['13 08:00', { date: '2025-10-10', start: '09:00', repeatUntil: '2025-10-31' }]],
    '06 08:00, 10 09:00, 17 09:00, 24 08:00, 24 09:00, 31 08:00, 31 09:00',
  ],
  [
    'another place stays in its week, and on its day in a pause',
    WEEKLY,
    PAUSED,
    '20 08:00 音乐厅, 22 08:00, 29 08:00 礼堂',
  ],
  [
    'and none is there twice when the pause is taken back',
    WEEKLY,
    [...PAUSED, ['22 08:00', { date: '2025-10-06' }]],
    '06 08:00, 13 08:00, 20 08:00 音乐厅, 27 08:00 礼堂',
  ],
  [
    'what is elsewhere on a day of another series takes none of its days',
    DAILY,
    [
      ['08 08:00', { location: '音乐厅' }],
      // This makes it a series of its own.
      ['08 08:00 音乐厅', DAILY],
      ['09 08:00 音乐厅', { location: '礼堂' }],
      ['07 08:00', { start: '07:00' }],
    ],
    '06 08:00, 07 07:00, 08 08:00 音乐厅, 09 07:00, 09 08:00 礼堂',
  ],
  [
    'who ends it and goes on with it has no lesson twice',
    WEEKLY,
    [
      ['20 08:00', { repeat: 'none' }],
      ['13 08:00', { repeatUntil: '' }],
    ],
    '06 08:00, 13 08:00, 20 08:00, 27 08:00',
  ],
  [
    'nor if it is ended on a day that is over',
    { ...WEEKLY, date: '2025-10-01' },
    [
      ['08 08:00', { location: '音乐厅' }],
      ['01 08:00', { repeat: 'none' }],
      ['01 08:00', { repeatUntil: '' }],
    ],
    '01 08:00, 08 08:00 音乐厅, 15 08:00, 22 08:00, 29 08:00',
  ],
  [
    'nor if the last one was moved before, and back',
    WEEKLY,
    [
      ['20 08:00', { start: '09:00' }],
      ['20 09:00', { repeat: 'none', start: '08:00' }],
      ['13 08:00', { repeatUntil: '' }],
    ],
    '06 08:00, 13 08:00, 20 08:00',
  ],
])('where a part of a series is moved: %s', async (_, series, changes, days) => {
  // Two may stand beside each other.
  vi.mocked(ask).mockImplementation(async ({ harmless = false }) => harmless);
  // Worked out anew at each call, for October alone; an open series is therefore cut off after the
  // 31st in the expected texts.
  const standing = () => occurrencesBetween(events(), '2025-10-01', '2025-10-31');
  const textOf = ({ date, event: { start, location = '' } }: Occurrence) =>
    `${date.slice(8)} ${start} ${location}`.trim();
  openNewEvent('2025-10-06');
  await saveEvent(edit({ title: '练琴', start: '08:00', ...series }));
  for (const [on, change] of changes) {
    // The text must match exactly, place included, because two occurrences may share a day or even
    // an hour.
    const tapped = standing().find((occurrence) => textOf(occurrence) === on);
    openEvent(tapped?.event.id ?? '', tapped?.date ?? '');
    const changed = edit(change);
    const reach = change.location ? 'one' : null;
    // A move is saved for this and later days, a new place for the one day. Changes to the
    // repetition or its end are saved without a reach.
    await saveEvent(changed, isMoved(changed) ? 'later' : reach);
  }
  expect(standing().map(textOf).join(', ')).toBe(days);
});

test('what a day of a series says otherwise stays with it, while it moves and is renamed with the others', async () => {
  openNewEvent('2025-10-10');
  const lessons = { title: '钢琴课', location: '琴房', start: '08:00', repeatUntil: '2025-11-14' };
  await saveEvent(edit({ ...lessons, repeat: 'weekly' }));
  // The days named are those the lesson has by then: the one of the 7th is opened on the 6th,
  // because the third change has moved its part a day back. The lesson of the 31st goes to the
  // 30th with it and keeps its concert hall.
  const changes: [on: string, Reach | null, Partial<EventDraft>][] = [
    ['2025-10-31', 'one', { location: '音乐厅' }],
    ['2025-11-14', 'one', { date: '2025-11-15' }],
    ['2025-10-24', 'later', { date: '2025-10-23', start: '09:00' }],
    ['2025-10-17', 'all', { location: '新琴房' }],
    ['2025-11-06', 'later', { title: '声乐课' }],
    // Nobody is asked about a reminder: it is meant for each lesson at that hour.
    ['2025-10-23', null, { remind: 60 }],
  ];
  const standing = () => occurrencesBetween(events(), '2025-10-10', '2025-11-30');
  for (const [day, reach, change] of changes) {
    // Looked up by day each time, as splits and single days give the lessons different ids.
    openEvent(standing().find(({ date }) => date === day)?.event.id ?? '', day);
    await saveEvent(edit(change), reach);
  }
  // The new room reaches every lesson except the one with a place of its own. The reminder of 60
  // minutes reaches the three at 09:00, but not the single day that is still at 08:00.
  expect(
    standing().map(({ date, event }) =>
      [date.slice(5), event.start, event.location, event.title, event.remind].join(' '),
    ),
  ).toEqual([
    '10-10 08:00 新琴房 钢琴课 15',
    '10-17 08:00 新琴房 钢琴课 15',
    '10-23 09:00 新琴房 钢琴课 60',
    '10-30 09:00 音乐厅 钢琴课 60',
    '11-06 09:00 新琴房 声乐课 60',
    '11-15 08:00 新琴房 声乐课 15',
  ]);
});

// After the answer come the days left by the earlier end, then those after the end is put off
// again. Null saves nothing at first, so the 24th is still there, which false has lost.
test.each([
  // The lesson of the 17th was given up with the day to which it was moved; that of the 31st comes back.
  [true, '10-10', '10-10 10-24 10-31'],
  [false, '10-10 11-01 11-03 11-07 11-14', '10-10 10-24 11-01 11-03 11-07 11-14'],
  [null, '10-10 10-24 11-01 11-03 11-07 11-14', '10-10 10-24 11-01 11-03 11-07 11-14'],
])(
  'a series that gets an earlier end takes its single days along, if the user says so: %s',
  async (yes, days, whenBack) => {
    openNewEvent('2025-10-10');
    await saveEvent(edit({ title: '钢琴课', repeat: 'weekly', repeatUntil: '2025-11-14' }));
    const id = events()[0]?.id ?? '';
    openEvent(id, '2025-10-17');
    await saveEvent(edit({ date: '2025-11-03' }), 'one');
    openEvent(id, '2025-10-31');
    await saveEvent(edit({ date: '2025-11-01' }), 'one');
    openEvent(id, '2025-11-07');
    await saveEvent(edit({ start: '20:00' }), 'later');
    // Neither moving single days nor splitting the series asks anything, so the question checked
    // below comes from the earlier end.
    expect(ask).not.toHaveBeenCalled();
    // The cast lets null through as an answer, which the mock's own type would refuse.
    vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(yes);
    // The part from the 7th of November has kept the first id, so the beginning has to be found by
    // its date.
    const lessons = () => events().find(({ date }) => date === '2025-10-10')?.id ?? '';
    const standing = () =>
      occurrencesBetween(events(), '2025-10-10', '2025-11-30').map(({ date }) => date.slice(5));
    openEvent(lessons(), '2025-10-10');
    // Yes and no both save; only a closed question makes saveEvent return false.
    expect(await saveEvent(edit({ repeatUntil: '2025-10-20' }))).toBe(yes !== null);
    expect(vi.mocked(ask).mock.lastCall?.[0].message).toContain(
      '2025-11-01、2025-11-03、2025-11-07 起',
    );
    expect(standing().join(' ')).toBe(days);
    openEvent(lessons(), '2025-10-10');
    // This is the last day before the later part. The 24th stands again in every case, but the
    // 31st stays away as long as its lesson still stands on the 1st.
    await saveEvent(edit({ repeatUntil: '2025-11-06' }));
    expect(standing().join(' ')).toBe(whenBack);
  },
);

test('a single day in a break stops with its series, if the user says so', async () => {
  openNewEvent('2025-10-10');
  await saveEvent(edit({ title: '钢琴课', repeat: 'weekly', repeatUntil: '2025-11-14' }));
  const id = events()[0]?.id ?? '';
  openEvent(id, '2025-10-24');
  await saveEvent(edit({ note: '带谱子' }), 'one');
  vi.mocked(ask).mockResolvedValueOnce(true);
  openEvent(id, '2025-10-17');
  // The move leaves a break from the 17th until the 7th, with the 24th alone in it because of its
  // note. The question has to name both the new beginning and that day, and after a yes the day is
  // gone.
  await saveEvent(edit({ date: '2025-11-07' }), 'later');
  expect(vi.mocked(ask).mock.lastCall?.[0].message).toMatch(/2025-11-07 .*2025-10-24/);
  const standing = occurrencesBetween(events(), '2025-10-10', '2025-11-30');
  expect(standing.map(({ date }) => date.slice(5)).join(' ')).toBe('10-10 11-07 11-14');
});

test.each([
  [true, '09-09 16, 09-16 16, 09-23 16, 09-23 17, 09-30 16, 09-30 17'],
  [false, '09-09 16, 09-16 16, 09-23 17, 09-30 17'],
  // Closed without an answer, it saves nothing.
  [null, '09-09 16, 09-16 16, 09-23 17, 09-30 17'],
])(
  'lessons that are later by now go on at the old hour, too, if the user says so: %s',
  async (yes, days) => {
    // Queued before the first save, the answer goes to the first question that comes. The two
    // saves before the last must therefore ask nothing.
    vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(yes);
    // Puts the clock on the first lesson, so that none of the September days is over when the
    // changes are made.
    setApp(initialState(new Date(2025, 8, 9)), true);
    openNewEvent('2025-09-09');
    await saveEvent(edit({ title: '钢琴课', repeat: 'weekly', start: '16:00' }));
    openEvent(events()[0]?.id ?? '', '2025-09-23');
    await saveEvent(edit({ start: '17:00' }), 'later');
    // The split has left the 17:00 part in the first place of the list; the second is the earlier
    // one, whose end is now the day before the change.
    openEvent(events()[1]?.id ?? '', '2025-09-16');
    expect(edit({}).draft.repeatUntil).toBe('2025-09-22');
    // Without an end the 16:00 lessons would run on beside those at 17:00. Yes gives both hours on
    // the 23rd and 30th. No and a closed question leave the same days, so the returned value has
    // to tell them apart.
    expect(await saveEvent(edit({ repeatUntil: '' }))).toBe(yes !== null);
    expect(vi.mocked(ask).mock.lastCall?.[0]).toMatchObject({
      message: '从 09-23 起改到了 17:00，16:00 的也继续吗？',
      no: '到 09-22 为止',
    });
    const standing = occurrencesBetween(events(), '2025-09-01', '2025-09-30');
    const textOf = ({ date, event }: Occurrence) => `${date.slice(5)} ${event.start?.slice(0, 2)}`;
    expect(standing.map(textOf).join(', ')).toBe(days);
  },
);

test.each(['2025-12-31', ''] as const)(
  'rent that has another name from June on doesn’t stand twice when the part before ends later: %s',
  async (repeatUntil) => {
    openNewEvent('2025-10-10');
    await saveEvent(edit({ title: '房租', repeat: 'monthly' }));
    openEvent(events()[0]?.id ?? '', '2025-12-10');
    await saveEvent(edit({ title: '房租3200' }), 'later');
    openEvent(events().find(({ title }) => title === '房租')?.id ?? '', '2025-11-10');
    // Both parts fall on the 10th of a month at the same hour and differ only in name. Drawing the
    // first one out would double December and January, so the message names the day from which the
    // later part takes over.
    await saveEvent(edit({ repeatUntil }));
    expect(vi.mocked(notify).mock.lastCall?.[1]).toContain('从 2025-12-10 起');
    const standing = occurrencesBetween(events(), '2025-10-10', '2026-01-31');
    expect(standing.map(({ date }) => date.slice(5)).join(' ')).toBe('10-10 11-10 12-10 01-10');
    // An export of these events would change none of them.
    vi.mocked(pickTextFile).mockResolvedValue(toICS(events(), []));
    // The file holds exactly what the app has just saved, so the import has nothing of the user's
    // own to ask about.
    await importIcs();
    expect(ask).not.toHaveBeenCalled();
  },
);

test.each(['2025-10-10', '2025-10-25'])(
  'a series and one that has grown out of a single day go without each other: %s',
  async (deleted) => {
    openNewEvent('2025-10-10');
    await saveEvent(edit({ title: '钢琴课', repeat: 'weekly' }));
    openEvent(events()[0]?.id ?? '', '2025-10-24');
    await saveEvent(edit({ date: '2025-10-25' }), 'one');
    openEvent(events()[1]?.id ?? '', '2025-10-25');
    // With a repetition the moved day becomes a series of its own, on Saturdays. From then on
    // deleting either leaves the other, unlike a day that was merely moved, which goes with its
    // series.
    await saveEvent(edit({ repeat: 'weekly' }));
    // Worked out before anything is deleted, so the comparison also shows that what remains is
    // unaltered.
    const left = events().filter(({ date }) => date !== deleted);
    for (const event of events()) if (event.date === deleted) await deleteEvent(event);
    expect(events()).toEqual(left);
  },
);

test('an event too far ahead to be seen in the list at first is confirmed when it is put there', async () => {
  await add('组会');
  expect(notify).not.toHaveBeenCalled();
  openNewEvent('2026-09-25');
  await saveEvent(edit({ title: '团圆饭' }));
  expect(notify).toHaveBeenCalledWith('已保存', expect.stringContaining('2026-09-25'));
  const later = agendaLater(events(), '2025-10-06').flatMap(({ occurrences }) => occurrences);
  expect(later.map(({ event }) => event.title)).toEqual(['团圆饭']);
  openEvent(events()[1]?.id ?? '', '2026-09-25');
  // The event keeps its day, so there is nothing new to confirm and the count stays at one.
  await saveEvent(edit({ note: '带月饼' }));
  expect(notify).toHaveBeenCalledOnce();
});

test('the list of events tells of a new one itself; who has scrolled down to move one is told, too', async () => {
  // With the list of events beneath the form, the id in useSavedLast takes the place of the
  // message. Moving an event that was there already still brings the message.
  setApp({ stack: [placeAt('events')] });
  openNewEvent('2026-09-25');
  await saveEvent(edit({ title: '团圆饭' }));
  const [dinner] = events();
  expect(useSavedLast.getState()).toBe(dinner?.id);
  expect(notify).not.toHaveBeenCalled();
  openEvent(dinner?.id ?? '', '2026-09-25');
  await saveEvent(edit({ date: '2026-09-24' }));
  expect(notify).toHaveBeenCalledOnce();
});

test('a save that fails says so and shows nothing; saving again, even twice, makes no twin', async () => {
  const log = vi.spyOn(console, 'error');
  // From here on every write is refused. The save has to return false, tell the user once and
  // leave the list in memory empty; a refused write is not logged as a fault.
  device.failing.writes = true;
  openNewEvent();
  const written = edit({ title: '组会', repeat: 'weekly', date: '2025-10-07' });
  expect(await saveEvent(written)).toBe(false);
  expect(titles()).toEqual([]);
  expect(notify).toHaveBeenCalledOnce();
  expect(log).not.toHaveBeenCalled();

  device.failing.writes = false;
  // Both saves carry the same draft with the same id and run at once, so the second has to find
  // the first one's event instead of adding another.
  await Promise.all([saveEvent(written), saveEvent(written)]);
  expect(titles()).toEqual(['组会']);

  openEvent(events()[0]?.id ?? '', '2025-10-14');
  const moved = edit({ date: '2025-10-15' });
  await saveEvent(moved, 'one');
  // The page has closed before it forgot the form, which is back now.
  const [reach = null] = reachesOf(events()[0] as Event, moved, events(), '2025-10-06');
  // The same form is saved a second time, with the first reach still on offer or none. The lesson
  // of the 14th must stand on the 15th once, and the 21st must stay as it was.
  await saveEvent(moved, reach);
  const standing = occurrencesBetween(events(), '2025-10-01', '2025-10-21');
  expect(standing.map(({ date }) => date.slice(8))).toEqual(['07', '15', '21']);
});

test('a fault of the app itself is logged without what the user has entered, and not put down to the store', async () => {
  // Returns nothing, so the expected fault doesn't clutter the output of the test run.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  openNewEvent();
  // The form lets nobody choose this.
  expect(await saveEvent(edit({ title: '组会', remindMore: ['散会后' as never] }))).toBe(false);
  // The lookahead refuses a text that has the user's entry anywhere in it, and the s flag lets the
  // dot cross line breaks. What is logged must still name editedList, so that the place of the
  // fault can be found.
  expect(log).toHaveBeenCalledExactlyOnceWith(
    expect.any(String),
    expect.stringMatching(/^(?!.*散会后).*editedList/s),
  );
  // The message must not mention storage space, because nothing was wrong with the store.
  expect(notify).toHaveBeenCalledExactlyOnceWith(
    '没有保存成功',
    expect.not.stringContaining('空间'),
  );
});

test('a new series that counts from an earlier year opens on its next day, and keeps its count', async () => {
  const exDates = ['2024-02-09', '2025-01-28', '2026-02-16'];
  // The three days left out are the first three of the series, so the form has to open on the
  // fourth.
  openQuickEvent({ title: '守岁', date: '2024-02-09', repeat: 'lunarYearly', exDates }, 'evt_1');
  expect(edit({}).draft.date).toBe('2027-02-05');
  await saveEvent(edit({ start: '20:00', allDay: false }));
  // Counted from the 29th on which the form opened, 2030 would give the 1st of February. The 2nd
  // shows that the series still counts from its first day, a 30th.
  const comes = (from: string) => nextOccurrence(events()[0], from)?.date;
  // The first of them is a 29th, but the other year has a 30th again.
  expect([comes('2025-10-06'), comes('2030-01-01')]).toEqual(['2027-02-05', '2030-02-02']);
});

test('what another window of the browser has saved meanwhile stays', async () => {
  await add('组会');
  const elsewhere = [...events(), { ...events()[0], id: 'other', title: '交房租' }];
  // Written straight into the store, so the list held in memory knows nothing of the added event.
  // A save that started from memory would wipe it out.
  device.texts.set(eventList.key, JSON.stringify(elsewhere));
  // Each call opens its form and reads the draft before it waits for anything, so the two don't
  // mix up their titles. Their writes overlap, and neither may lose the other's event.
  await Promise.all([add('体检'), add('看牙')]);
  expect(titles()).toEqual(['组会', '交房租', '体检', '看牙']);
});

test('a calendar file adds its events to those that are there, and only once', async () => {
  await add('组会');
  // No list the app would write. If the import so much as rewrote the birthdays, this text would
  // not come back unchanged.
  device.texts.set(anniversaryList.key, '[{"kept":"as it is"}]');
  const file = [
    'BEGIN:VCALENDAR',
    'BEGIN:VEVENT',
    'UID:a',
    'DTSTART;VALUE=DATE:20251101',
    'SUMMARY:体检',
    'END:VEVENT',
    'END:VCALENDAR',
  ].join('\r\n');
  // Stays in force for both imports, unlike an answer that is given once.
  vi.mocked(pickTextFile).mockResolvedValue(file);
  await importIcs();
  await importIcs();
  expect(titles()).toEqual(['组会', '体检']);
  // The second import still counts the event as imported, but also as one that was here. It has no
  // reminder and lies ahead, which gives the second line.
  expect(notify).toHaveBeenLastCalledWith(
    '日程',
    '导入了 1 条日程，其中 1 条原来就有\n其中 1 条没有提醒，点开就能加上',
  );
  expect(device.texts.get(anniversaryList.key)).toBe('[{"kept":"as it is"}]');
});

test.each([eventList, anniversaryList])(
  'no calendar file is made without what the store can’t give: $key',
  async (unread) => {
    await add('组会');
    replaceTextStore({
      ...device,
      // Fails for one key only. Each run thus shows that the list which can be read is not
      // exported alone.
      getItem: (key) =>
        key === unread.key ? Promise.reject(new Error('locked')) : device.getItem(key),
    });
    await exportIcs();
    expect(shareTextFile).not.toHaveBeenCalled();
    // Exactly one message, so loading and exporting must not both report the same failure.
    expect(notify).toHaveBeenCalledExactlyOnceWith('没有导出', expect.any(String));
  },
);

test('a timetable that is imported each month keeps what the user has added to it', async () => {
  // The day is pasted into the date and needs two digits. The UID stays the same in each file,
  // which is how a later one is known to speak of the same timetable.
  const month = (day: number, rule: string, place: string) =>
    vi
      .mocked(pickTextFile)
      .mockResolvedValue(
        [
          'BEGIN:VCALENDAR',
          'BEGIN:VEVENT',
          'UID:maths',
          `DTSTART:202510${day}T080000`,
          `RRULE:FREQ=WEEKLY;BYDAY=${rule}`,
          'SUMMARY:数学',
          `LOCATION:${place}`,
          'END:VEVENT',
          'END:VCALENDAR',
        ].join('\n'),
      );
  // One entry with two weekdays becomes two events: the 14th is a Tuesday, the 16th a Thursday.
  month(14, 'TU,TH', '一教');
  await importIcs();
  const [tuesday, thursday] = events();
  expect([tuesday?.date, thursday?.date]).toEqual(['2025-10-14', '2025-10-16']);
  openEvent(tuesday?.id ?? '', '2025-10-14');
  await saveEvent(edit({ remind: 15, category: 'study', note: '带尺子' }));
  await skipOccurrence(tuesday?.id ?? '', '2025-10-28');

  // This file begins on a Thursday, so its first Tuesday is the 21st. The Tuesday event takes over
  // that day and the new room, but keeps its id, reminder, category, note and skipped day.
  month(16, 'TU,TH', '二教');
  await importIcs();
  const added = { remind: 15, category: 'study', note: '带尺子', exDates: ['2025-10-28'] };
  expect(events()).toMatchObject([
    { ...added, id: tuesday?.id, date: '2025-10-21', location: '二教' },
    { id: thursday?.id, date: '2025-10-16', location: '二教', remind: null },
  ]);
  // Without TH in the rule the Thursday event goes. The empty place does not wipe out the one
  // already known.
  month(21, 'TU', '');
  await importIcs();
  expect(events()).toMatchObject([{ id: tuesday?.id, location: '二教' }]);

  // The line break in the rule adds a line of its own to the entry, which calls it off.
  month(21, 'TU\nSTATUS:CANCELLED', '');
  await importIcs();
  expect(titles()).toEqual([]);
  expect(notify).toHaveBeenLastCalledWith('日程', expect.stringContaining('原有的「数学」'));
});

test.each([
  ['calls it off', 'STATUS:CANCELLED', '要删掉：「组会」', ['体检']],
  ['has another day for it', 'SUMMARY:组会', '要改成文件里的样子：「组会」', ['组会', '体检']],
  [
    'has two days a week for it',
    'SUMMARY:组会\nRRULE:FREQ=WEEKLY;BYDAY=SA,SU',
    '要改成文件里的样子：「组会」',
    ['组会', '体检', '组会'],
  ],
])(
  'a file that %s asks before it touches an event of the user’s own',
  async (_, line, asked, left) => {
    await add('组会');
    const [own] = events();
    const entry = (uid: string, ...lines: string[]) => [
      'BEGIN:VEVENT',
      `UID:${uid}`,
      'DTSTART:20251101T080000',
      ...lines,
      'END:VEVENT',
    ];
    // The UID carries the id of the user's own event, so this entry is about that one. The second
    // entry has nothing to do with it and must come in whatever the answer is.
    const file = [...entry(`${own?.id}@lanshu`, line), ...entry('a', 'SUMMARY:体检')].join('\n');
    vi.mocked(pickTextFile).mockResolvedValue(file);

    // A no protects the user's own event but doesn't stop the import, so the other one is there
    // afterwards.
    vi.mocked(ask).mockResolvedValueOnce(false);
    await importIcs();
    expect(vi.mocked(ask).mock.lastCall?.[0].message).toContain(asked);
    expect(events()).toMatchObject([own ?? {}, { title: '体检' }]);

    vi.mocked(ask).mockResolvedValueOnce(true);
    await importIcs();
    expect(titles()).toEqual(left);
    // Holds in the cancelled case as well: there the first event left is the other one from the
    // file, on the same day.
    expect(events()[0]?.date).toBe('2025-11-01');
  },
);

test.each(['evt_a', 'ics_a'])(
  'an export that is imported again asks before it takes back what was changed since: %s',
  async (id) => {
    const old = normalizeEvent({ id, title: '组会', date: '2025-10-10' });
    // The text is made now, before the changes below, so it keeps the old state of the event.
    vi.mocked(pickTextFile).mockResolvedValue(toICS([old], []));
    await changeRecord(eventList, () => [old]);
    await importIcs();
    expect(ask).not.toHaveBeenCalled();

    // One event has a new title, the other an id that extends the first one's. Both count as
    // belonging to the exported entry: after a no they stay exactly as they are, after a yes only
    // the old event is left.
    const since = [
      { ...old, title: '组会（改）' },
      { ...old, id: `${id}_TH` },
    ];
    await changeRecord(eventList, () => since);
    vi.mocked(ask).mockResolvedValueOnce(false);
    await importIcs();
    expect(events()).toEqual(since);
    vi.mocked(ask).mockResolvedValueOnce(true);
    await importIcs();
    expect(events()).toEqual([old]);
  },
);

test('a sentence that is no event becomes the title of a new one', () => {
  // The day can't be read, so the draft falls back to today, and the flag tells the form that the
  // day is not known.
  openQuickEvent({ title: '每周一、三、五跑步', date: 'nonsense' }, 'evt_1', true);
  expect(topPlace()).toMatchObject({
    screen: 'eventForm',
    at: {
      draft: { id: 'evt_1', title: '每周一、三、五跑步', date: '2025-10-06' },
      dayUnknown: true,
    },
  });
});

test('a sentence stays in its box until the event that was made of it is saved', async () => {
  writeSentence('明天看牙医');
  const written = () => heldRecord(writtenRecord)?.value;
  // writeSentence is not awaited, so the record may take a moment to hold the text.
  await vi.waitFor(() => expect(written()?.text).toBe('明天看牙医'));
  await add('组会');
  expect(written()?.text).toBe('明天看牙医');

  // The event gets the id of the written sentence, which links the two. The event added before has
  // another id and so leaves the sentence in its box.
  openQuickEvent({ title: '看牙医', date: '2025-10-07', remind: 7 }, written()?.id ?? '');
  await saveEvent(edit({}));
  // The sentence may be cleared only after the save has resolved, hence the waiting.
  await vi.waitFor(() => expect(written()).toBeNull());
  expect(events()).toMatchObject([{ title: '组会' }, { title: '看牙医', remind: 7 }]);
});
