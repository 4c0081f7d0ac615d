import { daysBetween } from '@/base/dates';
import { daysToGo } from '@/base/language/inDays';
import { onceForEach, onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalInfo, festivalNames, nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { festival } from '@/daily/calendar/screens/festival/screen';
import type { Score } from '../match';
import { normalize } from '../normalize';
import { joined, MOST, nextFirst, type Search } from '../result';

/** What people call festivals besides. */
const OTHER_NAMES: Readonly<Record<string, string>> = {
  春节: 'Chinese New Year、Lunar New Year、CNY',
  元旦: 'New Year',
  端午节: '五月五',
  七夕节: '七月七、Chinese Valentine’s Day',
  中秋节: 'Moon Festival',
  重阳节: 'Double Ninth',
  中元节: 'Ghost Festival',
  除夕: '腊月三十、New Year’s Eve',
  清明: '上坟、Tomb-Sweeping Day',
  劳动节: 'May Day、Labor Day',
  万圣节: 'Halloween',
  冬至: 'Dongzhi',
};

/** Less than any name. */
const KEPT = 60;

const FESTIVALS = festivalNames().map((name) => {
  const { when = '', customs = [], foods = [] } = festivalInfo(name) ?? {};
  return {
    name,
    when,
    names: namesOf(name),
    // 赏花灯，猜灯谜 and 螃蟹（江浙）
    kept: [...customs, ...foods].flatMap((each) => each.replace(/（.*/, '').split(/[，、]/)),
  };
});

/** What a festival is called in Chinese and in English, there also without "Festival", "Day" or an apostrophe. */
export function namesOf(festival: string): string[][] {
  const { name = festival, aliases = [], when = '' } = festivalInfo(festival) ?? {};
  // 农历八月十五（…）
  const [, day = ''] = /^农历([^（]+)/.exec(when) ?? [];
  const english = nameIn('en', name);
  const short = english.replace(/ (?:Festival|Day)$| \(.*/, '');
  const others = OTHER_NAMES[name]?.split('、') ?? [];
  return [
    [name, ...aliases, day, ...others],
    [english, short],
  ].map((names) =>
    names
      .filter(Boolean)
      .flatMap((each) => [each, each.replace('’', '')])
      .map(normalize),
  );
}

/** How well a text fits the names of a festival, none of the two languages less than the other. */
export const scoreIn = (scoreOf: Score, text: string, names: readonly string[][]): number =>
  Math.max(...names.map((each) => scoreOf(text, each)));

const nextDatesOn = onceInARow((today) =>
  onceForEach(({ name }: { name: string }) => nextOccurrence(name, today)),
);

/** Festivals and solar terms, by name, day, custom or food; of those that fit equally well, the next one first. */
export const searchFestivals: Search = ({ rest, year, today, lang }, scoreOf) => {
  // 农历新年 is a name, and without 农历 that of another day. 七夕情人节 isn't the day in February.
  const asked = rest.replace(/^农历(?!新年|新?$)/, '').replace(/(?:七夕|中国)情人节/, '七夕');
  const from = year ? `${year}-01-01` : today;
  // What is done or eaten then, when it is most of the custom: 灯谜, but not 孩子 of 送孩子花灯.
  const isKept = (custom: string) =>
    asked.length > 1 && custom.includes(asked) && asked.length * 2 >= custom.length;
  return FESTIVALS.map((entry) => ({
    entry,
    score: scoreIn(scoreOf, asked, entry.names) || (entry.kept.some(isKept) ? KEPT : 0),
  }))
    .filter(({ score }) => score > 0)
    .map((found) => ({ ...found, date: nextDatesOn(from)(found.entry) ?? '' }))
    .sort(nextFirst(today))
    .slice(0, MOST)
    .map(({ entry: { name, when }, score, date }) => ({
      key: `festival-${name}`,
      score,
      title: nameIn(lang, name),
      subtitle: () =>
        joined(
          lang === 'zh' && when,
          date,
          date >= today && daysToGo(daysBetween(today, date), lang),
        ),
      open: () => open(festival, { name }),
    }));
};
