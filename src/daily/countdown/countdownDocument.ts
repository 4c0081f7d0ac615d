import { addDays, type DateText, daysBetween } from '@/base/dates';
import {
  buildCountdownFeed,
  type Countdown,
  countdownCandidates,
  countdownOn,
  type OwnDays,
} from './countdowns';

/**
 * Countdowns as plain data, with dates in reserve: whoever reads them on a later day needs neither the app
 * nor a calendar.
 */
export interface CountdownDocument {
  version: number;
  builtFor: DateText;
  /** Nothing is pinned, so that the countdowns are picked for the user. */
  auto: boolean;
  items: DocumentItem[];
}

interface DocumentItem {
  /** The key. */
  k: string;
  /** The title. */
  t: string;
  /** When it comes, the soonest first. */
  o: ComingDate[];
}

/** What comes, with its next dates. */
export interface CountdownItem extends Pick<Countdown, 'key' | 'kind' | 'title'> {
  occurrences: ComingDate[];
}

interface ComingDate {
  d: DateText;
  /** What the date doesn't say; may be empty. */
  s: string;
  /** A holiday's own title: the next one has another. */
  t?: string;
}

export const COUNTDOWN_VERSION = 1;
export const ALL_VERSION = 1;
/** The dates of each countdown. */
export const OCCURRENCES = 3;
/** Fewer where everything is listed. */
const OCCURRENCES_OF_ALL = 2;

/** The next dates of a countdown; null when nothing of that name comes. @public */
export function resolveCountdown(
  key: string,
  today: DateText,
  { occurrences = OCCURRENCES, ...own }: OwnDays & { occurrences?: number },
): CountdownItem | null {
  const first = countdownOn(today, key, own);
  return first && withDates(first, occurrences, own);
}

/** The countdowns of a day, pinned or picked. @public */
export function buildCountdownDocument(
  builtFor: DateText,
  { pins, ...own }: OwnDays & { pins: readonly string[] },
): CountdownDocument {
  const { auto, items } = buildCountdownFeed(builtFor, { pins, ...own });
  return {
    version: COUNTDOWN_VERSION,
    builtFor,
    auto,
    items: items.map((first) => toDocument(withDates(first, OCCURRENCES, own))),
  };
}

/** All that can be counted down to, the soonest first. @public */
export function buildCountdownAll(
  builtFor: DateText,
  own: OwnDays,
): Omit<CountdownDocument, 'auto'> {
  const items = countdownCandidates(builtFor, own).map((first) =>
    toDocument(withDates(first, OCCURRENCES_OF_ALL, own)),
  );
  return { version: ALL_VERSION, builtFor, items };
}

/** What an item of a document says on a day; null once its dates are over. @public */
export function countdownIn(
  { t: title, o: dates }: DocumentItem,
  today: DateText,
): Pick<Countdown, 'title' | 'date' | 'sub' | 'daysLeft'> | null {
  const next = dates.find(({ d }) => d >= today);
  if (!next) return null;
  const { d: date, s: sub, t = title } = next;
  return { title: t, date, sub, daysLeft: daysBetween(today, date) };
}

function withDates(first: Countdown, count: number, own: OwnDays): CountdownItem {
  const { key, kind, title } = first;
  const occurrences = datesFrom(first, count, own).map(({ date, sub, title }) => ({
    d: date,
    s: sub,
    ...(kind === 'holiday' && { t: title }),
  }));
  return { key, kind, title, occurrences };
}

/** A countdown and those of the same key that come after it, so many together. */
function datesFrom(next: Countdown | null, count: number, own: OwnDays): Countdown[] {
  if (!next || count === 0) return [];
  const later = count > 1 ? countdownOn(addDays(next.date, 1), next.key, own) : null;
  return [next, ...datesFrom(later, count - 1, own)];
}

const toDocument = ({ key, title, occurrences }: CountdownItem): DocumentItem => ({
  k: key,
  t: title,
  o: occurrences,
});
