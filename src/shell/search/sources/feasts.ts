import { addDays, daysBetween, ymd } from '@/base/dates';
import { daysToGo } from '@/base/language/inDays';
import { onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import {
  FAITH_ALIASES,
  type FaithDay,
  faithNames,
  faithOfDay,
} from '@/daily/calendar/festivals/faithDays';
import { inFigures, withoutYear } from '../inFigures';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { withoutQuestion } from '../questions';
import { dayText, joined, lunarText, MOST, nextFirst, type Search } from '../result';

const HORIZON = 400;
/** A festival by its own name comes first: 重阳节 isn't the feast of 重阳祖师. */
const ASKED_BY_GOD = 85;
const IN_PART = 75;
/** What people add to a god's name. */
const ADDED = ['菩萨', '娘娘', '日'];

/** What English calls the best-known feasts. */
const ENGLISH: Readonly<Record<string, string>> = {
  释迦牟尼佛圣诞: 'Buddha’s birthday',
  释迦牟尼佛成道: 'Bodhi Day',
  观世音菩萨圣诞: 'Guanyin’s birthday, Guan Yin’s birthday, Kuan Yin’s birthday',
  天后妈祖圣诞: 'Mazu’s birthday, Matsu’s birthday, Tin Hau’s birthday, Tin Hau Festival',
  玉皇上帝圣诞: 'The Jade Emperor’s birthday',
  关圣帝君圣诞: 'Guan Yu’s birthday, Guan Gong’s birthday',
  土地正神诞: 'The Earth God’s birthday, Tudigong’s birthday',
  增福财神诞: 'The God of Wealth’s birthday',
};
const englishOf = (feast: string) => ENGLISH[feast]?.split(', ') ?? [];

const indexed = faithNames().map((name) => {
  const aliases = Object.keys(FAITH_ALIASES).filter((alias) => FAITH_ALIASES[alias] === name);
  const names = [name, ...aliases, ...englishOf(name).map((each) => each.replace(/^The /, ''))];
  // People write a god's birthday without its s, too.
  const short = englishOf(name).map((each) => each.replace(/^The |’s/g, ''));
  return { name, names: [...names, ...short].map(normalize) };
});

/** Buddhist and Taoist feasts: the one that is called exactly so, or else the next one. */
export const searchFeasts: Search = ({ text: typed, today, lang }) => {
  const { year, rest: text } = withoutYear(inFigures(typed, today));
  const found = indexed
    .map(({ name, names }) => ({ name, score: scoreFeast(text, names) }))
    .filter(({ score }) => score > 0);
  if (found.length === 0) return [];
  const dates = comingFeasts(year ? ymd(year, 1, 1) : today);
  return found
    .flatMap(({ name, score }) => {
      const day = dates.get(name);
      return day ? [{ name, score, date: day.date, lunarDate: day.lunarText }] : [];
    })
    .sort(nextFirst(today))
    .slice(0, MOST)
    .map(({ name, score, date, lunarDate }) => ({
      key: `faith-${name}`,
      score,
      title: (lang === 'en' && englishOf(name)[0]) || name,
      subtitle: () =>
        joined(
          dayText(date, lang),
          lunarText(lunarDate, lang),
          daysToGo(daysBetween(today, date), lang),
        ),
      open: () => openCalendarAt(date),
    }));
};

/** Many feasts have long names, of which people know a part. 关公生日 and 拜天公 ask for the god's own feast. */
function scoreFeast(text: string, names: readonly string[]): number {
  const [, named, worshipped] =
    /^(.+?)的?(?:生日|诞辰|圣?诞|节)$|^[拜祭](.+)$/.exec(withoutQuestion(text)) ?? [];
  const god = named ?? worshipped ?? '';
  const births = names.filter((name) => /(?:诞辰?|生日?)$/.test(name));
  if (god.length > 1 && births.some((name) => name.includes(god) || isCalled(god, name)))
    return ASKED_BY_GOD;
  if (names.includes(withoutQuestion(text))) return 100;
  const score = scoreText(text, names, ADDED);
  return score >= 90 ? score : score >= 60 ? IN_PART : 0;
}

/** People call gods lord or grandfather: 土地公公, 地藏王菩萨. */
const isCalled = (god: string, feast: string): boolean =>
  god.length > 2 && feast.startsWith(god.slice(0, 2));

/** When each feast comes next. */
const comingFeasts = onceInARow((today) => {
  const dates = new Map<string, FaithDay>();
  for (let ahead = 0; ahead < HORIZON; ahead += 1) {
    const day = faithOfDay(addDays(today, ahead));
    for (const name of [...day.buddhist, ...day.taoist]) {
      if (!dates.has(name)) dates.set(name, day);
    }
  }
  return dates;
});

searchFeasts.names = indexed.flatMap(({ names }) => names);
