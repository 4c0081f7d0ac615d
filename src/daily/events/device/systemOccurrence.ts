import { addDays, compareDates, type DateText, dateText, timeText } from '@/base/dates';
import type { DeviceCalendar, DeviceCalendarService, DeviceEvent } from '@/platform/deviceCalendar';
import type { Event } from '../event';

/** An event of another calendar on the device, with what of its time falls on one day. */
interface SystemEvent
  extends Pick<Event, 'id' | 'title' | 'allDay' | 'start' | 'end' | 'location'> {
  calendarName: string;
  color: string | null;
}

/** One day of it, shaped like an occurrence of an own event. */
export interface SystemOccurrence {
  system: true;
  date: DateText;
  event: SystemEvent;
}

/** Lays the events of device calendars out day by day; with a range, only the days within it. */
export function mapSystemEvents(
  events: readonly DeviceEvent[],
  calendars: readonly DeviceCalendar[],
  platform: DeviceCalendarService['platform'],
  range?: { from: DateText; to: DateText },
): SystemOccurrence[] {
  return events
    .flatMap((event) => {
      const calendar = calendars.find(({ id }) => id === event.calendarId);
      const common = {
        id: `sys:${event.id}`,
        title: event.title || '（无标题）',
        calendarName: calendar?.title ?? '',
        color: calendar?.color ?? null,
        location: event.location || undefined,
      };
      return daysOf(event, platform, range).map(({ date, ...times }) => ({
        system: true as const,
        date,
        event: { ...common, ...times },
      }));
    })
    .sort(
      (a, b) =>
        compareDates(a.date, b.date) ||
        Number(b.event.allDay) - Number(a.event.allDay) ||
        compareDates(a.event.start ?? '', b.event.start ?? ''),
    );
}

/** An event "for ever" ends with the year 9999. Clocks ahead of UTC show the next one then, which no date has. */
const LAST_TIME = Date.UTC(9999, 11, 31);

type Day = Pick<SystemOccurrence, 'date'> & Pick<SystemEvent, 'allDay' | 'start' | 'end'>;

/**
 * The days of a device event within a range, each with what of its time falls on it. The days in the
 * middle of a longer event are all-day.
 */
function daysOf(
  event: DeviceEvent,
  platform: DeviceCalendarService['platform'],
  range?: { from: DateText; to: DateText },
): Day[] {
  const { allDay, start } = event;
  if (!isInstant(start)) return [];
  const end = isInstant(event.end) ? event.end : start;
  const inUtc = allDay && platform === 'android';
  const dateAt = (time: number) => {
    const instant = new Date(Math.min(time, LAST_TIME));
    return inUtc ? instant.toISOString().slice(0, 10) : dateText(instant);
  };

  const first = dateAt(start.getTime());
  // An end at midnight belongs to the day before.
  const last = later(first, dateAt(end.getTime() - 1));

  const days: Day[] = [];
  const to = range ? earlier(range.to, last) : last;
  for (let date = range ? later(range.from, first) : first; date <= to; date = addDays(date, 1)) {
    if (allDay || (date > first && date < last)) {
      days.push({ date, allDay: true });
    } else {
      days.push({
        date,
        allDay: false,
        start: date === first ? timeText(start) : '00:00',
        end: date === last && end > start ? timeText(end) : undefined,
      });
    }
  }
  return days;
}

function isInstant(value: Date | null): value is Date {
  return value !== null && !Number.isNaN(value.getTime());
}

function earlier(a: DateText, b: DateText): DateText {
  return a < b ? a : b;
}

function later(a: DateText, b: DateText): DateText {
  return a > b ? a : b;
}
