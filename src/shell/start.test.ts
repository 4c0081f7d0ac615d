/*
 * Tests how the app starts and how its stack of screens behaves, with the real state, navigation
 * and reactions on top of a text store in memory. Each test gets a new store and a new state; it
 * fills the store first, then calls start, and compares the names on the stack. A restart is
 * played by resetting the state while the store stays. Writes to the store come later than the
 * change that causes them, so the tests wait for them.
 */
import './testWindow';
import './declarations';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { changeSettings } from '@/core/changeSettings';
import {
  editPlace,
  goBack,
  open,
  openCalendarAt,
  openLink,
  openTab,
  stepBack,
  topPlace,
} from '@/core/navigation';
import { screenOf } from '@/core/screen';
import { normalizeSettings, SETTINGS_STORAGE_KEY } from '@/core/settings';
import { app, initialState, setApp } from '@/core/state';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { zodiac } from '@/daily/calendar/screens/zodiac/tool';
import { openNewEvent } from '@/daily/events/screens/form/openForm';
import { openReminder } from '@/daily/reminders/actions/openReminder';
import { ask, notify } from '@/platform/dialog';
import { takeTap } from '@/platform/notifications';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { launchLink } from '@/platform/window/links';
import { screenFromUrl } from './links';
import { startReactions } from './reactions';
import { runSelfCheck } from './selfCheck';
import { start } from './start';

// Replaced so that a test can see what was asked for without carrying it out.
vi.mock('./selfCheck', () => ({ runSelfCheck: vi.fn() }));
vi.mock('@/platform/appState', () => ({ onAppState: () => () => {} }));
// The user agrees to each question unless a test says otherwise for one call.
vi.mock('@/platform/dialog', () => ({ notify: vi.fn(), ask: vi.fn(async () => true) }));
// The rest of the module stays real; only the tap is replaced, and null means that no reminder
// started the app.
vi.mock('@/platform/notifications', async (original) => ({
  ...(await original<object>()),
  takeTap: vi.fn(async () => null),
}));
// By default no link starts the app, and none arrives later.
vi.mock('@/platform/window/links', () => ({
  launchLink: vi.fn(async () => null),
  onLink: () => () => {},
}));

/**
 * The store of the running test. Tests reach into its texts directly and can make its reads fail.
 */
let device: ReturnType<typeof memoryTextStore>;
let stop: () => void;
// The new store has to be in place before the reactions start, so that they work on it. The second
// argument of setApp replaces the whole state, so nothing is left of the test before.
beforeEach(() => {
  vi.mocked(notify).mockClear();
  device = memoryTextStore();
  replaceTextStore(device);
  setApp(initialState(), true);
  stop = startReactions();
});
// Without this, the reactions of one test would still answer to the state changes of the next.
afterEach(() => stop());

/**
 * Names from the bottom of the stack to the top.
 */
const screens = () => app().stack.map(({ screen }) => screen);

/**
 * Has to run before start, which reads the settings.
 */
function store(settings: object): void {
  device.texts.set(SETTINGS_STORAGE_KEY, JSON.stringify(settings));
}

// The name is matched without regard to capitals, and what follows it is dropped:
// 'Calendar/2025?x=1' gives 'calendar'. The name 'constructor' is there because plain objects
// inherit it, so a careless lookup would find something.
test.each([
  ['lanshu://Calendar/2025?x=1', 'calendar'],
  ['lanshu://settings', 'settings'],
  ['lanshu://', 'home'],
  ['lanshu://annForm', null],
  // Browsers have no widgets.
  ['lanshu://widget', null],
  ['lanshu://constructor', null],
  [null, null],
])('%s opens %s', (url, screen) => {
  expect(screenFromUrl(url)).toBe(screen);
});

// A link that leads somewhere wins over the last screen, and an unknown one falls back to it. Some
// screens are put on top of home, while 'me' stands alone at the bottom.
test.each([
  [null, 'holidays', ['home', 'holidays']],
  [null, 'me', ['me']],
  [null, 'festival', ['home']],
  [null, 'nowhere', ['home']],
  ['lanshu://zodiac', 'me', ['home', 'zodiac']],
  ['lanshu://nowhere', 'me', ['me']],
])('the link %s and the last screen %s start at %j', async (link, lastScreen, stack) => {
  vi.mocked(launchLink).mockResolvedValueOnce(link);
  store({ lastScreen });
  await start();
  expect(app().ready).toBe(true);
  expect(screens()).toEqual(stack);
});

