/*
 * Describes the library of old books to the app: its name, its tile, the place it can be opened
 * at, where each part may be left out, and how its screen is loaded.
 */
import { fields, isCount, isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';
import type { FoundWords } from '../library';

export const books = tool({
  key: 'books',
  title: { zh: '古籍书房', en: 'Classics library' },
  tile: {
    group: 'casting',
    icon: 'library-outline',
    text: {
      zh: '《滴天髓》等古代命书的原文，离线阅读与检索',
      en: 'Old books on birth charts in their own words, offline, searchable',
    },
  },
  at: {
    bookId: maybe(isText),
    chapterIndex: maybe(isCount),
    // -1 stands for the whole chapter.
    paragraphIndex: maybe(Number.isInteger),
    found: maybe(fields<FoundWords>({ from: isCount, to: isCount, depth: Number.isFinite })),
  },
  // Imported only when called, and through the module that the links of a chart use too, so both
  // share one load of the texts.
  load: () => import('./withBooks').then((file) => file.BooksScreen),
});
