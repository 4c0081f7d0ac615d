/*
 * Plays the system around the app lock: appGoes calls the listener that startReactions registered,
 * the mocked prompt answers yes or no, and the tests read locked and covered from the state.
 * Before each test the app is started with the lock switched on and its first prompt refused, so a
 * test begins locked and calls unlock when it needs an open app.
 */
import '../testWindow';
import '../declarations';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { changeSettings } from '@/core/changeSettings';
import { liftLock, toggleAppLock } from '@/core/lock';
import { SETTINGS_STORAGE_KEY } from '@/core/settings';
import { app, initialState, setApp } from '@/core/state';
import { type AppState, isInFront, onAppState } from '@/platform/appState';
import { appLockAvailable, authenticate } from '@/platform/authentication';
import { notify, refuseQuestions } from '@/platform/dialog';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { hideFromRecentApps } from '@/platform/window/recentApps';
import { startReactions } from '../reactions';
import { start } from '../start';

vi.mock('@/platform/dialog', () => ({ notify: vi.fn(), refuseQuestions: vi.fn() }));
vi.mock('@/platform/window/recentApps', () => ({ hideFromRecentApps: vi.fn() }));
vi.mock('@/platform/appState', () => ({
  isInFront: vi.fn(() => true),
  onAppState: vi.fn(() => () => {}),
}));
// The prompt refuses by default, so a test has to ask for each yes.
vi.mock('@/platform/authentication', () => ({
  appLockSupported: () => true,
  appLockAvailable: vi.fn(async () => true),
  authenticate: vi.fn(async () => false),
}));

const HOUR_MS = 3_600_000;

let stop: () => void;
/**
 * Module state outlives a test. An hour between tests keeps a moment remembered from the last one
 * from passing for a recent one.
 */
let clock = Date.now();
beforeEach(async () => {
  clock += HOUR_MS;
  // Only the date is faked. Intervals and waitFor run in real time, and advanceTimersByTime just
  // moves the clock.
  vi.useFakeTimers({ toFake: ['Date'], now: clock });
  vi.clearAllMocks();
  replaceTextStore(memoryTextStore({ [SETTINGS_STORAGE_KEY]: '{"appLock":true}' }));
  setApp(initialState(), true);
  stop = startReactions();
  await start();
});
afterEach(() => {
  stop();
  vi.useRealTimers();
});

function appGoes(state: AppState): void {
  // The last call counts, because a test may stop the reactions and start them again, which
  // registers a new listener.
  vi.mocked(onAppState).mock.lastCall?.[0](state);
}

async function unlock(): Promise<void> {
  vi.mocked(authenticate).mockResolvedValueOnce(true);
  await liftLock();
  expect(app().locked).toBe(false);
}

test('the app is locked in the same step in which it appears', () => {
  const seen: boolean[] = [];
  setApp(initialState(), true);
  return new Promise<void>((resolve) => {
    // The start isn't awaited, so that this watch can look at the state as soon as it is ready.
    const watch = setInterval(() => {
      if (!app().ready) return;
      seen.push(app().locked);
      clearInterval(watch);
      expect(seen).toEqual([true]);
      resolve();
    });
    void start();
  });
});

test('a lock that the store tells of late is put on', async () => {
  const device = memoryTextStore({ [SETTINGS_STORAGE_KEY]: '{"appLock":true}' });
  // With reads failing the app can't know of its lock and opens without it. Once they work again,
  // a new time in the state is all that happens before the lock has to appear.
  device.failing.reads = true;
  replaceTextStore(device);
  setApp(initialState(), true);
  await start();
  expect(app()).toMatchObject({ ready: true, locked: false });
  device.failing.reads = false;
  setApp({ now: new Date() });
  await vi.waitFor(() => expect(app().locked).toBe(true));
});

