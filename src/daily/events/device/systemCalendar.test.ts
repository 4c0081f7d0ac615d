/*
 * Runs the copying, reading and removal of calendar events against a phone and a text store that
 * are both kept in memory. Before a test, take() sets up an empty store and a new phone and loads
 * the platform's calendar module afresh on top of that phone. Tests then call the exported
 * functions and judge them by their results and by what the phone holds or lists as changes. The
 * phone numbers calendars and events in one sequence, so literal ids depend on the order of
 * creation: "1" is there from the start, "2" is usually the app's calendar and "3" its first
 * event.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { timeText } from '@/base/dates';
import type { DeviceCalendarService, NewDeviceEvent } from '@/platform/deviceCalendar';
import { phoneCalendars } from '@/platform/phoneCalendars.memory';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import {
  loadSystemOccurrences,
  removeSystemCalendarSync,
  requestSystemCalendar,
  syncToSystemCalendar,
  systemCalendarSupported,
} from './systemCalendar';

const TODAY = '2025-04-16';
const MEETING = {
  ...{ id: 'a', title: '开会', date: TODAY, start: '09:00', end: '10:00' },
  ...{ location: '三楼', note: '带电脑', remind: 7 },
};
/**
 * The offsets are written out because this is evaluated before beforeEach sets the time zone.
 */
const DINNER: NewDeviceEvent = {
  title: '聚餐',
  location: '',
  notes: '',
  allDay: false,
  start: new Date('2025-04-17T18:30+08:00'),
  end: new Date('2025-04-17T20:00+08:00'),
  alarms: [],
  recurrence: null,
};
const TRIP = { id: 'b', title: '出差', date: '2025-05-01' };

let phone: ReturnType<typeof phoneCalendars>;
let device: DeviceCalendarService | null;
// The getter reads the variable at each access, so a test can exchange the device or set it to
// null after systemCalendar.ts has been loaded.
vi.mock('@/platform/deviceCalendar', () => ({
  get deviceCalendar() {
    return device;
  },
}));

beforeEach(async () => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  await take('android');
});

/** Goes on with a new phone, without what the app has stored on the last one. */
async function take(os: 'android' | 'ios') {
  replaceTextStore(memoryTextStore());
  phone = phoneCalendars(os);
  // Makes the import below run the platform module again, so that it sees this phone and this
  // system. Modules imported at the top stay as they are, and with them the text store that was
  // just replaced.
  vi.resetModules();
  vi.doMock('react-native', () => ({ Platform: { OS: os } }));
  vi.doMock('expo-calendar', () => ({ listEvents: phone.listEvents }));
  vi.doMock('expo-calendar/legacy', () => phone.legacy);
  // With its ending, because without one the tests get the browser's module.
  ({ deviceCalendar: device } = await import('@/platform/deviceCalendar.ts' as string));
}

/** The titles of a calendar's events in April and May, or undefined when there is no such calendar. */
function held(title: string): string[] | undefined {
  if (!phone.calendars.some((calendar) => calendar.title === title)) return undefined;
  // Cuts off the date and the space after it: "2025-04-16 开会" becomes "开会".
  return phone.shown(title, '2025-04-01', '2025-05-31').map((line) => line.slice(11));
}

test('the copy is written once, and again whenever the plan is another', async () => {
  // The count is the size of the plan, not the number of creations, so it is 2 for a skipped copy
  // as well.
  const copied = { ok: true, written: 2, truncated: false, cloud: null };
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY)).toEqual(copied);
  expect(held('岚书')).toEqual(['开会', '出差']);
  const written = { location: '三楼', notes: '带电脑', alarms: [{ relativeOffset: -7 }] };
  expect(await phone.legacy.getEventAsync('3')).toMatchObject(written);
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY)).toEqual({ ...copied, skipped: true });
  // Force takes the mark from every remembered copy. All events are then created once more before
  // the old ones are deleted, which the next line would show as doubles if the deletion were left
  // out.
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY, true)).toEqual(copied);
  expect(held('岚书')).toEqual(['开会', '出差']);
});

test('after a flight, the copy keeps the hours that the app shows', async () => {
  const begins = async () => {
    const [event] =
      (await device?.events(['2'], new Date('2025-04-16'), new Date('2025-04-18'))) ?? [];
    return event?.start && timeText(event.start);
  };
  await syncToSystemCalendar([MEETING], TODAY);
  vi.stubEnv('TZ', 'Europe/London');
  // The event was written for 09:00 in Shanghai, which is 01:00 UTC and 02:00 in London's summer
  // time. The next copy computes another instant from the same "09:00", so the mark differs and
  // the event is replaced, though the day was already checked.
  expect(await begins()).toBe('02:00');
  await syncToSystemCalendar([MEETING], TODAY);
  expect(await begins()).toBe('09:00');
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ skipped: true });
});

