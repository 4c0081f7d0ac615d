import type { DateText } from '@/base/dates';
import { shortHash } from '@/base/ids';
import { type Event, FOREIGN } from '../event';
import { compact } from './calendarFile';
import { unescapeText } from './text';

/** What its id in a file tells of an event. Other calendars keep that id, and little else that is the app's own. */
export interface Place extends Pick<Event, 'id' | 'series'> {
  seriesDay?: DateText;
}

const OWN_UID = '@lanshu';

/** The id of an event in a file. That of a single day also tells in place of which day of its series it stands. */
export function fileIdOf({ id, seriesDay }: Event): string {
  return seriesDay && id.includes('.day_') ? `${id}-${compact(seriesDay)}` : id;
}

/** This app's events keep their id. An event of another program gets the same id at every import. */
export function idOf(uid: string): string {
  return uid.endsWith(OWN_UID) ? unescapeText(uid.slice(0, -OWN_UID.length)) : foreignId(uid);
}

/** The event for which an id in a file stands. */
export function placeOf(id: string): Place {
  const [, event = id, year, month, day] = /^(.+)-(\d{4})(\d\d)(\d\d)$/.exec(id) ?? [];
  const [, series = event, kind] = /^(.+)\.(part|day)_/.exec(event) ?? [];
  if (!day) return kind === 'part' ? { id, series } : { id };
  const seriesDay = `${year}-${month}-${day}`;
  // Where iCalendar has no rule for a series, another calendar that has kept it has only its days.
  return kind === 'day' ? { id: event, series, seriesDay } : dayOf(series, seriesDay);
}

/** A day of a series that a file has changed: the same at every import. */
export function dayOf(series: string, seriesDay: DateText): Required<Place> {
  return { id: `${series}.day_${compact(seriesDay)}`, series, seriesDay };
}

/** Whether a file has changed a single day, and not the user. */
export function isFromFile({ id, seriesDay = '' }: Event): boolean {
  return id.endsWith(`.day_${compact(seriesDay)}`);
}

export function foreignId(name: string): string {
  return `${FOREIGN}${shortHash(name)}`;
}
