import { openCalendarAt } from '@/core/navigation';
import type { Event } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { forEachList, normalize, scoreText } from '../match';
import type { Search } from '../result';

const indexOf = forEachList((events: readonly Event[]) =>
  events.map((event) => ({ event, names: [event.title, event.note ?? ''].map(normalize) })),
);

/** All that fit; each leads to its next day. */
export const searchEvents: Search = ({ text, today, events }) =>
  indexOf(events)
    .map(({ event, names }) => ({ event, score: scoreText(text, names) }))
    .filter(({ score }) => score > 0)
    .map(({ event, score }) => {
      const next = () => nextOccurrence(event, today);
      return {
        key: `event-${event.id}`,
        score,
        title: event.title,
        subtitle: () => {
          const date = next()?.date;
          if (!date) return event.date;
          return event.allDay || !event.start ? date : `${date} ${event.start}`;
        },
        open: () => openCalendarAt(next()?.date ?? event.date),
      };
    });
