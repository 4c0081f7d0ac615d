import { daysInMonth, pad2, ymd } from '@/base/dates';
import { normalizeEvent, REPEATS } from '@/daily/events/event';
import { occurrencesBetween } from '@/daily/events/recurrence';
import { timeBareYear } from './calendar';
import { median, type Row } from './row';

const EVENTS = 10_000;
const MONTHS = 24;
const FIRST_YEAR = 2018;
const YEARS = 10;
const TITLES = ['开会', '看牙', '交房租', '跑步', '妈妈来', 'Lunch'];

/** How long it takes to find what a month holds when someone has kept ten thousand events. */
export function eventRows(): Row[] {
  const events = manyEvents();
  const times = Array.from({ length: MONTHS }, (_, index) => {
    const [year, month] = [2025 + Math.floor(index / 12), (index % 12) + 1];
    const start = performance.now();
    occurrencesBetween(events, ymd(year, month, 1), ymd(year, month, daysInMonth(year, month)));
    return (performance.now() - start) / timeBareYear(year);
  });
  const name = 'a month of 10,000 events, against a year of days from the bare library';
  return [{ name, value: median(times), unit: 'times', limit: 1.2 }];
}

export const manyEvents = () => Array.from({ length: EVENTS }, (_, index) => eventNumber(index));

/** Spread over ten years; one in ten repeats, in all ways by turns, and two in three have a time. */
function eventNumber(index: number) {
  const year = FIRST_YEAR + Math.floor((index * YEARS) / EVENTS);
  return normalizeEvent({
    title: `${TITLES[index % TITLES.length]} ${index}`,
    date: ymd(year, 1 + ((index * 7) % 12), 1 + ((index * 13) % 28)),
    repeat: index % 10 === 0 ? REPEATS[(index / 10) % REPEATS.length] : 'none',
    ...(index % 3 > 0 && { start: `${pad2(8 + (index % 12))}:30` }),
    remind: 15,
  });
}
