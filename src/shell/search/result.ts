import { type DateText, weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { lunarDateIn } from '@/daily/calendar/englishNames';
import type { Event } from '@/daily/events/event';

/** The words that are searched for, and the records that are searched. */
export interface SearchQuery {
  /** Normalised, never empty. */
  text: string;
  /** As it was typed, for whoever wants it entered. */
  typed?: string;
  today: DateText;
  lang: Lang;
  events: readonly Event[];
  anniversaries: readonly Anniversary[];
}

export interface SearchResult {
  /** No two results of a search share one. */
  key: string;
  /** How well it fits, up to 100. */
  score: number;
  title: string;
  /** Asked for when the row is drawn: thousands of events may be found. */
  subtitle: () => string;
  open: () => void;
}

export const byScore = (a: { score: number }, b: { score: number }): number => b.score - a.score;

/** Of results that fit equally well, the next one stands first, and what is over comes after all that is ahead. */
export const nextFirst =
  (today: DateText) =>
  (a: { score: number; date: DateText }, b: { score: number; date: DateText }): number => {
    const isOver = ({ date }: { date: DateText }) => Number(date < today);
    const inTime = a.date < b.date ? -1 : Number(a.date > b.date);
    return byScore(a, b) || isOver(a) - isOver(b) || (a.date < today ? -inTime : inTime);
  };

/** Searches in one kind of thing. */
export interface Search {
  (query: SearchQuery): SearchResult[];
  /** What its things are called, normalised: slips in these names are mended. */
  names?: readonly string[];
  /** The same of the user's records. */
  ownNames?: (records: Pick<SearchQuery, 'events' | 'anniversaries'>) => string[];
}

/** What can be looked for by its name, normalised: what the user named, and all that the app has. */
export interface KnownNames {
  own: readonly string[];
  others: readonly string[];
}

/** The most of festivals, feasts and terms. */
export const MOST = 6;

/** 农历八月十五 */
export const lunarText = (date: string, lang: Lang): string =>
  `${lang === 'en' ? 'lunar ' : '农历'}${lunarDateIn(lang, date)}`;

/** "2027-04-09 周五" */
export const dayText = (date: DateText, lang: Lang): string =>
  `${date} ${shortWeekday(lang, weekdayOf(date))}`;

/** The parts that there are. */
export const joined = (...parts: readonly (string | false | null | undefined)[]): string =>
  parts.filter(Boolean).join(' · ');
