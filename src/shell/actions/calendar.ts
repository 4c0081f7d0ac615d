import type { DateText } from '@/dates';
import type { Event } from '@/events/event';
import { setRoot } from '../state';
import { openEvent, openNewEvent } from './events';
import { openFestival } from './navigation';

/** What leads from a day of the calendar to another screen: the way back leads to that day. */

export function openEventOfDay(event: Event, date: DateText): void {
  comeBackTo(date);
  openEvent(event, date);
}

/** Opens the form on a new event, which fills the given hour. */
export function addEventOnDay(date: DateText, hour?: number): void {
  comeBackTo(date);
  openNewEvent({ date, hour });
}

export function openFestivalOfDay(name: string, date: DateText): void {
  comeBackTo(date);
  openFestival(name);
}

function comeBackTo(focusDate: DateText): void {
  setRoot({ focusDate });
}
