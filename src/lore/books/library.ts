import { lateModule } from '@/base/lateModule';
import { prepareScript } from '@/base/script/script';
import { searchable } from '@/base/script/simplified';
import ditiansui from './texts/ditiansui.json';
import { type ChapterText, sanmingtonghui, yuanhaiziping } from './texts/imported';

/** The only way to the classical books. Their texts are in Simplified characters, except the originals. */

export interface ClassicsBook {
  id: BookId;
  title: string;
  author: string;
  intro: string;
  edition: string;
  license: string;
  /** The page that the text was taken from. */
  source?: string;
  /** Its own Traditional text is there, too. */
  hasOriginal: boolean;
  /** What is lacking, and why. */
  missing: string[];
  chapters: { title: string; chars: number }[];
}

export type BookId = keyof typeof BOOKS;

export interface ClassicsChapter {
  title: string;
  /** The paragraphs are as their source writes them. */
  isOriginal: boolean;
  paragraphs: { kind: ParagraphKind; text: string }[];
}

type ParagraphKind = (typeof KINDS)[keyof typeof KINDS];

/** What lies open: a book at its contents, or one of its chapters. */
export interface BookPosition {
  bookId: BookId;
  chapterIndex?: number;
  /** The paragraph that the reader came for; -1 for the whole chapter. */
  paragraphIndex?: number;
  /** What was searched for in it. */
  found?: FoundWords;
}

/** The place of words in a paragraph, counted in characters: in both scripts it has as many. */
export interface FoundWords {
  from: number;
  to: number;
  /** How far down the paragraph they stand, from 0 to 1. */
  depth: number;
}

/** A place where a search found its words. */
export interface ClassicsHit extends Required<BookPosition> {
  bookTitle: string;
  chapterTitle: string;
  /** `hant` where the original alone has the words. */
  matchedIn: 'hans' | 'hant';
  /** The snippet is as its source writes it. */
  isOriginal: boolean;
  snippet: string;
  /** Where the words stand in the snippet. */
  matchStart: number;
  matchLength: number;
}

interface BookSearch {
  /** The most hits, 50 where it isn't given. */
  limit?: number;
  /** The only book to search. */
  bookId?: BookId;
  wantsOriginal?: boolean;
}

const KINDS = { h: 'heading', v: 'verse', n: 'note', t: 'text' } as const;

const KANRIPO =
  'Kanseki Repository（漢籍リポジトリ），CC BY-SA 4.0，有改动：转为简体，重新分段，17 处没有编码的字写作 □';

const BOOKS = {
  ditiansui: {
    title: '滴天髓',
    author: '相传京图撰，刘基注',
    intro: '论命的口诀，话少而意深。书里说的是看命的次序：先看气势，再看扶抑，最后才论吉凶。',
    edition: '原文歌诀，由岚书录入',
    license: '公有领域',
    hasOriginal: true,
    missing: ['各篇的注解没有收，六亲论缺女命、小儿两首，岁运论缺后四句'],
    read: () => ditiansui,
  },
  sanmingtonghui: {
    title: '三命通会',
    author: '万民英',
    intro: '明代集各家命书而成，十二卷。从干支、神煞讲到格局，第八、九卷按日柱和时辰逐条列出。',
    edition: '四库全书本，原文没有标点',
    license: KANRIPO,
    source: 'https://github.com/kanripo/KR3g0042',
    hasOriginal: true,
    missing: [],
    read: sanmingtonghui,
  },
  yuanhaiziping: {
    title: '渊海子平',
    author: '徐升编',
    intro: '宋代以来论八字的基本书，讲十神、格局和歌赋。',
    edition: '自备的文本',
    license: '古籍；文本来源自备',
    hasOriginal: false,
    missing: [],
    read: yuanhaiziping,
  },
} as const satisfies Record<string, StoredBook>;

interface StoredBook extends Omit<ClassicsBook, 'id' | 'chapters' | 'missing'> {
  missing: readonly string[];
  read: () => readonly ChapterText[] | null;
}

interface Paragraphs {
  paragraphs: readonly string[];
  /** All paragraphs in one text, because searching each by itself takes much longer. */
  whole: string;
}

type ReadChapter = ChapterText & Paragraphs;

const NOT_IMPORTED = '正文还没有导入这个版本';
const BEFORE = 14;
const AFTER = 26;
/** So much of a pasted page is searched for: longer patterns take long, and the longest are refused. */
const MOST_LETTERS = 100;

const IDS = Object.keys(BOOKS) as BookId[];
const texts = new Map<BookId, readonly ReadChapter[]>();

/** The Traditional texts of the sources. `chapter` can return them once they are loaded. */
export const originals = lateModule(async () => {
  // The titles are converted, which needs the dictionary.
  const [file] = await Promise.all([import('./texts/originals'), prepareScript()]);
  return Object.fromEntries(
    Object.entries(file.originals).map(([id, chapters]) => [id, chapters?.map(joined)]),
  );
});

