import type { DateText } from '@/base/dates';
import { type Animal, animalOfLunarYear, yearsOfAnimal, zodiacOf } from '@/daily/calendar/zodiac';
import { NUMBER } from '@/daily/events/sentence/words';
import { signsNamed } from '@/lore/pairing/signNames';
import { askedYear } from '../days/askedYear';
import { parseDateQuery } from '../days/dateQuery';
import { figuresApart } from '../days/englishDates';
import { inFigures, numberOf } from '../days/inFigures';
import { spaced } from '../words/normalize';
import { has, said, saysOnly } from '../words/said';

/** What people ask about the animals of the years and about the sun signs. */
export type SignQuestion =
  /** Whom the god of the year takes offence at; whether it is one animal, where that is named. */
  | { about: 'taiSui'; year: number | null; animal: Animal | undefined }
  /** The animal that a day clashes with. */
  | { about: 'clash'; date: DateText }
  /** On which day one animal follows the other. */
  | { about: 'change' }
  /** Whose 本命年 it is. */
  | { about: 'ownYear'; year: number }
  /** Two of a kind together, or all that go with the one that is named. */
  | { about: 'pair'; tab: 'animal' | 'sign'; first: string; second: string | undefined }
  /** The animal of a year, or of a date in it, and the sun sign of a date. */
  | {
      about: 'birth';
      date: DateText | null;
      /** As it was said: without it, the date is the next of its name. */
      year: number | null;
      animalOf: number | null;
      signOf: DateText | null;
      isOfAge: boolean;
    }
  | { about: 'animal'; animal: Animal; isOfAge: boolean; isAll: boolean }
  | { about: 'sign'; sign: string; isAll: boolean };

const DREAM = said('梦', 'dream\\w*|nightmares?');
const TAI_SUI = said(
  '太岁',
  'tai ?sui|unlucky (?:chinese )?(?:zodiac|animal|sign)s?|(?:who|(?:zodiac|animal|sign)s?) (?:are|is|will be) (?:un)?lucky',
);
/** 属猴的明年怎么样 */
const OUTLOOK = /怎么样|运|好吗|顺|\b(?:un)?luck(?:y)?\b|\b(?:good|bad) (?:for|year)\b/;
const SUITS =
  /[好行顺]不[好行顺]|[好行顺利]吗|\b(?:ok|okay|(?:good|bad|lucky|unlucky)(?: day)?(?: for)?)\b/;
const NEW_YEAR = '(?:立春|春节|初一|过年)';
/** 属相从立春算还是从春节算 */
const CHANGE = new RegExp(
  [
    `(?:属相|生肖).*(?:${NEW_YEAR}|交替|换(?!算)|从哪|怎么算)`,
    `${NEW_YEAR}.*[算属换].*(?:属相|生肖|属什么)`,
    `${NEW_YEAR}[之以]?[前后].*属什么`,
    '\\bzodiac (?:start|begin|change)|when does .*zodiac',
  ].join('|'),
);
const OWN_YEAR = said(
  '本命年|红(?:内[裤衣]|裤衩|腰带)',
  'red underwear|ben ?ming ?nian|(?:own|my|your) (?:zodiac|animal|sign) year',
);
const CLASH = said('[相对]?冲[到了]?', 'clash(?:es)?');

/** 冲煞是什么意思 asks for the word, and not for today's. */
const MEANING = said('意思', 'meaning|mean');

const WHAT = '(?:什么|哪一?个?)';
const WHOM = said(`${WHAT}|谁`, 'what|which|who');
const ANIMAL_ASKED = said(
  `[属肖]${WHAT}|属相|生肖|${WHAT}年(?![份纪龄代])`,
  'zodiac|animals?|chinese (?:year|sign|calendar)|year (?:of|is (?:it|\\d+))|born in',
);
const SIGN_ASKED = said(`星座|${WHAT}座`, 'zodiac|signs?|horoscopes?|constellation|cusp');
const THIS_YEAR = said(
  '今年',
  'what (?:chinese |lunar )?(?:year|animal) (?:is (?:it|this|now)|are we)',
);
/** Who wants to know more of a year than its animal is told elsewhere. */
const FORTUNE = said('运|财|桃花|最|旺|结婚|吉', 'luck|lucky|fortune|best|predictions?');
/** The signs of these are no sun signs. */
const OTHER_BODY = said(
  '月亮|上升|[水金火木土]星|[天海冥]王星',
  'moon|rising|mercury|venus|mars|jupiter|saturn|uranus|neptune|pluto',
);
const PEOPLE = {
  zh: '孩子|宝宝|儿子|女儿|老公|老婆|婆婆|媳妇|老板|[男女]?朋友|[男女]友',
  en: 'mom|dad|son|daughter|baby|sister|brother|wife|husband|boyfriend|girlfriend|partner|friend|boss',
};
const SIGNS = { zh: '生肖|属相|星座', en: 'zodiac|signs?|star|sun|chinese|animals?' };

