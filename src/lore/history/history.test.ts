/*
 * Runs the history against a text store in memory: keeping, removing, clearing, mending what is
 * loaded, and finding the readings that go with a deleted birthday. `startWith` plants raw records
 * on a new device and resets the app's state; `stored` reads the device's text back, so the tests
 * see what was written and not what is held in memory. The clock starts at the time of `SAVED`
 * before each test, because merging and order depend on it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { heldRecord, loadRecord } from '@/core/records';
import { initialState, setApp } from '@/core/state';
import { deleteAnniversary } from '@/daily/birthdays/actions/saving';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { ask, notify } from '@/platform/dialog';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { clearHistory, removeHistory } from './actions/deleting';
import { saveRecord } from './actions/saveRecord';
import { readingsOf } from './heldBirths';
import { historyList, MAX_RECORDS } from './historyList';
import { type HeldBirth, historyKind } from './kinds';
import { isRecordOf } from './makeRecord';
import { momentOf } from './payload';
import './screens/screen';
import type { HistoryRecord, Reading } from './record';

// Vitest hoists this above the imports, so the code under test gets the mocks too. A bare `ask`
// gives undefined, which counts as a no.
vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));

historyKind({
  key: 'xlr',
  label: { zh: '小六壬', en: 'Xiao Liu Ren' },
  check: momentOf,
  screen: { key: 'divination' },
});

historyKind({
  key: 'bone',
  label: { zh: '称骨', en: 'Bone weight' },
  // Lets any payload through as it is, so that tests can vary the birth freely.
  check: (payload) => payload,
  // The payload itself is the one birth that such a reading holds.
  births: (payload: HeldBirth) => [payload],
  screen: { key: 'classics' },
});

const READING: Reading = {
  kind: 'xlr',
  title: '小六壬 · 空亡 凶',
  subtitle: '',
  payload: { time: '09:00', date: '2025-01-01' },
};

/**
 * What `READING` becomes when it is saved at exactly this time, id included.
 */
const SAVED: HistoryRecord = {
  id: 'xlr-m5d6x0g0-1ew3z7a',
  createdAt: '2025-01-01T01:00:00.000Z',
  ...READING,
};

let device: ReturnType<typeof memoryTextStore>;

/**
 * Nothing is checked on the way in, so damaged records can be planted as well.
 */
function startWith(records: readonly object[]): void {
  device = memoryTextStore({ [historyList.key]: JSON.stringify(records) });
  replaceTextStore(device);
  setApp(initialState(), true);
}

/**
 * A text that has been removed reads as an empty list.
 */
const stored = (): HistoryRecord[] => JSON.parse(device.texts.get(historyList.key) ?? '[]');

beforeEach(() => {
  vi.clearAllMocks();
  // Only `Date` is faked; real timers go on, so that awaited work isn't held up.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(SAVED.createdAt) });
  startWith([]);
});
afterEach(() => void vi.useRealTimers());

test('a reading is kept with what it was made from; within a minute it is the same one, unless it answers another question', async () => {
  expect(await saveRecord(READING)).not.toBeNull();
  expect(stored()).toEqual([SAVED]);
  // Repeated after 59.998 seconds, the reading joins the first record; with a question it gets its
  // own a millisecond later; at 60 seconds the bare reading is new again. That makes 1, 2 and 3
  // records.
  for (const [seconds, question, count] of [
    [59.998, undefined, 1],
    [59.999, '能找到吗', 2],
    [60, undefined, 3],
  ] as const) {
    // Counted from the first save, not from the round before.
    vi.setSystemTime(Date.parse(SAVED.createdAt) + seconds * 1000);
    expect(await saveRecord({ ...READING, question })).not.toBeNull();
    expect(stored()).toHaveLength(count);
  }
  expect(stored().map(({ question }) => question)).toEqual([undefined, '能找到吗', undefined]);
  // Another reading may well come to the same result.
  const payload = { ...READING.payload, time: '09:01' };
  expect(await saveRecord({ ...READING, payload })).not.toBeNull();
  expect(stored()).toHaveLength(4);
});

