import { beforeEach, expect, test, vi } from 'vitest';
import type {
  DeviceCalendar,
  DeviceCalendarService,
  DeviceEvent,
  NewDeviceEvent,
} from '@/platform/deviceCalendar';
import { memoryTextStore, replaceTextStore } from '@/platform/storage';
import {
  loadSystemOccurrences,
  removeSystemCalendarSync,
  requestSystemCalendar,
  syncToSystemCalendar,
  systemCalendarSupported,
} from './systemCalendar';

const TODAY = '2025-04-16';
const MEETING = { id: 'a', title: '开会', date: TODAY, start: '09:00', end: '10:00' };
const DINNER: NewDeviceEvent = {
  title: '聚餐',
  location: '',
  notes: '',
  allDay: false,
  start: new Date(2025, 3, 17, 18, 30),
  end: new Date(2025, 3, 17, 20),
  alarms: [],
  recurrence: null,
};
const TRIP = { id: 'b', title: '出差', date: '2025-05-01' };

let device: ReturnType<typeof memoryCalendar>;
let inBrowser: boolean;
vi.mock('@/platform/deviceCalendar', () => ({
  get deviceCalendar() {
    return inBrowser ? null : device;
  },
}));

beforeEach(() => {
  replaceTextStore(memoryTextStore());
  device = memoryCalendar();
  inBrowser = false;
});

/** A device's calendars in memory, with a family calendar of the user's and the failures of one. */
function memoryCalendar() {
  const calendars = new Map<string, DeviceCalendar>([
    ['1', { id: '1', title: '家庭', color: '#00FF00', owner: 'me@example.com' }],
  ]);
  const events = new Map<string, { calendarId: string } & NewDeviceEvent>();
  const state = {
    allowed: true,
    /** How many events can still be created before the device fails. */
    creations: Number.POSITIVE_INFINITY,
    deletions: true,
  };
  let lastId = 1;
  const newId = () => String(++lastId);
  const check = (works: boolean) => {
    if (!works || !state.allowed) throw new Error('the device refuses');
  };
  const service: DeviceCalendarService = {
    platform: 'android',
    isAllowed: async () => state.allowed,
    askForAccess: async () => state.allowed,
    calendars: async () => {
      check(true);
      return [...calendars.values()];
    },
    createCalendar: async (calendar) => {
      check(true);
      const id = newId();
      calendars.set(id, { id, ...calendar });
      return id;
    },
    deleteCalendar: async (id) => {
      check(state.deletions && calendars.delete(id));
      for (const [eventId, { calendarId }] of events) {
        if (calendarId === id) events.delete(eventId);
      }
    },
    events: async (ids) =>
      [...events]
        .filter(([, { calendarId }]) => ids.includes(calendarId))
        .map(([id, event]): DeviceEvent => ({ id, ...event })),
    createEvent: async (calendarId, event) => {
      check(calendars.has(calendarId) && state.creations-- > 0);
      const id = newId();
      events.set(id, { calendarId, ...event });
      return id;
    },
    deleteEvent: async (id) => {
      check(state.deletions);
      events.delete(id);
    },
  };
  return { ...service, state, calendarList: calendars, eventList: events };
}

/** The titles of a calendar's events, or undefined when there is no such calendar. */
function held(title: string): string[] | undefined {
  const calendar = [...device.calendarList.values()].filter((it) => it.title === title);
  if (calendar.length === 0) return undefined;
  const ids = calendar.map(({ id }) => id);
  return [...device.eventList.values()]
    .filter(({ calendarId }) => ids.includes(calendarId))
    .map((event) => event.title)
    .sort();
}

test('the copy is written once, and again whenever the plan is another', async () => {
  const copied = { ok: true, written: 2, truncated: false };
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY)).toEqual(copied);
  expect(held('岚书')).toEqual(['出差', '开会']);
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY)).toEqual({ ...copied, skipped: true });
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY, true)).toEqual(copied);
  expect(held('岚书')).toEqual(['出差', '开会']);
});

test('a copy that broke off leaves no doubles, and going back to the plan before writes it', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  device.state.creations = 1;
  expect(await syncToSystemCalendar([MEETING, TRIP], TODAY)).toMatchObject({
    ok: false,
    error: 'the device refuses',
  });
  device.state.creations = 10;
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ ok: true, written: 1 });
  expect(held('岚书')).toEqual(['开会']);
});

test('an event that could not be deleted is deleted by the next copy', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  device.state.deletions = false;
  expect(await syncToSystemCalendar([TRIP], TODAY)).toMatchObject({ ok: true, written: 1 });
  device.state.deletions = true;
  await syncToSystemCalendar([TRIP], TODAY);
  expect(held('岚书')).toEqual(['出差']);
});

test('two copies at once write one', async () => {
  await Promise.all([
    syncToSystemCalendar([MEETING], TODAY, true),
    syncToSystemCalendar([MEETING], TODAY),
  ]);
  expect(held('岚书')).toEqual(['开会']);
});

test('a calendar that the user deleted comes back with an unchanged copy', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  await device.deleteCalendar('2');
  expect(held('岚书')).toBeUndefined();
  await syncToSystemCalendar([MEETING], TODAY);
  expect(held('岚书')).toEqual(['开会']);
});

test('the calendar is remembered until it is really deleted', async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  device.state.deletions = false;
  expect(await removeSystemCalendarSync()).toBe(false);
  device.state.deletions = true;
  expect(await removeSystemCalendarSync()).toBe(true);
  expect(held('岚书')).toBeUndefined();
  expect(await removeSystemCalendarSync()).toBe(true);
});

test("on a phone set up from a backup, another calendar under the known id is not the app's", async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  device = memoryCalendar();
  const work = await device.createCalendar({ title: '工作', color: null, owner: 'me@example.com' });
  await device.createEvent(work, { ...DINNER, title: '年会' });
  await syncToSystemCalendar([MEETING], TODAY, true);
  expect(held('工作')).toEqual(['年会']);
  expect(held('岚书')).toEqual(['开会']);
});

test("other calendars' events are shown, the copy of the own ones is not", async () => {
  await syncToSystemCalendar([MEETING], TODAY);
  await device.createEvent('1', DINNER);
  expect(await loadSystemOccurrences(TODAY, '2025-04-30')).toEqual([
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
  ]);
});

test.each([
  ['android', '2025-05-01T00:00Z', '2025-05-02T00:00Z', '2025-06-30T23:59Z'],
  ['ios', '2025-05-01T00:00', '2025-05-01T23:59:59', '2025-06-30T23:59'],
] as const)('an all-day event lies on its day on %s', async (platform, start, end, until) => {
  device.platform = platform;
  const series = { ...TRIP, repeat: 'weekly', repeatUntil: '2025-06-30' };
  await syncToSystemCalendar([series], TODAY);
  expect([...device.eventList.values()]).toMatchObject([
    {
      start: new Date(start),
      end: new Date(end),
      recurrence: { frequency: 'weekly', interval: 1, end: new Date(until) },
    },
  ]);
});

test.each([
  ['without access', false, 'denied'],
  ['in a browser', true, 'there are no device calendars here'],
])('%s everything says no', async (_, isBrowser, error) => {
  inBrowser = isBrowser;
  device.state.allowed = false;
  expect(systemCalendarSupported()).toBe(!isBrowser);
  expect(await requestSystemCalendar()).toBe(false);
  expect(await loadSystemOccurrences(TODAY, TODAY)).toEqual([]);
  expect(await syncToSystemCalendar([MEETING], TODAY)).toMatchObject({ ok: false, error });
});