// Covers both ways to get no link: a promise that is rejected and one that never settles.
test('a link that fails or never comes ends the splash all the same', async () => {
  vi.useFakeTimers();
  vi.mocked(launchLink).mockRejectedValueOnce(new Error('no links'));
  await start();
  expect(app().ready).toBe(true);

  // The first start has set this already, so without the reset the second check would prove
  // nothing.
  setApp({ ready: false });
  vi.mocked(launchLink).mockReturnValueOnce(new Promise(() => {}));
  const started = start();
  // The start gives up waiting within these two seconds, which pass at once on the fake clock.
  await vi.advanceTimersByTimeAsync(2000);
  await started;
  expect(app().ready).toBe(true);
  // The later tests wait in real time.
  vi.useRealTimers();
});

// Each text breaks off in the middle, so it can't be parsed. The events come out as an empty list
// that is marked as damaged.
test('every broken record still starts the app', async () => {
  for (const key of [SETTINGS_STORAGE_KEY, 'lanshu.events.v1', 'lanshu.unsaved.v1']) {
    device.texts.set(key, '{"broken');
  }
  await start();
  expect(app()).toMatchObject({
    ready: true,
    records: { 'lanshu.events.v1': { value: [], trouble: 'damaged' } },
  });
  expect(screens()).toEqual(['home']);
});

test('what a developer has asked for is carried out at one start only', async () => {
  const request = '{"action":"app-lock"}';
  device.texts.set('lanshu.selftest', request);
  await start();
  // The check may run after start has ended. It gets the stored text unchanged.
  await vi.waitFor(() => expect(runSelfCheck).toHaveBeenCalledExactlyOnceWith(request));
  // With the request gone from the store, another start has nothing to carry out.
  expect(device.texts.has('lanshu.selftest')).toBe(false);
});

test('settings that could not be read are taken up as soon as they can', async () => {
  store({ lang: 'en', appLock: false });
  device.failing.reads = true;
  await start();
  // The default language, since the stored one could not be read.
  expect(app().settings.lang).toBe('zh');
  device.failing.reads = false;
  // There is no second start: a new time in the state is enough to have the settings read again.
  setApp({ now: new Date() });
  await vi.waitFor(() => expect(app().settings.lang).toBe('en'));
});

test('a setting goes on and off again, and what another window has changed stays', async () => {
  const stored = () => JSON.parse(device.texts.get(SETTINGS_STORAGE_KEY) ?? '{}');
  // Written past the app, whose own state still has the old language. Saving that whole state
  // would undo this change.
  device.texts.set(SETTINGS_STORAGE_KEY, JSON.stringify({ ...app().settings, lang: 'en' }));
  // Ends on the value it began with, so a return to the default has to be written too.
  for (const showFaith of [true, false]) {
    changeSettings({ showFaith });
    expect(app().settings.showFaith).toBe(showFaith);
    await vi.waitFor(() => expect(stored()).toMatchObject({ lang: 'en', showFaith }));
  }
});

test('the next start begins where this one ended, but never in a form', async () => {
  await start();
  open(zodiac);
  // A second opening of the screen on top adds nothing, as the stack below shows.
  open(zodiac);
  openNewEvent();
  expect(screens()).toEqual(['home', 'zodiac', 'eventForm']);
  await vi.waitFor(() =>
    expect(
      normalizeSettings(JSON.parse(device.texts.get(SETTINGS_STORAGE_KEY) ?? '')).lastScreen,
    ).toBe('zodiac'),
  );
});

/** Writes the title of the event in the open form. */
function write(title: string): void {
  // The form has to be on top, with a draft in it.
  const { id, at } = topPlace() as { id: number; at: { draft: object } };
  // The other fields are copied along, so that only the title changes.
  editPlace(id, { ...at, draft: { ...at.draft, title } });
}

test('a form that is not saved stays on top of what a link opens, also at the next start', async () => {
  await start();
  openNewEvent();
  // Like typing: the last of several quick changes has to reach the store.
  for (const title of ['交', '交房', '交房租']) write(title);
  openLink('settings');
  expect(screens()).toEqual(['home', 'settings', 'eventForm']);
  // Searches all stored texts, so the test doesn't depend on the key that holds the form.
  await vi.waitFor(() => expect([...device.texts.values()].join()).toContain('交房租'));

  // The app forgets everything and the device keeps its texts, as at a real restart.
  setApp(initialState(), true);
  vi.mocked(launchLink).mockResolvedValueOnce('lanshu://calendar');
  await start();
  expect(screens()).toEqual(['calendar', 'eventForm']);
  expect(topPlace()).toMatchObject({ at: { draft: { title: '交房租' } }, unsaved: true });
});

