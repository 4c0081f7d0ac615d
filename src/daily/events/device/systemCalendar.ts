import { addDays, type DateText, dateOf } from '@/base/dates';
import { turns } from '@/base/turns';
import {
  type DeviceCalendar,
  type DeviceCalendarService,
  deviceCalendar,
} from '@/platform/deviceCalendar';
import { readText, removeText, writeText } from '@/platform/storage/storedTexts';
import { planSystemSync, type SystemSyncItem } from './syncPlan';
import { mapSystemEvents, type SystemOccurrence } from './systemOccurrence';

/** What the app remembers of the copy in its own calendar. */
export interface SystemSyncState {
  calendarId: string | null;
  /** Every event that was written and not yet deleted. */
  eventIds: string[];
  /** The plan that the calendar holds in full; empty when it holds none. */
  hash: string;
}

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

export const SYNC_CALENDAR_TITLE = '岚书';

const STATE_KEY = 'lanshu.syscal.sync.v1';
/** Goes up when the same plan is written in another way, so that older copies are written anew. */
const FORMAT = 2;
const OWN_CALENDAR = { title: SYNC_CALENDAR_TITLE, color: '#9B3B2B', owner: 'lanshu' };

/** Two runs at once would each write the whole copy. */
const inTurn = turns();

export function systemCalendarSupported(): boolean {
  return deviceCalendar !== null;
}

/** Whether the app may use the device's calendars; asks the user when it is open. Never fails. */
export async function requestSystemCalendar(): Promise<boolean> {
  try {
    return (await device().isAllowed()) || (await device().askForAccess());
  } catch {
    return false;
  }
}

/** The events of all calendars but the app's own, day by day. None without access. Never fails. */
export async function loadSystemOccurrences(
  from: DateText,
  to: DateText,
): Promise<SystemOccurrence[]> {
  try {
    if (!(await device().isAllowed())) return [];
    const state = await syncState();
    const calendars = (await device().calendars()).filter((calendar) => !isOwn(calendar, state));
    if (calendars.length === 0) return [];
    const events = await device().events(
      calendars.map(({ id }) => id),
      dateOf(from),
      dateOf(addDays(to, 1)),
    );
    return mapSystemEvents(events, calendars, device().platform, { from, to });
  } catch {
    return [];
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
        const own = (await device().calendars()).filter((calendar) => isOwn(calendar, state));
        for (const { id } of own) await device().deleteCalendar(id);
      }
      await removeText(STATE_KEY);
      return true;
    } catch {
      return false;
    }
  });
}

/** Fails when the store can't be read. If that meant "nothing copied", all would be copied twice. */
async function syncState(): Promise<SystemSyncState> {
  const stored = await readText(STATE_KEY);
  if (stored.status === 'failed') throw new Error(`${STATE_KEY} could not be read`);
  const { calendarId, eventIds, hash } = parsed(stored.status === 'found' ? stored.text : '{}');
  return {
    calendarId: typeof calendarId === 'string' ? calendarId : null,
    eventIds: Array.isArray(eventIds) ? eventIds.filter((id) => typeof id === 'string') : [],
    hash: typeof hash === 'string' ? hash : '',
  };
}

function saveSyncState(state: SystemSyncState): Promise<void> {
  return writeText(STATE_KEY, JSON.stringify(state));
}

async function copy(
  events: readonly unknown[],
  today: DateText,
  force: boolean,
): Promise<SystemSyncResult> {
  const { items, truncated } = planSystemSync(events, today, device().platform);
  // In another time zone, the same plan lies at other instants, or will once the clocks change.
  const copies = items.map(deviceEventOf);
  const offsets = ['01-01', '07-01'].map((day) =>
    dateOf(`${today.slice(0, 4)}-${day}`).getTimezoneOffset(),
  );
  const hash = JSON.stringify([FORMAT, copies, offsets]);
  const state = await syncState();
  const calendars = (await device().calendars()).filter((calendar) => isOwn(calendar, state));
  const known = calendars.find(({ id }) => id === state.calendarId);
  // An earlier installation has left the others, or the device has changed their ids: nobody remembers
  // what is in them. One that can't be deleted must not keep the copy from being made.
  const others = calendars.filter((calendar) => calendar !== known);
  await Promise.allSettled(others.map(({ id }) => device().deleteCalendar(id)));
  if (known && !force && state.hash === hash) {
    const { cloud } = known;
    return { ok: true, written: state.eventIds.length, truncated, cloud, skipped: true };
  }

  // From here on the calendar no longer holds the last plan, even if the copy breaks off. The store is
  // told before anything is created: if it refuses, nothing is left behind that nobody remembers.
  const old = known ? state.eventIds : [];
  await saveSyncState({ calendarId: known?.id ?? null, eventIds: old, hash: '' });
  const { id: calendarId, cloud } = known ?? (await device().createCalendar(OWN_CALENDAR));

  const left = await undeleted(old);
  const eventIds = [...left];
  // Each event is remembered at once, so that the next copy can clear away one that broke off.
  await saveSyncState({ calendarId, eventIds, hash: '' });
  for (const event of copies) {
    eventIds.push(await device().createEvent(calendarId, event));
    await saveSyncState({ calendarId, eventIds, hash: '' });
  }
  // While an old event is still there, the next copy has to try again.
  if (left.length === 0) await saveSyncState({ calendarId, eventIds, hash });
  return { ok: true, written: items.length, truncated, cloud };
}

/** Deletes events and returns those that the device didn't delete. */
async function undeleted(eventIds: readonly string[]): Promise<string[]> {
  const left: string[] = [];
  for (const id of eventIds) {
    try {
      await device().deleteEvent(id);
    } catch {
      left.push(id);
    }
  }
  return left;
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
function isOwn(calendar: DeviceCalendar, { calendarId }: SystemSyncState): boolean {
  const { owner, title, color } = OWN_CALENDAR;
  if (device().platform === 'android') return calendar.owner === owner;
  return calendar.id === calendarId || (calendar.title === title && calendar.color === color);
}

function device(): DeviceCalendarService {
  if (!deviceCalendar) throw new Error('there are no device calendars here');
  return deviceCalendar;
}

function failed(error: string): SystemSyncResult {
  return { ok: false, written: 0, truncated: false, cloud: null, error };
}

function parsed(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
