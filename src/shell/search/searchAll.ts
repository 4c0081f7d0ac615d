import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { hasHan } from '@/base/script/script';
import type { Bilingual } from '@/core/screen';
import { parseQuickEvent } from '@/daily/events/sentence/quickEntry';
import { type Score, scoreName, scorePhrase, scoreWhole } from './match';
import { normalize } from './normalize';
import type { Search, SearchQuery, SearchResult } from './result';
import { searchBirthdays } from './sources/birthdays';
import { searchDates } from './sources/dates';
import { searchDreams } from './sources/dreams';
import { searchEvents } from './sources/events';
import { searchFeasts } from './sources/feasts';
import { searchFestivals } from './sources/festivals';
import { searchHexagrams } from './sources/hexagrams';
import { searchHolidays } from './sources/holidays';
import { searchLots } from './sources/lots';
import { searchRelatives } from './sources/relatives';
import { searchTerms } from './sources/terms';
import { searchTools } from './sources/tools';

/** One kind of thing that can be found. */
interface Source {
  kind: string;
  title: Bilingual;
  icon: ComponentProps<typeof Ionicons>['name'];
  search: Search;
}

export interface SearchGroup extends Omit<Source, 'search'> {
  results: SearchResult[];
}

const OWN_KINDS = ['event', 'anniversary'];
/** What people have entered comes before all that isn't called exactly what was typed. */
const OWN = 95;

/** More of them stand below a festival of that name, also as 国庆: a calendar file may bring ten years of 国庆节. */
const MOST_ABOVE = 10;

/** A tool of that name comes before the word's explanation: who types 八字 wants the chart. */
const EXPLAINED = 90;

/** So few that a single character of their names finds them: 春. */
const FEW = ['festival', 'holiday'];

/** Finds the almanac. */
const ALMANAC = '宜什么';

/** 下周合不合适搬家 and 今天适合理发吗 */
const SUITS = /合不合适|适不适合|合适吗|适合/;
/** What no event could have for its day. */
const SOME_DAY =
  /[这哪]一?天|(?:[本这]个?|[\d一二三四五六七八九十正冬腊]+)月|初[一二三四五六七八九十]/;

/** What only makes a question of something: 妈妈生日是哪天, 车险什么时候到期, "how do I print". */
const ASKED = new RegExp(
  [
    '[是在到]?(?:农历)?(?:什么时[候间]|哪[一几]?[天年里儿个]|在哪|(?:几月)?几[号日点]|周几|还有(?:几天|多少天|多久))(?:[到过]期|开始|结束|.$)?',
    '我?(?:应?该)?(?:怎么(?:(?:叫|称呼)我?)?|(?:叫我?|[喊管称]我叫?|称呼我)什么$)|为什么|了?[吗呢啊]+$',
    '是?什么意思|[是有]什么(?:日子|节日|安排|事|讲究|习俗)?$',
    '^(?:what|when|where|how)(?: (?:is|are|do|does|can|to|i|you|it|my|the|a|an|day|time))*(?: |$)|\\bmy ',
  ].join('|'),
  'g',
);

/** Not that of 2027年会. The last month of a lunar year lies in the next one, and 年三十 is a name. */
const YEAR = /(20\d\d)(?!年?(?:腊月|[^年]$))(?:年(?!三十))?/;