test('a reminder that starts the app opens over a half-filled form, which stays until it is left', async () => {
  await start();
  openNewEvent();
  write('交房租');
  await vi.waitFor(() => expect([...device.texts.values()].join()).toContain('交房租'));

  setApp(initialState(), true);
  store({ lastScreen: 'zodiac' });
  // The reminder's id, then '@' and its time.
  vi.mocked(takeTap).mockResolvedValueOnce('todo:1@2025-10-06T01:00:00.000Z');
  await start();
  expect(screens()).toEqual(['home', 'zodiac', 'eventForm', 'notes']);
  openTab('calendar');
  // The form can't be dropped, so the calendar lies at the bottom as its tab and once more on top,
  // where it can be seen.
  expect(screens()).toEqual(['calendar', 'eventForm', 'calendar']);
});

test('each reminder opens a screen that takes what it is opened at, also when it is open already', async () => {
  const person = { id: 'ann_1', name: '妈妈', calendar: 'solar', month: 5, day: 1 };
  device.texts.set('lanshu.anniversaries.v1', JSON.stringify([person]));
  const ids = ['evt:1:2025-10-06', 'todo:1', 'habit:1:2025-10-06', 'backup', 'ann_1', 'gone'];
  // The first round opens the screens and the second finds them on the stack.
  for (const id of [...ids, ...ids]) {
    await openReminder(`${id}@2025-10-06T01:00:00.000Z`);
    const { screen, at } = topPlace();
    // The name stands on both sides so that a failure tells which screen it was.
    expect([screen, screenOf(screen).fits(at)]).toEqual([screen, true]);
  }
  // Twelve openings leave five screens above home, none of them twice.
  expect(screens()).toEqual(['home', 'calendar', 'notes', 'settings', 'annDetail', 'anniversary']);
});

test('of what was half written, the next start opens what today’s app can, and keeps the rest', async () => {
  const form = { screen: 'annForm', at: { id: 'new', draft: { name: '外婆' } } };
  // None of these can be opened: an unknown screen, a form without its content, one with empty
  // content, and one whose title is a number.
  const others = [
    { screen: 'nowhere', at: {} },
    { screen: 'eventForm' },
    { screen: 'eventForm', at: {} },
    { screen: 'eventForm', at: { draft: { date: '2025-10-06', title: 7 }, occurrenceDate: null } },
  ];
  // The same form is stored under both keys but is opened once.
  device.texts.set('lanshu.unsaved.v1', JSON.stringify({ 1: [...others, form], 2: [form] }));
  await start();
  expect(screens()).toEqual(['home', 'annForm']);
  expect(notify).toHaveBeenCalledOnce();
  // The second key is gone, because its only form was opened. The user is told once, not for each
  // of the four.
  const kept = JSON.stringify({ 1: others });
  await vi.waitFor(() => expect(device.texts.get('lanshu.unsaved.v1.damaged')).toBe(kept));
});

test('a form is left only when the user gives up what it holds', async () => {
  openNewEvent();
  // Nothing was written in this form, so it is gone at once.
  stepBack();
  expect(screens()).toEqual(['home']);

  openNewEvent();
  write('交房租');
  // Holds for the next question only; the second attempt gets the usual yes.
  vi.mocked(ask).mockResolvedValueOnce(false);
  await goBack();
  expect(screens()).toEqual(['home', 'eventForm']);
  await goBack();
  expect(screens()).toEqual(['home']);
});

// The calendar is on the stack twice, each time with its own date. Opening the tab then clears the
// stack, as no unsaved form is in it, and starts without a date.
test('each screen keeps what it was opened at, and the one below its own', () => {
  openCalendarAt('2025-10-01');
  open(holidays, { year: 2027 });
  openCalendarAt('2027-01-01');
  expect(app().stack.map(({ at }) => at)).toEqual([
    {},
    { date: '2025-10-01' },
    { year: 2027 },
    { date: '2027-01-01' },
  ]);
  openTab('calendar');
  expect(app().stack).toMatchObject([{ screen: 'calendar', at: {} }]);
});
