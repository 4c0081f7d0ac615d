import { addDays, daysBetween, ymd } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { daysToGo } from '@/base/language/inDays';
import { onceInARow } from '@/base/once';
import { openCalendarAt } from '@/core/navigation';
import {
  FAITH_ALIASES,
  type FaithDay,
  faithNames,
  faithOfDay,
  POPULAR_NAMES,
} from '@/daily/calendar/festivals/faithDays';
import { withoutYear } from '../days/askedYear';
import { dayText, joined, lunarText, MOST, nextFirst, type Search } from '../result';
import { englishOf } from '../words/gods';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { withoutQuestion } from '../words/questions';

const HORIZON = 400;
/** By a name that is the god's own: 泰山奶奶 is nobody's grandmother. */
const NAMED = 101;
/** A festival by its own name comes first: 重阳节 isn't the feast of 重阳祖师. */
const ASKED_BY_GOD = 85;
const IN_PART = 75;

/** Of a feast, the tables say 圣诞; people ask for 妈祖生 and 天后宝诞, or worship: 拜天公. */
const BORN =
  /(?<=..)(?:的?(?:生日|诞辰|[圣宝寿]诞|千秋|降世之辰|[诞生节])|s? (?:birthday|bday|festival|seh|tan))$/;
const WORSHIPPED = /^(?:[拜祭贺](?=..)|(?:pai|bai|worship|pray to) )/;
/** People give a god the title that they like: 观音妈, 文昌爷, 土地公公. */
const TITLES =
  /(?<=..)(?:菩萨|娘娘|大帝|帝君|上帝|[圣真星元]君|天尊|元帅|祖师|[先仙]师|老[爷祖]|真人|正神|至尊|佛[祖母]|公公|婆婆|奶奶|[爷公婆妈娘伯祖佛神王])$/;
/** 九月十九观音: of her feasts, the one on that day. */
const ON_DAY =
  /^(?:农历)?([正冬腊一二三四五六七八九十]+月[初廿一二三四五六七八九十]+)[日号]?(?=..)/;
const ADDED = '生日、诞、拜、日、准备、供品、绕境、遶境、出巡、进香、公历、农历、一年'.split('、');

const withoutTitle = (god: string): string => god.replace(BORN, '').replace(TITLES, '');

/** "The Jade Emperor’s birthday", "Bodhi Day" */
function englishTitle(feast: string): string | undefined {
  const [name] = englishOf(feast);
  return name && capitalized(/Day$|Festival$/.test(name) ? name : `${name}’s birthday`);
}

const indexed = faithNames().map((name) => {
  const popular = [
    ...Object.keys(FAITH_ALIASES).filter((alias) => FAITH_ALIASES[alias] === name),
    ...(POPULAR_NAMES[name]?.split(' ') ?? []),
  ];
  // 太清道德天尊(太上老君) has two.
  const born = BORN.test(name) ? name.replace(BORN, '').split(/[()]/).filter(Boolean) : [];
  // Of the Goddess of Mercy, a question leaves "goddess mercy".
  const english = englishOf(name)
    .map((each) => normalize(each.replace(/^the /, '')))
    .flatMap((each) => [each, withoutQuestion(each)]);
  return {
    name,
    names: [name, ...born, ...popular, ...english].map(normalize),
    gods: born.length > 0 ? [...born, ...popular.map(withoutTitle)].map(normalize) : [],
  };
});

const allNames = new Set(indexed.flatMap(({ names }) => names));

/** 妈祖, 妈祖生 and 天后妈祖圣诞; normalised. */
export const isGodOrFeast = (text: string): boolean =>
  allNames.has(text) || allNames.has(text.replace(BORN, ''));

/** Buddhist and Taoist feasts: the one that is called exactly so, or else the next one. */
export const searchFeasts: Search = ({ text: typed, today, lang }) => {
  const { year, rest } = withoutYear(typed, today);
  const [said = '', onDay = ''] = ON_DAY.exec(rest) ?? [];
  const text = rest.slice(said.length);
  const asked = withoutQuestion(text);
  const god = asked.replace(WORSHIPPED, '').replace(BORN, '');
  const plain = withoutTitle(god);
  const scoreOf = ({ names, gods }: (typeof indexed)[number]): number => {
    if (names.includes(asked) || names.includes(god)) return NAMED;
    if (plain !== asked && gods.some((each) => each.startsWith(plain) || each.endsWith(plain)))
      return ASKED_BY_GOD;
    // Many feasts have long names, of which people know a part.
    const score = scoreText(text, names, ADDED);
    return score >= 90 ? score : score >= 60 ? IN_PART : 0;
  };
  const found = indexed
    .map((feast) => ({ name: feast.name, score: scoreOf(feast) }))
    .filter(({ score }) => score > 0);
  if (found.length === 0) return [];
  const dates = comingFeasts(year ? ymd(year, 1, 1) : today);
  return found
    .flatMap(({ name, score }) => {
      const day = dates.get(name);
      return day && (onDay === '' || day.lunarText === onDay.replace(/二十(?=.)/, '廿'))
        ? [{ name, score, date: day.date, lunarDate: day.lunarText }]
        : [];
    })
    .sort(nextFirst(today))
    .slice(0, MOST)
    .map(({ name, score, date, lunarDate }) => ({
      key: `faith-${name}`,
      score,
      title: (lang === 'en' && englishTitle(name)) || name,
      subtitle: () =>
        joined(
          dayText(date, lang),
          lunarText(lunarDate, lang),
          daysToGo(daysBetween(today, date), lang),
        ),
      open: () => openCalendarAt(date),
    }));
};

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

searchFeasts.names = [...allNames];
