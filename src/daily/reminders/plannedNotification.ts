import type { DateText } from '@/base/dates';

/** A local notification as it is planned; it is neither stored nor sent anywhere. */
export interface PlannedNotification {
  /** Tells where it comes from, and orders what fires at the same moment. */
  id: string;
  kind?: 'milestone' | 'todo' | 'habit' | 'backup' | 'festival';
  /** The day that it is about. */
  date: DateText;
  fireAt: Date;
  /** Whoever missed it still wants to know later that day, as of a medicine or a birthday. */
  countsAllDay?: true;
  /** As long as whoever missed it still wants to know, where that isn't for the day. */
  until?: Date;
  /** Simplified Chinese or English. */
  title: string;
  /** Takes its place from the next day on, when "3 天后" isn't true any more. */
  lateTitle?: string;
  body: string;
  /** Takes the place of a body that is true only at its time, such as "In 1 hour". */
  lateBody?: string;
  /** How many days ahead of an anniversary. */
  offset?: number;
  eventId?: string;
  /** All that a festival alert names. */
  names?: string[];
}

/** What it is called on the device. All reminders of an anniversary or a to-do share one id in the plan. */
export const deviceIdOf = ({ id, fireAt }: PlannedNotification): string =>
  `${id}@${fireAt.toISOString()}`;
