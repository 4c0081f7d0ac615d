/*
 * Checks when the app's reactions refresh the reminders, offer them, and write to the phone's
 * calendar, with the clock and the phone's modules replaced by fakes. A test changes a record, a
 * setting or the app's state, or reports through appGoes that the app was left or came back. It
 * then moves the fake timers on and looks at the calls the mocks received. The reactions run from
 * beforeEach to afterEach, and the records lie in a text store in memory.
 */
import './testWindow';
import './declarations';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dateText } from '@/base/dates';
import { changeSettings } from '@/core/changeSettings';
import { goBack, openOver } from '@/core/navigation';
import { changeRecord, loadRecord } from '@/core/records';
import { app, initialState, setApp, useApp } from '@/core/state';
import { eventList } from '@/daily/events/eventList';
import { FULL_EVENT } from '@/daily/events/testEvent';
import { notesRecord } from '@/daily/notes/notesRecord';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';
import type { AppState } from '@/platform/appState';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { startReactions } from './reactions';

/**
 * vi.mock is lifted above the imports, so whatever its factories use has to come from vi.hoisted;
 * a plain const would not exist yet when they run.
 */
const [refreshReminders, offerReminders] = vi.hoisted(() => [vi.fn(), vi.fn()]);
vi.mock('@/daily/reminders/actions/latePlanner', () => ({
  latePlanner: { wait: async () => ({ refreshReminders, offerReminders }) },
}));

const listeners = vi.hoisted(() => new Set<(state: AppState) => void>());
vi.mock('@/platform/appState', () => ({
  onAppState: (listener: (state: AppState) => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
}));

const syncToSystemCalendar = vi.hoisted(() => vi.fn(async () => ({ ok: true })));
vi.mock('@/daily/events/device/systemCalendar', () => ({ syncToSystemCalendar }));

const renewTimeZone = vi.hoisted(() => vi.fn());
vi.mock('@/platform/timeZone', () => ({ renewTimeZone }));

let stop: () => void;
let store: ReturnType<typeof memoryTextStore>;
beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2025, 9, 6, 9) });
  store = memoryTextStore({ 'lanshu.reminders.v1': '1' });
  replaceTextStore(store);
  setApp({ ...initialState(), ready: true }, true);
  stop = startReactions();
  await Promise.all([loadRecord(remindersSwitch), loadRecord(eventList), loadRecord(notesRecord)]);
  // Starting up and loading the records can set off reactions of their own. Five seconds let those
  // run out before the two mocks are cleared, so that a test counts only the calls it caused.
  await vi.advanceTimersByTimeAsync(5000);
  refreshReminders.mockClear();
  offerReminders.mockClear();
});
afterEach(() => {
  stop();
  vi.useRealTimers();
});

const appGoes = (state: AppState) => {
  // Goes through a copy, because a listener may add or remove listeners while it is called, and a
  // Set would visit the ones just added.
  for (const listener of [...listeners]) listener(state);
};
const flip = (value: 0 | 1) => changeRecord(remindersSwitch, () => value);
/** Changes the time zone while the page stays open, so that only the clock's next tick can notice. */
const fly = (zone: string) => {
  vi.stubEnv('TZ', zone);
  return vi.advanceTimersByTimeAsync(30_000);
};
/**
 * The notes stay equal, but the record becomes a new object, and that is enough to count as a
 * change.
 */
const changeNotes = () => changeRecord(notesRecord, (notes) => ({ ...notes }));

// Both counts start at beforeEach: atOnce is taken before any delay has passed, later one second
// on. So 0 then 1 means a delayed call, and 1 then 1 a call that isn't repeated. Two quick changes
// of a to-do share one call, and leaving the app brings it forward.
test.each<[string, () => unknown, { atOnce: number; later: number }]>([
  ['an event', () => changeRecord(eventList, () => []), { atOnce: 1, later: 1 }],
  ['the morning brief', () => changeSettings({ dailyBrief: true }), { atOnce: 1, later: 1 }],
  ['their switch, off and on', () => flip(0).then(() => flip(1)), { atOnce: 1, later: 1 }],
  ['the day', () => setApp({ now: new Date(2025, 9, 7) }), { atOnce: 1, later: 1 }],
  ['the time zone', () => fly('Asia/Tokyo'), { atOnce: 1, later: 1 }],
  ['the screen', () => changeSettings({ lastScreen: 'me' }), { atOnce: 0, later: 0 }],
  ['a to-do, twice', () => changeNotes().then(changeNotes), { atOnce: 0, later: 1 }],
  [
    'a to-do before the app is left',
    () => changeNotes().then(() => appGoes('inactive')),
    { atOnce: 1, later: 1 },
  ],
  ['nothing but that the app is back', () => appGoes('active'), { atOnce: 1, later: 1 }],
])('reminders follow a change of %s', async (_, change, { atOnce, later }) => {
  await change();
  await vi.advanceTimersByTimeAsync(0);
  expect(refreshReminders).toHaveBeenCalledTimes(atOnce);
  await vi.advanceTimersByTimeAsync(1000);
  expect(refreshReminders).toHaveBeenCalledTimes(later);
});

