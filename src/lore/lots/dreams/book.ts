import book from './book.json';

/** One line of the book: a short sentence that names what was dreamt and what it portends. */
export interface DreamEntry {
  /** From 1, in the order of the book. */
  id: number;
  category: string;
  categorySimplified: string;
  /** What was dreamt, or the whole line where that can't be told from what it portends. */
  key: string;
  keySimplified: string;
  text: string;
  simplified: string;
  /** What the line says, in words of today. */
  plain: string;
}

interface DreamCategory {
  name: string;
  simplified: string;
  count: number;
}

interface DreamBookData {
  /** The poem that opens the book. */
  preface: { text: string[]; simplified: string[] };
  categories: DreamCategory[];
  entries: DreamEntry[];
  /** How many lines of a chapter are left out, since their wording isn't certain or would do harm. */
  gaps: { category: string; missingLines: number }[];
}

/** The book of dreams that goes by the name of the Duke of Zhou; scripts/data/dreamBook.mts makes it. */
export const dreamBook: DreamBookData = book;

const HARM =
  /(?:父|母|妻|妾|夫妻|[儿长]子|主子|子孙|家[内主]).{0,2}[凶亡病忧]到?$|没父母$|(?:丧事|重丧|孝服)至?$|死[亡伤]?$|^病.*凶事?$|难产$|产凶$|灾难?$/;

/** Whether a line threatens the family or the sick, so that nobody should read it before its plain words. */
export function threatens({ simplified }: DreamEntry): boolean {
  return HARM.test(simplified);
}
