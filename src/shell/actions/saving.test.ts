/*
 * Tests saving from the user's actions down to the stored text, with a store in memory in place of
 * the device's. Each test starts from a new store and a new state, works through the same actions
 * as the forms, and then looks at the state, the stack or the stored JSON. The store can be made
 * to fail, or be written to directly as another window would do.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { initialState, root, setRoot } from '@/app/state';
import { noteSettings, updateSettings } from '@/app/stored';
import {
  editAnniversaryDraft,
  openNewAnniversary,
  saveAnniversaryDraft,
} from '@/birthdays/actions';
import {
  deleteEvent,
  editEventDraft,
  openEvent,
  openNewEvent,
  openQuickEvent,
  saveEventDraft,
  skipOccurrence,
} from '@/events/actions';
import { EVENTS_STORAGE_KEY } from '@/events/eventList';
import { notify } from '@/platform/dialog';
import { memoryTextStore, replaceTextStore } from '@/platform/storage';
import { SETTINGS_STORAGE_KEY } from '@/settings/settings';

// Messages become a spy, so a test can count them.
vi.mock('@/platform/dialog', () => ({ notify: vi.fn() }));

let device: ReturnType<typeof memoryTextStore>;
// Months count from 0, so today is 6 October 2025 in every test. The store is replaced before the
// state is set, and the calls counted so far are cleared.
beforeEach(() => {
  vi.clearAllMocks();
  device = memoryTextStore();
  replaceTextStore(device);
  setRoot(initialState(new Date(2025, 9, 6)), true);
});

const titles = () => root().events.map(({ title }) => title);

/**
 * Opens the form on a new event and types only a title. The hour is 23, so the event can't last a
 * full hour within its day.
 */
function write(title: string): void {
  openNewEvent({ date: '2025-10-10', hour: 23 });
  editEventDraft({ ...root().eventDraft, title });
}

// Follows one event through its life while a second stands beside it, which shows that a change
// keeps the event's place and a deletion takes only the one meant.
test('an event is saved, changed in its place, skipped once and deleted', async () => {
  write('组会');
  await saveEventDraft();
  write('交房租');
  await saveEventDraft();
  expect(root().stack).toEqual(['home']);

  const [first] = root().events;
  if (!first) throw new Error('nothing was saved');
  // An event from 23:00 ends at 23:59 rather than at midnight, which would belong to the next day.
  expect([first.start, first.end]).toEqual(['23:00', '23:59']);
  openEvent(first, '2025-10-10');
  editEventDraft({ ...root().eventDraft, title: '组会（改）', repeat: 'daily' });
  await saveEventDraft();
  expect(titles()).toEqual(['组会（改）', '交房租']);

  // The later day is skipped first, yet the list below comes out in order of date.
  await skipOccurrence(first.id, '2025-10-12');
  await skipOccurrence(first.id, '2025-10-11');
  expect(root().events[0]?.exDates).toEqual(['2025-10-11', '2025-10-12']);

  await deleteEvent(first.id);
  expect(titles()).toEqual(['交房租']);
  expect(JSON.parse(device.texts.get(EVENTS_STORAGE_KEY) ?? '')).toHaveLength(1);
});

// After the failure the form must still be open and the list empty, so that the user can simply
// save again.
test('a save that fails keeps the form, says so, and leaves no twin behind', async () => {
  write('组会');
  device.failing.writes = true;
  await saveEventDraft();
  expect(root().stack).toEqual(['home', 'eventForm']);
  expect(titles()).toEqual([]);
  expect(notify).toHaveBeenCalledOnce();

  device.failing.writes = false;
  // Two saves of the same draft at once, as from a double tap, must give one event.
  await Promise.all([saveEventDraft(), saveEventDraft()]);
  expect(titles()).toEqual(['组会']);
  expect(root().stack).toEqual(['home']);
});

// The second event is written while the first save is still under way. If both saves started from
// the same old list, the later one would drop the other's event.
test('two changes at once keep each other', async () => {
  write('组会');
  const saving = saveEventDraft();
  write('交房租');
  await Promise.all([saving, saveEventDraft()]);
  expect(titles()).toEqual(['组会', '交房租']);
});

test('what another window of the browser has saved meanwhile stays', async () => {
  write('组会');
  await saveEventDraft();
  const elsewhere = [...root().events, { ...root().events[0], id: 'other', title: '交房租' }];
  // Goes past the app's state, which knows nothing of the second event. The next save keeps it
  // only by starting from the stored list instead of the one in memory.
  device.texts.set(EVENTS_STORAGE_KEY, JSON.stringify(elsewhere));
  write('体检');
  await saveEventDraft();
  expect(titles()).toEqual(['组会', '交房租', '体检']);
});

test('a setting that another window has changed meanwhile stays', async () => {
  const stored = () => JSON.parse(device.texts.get(SETTINGS_STORAGE_KEY) ?? '{}');
  // The store now says 'en' while the state keeps its own language, so writing the whole state
  // back would undo the other window's change.
  device.texts.set(SETTINGS_STORAGE_KEY, JSON.stringify({ ...root().settings, lang: 'en' }));
  updateSettings({ weekStart: 1 });
  noteSettings({ lastScreen: 'me' });
  // Neither call above is awaited, so the test waits until the later change has arrived in the
  // store.
  await vi.waitFor(() => expect(stored().lastScreen).toBe('me'));
  expect(stored()).toMatchObject({ lang: 'en', weekStart: 1 });
});

// The title is kept as typed, and a date that can't be read gives way to today.
test('a sentence that is no event becomes the title of a new one', () => {
  openQuickEvent({ title: '每周一、三、五跑步', date: 'nonsense' });
  expect(root()).toMatchObject({
    stack: ['home', 'eventForm'],
    eventDraft: { title: '每周一、三、五跑步', date: '2025-10-06' },
  });
});

// The refusal is kept in the state and cleared by the next edit. Without a year, 02-29 is
// accepted, since some years have that day, while 02-30 exists in none.
test('a birthday on a day that does not exist is refused with a word', async () => {
  openNewAnniversary();
  editAnniversaryDraft({
    ...root().anniversaryDraft,
    name: '妈妈',
    date: '02-30',
    withYear: false,
  });
  await saveAnniversaryDraft();
  expect(root()).toMatchObject({ anniversaryError: 'annErrRange', anniversaries: [] });
  editAnniversaryDraft({ ...root().anniversaryDraft, date: '02-29' });
  expect(root().anniversaryError).toBeNull();
  await saveAnniversaryDraft();
  expect(root().anniversaries).toMatchObject([{ name: '妈妈', month: 2, day: 29 }]);
});
