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
