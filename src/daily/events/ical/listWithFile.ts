/**
 * The way of a series from a calendar file into the list. It comes whole, with its parts and single days, and takes
 * the place of the one that is here. Only what was changed here alone, on a single day, stays changed.
 *
 * There is one way for all files: exports of this app, other calendars, and mails about a single day. Such a mail has
 * the series as it is here, but for that day.
 */
import type { DateText } from '@/base/dates';
import { onceForEach } from '@/base/once';
import { groupedBy, withRecords } from '@/base/recordLists';
import { type Event, EXPANDED_REPEATS, normalizeEvent } from '../event';
import { draftFromEvent } from '../eventDraft';
import { editedAlong } from '../eventEdit';
import { isOn, nextOccurrence } from '../recurrence';
import { isForeign, seriesOf } from '../seriesParts';
import { isFromFile } from './fileIds';

export interface FileEvents {
  events: readonly Event[];
  /** The ids of the events that it calls off. */
  cancelled: readonly string[];
  /** Single days that it calls off, of series which it lacks itself. */
  daysOff: readonly DayOfSeries[];
  /** This app has written the events, and any of them may have been changed since. */
  isExport: boolean;
  /** The file ends too early, and may have had more events. */
  breaksOff: boolean;
}

type DayOfSeries = Required<Pick<Event, 'series' | 'seriesDay'>>;
type SingleDay = Event & DayOfSeries;

/**
 * The list of events with those of a calendar file, and without those that it calls off.
 *
 * @param kept events whose series stay as they are
 */
export function listWithFile(
  list: readonly Event[],
  file: FileEvents,
  kept: readonly Event[] = [],
): Event[] {
  const known = new Map(list.map((event) => [event.id, event]));
  const written = new Map(file.events.map((event) => [event.id, event]));
  // What a file that breaks off lacks of a series may have stood further on.
  const staying = new Set((file.breaksOff ? list : kept).map(wholeId));
  const off = new Set(file.cancelled);
  const left = list.filter((event) => {
    const id = wholeId(event);
    return staying.has(id) || !(off.has(id) || off.has(event.id));
  });
  const series = groupedBy(left, wholeId);
  const events = file.events.map((event) => withOwn(event, known.get(event.id)));
  const inFile = groupedBy(events, wholeId);
  const daysOff = groupedBy(file.daysOff, wholeId);
  for (const id of new Set([...inFile.keys(), ...daysOff.keys()])) {
    if (staying.has(id)) continue;
    const found = { events: inFile.get(id) ?? [], daysOff: daysOff.get(id) ?? [] };
    series.set(id, seriesFrom({ ...file, ...found }, series.get(id) ?? [], written));
  }
  const all = [...series.values()].flat();
  const ids = new Set(all.map(({ id }) => id));
  return withRecords(
    list.filter(({ id }) => ids.has(id)),
    all,
  );
}

/**
 * A series as the file has it, but for what was changed here alone.
 *
 * @param written the events of the file without what was added to them here
 */
function seriesFrom(
  { events, daysOff, isExport }: FileEvents,
  here: readonly Event[],
  written: ReadonlyMap<string, Event>,
): Event[] {
  const days = events.filter(isSingleDay).filter((day) => !isPlain(day, here));
  const changed = new Set([...days, ...daysOff].map(({ seriesDay }) => seriesDay));
  const ids = new Set(days.map(({ id }) => id));
  const others = here
    .filter(isSingleDay)
    .filter(({ id, seriesDay }) => !ids.has(id) && !changed.has(seriesDay));
  // A mail about a single day has the series as it is here, but for that day. An export may have only single days left.
  const isWhole = events.some(isRule) || (isExport && !events.some(isFromFile));
  // Another calendar may have only one part of a series that was cut.
  const left = here
    .filter(isRule)
    .filter((part) => !isWhole || (!isExport && isApart(part, events)))
    .flatMap((part) => {
      const taken = [...changed].filter((day) => isOn(part, day));
      // A day off that the series doesn't have may be one of its days by a mail that is read only later.
      const coming = isForeign(part) ? daysOff.filter((day) => !partWith(day, here)) : [];
      return without(new Set([...taken, ...coming.map(({ seriesDay }) => seriesDay)]), part);
    });
  const rules = [...events.filter(isRule), ...left];
  const staying = others.filter(
    (day) => !isWhole || partWith(day, left) !== undefined || staysChanged(day, rules, here),
  );
  const now = rulesFrom(rules, staying, here);
  const known = new Set(here.map(({ id }) => id));
  /** A day that the file has changed, with what was added here to it or to its series. */
  const withAdded = (day: SingleDay): Event => {
    if (known.has(day.id)) return day;
    const before = here.find(({ seriesDay }) => seriesDay === day.seriesDay);
    const rule = now.find(({ exDates }) => exDates?.includes(day.seriesDay));
    const bare = written.get(rule?.id ?? '');
    if (before || !bare || !rule) return withOwn(day, before ?? rule);
    // What the file itself says of the series may have been taken off this day.
    return goneAlong({ ...day, series: seriesOf(rule) }, bare, rule);
  };
  return [
    ...now,
    ...days.map(withAdded),
    ...staying.map((day) => goneAlong(day, partWith(day, here), partWith(day, now))),
  ].map(inOwnSeries);
}

