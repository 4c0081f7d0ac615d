import { addDays, type DateText, daysBetween } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { MAX_PINS } from '@/core/settings';
import { type Anniversary, labelOf } from '@/daily/birthdays/anniversary';
import { withNextDates } from '@/daily/birthdays/nextAnniversary';
import { dayInfo } from '@/daily/calendar/dayInfo';
import {
  festivalNames,
  nextOccurrence as nextFestival,
  resolveName,
} from '@/daily/calendar/festivals/festivals';
import { nextHoliday } from '@/daily/calendar/festivals/holidays';
import type { Event } from '@/daily/events/event';
import { eventOccurrences, nextOccurrence, type Occurrence } from '@/daily/events/recurrence';

/** The days until something comes. */
export interface Countdown {
  /** "holiday", or "ann:", "event:" or "fest:" with the id or name of what comes. */
  key: string;
  kind: 'holiday' | 'anniversary' | 'event' | 'festival';
  title: string;
  /** When it comes next, that very day included. */
  date: DateText;
  /** How long a holiday lasts, a lunar date or an hour; empty where the date says all. */
  sub: string;
  daysLeft: number;
}

/** The user's own days that can be counted down to. */
export interface OwnDays {
  anniversaries: readonly Anniversary[];
  events: readonly Event[];
}

export interface CountdownFeed {
  /** Nothing is pinned, so that the countdowns are picked for the user. */
  auto: boolean;
  items: Countdown[];
}

/** In characters. */
const MAX_TITLE = 12;
/** Events that lie further ahead are not offered. */
const DAYS_AHEAD = 366;

/** The countdowns of a day, without pinned ones that never come again. */
export function buildCountdownFeed(
  today: DateText,
  { pins, ...own }: OwnDays & { pins: readonly string[] },
): CountdownFeed {
  const auto = pins.length === 0;
  const items = auto
    ? pickedFor(today, own.anniversaries)
    : pins.map((key) => countdownOn(today, key, own)).filter(isComing);
  return { auto, items };
}

/** The countdown of a key, as it stands on a day; null when nothing of that name comes. */
export function countdownOn(
  today: DateText,
  key: string,
  { anniversaries, events }: OwnDays,
): Countdown | null {
  const [type = ''] = key.split(':', 1);
  const name = key.slice(type.length + 1);
  const isNamed = ({ id }: { id: string }) => id === name;
  switch (type) {
    case 'holiday':
      return toHoliday(today);
    case 'ann':
      return toAnniversary(today, anniversaries.find(isNamed));
    case 'event':
      return toEvent(today, nextOccurrence(events.find(isNamed), today));
    case 'fest':
      return toFestival(today, name);
    default:
      return null;
  }
}

/** All that can be pinned, the soonest first. */
export function countdownCandidates(
  today: DateText,
  { anniversaries, events }: OwnDays,
): Countdown[] {
  const last = addDays(today, DAYS_AHEAD);
  return inOrder([
    toHoliday(today),
    ...anniversaries.map((anniversary) => toAnniversary(today, anniversary)),
    ...events.map((event) => {
      const [next = null] = eventOccurrences(event, today, last);
      return toEvent(today, next);
    }),
    ...festivalNames().map((name) => toFestival(today, name)),
  ]);
}

/** The next holiday and the nearest anniversaries; traditional festivals make up the number. */
function pickedFor(today: DateText, anniversaries: readonly Anniversary[]): Countdown[] {
  const holiday = toHoliday(today);
  const own = inOrder(anniversaries.map((anniversary) => toAnniversary(today, anniversary)));
  const festivals = inOrder(
    festivalNames({ kind: 'traditional' }).map((name) => toFestival(today, name)),
  );
  return [holiday, ...own, ...festivals].filter(isComing).slice(0, MAX_PINS);
}

function inOrder(countdowns: (Countdown | null)[]): Countdown[] {
  return countdowns.filter(isComing).sort((a, b) => a.daysLeft - b.daysLeft);
}

function isComing(countdown: Countdown | null): countdown is Countdown {
  return countdown !== null;
}

/** The next holiday to begin: nobody waits for one that is already running. */
function toHoliday(today: DateText): Countdown | null {
  const running = nextHoliday(today);
  const next = running && running.from < today ? nextHoliday(addDays(running.to, 1)) : running;
  if (!next) return null;
  return {
    key: 'holiday',
    kind: 'holiday',
    // The festival itself may come days after the first day off.
    title: `${next.name}放假`,
    date: next.from,
    sub: `共 ${next.days} 天`,
    daysLeft: daysBetween(today, next.from),
  };
}

function toAnniversary(today: DateText, anniversary?: Anniversary): Countdown | null {
  const [found] = withNextDates(anniversary ? [anniversary] : [], today);
  if (!found) return null;
  const { id, calendar, next, ordinal } = found;
  const lunar = calendar === 'lunar' && lunarText(next.date);
  const count = ordinal !== null && ordinal > 0 && `第 ${ordinal} 个`;
  return {
    key: `ann:${id}`,
    kind: 'anniversary',
    title: shortened(labelOf(found), MAX_TITLE),
    date: next.date,
    sub: [lunar, count].filter(Boolean).join(' · '),
    daysLeft: next.daysLeft,
  };
}

function toEvent(today: DateText, next: Occurrence | null): Countdown | null {
  return (
    next && {
      key: `event:${next.event.id}`,
      kind: 'event',
      title: shortened(next.event.title, MAX_TITLE),
      date: next.date,
      sub: next.event.start ?? '',
      daysLeft: daysBetween(today, next.date),
    }
  );
}

function toFestival(today: DateText, name: string): Countdown | null {
  const title = resolveName(name);
  const date = nextFestival(title, today);
  if (!title || !date) return null;
  return {
    key: `fest:${title}`,
    kind: 'festival',
    title,
    date,
    sub: lunarText(date),
    daysLeft: daysBetween(today, date),
  };
}

/** "农历八月十五" */
function lunarText(date: DateText): string {
  const { monthText, dayText } = dayInfo(date).lunar;
  return `农历${monthText}${dayText}`;
}
