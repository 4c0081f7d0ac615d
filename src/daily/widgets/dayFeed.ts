import { addDays, type DateText } from '@/base/dates';
import type { Settings } from '@/core/settings';
import { dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { holidayAhead } from '@/daily/calendar/festivals/holidayAhead';
import { nextHoliday } from '@/daily/calendar/festivals/holidays';
import { dayLabel } from '@/daily/calendar/grids';
import { hantDeep } from './traditional';

/**
 * What the calendar widget shows on each day for a year to come, because it can't work out anything itself.
 * The keys are short because every day repeats them.
 */
export interface WidgetFeed {
  version: typeof FEED_VERSION;
  builtFor: DateText;
  /** The first entry's day; the others follow without a gap. */
  from: DateText;
  days: number;
  entries: WidgetFeedEntry[];
  script: Settings['script'];
}

export interface WidgetFeedEntry {
  d: DateText;
  /** The weekday in one character. */
  w: string;
  /** The lunar month and day: "正月初一". */
  l: string;
  /** The pillars of year, month and day. */
  g: string;
  /** What the day is known for: a festival, a solar term, or what nature does in these days. */
  c: string;
  /** The statutory mark, if the day has one. */
  o: '休' | '班' | '';
  /** What the calendar calls the day. */
  s: string;
  /** 1 for a festival or a solar term. */
  k: 0 | 1;
  /** The next holiday, if it is announced. */
  n: string;
  /** Suitable and unsuitable activities. */
  y: string;
  j: string;
}

export const FEED_VERSION = 5;

const FEED_DAYS = 400;
const MOST_SUITABLE = 5;
const MOST_UNSUITABLE = 4;

/** How long a piece of the work may take, short enough that no touch waits for its answer. */
const PIECE_MS = 8;

/**
 * Builds the feed in pieces, between which the app can answer and draw: a cheap phone takes seconds for all
 * of it. The feed holds the whole month, and always yesterday, which comes again for people who fly west.
 */
export async function buildWidgetFeed(
  builtFor: DateText,
  script: Settings['script'],
): Promise<WidgetFeed> {
  const monthStart = `${builtFor.slice(0, 8)}01`;
  const yesterday = addDays(builtFor, -1);
  const from = yesterday < monthStart ? yesterday : monthStart;
  const entries: WidgetFeedEntry[] = [];
  let pieceBegan = Date.now();
  for (let index = 0; index < FEED_DAYS; index += 1) {
    if (Date.now() - pieceBegan >= PIECE_MS) {
      await new Promise((resolve) => setTimeout(resolve));
      pieceBegan = Date.now();
    }
    const entry = entryFor(addDays(from, index));
    entries.push(script === 'hant' ? hantDeep(entry) : entry);
  }
  return { version: FEED_VERSION, builtFor, from, days: FEED_DAYS, entries, script };
}

export function entryFor(date: DateText): WidgetFeedEntry {
  const info = dayInfo(date);
  const { lunar, ganZhi, festivals, jieQi, wuHou, dayOff } = info;
  const special = festivals[0] ? nameIn('zh', festivals[0]) : jieQi;
  const { yi, ji } = dayLuckOf(date);
  return {
    d: date,
    w: info.weekdayText,
    l: lunar.monthText + lunar.dayText,
    g: `${ganZhi.year}年 ${ganZhi.month}月 ${ganZhi.day}日`,
    c: special ?? wuHou ?? lunar.dayText,
    o: dayOff ? MARKS[dayOff.type] : '',
    s: dayLabel(info),
    k: special ? 1 : 0,
    n: holidayLine(date),
    y: yi.slice(0, MOST_SUITABLE).join(' ') || '无',
    j: ji.slice(0, MOST_UNSUITABLE).join(' '),
  };
}

const MARKS = { holiday: '休', workday: '班' } as const;

function holidayLine(date: DateText): string {
  const next = nextHoliday(date);
  if (!next) return '';
  return next.daysLeft === 0
    ? `${nameIn('zh', next.name)} 放假 ${next.days} 天`
    : holidayAhead(next);
}