// The earlier date doesn't simply win. A note of 2075 gives way to today, 2025-10-06, but a note
// of 2025-09-01 stays when the clock says 1970.
test.each([
  ['a clock that was ahead', '2075-01-01', '2025-10-06', '2025-10-06'],
  ['the right one, before the battery was empty', '2025-09-01', '1970-01-01', '2025-09-01'],
])('a first start that was noted by %s', (_, noted, today, expected) => {
  vi.setSystemTime(new Date(today));
  changeSettings({ firstLaunchAt: new Date(noted).toISOString() });
  expect(app().settings.firstLaunchAt).toBe(new Date(expected).toISOString());
});

test('who has not decided about reminders is asked once no form is open', async () => {
  await changeRecord(remindersSwitch, () => null);
  openOver('eventForm', {});
  await changeRecord(eventList, () => []);
  await vi.advanceTimersByTimeAsync(1000);
  expect(offerReminders).not.toHaveBeenCalled();
  await goBack();
  // The wait counts from the closing of the form: nothing after 500 ms, one offer after 1000.
  await vi.advanceTimersByTimeAsync(500);
  expect(offerReminders).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(500);
  expect(offerReminders).toHaveBeenCalledOnce();
  // A to-do is written in no form.
  await changeNotes();
  await vi.advanceTimersByTimeAsync(1000);
  expect(offerReminders).toHaveBeenCalledTimes(2);
});

test('back from a flight, the app lives on the day of the place, and so do reminders and the calendar', async () => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  // This moment is 01:00 in UTC and 21:00 on 5 October in New York, so the change of zone alone
  // moves the day back.
  vi.setSystemTime(new Date('2025-10-06T09:00+08:00'));
  setApp({ now: new Date() });
  changeSettings({ syncToSystem: true });
  await vi.advanceTimersByTimeAsync(5000);
  expect(syncToSystemCalendar).toHaveBeenLastCalledWith([], '2025-10-06', false);
  refreshReminders.mockClear();

  // A phone's JavaScript engine keeps the old time zone until it is told to look.
  renewTimeZone.mockImplementationOnce(() => vi.stubEnv('TZ', 'America/New_York'));
  const days: string[] = [];
  const stopWatching = useApp.subscribe(({ now }) => days.push(dateText(now)));
  appGoes('active');
  stopWatching();
  // Exactly one update, already with the new day: the zone has to be renewed before the time is
  // set, or 2025-10-06 would show up here.
  expect(days).toEqual(['2025-10-05']);
  await vi.advanceTimersByTimeAsync(0);
  expect(refreshReminders).toHaveBeenCalled();
  expect(syncToSystemCalendar).toHaveBeenLastCalledWith([], '2025-10-05', false);
});

test("the phone's calendar gets each change of the events, and keeps what it has while they can't be read", async () => {
  changeSettings({ syncToSystem: true });
  await vi.advanceTimersByTimeAsync(5000);
  syncToSystemCalendar.mockClear();
  await changeRecord(eventList, () => [FULL_EVENT]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(syncToSystemCalendar).toHaveBeenCalledExactlyOnceWith([FULL_EVENT], '2025-10-06', false);

  store.failing.reads = true;
  // Drops the loaded records, so that the events would have to be read again from a store that now
  // fails.
  setApp({ records: {} });
  appGoes('active');
  await vi.advanceTimersByTimeAsync(5000);
  // Still the one call from above: unreadable events must not reach the calendar as an empty list.
  expect(syncToSystemCalendar).toHaveBeenCalledOnce();
});