// One full minute locks, a millisecond less doesn't. A clock that was set back locks too, as the
// absence can't be told from it.
test.each([
  [59_999, false],
  [60_000, true],
  [-1, true],
])('%i ms away, by the clock, lock it: %s', async (away, locked) => {
  await unlock();
  appGoes('inactive');
  expect(app()).toMatchObject({ covered: true, locked: false });
  // This millisecond shows where the absence begins. Counted from "inactive", 59,999 would be a
  // full minute and -1 would be 0; both results hold only from "background". The second
  // "background" must not start the count again, or 60,000 would not lock.
  vi.advanceTimersByTime(1);
  appGoes('background');
  vi.setSystemTime(Date.now() + away);
  appGoes('background');
  appGoes('active');
  expect(app()).toMatchObject({ covered: false, locked });
  expect(refuseQuestions).toHaveBeenCalledTimes(locked ? 1 : 0);
});

test.each([
  ['in front', 5_000, { covered: false, locked: false }],
  ['in front', 60_000, { covered: false, locked: true }],
  ['behind', 60_000, { covered: true, locked: false }],
])('a window that opens anew %s after %i ms', async (where, away, state) => {
  await unlock();
  appGoes('background');
  // The moment of leaving has to outlast the reactions, as they are started anew before the app is
  // looked at again. A window that opens behind is only covered and not locked yet.
  stop();
  vi.advanceTimersByTime(away);
  vi.mocked(isInFront).mockReturnValueOnce(where === 'in front');
  stop = startReactions();
  expect(app()).toMatchObject(state);
});

test('a refused prompt leaves it locked, and each return asks again', async () => {
  // This one prompt came from the start of the app.
  expect(authenticate).toHaveBeenCalledTimes(1);
  expect(app().locked).toBe(true);
  appGoes('background');
  vi.advanceTimersByTime(5_000);
  appGoes('active');
  expect(authenticate).toHaveBeenCalledTimes(2);
});

// The prompt itself takes the front from the app, which comes back before the answer or after it.
test.each([
  ['inactive', true],
  ['background', false],
] as const)('a refused prompt that made the app %s is the last one', async (state, backFirst) => {
  vi.mocked(authenticate).mockImplementationOnce(async () => {
    // The prompt sends the app away and back, which looks like a return. If that asked again, each
    // refusal would bring up the next prompt. The two calls counted below are the one at the start
    // and this one.
    appGoes(state);
    if (backFirst) appGoes('active');
    return false;
  });
  await liftLock();
  appGoes('active');
  expect(app()).toMatchObject({ locked: true, covered: false });
  expect(authenticate).toHaveBeenCalledTimes(2);
});

test('the time spent on the prompt is no absence', async () => {
  vi.mocked(authenticate).mockImplementationOnce(async () => {
    appGoes('background');
    // Longer than the minute that would otherwise lock the app.
    vi.advanceTimersByTime(90_000);
    return true;
  });
  await liftLock();
  appGoes('active');
  expect(app()).toMatchObject({ locked: false, covered: false });
});

test('the lock is switched by its owner alone, and never spoils other settings', async () => {
  await unlock();
  // The default refusal answers here, so the lock stays on.
  await toggleAppLock();
  expect(app().settings.appLock).toBe(true);
  expect(hideFromRecentApps).toHaveBeenLastCalledWith(true);

  vi.mocked(authenticate).mockImplementationOnce(async () => {
    // A setting changes while the prompt is open. The switch has to build on the settings as they
    // are after the answer, or it would put the old language back.
    changeSettings({ lang: 'en' });
    return true;
  });
  await toggleAppLock();
  expect(app().settings).toMatchObject({ appLock: false, lang: 'en' });
  expect(hideFromRecentApps).toHaveBeenLastCalledWith(false);

  // On a device that can't authenticate, the lock can't be switched on: the user is told, and the
  // setting stays off.
  vi.mocked(appLockAvailable).mockResolvedValueOnce(false);
  await toggleAppLock();
  expect(notify).toHaveBeenCalledOnce();
  expect(app().settings.appLock).toBe(false);
});