test('only what is in the history counts as kept', async () => {
  // `noon` isn't a time of the form 09:00, so the check of the kind refuses it.
  const payload = { date: '2025-01-01', time: 'noon' };
  expect(await saveRecord({ ...READING, payload })).toBeNull();

  // One minute apart, with minutes past 59 running over into the next hours. All lie in 2026, so a
  // reading made in 2025 is the oldest and finds no room in the full list.
  const later = (index: number) => new Date(Date.UTC(2026, 0, 1, 0, index)).toISOString();
  const full = Array.from({ length: MAX_RECORDS }, (_, index) => ({
    ...SAVED,
    id: `r${index}`,
    createdAt: later(index),
  }));
  startWith(full);
  expect(await saveRecord(READING)).toBeNull();
  expect(stored()).toHaveLength(MAX_RECORDS);
});

test('a store that fails loses nothing, and the user is told of what they asked for', async () => {
  startWith([SAVED]);
  vi.mocked(ask).mockResolvedValue(true);
  // Long past the minute, so that the reading would be a new record and can't simply join `SAVED`.
  vi.setSystemTime('2025-03-01');
  for (const way of ['reads', 'writes'] as const) {
    device.failing[way] = true;
    expect(await saveRecord(READING)).toBeNull();
    // Saving reports a failure only by its null; telling the user is left to the caller.
    expect(notify).not.toHaveBeenCalled();
    await removeHistory(SAVED.id);
    await clearHistory();
    // Once for the removal and once for the clearing.
    expect(notify).toHaveBeenCalledTimes(2);
    vi.mocked(notify).mockClear();
    // Ends this kind of failure, so that each round fails in one way only.
    device.failing[way] = false;
    expect(stored()).toEqual([SAVED]);
  }
});

test('clearing leaves nothing on the device, not even what could not be read', async () => {
  startWith([SAVED, { ...SAVED, kind: 'tarot' }]);
  vi.mocked(ask).mockResolvedValue(true);
  await removeHistory(SAVED.id);
  // There was one text at the start and now there are two: rewriting a list that couldn't be read
  // in full leaves something beside it, which clearing must remove as well.
  expect(device.texts.size).toBe(2);
  await clearHistory();
  expect(device.texts.size).toBe(0);
  expect(heldRecord(historyList)).toEqual({ value: [], trouble: null });
});

test('what is stored is shown as far as it can be a record, the latest first', async () => {
  const lot = { ...SAVED, id: 'lot', kind: 'lot', payload: { set: 'jiangdong', number: 12 } };
  // 30 February has the form of a date, and that is enough to be kept; `2025-1-1` below hasn't and
  // is dropped.
  const lunar = { ...SAVED, id: 'lunar', payload: { date: '1990-02-30', time: '09:00' } };
  startWith([
    { ...lot, createdAt: '2025-01-01T08:30:00+08:00' },
    lunar,
    { ...SAVED, title: undefined, subtitle: null, question: ' ', other: 1 },
    { ...SAVED, kind: 'tarot' },
    { ...SAVED, id: '' },
    { ...SAVED, createdAt: 'yesterday' },
    { ...SAVED, payload: null },
    { ...SAVED, payload: { date: '2025-1-1', time: '09:00' } },
  ]);
  // Three of the eight remain. An absent title becomes the label of the kind, and the blank
  // question and the unknown field are gone. 08:30 at +08:00 is 00:30 UTC, so `lot` moves from
  // first to last.
  expect(await historyList.load()).toEqual([
    lunar,
    { ...SAVED, title: '小六壬', subtitle: '' },
    { ...lot, createdAt: '2025-01-01T00:30:00.000Z' },
  ]);
  // Dropping entries isn't silent: the list reports it.
  expect(historyList.trouble()).toBe('damaged');
});

