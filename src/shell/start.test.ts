import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { go, goBack, goTab, openCalendarAt, openLink, openNextHoliday } from '@/app/navigation';
import { initialState, root, setRoot } from '@/app/state';
import { editEventDraft, openNewEvent } from '@/events/actions';
import { launchLink } from '@/platform/links';
import { memoryTextStore, replaceTextStore } from '@/platform/storage';
import { normalizeSettings, SETTINGS_STORAGE_KEY } from '@/settings/settings';
import { startReactions } from './reactions';
import { screenFromUrl } from './screens/links';
import { start } from './start';

vi.mock('@/platform/pageLanguage', () => ({ setPageLanguage: () => {} }));
vi.mock('@/platform/links', () => ({
  launchLink: vi.fn(async () => null),
  onLink: () => () => {},
}));

let device: ReturnType<typeof memoryTextStore>;
let stop: () => void;
beforeEach(() => {
  device = memoryTextStore();
  replaceTextStore(device);
  setRoot(initialState(), true);
  stop = startReactions();
});
afterEach(() => stop());

function store(settings: object): void {
  device.texts.set(SETTINGS_STORAGE_KEY, JSON.stringify(settings));
}

test.each([
  ['lanshu://Calendar/2025?x=1', 'calendar'],
  ['lanshu://settings', 'settings'],
  ['lanshu://', 'home'],
  ['lanshu://annForm', null],
  ['lanshu://constructor', null],
  [null, null],
])('%s opens %s', (url, screen) => {
  expect(screenFromUrl(url)).toBe(screen);
});

test.each([
  [null, 'holidays', ['home', 'holidays']],
  [null, 'me', ['me']],
  [null, 'festival', ['home']],
  [null, 'tarot', ['home']],
  ['lanshu://zodiac', 'me', ['home', 'zodiac']],
  ['lanshu://nowhere', 'me', ['me']],
])('the link %s and the last screen %s start at %j', async (link, lastScreen, stack) => {
  vi.mocked(launchLink).mockResolvedValueOnce(link);
  store({ lastScreen });
  await start();
  expect(root()).toMatchObject({ ready: true, stack });
});

test('a link that fails or never comes ends the splash all the same', async () => {
  vi.useFakeTimers();
  vi.mocked(launchLink).mockRejectedValueOnce(new Error('no links'));
  await start();
  expect(root().ready).toBe(true);

  setRoot({ ready: false });
  vi.mocked(launchLink).mockReturnValueOnce(new Promise(() => {}));
  const started = start();
  await vi.advanceTimersByTimeAsync(2000);
  await started;
  expect(root().ready).toBe(true);
  vi.useRealTimers();
});

test('every broken record still starts the app', async () => {
  for (const key of [SETTINGS_STORAGE_KEY, 'lanshu.events.v1', 'lanshu.anniversaries.v1']) {
    device.texts.set(key, '{"broken');
  }
  await start();
  expect(root()).toMatchObject({ ready: true, events: [], anniversaries: [], stack: ['home'] });
});

test.each([
  { unsavedForm: 'nowhere' },
  { unsavedForm: 'eventForm', eventDraft: { title: '组会' } },
])('a half written form that is not like today’s is left out: %j', async (unsaved) => {
  device.texts.set('lanshu.unsaved.v1', JSON.stringify({ ...root(), ...unsaved }));
  await start();
  expect(root()).toMatchObject({ ready: true, unsavedForm: null, stack: ['home'] });
});

test('a half written event is kept when only the other form has changed since', async () => {
  const unsaved = { ...root(), unsavedForm: 'eventForm', anniversaryDraft: {} };
  device.texts.set('lanshu.unsaved.v1', JSON.stringify(unsaved));
  await start();
  expect(root()).toMatchObject({
    stack: ['home', 'eventForm'],
    anniversaryDraft: initialState().anniversaryDraft,
  });
});

test('settings that could not be read are taken up as soon as they can', async () => {
  store({ lang: 'en', appLock: false });
  device.failing.reads = true;
  await start();
  expect(root().settings.lang).toBe('zh');
  device.failing.reads = false;
  setRoot({ now: new Date() });
  await vi.waitFor(() => expect(root().settings.lang).toBe('en'));
});

test('the next start begins where this one ended, but never in a form', async () => {
  await start();
  go('zodiac');
  go('zodiac');
  go('eventForm');
  expect(root().stack).toEqual(['home', 'zodiac', 'eventForm']);
  await vi.waitFor(() =>
    expect(
      normalizeSettings(JSON.parse(device.texts.get(SETTINGS_STORAGE_KEY) ?? '')).lastScreen,
    ).toBe('zodiac'),
  );
});

test('a form that is not saved stays on top of what a link opens, also at the next start', async () => {
  await start();
  openNewEvent();
  editEventDraft({ ...root().eventDraft, title: '交房租' });
  openLink('settings');
  expect(root().stack).toEqual(['home', 'settings', 'eventForm']);
  await vi.waitFor(() => expect([...device.texts.values()].join()).toContain('交房租'));

  setRoot(initialState(), true);
  vi.mocked(launchLink).mockResolvedValueOnce('lanshu://calendar');
  await start();
  expect(root()).toMatchObject({
    stack: ['calendar', 'eventForm'],
    eventDraft: { title: '交房租' },
  });
});

test('the calendar keeps the day it was opened at until it is left', () => {
  openCalendarAt('2025-10-01');
  go('festival');
  expect(root().focusDate).toBe('2025-10-01');
  goBack();
  goBack();
  expect(root()).toMatchObject({ stack: ['home'], focusDate: null });
  openCalendarAt('2025-10-01');
  goTab('calendar');
  expect(root()).toMatchObject({ stack: ['calendar'], focusDate: null });
});

test("in December the next holiday opens next year's, and the tools this year's", () => {
  setRoot({ now: new Date(2026, 11, 23) });
  openNextHoliday();
  expect(root()).toMatchObject({ stack: ['home', 'holidays'], holidayYear: 2027 });
  goBack();
  go('holidays');
  expect(root().holidayYear).toBeNull();
});