test('a series that began in winter is copied again where summer has another time', async () => {
  const series = { ...MEETING, date: '2025-01-06', repeat: 'weekly' };
  vi.stubEnv('TZ', 'America/New_York');
  await syncToSystemCalendar([series], TODAY);
  // On 6 January both places are 300 minutes behind UTC, so start and end are the same instants.
  // Only the offsets for January and July tell them apart: 300 and 240 in New York, 300 and 300 in
  // Cancun.
  vi.stubEnv('TZ', 'America/Cancun');
  expect(await syncToSystemCalendar([series], TODAY)).not.toHaveProperty('skipped');
});

test('a day on which one event passed makes one deletion, and no creation', async () => {
  const events = [MEETING, TRIP, { ...TRIP, id: 'c', title: '例会', repeat: 'weekly' }];
  await syncToSystemCalendar(events, TODAY);
  phone.changes.length = 0;
  await syncToSystemCalendar(events, '2025-04-17');
  // The new day makes the app look at all copies, but their marks hold no more of today than its
  // year, so the two events that remain are not rewritten.
  expect(phone.changes).toEqual(['deleted 开会']);
});

test('what somebody deletes or moves in the calendar is written anew on the next day', async () => {
  const events = [TRIP, { ...TRIP, id: 'c', title: '体检' }, { ...TRIP, id: 'd', title: '搬家' }];
  await syncToSystemCalendar(events, TODAY);
  await phone.legacy.deleteEventAsync('3');
  // All three events begin on 1 May and keep their order, so "3" is 出差 and "4" is 体检. The check
  // compares title and start, and a moved start costs the copy its mark.
  await phone.legacy.updateEventAsync('4', { startDate: new Date('2025-04-30') });
  phone.changes.length = 0;
  await syncToSystemCalendar(events, '2025-04-17');
  expect(phone.changes).toEqual(['created 出差', 'created 体检', 'deleted 体检']);
});

test('a copy that broke off leaves no doubles, and going back to the plan before writes it', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  // The creation of 出差 fails after the store was told that it is being written. That note makes
  // the next copy look for it on 1 May, though the day counts as checked, and delete it if it got
  // in.
  Object.assign(phone.state, { creations: 0, failsLate: true });
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY)).toMatchObject({
    ok: false,
    error: 'the device refuses',
  });
  phone.state.creations = 10;
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ ok: true, written: 1 });
  expect(held('岚书')).toEqual(['开会']);
});

test.each([0, 1])(
  'what an earlier version copied stays until all is written anew, also when that breaks off after %i events',
  async (creations) => {
    const store = memoryTextStore();
    replaceTextStore(store);
    await syncToSystemCalendar([MEETING, TRIP], TODAY);
    // Ids without marks match nothing in the plan, so both events are missing and both old copies
    // are due to go.
    const remembered = '{"calendarId":"2","eventIds":["3","4"],"hash":"[2]"}';
    store.texts.set('lanshu.syscal.sync.v1', remembered);
    Object.assign(phone.state, { creations, failsLate: true });
    await syncToSystemCalendar([MEETING, TRIP], TODAY);
    // Other entries are allowed here, because new events may stand beside the old ones until the
    // deletions, which come last.
    expect(held('岚书')).toEqual(expect.arrayContaining(['开会', '出差']));
    // Two are enough for either case: after 0 creations both events are still to be written, after
    // 1 only 出差 is.
    phone.state.creations = 2;
    await syncToSystemCalendar([MEETING, TRIP], TODAY);
    expect(held('岚书')).toEqual(['开会', '出差']);
    expect(phone.changes).toContain('deleted 出差');
  },
);

test.each([
  ['deletions', 'deletions'],
  ['everything from then on', 'allowed'],
] as const)(
  'an event is deleted by the next copy where the phone refused %s',
  async (_, refused) => {
    await syncToSystemCalendar([MEETING], TODAY);
    // The new event is created before the first deletion, so the copy counts as done even if the
    // phone refuses everything afterwards. The old event stays in the saved list and is tried
    // again.
    vi.spyOn(phone.legacy, 'deleteEventAsync').mockImplementationOnce(async () => {
      phone.state[refused] = false;
      throw new Error('the device refuses');
    });
    expect(await syncToSystemCalendar([TRIP], TODAY)).toMatchObject({ ok: true, written: 1 });
    phone.state[refused] = true;
    await syncToSystemCalendar([TRIP], TODAY);
    expect(held('岚书')).toEqual(['出差']);
  },
);