test.each([
  [SAVED, true],
  [{ ...SAVED, title: { en: 'Void' } }, false],
  [{ ...SAVED, payload: { ...SAVED.payload, method: 'dice' } }, false],
])('a tool is opened at a record only if that needs no mending: %o', (record, opens) => {
  // The bare `SAVED` passes. A title that isn't text, or a payload with one key too many, is
  // refused and not mended.
  expect(isRecordOf('xlr')(record)).toBe(opens);
});

/**
 * The day and month are lunar, in a leap month, so a match has to compare the calendar and the
 * leap month too.
 */
const MOTHER = normalizeAnniversary({
  id: 'mother',
  name: '妈妈',
  kind: 'birthday',
  calendar: 'lunar',
  month: 4,
  day: 8,
  leapMonth: true,
  startYear: 1963,
  birthTime: '05:20',
  hourKnown: true,
});

/**
 * By default the birth of `MOTHER`, without a name; `changes` replaces single fields.
 */
const reading = (id: string, changes: object = {}): HistoryRecord => ({
  ...SAVED,
  id,
  kind: 'bone',
  payload: { date: '1963-04-08', time: '05:20', calendar: 'lunar', leapMonth: true, ...changes },
});

test.each([
  [true, 3],
  // Without its hour, the birthday may belong to any reading of its day.
  [false, 4],
])("with a birthday (hour known: %s) go %i readings, not a twin's", async (hourKnown, count) => {
  // The order matters: those that go come first, so `slice(count)` gives those that stay. With a
  // known hour the first three go, the third because it has no hour of its own to differ in.
  // Without one, `other hour` goes too.
  const readings = [
    reading('named', { name: '妈妈' }),
    reading('typed'),
    reading('without the hour', { time: '12:00', hourKnown: false }),
    reading('other hour', { time: '17:20' }),
    reading('twin', { name: '姨妈' }),
    reading('other day', { date: '1963-04-09' }),
    SAVED,
  ];
  startWith(readings);
  const mother = normalizeAnniversary({ ...MOTHER, hourKnown });
  // Same birth, other name: this is what spares the reading named 姨妈.
  const both = [mother, { ...mother, id: 'aunt', name: '姨妈' }];
  device.texts.set(anniversaryList.key, JSON.stringify(both));
  // Loaded beforehand, so that the deletion starts from both birthdays.
  await loadRecord(anniversaryList);
  vi.mocked(ask).mockResolvedValueOnce(true);
  await deleteAnniversary('mother');
  expect(ask).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: expect.stringContaining(`${count}`) }),
  );
  // Sorted, since only which records remain is of interest, not their order.
  const ids = (records: readonly { id: string }[]) => records.map(({ id }) => id).sort();
  expect(ids(stored())).toEqual(ids(readings.slice(count)));
});

test.each([
  [[], '妈妈', true],
  [[], '姨妈', false],
  // Whose birth may have been corrected, too.
  [[{ ...MOTHER, startYear: 1990 }], '妈妈', false],
  // Who may have had that name.
  [[{ ...MOTHER, name: '老妈', day: 9 }], '妈妈', false],
  [[], '妈妈', false, '2025-01-02T00:00:00.000Z'],
])(
  'beside %o, a reading of an earlier birth of %s goes with 妈妈: %s',
  (others, name, goes, createdAt = '') => {
    // A day later than the birth of `MOTHER`, so it can't match as a copy, only as an earlier
    // version under the same name.
    const early = reading('early', { name, date: '1963-04-09' });
    // An empty `createdAt` sorts before every timestamp, so the reading counts as made after the
    // birthday was saved. In the last case the birthday is a day younger than the reading, which
    // therefore can't have come from it.
    const found = readingsOf({ ...MOTHER, createdAt }, [early], others);
    expect(found).toEqual(goes ? [early] : []);
  },
);
