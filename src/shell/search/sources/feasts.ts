/*
 * Scores the typed text against all names of the feasts first, then takes the dates of those that
 * fit from a map of coming days. Rows are put in order of date, not of score, before the list is
 * cut, so a near feast can push out one that fits better.
 */
import { addDays, daysBetween } from '@/base/dates';
import { daysToGo } from '@/base/language/inDays';
import { onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import { markedLunarDateIn } from '@/daily/calendar/englishNames';
import {
  FAITH_ALIASES,
  type FaithDay,
  faithNames,
  faithOfDay,
  POPULAR_NAMES,
} from '@/daily/calendar/festivals/faithDays';
import { normalize } from '../normalize';
import { joined, MOST, type Search } from '../result';

/**
 * In days, today included. A lunar year with a leap month has more than 380 days, so 365 would be
 * too few.
 */
const HORIZON = 400;

const FEASTS = faithNames().map((name) => {
  // The table leads from alias to name, so it is read backwards here.
  const aliases = Object.keys(FAITH_ALIASES).filter((alias) => FAITH_ALIASES[alias] === name);
  const popular = POPULAR_NAMES[name]?.split(' ') ?? [];
  return { name, names: [name, ...aliases, ...popular].map(normalize) };
});

/** Buddhist and Taoist feasts, also by their gods: 关公生日. The next one comes first. */
export const searchFeasts: Search = ({ text, today, lang }, scoreOf) => {
  // 关公生日 becomes 关公. 生日 alone stays as it is, and then the feasts aren't narrowed down either.
  const god = text.replace(/的?(?:生日|诞辰)$/, '') || text;
  // Of Guanyin's three days, one is her birthday.
  const asked = god === text ? FEASTS : FEASTS.filter(({ name }) => name.includes('诞'));
  const found = asked.map(({ name, names }) => ({ name, score: scoreOf(god, names) }));
  // Spares the walk through the coming days when no name fits.
  if (found.every(({ score }) => score === 0)) return [];
  const days = comingFeasts(today);
  return found
    .flatMap(({ name, score }) => {
      // Missing for a feast that doesn't fall within the horizon, which then gets no row.
      const day = days.get(name);
      return day && score > 0 ? [{ name, score, ...day }] : [];
    })
    .sort((a, b) => daysBetween(b.date, a.date))
    .slice(0, MOST)
    .map(({ name, score, date, lunarText: lunarDate }) => ({
      key: `faith-${name}`,
      score,
      title: name,
      subtitle: () =>
        joined(markedLunarDateIn(lang, lunarDate), date, daysToGo(daysBetween(today, date), lang)),
      open: () => openCalendarAt(date),
    }));
};

/** When each feast comes next. */
const comingFeasts = onceInARow((today) => {
  const days = new Map<string, FaithDay>();
  for (let ahead = 0; ahead < HORIZON; ahead += 1) {
    const day = faithOfDay(addDays(today, ahead));
    for (const name of [...day.buddhist, ...day.taoist]) {
      // Days are walked forward from today, so the first one found is the next, and later ones
      // must not replace it.
      if (!days.has(name)) days.set(name, day);
    }
  }
  return days;
});
