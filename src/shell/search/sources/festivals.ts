import { compareDates, type DateText, daysBetween, ymd } from '@/base/dates';
import { daysToGo, inDays } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { onceForEach, onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { JIE_QI_NAMES } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import {
  festivalInfo,
  festivalNames,
  lastOccurrence,
  nextOccurrence,
  resolveName,
} from '@/daily/calendar/festivals/festivals';
import { festival } from '@/daily/calendar/screens/festival/screen';
import { withoutYear } from '../days/askedYear';
import { plansOn, timeOf, workOn } from '../days/dayFacts';
import { daysAsked } from '../days/daysAsked';
import { otherNamesOf } from '../days/festivalNames';
import { meansLast } from '../days/lastOrNext';
import { asksForWork } from '../days/workAsked';
import {
  dayText,
  joined,
  MOST,
  nextFirst,
  type Search,
  type SearchQuery,
  type SearchResult,
} from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { anyOf, latin } from '../words/patterns';
import { withoutQuestion } from '../words/questions';

/** What people add when they ask for a festival. */
const ADDED = [
  '放假、放几天、休几天、上班、银行、超市、商店、邮局、开门、营业、节日、习俗、由来、讲究、吃什么、怎么过、倒计时、农历、阴历、公历、阳历',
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
/** Longer ones first: New Year’s Eve isn’t New Year. */
const LONG_NAMES = allNames
  .filter((name) => name.includes(' '))
  .sort((a, b) => b.length - a.length);
const indexed = festivals.map((each) => ({
  ...each,
  added: [...ADDED, ...each.kept, ...allNames],
}));

const nextDatesOn = onceInARow((today) =>
  onceForEach(({ name }: { name: string }) => nextOccurrence(name, today)),
);

/** 清明是4号还是5号 */
const EITHER = /(?:是[^是]{1,4}|[早晚])还是.+$/;
const FOOD = anyOf('[吃喝]什么|食物|美食', latin('eat, foods?(?! festival), dish, dishes'));
const CUSTOMS = anyOf(
  '习俗|风俗|讲究|传统|怎么过|做什么|干什么|活动',
  latin('customs?, traditions?, traditional, celebrate, why, rules, gifts?, bring'),
  latin('what (?:is|are|to|do|does|not|should|happens)'),
);
const IN_CHINESE = 'Its page tells how it is kept, in Chinese';

/** What people eat or do then, for those who ask. */
function keptText(name: string, text: string, lang: Lang): string {
  const isOfFood = FOOD.test(text);
  if (!isOfFood && !CUSTOMS.test(text)) return '';
  const { customs = [], foods = [] } = festivalInfo(name) ?? {};
  if (lang === 'en') return IN_CHINESE;
  return isOfFood ? foods.join('、') : customs.join('；');
}

const PLANS = /安排|计划|活动|日程|有.?.?事|\b(?:plans?|planned|doing)\b/;
const COUNTDOWN = /倒计时|倒数|\bcountdown\b/;

/** Festivals and solar terms, by name or day; first the one that is called exactly so, then the next one. */
export const searchFestivals: Search = (query) =>
  (festivalsOfPeriod(query) ?? festivalsNamed(query)).map((found) => rowOf(found, query));

interface Found {
  name: string;
  score: number;
  next: DateText | null;
  /** It is asked for in a certain time, and neither before nor after it. */
  isFixed: boolean;
}

function festivalsNamed({ text: typed, today }: SearchQuery): Found[] {
  const { year, rest } = withoutYear(typed, today);
  const text = rest.replace(EITHER, '').replace(/[农阴旧]历新年/, '春节') || typed;
  const from = year ? ymd(year, 1, 1) : today;
  const asked = withoutQuestion(text.replace(COUNTDOWN, ' '));
  const exact = resolveName(text) ?? (asked.length > 1 ? resolveName(asked) : null);
  // "When does the Spring Festival start" isn't about the Start of Spring.
  const inFull = LONG_NAMES.find((name) => text.includes(name)) ?? '';
  const others = text.replace(inFull, ' ');
  const scoreBeside = (names: readonly string[], added: readonly string[]) =>
    Math.min(
      scoreText(text, names, added),
      names.includes(inFull) ? 100 : scoreText(others, names, added),
    );
  const found = indexed
    .map((entry) => {
      const { name, names, kept, added, day } = entry;
      const isAsked = day === asked || (asked !== text && names.includes(asked));
      const named = name === exact || isAsked ? 100 : scoreBeside(names, added);
      const custom = scoreText(text, kept, EATEN);
      return { entry, score: Math.max(named, custom >= MOST_OF_IT ? custom * KEPT : 0) };
    })
    .filter(({ score }) => score >= 12)
    .map(({ entry, score }) => {
      const next = nextDatesOn(from)(entry);
      return { name: entry.name, score, next, date: next ?? '' };
    })
    .sort(nextFirst(today));
  return found.slice(0, MOST).map((each) => ({ ...each, isFixed: year !== null }));
}

const FESTIVALS = anyOf(
  '(?:下一?个|中国|传统|什么|哪些|几个)*节日|(?:什么|哪些)节(?!气)',
  latin('(?:chinese |traditional )?festivals?'),
);
const TRADITIONAL = /中国|传统|\b(?:chinese|traditional)\b/;
const TERMS = /(?:什么|哪些|几个)?节气|\bsolar terms?\b/;
/** In days, for those who ask what comes next. */
const SOON = 60;

/** All festivals, or all solar terms, of the time that is asked about: 下个月有什么节日. */
function festivalsOfPeriod({ text: typed, today }: SearchQuery): Found[] | null {
  const words = [FESTIVALS, TERMS].find((each) => each.test(typed));
  if (!words) return null;
  const { year, rest } = withoutYear(typed, today);
  const isOfYear = year && withoutQuestion(rest.replace(words, ' ')) === '';
  const days = isOfYear
    ? { from: ymd(year, 1, 1), to: ymd(year, 12, 31) }
    : daysAsked(typed, words, { today, soon: SOON });
  if (!days || days.from === days.to) return null;
  const found = indexed
    .filter(({ name }) => {
      if (words === TERMS) return JIE_QI_NAMES.includes(name);
      const { kind, alsoTraditional } = festivalInfo(name) ?? {};
      const isTraditional = kind === 'traditional' || alsoTraditional;
      return isTraditional || (kind !== 'solarTerm' && !TRADITIONAL.test(typed));
    })
    .map((entry) => ({ name: entry.name, next: nextDatesOn(days.from)(entry) ?? '' }))
    .filter(({ next }) => next !== '' && next <= days.to)
    .sort((a, b) => compareDates(a.next, b.next))
    .map((each) => ({ ...each, score: 100, isFixed: true }));
  return found.length > 0 ? found : null;
}

function rowOf({ name, score, next, isFixed }: Found, query: SearchQuery): SearchResult {
  const { text, today, lang } = query;
  return {
    key: `festival-${name}`,
    score,
    title: nameIn(lang, name),
    subtitle: () => {
      if (!next) return '';
      const dates = isFixed ? [next] : datesMeant(name, next, text, today);
      const isTerm = JIE_QI_NAMES.includes(name);
      return joined(
        keptText(name, text, lang),
        ...dates.map((date) => {
          const day = dayText(date, lang) + timeOf(name, date);
          const away = daysBetween(today, date);
          return joined(day, away < 0 ? inDays(away, lang) : daysToGo(away, lang));
        }),
        asksForWork(text) && dates[0] && workOn(dates[0], text, lang),
        lang === 'zh' && !isTerm && festivalInfo(name)?.when.replace(/（.*/, ''),
        ...(dates[0] && PLANS.test(text) ? plansOn(dates[0], query) : []),
      );
    },
    open: () => open(festival, { name }),
  };
}

/** So many days after a festival, people may still mean the one that has just been. */
const LATELY = 7;
const WAITED_FOR = /还[有剩要差]|[距离]|下一?[次个]|倒计时|\b(?:next|until|till|countdown)\b/;

/** The next day of a festival, its last one, or both where nobody can know. */
function datesMeant(name: string, next: DateText, text: string, today: DateText): DateText[] {
  const last = lastOccurrence(name, today);
  if (!last) return [next];
  if (meansLast(text, { today, last, next })) return [last];
  const isLately = daysBetween(last, today) <= LATELY && !WAITED_FOR.test(text);
  return isLately ? [last, next] : [next];
}

searchFestivals.names = [...allNames, ...festivals.flatMap(({ kept }) => kept)];
