import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { type LateModule, lateModule } from '@/base/lateModule';
import { onceForEach } from '@/base/once';
import type { Bilingual } from '@/core/screen';
import {
  byScore,
  type KnownNames,
  type Search,
  type SearchQuery,
  type SearchResult,
} from './result';
import { clausesOf } from './words/clauses';
import { readPinyin } from './words/pinyin';
import { withoutSlips } from './words/slips';

/*
 * Every source in `sources/` is asked what was typed, and the best answers come first. What several of them need
 * lies beside them: `words/` reads how people write and ask, `days/` which day or span they mean, `entry/` what they
 * want to enter, `own/` how they speak of their own people and plans. `features/` has the places in the app, and
 * `features/help/` what people want to know about it.
 */

/** One kind of thing that can be found. */
interface Source {
  kind: string;
  title: Bilingual;
  icon: ComponentProps<typeof Ionicons>['name'];
  /** Loaded when the search screen opens; until then it finds nothing. */
  search: LateModule<Search>;
}

export interface SearchGroup extends Pick<Source, 'kind' | 'title' | 'icon'> {
  results: SearchResult[];
}

/** Of kinds that fit equally well, the earlier one is shown first. */
export const SOURCES: readonly Source[] = [
  {
    kind: 'sign',
    title: { zh: '生肖星座', en: 'Zodiac' },
    icon: 'paw-outline',
    search: lateModule(() => import('./sources/signs').then((file) => file.searchSigns)),
  },
  {
    kind: 'entry',
    title: { zh: '新建', en: 'New' },
    icon: 'add-circle-outline',
    search: lateModule(() => import('./sources/entries').then((file) => file.searchEntries)),
  },
  {
    kind: 'event',
    title: { zh: '日程', en: 'Events' },
    icon: 'list-outline',
    search: lateModule(() => import('./sources/events').then((file) => file.searchEvents)),
  },
  {
    kind: 'anniversary',
    title: { zh: '生日与纪念日', en: 'Birthdays' },
    icon: 'gift-outline',
    search: lateModule(() => import('./sources/birthdays').then((file) => file.searchBirthdays)),
  },
  {
    kind: 'date',
    title: { zh: '日期', en: 'Date' },
    icon: 'calendar-outline',
    search: lateModule(() => import('./sources/dates').then((file) => file.searchDates)),
  },
  {
    kind: 'relative',
    title: { zh: '亲戚', en: 'Relatives' },
    icon: 'git-network-outline',
    search: lateModule(() => import('./sources/relatives').then((file) => file.searchRelatives)),
  },
  {
    kind: 'star',
    title: { zh: '塔罗与占星', en: 'Tarot & astrology' },
    icon: 'planet-outline',
    search: lateModule(() => import('./sources/stars').then((file) => file.searchStars)),
  },
  {
    kind: 'holiday',
    title: { zh: '放假', en: 'Holidays' },
    icon: 'airplane-outline',
    search: lateModule(() => import('./sources/holidays').then((file) => file.searchHolidays)),
  },
  {
    kind: 'tool',
    title: { zh: '功能', en: 'Features' },
    icon: 'apps-outline',
    search: lateModule(() => import('./sources/features').then((file) => file.searchFeatures)),
  },
  {
    kind: 'matter',
    title: { zh: '择日', en: 'Good days' },
    icon: 'sparkles-outline',
    search: lateModule(() => import('./sources/matters').then((file) => file.searchMatters)),
  },
  {
    kind: 'festival',
    title: { zh: '节日节气', en: 'Festivals' },
    icon: 'flower-outline',
    search: lateModule(() => import('./sources/festivals').then((file) => file.searchFestivals)),
  },
  {
    kind: 'faith',
    title: { zh: '佛道', en: 'Buddhist & Taoist' },
    icon: 'ellipse-outline',
    search: lateModule(() => import('./sources/feasts').then((file) => file.searchFeasts)),
  },
  {
    kind: 'lot',
    title: { zh: '灵签', en: 'Lots' },
    icon: 'reader-outline',
    search: lateModule(() => import('./sources/lots').then((file) => file.loadLotSearch())),
  },
  {
    kind: 'hexagram',
    title: { zh: '六十四卦', en: 'Hexagrams' },
    icon: 'grid-outline',
    search: lateModule(() => import('./sources/hexagrams').then((file) => file.searchHexagrams)),
  },
  {
    kind: 'term',
    title: { zh: '术语', en: 'Terms' },
    icon: 'book-outline',
    search: lateModule(() => import('./sources/terms').then((file) => file.searchTerms)),
  },
  {
    kind: 'dream',
    title: { zh: '解梦', en: 'Dreams' },
    icon: 'moon-outline',
    search: lateModule(() => import('./sources/dreams').then((file) => file.searchDreams)),
  },
];

