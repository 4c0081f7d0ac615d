/*
 * Drives the browser's notification queue and then the phone's module through whole days of fake
 * time. Each test gets a fresh in-memory store and a clock at 08:00, and a stubbed Notification
 * class writes down what was shown and when. A window is a fresh import of the browser's module,
 * so several can compete for the one store. The last two tests import the phone's module by its
 * full file name, with Expo's packages mocked.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { turns } from '@/base/turns';
import { memoryTextStore } from './storage/textStore.memory';

/** What all windows share. */
const alone = turns();
// The mock is hoisted above `alone`, which works because `alone` is read only when a change is
// made. No window hears of another's changes here, so each finds them by its own timer, within 30
// seconds.
vi.mock('./window/otherWindows', () => ({
  withoutOthers: (change: () => Promise<unknown>) => alone(change),
  onStoredElsewhere: () => () => {},
}));

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const NINE = new Date(2025, 9, 6, 9);

let shown: string[];
let store: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2025, 9, 6, 8) });
  shown = [];
  store = memoryTextStore();
  class ShownNotification {
    /**
     * With permission granted, the module doesn't construct a trial notification on import, which
     * would end up in `shown`.
     */
    static permission = 'granted';
    constructor(title: string, { body }: { body: string }) {
      shown.push(`${new Date().toTimeString().slice(0, 5)} ${title} ${body}`.trim());
    }
  }
  vi.stubGlobal('Notification', ShownNotification);
  vi.stubGlobal('isSecureContext', true);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** The service as a window of the browser has it; all share the store. */
async function openWindow() {
  // Fresh modules give each window its own timer. They also bring a fresh `storedTexts`, which has
  // to be handed the shared store before the queue is read.
  vi.resetModules();
  const { replaceTextStore } = await import('./storage/storedTexts');
  replaceTextStore(store);
  return (await import('./notifications')).notifications;
}

const reminder = (title: string, fireAt: Date) => ({ id: title, title, fireAt, body: '' });
/** One whose texts say how near its event is. */
const HOUR_BEFORE = { body: '1 小时后开始', lateBody: '10:00' };

test('two open windows show a reminder once and in time, and none that lies months ahead', async () => {
  const windows = [await openWindow(), await openWindow()];
  await windows[0]?.schedule({ ...reminder('看牙', NINE), ...HOUR_BEFORE });
  // 60 days are 5,184,000,000 ms, more than the 2,147,483,647 a timer can hold. Without the
  // 30-second cap it would end at once, over and over.
  await windows[1]?.schedule(reminder('生日', new Date(Number(NINE) + 60 * DAY)));
  await vi.advanceTimersByTimeAsync(3 * 60 * MINUTE);
  expect(shown).toEqual(['09:00 看牙 1 小时后开始']);
  // The shown one still lies in the queue, but without its texts, and so doesn't count as waiting.
  expect(await windows[0]?.waiting()).toEqual(['生日']);
});

test('what comes due while a window waits for its turn is shown once', async () => {
  const [first, second] = [await openWindow(), await openWindow()];
  await first.schedule(reminder('看牙', NINE));
  vi.setSystemTime(Number(NINE) - 10_000);
  // Holds the turn from 08:59:50 to 09:01:50. The calls below can't be awaited, as only the
  // advancing clock ends it. They are made before nine but run after it, so what is due must be
  // judged inside the turn.
  void alone(() => new Promise((done) => setTimeout(done, 2 * MINUTE)));
  // The first window looks for what is due between these two turns.
  second.waiting();
  for (const title of ['看牙', '取药']) second.schedule(reminder(title, NINE));
  await vi.advanceTimersByTimeAsync(60 * MINUTE);
  expect(shown).toEqual(['09:01 看牙', '09:01 取药']);
  expect(await first.waiting()).toEqual([]);
});

test('a reminder that was shown while the clock was ahead comes at its time, too', async () => {
  const { schedule } = await openWindow();
  await schedule(reminder('看牙', NINE));
  vi.setSystemTime(new Date(2025, 9, 6, 9, 20));
  // Setting the clock runs no timers; the window looks again only after its 30 seconds.
  await vi.advanceTimersByTimeAsync(30_000);
  vi.setSystemTime(new Date(2025, 9, 6, 8));
  // At 08:00 nine o'clock isn't due, so the entry left from 09:20 doesn't count as shown and is
  // replaced.
  await schedule(reminder('看牙', NINE));
  await vi.advanceTimersByTimeAsync(2 * 60 * MINUTE);
  expect(shown).toEqual(['09:20 看牙', '09:00 看牙']);
});

