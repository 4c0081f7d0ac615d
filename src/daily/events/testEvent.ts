import type { Event } from './event';

/** An event with everything that a series can have, for the tests of what has to carry all of it. */
export const FULL_EVENT: Required<Omit<Event, 'seriesDay'>> = {
  id: 'meetings.part_1',
  title: '例会',
  date: '2025-10-13',
  allDay: false,
  repeat: 'monthlyNth',
  remind: 7,
  createdAt: '2025-10-01T08:00:00.000Z',
  note: '带电脑',
  location: '三楼',
  category: 'work',
  start: '22:00',
  end: '01:00',
  repeatUntil: '2027-12-31',
  exDates: ['2025-12-08'],
  interval: 2,
  nth: 2,
  remindMore: [62, 1440],
  series: 'meetings',
};

/** Nothing in it is as in the full event. */
const OTHER_EVENT: Required<Event> = {
  id: 'run',
  title: '跑步',
  date: '2025-09-08',
  allDay: true,
  repeat: 'monthly',
  remind: 5,
  createdAt: '2025-09-01T08:00:00.000Z',
  note: '带水',
  location: '公园',
  category: 'health',
  start: '21:00',
  end: '23:00',
  repeatUntil: '2026-01-31',
  exDates: ['2026-02-09'],
  interval: 3,
  nth: 3,
  remindMore: [30],
  series: 'runs',
  seriesDay: '2025-09-07',
};

/** The fields of an event that can change without changing what is made of it. */
export function unseenBy(make: (event: Event) => unknown): string[] {
  const made = (event: Event) => JSON.stringify(make(event));
  return Object.entries(OTHER_EVENT)
    .filter(([field, other]) => made({ ...FULL_EVENT, [field]: other }) === made(FULL_EVENT))
    .map(([field]) => field);
}
