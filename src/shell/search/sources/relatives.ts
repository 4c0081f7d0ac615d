import { capitalized } from '@/base/language/capitalized';
import type { Lang } from '@/base/language/lang';
import { open } from '@/core/navigation';
import { mutualTitles } from '@/lore/kinship/mutualTitles';
import { type NamedRelative, relativeNamed } from '@/lore/kinship/namedRelative';
import { nearWays } from '@/lore/kinship/nearTitles';
import { TEXTS as KINSHIP } from '@/lore/kinship/screens/kinshipTexts';
import { kinship } from '@/lore/kinship/screens/tool';
import { type Way, waysOf } from '@/lore/kinship/waysOf';
import { joined, type Search, type SearchResult } from '../result';
import { RELATIVES } from '../words/relatives';
import { has, said, saysOnly } from '../words/said';

const TEXTS = {
  zh: {
    far: '在亲戚称呼里查',
    byChild: (name: string) => `孩子叫你的${name}`,
    parents: ['你是爸爸', '你是妈妈'],
    called: (label: string, titles: readonly string[]) => `${label}：${titles.join('、')}`,
    ofSweetheart: (sweetheart: string, name: string) => `${sweetheart}的${name}`,
    asTheyDo: (sweetheart: string) => `跟着${sweetheart}叫`,
    beforeWedding: '结婚以后再改口',
  },
  en: {
    far: 'Look it up in kinship titles',
    byChild: (name: string) => `Your ${name}, to your children`,
    parents: ['If you are their father', 'their mother'],
    called: (label: string, titles: readonly string[]) => `${label}: ${titles.join(', ')}`,
    ofSweetheart: (sweetheart: string, name: string) => capitalized(`${sweetheart}’s ${name}`),
    asTheyDo: (sweetheart: string) => `as your ${sweetheart} does`,
    beforeWedding: 'until you marry',
  },
};

const ASKED = 100;
/** A title by itself may also be somebody of one's own, who has a birthday here. */
const ALONE = 90;
/** Of a title, only the beginning has been typed. */
const BEGUN = 70;
const MOST_TITLES = 4;
/** Of somebody's uncle in English, who has a title of his own on each side. */
const MOST_NAMES = 6;

/** What people ask about a title. */
const CALLING = said(
  '称[呼谓]|[叫喊管][他她]?|比我[大小]|什么人|辈分?|关系|亲戚',
  'call(?:s|ed)?|address|greet|say|title|term|words?|names?|chinese|mandarin|cantonese|relative|kinship',
);
/** "Call mom" is something to do, and a baby's name isn't a title. */
const ASKING = /什么|怎么|^(?!.*\bnames?\b).*\b(?:what|how|in|chinese|mandarin|cantonese)\b/;
/** 泰山 and 大家 are titles, too, but hardly ever meant so, and 大姨妈 is no aunt. */
const MEANS_OTHERS = /^大姨妈|^[^a-z爷奶公婆姥丈伯叔姑舅姨婶嫂哥弟姐妹侄甥孙媳婿妗嬢襟娌]+$/;
/** What somebody thinks that the title is: 舅舅的儿子是表哥吗 */
const GUESSED = new RegExp(`(?:还?是|叫)(?:${RELATIVES.join('|')})`, 'g');
const CALLS_ME = /[叫喊管]我(?:[叫喊做]|什么|怎么)|称呼我|\bcalls? me\b/;
/** Whatever is told before: 过年要见我老公的舅舅，我该怎么叫. */
const CALLED_AT_LAST = /[,，][^,，孩娃名]*(?:怎么|什么)?(?:称呼|[叫喊])[^,，孩娃名]*$/;
const BY_CHILD = [
  /(?<![^我]的)(?:孩子|宝宝|小孩|儿子|女儿)(?:应?该|要)?(?:怎么)?(?:[叫喊管]|称呼)我?的?(.+)/,
  /\b(?:kids?|child|children|son|daughter|baby) (?:call|say to|address) (?:my )?(.+)/,
];
/** 我该叫男朋友的姑姑什么, "my girlfriend’s mother"; but not my sister's boyfriend. */
const SWEETHEART = [
  /(?:(?:第一次|头一回|[去要])*(?<!梦)见)?(?<![子女儿姐妹哥弟头]的?)([男女](?:朋友|友)|未婚[夫妻]|对象)家?里?的?/,
  /\b(?:my )?(boyfriend|girlfriend|fiancee?|partner)s /,
];
/** Parents speak of their child's sweetheart as of one who belongs to the family. */
const SON_IN_LAW = /(?:女儿|闺女|丫头)的?(?:男(?:朋友|友)|未婚夫|对象)/;
const DAUGHTER_IN_LAW = /儿子的?(?:女(?:朋友|友)|未婚妻|对象)/;
const DIFFERENCE =
  /^(.+?)[和跟与](.+?)的?(?:区别|差别|分别|不同|有什么不[同一]|是?一样|怎么[区分])/;

/** 表哥的老婆, 堂哥的儿子 */
const COUSIN =
  /^[堂表]([哥姐弟妹])(?:的(?:老公|老婆|丈夫|妻子|媳妇|爱人|儿子|女儿|孩子|小孩|宝宝))?$/;

function cousinIn(name: string): 'older' | 'younger' | undefined {
  const [, cousin] = COUSIN.exec(name) ?? [];
  if (!cousin) return undefined;
  return '哥姐'.includes(cousin) ? 'older' : 'younger';
}

