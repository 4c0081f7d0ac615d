import './testWindow';
import './declarations';
import { expect, test, vi } from 'vitest';
import { initialState, setApp } from '@/core/state';
import { notesRecord } from '@/daily/notes/notesRecord';
import { onAppState } from '@/platform/appState';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { memoryFolder } from '@/platform/widgetFolder.memory';
import { startReactions } from './reactions';

const folder = memoryFolder();
// The mock is hoisted above the constant, so a getter puts off reading folder until someone asks
// for it.
vi.mock('@/platform/widgetFolder', () => ({
  get widgetFolder() {
    return folder;
  },
}));
vi.mock('@/platform/window/links', () => ({ onLink: () => () => {} }));
// A spy, so that the test can take the registered listener from its last call and play the app's
// return.
vi.mock('@/platform/appState', () => ({ onAppState: vi.fn(() => () => {}) }));

/** The code that writes the files is imported late, which takes a busy machine more than a second. */
const PATIENCE = { interval: 10, timeout: 20_000 };

/** The widget checks the habit, and the list that it gets from the app says so. */
async function tickAndReturn(day: string, comeBack: () => void): Promise<void> {
  const ticks = [{ k: 'habit', id: 'read', d: day, v: 1 }];
  folder.files.set('lanshu-widget-ops.json', JSON.stringify(ticks));
  comeBack();
  await vi.waitFor(
    () => expect(folder.files.get('lanshu-tasks.json')).toContain('"c":1'),
    PATIENCE,
  );
}

test('widgets get their files at the start, and at each return what was ticked on them', async () => {
  // Only these two are faked; dates and the other timers stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const notes = { habits: [{ id: 'read', name: '晨读' }] };
  replaceTextStore(memoryTextStore({ [notesRecord.key]: JSON.stringify(notes) }));
  setApp(initialState(new Date(2025, 9, 6, 23, 30)), true);
  const stop = startReactions();
  await tickAndReturn('2025-10-06', () => setApp({ ready: true }));

  // A new day clears the tick: the list goes back to 0 before the second one is made. Months count
  // from 0, so 9 is October, as in '2025-10-07'.
  setApp({ now: new Date(2025, 9, 7, 8) });
  await vi.waitFor(() => expect(folder.files.get('lanshu-tasks.json')).toContain('"c":0'));
  await tickAndReturn('2025-10-07', () => vi.mocked(onAppState).mock.lastCall?.[0]('active'));

  await vi.advanceTimersByTimeAsync(3000);
  await vi.waitFor(() => expect(folder.files.has('widget-feed.json')).toBe(true), PATIENCE);
  expect([...folder.files.keys()].sort()).toEqual([
    'lanshu-style.json',
    'lanshu-tasks.json',
    'widget-feed.json',
  ]);
  stop();
  vi.useRealTimers();
});
