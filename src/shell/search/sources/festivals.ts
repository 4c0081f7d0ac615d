import { daysBetween } from '@/base/dates';
import { daysToGo } from '@/base/language/inDays';
import { onceForEach, onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/englishNames';
import {
  festivalInfo,
  festivalNames,
  nextOccurrence,
  resolveName,
} from '@/daily/calendar/festivals/festivals';
import { festival } from '@/daily/calendar/screens/festival/screen';
import { otherNamesOf } from '../festivalNames';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { withoutQuestion } from '../questions';
import { joined, MOST, nextFirst, type Search } from '../result';

/** What people add when they ask for a festival. */
const ADDED = [
  '放假、放几天、休几天、节日、习俗、由来、讲究、吃什么、怎么过、倒计时、农历、阴历、公历、阳历',
  'festival、holiday、celebrate、people、eat、year、countdown、days until、how many days',
].flatMap((words) => words.split('、'));

/** What people say of what is eaten then. */
const EATEN = ['吃', '喝', '包', '煮'];

/** What is eaten or done may be part of many words, so that it has to be most of what was typed. */
const MOST_OF_IT = 72;
const KEPT = 0.75;

const festivals = festivalNames().map((name) => {
  const { aliases = [], when = '', customs = [], foods = [] } = festivalInfo(name) ?? {};
  const names = [name, ...aliases, nameIn('en', name), ...otherNamesOf(name)];
  return {
    name,
    names: names.map(normalize),
    // Crabs, 螃蟹（江浙）, are eaten elsewhere, too.
    kept: [...customs, ...foods].map((each) => normalize(each.replace(/（.*/, ''))),
    // 农历腊月初八（…） is the day 腊月初八.
    day: normalize(when).replace(/^[农公]历|（.*/g, ''),
  };
});
/** Several are asked for in one breath: 中秋和国庆. */
const allNames = festivals.flatMap(({ names }) => names).filter((name) => name.length > 1);
const indexed = festivals.map((each) => ({
  ...each,
  added: [...ADDED, ...each.kept, ...allNames],
}));

const nextDatesOn = onceInARow((today) =>
  onceForEach(({ name }: { name: string }) => nextOccurrence(name, today)),
);

/** The year whose festival is asked for: 2028年春节, Mid-Autumn 2027. */
const YEAR = /(?<!\d)(20\d\d)年?(?!\d)/;

/** Festivals and solar terms, by name or day; first the one that is called exactly so, then the next one. */
export const searchFestivals: Search = ({ text: typed, today, lang }) => {
  const [, year] = YEAR.exec(typed) ?? [];
  const text = typed.replace(YEAR, '') || typed;
  const from = year && `${year}-01-01` > today ? `${year}-01-01` : today;
  const asked = withoutQuestion(text);
  const exact = resolveName(text);
  const found = indexed
    .map((entry) => {
      const { name, names, kept, added, day } = entry;
      const isExact = name === exact || day === asked;
      const named = isExact ? 100 : scoreText(text, names, added);
      const custom = scoreText(text, kept, EATEN);
      return { entry, score: Math.max(named, custom >= MOST_OF_IT ? custom * KEPT : 0) };
    })
    .filter(({ score }) => score >= 12)
    .map(({ entry, score }) => {
      const next = nextDatesOn(from)(entry);
      return { name: entry.name, score, next, date: next ?? '' };
    })
    .sort(nextFirst(today));
  return found.slice(0, MOST).map(({ name, score, next }) => ({
    key: `festival-${name}`,
    score,
    title: nameIn(lang, name),
    subtitle: () => {
      const when = lang === 'zh' && festivalInfo(name)?.when;
      return joined(when, next, next && daysToGo(daysBetween(today, next), lang));
    },
    open: () => open(festival, { name }),
  }));
};
