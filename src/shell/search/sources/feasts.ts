import { addDays, type DateText, daysBetween } from '@/base/dates';
import { openCalendarAt } from '@/core/navigation';
import {
  FAITH_ALIASES,
  type FaithDay,
  faithNames,
  faithOfDay,
} from '@/daily/calendar/festivals/faithDays';
import { normalize, scoreText } from '../match';
import { byScore, daysAhead, joined, lunarText, MOST, type Search } from '../result';

const HORIZON = 400;

const indexed = faithNames().map((name) => ({
  name,
  names: [name, ...Object.keys(FAITH_ALIASES).filter((alias) => FAITH_ALIASES[alias] === name)].map(
    normalize,
  ),
}));

let coming: { from: DateText; dates: ReadonlyMap<string, FaithDay> } | undefined;

/** Buddhist and Taoist feasts, by their next day. */
export const searchFeasts: Search = ({ text, today, lang }) => {
  const found = indexed
    .map(({ name, names }) => ({ name, score: scoreText(text, names) }))
    .filter(({ score }) => score >= 60);
  if (found.length === 0) return [];
  const dates = comingFeasts(today);
  return found
    .flatMap(({ name, score }) => {
      const day = dates.get(name);
      return day ? [{ name, score, date: day.date, lunarDate: day.lunarText }] : [];
    })
    .sort((a, b) => byScore(a, b) || daysBetween(b.date, a.date))
    .slice(0, MOST)
    .map(({ name, score, date, lunarDate }) => ({
      key: `faith-${name}`,
      score,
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
