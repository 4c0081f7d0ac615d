/*
 * Declares the calendar tab to the app: its key and titles, checks for the place it is opened at,
 * and the settings and records handed to its view.
 */
import { maybe, oneOf } from '@/base/checks';
import { isDateText } from '@/base/dates';
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { notesRecord } from '@/daily/notes/notesRecord';

export const calendar = screen({
  key: 'calendar',
  title: { zh: '万年历', en: 'Calendar' },
  at: { date: maybe(isDateText), part: maybe(oneOf(['day', 'almanac', 'history'])) },
  // The dynamic import runs only when this is called, so importing the declaration doesn't pull in
  // the view's code.
  load: () => import('./CalendarScreen').then((file) => file.CalendarScreen),
  given: ({ now, today, settings, read }) => ({
    now,
    today,
    calendarView: settings.calendarView,
    weekStart: settings.weekStart,
    showWeekNumbers: settings.showWeekNumbers,
    showAlmanac: settings.showAlmanac,
    showFaith: settings.showFaith,
    zhaiKind: settings.zhaiKind,
    events: read(eventList),
    anniversaries: read(anniversaryList),
    notes: read(notesRecord),
  }),
});
