import { toHansChars } from '@/base/script/simplified';
import { type Branch, GAN, SIXTY, type Stem, type StemBranch, ZHI } from '@/daily/calendar/ganZhi';
import type { TenGod } from '@/lore/pillars/tenGods';
import { chapter, listBooks } from '../library';
import { excerptOf, type Passage, type PassageLink, TOPICS, type Topic } from './passage';
import { hourPillarOf } from './pillars';
import { passagesIn, TEN_GOD_HEADINGS } from './rules';

/** The facts of a chart that the books speak of. */
export interface PassageQuery {
  dayPillar: StemBranch;
  dayStem: Stem;
  /** Null when the hour isn't known. */
  hourPillar: StemBranch | null;
  monthBranch: Branch;
  tenGods: readonly TenGod[];
}

// biome-ignore format: one row
const TEN_GODS: readonly TenGod[] = [
  '正官', '七杀', '正印', '偏印', '正财', '偏财', '食神', '伤官', '比肩', '劫财',
];

/** People also have a name that heads no passage. */
const TEN_GOD_NAMES: typeof TEN_GOD_HEADINGS = [...TEN_GOD_HEADINGS, ['偏印', '枭神']];

/** All keys of a topic, in the order in which links are listed; months begin with spring. */
const KEYS: Readonly<Record<Topic, readonly string[]>> = {
  日柱: SIXTY,
  时柱: GAN.flatMap((stem) => ZHI.map((branch) => `${stem}日${hourPillarOf(stem, branch)}时`)),
  日干: GAN,
  月令: [...ZHI.slice(2), ...ZHI.slice(0, 2)],
  十神: TEN_GODS,
};

let index: readonly Passage[] | undefined;

/** The passages that fit a chart, by topic and then in the order of the books. */
export function linksForChart(query: PassageQuery, wantsOriginal = false): PassageLink[] {
  const { dayPillar, dayStem, hourPillar, monthBranch, tenGods } = query;
  const keys: Readonly<Record<Topic, readonly string[]>> = {
    日柱: [dayPillar],
    时柱: hourPillar ? [`${dayStem}日${hourPillar}时`] : [],
    日干: [dayStem],
    月令: [monthBranch],
    十神: tenGods,
  };
  const passages = allPassages().filter(
    (link) =>
      keys[link.topic].includes(link.key) &&
      (!link.dayStems || link.dayStems.includes(dayStem)) &&
      (!link.hourPillar || link.hourPillar === hourPillar),
  );
  return toLinks(passages, wantsOriginal);
}

/** The passages on one key of a topic; a ten god may go by any of its names. @public */
export function linksFor(topic: Topic, key: string): PassageLink[] {
  const sought = topic === '十神' ? normTenGod(key) : key.trim();
  return toLinks(allPassages().filter((link) => link.topic === topic && link.key === sought));
}

/** @public */
export function allLinks(): PassageLink[] {
  return toLinks(allPassages());
}

/** How many keys of each topic the books speak of, and which they don't. @public */
export function coverage(): Record<Topic, { covered: number; total: number; missing: string[] }> {
  const rows = TOPICS.map((topic) => {
    const found = new Set(
      allPassages().flatMap((link) => (link.topic === topic ? [link.key] : [])),
    );
    const missing = KEYS[topic].filter((key) => !found.has(key));
    const total = KEYS[topic].length;
    return [topic, { covered: total - missing.length, total, missing }] as const;
  });
  return Object.fromEntries(rows) as ReturnType<typeof coverage>;
}

/** 七杀 for 偏官 or 七煞, in either script; what is no such name comes back as it is. */
function normTenGod(name: string): string {
  const typed = toHansChars(name.trim());
  return TEN_GOD_NAMES.find(([, known]) => known === typed)?.[0] ?? typed;
}

function toLinks(passages: readonly Passage[], wantsOriginal = false): PassageLink[] {
  return passages.flatMap((passage) => {
    const text = chapter(passage.bookId, passage.chapterIndex, wantsOriginal);
    if (!text) return [];
    return [{ ...passage, excerpt: excerptOf(text, passage), isOriginal: text.isOriginal }];
  });
}

/** Reads all books once. */
function allPassages(): readonly Passage[] {
  index ??= buildIndex();
  return index;
}

function buildIndex(): Passage[] {
  const links = new Map<string, Passage>();
  for (const { id, title, chapters } of listBooks()) {
    for (const chapterIndex of chapters.keys()) {
      const text = chapter(id, chapterIndex);
      const place = { bookId: id, bookTitle: title, chapterIndex, chapterTitle: text?.title ?? '' };
      for (const finding of text ? passagesIn(text) : []) {
        const { topic, key, paragraphIndex } = finding;
        const name = [topic, key, id, chapterIndex, paragraphIndex].join(' ');
        if (!links.has(name)) links.set(name, { ...finding, ...place });
      }
    }
  }
  const rank = ({ topic, key }: Passage): number =>
    1000 * TOPICS.indexOf(topic) + KEYS[topic].indexOf(key);
  // The books and their chapters are read in order.
  return [...links.values()].sort(
    (a, b) => rank(a) - rank(b) || (samePlace(a, b) ? a.paragraphIndex - b.paragraphIndex : 0),
  );
}

const samePlace = (a: Passage, b: Passage): boolean =>
  a.bookId === b.bookId && a.chapterIndex === b.chapterIndex;
