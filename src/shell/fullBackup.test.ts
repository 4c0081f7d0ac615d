/*
 * Takes full backups through export and import, with the real records and state but a store in
 * memory. Dialogs, file picker and share sheet are mocks, so a test decides what the user answers
 * and which file is picked. startOn sets up a device, restore feeds a file to the import, and
 * stored and said read back what was written and what the user was told. The fixtures are compared
 * whole, so a field that gets lost on the way fails a test.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, test, vi } from 'vitest';
import { addDays } from '@/base/dates';
import { defaultSettings, type Settings, settingsRecord } from '@/core/settings';
import { app, initialState, setApp } from '@/core/state';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { FULL_EVENT } from '@/daily/events/testEvent';
import { LIST_MAX, type Notes } from '@/daily/notes/notes';
import { notesRecord } from '@/daily/notes/notesRecord';
import { exportFullBackup } from '@/daily/sharing/backup/actions/exportBackup';
import { importFullBackup } from '@/daily/sharing/backup/actions/importBackup';
import { historyList, MAX_RECORDS } from '@/lore/history/historyList';
import type { HistoryRecord } from '@/lore/history/record';
import { ask, notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/documents/files';
import { allRecords, storedRecord } from '@/platform/storage/storedRecord';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import './declarations';

/**
 * Calls of vi.mock are moved above the imports, so the object that a factory reads has to be
 * created up there too.
 */
const platform = vi.hoisted(() => ({ isPhone: false }));
vi.mock('@/platform/isPhone', () => ({
  // A getter, so that each read sees the flag as the running test has set it. A plain value would
  // stay at what it was when the module was loaded.
  get isPhone() {
    return platform.isPhone;
  },
}));
vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ pickTextFile: vi.fn(), shareTextFile: vi.fn() }));

const CREATED = '2025-01-31T08:05:09.123Z';

const MOTHER: Anniversary = {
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
  gender: 'female',
  placeName: '纽约',
  longitude: -74.01,
  utcOffset: -5,
  remind: true,
  remindDaysBefore: 3,
  milestones: true,
  createdAt: CREATED,
};

const NOTES: Notes = {
  todos: [
    {
      id: 'rent',
      title: '交房租',
      due: '2025-10-31',
      time: '09:00',
      repeat: 'monthly',
      anchor: '2025-08-31',
      doneCount: 2,
      lastDone: '2025-09-30',
      list: 'home',
      priority: 3,
      done: true,
      doneAt: CREATED,
      createdAt: CREATED,
    },
  ],
  memos: [
    { id: 'memo', date: '2025-10-06', text: '桂花开了\n', createdAt: CREATED, updatedAt: CREATED },
  ],
  habits: [
    { id: 'run', name: '跑步', createdAt: CREATED, checks: ['2025-10-05'], remindAt: '21:00' },
  ],
  lists: [{ id: 'home', name: '家里' }],
};

/**
 * Required asks for the optional fields too, so a field added to the type doesn't compile here
 * until it takes part in the round trip.
 */
const READING: Required<HistoryRecord> = {
  id: 'bone-m6l0k1y3-1x2y3z',
  // No tool may have declared it yet.
  kind: 'bone',
  createdAt: CREATED,
  title: '称骨 · 妈妈 · 四两七钱',
  subtitle: '农历 1963-02-30 05:20',
  payload: { date: '1963-02-30', time: '05:20', calendar: 'lunar', leapMonth: false },
  question: '外婆说的准不准',
  matter: 'general',
};

/** What a new tool may store. */
const DREAMS = storedRecord<Record<string, string>>({
  key: 'lanshu.dreams.v1',
  empty: () => ({}),
  // A bare cast: this record takes whatever the file holds, without checking it.
  restore: (json) => json as Record<string, string>,
  backup: {
    name: 'dreams',
    title: { zh: '梦', en: 'dreams' },
    // The backup wins where both have a key: stored {a: 1} and restored {a: 2, b: 3} give {a: 2,
    // b: 3}. A second restore therefore changes nothing.
    merge: (stored, restored) => ({ value: { ...stored, ...restored } }),
  },
});

