import { addDays, type DateText, monthNumber, monthOfNumber, parseDate, ymd } from '@/base/dates';
import type { Settings } from '@/core/settings';

export type CalendarView = Settings['calendarView'];

/** Where the user is in the calendar. */
export interface CalendarPlace {
  view: CalendarView;
  /** The month that the month view shows; the year view shows its year. */
  year: number;
  month: number;
  /** The day that the day and week views show, and the one that is described. */
  selected: DateText;
}

/** A calendar that opens at a certain day shows that day, which a whole year would not. */
export function placeAt(
  focusDate: DateText | null,
  today: DateText,
  view: CalendarView,
): CalendarPlace {
  return placeOn(focusDate ?? today, focusDate && view === 'year' ? 'month' : view);
}

/** One day, week, month or year on or back. Turning months and years keeps the selected day. */
export function turned(place: CalendarPlace, by: 1 | -1): CalendarPlace {
  const { view, year, month, selected } = place;
  switch (view) {
    case 'day':
      return placeOn(addDays(selected, by), view);
    case 'week':
      return placeOn(addDays(selected, 7 * by), view);
    case 'month':
      return { ...place, ...monthOfNumber(monthNumber(year, month) + by) };
    case 'year':
      return { ...place, year: year + by };
  }
}

/** After a month the first of it is selected, or today when it lies in that month. */
export function jumpedTo(place: CalendarPlace, picked: DateText, today: DateText): CalendarPlace {
  const { view } = place;
  if (view === 'day' || view === 'week') return placeOn(picked, view);
  const month = picked.slice(0, 7);
  return placeOn(today.startsWith(month) ? today : `${month}-01`, view);
}

/** The view on a day, with its month. */
export function placeOn(date: DateText, view: CalendarView): CalendarPlace {
  const { year, month } = parseDate(date);
  return { view, year, month, selected: date };
}

/** The day with which the wheels of the picker open. */
export function pickerStart({ view, year, month, selected }: CalendarPlace): DateText {
  return view === 'day' || view === 'week' ? selected : ymd(year, month, 1);
}
