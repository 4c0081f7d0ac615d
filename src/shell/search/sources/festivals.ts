import { daysBetween } from '@/base/dates';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/calendarNames';
import {
  festivalInfo,
  festivalNames,
  nextOccurrence,
  resolveName,
} from '@/daily/calendar/festivals/festivals';
import { festival } from '@/daily/calendar/screens/festival/screen';
import { normalize, scoreText } from '../match';
import { daysAhead, joined, MOST, type Search } from '../result';

const indexed = festivalNames().map((name) => {
  const { aliases = [], when = '' } = festivalInfo(name) ?? {};
  // 农历腊月初八（…） is the day 腊月初八.
  const day = normalize(when).replace(/^[农公]历|（.*/g, '');
  return { name, names: [name, ...aliases, nameIn('en', name)].map(normalize), day };
});

/** Festivals and solar terms, by name or day; first the one that is called exactly so. */
export const searchFestivals: Search = ({ text, today, lang }) => {
  const exact = resolveName(text);
  const others = indexed.filter(({ names, day }) => day === text || scoreText(text, names) >= 60);
  const found = new Set([...(exact ? [exact] : []), ...others.map(({ name }) => name)]);
  return [...found].slice(0, MOST).map((name) => ({
    key: `festival-${name}`,
    title: nameIn(lang, name),
    subtitle: () => {
      const next = nextOccurrence(name, today);
      const when = lang === 'zh' && festivalInfo(name)?.when;
      return joined(when, next, next && daysAhead(daysBetween(today, next), lang));
    },
    open: () => open(festival, { name }),
  }));
};