/** What belongs to a device, or tells of its backups. */
const DEVICE = {
  script: 'hant',
  lastScreen: 'me',
  accent: 'qingci',
  showSystemEvents: true,
  syncToSystem: true,
  appLock: true,
  backupRemind: false,
  lastBackupAt: null,
  firstLaunchAt: CREATED,
  backupSnoozeUntil: CREATED,
} satisfies Partial<Settings>;

/**
 * The type asks for each required setting that DEVICE doesn't name, so a new one has to be put on
 * one side or the other before this compiles. The value of selfId is the id of MOTHER.
 */
const CARRIED: Omit<Settings, keyof typeof DEVICE> = {
  lang: 'en',
  placeName: '乌鲁木齐',
  longitude: 87.62,
  utcOffset: 6,
  dstAdjust: false,
  showAlmanac: false,
  scheme: 'dark',
  calendarView: 'week',
  weekStart: 1,
  showWeekNumbers: true,
  selfId: 'mother',
  dailyBrief: true,
  fontScale: 1.3,
  showFaith: true,
  zhaiKind: 'six',
  festivalAlerts: {
    on: true,
    festivals: false,
    workdays: false,
    international: true,
    jieqi: true,
    zhai: 'guanyin',
    buddhist: true,
    taoist: true,
    timing: 'morning',
  },
  countdownPins: ['meeting', 'mother'],
};

/**
 * The store of the running test. startOn puts a new one in its place, so a spy or a failure set on
 * it lasts only until the next startOn.
 */
let device: ReturnType<typeof memoryTextStore>;

/** Starts the app on a device where these records are stored. */
function startOn(records: Record<string, unknown> = {}, settings = defaultSettings()): void {
  const texts = Object.entries(records).map(([key, value]) => [key, JSON.stringify(value)]);
  device = memoryTextStore(Object.fromEntries(texts));
  replaceTextStore(device);
  // The settings go into the state only, not into the store; a test that needs them stored has to
  // write them itself. Months count from 0, so this is 6 October 2025.
  setApp({ ...initialState(new Date(2025, 9, 6)), settings }, true);
}

/** What lies under a key, with the lists that lie apart from it. */
function stored(key: string) {
  // A key that was never written gives null.
  const json = JSON.parse(device.texts.get(key) ?? 'null');
  // A list of the record "k" may lie under "k.habits"; cutting off the key and the dot leaves
  // "habits" as its field name.
  const apart = [...device.texts].filter(([each]) => each.startsWith(`${key}.`));
  // A record without such lists goes back as it is. Spreading it below would turn a stored array
  // into an object with the keys 0, 1 and so on.
  if (apart.length === 0) return json;
  const lists = apart.map(([each, text]) => [each.slice(key.length + 1), JSON.parse(text)]);
  return { ...json, ...Object.fromEntries(lists) };
}
/**
 * The second argument of the last notice, or undefined when there was none.
 */
const said = () => vi.mocked(notify).mock.lastCall?.[1];

async function restore(file: unknown): Promise<void> {
  // Text goes in untouched, so that a test can also pass a file that isn't JSON.
  const text = typeof file === 'string' ? file : JSON.stringify(file);
  vi.mocked(pickTextFile).mockResolvedValue(text);
  await importFullBackup();
}

// By default the share succeeds and each question is answered with yes. Tests that need another
// answer set it for one call, after which these defaults hold again.
beforeEach(() => {
  vi.clearAllMocks();
  platform.isPhone = false;
  vi.mocked(shareTextFile).mockResolvedValue(true);
  vi.mocked(ask).mockResolvedValue(true);
  startOn();
});

