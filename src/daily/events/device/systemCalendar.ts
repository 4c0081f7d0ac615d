import { addDays, type DateText, dateOf, dateText } from '@/base/dates';
import { shortHash } from '@/base/ids';
import { ownWork } from '@/base/ownWork';
import { drawn } from '@/base/random';
import { turns } from '@/base/turns';
import {
  type DeviceCalendar,
  type DeviceCalendarService,
  deviceCalendar,
  type NewDeviceEvent,
} from '@/platform/deviceCalendar';
import { planSystemSync, type SystemSyncItem } from './syncPlan';
import {
  type EventCopy,
  NOTHING_COPIED,
  type SystemSyncState,
  saveSyncState,
  syncState,
} from './syncState';
import { mapSystemEvents, type SystemOccurrence } from './systemOccurrence';

export interface SystemSyncResult {
  ok: boolean;
  written: number;
  truncated: boolean;
  /** The account that takes the copy off the device, if it lies in such a one. */
  cloud: string | null;
  /** The calendar held everything already. */
  skipped?: true;
  /** "denied" without access, else the failure's message. */
  error?: string;
}

/** What the device's other calendars hold. */
export interface SystemEvents {
  occurrences: readonly SystemOccurrence[];
  /** The names of the calendars that can't be read; null when none can, as without access. */
  unread: readonly string[] | null;
}

const NONE_READABLE: SystemEvents = { occurrences: [], unread: null };

export const SYNC_CALENDAR_TITLE = '岚书';

/** Goes up when the same plan is written in another way, so that older copies are written anew. */
const FORMAT = 2;
const OWN_CALENDAR = { title: SYNC_CALENDAR_TITLE, owner: 'lanshu' };
/**
 * Without two digits by which nobody sees a difference: devices with one account have each other's copies, too, and know
 * their own by them.
 */
const COLOR = /^#9B3.2.$/;

/** Two runs at once would each write the whole copy. */
const inTurn = turns();

export function systemCalendarSupported(): boolean {
  return deviceCalendar !== null;
}

/** Whether the app may use the device's calendars. Never fails. */
export async function hasSystemCalendar(): Promise<boolean> {
  try {
    return await device().isAllowed();
  } catch {
    return false;
  }
}

/** The same; asks the user when it is open. */
export async function requestSystemCalendar(): Promise<boolean> {
  try {
    return (await device().isAllowed()) || (await device().askForAccess());
  } catch {
    return false;
  }
}

/** The events of all calendars but the app's own, day by day. Never fails. */
export async function loadSystemOccurrences(from: DateText, to: DateText): Promise<SystemEvents> {
  try {
    if (!(await device().isAllowed())) return NONE_READABLE;
    const state = await syncState();
    const calendars = (await device().calendars()).filter(
      (calendar) => !isOwn(calendar, state) && !isCopy(calendar),
    );
    if (calendars.length === 0) return { occurrences: [], unread: [] };
    const { events, unread } = await readEvents(calendars, dateOf(from), dateOf(addDays(to, 1)));
    const { platform } = device();
    const occurrences = ownWork(() => mapSystemEvents(events, calendars, platform, { from, to }));
    return { occurrences, unread };
  } catch {
    return NONE_READABLE;
  }
}

/**
 * Copies the events to the app's own calendar, and creates the calendar when there is none. Writes
 * nothing if the copy is up to date, unless `force` is set. Never fails.
 */
export function syncToSystemCalendar(
  events: readonly unknown[],
  today: DateText,
  force = false,
): Promise<SystemSyncResult> {
  return inTurn(async () => {
    try {
      if (!(await device().isAllowed())) return failed('denied');
      return await copy(events, today, force);
    } catch (failure) {
      return failed(failure instanceof Error ? failure.message : String(failure));
    }
  });
}

/**
 * Deletes the app's own calendar with the copy in it. If that fails, it returns false and the app still
 * remembers the calendar, so that it can delete or use it later.
 */
export function removeSystemCalendarSync(): Promise<boolean> {
  return inTurn(async () => {
    try {
      const state = await syncState();
      if (state.calendarId !== null || (await device().isAllowed())) {
        for (const { id } of await ownCalendars(state)) await device().deleteCalendar(id);
      }
      await saveSyncState({ ...NOTHING_COPIED, color: state.color });
      return true;
    } catch {
      return false;
    }
  });
}

