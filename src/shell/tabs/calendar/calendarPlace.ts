import { addDays, type DateText, monthNumber, monthOfNumber, parseDate, ymd } from '@/base/dates';
import type { Settings } from '@/core/settings';

export type CalendarView = Settings['calendarView'];

/** Whole years, because a date has four digits and every view looks a little beyond its own days. */
const FIRST_YEAR = 2;
const LAST_YEAR = 9998;

/** Whether the calendar can show a day. */
export const isInCalendar = (date: DateText): boolean => isShownYear(parseDate(date).year);

const isShownYear = (year: number) => year >= FIRST_YEAR && year <= LAST_YEAR;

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
  if (!focusDate || !isInCalendar(focusDate)) return placeOn(today, view);
  return placeOn(focusDate, view === 'year' ? 'month' : view);
}

/** One day, week, month or year on or back, where there is one. */
export function turned(place: CalendarPlace, by: 1 | -1): CalendarPlace {
  const next = neighbour(place, by);
  return isShownYear(next.year) ? next : place;
}

/** Turning months and years keeps the selected day. */
function neighbour(place: CalendarPlace, by: 1 | -1): CalendarPlace {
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

/** At midnight a calendar that has today selected goes on to the new day, but stays at another month. */
export function goneOn(place: CalendarPlace, today: DateText): CalendarPlace {
  const stood = placeOn(place.selected, place.view);
  const isThere = place.year === stood.year && place.month === stood.month;
  return isThere ? placeOn(today, place.view) : { ...place, selected: today };
}

/** The day with which the wheels of the picker open. */
export function pickerStart({ view, year, month, selected }: CalendarPlace): DateText {
  return view === 'day' || view === 'week' ? selected : ymd(year, month, 1);
}
