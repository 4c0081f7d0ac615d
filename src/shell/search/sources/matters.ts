import { addDays, type DateText } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { type CalendarAt, open } from '@/core/navigation';
import { dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { nameIn } from '@/daily/calendar/englishNames';
import type { Animal } from '@/daily/calendar/zodiac';
import { zeji } from '@/lore/luckydays/screens/tool';
import { signsNamed } from '@/lore/pairing/signNames';
import { choicesIn, dayIn } from '../days/dayNamed';
import { daysIn, FARTHEST, type Span, spanFrom, weekdaysIn } from '../days/spanAsked';
import { activitiesOfDay, dateAsked, dayName } from '../features/dayAnswers';
import { listed } from '../features/feature';
import { badDays, goodDays, luckFor, type MatterLuck, type Wanted } from '../matters/matterDays';
import { ASKED_MATTERS, type AskedMatter } from '../matters/matters';
import { byScore, joined, type Search, type SearchQuery, type SearchResult } from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { anyOf } from '../words/patterns';

const TEXTS = {
  zh: {
    title: (matter: string) => `择日：${matter}`,
    almanac: '黄历',
    day: (day: string, matter: string, { verdict }: MatterLuck) =>
      `${matter}：${day}${VERDICTS[verdict].zh}`,
    verdict: ({ verdict }: MatterLuck) => VERDICTS[verdict].zh,
    parted: '；',
    said: ({ verdict, suits, avoids }: MatterLuck) => {
      const words = [['宜', suits] as const, ['忌', avoids] as const]
        .filter(([, terms]) => terms.length > 0)
        .map(([kind, terms]) => kind + terms.join('、'));
      if (verdict === 'closed') return '黄历上说别的事不要做';
      return words.length > 0 && `黄历上${words.join('，')}`;
    },
    clash: (animal: string) => `这天冲${animal}`,
    days: (days: string, animal?: Animal) => `${animal ? `不冲${animal}的` : ''}好日子：${days}`,
    bad: (days: string) => `要避开：${days}`,
    after: (days: string) => `之后的好日子：${days}`,
    later: (days: string) => `那几天没有好日子，之后有：${days}`,
    none: '半年里没有好日子',
    listed: '、',
  },
  en: {
    title: (matter: string) => `A day for ${matter}`,
    almanac: 'Almanac',
    day: (day: string, matter: string, { verdict }: MatterLuck) =>
      `${capitalized(day)} is ${VERDICTS[verdict].en} for ${matter}`,
    verdict: ({ verdict }: MatterLuck) => ` is ${VERDICTS[verdict].en}`,
    parted: '; ',
    said: () => '',
    clash: (animal: string) => `it clashes with the ${nameIn('en', animal)}`,
    days: (days: string, animal?: Animal) =>
      `good days${animal ? ` without a clash with the ${nameIn('en', animal)}` : ''}: ${days}`,
    bad: (days: string) => `days to avoid: ${days}`,
    after: (days: string) => `good days after it: ${days}`,
    later: (days: string) => `no good day then, but later: ${days}`,
    none: 'no good day in the next six months',
    listed: ', ',
  },
};
const VERDICTS = {
  good: { zh: '合适', en: 'a good day' },
  bad: { zh: '不合适', en: 'not a good day' },
  torn: { zh: '有宜有忌', en: 'both good and bad' },
  open: { zh: '一般，不宜也不忌', en: 'neither good nor bad' },
  closed: { zh: '不合适', en: 'not a good day' },
};

/** What people add to a matter. */
const ADDED = listed(
  '择日、黄历、宜忌、黄道吉日、吉日、好日子、日子、日期、适合、合适、lucky day、good day、good date、auspicious、lucky、dates、best',
);

const indexed = ASKED_MATTERS.map((matter) => {
  const { called, words, planned } = matter;
  const labels = [matter.label, matter.en].map(normalize);
  return {
    matter,
    names: [
      ...[TEXTS.zh.title(matter.label), TEXTS.en.title(matter.en)].map(normalize),
      ...called,
      ...words,
    ],
    // What is asked for in more words is meant.
    said: [...labels, ...called, ...words, ...planned].sort((a, b) => b.length - a.length),
  };
});

/** Better than the day by itself. */
const ASKED = 101;
/** 初六搬家 asks for the day's luck, but 二月二剃头 is a custom, which the festival's own page tells. */
const NAMED = 50;
/** 坐船哪天 may ask about anything. */
const PERHAPS = 55;
const LEAST = 10;
const MOST_MATTERS = 3;
const MOST_DAYS = 3;

/** The days that the almanac favours for what people plan, and whether the one that they name is among them. */
export const searchMatters: Search = (query) => {
  const text = query.text.replace(A_THING, '');
  const named = indexed.map((each) => ({ ...each, word: each.said.find((it) => isIn(text, it)) }));
  const isNamed = named.some(({ word }) => word) && !NO_DAY.test(text);
  const asked = isNamed ? scoreOfQuestion(query) : 0;
  const found = named
    .map(({ matter, names, word }) => {
      const isMeant = asked !== NAMED || (word && matter.called.includes(word));
      const score = word && asked && isMeant ? asked + Math.min(word.length, 9) / 10 : 0;
      return { matter, word, score: Math.max(score, scoreText(text, names, ADDED)) };
    })
    .filter(({ score }) => score >= LEAST)
    .sort(byScore)
    .slice(0, MOST_MATTERS)
    .map(({ matter, word, score }) => ({ score, ...rowOf(matter, word, query) }));
  return found.length > 0 ? found : otherMatter(query);
};

/** 初五出车行不行: whether one may do something on a day. */
const MAY = /(?:[能行宜]|(?<!是)要|可以|适合|合适|吉利?|好(?=吗))[^,，放假班]*吗(?=$|[,，])/;

/** All that the almanac says of the day, for what it doesn't speak of. */
function otherMatter(query: SearchQuery): SearchResult[] {
  const { text, today, lang } = query;
  const date = MAY.test(text) && !NO_DAY.test(text) ? dayIn(text, today) : null;
  if (!date) return [];
  return [
    {
      key: 'matter-other',
      score: PERHAPS,
      title: TEXTS[lang].almanac,
      subtitle: () => activitiesOfDay(query).line,
      open: () => open<CalendarAt>({ key: 'calendar' }, { date, part: 'almanac' }),
    },
  ];
}

/** 砍棵树 is 砍树, and 买张床 is 买床. */
const A_THING = /(?<=[买砍种栽打挖盖修换装提养])一?[个棵条张口辆间台套座头](?=[^月周])/g;

/** The almanac's other words are too rare to be meant by a slip. */
searchMatters.names = indexed.flatMap(({ matter, names }) => (matter.key ? names : []));

const HAN = /^[\u4e00-\u9fff]/;
const isIn = (text: string, word: string): boolean =>
  text.includes(word) && (HAN.test(word) || new RegExp(`\\b${word}\\b`).test(text));

/** Dreams, hours, places and directions are told elsewhere. */
const NO_DAY = anyOf(
  '梦|天气|几点|时辰|吉时|方[向位]|朝哪|去哪(?!一?[天日个])|哪里',
  '(?:银行|超市|商[店场]|邮局|医院)[^,，]{0,3}开门',
  '\\b(?:dream|hours?|what time|direction)',
);
/** Asks for a good day, whatever it is for. */
const PICKS = anyOf(
  '[选挑看择定算][一个好吉什么]{0,3}(?:日|哪天)|日子|吉日|黄道|[宜忌]',
  '\\b(?:good|best|lucky|auspicious|right|bad) (?:\\w+ )?(?:days?|dates?|time)\\b',
  '\\bwhen (?:should|to)\\b',
);
const WHICH = /哪一?[天日个]|几[号日天]|初几|什么时候(?!能)|\b(?:which|what) (?:day|date)/;
/** 行李, 功能 and 好友 ask nothing. */
const FITS = anyOf(
  '好(?![友像])|合适|适合|吉|可以|[成中利得]吗|怎么样|如何',
  '(?<![功智性])能|(?<![旅出银飞])行(?![程李业])',
  '\\b(?:good|best|lucky|auspicious|bad|ok|okay|suitable|can|should|right)\\b',
);

function scoreOfQuestion({ text, today }: SearchQuery): number {
  if (PICKS.test(text)) return ASKED;
  const isWhich = WHICH.test(text);
  const isNamed = isWhich || dayIn(text, today) !== null || daysIn(text, today) !== null;
  if (!isNamed) return 0;
  if (FITS.test(text)) return ASKED;
  return isWhich ? PERHAPS : NAMED;
}

/** The day that a question names, or several, and what else the days are to be. */
interface AskedDays extends Wanted {
  day: DateText | null;
  span: Span | null;
}

function rowOf(
  matter: AskedMatter,
  word: string | undefined,
  query: SearchQuery,
): Omit<SearchResult, 'score'> {
  const { text, today, lang } = query;
  const t = TEXTS[lang];
  const { key, label, en } = matter;
  const choices = choicesIn(text, today);
  const span = choices.length > 0 ? null : daysIn(text, today);
  const weekdays = weekdaysIn(text);
  const day = span || weekdays || choices.length > 0 ? null : dayIn(text, today);
  // 买牛 is about an ox, and 属牛 about somebody.
  const { animals, isMarked } = signsNamed(text);
  const animal = isMarked ? animals[0] : undefined;
  const luck = day ? luckFor(matter, dayLuckOf(day), animal) : null;
  // In the user's own words, where they are Chinese.
  const name = lang === 'en' ? en : word && HAN.test(word) ? word : label;
  // 结婚 is in 结婚嫁娶, but whoever fetches a car looks in vain for it in 签约交易.
  const plan = name.length === 1 || label.includes(name) ? label : name;
  const asked = { day, span, animal, weekdays, most: MOST_DAYS };
  const firstGoodDay = () => goodDays(matter, span ?? spanFrom(text, today), asked)[0];
  const choiceText = (date: DateText) =>
    `${dayName(date, query)}${t.verdict(luckFor(matter, dayLuckOf(date), animal))}`;
  return {
    key: `matter-${key ?? label}`,
    title: day && luck ? t.day(dayName(day, query), name, luck) : t.title(plan),
    subtitle: () =>
      capitalized(
        joined(
          matter.caution?.[lang],
          luck && t.said(luck),
          luck?.clashes && animal && t.clash(animal),
          choices.length > 0
            ? choices.map(choiceText).join(t.parted)
            : goodDaysText(matter, asked, query),
        ),
      ),
    open: () =>
      key
        ? open(zeji, { matter: key })
        : open<CalendarAt>(
            { key: 'calendar' },
            { date: day ?? firstGoodDay() ?? today, part: 'almanac' },
          ),
  };
}

/** Asks for the days on which one shouldn't. */
const AVOIDING =
  /(?:哪一?天|几号|日子).*(?:不能|不宜|不好|忌)|(?:不能|不宜|忌).*(?:哪一?天|几号|日子)|^忌|\b(?:bad|unlucky|avoid)\b/;

function goodDaysText(
  matter: AskedMatter,
  asked: AskedDays,
  { text, today, lang }: SearchQuery,
): string {
  const t = TEXTS[lang];
  const { day, span, animal } = asked;
  const named = (dates: readonly DateText[]) =>
    dates.map((date) => dateAsked(date, text, lang)).join(t.listed);
  const among = (days: Span) => named(goodDays(matter, days, asked));
  const days = span ?? spanFrom(text, today);
  const bad = !day && AVOIDING.test(text) && named(badDays(matter, days, MOST_DAYS));
  if (bad) return t.bad(bad);
  const found = among(days);
  if (found) return day ? t.after(found) : t.days(found, animal);
  const later = span && among({ from: addDays(span.from, span.days), days: FARTHEST });
  return later ? t.later(later) : t.none;
}
