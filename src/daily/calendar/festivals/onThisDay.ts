/**
 * What happened on a day of the year. The table behind it is large: import this module lazily, so
 * that the app's start doesn't pay for it.
 */

import { pad2 } from '@/base/dates';
import {
  days,
  meta,
  type OnThisDayEntry,
  type OnThisDayMeta,
} from '@/daily/calendar/festivals/tables/onThisDay';

export interface OnThisDayItem {
  /** Negative before the common era. */
  year: number;
  text: string;
  /** Years up to the reference year; negative for what came after it. */
  yearsAgo: number;
}

export interface OnThisDay {
  /** "MM-DD" */
  key: string;
  /** The year from which `yearsAgo` counts back. */
  fromYear: number;
  events: OnThisDayItem[];
  highlights: OnThisDayItem[];
  births: OnThisDayItem[];
  deaths: OnThisDayItem[];
}

/**
 * Looks up "MM-DD" or "YYYY-MM-DD". Years count back from the reference, else from the date's own
 * year, else from the current one.
 */
export function onThisDay(
  date: string,
  reference?: number | { fromYear?: number } | null,
): OnThisDay {
  const match = /^(?:(-?\d{1,4})-)?(\d{1,2})-(\d{1,2})$/.exec(String(date).trim());
  if (!match) {
    throw new Error(`onThisDay: 日期格式应为 MM-DD 或 YYYY-MM-DD，收到 ${date}`);
  }
  const [, year, month = '', day = ''] = match;
  const key = `${pad2(month)}-${pad2(day)}`;
  const record = days[key];
  if (!record) throw new Error(`onThisDay: 没有 ${key} 这一天`);

  const asked = typeof reference === 'number' ? reference : reference?.fromYear;
  const ownYear = year === undefined ? new Date().getFullYear() : Number(year);
  const fromYear = typeof asked === 'number' && Number.isFinite(asked) ? asked : ownYear;
  const toItem = ([entryYear, text]: OnThisDayEntry): OnThisDayItem => ({
    year: entryYear,
    text,
    yearsAgo: yearsBetween(entryYear, fromYear),
  });

  const events = record.events.map(toItem);
  return {
    key,
    fromYear,
    events,
    highlights: (record.top ?? []).flatMap((place) => events[place] ?? []),
    births: record.births.map(toItem),
    deaths: record.deaths.map(toItem),
  };
}

/** Where the table comes from. */
export function onThisDaySource(): Omit<OnThisDayMeta, 'api' | 'format'> {
  const { api: _api, format: _format, ...source } = meta;
  return { ...source, revisions: { ...source.revisions } };
}

/** All days of the table, "01-01" to "12-31". @public */
export function onThisDayKeys(): string[] {
  return Object.keys(days).sort();
}

/** -106 gives "前106". @public */
export function formatYear(year: number): string {
  return year < 0 ? `前${-year}` : String(year);
}

/** There was no year 0: from 1 BC to AD 1 is one year. */
export function yearsBetween(from: number, to: number): number {
  return to - from - (from < 0 && to > 0 ? 1 : 0);
}
