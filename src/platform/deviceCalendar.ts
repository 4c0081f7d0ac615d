import { listEvents } from 'expo-calendar';
import {
  CalendarAccessLevel,
  createCalendarAsync,
  createEventAsync,
  deleteCalendarAsync,
  deleteEventAsync,
  EntityTypes,
  type Frequency,
  getCalendarPermissionsAsync,
  getCalendarsAsync,
  getEventAsync,
  requestCalendarPermissionsAsync,
  SourceType,
} from 'expo-calendar/legacy';
import { Platform } from 'react-native';

/** The calendars that the device keeps. Every operation may fail, and does without access. */
export interface DeviceCalendarService {
  /** Android keeps the instants of all-day events in UTC, iOS in local time. */
  platform: 'android' | 'ios';
  /** Whether access is granted; never asks the user. */
  isAllowed(): Promise<boolean>;
  askForAccess(): Promise<boolean>;
  calendars(): Promise<DeviceCalendar[]>;
  /** Gives the new calendar's id. */
  createCalendar(calendar: Omit<DeviceCalendar, 'id'>): Promise<string>;
  deleteCalendar(id: string): Promise<void>;
  /** The events that touch the time between two instants, each repetition by itself. */
  events(calendarIds: string[], from: Date, to: Date): Promise<DeviceEvent[]>;
  /** Gives the new event's id. */
  createEvent(calendarId: string, event: NewDeviceEvent): Promise<string>;
  /** Deletes an event with all its repetitions; fails only when it is still there afterwards. */
  deleteEvent(id: string): Promise<void>;
}

export interface DeviceCalendar {
  id: string;
  title: string;
  color: string | null;
  /** The account that it belongs to; null where the device tells none. */
  owner: string | null;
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

  async calendars() {
    const calendars = await getCalendarsAsync(EntityTypes.EVENT);
    return calendars.map(({ id, title, color, ownerAccount }) => ({
      id,
      title,
      color: color ?? null,
      owner: ownerAccount ?? null,
    }));
  },

  createCalendar({ title, color, owner }) {
    return createCalendarAsync({
      title,
      color: color ?? undefined,
      entityType: EntityTypes.EVENT,
      source: { isLocalAccount: true, name: title, type: SourceType.LOCAL },
      name: owner,
      ownerAccount: owner ?? undefined,
      accessLevel: CalendarAccessLevel.OWNER,
      isVisible: true,
      isSynced: true,
    });
  },

  deleteCalendar: deleteCalendarAsync,

  async events(calendarIds, from, to) {
    const events = await listEvents(calendarIds, from, to);
    return events.map((event) => ({
      id: event.id,
      calendarId: event.calendarId,
      title: event.title,
      location: event.location,
      allDay: event.allDay,
      start: event.startDate ? new Date(event.startDate) : null,
      end: event.endDate ? new Date(event.endDate) : null,
      alarms: event.alarms ?? [],
      recurrence: event.recurrenceRule ?? null,
    }));
  },

  createEvent(calendarId, { title, location, notes, allDay, start, end, alarms, recurrence }) {
    return createEventAsync(calendarId, {
      title,
      ...(location && { location }),
      ...(notes && { notes }),
      allDay,
      startDate: start,
      endDate: end,
      ...(allDay && platform === 'android' && { timeZone: 'UTC' }),
      alarms: alarms.map((relativeOffset) => ({ relativeOffset })),
      ...(recurrence && {
        recurrenceRule: {
          frequency: recurrence.frequency as Frequency,
          interval: recurrence.interval,
          ...(recurrence.end && { endDate: recurrence.end }),
        },
      }),
    });
  },

  async deleteEvent(id) {
    try {
      await deleteEventAsync(id, { futureEvents: true });
    } catch (failure) {
      const isThere = await getEventAsync(id).then(
        () => true,
        () => false,
      );
      if (isThere) throw failure;
    }
  },
};