/** Who was born, and what is asked of it: without these words, the date stands by itself. */
const BIRTH = said(
  `[属肖]?${WHAT}[年座]?|${SIGNS.zh}|[属肖]|出生|生人|生日|${PEOPLE.zh}|[生人的]`,
  `born|birthdays?|birth|${SIGNS.en}|horoscopes?|cusp|${PEOPLE.en}|some(?:one|body)|people|am|was|s?he|if|on`,
);

const MATCHED = 'compatib\\w*|match\\w*|pair\\w*|clash\\w*|marr\\w*|date|dating|suit\\w*';
const PAIRED = said(
  '[配合夹克婚]|成吗|找(?:什么|个)|(?<!^)冲|贵人|恋爱|对象|在一起|相处',
  `${MATCHED}|get along|goe?s? (?:well |best )?with|partners?`,
);
const BETWEEN = said(
  [
    '合适|适合|般配|匹配|贵人|速配|配对|指数|结婚|婚姻|谈?恋爱|[处找]对象|在一起|相处|得来|两个?',
    SIGNS.zh,
    PEOPLE.zh,
    '[爸妈不座相配合夹冲克同都男女人最找他她你]',
  ].join('|'),
  [
    MATCHED,
    'get|along|together|goes|go|couple|love|relationship|good|best|worst|well|most|x|vs|of|years?',
    SIGNS.en,
    PEOPLE.en,
    'he|hes|she|shes|m[ae]n|wom[ae]n',
  ].join('|'),
);
/** 属牛还是属虎 */
const EITHER = said('还是', 'or');
const TWICE = said('都|两个', 'two|both');

/** 丁未年 */
const PILLAR = /[甲乙丙丁戊己庚辛壬癸][子丑寅卯辰巳午未申酉戌亥]年/;

const A_YEAR = said('年份|出?生的?人?', '(?<!new )years?|born');
/** 我家老头子53年的今年多大 */
const BORN_IN = /\d{4}年的?(?:出?生|今年|[,，])/;

/** 今年六十三 and 63岁, but not 今年八月 */
const AGED = new RegExp(`(?:今年|虚岁)(${NUMBER})岁?(?![年月日号点天个])|(${NUMBER})岁`);

/** The animal of somebody’s age is that of the year in which they were born; it is counted as the old do. */
function withBirthYear(text: string, today: DateText): string {
  if (!has(text, ANIMAL_ASKED)) return text;
  return text.replace(AGED, (_, age, years) => {
    const year = zodiacOf(today).lunarYear + 1 - (numberOf(age ?? years) ?? 0);
    return `${year}年几岁`;
  });
}

const AGE = said('多大|岁|年龄', 'old|ages?');
const ABOUT = said(
  [
    PILLAR.source,
    SIGNS.zh,
    '性格|特点|脾气|优缺点|多大|几岁|[虚周]?岁数?|年[份龄]|出生|本命年?|日期|几月|今天|有哪些|宝宝|孩子|[都生人]',
  ].join('|'),
  `${SIGNS.en}|years?|born|if|ages?|old|personality|traits?|dates?|seasons?|next|of|people`,
);

/** Which signs of a birth are asked about: 妈妈属什么, "mom's star sign". */
export const signsAsked = (text: string) => ({
  animal: has(text, ANIMAL_ASKED),
  sign: has(text, SIGN_ASKED),
});

/** Takes a normalised text; null where it asks about something else. */
export function readSignQuestion(typed: string, today: DateText): SignQuestion | null {
  const text = withBirthYear(figuresApart(typed), today);
  if (has(text, DREAM)) return null;
  const asked = { text, today, year: askedYear(text, today), ...signsNamed(text) };
  if (CHANGE.test(text)) return { about: 'change' };
  return aboutYear(asked) ?? aboutPair(asked) ?? aboutBirth(asked) ?? aboutOne(asked);
}

interface Asked extends ReturnType<typeof signsNamed> {
  text: string;
  today: DateText;
  year: number | null;
}

