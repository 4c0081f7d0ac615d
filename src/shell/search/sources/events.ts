import { type DateText, daysBetween } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import { onceForEach, onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import type { Event } from '@/daily/events/event';
import { nextOccurrence, occurrencesBetween } from '@/daily/events/recurrence';
import { dayFacts } from '../days/dayFacts';
import { type Days, daysAsked } from '../days/daysAsked';
import { PLANS } from '../own/sameWords';
import {
  dayText,
  joined,
  nextFirst,
  type Search,
  type SearchQuery,
  type SearchResult,
} from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { anyOf, latin } from '../words/patterns';
import { piecesOf } from '../words/pieces';
import { contentOf, subjectsOf } from '../words/questions';

const indexOf = onceForEach((events: readonly Event[]) =>
  events.map((event) => {
    const names = [event.title, event.note ?? ''].map(normalize);
    const [title = ''] = names;
    const plans = PLANS.filter((words) => words.some((word) => title.includes(word)));
    return { event, names, plans, pieces: piecesOf(title) };
  }),
);

/** What people ask about an event, and its day tells; and whose it is: 娃的家长会. */
const ADDED = [
  ...['提醒', '日期', '地点', '预约', 'appointment', 'reminder', 'place'],
  ...'孩子 宝宝 儿子 女儿 闺女 丫头 孙子 孙女 老公 老婆 老伴 爸爸 妈妈'.split(' '),
];

/** Whoever has an event of that name means it, rather than a tool that has the word among others. */
const OWN = 1.2;
const SURE = 100;
const ON_DAY = 95;
const NAMED = 80;
const TO_CHANGE = 102;
const FREE = 101;
/** A dentist for whoever has 看牙 in the calendar. */
const IN_OTHER_WORDS = 0.9;
/** What a title shares with what was typed, wherever it stands: 看牙 is in 去看牙 and in 看牙医. */
const IN_PART = 72;

/** The next day of an event, or its own one when it is over. */
const datesOn = onceInARow((today) =>
  onceForEach((event: Event) => {
    const isSeries = event.repeat !== 'none';
    return (isSeries && nextOccurrence(event, today)?.date) || event.date;
  }),
);

interface FoundEvent {
  event: Event;
  score: number;
  date: DateText;
}

const PLANNED = '(?:安排|活动|计划|日程|行程)';
/** Asks what there is on a day or in a week. */
const WHATS_ON = anyOf(
  // 这周有什么事, 明天要做什么安排
  `(?:有|要?[做办干]?)(?:什么|哪些|几件)(?:要[做办])?(?:事情?|${PLANNED})(?:要[做办])?|要做什么`,
  // 明天有空吗, 周五有会吗
  `有(?:[事空约][情儿]?|${PLANNED})|有(?:什么|几个)?会(?=[吗么]|$)|[忙空][吗么]`,
  // 下周日程
  `(?<=.)${PLANNED}$|^${PLANNED}(?=.)`,
  latin(
    'whats (?:on|up|happening|planned|next), anything(?: on| planned)?, what do i have, what am i doing, am i (?:free|busy)',
  ),
  latin('next (?:event|appointment), (?:any |my )?(?:schedule|agenda|plans|events|appointments)'),
);

/** All that fit, the next one first, or all on the days that are asked about; each leads to its next day. */
export const searchEvents: Search = (query) => {
  const { text, today, lang, events } = query;
  const days = daysAsked(text, WHATS_ON, { today, soon: 7 });
  const found = days
    ? eventsOn(days, events)
    : (eventsToChange(query) ?? findEvents(query)).sort(nextFirst(today));
  if (days && found.length === 0) return [nothingOn(days, query)];
  return found.map(({ event: { id, title, allDay, start }, score, date }) => ({
    key: `event-${id}`,
    score,
    title,
    subtitle: () => {
      const day = dayText(date, lang);
      const hour = !allDay && date >= today && start;
      return joined(hour ? `${day} ${hour}` : day, inDays(daysBetween(today, date), lang));
    },
    open: () => openCalendarAt(date),
  }));
};

/** 看牙医改到下午, 把年会取消 */
const CHANGED = anyOf(
  '(?:的?(?:时间|日期))?[改挪换延](?:到|成|期|一下|个?时间|$).*$',
  '(?:推迟|提前到|取消|[不没]去(?:了|$)|删[掉了除]?).*$',
);

/** Those that somebody wants to change by their names, which come before the help on how that is done. */
function eventsToChange(query: SearchQuery): FoundEvent[] | null {
  const named = query.text.replace(/^把|^(?:取消|删[掉除]?|推迟)/, '').replace(CHANGED, '');
  if (named === query.text || !named) return null;
  const found = findEvents({ ...query, text: named }).filter(({ score }) => score >= NAMED);
  return found.length > 0 ? found.map((each) => ({ ...each, score: TO_CHANGE })) : null;
}

/** The first of each series. A single day is told first by its own row, which has all that is on. */
const eventsOn = ({ from, to }: Days, events: readonly Event[]): FoundEvent[] =>
  occurrencesBetween(events, from, to)
    .filter(
      ({ event: { id } }, place, all) => all.findIndex(({ event }) => event.id === id) === place,
    )
    .map(({ event, date }) => ({ event, date, score: from === to ? ON_DAY : SURE }));

const NOTHING = { zh: '没有日程', en: 'No events' };

const nothingOn = ({ from, to }: Days, query: SearchQuery): SearchResult => ({
  key: 'event-none',
  score: FREE,
  title: NOTHING[query.lang],
  subtitle: () =>
    from === to
      ? joined(from, dayFacts(from, query))
      : [from, to].map((date) => dayText(date, query.lang)).join(' – '),
  open: () => openCalendarAt(from),
});

/** Thousands are looked at for each key, so nothing is made for those that don't fit. */
export function findEvents({ text, today, events }: SearchQuery): FoundEvent[] {
  const dateOf = datesOn(today);
  const found: FoundEvent[] = [];
  const typed = [...new Set(subjectsOf(text).flatMap((asked) => [...piecesOf(asked)]))].filter(
    contentOf,
  );
  const asked = new Map(PLANS.map((words) => [words, scoreText(text, words, ADDED)]));
  for (const { event, names, plans, pieces } of indexOf(events)) {
    let named = scoreText(text, names, ADDED);
    for (const words of plans) named = Math.max(named, IN_OTHER_WORDS * (asked.get(words) ?? 0));
    const score = Math.min(SURE, OWN * named) || IN_PART * shareOf(typed, pieces);
    if (score > 0) found.push({ event, score, date: dateOf(event) });
  }
  return found;
}

/** How much of what was typed a title has. */
function shareOf(typed: readonly string[], title: ReadonlySet<string>): number {
  let shared = 0;
  for (const piece of typed) if (title.has(piece)) shared += 1;
  return shared && shared / typed.length;
}

searchEvents.ownNames = ({ events }) => indexOf(events).flatMap(({ names }) => names.slice(0, 1));
