import { daysBetween } from '@/base/dates';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/englishNames';
import {
  festivalInfo,
  festivalNames,
  nextOccurrence,
  resolveName,
} from '@/daily/calendar/festivals/festivals';
import { festival } from '@/daily/calendar/screens/festival/screen';
import { normalize, scoreText } from '../match';
import { byScore, daysAhead, joined, MOST, type Search } from '../result';

/** What people add when they ask for a festival. */
const ADDED = ['放假', '放几天', '休几天', '节日', '习俗', '由来', '吃什么', 'festival', 'holiday'];

/** What English calls them besides. */
const ENGLISH: Readonly<Record<string, string>> = {
  春节: 'Chinese New Year, Lunar New Year',
  清明: 'Tomb-Sweeping Day',
  七夕节: 'Chinese Valentine’s Day',
  中秋节: 'Moon Festival',
  劳动节: 'May Day, Labor Day',
  // Its eve.
  万圣节: 'Halloween',
};

const indexed = festivalNames().map((name) => {
  const { aliases = [], when = '', customs = [], foods = [] } = festivalInfo(name) ?? {};
  // 农历腊月初八（…） is the day 腊月初八.
  const day = normalize(when).replace(/^[农公]历|（.*/g, '');
  return {
    name,
    names: [name, ...aliases, nameIn('en', name), ...(ENGLISH[name]?.split(', ') ?? [])].map(
      normalize,
    ),
    added: [...ADDED, ...customs, ...foods].map(normalize),
    day,
  };
});

/** Festivals and solar terms, by name or day; first the one that is called exactly so. */
export const searchFestivals: Search = ({ text, today, lang }) => {
  const exact = resolveName(text);
  const found = indexed
    .map(({ name, names, added, day }) => ({
      name,
      score: name === exact || day === text ? 100 : scoreText(text, names, added),
    }))
    .filter(({ score }) => score >= 40)
    .sort(byScore);
  return found.slice(0, MOST).map(({ name, score }) => ({
    key: `festival-${name}`,
    score,
    title: nameIn(lang, name),
    subtitle: () => {
      const next = nextOccurrence(name, today);
      const when = lang === 'zh' && festivalInfo(name)?.when;
      return joined(when, next, next && daysAhead(daysBetween(today, next), lang));
    },
    open: () => open(festival, { name }),
  }));
};
