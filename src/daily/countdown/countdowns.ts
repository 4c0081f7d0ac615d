import { addDays, compareDates, type DateText, daysBetween } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { counted } from '@/base/language/counted';
import type { Lang } from '@/base/language/lang';
import { groupedBy } from '@/base/recordLists';
import { MAX_PINS } from '@/core/settings';
import { type Anniversary, labelOf } from '@/daily/birthdays/anniversary';
import { countText } from '@/daily/birthdays/countText';
import { withNextDates } from '@/daily/birthdays/nextAnniversary';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { markedLunarDateIn, nameIn } from '@/daily/calendar/englishNames';
import {
  festivalNames,
  nextOccurrence as nextFestival,
  resolveName,
} from '@/daily/calendar/festivals/festivals';
import { breakName } from '@/daily/calendar/festivals/holidayAhead';
import { nextHoliday } from '@/daily/calendar/festivals/holidays';
import type { Event } from '@/daily/events/event';
import { nextOccurrence, type Occurrence } from '@/daily/events/recurrence';
import { goesWith, seriesOf } from '@/daily/events/seriesParts';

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
  /** Widgets and voice assistants speak Chinese, screens the language of the user. */
  lang?: Lang;
}

export interface CountdownFeed {
  /** Nothing is pinned, so that the countdowns are picked for the user. */
  auto: boolean;
  items: Countdown[];
}

const TEXTS = {
  zh: {
    lasts: (days: number) => `共 ${days} 天`,
  },
  en: {
    lasts: (days: number) => `${counted(days, 'day')} off`,
  },
};

/** In characters. */
const MAX_TITLE = { zh: 12, en: 24 };
/** Events that lie further ahead are not offered. */
const DAYS_AHEAD = 366;

/** The countdowns of a day, without pinned ones that never come again. */
export function buildCountdownFeed(
  today: DateText,
  { pins, ...own }: OwnDays & { pins: readonly string[] },
): CountdownFeed {
  const auto = pins.length === 0;
  const items = auto
    ? pickedFor(today, own)
    : pins.map((key) => countdownOn(today, key, own)).filter(isComing);
  return { auto, items };
}

/** The countdown of a key, as it stands on a day; null when nothing of that name comes. */
export function countdownOn(
  today: DateText,
  key: string,
  { anniversaries, events, lang = 'zh' }: OwnDays,
): Countdown | null {
  const [type = ''] = key.split(':', 1);
  const name = key.slice(type.length + 1);
  const isNamed = ({ id }: { id: string }) => id === name;
  switch (type) {
    case 'holiday':
      return toHoliday(today, lang);
    case 'ann':
      return toAnniversary(today, lang, anniversaries.find(isNamed));
    case 'event':
      return toEvent(today, lang, nextDayOf(events.find(isNamed), today, events));
    case 'fest':
      return toFestival(today, lang, name);
    default:
      return null;
  }
}

/** All that can be pinned, the soonest first. */
export function countdownCandidates(
  today: DateText,
  { anniversaries, events, lang = 'zh' }: OwnDays,
): Countdown[] {
  const last = addDays(today, DAYS_AHEAD);
  // A series is offered once, whatever parts and single days it has.
  const offered = [...groupedBy(events, seriesOf).values()].flatMap((parts) => {
    const series = parts.find(({ repeat }) => repeat !== 'none');
    return (series ? [series] : parts).map((event) => nextDayOf(event, today, parts));
  });
  return inOrder([
    toHoliday(today, lang),
    ...anniversaries.map((anniversary) => toAnniversary(today, lang, anniversary)),
    ...offered.map((next) => (next && next.date <= last ? toEvent(today, lang, next) : null)),
    ...festivalNames().map((name) => toFestival(today, lang, name)),
  ]);
}

/** The next holiday and the nearest anniversaries; traditional festivals make up the number. */
function pickedFor(today: DateText, { anniversaries, lang = 'zh' }: OwnDays): Countdown[] {
  const holiday = toHoliday(today, lang);
  const own = inOrder(anniversaries.map((anniversary) => toAnniversary(today, lang, anniversary)));
  const festivals = inOrder(
    festivalNames({ kind: 'traditional' }).map((name) => toFestival(today, lang, name)),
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
function toHoliday(today: DateText, lang: Lang): Countdown | null {
  const running = nextHoliday(today);
  const next = running && running.from < today ? nextHoliday(addDays(running.to, 1)) : running;
  if (!next) return null;
  return {
    key: 'holiday',
    kind: 'holiday',
    // The festival itself may come days after the first day off.
    title: breakName(lang, next.name),
    date: next.from,
    sub: TEXTS[lang].lasts(next.days),
    daysLeft: daysBetween(today, next.from),
  };
}

function toAnniversary(today: DateText, lang: Lang, anniversary?: Anniversary): Countdown | null {
  const [found] = withNextDates(anniversary ? [anniversary] : [], today);
  if (!found) return null;
  const { id, calendar, next } = found;
  const lunar = calendar === 'lunar' && markedLunarDateIn(lang, next.lunar);
  return {
    key: `ann:${id}`,
    kind: 'anniversary',
    title: shortened(labelOf(found, lang), MAX_TITLE[lang]),
    date: next.date,
    sub: [lunar, countText(found, lang)].filter(Boolean).join(' · '),
    daysLeft: next.daysLeft,
  };
}

/** Of a series, the next day in any of its parts; also one that was moved, or that says something else. */
function nextDayOf(
  event: Event | undefined,
  today: DateText,
  events: readonly Event[],
): Occurrence | null {
  if (!event) return null;
  const series = events.filter((other) => goesWith(event, other));
  const [next] = series
    .flatMap((each) => nextOccurrence(each, today) ?? [])
    .sort((a, b) => compareDates(a.date, b.date));
  if (!next) return null;
  // A single day goes by the name of the part that leaves it out.
  const { seriesDay = '' } = next.event;
  const { title } = series.find(({ exDates }) => exDates?.includes(seriesDay)) ?? next.event;
  return { ...next, event: { ...next.event, id: event.id, title } };
}

function toEvent(today: DateText, lang: Lang, next: Occurrence | null): Countdown | null {
  return (
    next && {
      key: `event:${next.event.id}`,
      kind: 'event',
      title: shortened(next.event.title, MAX_TITLE[lang]),
      date: next.date,
      sub: next.event.start ?? '',
      daysLeft: daysBetween(today, next.date),
    }
  );
}

function toFestival(today: DateText, lang: Lang, name: string): Countdown | null {
  const title = resolveName(name);
  const date = nextFestival(title, today);
  if (!title || !date) return null;
  return {
    key: `fest:${title}`,
    kind: 'festival',
    title: nameIn(lang, title),
    date,
    sub: markedLunarDateIn(lang, dayInfo(date).lunar),
    daysLeft: daysBetween(today, date),
  };
}