export function listBooks(): ClassicsBook[] {
  return IDS.map((id) => {
    const { read, missing, ...book } = BOOKS[id];
    const chapters = chaptersOf(id);
    return {
      ...book,
      id,
      missing: [...missing, ...(chapters.length === 0 ? [NOT_IMPORTED] : [])],
      chapters: chapters.map(({ title, whole, chars }) => ({
        title,
        chars: chars ?? whole.length - (whole.match(/\s/g)?.length ?? 0),
      })),
    };
  });
}

/** Null where there is no such chapter. */
export function chapter(
  bookId: BookId,
  index: number,
  wantsOriginal = false,
): ClassicsChapter | null {
  const found = chaptersOf(bookId)[index];
  if (!found) return null;
  const original = wantsOriginal ? originalOf(bookId, index) : undefined;
  return {
    title: found.title,
    isOriginal: original !== undefined,
    paragraphs: (original ?? found).paragraphs.map((text, at) => ({
      kind: KINDS[found.kinds[at] as keyof typeof KINDS],
      text,
    })),
  };
}

/**
 * Finds words in either script, in all books or in one; each paragraph once, in the order of the books. The
 * old forms of an original are found once it is loaded, and may be shown. Where no text has the words as they
 * were typed, they are also found with punctuation between them.
 */
export function searchBooks(query: string, search: BookSearch = {}): ClassicsHit[] {
  if (!query.trim()) return [];
  const hits = hitsOf(patternOf(query, '\\s*'), search);
  return hits.length > 0 ? hits : hitsOf(patternOf(query, '[\\s\\p{P}]*'), search);
}

function hitsOf(
  pattern: RegExp,
  { limit = 0, bookId: within, wantsOriginal = false }: BookSearch,
): ClassicsHit[] {
  const hits: ClassicsHit[] = [];
  const most = limit < 1 ? 50 : limit;
  for (const bookId of within ? [within] : IDS) {
    for (const [chapterIndex, { title, paragraphs, whole }] of chaptersOf(bookId).entries()) {
      const original = originalOf(bookId, chapterIndex);
      if (![title, whole, original?.whole ?? ''].some((text) => pattern.test(text))) continue;
      for (const [at, text] of [title, ...paragraphs].entries()) {
        const written = original?.paragraphs[at - 1];
        const inHans = placeOf(text, pattern);
        const found = inHans ?? placeOf(written ?? '', pattern);
        if (!found) continue;
        const source = wantsOriginal ? written : undefined;
        hits.push({
          ...{ bookId, bookTitle: BOOKS[bookId].title, chapterIndex, chapterTitle: title },
          ...{ paragraphIndex: at - 1, found, matchedIn: inHans ? 'hans' : 'hant' },
          isOriginal: source !== undefined,
          ...snippetOf(source ?? text, found),
        });
        if (hits.length === most) return hits;
      }
    }
  }
  return hits;
}

/** None for a book that isn't known. */
function chaptersOf(id: BookId): readonly ReadChapter[] {
  if (!IDS.includes(id)) return [];
  const known =
    texts.get(id) ??
    (BOOKS[id].read() ?? []).map((text) => ({ ...text, ...joined(text.paragraphs) }));
  texts.set(id, known);
  return known;
}

const joined = (paragraphs: readonly string[]): Paragraphs => ({
  paragraphs,
  whole: paragraphs.join('\n'),
});

const originalOf = (id: BookId, index: number) => originals.loaded()?.[id]?.[index];

/**
 * Simplified texts keep some characters that are simplified elsewhere: 乾坤, but 干燥 for 乾燥. Blanks and the
 * ends of lines make no difference, because an input field loses them.
 */
function patternOf(query: string, between: string): RegExp {
  const letters = Array.from(query.replace(/\s/g, '')).slice(0, MOST_LETTERS);
  const inSimplified = Array.from(searchable(letters.join('')));
  const forms = letters.map((typed, at) => {
    const simplified = inSimplified[at];
    return simplified === typed
      ? typed.replace(/[\\^$.*+?()[\]{}|]/, '\\$&')
      : `[${typed}${simplified}]`;
  });
  return new RegExp(forms.join(between), 'u');
}

function placeOf(text: string, pattern: RegExp): FoundWords | null {
  const match = pattern.exec(text);
  if (!match) return null;
  const from = [...text.slice(0, match.index)].length;
  return { from, to: from + [...match[0]].length, depth: match.index / text.length };
}

function snippetOf(text: string, { from, to }: FoundWords) {
  const letters = [...text.replaceAll('\n', ' ')];
  const start = Math.max(0, from - BEFORE);
  const before = (start > 0 ? '…' : '') + letters.slice(start, from).join('');
  const match = letters.slice(from, to).join('');
  const after = letters.slice(to, to + AFTER).join('') + (to + AFTER < letters.length ? '…' : '');
  return {
    snippet: before + match + after,
    matchStart: before.length,
    matchLength: match.length,
  };
}