/**
 * On Android a single event whose repeat is written in an unusual way makes the reading of all fail. Then
 * each calendar is read by itself, and only the one with that event is missing.
 */
async function readEvents(calendars: readonly DeviceCalendar[], from: Date, to: Date) {
  const read = (some: readonly DeviceCalendar[]) =>
    device().events(
      some.map(({ id }) => id),
      from,
      to,
    );
  const unread: string[] = [];
  const readAlone = (calendar: DeviceCalendar) =>
    read([calendar]).catch(() => {
      unread.push(calendar.title);
      return [];
    });
  const events = await read(calendars).catch(async () =>
    (await Promise.all(calendars.map(readAlone))).flat(),
  );
  return { events, unread };
}

/** What the calendar should hold, each event under its mark. */
type Planned = ReadonlyMap<string, NewDeviceEvent>;

async function copy(
  events: readonly unknown[],
  today: DateText,
  force: boolean,
): Promise<SystemSyncResult> {
  const { platform } = device();
  const { items, truncated } = ownWork(() => planSystemSync(events, today, platform));
  const planned: Planned = new Map(items.map((item) => marked(item, today)));
  const stored = await syncState();
  const { known, left } = await ownCalendar(stored);
  const color = (known ?? left)?.color ?? newColor();
  const state = { ...(known ? stored : NOTHING_COPIED), color };
  const isChecked = !force && !state.writing && state.checkedOn === today;
  const copies = isChecked ? [...state.copies] : await check(state, force ? new Map() : planned);

  const marks = new Set(copies.map(({ mark }) => mark));
  const missing = [...planned].filter(([mark]) => !marks.has(mark));
  const gone = copies.filter(({ mark }) => !planned.has(mark));
  const result = { ok: true, written: planned.size, truncated };
  if (known && isChecked && missing.length === 0 && gone.length === 0) {
    return { ...result, cloud: known.cloud, skipped: true };
  }

  // The store is told before anything is created: if it refuses, nothing is left behind that nobody
  // remembers.
  await saveSyncState({ ...state, copies });
  const calendar = known ?? (await device().createCalendar({ ...OWN_CALENDAR, color }));
  await rewrite(calendar, copies, missing, gone, today);
  return { ...result, cloud: calendar.cloud };
}

/**
 * Writes what is missing, and only then deletes what is gone: wherever the app ends, the calendar still
 * has every event with its alarms, and the next copy goes on from there.
 */
async function rewrite(
  { id: calendarId, color }: DeviceCalendar,
  copies: EventCopy[],
  missing: readonly [string, NewDeviceEvent][],
  gone: readonly EventCopy[],
  today: DateText,
): Promise<void> {
  const save = (writing: SystemSyncState['writing'] = null) =>
    saveSyncState({ calendarId, color, copies, writing, checkedOn: today });
  for (const [mark, event] of missing) {
    await save({ title: event.title, date: dateText(event.start) });
    copies.push({ id: await device().createEvent(calendarId, event), mark });
  }
  await save();
  for (const old of gone) {
    try {
      await device().deleteEvent(old.id);
    } catch {
      // It is still remembered, and the next copy tries again.
      continue;
    }
    copies.splice(copies.indexOf(old), 1);
    await save();
  }
}

/**
 * The app's calendar, if it is there and the app remembers what is in it. An earlier installation has left the others, or
 * the device has changed their ids. One that can't be deleted must not keep the copy from being made; that takes its
 * colour, so that the next one knows it and tries again.
 */
async function ownCalendar(
  state: SystemSyncState,
): Promise<{ known?: DeviceCalendar; left?: DeviceCalendar }> {
  const calendars = await ownCalendars(state);
  const known = calendars.find(({ id }) => id === state.calendarId);
  const others = calendars.filter((calendar) => calendar !== known);
  const deletions = await Promise.allSettled(others.map(({ id }) => device().deleteCalendar(id)));
  const left = others.find((_, place) => deletions[place]?.status === 'rejected');
  return { known, left };
}

