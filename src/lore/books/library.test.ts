/*
 * Tests the book library through its public functions, with a small invented text for one book,
 * none for another, and the real text of the third. The expected numbers therefore depend partly
 * on the stored text of 滴天髓 and change if that is edited. Order matters: the library keeps its
 * loaded originals for the whole module, so the test that loads them has to start without them,
 * and the later tests run with them present.
 */
import { expect, it, vi } from 'vitest';
import { type BookId, chapter, listBooks, originals, searchBooks } from './library';

vi.mock('./texts/imported', () => ({
  // `kinds` has one letter for each paragraph, here a verse and then plain text. The paragraphs
  // hold the awkward cases: a line break followed by a wide blank, a character that takes two
  // UTF-16 units, brackets inside a sentence, and 干 where a reader may type 乾.
  sanmingtonghui: () => [
    {
      title: '卷一',
      kinds: 'vt',
      paragraphs: ['乾坤定位\n　水火相济', '𤣥之又玄（一云）土干则裂'],
    },
  ],
  // Null stands for a text that isn't imported; the library then lists the book with no chapters
  // and adds a line to what is missing.
  yuanhaiziping: () => null,
}));

it('lists the books, and says what they lack', () => {
  const books = listBooks().map(({ id, missing, chapters }) => [
    id,
    missing.length,
    chapters.length,
  ]);
  expect(books).toEqual([
    ['ditiansui', 1, 42],
    ['sanmingtonghui', 0, 1],
    ['yuanhaiziping', 1, 0],
  ]);
  // The joined text is 24 UTF-16 units long, and taking off two line breaks and one wide blank
  // leaves 21. The first character of the second paragraph counts as two.
  expect(listBooks()[1]?.chapters).toEqual([{ title: '卷一', chars: 21 }]);
});

it('opens a chapter with its headings and verses', () => {
  const { title, paragraphs } = chapter('ditiansui', 1) ?? {};
  expect([title, paragraphs?.[0], paragraphs?.[1]?.kind]).toEqual([
    '天干论',
    { kind: 'heading', text: '甲木' },
    'verse',
  ]);
  // One index past the end, one below zero, and a book that isn't known: each has to give null
  // instead of throwing. The cast is needed because the last id isn't a `BookId`.
  const places = [
    ['ditiansui', 42],
    ['ditiansui', -1],
    ['lunyu', 0],
  ] as [BookId, number][];
  expect(places.map((place) => chapter(...place))).toEqual([null, null, null]);
});

it('gives a chapter as its source writes it, once that is loaded', async () => {
  // Asks for the original each time, so the same call shows the fallback to Simplified before
  // loading and the Traditional text after it.
  const firstWords = () => chapter('ditiansui', 0, true)?.paragraphs[0]?.text.slice(0, 7);
  expect(firstWords()).toBe('欲识三元万法宗');
  expect(searchBooks('無反覆')).toEqual([]);
  await originals.load();
  expect(firstWords()).toBe('欲識三元萬法宗');
  // The words are found in the original alone, but the snippet comes from the Simplified text,
  // because the search didn't ask for originals. The place found in one can be used in the other
  // since both have the same number of characters.
  expect(searchBooks('無反覆')).toMatchObject([
    { matchedIn: 'hant', snippet: expect.stringContaining('无反复') },
  ]);
  // Loading alone changes nothing for callers who don't ask for the original.
  expect(chapter('ditiansui', 0)?.isOriginal).toBe(false);
});

// The second query also has a plain blank in front and a wide one behind; both are dropped before
// the pattern is built.
it.each(['关内有织女', ' 關內有織女　'])('finds “%s” in either script', (query) => {
  expect(searchBooks(query)).toMatchObject([
    {
      chapterTitle: '通隔论',
      paragraphIndex: 0,
      matchedIn: 'hans',
      snippet: '关内有织女，关外有牛郎。此关若通也，相邀入洞房。',
      matchStart: 0,
      matchLength: 5,
    },
  ]);
});

// Each row gives the query, the matched part of each snippet, and the place in the last hit. That
// place counts characters, whereas `matchStart` counts UTF-16 units so that `slice` works: 土干
// stands at 8 to 10, but its snippet match starts at 9. The last row succeeds only in the second
// pass, which lets punctuation stand between the letters.
it.each([
  ['乾坤', ['乾坤'], [0, 2]],
  ['土乾', ['土干', '土干'], [8, 10]],
  ['（一', ['（一'], [4, 6]],
  ['定位水火', ['定位 　水火'], [2, 8]],
  ['又玄一云土干', ['又玄（一云）土干'], [2, 10]],
])('finds “%s”, and tells where it stands', (query, matches, [from, to]) => {
  const hits = searchBooks(query);
  expect(
    hits.map(({ snippet, matchStart, matchLength }) =>
      snippet.slice(matchStart, matchStart + matchLength),
    ),
  ).toEqual(matches);
  expect(hits.at(-1)?.found).toMatchObject({ from, to });
});

it('shows what stands around a find, and stops when there is enough', () => {
  const [hit] = searchBooks('不可以不辨');
  // Exactly 14 characters are kept before the match, and the ellipsis shows that more was cut.
  // Only the full stop follows, well within the 26 allowed, so there is no ellipsis at the end.
  expect(hit?.snippet).toBe('…人元为用事之神，墓之穴方也，不可以不辨。');
  expect(hit?.snippet.slice(hit.matchStart, hit.matchStart + hit.matchLength)).toBe('不可以不辨');
  const indexes = searchBooks('论', { limit: 3 }).map(({ paragraphIndex }) => paragraphIndex);
  // -1 is a chapter's title, which is searched ahead of its paragraphs; the third hit reaches the
  // limit and ends the search.
  expect(indexes).toEqual([-1, -1, 19]);
  // A wide blank counts as an empty query. Without that early return the pattern would be empty
  // and match everything.
  expect(searchBooks('　')).toEqual([]);
  // The query is cut to its first 100 letters, so the pattern stays short enough to compile.
  expect(searchBooks('不'.repeat(10_000))).toEqual([]);
  // A limit below 1 means the default of 50, not zero hits.
  expect(searchBooks('，', { limit: 0 })).toHaveLength(50);
});

it('searches one book alone when asked to', () => {
  // A `Set` keeps the order of insertion, so this also checks that hits come in the order of the
  // books.
  const booksWith = (bookId?: BookId) => [
    ...new Set(searchBooks('干', { bookId }).map((hit) => hit.bookId)),
  ];
  expect(booksWith()).toEqual(['ditiansui', 'sanmingtonghui']);
  expect(booksWith('sanmingtonghui')).toEqual(['sanmingtonghui']);
  // An unknown id yields no chapters, so the search ends empty before it would look up the book's
  // title.
  expect(booksWith('lunyu' as BookId)).toEqual([]);
});
