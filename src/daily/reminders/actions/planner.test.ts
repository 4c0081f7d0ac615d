/*
 * Runs the planner on a phone and a text store in memory, with fake timers that start on one fixed
 * morning. Tests write JSON straight into the store, call the planner and let time pass, and then
 * compare what waits on the phone, what the user was told and what the switch holds. Phone and
 * store are new for each test, but the planner's own variables, such as its count of failures,
 * last as long as the module.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pad2, timeText } from '@/base/dates';
import { screen } from '@/core/screen';
import { initialState, setApp } from '@/core/state';
import { ask, notify } from '@/platform/dialog';
import type { NotificationService, TimedNotification } from '@/platform/notifications';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { planAll } from '../plan';
import { disableReminders, enableReminders, offerReminders, refreshReminders } from './planner';

/**
 * Mocks are hoisted above the imports, so their object has to be hoisted too. The planner holds on
 * to this one object, and tests change its fields instead of replacing it.
 */
const phone = vi.hoisted(() => ({ reach: 'always' }) as NotificationService);
vi.mock('@/platform/notifications', () => ({ notifications: phone }));
vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));
// The real plans are made, and one test can still let planAll throw.
vi.mock('../plan', { spy: true });
const isWriting = vi.hoisted(() => vi.fn(() => false));
vi.mock('@/ui/page/keyboard', () => ({ isWriting }));

screen({ key: 'home', load: async () => () => null });

/**
 * Months count from 0, so this is 8:00 on 6 October, an hour before the first event.
 */
const MORNING = new Date(2025, 9, 6, 8);

let store: ReturnType<typeof memoryTextStore>;
let device: ReturnType<typeof memoryPhone>;
beforeEach(() => {
  vi.useFakeTimers({ now: MORNING });
  store = memoryTextStore({ 'lanshu.settings.v1': '{"backupRemind":false}' });
  replaceTextStore(store);
  device = memoryPhone();
  Object.assign(phone, device.service);
  setApp(initialState(), true);
  vi.mocked(notify).mockClear();
  vi.mocked(ask).mockClear();
  storeEvents('09:00 看牙', '10:00 开会', '11:00 取快递');
});
afterEach(() => vi.useRealTimers());

test('turned on, everything planned waits on the phone; turned off, nothing does', async () => {
  await finish(enableReminders());
  expect(device.waiting()).toEqual(['09:00 看牙', '10:00 开会', '11:00 取快递']);
  expect(said()).toEqual([]);
  expect(store.texts.get(SWITCH)).toBe('1');
  await finish(disableReminders());
  expect(device.waiting()).toEqual([]);
  expect(store.texts.get(SWITCH)).toBe('0');
});

test('each run fills the places that the phone has, and then sets only what differs', async () => {
  phone.places = 200;
  const habits = [{ id: 1, name: '喝水', remindAt: '21:00' }];
  store.texts.set('lanshu.notes.v1', JSON.stringify({ habits }));
  await finish(enableReminders());
  expect(device.waiting()).toHaveLength(200);
  // The first refresh must schedule nothing, or the second has no room left for the renamed event.
  device.state.room = 1;
  await finish(refreshReminders());
  const events = store.texts.get('lanshu.events.v1') ?? '';
  // Id and time stay the same, so the new title alone has to be enough for scheduling the reminder
  // again.
  store.texts.set('lanshu.events.v1', events.replace('"title":"取快递"', '"title":"取药"'));
  await finish(refreshReminders());
  expect(device.waiting()).toContain('11:00 取药');
  expect(device.state.room).toBe(0);
});

test.each<[string, () => void, string]>([
  ['the user refuses', () => Object.assign(device.state, { allowed: false }), '权限被拒绝'],
  ['the phone fails midway', () => Object.assign(device.state, { room: 2 }), '没能打开'],
  ['the records cannot be read', () => Object.assign(store.failing, { reads: true }), '没能打开'],
  ['the switch cannot be stored', () => Object.assign(store.failing, { writes: true }), '没能写进'],
])('when %s, reminders stay off and the user is told', async (_, fail, told) => {
  fail();
  await finish(enableReminders());
  expect(said()).toEqual([expect.stringContaining(told)]);
  // When reads fail, the refresh that follows the failed switch fails too, at about 0, 1, 3 and 7
  // seconds. The next try comes at about 15, within the ten seconds that pass below.
  Object.assign(store.failing, { reads: false });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(device.waiting()).toEqual([]);
  expect(store.texts.get(SWITCH)).not.toBe('1');
});

