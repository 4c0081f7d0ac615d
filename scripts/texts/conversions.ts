import { simplifier } from '../data/openCC';
import { type Chapter, readSanming, readYuanhai } from './books';
import type { Repository } from './download';
import { CANON_SETS, readLots } from './lots';
import { OLD_FORMS } from './variants';

/** What the app reads, by the name of its file. */
export type Converted = Readonly<Record<string, unknown>>;

interface Conversion {
  /** The name of the set or the book. */
  name: string;
  repository: Repository;
  convert: (files: readonly string[]) => Converted;
}

export const simplify = simplifier(OLD_FORMS, ['TSCharacters.txt', 'TSPhrases.txt']);

export const CONVERSIONS: readonly Conversion[] = [
  ...CANON_SETS.map((set) => ({
    name: set.id,
    repository: set.repository,
    convert: (files: readonly string[]) => ({
      [set.id]: readLots(set, files).map(({ poem, sections }) => {
        const text = { poem, sections };
        return { text, simplified: simplified(text) };
      }),
    }),
  })),
  {
    name: 'sanmingtonghui',
    repository: 'KR3g0042',
    convert: (files) => inBothScripts('sanmingtonghui', files.map(readSanming)),
  },
];

/** The one book without a known source; its file still has some Traditional characters. */
export const convertYuanhai = (file: string): Converted => ({
  yuanhaiziping: readYuanhai(file).map(packed).map(simplified).map(counted),
});

/** The second file is loaded for those who read Traditional, paragraph by paragraph as in the first. */
function inBothScripts(name: string, chapters: readonly Chapter[]): Converted {
  return {
    [name]: chapters.map(packed).map(simplified).map(counted),
    [`${name}-trad`]: chapters.map((chapter) => packed(chapter).paragraphs),
  };
}

/** One letter for the kind of each paragraph. */
const packed = ({ title, paragraphs }: Chapter) => ({
  title,
  kinds: paragraphs.map(({ kind }) => kind).join(''),
  paragraphs: paragraphs.map(({ text }) => text),
});

/** Its length, without blanks: the list of books shows it, and would take long to count. */
const counted = (chapter: ReturnType<typeof packed>) => ({
  ...chapter,
  chars: chapter.paragraphs.join('').replace(/\s/g, '').length,
});

const simplified = <Text>(text: Text): Text => JSON.parse(simplify(JSON.stringify(text)));
