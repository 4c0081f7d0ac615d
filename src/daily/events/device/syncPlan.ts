import { addDays, compareDates, type DateText, pad2, parseTime } from '@/base/dates';
import type { DeviceCalendarService } from '@/platform/deviceCalendar';
import { cleanList, type Event } from '../event';
import { eventOccurrences } from '../recurrence';
import { alarmsOf } from '../reminderLeads';

/** One event as it is written into the device's calendar. */
export interface SystemSyncItem {
  /** The event's id, followed by ":" and the date where a series is written day by day. */
  key: string;
  sourceId: string;
  title: string;
  location: string;
  notes: string;
  allDay: boolean;
  /** Minutes from the start; negative ones come before it. */
  alarms: number[];
  /** Local, "YYYY-MM-DDTHH:mm". */
  start: string;
  end: string;
  recurrence: { frequency: DeviceRepeat; interval: number; endDate: DateText | null } | null;
}

export interface SystemSyncPlan {
  items: SystemSyncItem[];
  /** There was more to write than the calendar takes. */
  truncated: boolean;
}

/** How many days ahead the app writes out a series that the device can't repeat by itself. */
export const EXPAND_DAYS = 366;
export const MAX_ITEMS = 500;

const DEVICE_REPEATS = ['daily', 'weekly', 'monthly', 'yearly'] as const;
type DeviceRepeat = (typeof DEVICE_REPEATS)[number];

/** What the device's calendar should hold, the earliest first. */
export function planSystemSync(
  events: readonly unknown[],
  today: DateText,
  platform: DeviceCalendarService['platform'],
): SystemSyncPlan {
  const items = cleanList(events)
    .flatMap((event) => itemsOf(event, today, platform))
    .sort((a, b) => compareDates(a.start, b.start));
  return { items: items.slice(0, MAX_ITEMS), truncated: items.length > MAX_ITEMS };
}

/** When an event begins and ends on a date; without an end it takes an hour, but never reaches midnight. */
export function spanOf(event: Event, date: DateText): Pick<SystemSyncItem, 'start' | 'end'> {
  const { start, end } = event;
  if (!start) return { start: `${date}T00:00`, end: `${addDays(date, 1)}T00:00` };
  if (end) {
    const endDate = end <= start ? addDays(date, 1) : date;
    return { start: `${date}T${start}`, end: `${endDate}T${end}` };
  }
  const { hour, minute } = parseTime(start);
  return {
    start: `${date}T${start}`,
    end: `${date}T${pad2(Math.min(hour + 1, 23))}:${pad2(minute)}`,
  };
}

function itemsOf(
  event: Event,
  today: DateText,
  platform: DeviceCalendarService['platform'],
): SystemSyncItem[] {
  // Android is told that a series with an end is over after its first time.
  const isForeign = event.exDates || (event.repeatUntil && platform === 'android');
  const frequency = isForeign ? undefined : DEVICE_REPEATS.find((it) => it === event.repeat);
  if (event.repeat !== 'none' && !frequency) {
    const last = addDays(today, EXPAND_DAYS - 1);
    return Array.from(eventOccurrences(event, today, last), ({ date }) => ({
      ...itemOn(event, date),
      key: `${event.id}:${date}`,
    }));
  }
  const lastDate = frequency ? event.repeatUntil : event.date;
  if (lastDate && lastDate < today) return [];
  const recurrence = frequency
    ? { frequency, interval: event.interval ?? 1, endDate: event.repeatUntil ?? null }
    : null;
  return [{ ...itemOn(event, event.date), recurrence }];
}

function itemOn(event: Event, date: DateText): SystemSyncItem {
  return {
    key: event.id,
    sourceId: event.id,
    title: event.title,
    location: event.location ?? '',
    notes: event.note ?? '',
    allDay: event.allDay,
    alarms: alarmsOf(event),
    ...spanOf(event, date),
    recurrence: null,
  };
}