test('two copies at once write one', async () => {
  // The second call waits for the first and reads what it saved. Side by side, both would find
  // nothing stored and create a calendar.
  await Promise.all([
    syncToSystemCalendar([MEETING], TODAY, true),
    syncToSystemCalendar([MEETING], TODAY),
  ]);
  expect(held('岚书')).toEqual(['开会']);
});

test('a calendar that the user deleted comes back with an unchanged copy', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  await device?.deleteCalendar('2');
  expect(held('岚书')).toBeUndefined();
  // The list of calendars is asked for on every run, even on a day already checked. Without its
  // calendar, the app drops the remembered copies and starts from nothing.
  await syncToSystemCalendar([MEETING], TODAY);
  expect(held('岚书')).toEqual(['开会']);
});

test('the calendar is remembered until it is really deleted', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  phone.state.deletions = false;
  // The state is cleared only after the deletion, so the failure leaves the id for the next try.
  expect(await removeSystemCalendarSync()).toBe(false);
  phone.state.deletions = true;
  expect(await removeSystemCalendarSync()).toBe(true);
  expect(held('岚书')).toBeUndefined();
  expect(await removeSystemCalendarSync()).toBe(true);
});

test.each([
  ['Android', 'android', false],
  ['an iPhone', 'ios', false],
  ['an iPhone that keeps it in a cloud', 'ios', true],
] as const)(
  'the app knows its calendar when it is installed anew on %s',
  async (_, os, isCloud) => {
    await take(os);
    phone.state.hidesLocal = isCloud;
    await syncToSystemCalendar([MEETING], TODAY);
    replaceTextStore(memoryTextStore());
    expect(await loadSystemOccurrences(TODAY, TODAY)).toEqual({ occurrences: [], unread: [] });
    // Without a remembered id, the calendar found on the phone counts as a leftover: it is
    // deleted, and a new one takes its place.
    await syncToSystemCalendar([TRIP], TODAY);
    expect(held('岚书')).toEqual(['出差']);

    replaceTextStore(memoryTextStore());
    expect(await removeSystemCalendarSync()).toBe(true);
    expect(held('岚书')).toBeUndefined();
  },
);

test("on a phone set up from a backup, another calendar under the known id is not the app's", async () => {
  const store = memoryTextStore();
  replaceTextStore(store);
  await syncToSystemCalendar([MEETING], TODAY);
  await take('android');
  replaceTextStore(store);
  await phone.legacy.createCalendarAsync({
    title: '工作',
    ownerAccount: 'me@example.com',
    source: { type: 'com.example', name: 'me@example.com' },
  });
  // This event gets the id "3", which the restored store remembers as the copy of 开会. The
  // remembered copies must be dropped along with the calendar, or the forced run would delete it.
  await device?.createEvent('2', { ...DINNER, title: '年会' });
  await syncToSystemCalendar([MEETING], TODAY, true);
  expect(held('工作')).toEqual(['年会']);
  expect(held('岚书')).toEqual(['开会']);
});

test.each([
  ['its own account', false, 'local', null],
  ["the cloud's, where that hides its own", true, 'cloud', 'iCloud'],
])('an iPhone keeps the copy in %s', async (_, hidesLocal, account, cloud) => {
  await take('ios');
  phone.state.hidesLocal = hidesLocal;
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ ok: true, cloud });
  expect(phone.calendars.slice(1)).toMatchObject([{ title: '岚书', source: { id: account } }]);
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ skipped: true, cloud });
});

