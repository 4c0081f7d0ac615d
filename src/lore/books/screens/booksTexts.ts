/*
 * Holds the words of the books' screens in Chinese and in English. Entries that depend on a number
 * or a book are functions, which lets each language build its sentence in its own way. The
 * description of a book takes two paths: Chinese uses the fields of the book itself, and English
 * looks them up by the book's id in a table at the end.
 */
import { counted } from '@/base/language/counted';
import type { BookId, ClassicsBook } from '../library';

/** What is told of a book beside its title. */
type About = Pick<ClassicsBook, 'author' | 'intro' | 'edition' | 'license' | 'missing'>;

/**
 * Both languages need the same keys and parameters, because a screen calls an entry without
 * knowing which language it got.
 */
export const TEXTS = {
  zh: {
    search: '检索原文',
    // The number three is written into the words, so they are used only from three books on; with
    // fewer, the text names no number.
    placeholder: (books: number) =>
      books > 2 ? '在三本书里检索，如「伤官」「财多身弱」' : '检索原文，如「伤官」',
    hits: (count: number) => (count > 0 ? `找到 ${count} 处` : '没有找到'),
    // Gets the number of hits that are listed, not of those that exist: the search stops early, so
    // the full count isn't known.
    moreHits: (shown: number) => `不止 ${shown} 处，先列前 ${shown} 处`,
    closeHits: '结束检索',
    noPunctuation: '《三命通会》四库本没有标点，检索时别带标点。',
    chapters: (count: number) => `${count} 篇`,
    // Counts in units of ten thousand with one decimal: 123,456 is rounded to 123 thousands and
    // becomes 12.3. toFixed keeps the zero, so 120,000 reads 12.0.
    size: (characters: number) => `${(Math.round(characters / 1000) / 10).toFixed(1)} 万字`,
    backToBooks: '书目',
    backToContents: '目录',
    previous: '上一篇',
    next: '下一篇',
    glyphs: '字形',
    simplified: '简体',
    original: '原字形',
    edition: '版本',
    license: '许可',
    missing: '缺漏',
    gaps: (missing: readonly string[]) => missing.join('；'),
    fact: (name: string, value: string) => `${name}：${value}`,
    // A book already has all the fields of About, so it is handed on as it is.
    about: (book: ClassicsBook): About => book,
    // Takes what `about` returned and not the book, so that the edition and the license are in the
    // same language as the words around them.
    source: ({ edition, license }: About) => `来源：${edition}。${license}`,
    openSource: '打开来源页 ›',
    note: '原文照录，不加释义；□、? 是原页就有的缺字占位，不补。',
  },
  en: {
    search: 'Search the texts',
    placeholder: (books: number) =>
      books > 2 ? 'Search all three books in Chinese' : 'Search in Chinese: 伤官',
    // Zero and one have a wording of their own; only from two on does the plural with the number
    // fit.
    hits: (count: number) => {
      if (count === 0) return 'No matches';
      return count === 1 ? '1 match' : `${count} matches`;
    },
    moreHits: (shown: number) => `The first ${shown} matches`,
    closeHits: 'End search',
    noPunctuation: 'The Siku edition of Sanming Tonghui has no punctuation.',
    chapters: (count: number) => counted(count, 'chapter'),
    // Rounds to thousands and writes the last three zeros as text: 41,600 becomes "42,000
    // characters".
    size: (characters: number) => `${Math.round(characters / 1000)},000 characters`,
    backToBooks: 'Books',
    backToContents: 'Contents',
    previous: 'Previous',
    next: 'Next',
    glyphs: 'Characters',
    simplified: 'Simplified',
    original: 'Original',
    edition: 'Edition',
    license: 'License',
    missing: 'Gaps',
    gaps: (missing: readonly string[]) => missing.join('; '),
    fact: (name: string, value: string) => `${name}: ${value}`,
    // A book without chapters has no text here. Its usual gaps are then replaced by one sentence
    // that says so; the spread makes a new object, so the table stays unchanged.
    about: ({ id, chapters }: ClassicsBook): About =>
      chapters.length > 0
        ? ENGLISH[id]
        : { ...ENGLISH[id], missing: ['Its text isn’t part of this version.'] },
    source: ({ edition, license }: About) => `Source: ${edition}. ${license}`,
    openSource: 'Open source page ›',
    note: 'The texts are in Chinese and stand as they are in the source; □ and ? are its gaps.',
  },
};

/**
 * Stands below TEXTS, which is fine because `about` reads it only when it is called, after the
 * module has run. The type asks for an entry for each BookId, so a new book doesn't compile
 * without its English description.
 */
const ENGLISH: Readonly<Record<BookId, About>> = {
  ditiansui: {
    author: 'said to be by Jing Tu, with notes by Liu Ji',
    intro:
      'Verses on how to read a birth chart, short and deep. They teach in which order to look: first at the flow of the whole, then at what needs support, and last at good and bad luck.',
    edition: 'The verses of the original, typed by Lanshu',
    license: 'Public domain',
    missing: [
      'The notes on each chapter, the verses on women and children in 六亲论, and the last four lines of 岁运论',
    ],
  },
  sanmingtonghui: {
    author: 'Wan Minying',
    intro:
      'Twelve volumes of the Ming dynasty, drawn from the books before them. They go from stems, branches and spirits to the patterns of charts; volumes 8 and 9 take each day pillar with its hours.',
    edition: 'Siku Quanshu copy, without punctuation',
    license:
      'Kanseki Repository, CC BY-SA 4.0, changed: put into Simplified characters and new paragraphs; 17 characters that have no code are written □',
    missing: [],
  },
  yuanhaiziping: {
    author: 'compiled by Xu Sheng',
    intro:
      'The basic book on the four pillars since the Song dynasty: the ten gods, patterns and verses.',
    edition: 'A text of your own',
    license: 'Old book; the text is your own copy',
    missing: [],
  },
};