// Lateness follows the local clock. 21:00 in Shanghai is 14:00 in London; the 7 hours between the
// zones are added, so 21:00 is held against midnight and 吃药 still comes. At 00:10 there it is past
// midnight, and it doesn't.
test.each([
  ['2025-10-06T09:20', 'Europe/London', ['09:20 看牙 10:00', '09:20 吃药']],
  ['2025-10-06T21:00', 'Europe/London', ['21:00 吃药']],
  ['2025-10-07T00:10', 'Europe/London', ['00:10 早睡']],
  // In London that day still goes on, but nobody here is there any more.
  ['2025-10-06T21:00', 'Asia/Shanghai', ['21:00 吃药']],
  ['2025-10-07T00:10', 'Asia/Shanghai', []],
])(
  'a machine that wakes at %s in %s shows what still counts by then',
  async (time, zone, expected) => {
    vi.stubEnv('TZ', 'Europe/London');
    vi.setSystemTime(new Date(2025, 9, 6, 8));
    const { schedule } = await openWindow();
    // Made after the zone is set, unlike `NINE`, which has the zone of the machine running the
    // tests.
    const [nine, midnight] = [new Date(2025, 9, 6, 9), new Date(2025, 9, 7)];
    await schedule({ ...reminder('看牙', nine), ...HOUR_BEFORE });
    await schedule({ ...reminder('吃药', nine), until: midnight });
    // At least an hour is granted whatever `until` says: 23:30 lasts until 00:30, so it still
    // comes at 00:10.
    await schedule({ ...reminder('早睡', new Date(2025, 9, 6, 23, 30)), until: midnight });
    vi.stubEnv('TZ', zone);
    vi.setSystemTime(new Date(time));
    await vi.advanceTimersByTimeAsync(30_000);
    expect(shown).toEqual(expected);
  },
);

// In Shanghai the planned moment falls on 7 October at 00:00, the same day as the wake-up. Taking
// off the 15 hours of the flight puts it back on the 6th, so the late title is chosen.
test.each([
  ['2025-10-06T23:50', 'America/Los_Angeles', ['23:50 3 天后是妈妈生日']],
  ['2025-10-08T10:00', 'America/Los_Angeles', ['10:00 妈妈生日 · 10/9 周四']],
  ['2025-10-09T10:00', 'America/Los_Angeles', []],
  // There, nine o'clock in Los Angeles was on this day.
  ['2025-10-07T10:00', 'Asia/Shanghai', ['10:00 妈妈生日 · 10/9 周四']],
])('what was to come days ahead is true at %s in %s', async (time, zone, expected) => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  vi.setSystemTime(new Date(2025, 9, 6, 8));
  const { schedule } = await openWindow();
  const birthday = { lateTitle: '妈妈生日 · 10/9 周四', until: new Date(2025, 9, 9) };
  await schedule({ ...reminder('3 天后是妈妈生日', new Date(2025, 9, 6, 9)), ...birthday });
  vi.stubEnv('TZ', zone);
  vi.setSystemTime(new Date(time));
  await vi.advanceTimersByTimeAsync(30_000);
  expect(shown).toEqual(expected);
});

test('a phone shows what comes due as soon as the app starts, before it loads the library', async () => {
  const setNotificationHandler = vi.fn();
  // These mocks outlast the test, and the next one relies on them.
  vi.doMock('react-native', () => ({ Platform: { OS: 'ios' } }));
  vi.doMock('expo', () => ({ isRunningInExpoGo: () => false }));
  // Throws if the whole library is imported.
  vi.doMock('expo-notifications', () => expect.unreachable());
  vi.doMock('expo-notifications/build/NotificationsHandler', () => ({ setNotificationHandler }));
  vi.doMock('expo-notifications/build/NotificationsEmitter', () => ({}));
  // With its ending, because without one the tests get the browser's module.
  await import('./notifications.ts' as string);
  await vi.waitFor(() => expect(setNotificationHandler).toHaveBeenCalled());
  const [{ handleNotification }] = setNotificationHandler.mock.lastCall ?? [];
  expect(await handleNotification()).toMatchObject({
    shouldShowBanner: true,
    shouldShowList: true,
  });
});

test('a phone tells of each tap once: of the one that started the app, and of those while it runs', async () => {
  /** As the phone keeps it until it is cleared. */
  let last: object | null = null;
  let hear = () => {};
  const tap = (identifier: string) => {
    last = { notification: { request: { identifier } } };
    hear();
  };
  vi.doMock('expo-notifications/build/NotificationsEmitter', () => ({
    getLastNotificationResponse: () => last,
    clearLastNotificationResponse: () => {
      last = null;
    },
    addNotificationResponseReceivedListener: (listener: () => void) => {
      hear = listener;
      return { remove: () => {} };
    },
  }));
  // The module keeps its import of the emitter, so only a fresh one gets the mock above.
  vi.resetModules();
  const { takeTap, onNotificationTap }: typeof import('./notifications') = await import(
    './notifications.ts' as string
  );
  tap('吃药');
  expect([await takeTap(), await takeTap()]).toEqual(['吃药', null]);

  tap('取药');
  const told: string[] = [];
  onNotificationTap((id) => told.push(id));
  // Also makes sure that the listener is registered before the next tap, as that happens ahead of
  // the first look for a missed one.
  await vi.waitFor(() => expect(told).toEqual(['取药']));
  tap('看牙');
  await vi.waitFor(() => expect(told).toEqual(['取药', '看牙']));
  expect(await takeTap()).toBe(null);
});
