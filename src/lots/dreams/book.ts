import book from './book.json';

/** One line of the book: a short sentence that names what was dreamt and what it portends. */
export interface DreamEntry {
  /** From 1, in the order of the book. */
  id: number;
  category: string;
  categorySimplified: string;
  /** What was dreamt, or the whole line where the two can't be told apart. */
  key: string;
  keySimplified: string;
  text: string;
  simplified: string;
}

export interface DreamCategory {
  name: string;
  simplified: string;
  count: number;
}

/** Where the text comes from; null where there is nothing to name. */
export interface DreamBookSource {
  title: string;
  page: string;
  url: string | null;
  permalink: string | null;
  revid: number | null;
  revisionTimestamp: string | null;
  license: string;
  fetchedAt: string | null;
  simplifiedBy: string;
  keyRule: string;
  editions: string;
}

export interface DreamBookData {
  source: DreamBookSource;
  /** The poem that opens the book. */
  preface: { text: string[]; simplified: string[] };
  categories: DreamCategory[];
  entries: DreamEntry[];
  /** How many lines of a chapter are left out, since their wording isn't certain or would do harm. */
  gaps: { category: string; missingLines: number }[];
}

/** The book of dreams that goes by the name of the Duke of Zhou; scripts/data/dreamBook.mts makes it. */
export const dreamBook: DreamBookData = {
  source: {
    title: '《周公解夢》',
    page: '周公解夢',
    url: null,
    permalink: null,
    revid: null,
    revisionTimestamp: null,
    license: '公有领域',
    fetchedAt: null,
    simplifiedBy: 'OpenCC 字典',
    keyRule: '「主」字后至少两字时，取「主」之前为意象 key；否则 key 为整句',
    editions: '条文由岚书录入，改正了明显的误字；没有把握或不宜照录的从缺',
  },
  ...book,
};