test('a change that the phone breaks off costs no other reminder, and is made up for', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  await finish(enableReminders());
  storeEvents('09:00 看牙', '10:37 开会', '11:30 取快递');
  device.state.room = 1;
  void refreshReminders();
  await vi.advanceTimersByTimeAsync(100);
  // 10:37 took the only room and 11:30 was refused. The old 10:00 and 11:00 are still there, which
  // holds only if new reminders are scheduled before old ones are cancelled.
  expect(device.waiting()).toEqual(['09:00 看牙', '10:00 开会', '10:37 开会', '11:00 取快递']);
  device.state.room = 9;
  await vi.advanceTimersByTimeAsync(10_000);
  expect(device.waiting()).toEqual(['09:00 看牙', '10:37 开会', '11:30 取快递']);
  expect(log).not.toHaveBeenCalled();

  // The log has what the app does wrong, and not what the phone refuses.
  vi.mocked(planAll).mockImplementationOnce(() => {
    // This throws only once, so the retry a second later, still within finish, plans as usual.
    throw new RangeError();
  });
  await finish(refreshReminders());
  expect(log).toHaveBeenCalledOnce();
  expect(device.waiting()).toHaveLength(3);
});

test('of changes in quick succession the last one counts, though two plans have no room', async () => {
  await finish(enableReminders());
  // Two plans of 40 need 80 places, and the phone has 60. The remainder by 14 keeps the hours from
  // 9 to 22, so all events are still to come today.
  for (const minute of [10, 20, 30]) {
    storeEvents(
      ...Array.from(
        { length: 40 },
        (_, event) => `${pad2(9 + (event % 14))}:${minute} 第${event}件`,
      ),
    );
    void refreshReminders();
    await vi.advanceTimersByTimeAsync(50);
  }
  await vi.advanceTimersByTimeAsync(10_000);
  expect(device.waiting()).toHaveLength(40);
  expect(device.waiting().filter((item) => !item.includes(':30'))).toEqual([]);
});

test('what the store cannot give and what the phone is late with stays as it is', async () => {
  await finish(enableReminders());
  store.failing.reads = true;
  await finish(refreshReminders());
  expect(device.waiting()).toHaveLength(3);

  store.failing.reads = false;
  // Neither 09:00 nor 10:00 is among the events stored next. Only 10:00 may go: the other was due
  // three minutes ago, and the phone may still be about to show it.
  vi.setSystemTime(new Date(2025, 9, 6, 9, 3));
  storeEvents('11:00 取快递');
  await finish(refreshReminders());
  expect(device.waiting()).toEqual(['09:00 看牙', '11:00 取快递']);
});

test('a phone that starts in 1970 keeps its reminders, and gets none of that time', async () => {
  await finish(enableReminders());
  store.texts.set('lanshu.notes.v1', '{"habits":[{"id":1,"name":"喝水","remindAt":"21:00"}]}');
  // With such a clock the planner leaves the device alone when reminders are on, so the new habit
  // isn't added either. Turning off doesn't look at the clock and still clears everything.
  vi.setSystemTime(0);
  await finish(refreshReminders());
  expect(device.waiting()).toEqual(['09:00 看牙', '10:00 开会', '11:00 取快递']);
  await finish(disableReminders());
  await finish(enableReminders());
  expect(device.waiting()).toEqual([]);
});

test.each<[string, () => boolean, string | undefined, string[]]>([
  ['yes', () => true, '1', []],
  ['no', () => false, '0', []],
  [
    'yes, which the phone refuses',
    () => {
      device.state.allowed = false;
      return true;
    },
    '"forbidden"',
    [expect.stringContaining('权限被拒绝')],
  ],
  [
    'yes, after a no in another window',
    () => {
      store.texts.set(SWITCH, '0');
      return true;
    },
    '1',
    [],
  ],
  [
    'no, after a yes in another window',
    () => {
      store.texts.set(SWITCH, '1');
      return false;
    },
    '1',
    [],
  ],
  [
    'nothing, because the app was locked meanwhile',
    () => {
      setApp({ locked: true });
      return false;
    },
    undefined,
    [],
  ],
])(
  'a user who answers the offer of reminders with %s is asked again only if that decides nothing',
  async (_, answer, stored, told) => {
    // The answer runs while the question is open, so what it does to the switch or the lock
    // happens before the planner goes on.
    vi.mocked(ask).mockImplementation(async () => answer());
    await finish(offerReminders());
    expect(store.texts.get(SWITCH)).toBe(stored);
    expect(said()).toEqual(told);
    setApp({ locked: false });
    await finish(offerReminders());
    // The stored '0' is a text and therefore truthy: a no counts as decided, and only a missing
    // switch brings the question back.
    expect(ask).toHaveBeenCalledTimes(stored ? 1 : 2);
  },
);

