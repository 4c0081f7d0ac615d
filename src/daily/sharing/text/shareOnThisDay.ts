/*
 * Turns a date's historical entries into a shareable text in both scripts, by handing finish a
 * title, up to five bulleted events and the source's attribution.
 */
import { type DateText, parseDate } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { type OnThisDay, onThisDaySource } from '@/daily/calendar/festivals/onThisDay';
import { finish, type InBothScripts } from './finish';

const MOST_EVENTS = 5;
const LONGEST_EVENT = 70;

/** What is shared of a day's history: its highlights, or else its first events. @public */
export function shareOnThisDay(date: DateText, { highlights, events }: OnThisDay): InBothScripts {
  const { month, day } = parseDate(date);
  // The two lists are never mixed: a single highlight is enough to leave the events out.
  const told = (highlights.length > 0 ? highlights : events).slice(0, MOST_EVENTS);
  return finish(
    [
      `【历史上的今天 · ${month}月${day}日】`,
      ...told.map(({ year, text }) => `· ${yearText(year)}：${shortened(text, LONGEST_EVENT)}`),
      told.length === 0 && '这一天暂无收录的条目。',
      onThisDaySource().attribution,
    ],
    'facts',
  );
}

/**
 * Years before the common era come in as negative numbers: -44 gives 公元前44年.
 */
const yearText = (year: number): string => (year < 0 ? `公元前${-year}年` : `${year}年`);