test('everything that was entered comes back on an empty device, and only once', async () => {
  const records = {
    [anniversaryList.key]: [MOTHER],
    [eventList.key]: [FULL_EVENT],
    [historyList.key]: [READING],
    [notesRecord.key]: NOTES,
    [DREAMS.key]: { '2025-10-06': '在飞' },
  };
  // The settings of DEVICE are set here and must not arrive: after the restore the state is
  // expected to hold the defaults with CARRIED alone on top.
  startOn(records, { ...CARRIED, ...DEVICE });
  await exportFullBackup();
  const [file] = vi.mocked(shareTextFile).mock.lastCall ?? [];
  // The names of later records follow.
  expect(Object.keys(JSON.parse(file?.text ?? '')).slice(0, 8)).toEqual([
    'app',
    'version',
    'exportedAt',
    'anniversaries',
    'events',
    'history',
    'settings',
    'notes',
  ]);

  // Until the settings are written, stored gives null and the read of lastBackupAt throws, which
  // makes waitFor try again. The write is thus over before startOn swaps the device.
  await vi.waitFor(() => expect(stored(settingsRecord.key).lastBackupAt).toBeTruthy());
  startOn();
  // The second round meets its own entries and must neither double nor change them.
  for (const _ of ['once', 'twice']) {
    await restore(file?.text);
    expect(said()).toBe('Import complete.');
    for (const [key, record] of Object.entries(records)) expect(stored(key)).toEqual(record);
    expect(app().settings).toEqual({ ...defaultSettings(), ...CARRIED });
    // Only a part is compared, because the stored settings hold those of the device as well.
    expect(stored(settingsRecord.key)).toMatchObject(CARRIED);
  }
});

test('what is there already stays, and what the backup has too is replaced in its place', async () => {
  const father = { ...MOTHER, id: 'father', name: '爸爸' };
  startOn({ [anniversaryList.key]: [{ ...MOTHER, name: '母亲' }, father] });
  // The file lists the new entry first, yet "mother" keeps her first place and takes the backup's
  // name, "father" stays, and "new" goes to the end.
  await restore({ app: 'lanshu', version: 2, anniversaries: [{ ...MOTHER, id: 'new' }, MOTHER] });
  expect(stored(anniversaryList.key).map(({ id, name }: Anniversary) => [id, name])).toEqual([
    ['mother', '妈妈'],
    ['father', '爸爸'],
    ['new', '妈妈'],
  ]);
});

test('an old backup says how old it is, and takes back no habit and no day of one', async () => {
  const [run] = NOTES.habits;
  // The device and the backup each have days that the other lacks, and the habit was renamed on
  // the device. The merge keeps the days of both, sorted, but takes the name from the backup.
  const now = { ...run, name: '晨跑', checks: ['2025-10-04', '2025-10-06'] };
  const since = { ...run, id: 'read', name: '看书' };
  startOn({ [notesRecord.key]: { ...NOTES, habits: [now, since] } });
  // Noon keeps the date at 5 October both in local time and in UTC for offsets of up to eleven
  // hours.
  const exportedAt = new Date(2025, 9, 5, 12).toISOString();
  const file = { app: 'lanshu', version: 2, exportedAt, notes: NOTES };
  // Only the first question gets a no: the import then has to end without a change and without a
  // notice. The second restore falls back to the default yes.
  vi.mocked(ask).mockResolvedValueOnce(false);
  await restore(file);
  expect(vi.mocked(ask).mock.lastCall?.[0].message).toContain('2025-10-05');
  expect(stored(notesRecord.key).habits).toEqual([now, since]);
  expect(notify).not.toHaveBeenCalled();

  await restore(file);
  const checks = ['2025-10-04', '2025-10-05', '2025-10-06'];
  expect(stored(notesRecord.key).habits).toEqual([{ ...run, checks }, since]);
});

test('a restore is stored in one go, so that none is left half done', async () => {
  const multiSet = vi.spyOn(device, 'multiSet');
  await restore({ ...WHOLE, events: [FULL_EVENT], notes: NOTES });
  // The outer list proves that there was one write. arrayContaining lets it hold further keys, in
  // any order.
  expect(multiSet.mock.calls.map(([texts]) => texts.map(([key]) => key))).toEqual([
    expect.arrayContaining(
      [anniversaryList, eventList, notesRecord, settingsRecord].map(({ key }) => key),
    ),
  ]);
});

