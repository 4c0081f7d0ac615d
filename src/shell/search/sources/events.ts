import type { DateText } from '@/base/dates';
import { onceForEach, onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import type { Event } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { nextFirst, type Search } from '../result';

const indexOf = onceForEach((events: readonly Event[]) =>
  events.map((event) => ({ event, names: [event.title, event.note ?? ''].map(normalize) })),
);

/** What people ask about an event, and its day tells. */
const ADDED = ['提醒', '日期', '地点', '预约', 'appointment', 'reminder', 'place'];

/** Whoever has an event of that name means it, rather than a tool that has the word among others. */
const OWN = 1.2;
const SURE = 100;

/** The next day of an event, or its own one when it is over. */
const datesOn = onceInARow((today) =>
  onceForEach((event: Event) => {
    const isSeries = event.repeat !== 'none';
    return (isSeries && nextOccurrence(event, today)?.date) || event.date;
  }),
);

/** All that fit, the next one first; each leads to its next day. */
export const searchEvents: Search = ({ text, today, events }) => {
  const dateOf = datesOn(today);
  const found: { event: Event; score: number; date: DateText }[] = [];
  // Thousands are looked at for each key, so nothing is made for those that don't fit.
  for (const { event, names } of indexOf(events)) {
    const score = Math.min(SURE, OWN * scoreText(text, names, ADDED));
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