/** Of kinds that fit equally well, the earlier one is shown first. */
const SOURCES: readonly Source[] = [
  {
    kind: 'date',
    title: { zh: '日期', en: 'Date' },
    icon: 'calendar-outline',
    search: searchDates,
  },
  {
    kind: 'event',
    title: { zh: '日程', en: 'Events' },
    icon: 'list-outline',
    search: searchEvents,
  },
  {
    kind: 'anniversary',
    title: { zh: '生日与纪念日', en: 'Birthdays' },
    icon: 'gift-outline',
    search: searchBirthdays,
  },
  {
    kind: 'holiday',
    title: { zh: '放假', en: 'Holidays' },
    icon: 'airplane-outline',
    search: searchHolidays,
  },
  {
    kind: 'tool',
    title: { zh: '功能', en: 'Features' },
    icon: 'apps-outline',
    search: searchTools,
  },
  {
    kind: 'festival',
    title: { zh: '节日节气', en: 'Festivals' },
    icon: 'flower-outline',
    search: searchFestivals,
  },
  {
    kind: 'faith',
    title: { zh: '佛道', en: 'Buddhist & Taoist' },
    icon: 'ellipse-outline',
    search: searchFeasts,
  },
  {
    kind: 'lot',
    title: { zh: '灵签', en: 'Lots' },
    icon: 'reader-outline',
    search: searchLots,
  },
  {
    kind: 'hexagram',
    title: { zh: '六十四卦', en: 'Hexagrams' },
    icon: 'grid-outline',
    search: searchHexagrams,
  },
  {
    kind: 'relative',
    title: { zh: '亲戚', en: 'Relatives' },
    icon: 'git-network-outline',
    search: searchRelatives,
  },
  {
    kind: 'term',
    title: { zh: '术语', en: 'Terms' },
    icon: 'book-outline',
    search: searchTerms,
  },
  {
    kind: 'dream',
    title: { zh: '解梦', en: 'Dreams' },
    icon: 'moon-outline',
    search: searchDreams,
  },
];

/**
 * All that is called what was typed; where nothing is, what a question is about, or else all that a phrase speaks of.
 * The best kinds come first. A dream may be told in any words, so it doesn't count as a name. Where nothing is found,
 * "reminders" are the same as "reminder".
 */
export function searchAll(query: SearchQuery): SearchGroup[] {
  if (!query.text) return [];
  const named = groupsBy(scoreName, query);
  if (named.some(isNoDream)) return named;
  const plan = planIn(query);
  if (plan) {
    const tools = groupsBy(scorePhrase, { ...query, text: plan }).filter(
      ({ kind }) => kind === 'tool',
    );
    return tools.length > 0 ? tools : searchAll({ ...query, text: ALMANAC });
  }
  const subject = query.text.replace(ASKED, '');
  const known = subject === query.text ? [] : searchAll({ ...query, text: subject });
  if (known[0] && isNoDream(known[0])) return known.filter(isNoDream);
  const told = groupsBy(scorePhrase, query);
  const text = singular(query.text);
  return told.length > 0 || text === query.text ? told : searchAll({ ...query, text });
}

const isNoDream = ({ kind }: SearchGroup) => kind !== 'dream';

/** What somebody plans when they ask whether a day suits it. Two people may ask 合不合适, too. */
function planIn({ text, today }: SearchQuery): string | undefined {
  if (!SUITS.test(text)) return undefined;
  const { title, dayUnknown } = parseQuickEvent(text, { date: today, time: '00:00' });
  if (dayUnknown && !SOME_DAY.test(text)) return undefined;
  return normalize(title.replace(SOME_DAY, '').replace(SUITS, '')) || ALMANAC;
}

/** With a blank after it, a word isn't the beginning of another: "stars" finds no "start". */
const singular = (text: string) =>
  text.replace(/ies\b/g, 'ys').replace(/([a-z]{3}[^\Ws])s( |$)/g, '$1 ');

function groupsBy(score: Score, query: SearchQuery): SearchGroup[] {
  const [, year = ''] = YEAR.exec(query.text) ?? [];
  const rest = year ? normalize(query.text.replace(YEAR, '')) : query.text;
  const groups = SOURCES.flatMap(({ search, ...source }) => {
    const isOwn = OWN_KINDS.includes(source.kind);
    const takesOne = isOwn || (FEW.includes(source.kind) && hasHan(query.text));
    const results = search(
      { ...query, year, rest },
      takesOne || query.text.length > 1 ? score : scoreWhole,
    );
    if (results.length === 0) return [];
    // Thousands of events may fit, too many to be spread.
    const best = results.reduce((most, result) => Math.max(most, result.score), isOwn ? OWN : 0);
    const most = source.kind === 'term' ? EXPLAINED : best;
    return [{ ...source, results, score: Math.min(best, most) }];
  });
  const festivals = groups.filter(({ kind, score }) => FEW.includes(kind) && score >= EXPLAINED);
  const below = Math.min(...festivals.map((group) => group.score)) - 0.5;
  const placeOf = ({ kind, results, score }: (typeof groups)[number]) =>
    OWN_KINDS.includes(kind) && results.length > MOST_ABOVE ? Math.min(score, below) : score;
  return groups.sort((a, b) => placeOf(b) - placeOf(a));
}
