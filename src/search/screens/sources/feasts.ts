/*
 * Finds religious feasts by name or alias and lists them by their next date, each leading to that
 * day in the calendar. The text is scored against names prepared once at load. Only when something
 * matches are the coming days walked through, and the resulting map is kept until the search runs
 * with another day as today.
 */
import {
  FAITH_ALIASES,
  type FaithDate,
  faithNames,
  faithOfDay,
} from '@/calendar/festivals/faithDays';
import { openCalendarAt } from '@/core/navigation';
import { addDays, type DateText, daysBetween } from '@/dates';
import { normalize, scoreText } from '../../match';
import { daysAhead, joined, MOST, type Search } from '../result';

const HORIZON = 400;

const aliases = Object.entries(FAITH_ALIASES).map(([alias, name]) => ({
  name,
  names: [normalize(alias)],
}));
const names = faithNames().map((name) => ({ name, names: [normalize(name)] }));

let coming: { from: DateText; dates: ReadonlyMap<string, FaithDate> } | undefined;

/** Buddhist and Taoist feasts, by their next day. */
export const searchFeasts: Search = ({ text, today }) => {
  // An alias needs 80 points where a name needs 60. The set keeps a feast that matches both ways
  // from showing twice.
  const found = new Set([
    ...aliases.filter((each) => scoreText(text, each.names) >= 80).map(({ name }) => name),
    ...names.filter((each) => scoreText(text, each.names) >= 60).map(({ name }) => name),
  ]);
  if (found.size === 0) return [];
  const dates = comingFeasts(today);
  return [...found]
    .flatMap((name) => {
      // A feast that doesn't fall within the horizon has no date and is left out.
      const next = dates.get(name);
      return next ? [{ name, ...next }] : [];
    })
    .sort((a, b) => daysBetween(b.date, a.date))
    .slice(0, MOST)
    .map(({ name, date, lunarText }) => ({
      key: `faith-${name}`,
      title: name,
      subtitle: () => joined(`农历${lunarText}`, date, daysAhead(daysBetween(today, date))),
      open: () => openCalendarAt(date),
    }));
};

/** When each feast comes next: reckoned once a day, not at each key. */
function comingFeasts(from: DateText): ReadonlyMap<string, FaithDate> {
  if (coming?.from === from) return coming.dates;
  const dates = new Map<string, FaithDate>();
  for (let ahead = 0; ahead < HORIZON; ahead += 1) {
    const { date, lunarText, buddhist, taoist } = faithOfDay(addDays(from, ahead));
    const feasts = [...buddhist, ...taoist];
    for (const name of feasts) {
      // The days run forward, so the first date found is the nearest and later ones must not
      // replace it.
      if (!dates.has(name)) dates.set(name, { date, lunarText, names: feasts });
    }
  }
  coming = { from, dates };
  return dates;
}
