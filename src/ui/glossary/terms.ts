import { groupedBy } from '@/base/recordLists';
import { GLOSSARY } from './entries';
import { useGlossary } from './store';

type GlossaryCategory = keyof typeof GLOSSARY;

export interface GlossaryEntry {
  term: string;
  /** Further names that lead to the same entry. */
  aliases: string[];
  category: GlossaryCategory;
  /** One sentence that says what the term is. */
  short: string;
  /** One paragraph on how a chart, a cast or the almanac uses it. */
  detail: string;
}

/** A piece of running text; `term` is the entry that a known name in it leads to. */
export interface TermSegment {
  text: string;
  term?: string;
}

export const CATEGORIES: readonly GlossaryCategory[] = [
  'basic',
  'bazi',
  'shensha',
  'ziwei',
  'yi',
  'xiaoliuren',
  'qimen',
  'almanac',
  'name',
];

export const CATEGORY_LABELS: Readonly<Record<GlossaryCategory, string>> = {
  basic: '干支五行',
  bazi: '八字',
  shensha: '神煞',
  ziwei: '紫微斗数',
  yi: '周易·六爻·梅花',
  xiaoliuren: '小六壬',
  qimen: '奇门遁甲',
  almanac: '黄历',
  name: '姓名五格',
};

const ENTRIES: readonly GlossaryEntry[] = CATEGORIES.flatMap((category) =>
  GLOSSARY[category].map(([term, aliases, short, detail]) => ({
    term,
    aliases: [...aliases],
    category,
    short,
    detail,
  })),
);
const ENTRY_BY_NAME = indexByName(ENTRIES);
const NAMES_BY_FIRST_UNIT = indexForText(ENTRY_BY_NAME.keys());

/** The entry of a term or of one of its other names; white space around the name is ignored. */
export function lookupTerm(name: unknown): GlossaryEntry | null {
  const entry = typeof name === 'string' ? ENTRY_BY_NAME.get(name.trim()) : undefined;
  return entry ? copyOf(entry) : null;
}

/** Opens the explanation of a term. An unknown one opens nothing, and closes nothing. */
export function openGlossaryTerm(name: string): void {
  if (lookupTerm(name)) useGlossary.setState({ open: { name } });
}

/**
 * Cuts a text at the names the glossary knows, always taking the longest that begins at a place:
 * 日主是甲木 gives 日主, 是 and 甲木. Names of a single character are too common to be meant.
 */
export function segmentTerms(text: unknown): TermSegment[] {
  if (typeof text !== 'string') return [];
  const segments: TermSegment[] = [];
  let plainFrom = 0;
  let at = 0;
  while (at < text.length) {
    const name = NAMES_BY_FIRST_UNIT.get(text.charAt(at))?.find((key) => text.startsWith(key, at));
    if (name === undefined) {
      at += 1;
      continue;
    }
    if (at > plainFrom) segments.push({ text: text.slice(plainFrom, at) });
    segments.push({ text: name, term: ENTRY_BY_NAME.get(name)?.term });
    at += name.length;
    plainFrom = at;
  }
  if (at > plainFrom) segments.push({ text: text.slice(plainFrom) });
  return segments;
}

/** The terms that a text speaks of, each once, in the order in which they appear. */
export function termsIn(text: unknown): string[] {
  return [...new Set(segmentTerms(text).flatMap(({ term }) => term ?? []))];
}

export function allTerms(): GlossaryEntry[] {
  return ENTRIES.map(copyOf);
}

/** @public */
export function termsByCategory(category: string): GlossaryEntry[] {
  return ENTRIES.filter((entry) => entry.category === category).map(copyOf);
}

/** Callers may change what they are given; the table stays as it is. */
function copyOf(entry: GlossaryEntry): GlossaryEntry {
  return { ...entry, aliases: [...entry.aliases] };
}

/** The first entry that claims a name keeps it. */
function indexByName(entries: readonly GlossaryEntry[]): ReadonlyMap<string, GlossaryEntry> {
  const index = new Map<string, GlossaryEntry>();
  for (const entry of entries) {
    for (const name of [entry.term, ...entry.aliases]) {
      if (!index.has(name)) index.set(name, entry);
    }
  }
  return index;
}

/** The names of two characters and more under their first UTF-16 unit, the longest first. */
function indexForText(names: Iterable<string>): ReadonlyMap<string, string[]> {
  const long = [...names].filter((name) => [...name].length > 1);
  const index = groupedBy(long, (name) => name.charAt(0));
  for (const group of index.values()) group.sort((a, b) => b.length - a.length);
  return index;
}
