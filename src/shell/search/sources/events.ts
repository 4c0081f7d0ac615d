import type { DateText } from '@/base/dates';
import { onceForEach, onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import type { Event } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { normalize } from '../normalize';
import { nextFirst, type Search } from '../result';

const namesOf = onceForEach(({ title, note = '' }: Event) => [title, note].map(normalize));

/** The next day of an event, or its own one when it is over. */
const datesOn = onceInARow((today) =>
  onceForEach((event: Event) => {
    const isSeries = event.repeat !== 'none';
    return (isSeries && nextOccurrence(event, today)?.date) || event.date;
  }),
);

/** All that fit, the next one first; each leads to its next day. */
export const searchEvents: Search = ({ text, today, events }, scoreOf) => {
  const dateOf = datesOn(today);
  const found: { event: Event; score: number; date: DateText }[] = [];
  // Thousands are looked at for each key, so nothing is made for those that don't fit.
  for (const event of events) {
    const score = scoreOf(text, namesOf(event));
    if (score > 0) found.push({ event, score, date: dateOf(event) });
  }
  return found
    .sort(nextFirst(today))
    .map(({ event: { id, title, allDay, start }, score, date }) => ({
      key: `event-${id}`,
      score,
      title,
      subtitle: () => (allDay || !start || date < today ? date : `${date} ${start}`),
      open: () => openCalendarAt(date),
    }));
};