test('whoever is writing finishes before they are offered reminders', async () => {
  // The planner looks at once, after one second and after two. Only the third look finds nobody
  // writing, so at 1900 ms it can't have asked yet.
  isWriting.mockReturnValueOnce(true).mockReturnValueOnce(true);
  const offered = offerReminders();
  await vi.advanceTimersByTimeAsync(1900);
  expect(ask).not.toHaveBeenCalled();
  await finish(offered);
  expect(ask).toHaveBeenCalledOnce();
});

test('nobody is offered reminders of nothing but backups', async () => {
  store.texts.delete('lanshu.settings.v1');
  store.texts.set('lanshu.events.v1', '[]');
  store.texts.set('lanshu.notes.v1', '{"todos":[{"id":"1","title":"买菜","due":"2025-10-07"}]}');
  await finish(offerReminders());
  expect(ask).not.toHaveBeenCalled();
});

test('when the phone has withdrawn the permission, the user is told once, and reminded when it is back', async () => {
  const openSettings = vi.fn();
  // With a way to the settings, the user is told by a question instead of a plain notice.
  Object.assign(phone, { openSettings });
  vi.mocked(ask).mockResolvedValue(true);
  store.texts.set(SWITCH, '1');
  device.state.allowed = false;
  setApp({ locked: true });
  // While the app is locked the switch stays at 1, so the user can still be told later. Once told,
  // it is 'forbidden', which keeps the next refresh quiet.
  await finish(refreshReminders());
  expect(ask).not.toHaveBeenCalled();
  setApp({ locked: false });
  await finish(refreshReminders());
  await finish(refreshReminders());
  expect(ask).toHaveBeenCalledOnce();
  expect(openSettings).toHaveBeenCalledOnce();
  expect(store.texts.get(SWITCH)).toBe('"forbidden"');
  device.state.allowed = true;
  await finish(refreshReminders());
  expect(device.waiting()).toHaveLength(3);
  expect(store.texts.get(SWITCH)).toBe('1');
  expect(ask).toHaveBeenCalledOnce();
});

/**
 * Rows of the tables above may use this only inside functions, because they are built before this
 * line runs.
 */
const SWITCH = 'lanshu.reminders.v1';

/** Stores events of today, each with a reminder at its start. */
function storeEvents(...events: string[]): void {
  const list = events.map((event) => {
    // A title must not contain a space, or the rest of it is lost.
    const [start, title] = event.split(' ');
    return { id: title, title, date: '2025-10-06', start, remind: 0 };
  });
  store.texts.set('lanshu.events.v1', JSON.stringify(list));
}

const said = () => vi.mocked(notify).mock.calls.map(([, message]) => message);

/** Lets the phone take its time. */
async function finish(act: Promise<void>): Promise<void> {
  // Time has to pass first: the work waits for fake timers, and awaiting it right away would never
  // end.
  await vi.advanceTimersByTimeAsync(10_000);
  await act;
}

/** A phone's notifications in memory, with the ways in which a phone fails. */
function memoryPhone() {
  const queue = new Map<string, TimedNotification>();
  const state = {
    allowed: true,
    /** How many can be scheduled before the phone fails. */
    room: Number.POSITIVE_INFINITY,
  };
  /** Phones take a while for each. */
  const work = () => new Promise((resolve) => setTimeout(resolve, 10));
  const service: NotificationService = {
    reach: 'always',
    places: 60,
    isAllowed: async () => state.allowed,
    askForPermission: async () => state.allowed,
    describe: async () => {},
    waiting: async () => [...queue.keys()],
    schedule: async (notification) => {
      await work();
      if (state.room === 0) throw new Error('the phone refuses');
      state.room -= 1;
      queue.set(notification.id, notification);
      const [last] = [...queue.values()].sort((a, b) => Number(b.fireAt) - Number(a.fireAt));
      // Beyond four more than its places, the phone silently drops the latest one: with 60 places,
      // the 65th entry costs one. The places are read from the shared phone, where a test may have
      // raised them.
      if (last && queue.size > phone.places + 4) queue.delete(last.id);
    },
    // Cancelling needs no room, so a phone that refuses new notifications can still be emptied.
    cancel: async (id) => {
      await work();
      queue.delete(id);
    },
  };
  // The texts have no day, so notifications of several days are sorted by time of day alone.
  const waiting = () =>
    [...queue.values()].map(({ fireAt, title }) => `${timeText(fireAt)} ${title}`).sort();
  return { service, state, waiting };
}