test('a full device keeps all that it has, takes the newest of the backup, and says what is left out', async () => {
  // Newest first, as the hour falls while the index grows: readings(2025, 3) lie at 03:00, 02:00
  // and 01:00 on 1 January. Hours above 23 run on into the following days.
  const readings = (year: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({
      ...READING,
      id: `${year}-${index}`,
      createdAt: new Date(Date.UTC(year, 0, 1, count - index)).toISOString(),
    }));
  const lists = (name: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ id: `${name}${index}`, name }));
  // This leaves one free place, as does the list count below. Of three readings two are left out,
  // and of four lists three.
  const there = readings(2024, MAX_RECORDS - 1);
  startOn({
    [historyList.key]: there,
    [notesRecord.key]: { ...NOTES, lists: lists('家', LIST_MAX - 1) },
  });
  const todo = { ...NOTES.todos[0], id: 'other', list: '远0' };
  await restore({
    app: 'lanshu',
    version: 2,
    history: readings(2025, 3),
    notes: { todos: [todo], lists: lists('远', 4) },
  });
  // Of the readings the first is taken, since it is the newest; of the lists it is the last, "远3".
  expect(stored(historyList.key)).toEqual([...readings(2025, 3).slice(0, 1), ...there]);
  expect(stored(notesRecord.key)).toMatchObject({
    todos: [{}, { id: 'other', list: null }],
    lists: [...lists('家', LIST_MAX - 1), { id: '远3' }],
  });
  expect(said()).toMatch(/3 个清单.*2 条记录/);
});

test('a backup says that it brings settings, and takes away none that it doesn’t have', async () => {
  // CARRIED has English, but the messages checked below are Chinese.
  const there = { ...defaultSettings(), ...CARRIED, lang: 'zh' } as const;
  startOn({}, there);
  device.texts.set(settingsRecord.key, JSON.stringify(there));
  // 0 and false are choices like others and have to replace what is there. The null, the empty
  // text and the empty list of the next line choose nothing and must leave the device's values
  // alone.
  const held = { weekStart: 0, showAlmanac: true, dstAdjust: false };
  const unchosen = { selfId: null, placeName: '', countdownPins: [] };
  await restore({ app: 'lanshu', version: 2, settings: { ...held, ...unchosen } });
  expect(vi.mocked(ask).mock.lastCall?.[0].message).toContain('字号、每周起始');
  expect(app().settings).toEqual({ ...there, ...held });

  // The birthday in WHOLE still gives the import something to ask about, but a lone null must not
  // be announced as settings.
  await restore({ ...WHOLE, settings: { selfId: null } });
  expect(vi.mocked(ask).mock.lastCall?.[0].message).not.toContain('设置');
});

test('thousands of entries with one id, and of readings from one moment, take no time', async () => {
  // No time is measured here: a slow merge fails by the runner's own timeout. The events share an
  // id and must all stay; the readings share a moment but differ in id and date, and are cut to
  // MAX_RECORDS.
  const many = Array.from({ length: 8000 }, (_, place) => place);
  await restore({
    app: 'lanshu',
    version: 2,
    events: many.map((place) => ({ ...FULL_EVENT, title: `${place}` })),
    history: many.map((place) => ({
      ...READING,
      id: `${place}`,
      payload: { ...READING.payload, calendar: 'solar', date: addDays('1963-01-01', place) },
    })),
  });
  expect(stored(eventList.key)).toHaveLength(8000);
  expect(stored(historyList.key)).toHaveLength(MAX_RECORDS);
});

test.each([
  ['a list', [MOTHER]],
  ['the first version', { app: 'lanshu', version: 1, anniversaries: [MOTHER] }],
])('birthdays are read from %s, too', async (_, file) => {
  await restore(file);
  expect(stored(anniversaryList.key)).toEqual([MOTHER]);
});

/**
 * nested(3) gives [[[]]].
 */
const nested = (levels: number) => JSON.parse('['.repeat(levels) + ']'.repeat(levels));

/**
 * A small but complete backup that the tests vary field by field. Tests further up can use it too,
 * because their bodies run after the whole module has been loaded.
 */
const WHOLE = { app: 'lanshu', version: 2, anniversaries: [MOTHER], settings: { lang: 'en' } };

// Neither the text that is cut off nor the calendar file parses as JSON, yet each needs its own
// message: the one was a backup, the other never was.
test.each([
  ['cut off', JSON.stringify(WHOLE).slice(0, -9), '不完整'],
  ['nested too deep', { ...WHOLE, anniversaries: [{ ...MOTHER, photo: nested(500) }] }, '不完整'],
  ['no backup at all', 'BEGIN:VCALENDAR', '格式不正确'],
  ['from another app', { ...WHOLE, app: 'other' }, '格式不正确'],
  ['from a later version', { ...WHOLE, version: 3 }, '更新版本'],
  ['empty', { ...WHOLE, anniversaries: [], settings: null }, '没有可以恢复的内容'],
])('a file that is %s changes nothing and says so', async (_, file, message) => {
  await restore(file);
  expect(said()).toContain(message);
  // The store was empty at the start, so a single write would show here.
  expect(device.texts.size).toBe(0);
  expect(app().settings).toEqual(defaultSettings());
});

