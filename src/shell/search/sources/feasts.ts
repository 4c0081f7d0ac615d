import { addDays, type DateText, daysBetween } from '@/base/dates';
import { openCalendarAt } from '@/core/navigation';
import {
  FAITH_ALIASES,
  type FaithDay,
  faithNames,
  faithOfDay,
} from '@/daily/calendar/festivals/faithDays';
import { normalize, scoreText } from '../match';
import { daysAhead, joined, lunarText, MOST, type Search } from '../result';

const HORIZON = 400;

const aliases = Object.entries(FAITH_ALIASES).map(([alias, name]) => ({
  name,
  names: [normalize(alias)],
}));
const names = faithNames().map((name) => ({ name, names: [normalize(name)] }));

let coming: { from: DateText; dates: ReadonlyMap<string, FaithDay> } | undefined;

/** Buddhist and Taoist feasts, by their next day. */
export const searchFeasts: Search = ({ text, today, lang }) => {
  const found = new Set([
    ...aliases.filter((each) => scoreText(text, each.names) >= 80).map(({ name }) => name),
    ...names.filter((each) => scoreText(text, each.names) >= 60).map(({ name }) => name),
  ]);
  if (found.size === 0) return [];
  const dates = comingFeasts(today);
  return [...found]
    .flatMap((name) => {
      const day = dates.get(name);
      return day ? [{ name, date: day.date, lunarDate: day.lunarText }] : [];
    })
    .sort((a, b) => daysBetween(b.date, a.date))
    .slice(0, MOST)
    .map(({ name, date, lunarDate }) => ({
      key: `faith-${name}`,
      title: name,
      subtitle: () =>
        joined(lunarText(lunarDate, lang), date, daysAhead(daysBetween(today, date), lang)),
      open: () => openCalendarAt(date),
    }));
};

/** When each feast comes next: reckoned once a day, not at each key. */
function comingFeasts(from: DateText): ReadonlyMap<string, FaithDay> {
  if (coming?.from === from) return coming.dates;
  const dates = new Map<string, FaithDay>();
  for (let ahead = 0; ahead < HORIZON; ahead += 1) {
    const day = faithOfDay(addDays(from, ahead));
    for (const name of [...day.buddhist, ...day.taoist]) {
      if (!dates.has(name)) dates.set(name, day);
    }
  }
  coming = { from, dates };
  return dates;
}
