import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { Event } from '@/daily/events/event';
import type { Score } from './match';

/** The words that are searched for, and the records that are searched. */
export interface SearchQuery {
  /** Normalised, never empty. */
  text: string;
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

/** What is asked for of a year: 春节2028, "fathers day 2028". */
export interface AskedOfYear {
  /** Empty where none is named. */
  year: string;
  /** The text without it. */
  rest: string;
}

/** Searches in one kind of thing. What has names is compared by the given score. */
export type Search = (query: SearchQuery & AskedOfYear, score: Score) => SearchResult[];

export const byScore = (a: { score: number }, b: { score: number }): number => b.score - a.score;

/** Of results that fit equally well, the next one stands first, and what is over comes after all that is ahead. */
export const nextFirst =
  (today: DateText) =>
  (a: { score: number; date: DateText }, b: { score: number; date: DateText }): number => {
    const isOver = ({ date }: { date: DateText }) => Number(date < today);
    const inTime = a.date < b.date ? -1 : Number(a.date > b.date);
    return byScore(a, b) || isOver(a) - isOver(b) || (a.date < today ? -inTime : inTime);
  };

/** The most of festivals, feasts and terms. */
export const MOST = 6;

/** The parts that there are. */
export const joined = (...parts: readonly (string | false | null | undefined)[]): string =>
  parts.filter(Boolean).join(' · ');