/** Whether a part of one's own series is over before all that a file has of it, or begins after that. */
function isApart(part: Event, events: readonly Event[]): boolean {
  if (isForeign(part)) return false;
  return events.every(
    (rule) =>
      rule.id !== part.id &&
      (!isRule(rule) || !nextOccurrence(part, rule.date) || !nextOccurrence(rule, part.date)),
  );
}

/** A single day after its series has changed: what it has of its own it keeps, as after an edit. */
function goneAlong(day: SingleDay, before?: Event, now?: Event): Event {
  if (!before || !now) return day;
  const draftOf = (rule: Event) => draftFromEvent({ ...rule, exDates: [] }, day.seriesDay);
  const edit = { opened: draftOf(before), draft: draftOf(now), today: day.date };
  return editedAlong(day, now, { ...edit, reach: 'all' });
}

/** Whether a single day stays that the file says nothing of. */
function staysChanged(day: SingleDay, rules: readonly Event[], here: readonly Event[]): boolean {
  const { seriesDay } = day;
  if (isPlain(day, rules)) return false;
  const now = rules.find((rule) => isOn(rule, seriesDay));
  if (!isForeign(day)) return now !== undefined;
  // Another calendar's file may leave out the weeks that are over.
  if (rules.every(({ date }) => seriesDay < date)) return true;
  if (rules.some(({ exDates }) => exDates?.includes(seriesDay))) return false;
  // What the user has changed stays in any case, and what a mail has, as long as the series is as it was then.
  const before = partWith(day, here);
  if (!isFromFile(day) || !before) return true;
  return now !== undefined && now.start === before.start && now.repeat === before.repeat;
}

/** The rules as the file has them, without the days that were called off or changed here alone. */
function rulesFrom(
  rules: readonly Event[],
  staying: readonly SingleDay[],
  here: readonly Event[],
): Event[] {
  const before = here.filter(isRule);
  const ids = new Set(rules.map(({ id }) => id));
  const gone = before.filter(({ id }) => !ids.has(id));
  const singles = new Set(here.map(({ seriesDay }) => seriesDay));
  const calledOff = before
    .flatMap(({ exDates = [] }) => exDates)
    .filter((day) => !singles.has(day) && !gone.some((part) => isOn(part, day)));
  const changed = new Set(staying.map(({ seriesDay }) => seriesDay));
  return rules.flatMap((rule) => {
    if (rule.repeat === 'none') return without(changed, rule);
    const same = before.find(({ id }) => id === rule.id);
    // Another part may stand on that day, too: a pill in the evening, where the one in the morning was called off.
    const isOut = (day: DateText) =>
      same?.exDates?.includes(day) || (isOn(rule, day) && !(same && isOn(same, day)));
    const out = new Set([...changed, ...calledOff].filter(isOut));
    // What the user has added to a part goes to the whole series, unless that has something there.
    const { series, createdAt } = rule;
    const part = [same, ...before].find((each) => each && isOn(each, rule.date));
    return without(out, withOwn(rule, part && { ...part, series, createdAt }));
  });
}

/** An event of a file with what the user has added here, and the file says nothing of. */
function withOwn(event: Event, before?: Event): Event {
  if (!before) return event;
  const { start, end, repeatUntil, exDates, interval, nth, ...own } = before;
  const { remind, remindMore } = event.remind === null ? before : event;
  return normalizeEvent({ ...own, ...event, remind, remindMore, createdAt: before.createdAt });
}

/** Without these days; nothing if it has no others. */
function without(days: ReadonlySet<DateText>, rule: Event): Event | [] {
  if (days.size === 0) return rule;
  if (rule.repeat === 'none') return days.has(rule.date) ? [] : rule;
  return normalizeEvent({ ...rule, exDates: [...(rule.exDates ?? []), ...days] });
}

/** A single day with the id of its series: one that is on several days a week is several events. */
function inOwnSeries(event: Event, _place: number, all: readonly Event[]): Event {
  const own = isSingleDay(event) && partWith(event, all);
  if (!own || seriesOf(own) === event.series) return event;
  return normalizeEvent({ ...event, series: seriesOf(own) });
}

/** The part of its series in which a single day was. */
const partWith = ({ seriesDay }: DayOfSeries, events: readonly Event[]): Event | undefined =>
  events.find((event) => isRule(event) && isOn({ ...event, exDates: [] }, seriesDay));

/**
 * Whether a day says nothing that its series doesn't: where iCalendar has no rule for a series, another calendar that
 * has kept it has only its days.
 */
const isPlain = (day: SingleDay, rules: readonly Event[]): boolean =>
  isFromFile(day) &&
  day.date === day.seriesDay &&
  rules.some(({ repeat }) => EXPANDED_REPEATS.includes(repeat));

const isSingleDay = (event: Event): event is SingleDay => event.seriesDay !== undefined;

/** A series or a part of it has a rule; that of a single event is to come once. */
const isRule = (event: Event): boolean => !event.seriesDay;

/** Ends the id of a series that stands for one of several days a week. */
const DAY_OF_WEEK = /_(?:MO|TU|WE|TH|FR|SA|SU)$/;

/** The id of an event's series, on whichever days of the week that is. */
export const wholeId = onceForEach(
  ({ id = '', series = id }: Partial<Pick<Event, 'id' | 'series'>>) =>
    series.replace(DAY_OF_WEEK, ''),
);