async function ownCalendars(state: SystemSyncState): Promise<DeviceCalendar[]> {
  const calendars = await device().calendars();
  // Earlier versions didn't remember the colour.
  const { color } = calendars.find(({ id }) => id === state.calendarId) ?? state;
  return calendars.filter((calendar) => isOwn(calendar, { ...state, color }));
}

/**
 * Looks at what the calendar really holds. Copies that somebody has deleted, moved or renamed there lose
 * their mark, so that they are written anew.
 */
async function check(state: SystemSyncState, planned: Planned): Promise<EventCopy[]> {
  const copies: EventCopy[] = [];
  // One by one, so that the events that home shows needn't wait for hundreds.
  for (const { id, mark } of state.copies) {
    copies.push({ id, mark: (await isAsWritten(id, planned.get(mark))) ? mark : '' });
  }
  return [...copies, ...(await brokenOff(state))];
}

async function isAsWritten(id: string, event?: NewDeviceEvent): Promise<boolean> {
  if (!event) return false;
  const there = await device().event(id);
  return there?.title === event.title && Number(there.start) === Number(event.start);
}

/** What was being written when the app ended, if it came into the calendar. It may lack its alarms. */
async function brokenOff({ calendarId, copies, writing }: SystemSyncState): Promise<EventCopy[]> {
  if (!calendarId || !writing) return [];
  const { title, date } = writing;
  const ofThatDay = await device().events([calendarId], dateOf(date), dateOf(addDays(date, 1)));
  return ofThatDay
    .filter((event) => event.title === title && !copies.some(({ id }) => id === event.id))
    .map(({ id }) => ({ id, mark: '' }));
}

/** An event as the device takes it, after a mark that stands for its content and its instants. */
function marked(item: SystemSyncItem, today: DateText): [string, NewDeviceEvent] {
  const event = deviceEventOf(item);
  // In another time zone, a series lies at other instants, or will once the clocks change.
  const offsets = ['01-01', '07-01'].map((day) =>
    dateOf(`${today.slice(0, 4)}-${day}`).getTimezoneOffset(),
  );
  const written = [FORMAT, item, event.start, event.end, item.recurrence && offsets];
  return [shortHash(JSON.stringify(written)), event];
}

function deviceEventOf({ start, end, recurrence, ...item }: SystemSyncItem) {
  const inUtc = item.allDay && device().platform === 'android';
  const instant = (text: string) => new Date(inUtc ? `${text}:00Z` : `${text}:00`);
  const endsAt = instant(end);
  // iOS includes the day of the end, so the event ends in the last second of the day before.
  if (item.allDay && !inUtc) endsAt.setSeconds(-1);
  return {
    ...item,
    start: instant(start),
    end: endsAt,
    recurrence: recurrence && {
      frequency: recurrence.frequency,
      interval: recurrence.interval,
      end: recurrence.endDate ? instant(`${recurrence.endDate}T23:59`) : null,
    },
  };
}

/**
 * Whether a calendar is the app's, also when the app doesn't remember it. On Android its owner tells:
 * another one may have the remembered number on a phone that was set up from a backup. An iPhone names
 * no owner, and may change the ids.
 */
function isOwn(calendar: DeviceCalendar, { calendarId, color }: SystemSyncState): boolean {
  if (device().platform === 'android') return calendar.owner === OWN_CALENDAR.owner;
  // Outside a cloud, no other device can have made it. In one, whoever remembers no colour takes each for what an earlier
  // installation has left: if another device made it, that makes it again at its next start.
  const isFromHere = calendar.cloud === null || color === null || calendar.color === color;
  return calendar.id === calendarId || (isCopy(calendar) && isFromHere);
}

/** Whether a calendar looks like a copy that the app has made, on this device or another of the same account. */
function isCopy({ title, color }: DeviceCalendar): boolean {
  return title === OWN_CALENDAR.title && COLOR.test(color ?? '');
}

function newColor(): string {
  const [green, blue] = (drawn(256) + 256).toString(16).toUpperCase().slice(1);
  return `#9B3${green}2${blue}`;
}

function device(): DeviceCalendarService {
  if (!deviceCalendar) throw new Error('there are no device calendars here');
  return deviceCalendar;
}

function failed(error: string): SystemSyncResult {
  return { ok: false, written: 0, truncated: false, cloud: null, error };
}