/** What people call a relative, and what the relative calls them. */
export const searchRelatives: Search = ({ text: typed, lang }) => {
  const text = typed.replace(SON_IN_LAW, '女婿').replace(DAUGHTER_IN_LAW, '儿媳');
  const both = DIFFERENCE.exec(text)?.slice(1) ?? [];
  if (both.length > 0) return both.flatMap((title) => titleRow(title, ASKED));
  const [, called = ''] = firstOf(BY_CHILD, text);
  const ofChild = relativeAsked(called);
  if (ofChild) return [childRow(ofChild, lang)];
  const [sweetheart, who = ''] = firstOf(SWEETHEART, text);
  if (sweetheart) {
    const theirs = relativeAsked(text.replace(sweetheart, ''));
    return theirs ? [sweetheartsRow(theirs, who, lang)] : [];
  }
  const relative = relativeAsked(text);
  if (!relative) return titlesFrom(text);
  const { name, ways, isByOthers } = relative;
  const isNearest = !isByOthers && ways.every(({ length }) => length === 1);
  const isAsked = has(text, CALLING) && (!isNearest || ASKING.test(text));
  // Who types 妈妈 alone means their own.
  const isAlone = !isAsked && !isByOthers;
  const meansOthers = MEANS_OTHERS.test(name) && !RELATIVES.includes(name);
  if (isAlone && (isNearest || meansOthers)) return [];
  const score = isAlone ? ALONE : ASKED;
  const isTitle = lang === 'zh' && !isByOthers && !CALLS_ME.test(text);
  return isTitle ? titleRow(name, score) : [relativeRow(relative, score, text, lang)];
};

/** What the first pattern that fits has found. */
const firstOf = (patterns: readonly RegExp[], text: string): readonly string[] =>
  patterns.map((each) => each.exec(text)).find((found) => found !== null) ?? [];

/** Null where a relative is only mentioned: 舅妈生日. */
function relativeAsked(text: string): NamedRelative | null {
  const found = relativeNamed(text);
  const isAsked = found && (saysOnly(found.rest, GUESSED, CALLING) || CALLED_AT_LAST.test(text));
  return isAsked ? found : null;
}

function relativeRow(
  { name, ways }: NamedRelative,
  score: number,
  text: string,
  lang: Lang,
): SearchResult {
  const { call, callMe } = KINSHIP[lang];
  return {
    key: `relative-${name}`,
    score,
    title: capitalized(name),
    subtitle: () => {
      const titles = mutualTitles(ways, cousinIn(name));
      const called = calledIn(lang);
      const told = [called(call, titles.call), called(callMe, titles.callMe)];
      return joined(...(CALLS_ME.test(text) ? told.reverse() : told)) || TEXTS[lang].far;
    },
    open: openWay(ways),
  };
}

/** What the user's children say is what the user would say in their place. */
function childRow({ name, ways }: NamedRelative, lang: Lang): SearchResult {
  const t = TEXTS[lang];
  const ofParents = (['爸爸', '妈妈'] as const).map((parent) =>
    ways.map((way) => [parent, ...way]),
  );
  return {
    key: `relative-of-child-${name}`,
    score: ASKED,
    title: t.byChild(name),
    subtitle: () =>
      joined(
        ...ofParents.map((each, place) =>
          calledIn(lang)(t.parents[place], mutualTitles(each).call),
        ),
      ),
    open: openWay(ofParents.flat()),
  };
}

/** Who isn't married yet calls the parents uncle and aunt, and all others as their own family does. */
function sweetheartsRow(
  { name, ways }: NamedRelative,
  sweetheart: string,
  lang: Lang,
): SearchResult {
  const t = TEXTS[lang];
  return {
    key: `relative-of-${sweetheart}-${name}`,
    score: ASKED,
    title: t.ofSweetheart(sweetheart, name),
    subtitle: () => {
      const parents = ways.flatMap((way) => PARENTS_BEFORE_WEDDING[way.join('的')] ?? []);
      const titles = parents.length > 0 ? parents : mutualTitles(ways).call;
      const called = calledIn(lang)(KINSHIP[lang].call, titles);
      const why = parents.length > 0 ? t.beforeWedding : t.asTheyDo(sweetheart);
      return called ? joined(called, why) : t.far;
    },
    open: openWay(ways),
  };
}

const PARENTS_BEFORE_WEDDING: Readonly<Record<string, string>> = { 爸爸: '叔叔', 妈妈: '阿姨' };

const openWay =
  ([way = []]: readonly Way[]) =>
  () =>
    open(kinship, { way: way.join('的') });

/** Nothing where there are no titles. */
const calledIn =
  (lang: Lang) =>
  (label = '', titles: readonly string[]): string | false => {
    const more = titles.length > MOST_NAMES ? ['…'] : [];
    return (
      titles.length > 0 && TEXTS[lang].called(label, [...titles.slice(0, MOST_NAMES), ...more])
    );
  };

/** Whom a Chinese title stands for. */
function titleRow(title: string, score: number): SearchResult[] {
  const ways = nearWays(title, 'none') ?? waysOf(title).map((way) => way.join('的'));
  if (ways.length === 0) return [];
  return [
    {
      key: `title-${title}`,
      score,
      title,
      subtitle: () => ways.join('、'),
      open: () => open(kinship, { title }),
    },
  ];
}

const titlesFrom = (text: string): SearchResult[] =>
  RELATIVES.filter((title) => title.startsWith(text))
    .slice(0, MOST_TITLES)
    .flatMap((title) => titleRow(title, BEGUN));