/** The searches that have been loaded, by kind. */
export type Searches = Readonly<Record<string, Search>>;

/**
 * The results of all searches, the best kinds and in them the best results first. Beside one that fits well,
 * those that hardly do are left out.
 */
export function searchAll(searches: Searches, query: SearchQuery): SearchGroup[] {
  if (!query.text) return [];
  const whole = searchEach(searches, query);
  if (fitOf(whole) >= SURE) return whole;
  const found = bestClause(searches, query, whole);
  if (fitOf(found) >= SURE) return found;
  const known = namesIn(searches)(query.events)(query.anniversaries);
  const isUnknown = fitOf(found) < WELL;
  const read = searchEach(searches, query, readPinyin(query.text, known));
  if (fitOf(read) > fitOf(found)) return read;
  const text = withoutSlips(query.text, known, isUnknown);
  const meant = text ? searchEach(searches, query, [text]) : [];
  return fitOf(meant) >= Math.max(fitOf(found) + 1, WELL) ? meant : found;
}

/** What fits so well was no slip, and what is mended has to fit well. */
const SURE = 85;
const WELL = 60;

/** What fits a clause of a sentence better than all of it. Nobody has a mere part of what they say entered. */
function bestClause(searches: Searches, query: SearchQuery, whole: SearchGroup[]): SearchGroup[] {
  const { entry: _, ...others } = searches;
  return clausesOf(query)
    .map((clause) => searchEach(others, query, [clause]))
    .reduce((best, found) => (fitOf(found) > fitOf(best) ? found : best), whole);
}

const fitOf = ([first]: readonly SearchGroup[]): number => first?.results[0]?.score ?? 0;

/** Made again only when other searches are loaded, or the user's records change. */
const namesIn = onceForEach((searches: Searches) => {
  const all = Object.values(searches);
  const others = [...new Set(all.flatMap(({ names = [] }) => names))];
  return onceForEach((events: SearchQuery['events']) =>
    onceForEach(
      (anniversaries: SearchQuery['anniversaries']): KnownNames => ({
        own: all.flatMap(({ ownNames }) => ownNames?.({ events, anniversaries }) ?? []),
        others,
      }),
    ),
  );
});

/** The results for a text, or for several that it may mean. */
function searchEach(
  searches: Searches,
  query: SearchQuery,
  texts: readonly string[] = [query.text],
): SearchGroup[] {
  const groups = SOURCES.flatMap(({ kind, title, icon }) => {
    const all = texts.flatMap((text) => searches[kind]?.({ ...query, text }) ?? []).sort(byScore);
    const results = texts.length > 1 ? distinct(all) : all;
    return results[0] ? [{ kind, title, icon, results, best: results[0].score }] : [];
  }).sort((a, b) => b.best - a.best);
  const enough = (groups[0]?.best ?? 0) / 2;
  return groups
    .filter(({ best }) => best >= enough)
    .map(({ best: _, results, ...group }) => ({
      ...group,
      results: results.filter(({ score }) => score >= enough),
    }));
}

/** The first of those that were found more than once. */
function distinct(results: readonly SearchResult[]): SearchResult[] {
  const keys = new Set<string>();
  return results.filter(({ key }) => !keys.has(key) && keys.add(key));
}