/** What a year or a day has against an animal. */
function aboutYear({ text, rest, today, year: said, animals }: Asked): SignQuestion | null {
  const ofYear = said ? undefined : animals.find((each) => text.includes(`${each}年`));
  const [animal] = animals.filter((each) => each !== ofYear);
  const year = ofYear ? comingYearOf(ofYear, today) : said;
  // Who names another animal than the year's own asks how a year to come will be for it.
  const isAhead = year && year >= zodiacOf(today).lunarYear && animalOfLunarYear(year) !== animal;
  const isOutlook = OUTLOOK.test(text) || (isAhead && !has(text, AGE) && saysOnly(rest, ABOUT));
  if (has(text, TAI_SUI) || (animal && year && isOutlook)) {
    return { about: 'taiSui', year, animal };
  }
  if (!animal && has(text, OWN_YEAR)) {
    return { about: 'ownYear', year: year ?? zodiacOf(today).lunarYear };
  }
  // 明天对属猪的好吗 asks whether the day is against it.
  const isAsked = has(rest, CLASH) || (animal && SUITS.test(text));
  if (!isAsked || has(text, MEANING)) return null;
  const date = dateIn(rest.replace(SUITS, ' '), today);
  if (date) return { about: 'clash', date };
  if (year) return { about: 'taiSui', year, animal };
  return !animal && has(rest, WHOM) ? { about: 'clash', date: today } : null;
}

/** The running lunar year, or the next one, of an animal: 羊年. */
const comingYearOf = (animal: Animal, today: DateText): number | null =>
  yearsOfAnimal(animal, zodiacOf(today).lunarYear, 2).at(-1) ?? null;

function aboutPair({ text, animals, signs, isMarked, rest }: Asked): SignQuestion | null {
  const tab = animals.length > 0 ? 'animal' : 'sign';
  const [first, second = has(text, TWICE) ? first : undefined, third] = [...animals, ...signs];
  const isOfOneKind = animals.length === 0 || signs.length === 0;
  if (!first || third || !isOfOneKind || has(text, EITHER)) return null;
  // Whoever names two that match or clash may say whose they are, and why it matters.
  const isAsked = has(text, PAIRED);
  const isPair = saysOnly(rest, BETWEEN)
    ? second || isAsked
    : second && (isMarked || (tab === 'sign' && isAsked));
  return isPair ? { about: 'pair', tab, first, second } : null;
}

function aboutBirth({ text, today, year, animals, signs, rest }: Asked): SignQuestion | null {
  const isOfAnimal =
    has(text, ANIMAL_ASKED) || ((animals.length > 0 || PILLAR.test(rest)) && saysOnly(rest, ABOUT));
  const isOfSign = signs.length === 0 ? has(text, SIGN_ASKED) : has(text, EITHER);
  const isOfAge = has(text, AGE);
  if ((isOfAge && animals.length > 0) || has(text, FORTUNE) || has(text, OTHER_BODY)) return null;
  const date = dateIn(rest, today);
  const said = inFigures(rest, today);
  const others = isOfAge ? said.replace(BIRTH, ' ').replace(BETWEEN, ' ') : said;
  // A year that stands by itself, or the age of those who were born in it.
  const isOfYear =
    year !== null &&
    (date || BORN_IN.test(said) ? isOfAge : saysOnly(others, isOfAge ? ABOUT : A_YEAR));
  if (!(isOfAnimal || isOfSign || isOfYear)) return null;
  const isNow = animals.length === 0 && has(text, THIS_YEAR);
  const animalOf =
    isOfAnimal || isOfYear ? (year ?? (isNow ? zodiacOf(today).lunarYear : null)) : null;
  const signOf = isOfSign ? date : null;
  return animalOf || signOf ? { about: 'birth', date, year, animalOf, signOf, isOfAge } : null;
}

function aboutOne({ text, animals, signs, isMarked, rest }: Asked): SignQuestion | null {
  const [one, another] = [...animals, ...signs];
  // My boyfriend is a rooster.
  const isAll = saysOnly(rest, BETWEEN, ABOUT);
  if (!one || another || !(isAll || isMarked)) return null;
  const [animal] = animals;
  return animal
    ? { about: 'animal', animal, isAll, isOfAge: has(text, AGE) }
    : { about: 'sign', sign: one, isAll };
}

const dateIn = (text: string, today: DateText): DateText | null =>
  parseDateQuery(
    spaced([CLASH, BIRTH, AGE].reduce((left, words) => left.replace(words, ' '), text)),
    today,
  )?.date ?? null;
