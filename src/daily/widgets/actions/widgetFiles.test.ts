/*
 * Runs the widget file actions against a text store and a folder held in memory, whose failures
 * can be switched on one by one. Ticks are followed from the widget's file into the habit's
 * checks, and the task list and day feed are checked for when they are written and when they must
 * not be. Each test gets a new store and folder and a clock set to the morning of 6 October 2025.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { heldRecord, loadRecord } from '@/core/records';
import { app, initialState, setApp } from '@/core/state';
import { notesRecord } from '@/daily/notes/notesRecord';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { memoryFolder } from '@/platform/widgetFolder.memory';
import { refreshWidgetFeed, takeWidgetOperations, writeWidgetTasks } from './widgetFiles';

const FEED = 'widget-feed.json';
const TICKS = 'lanshu-widget-ops.json';

let device: ReturnType<typeof memoryTextStore>;
let folder: ReturnType<typeof memoryFolder>;
// A getter, because the folder is replaced before each test: the code under test has to see the
// current one at every access, not the one from when the mock was made.
vi.mock('@/platform/widgetFolder', () => ({
  get widgetFolder() {
    return folder;
  },
}));

beforeEach(() => {
  device = memoryTextStore({
    [notesRecord.key]: JSON.stringify({
      todos: [{ id: 'water', title: '浇花', due: '2025-10-05', repeat: 'daily' }],
      habits: [{ id: '里', name: '读一页书里的诗', checks: [] }],
    }),
  });
  replaceTextStore(device);
  folder = memoryFolder();
  // Months count from zero here, so 9 is October.
  setApp(initialState(new Date(2025, 9, 6, 9, 30)), true);
});

/** The widget checks the habit on a day, in a new file when the app has taken the last one. */
function tick(day: string): void {
  // A missing file counts as an empty list, as the widget finds it once the app has moved the last
  // one aside.
  const ticks = JSON.parse(folder.files.get(TICKS) ?? '[]');
  folder.files.set(TICKS, JSON.stringify([...ticks, { k: 'habit', id: '里', d: day, v: 1 }]));
}

const checks = () => heldRecord(notesRecord)?.value.habits[0]?.checks;

// The switches are given as functions, since the table is read before beforeEach has made any
// store or folder.
test.each([
  ['the notes can’t be saved', () => device.failing, 'writes'],
  ['the ticks can’t be read', () => folder.failing, 'reads'],
  ['their file can’t be deleted', () => folder.failing, 'deletions'],
])('while %s, ticks are kept together with those that follow', async (_, of, failure) => {
  const failing: Record<string, boolean> = of();
  failing[failure] = true;
  tick('2025-10-04');
  // Some of these failures reject and others may not; either way the ticks have to survive until
  // the next call.
  await takeWidgetOperations().catch(() => undefined);
  tick('2025-10-05');
  await takeWidgetOperations().catch(() => undefined);
  failing[failure] = false;
  await takeWidgetOperations();
  // When only the deletion fails, the taken file has been saved already and is applied again by
  // the next call. The exact list shows that a repeated tick adds no second check.
  expect(checks()).toEqual(['2025-10-04', '2025-10-05']);
  expect([...folder.files.keys()]).toEqual([]);
});

test('no tick is lost that is made while the app takes the others', async () => {
  tick('2025-10-04');
  const first = takeWidgetOperations();
  // Once the widget's file is gone, the first batch has been moved aside, and the next tick lands
  // in a new file while that batch may still be in work.
  await vi.waitFor(() => expect(folder.files.has(TICKS)).toBe(false));
  tick('2025-10-05');
  await Promise.all([first, takeWidgetOperations(), takeWidgetOperations()]);
  expect(checks()).toEqual(['2025-10-04', '2025-10-05']);
});

test('a file that no one can read does not hold up those that follow', async () => {
  // JSON that breaks off is parsed to null, which changes no notes, and the file is then deleted
  // like any other.
  folder.files.set(TICKS, '[{"k":"hab');
  await takeWidgetOperations();
  tick('2025-10-06');
  await takeWidgetOperations();
  expect(checks()).toEqual(['2025-10-06']);
});

test('the list is written once the notes are known, in the user’s characters', async () => {
  setApp({ settings: { ...app().settings, script: 'hant' } });
  // Notes that couldn't be read must not be taken for empty ones, so no task file may appear until
  // a later load succeeds.
  device.failing.reads = true;
  await loadRecord(notesRecord);
  await writeWidgetTasks();
  expect([...folder.files.keys()]).toEqual([]);

  device.failing.reads = false;
  await loadRecord(notesRecord);
  await writeWidgetTasks();
  expect(JSON.parse(folder.files.get('lanshu-tasks.json') ?? '')).toMatchObject({
    todos: [{ id: 'water', t: '澆花', o: 1 }],
    habits: [{ id: '里', n: '讀一頁書裏的詩', c: 0 }],
  });
});

test('the days are built once for each day and script', async () => {
  // Tells whether a refresh changed the file, by comparing its text before and after.
  const build = async () => {
    const before = folder.files.get(FEED);
    await refreshWidgetFeed();
    return folder.files.get(FEED) !== before;
  };
  expect(await build()).toBe(true);
  expect(await build()).toBe(false);
  // Only the version differs now, which alone must make the feed stale although day and script
  // still match.
  folder.files.set(FEED, `${folder.files.get(FEED)}`.replace('"version":5', '"version":4'));
  expect(await build()).toBe(true);
  setApp({ settings: { ...app().settings, script: 'hant' } });
  expect(await build()).toBe(true);
  expect(folder.files.get(FEED)).toContain('中秋節');
});

test('days that the user no longer wants in these characters are not written', async () => {
  const building = refreshWidgetFeed();
  // The refresh has already noted the old script and is waiting for its first read. When the days
  // are built, the scripts no longer agree and the result is dropped.
  setApp({ settings: { ...app().settings, script: 'hant' } });
  await building;
  expect(folder.files.has(FEED)).toBe(false);
});