test('what can’t be read or saved is told, and the rest is restored', async () => {
  startOn({}, { ...defaultSettings(), longitude: 87.62 });
  const { multiSet } = device;
  // Any write that includes the events fails, and so does one of all records together. The others
  // can only arrive if they are then written without the events.
  device.multiSet = async (texts) => {
    if (texts.some(([key]) => key === eventList.key)) throw new Error('full');
    await multiSet(texts);
  };
  await restore({
    app: 'lanshu',
    version: 2,
    anniversaries: [MOTHER, { name: '?' }],
    events: [FULL_EVENT],
    notes: { ...NOTES, memos: [{}] },
    settings: { longitude: 1e300 },
  });
  // The three entries are the birthday with nothing but a name, the empty memo and the longitude
  // of 1e300. The longitude has to stay at 87.62 and not fall back to its default.
  expect(said()).toMatch(/已恢复：生日与纪念日、待办、记事与打卡。\n没能保存：日程。.*\n有 3 条/);
  expect(stored(anniversaryList.key)).toEqual([MOTHER]);
  expect(stored(notesRecord.key)).toEqual({ ...NOTES, memos: [] });
  expect(app().settings.longitude).toBe(87.62);
});

test('only a file that was handed out counts as a backup', async () => {
  const asked = { backupSnoozeUntil: CREATED };
  startOn({}, { ...defaultSettings(), ...asked });
  vi.mocked(shareTextFile).mockResolvedValueOnce(false);
  await exportFullBackup();
  vi.mocked(shareTextFile).mockRejectedValueOnce(new Error('no share sheet'));
  await exportFullBackup();
  // Without its records the export has to stop before the share sheet. That is why three tries
  // make only two shares.
  device.failing.reads = true;
  await exportFullBackup();
  expect(shareTextFile).toHaveBeenCalledTimes(2);
  expect(notify).toHaveBeenCalledTimes(2);
  expect(app().settings).toMatchObject({ ...asked, lastBackupAt: null });

  device.failing.reads = false;
  // The share now succeeds, so the backup gets its date and the snooze ends.
  await exportFullBackup();
  expect(app().settings).toMatchObject({
    backupSnoozeUntil: null,
    lastBackupAt: expect.any(String),
  });
});

test('on a phone, which tells nothing of its share sheet, the user says whether there is a backup', async () => {
  platform.isPhone = true;
  // The share itself reports success, but on a phone this no outweighs it.
  vi.mocked(ask).mockResolvedValueOnce(false);
  await exportFullBackup();
  expect(app().settings.lastBackupAt).toBeNull();
  // Whoever was away for long finds the app locked, and is asked once it is open.
  vi.mocked(ask).mockImplementationOnce(async () => {
    // The question ends with a no while the app is locked, which isn't the user's answer. The
    // export has to wait for the unlock and ask again, and then gets the default yes.
    setApp({ locked: true });
    setTimeout(() => setApp({ locked: false }));
    return false;
  });
  await exportFullBackup();
  expect(app().settings.lastBackupAt).toEqual(expect.any(String));
});

test('every record that travels is known before a screen’s code has come, by a name of its own', async () => {
  // Read anew at each call, so that it also shows records declared in between.
  const names = () => allRecords().flatMap(({ backup }) => (backup ? [backup.name] : []));
  const known = names();
  expect(known).toEqual([...new Set(known)]);

  const source = join(import.meta.dirname, '..');
  // Takes "a.ts" and "a.tsx" but not "a.test.ts", since a test may declare records of its own, as
  // this one does.
  const declaring = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .filter((file) => /\bstoredRecord[<(]/.test(readFileSync(join(source, file), 'utf8')));
  // Importing a module runs its declarations. A record that was still unknown would now add its
  // name and fail the comparison below.
  for (const file of declaring) await import(join(source, file));
  // One that no screen’s declaration reads has to be imported by some other file of the start.
  expect(names()).toEqual(known);
});
