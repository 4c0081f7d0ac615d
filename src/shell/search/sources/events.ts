import { type DateText, daysBetween, weekdayOf } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import { shortWeekday } from '@/base/language/weekday';
import { onceForEach, onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import type { Event } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { piecesOf } from '../pieces';
import { subjectsOf } from '../questions';
import { joined, nextFirst, type Search } from '../result';
import { PLANS } from '../sameWords';

const indexOf = onceForEach((events: readonly Event[]) =>
  events.map((event) => {
    const names = [event.title, event.note ?? ''].map(normalize);
    const [title = ''] = names;
    const plans = PLANS.filter((words) => words.some((word) => title.includes(word)));
    return { event, names, plans, pieces: piecesOf(title) };
  }),
);

/** What people ask about an event, and its day tells. */
const ADDED = ['提醒', '日期', '地点', '预约', 'appointment', 'reminder', 'place'];

/** Whoever has an event of that name means it, rather than a tool that has the word among others. */
const OWN = 1.2;
const SURE = 100;
/** A dentist for whoever has 看牙 in the calendar. */
const IN_OTHER_WORDS = 0.9;
/** What a title shares with what was typed, wherever it stands: 看牙 is in 去看牙 and in 看牙医. */
const IN_PART = 60;

/** The next day of an event, or its own one when it is over. */
const datesOn = onceInARow((today) =>
  onceForEach((event: Event) => {
    const isSeries = event.repeat !== 'none';
    return (isSeries && nextOccurrence(event, today)?.date) || event.date;
  }),
);

/** All that fit, the next one first; each leads to its next day. */
export const searchEvents: Search = ({ text, today, lang, events }) => {
  const dateOf = datesOn(today);
  const found: { event: Event; score: number; date: DateText }[] = [];
  const typed = [...new Set(subjectsOf(text).flatMap((asked) => [...piecesOf(asked)]))];
  const asked = new Map(PLANS.map((words) => [words, scoreText(text, words, ADDED)]));
  // Thousands are looked at for each key, so nothing is made for those that don't fit.
  for (const { event, names, plans, pieces } of indexOf(events)) {
    let named = scoreText(text, names, ADDED);
    for (const words of plans) named = Math.max(named, IN_OTHER_WORDS * (asked.get(words) ?? 0));
    const score = Math.min(SURE, OWN * named) || IN_PART * shareOf(typed, pieces);
    if (score > 0) found.push({ event, score, date: dateOf(event) });
  }
  return found
    .sort(nextFirst(today))
    .map(({ event: { id, title, allDay, start }, score, date }) => ({
      key: `event-${id}`,
      score,
      title,
      subtitle: () => {
        const day = `${date} ${shortWeekday(lang, weekdayOf(date))}`;
        const hour = !allDay && date >= today && start;
        return joined(hour ? `${day} ${hour}` : day, inDays(daysBetween(today, date), lang));
      },
      open: () => openCalendarAt(date),
    }));
};

/** How much of what was typed a title has. */
function shareOf(typed: readonly string[], title: ReadonlySet<string>): number {
  let shared = 0;
  for (const piece of typed) if (title.has(piece)) shared += 1;
  return shared && shared / typed.length;
}
