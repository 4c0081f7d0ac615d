import { type ExpoCalendarEvent, listEvents } from 'expo-calendar';
import {
  CalendarAccessLevel,
  createCalendarAsync,
  createEventAsync,
  deleteCalendarAsync,
  deleteEventAsync,
  EntityTypes,
  type Event as ExpoEvent,
  type Frequency,
  getCalendarPermissionsAsync,
  getCalendarsAsync,
  getEventAsync,
  getSourcesAsync,
  requestCalendarPermissionsAsync,
  type Source,
  SourceType,
} from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import { turns } from '@/base/turns';

/** The calendars that the device keeps. Every operation may fail, and does without access. */
export interface DeviceCalendarService {
  /** Android keeps the instants of all-day events in UTC, iOS in local time. */
  platform: 'android' | 'ios';
  /** Whether access is granted; never asks the user. */
  isAllowed(): Promise<boolean>;
  askForAccess(): Promise<boolean>;
  calendars(): Promise<DeviceCalendar[]>;
  createCalendar(calendar: Omit<DeviceCalendar, 'id' | 'cloud'>): Promise<DeviceCalendar>;
  deleteCalendar(id: string): Promise<void>;
  /** The events that touch the time between two instants, each repetition by itself. */
  events(calendarIds: string[], from: Date, to: Date): Promise<DeviceEvent[]>;
  /** An event as it first takes place, or null when there is none with this id. */
  event(id: string): Promise<DeviceEvent | null>;
  /** Gives the new event's id. */
  createEvent(calendarId: string, event: NewDeviceEvent): Promise<string>;
  /** Deletes an event with all its repetitions; fails only when it may still be there afterwards. */
  deleteEvent(id: string): Promise<void>;
}

export interface DeviceCalendar {
  id: string;
  title: string;
  color: string | null;
  /** The account that it belongs to; null where the device tells none. */
  owner: string | null;
  /** The account whose service holds it as well; null when it lies on this device alone. */
  cloud: string | null;
}

export interface DeviceEvent {
  id: string;
  calendarId: string;
  title: string | null;
  location: string | null;
  allDay: boolean;
  start: Date | null;
  end: Date | null;
  alarms: readonly unknown[];
  /** How it repeats, if it does. */
  recurrence: object | null;
}

export interface NewDeviceEvent {
  title: string;
  location: string;
  notes: string;
  allDay: boolean;
  start: Date;
  end: Date;
  /** Minutes from the start; negative ones come before it. */
  alarms: readonly number[];
  recurrence: {
    frequency: 'daily' | 'weekly' | 'monthly' | 'yearly';
    interval: number;
    end: Date | null;
  } | null;
}

const platform = Platform.OS === 'ios' ? 'ios' : 'android';

/** The kinds of accounts that an iPhone has for calendars of the user's own, the most private first. */
const ACCOUNTS: string[] = [
  SourceType.LOCAL,
  SourceType.MOBILEME,
  SourceType.CALDAV,
  SourceType.EXCHANGE,
];

/** On Android the package reads and writes all dates with one formatter, and mixes up those of two calls. */
const inTurn = turns();

/**
 * Null where there are no device calendars. Reading goes through the package's newer interface: the
 * older one leaves out events that reach over the ends of the asked time. Writing goes through the
 * older one: the newer puts alarms on the wrong side of the start on Android.
 */
export const deviceCalendar: DeviceCalendarService | null = {
  platform,

  async isAllowed() {
    return (await getCalendarPermissionsAsync()).granted;
  },

  async askForAccess() {
    return (await requestCalendarPermissionsAsync()).granted;
  },

  calendars,

  async createCalendar({ title, color, owner }) {
    let failure: unknown = new Error('no account takes a new calendar');
    for (const source of await accountsFor(title)) {
      try {
        const id = await createCalendarAsync({
          title,
          color: color ?? undefined,
          entityType: EntityTypes.EVENT,
          source,
          sourceId: source.id,
          name: owner,
          ownerAccount: owner ?? undefined,
          accessLevel: CalendarAccessLevel.OWNER,
          isVisible: true,
          isSynced: true,
        });
        const created = (await calendars()).find((calendar) => calendar.id === id);
        if (created) return created;
        // An iPhone whose calendars lie in a cloud takes one into its own account and hides it.
        await deleteCalendarAsync(id);
      } catch (refusal) {
        failure = refusal;
      }
    }
    throw failure;
  },

  deleteCalendar: deleteCalendarAsync,

  async events(calendarIds, from, to) {
    return (await inTurn(() => listEvents(calendarIds, from, to))).map(deviceEvent);
  },

  event,

  createEvent(calendarId, { title, location, notes, allDay, start, end, alarms, recurrence }) {
    return inTurn(() =>
      createEventAsync(calendarId, {
        title,
        ...(location && { location }),
        ...(notes && { notes }),
        allDay,
        startDate: start,
        endDate: end,
        alarms: alarms.map((relativeOffset) => ({ relativeOffset })),
        // The package writes "all day" in a form that Android heeds only in a series. Without one, the
        // event would lie on two days.
        ...(allDay &&
          platform === 'android' && {
            timeZone: 'UTC',
            recurrenceRule: { frequency: 'daily' as Frequency, occurrence: 1 },
          }),
        ...(recurrence && {
          recurrenceRule: {
            frequency: recurrence.frequency as Frequency,
            interval: recurrence.interval,
            ...(recurrence.end && { endDate: recurrence.end }),
          },
        }),
      }),
    );
  },

  async deleteEvent(id) {
    try {
      await deleteEventAsync(id, { futureEvents: true });
    } catch (failure) {
      // A device that refuses everything doesn't show the event either, nor the calendar that holds it.
      if ((await event(id)) || (await calendars()).length === 0) throw failure;
    }
  },
};

function event(id: string): Promise<DeviceEvent | null> {
  return inTurn(() => getEventAsync(id)).then(deviceEvent, () => null);
}

function deviceEvent(event: ExpoCalendarEvent | ExpoEvent): DeviceEvent {
  return {
    id: event.id,
    calendarId: event.calendarId,
    title: event.title,
    location: event.location,
    allDay: event.allDay,
    start: event.startDate ? new Date(event.startDate) : null,
    end: event.endDate ? new Date(event.endDate) : null,
    alarms: event.alarms ?? [],
    recurrence: event.recurrenceRule?.occurrence === 1 ? null : (event.recurrenceRule ?? null),
  };
}

async function calendars(): Promise<DeviceCalendar[]> {
  const found = await getCalendarsAsync(EntityTypes.EVENT);
  return found.map(({ id, title, color, ownerAccount, source }) => ({
    id,
    title,
    color: color ?? null,
    owner: ownerAccount ?? null,
    cloud: source.isLocalAccount || source.type === SourceType.LOCAL ? null : source.name,
  }));
}

/** The accounts that may take a new calendar, in the order in which they are asked. */
async function accountsFor(title: string): Promise<Source[]> {
  // Android makes an account for the calendar.
  const ofItsOwn = { isLocalAccount: true, name: title, type: SourceType.LOCAL };
  if (platform === 'android') return [ofItsOwn];
  const rank = ({ type }: Source) => ACCOUNTS.indexOf(type);
  return (await getSourcesAsync())
    .filter((source) => rank(source) >= 0)
    .sort((a, b) => rank(a) - rank(b));
}