test('two iPhones with one account keep a copy each, though an earlier version gave both one colour', async () => {
  await take('ios');
  phone.state.hidesLocal = true;
  const old = { title: '岚书', color: '#9B3B2B', sourceId: 'cloud' };
  // Both stores work on the one phone, which stands for the calendars of the shared account.
  const stores = [MEETING, TRIP].map((event) => ({ event, ...memoryTextStore() }));
  for (const { texts } of stores) {
    const calendarId = await phone.legacy.createCalendarAsync(old);
    texts.set('lanshu.syscal.sync.v1', JSON.stringify({ calendarId }));
  }
  const startBoth = async () => {
    for (const { event, ...store } of stores) {
      replaceTextStore(store);
      await syncToSystemCalendar([event], TODAY);
    }
  };
  const random = vi.spyOn(Math, 'random');
  // Fixed draws keep chance out of it: with the same colour, the two would take each other's
  // calendar for their own.
  for (const drawn of [0.1, 0.3, 0.5, 0.7]) random.mockReturnValueOnce(drawn);
  // At first they can't tell whose the other calendar is.
  await startBoth();
  // In the first round, the first device deleted the second's calendar, and the second,
  // remembering no colour, deleted the first's and drew a new one. Now the first knows its old
  // colour, leaves the other calendar alone and makes its own again.
  await startBoth();
  phone.changes.length = 0;
  await startBoth();
  expect(phone.changes).toEqual([]);
  expect(held('岚书')).toEqual(['开会', '出差']);
  expect(await loadSystemOccurrences(TODAY, '2025-05-31')).toMatchObject({ occurrences: [] });

  // The device that made this calendar still knows it by its colour, deletes it and writes a new
  // one; the other device must not touch it.
  Object.assign(phone.calendars[1] ?? {}, { id: 'changed by the phone' });
  await startBoth();
  expect(held('岚书')).toEqual(['开会', '出差']);
});

test('a copy that an iPhone has refused once to delete goes with the next one', async () => {
  await take('ios');
  phone.state.hidesLocal = true;
  await syncToSystemCalendar([MEETING], TODAY);
  // The app is installed anew.
  replaceTextStore(memoryTextStore());
  phone.state.deletions = false;
  await syncToSystemCalendar([MEETING], TODAY);
  expect(held('岚书')).toEqual(['开会', '开会']);
  phone.state.deletions = true;
  // The new calendar took the colour of the one that stayed, so both count as the app's. With
  // another colour, the old one would pass for another device's and remain.
  await syncToSystemCalendar([MEETING], TODAY);
  expect(held('岚书')).toEqual(['开会']);
});

test("other calendars' events are shown, the copy of the own ones is not", async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  await device?.createEvent('1', DINNER);
  const occurrences = [
    {
      system: true,
      date: '2025-04-17',
      event: {
        id: 'sys:4',
        title: '聚餐',
        calendarName: '家庭',
        color: '#00FF00',
        allDay: false,
        start: '18:30',
        end: '20:00',
      },
    },
  ];
  expect(await loadSystemOccurrences(TODAY, '2025-04-30')).toEqual({ occurrences, unread: [] });

  // One that can't be read hides no other.
  const source = { type: 'com.example', name: 'me@example.com' };
  // Reading all calendars together now fails, so each is read alone, and the one that fails is
  // named.
  phone.state.unreadable = [await phone.legacy.createCalendarAsync({ title: '工作', source })];
  expect(await loadSystemOccurrences(TODAY, '2025-04-30')).toEqual({
    occurrences,
    unread: ['工作'],
  });
});

test.each(['android', 'ios'] as const)(
  'the calendar app of %s shows each event on its days',
  async (os) => {
    await take(os);
    // Android gets the two series with an end day by day, iOS gets them as repeating events. The
    // range reaches 2 May so that 课 on 1 May and 值日 on 2 May would show if the end were ignored.
    const series = [
      { id: 'c', title: '例会', date: '2025-03-05', start: '09:00', repeat: 'weekly' },
      { id: 'd', title: '课', date: '2025-03-06', start: '19:00', repeat: 'weekly' },
      { id: 'e', title: '值日', date: '2025-04-18', repeat: 'weekly' },
    ].map((event) => ({ ...event, ...(event.id !== 'c' && { repeatUntil: '2025-04-30' }) }));
    await syncToSystemCalendar([TRIP, ...series], TODAY);
    expect(phone.shown('岚书', TODAY, '2025-05-02')).toEqual([
      '2025-04-16 例会',
      '2025-04-17 课',
      '2025-04-18 值日',
      '2025-04-23 例会',
      '2025-04-24 课',
      '2025-04-25 值日',
      '2025-04-30 例会',
      '2025-05-01 出差',
    ]);
  },
);

test.each([
  ['without access', false, 'denied'],
  ['in a browser', true, 'there are no device calendars here'],
])('%s everything says no', async (_, isBrowser, error) => {
  if (isBrowser) device = null;
  phone.state.allowed = false;
  // Support depends on the platform alone, so it is true without access.
  expect(systemCalendarSupported()).toBe(!isBrowser);
  expect(await requestSystemCalendar()).toBe(false);
  expect(await loadSystemOccurrences(TODAY, TODAY)).toEqual({ occurrences: [], unread: null });
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ ok: false, error });
});
