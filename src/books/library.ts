import { lateModule } from '@/ui/lateModule';
import { prepareScript } from '@/ui/text/script';
import { toHansChars } from '@/ui/text/simplified';

import ditiansui from './texts/ditiansui.json';
import { sanmingtonghui, yuanhaiziping } from './texts/imported';

/** The classical books, the only way to them. All is in Simplified characters, but for the originals. */

/** How the texts are stored: one letter for the kind of each paragraph. */
export interface ChapterText {
  title: string;
  kinds: string;
  paragraphs: string[];
}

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
  isOriginal?: boolean;
  paragraphs: { kind: ParagraphKind; text: string }[];
}

export type ParagraphKind = (typeof KINDS)[keyof typeof KINDS];

/** A place where a search found its words. */
export interface ClassicsHit {
  bookId: BookId;
  bookTitle: string;
  chapterIndex: number;
  chapterTitle: string;
  /** -1 for the title of the chapter. */
  paragraphIndex: number;
  snippet: string;
  /** Where the words stand in the snippet. */
  matchStart: number;
  matchLength: number;
}

const KINDS = { h: 'heading', v: 'verse', n: 'note', t: 'text' } as const;

const KANRIPO = 'Kanseki Repository（漢籍リポジトリ），CC BY-SA 4.0，有改动：转为简体，重新分段';

const BOOKS = {
  ditiansui: {
    title: '滴天髓',
    author: '相传京图撰，刘基注',
    intro: '论命的口诀，话少而意深。书里说的是看命的次序：先看气势，再看扶抑，最后才论吉凶。',
    edition: '原文歌诀，由岚书录入',
    license: '公有领域',
    hasOriginal: true,
    missing: ['各篇的注解没有收'],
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

const NOT_IMPORTED = '正文还没有导入这个版本';
const BEFORE = 14;
const AFTER = 26;

const IDS = Object.keys(BOOKS) as BookId[];
const texts = new Map<BookId, readonly ChapterText[]>();

/** What the sources write in Traditional characters: once it is loaded, `chapter` can give it. */
export const originals = lateModule(async () => {
  // The titles over them are converted.
  const [file] = await Promise.all([import('./texts/originals'), prepareScript()]);
  return file.originals;
});

export function listBooks(): ClassicsBook[] {
  return IDS.map((id) => {
    const { read, missing, ...book } = BOOKS[id];
    const chapters = chaptersOf(id);
    return {
      ...book,
      id,
      missing: [...missing, ...(chapters.length === 0 ? [NOT_IMPORTED] : [])],
      chapters: chapters.map(({ title, paragraphs }) => ({
        title,
        chars: paragraphs.reduce((sum, text) => sum + text.replace(/\s/g, '').length, 0),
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
  const original = wantsOriginal ? originals.loaded()?.[bookId]?.[index] : undefined;
  return {
    title: found.title,
    isOriginal: original !== undefined,
    paragraphs: (original ?? found.paragraphs).map((text, at) => ({
      kind: KINDS[found.kinds[at] as keyof typeof KINDS],
      text,
    })),
  };
}

/** Finds words as they stand, in either script; each paragraph once, in the order of the books. */
export function searchBooks(query: string, limit = 50): ClassicsHit[] {
  const wanted = toHansChars(query.trim());
  const hits: ClassicsHit[] = [];
  if (!wanted) return hits;
  for (const bookId of IDS) {
    for (const [chapterIndex, { title, paragraphs }] of chaptersOf(bookId).entries()) {
      for (const [at, text] of [title, ...paragraphs].entries()) {
        const start = text.indexOf(wanted);
        if (start < 0) continue;
        hits.push({
          ...{ bookId, bookTitle: BOOKS[bookId].title, chapterIndex, chapterTitle: title },
          paragraphIndex: at - 1,
          ...snippetOf(text, start, wanted.length),
        });
        if (hits.length === limit) return hits;
      }
    }
  }
  return hits;
}

function chaptersOf(id: BookId): readonly ChapterText[] {
  const known = texts.get(id) ?? BOOKS[id].read() ?? [];
  texts.set(id, known);
  return known;
}

function snippetOf(text: string, start: number, length: number) {
  const before = [...text.slice(0, start)].slice(-BEFORE).join('');
  const after = [...text.slice(start + length)].slice(0, AFTER).join('');
  const isCutBefore = before.length < start;
  const isCutAfter = start + length + after.length < text.length;
  const body = (before + text.slice(start, start + length) + after).replaceAll('\n', ' ');
  return {
    snippet: `${isCutBefore ? '…' : ''}${body}${isCutAfter ? '…' : ''}`,
    matchStart: before.length + (isCutBefore ? 1 : 0),
    matchLength: length,
  };
}
