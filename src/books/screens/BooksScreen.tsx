import { useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { Page } from '@/core/screen';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { useResponsive } from '@/ui/theme/responsive';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import type { BookPosition } from '../bookPosition';
import { listBooks } from '../library';
import { BookList } from './BookList';
import { BookView } from './BookView';
import { TEXTS } from './booksTexts';
import { Hits } from './Hits';

interface BooksScreenProps extends ScreenProps {
  /** Opened at a passage, else at the list of the books. */
  page: Page<Partial<BookPosition>>;
}

/** The reader of the old books: their list, their chapters, and a search through all of them. */
export function BooksScreen({ lang, palette, page }: BooksScreenProps) {
  const t = TEXTS[lang];
  const { c, styles } = useTheme();
  const { height } = useResponsive();
  const [books] = useState(listBooks);
  const [open, setOpen] = useState<Partial<BookPosition>>(page.at);
  const [typed, setTyped] = useState('');
  const [query, setQuery] = useState('');
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const passage = useRef<View>(null);
  const shown = useRef<Partial<BookPosition>>(null);
  const book = books.find(({ id, chapters }) => id === open.bookId && chapters.length > 0);
  const turnTo = (next: Partial<BookPosition>) => {
    setOpen({ ...next });
    setQuery('');
  };
  useLayoutEffect(() => {
    // Only once: this runs again whenever a screen that lay over this one is left.
    if (shown.current === open) return;
    shown.current = open;
    const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: false });
    if (!passage.current || !content.current) return scrollTo(0);
    passage.current.measureLayout(content.current, (_left, top, _width, length) => {
      const words = top + length * (open.found?.depth ?? 0);
      // As much as half a window fits over them: the chapter's title, or the beginning of the passage.
      const first = [0, top].find((place) => words - place < height / 2) ?? words;
      scrollTo(Math.max(0, first - ABOVE_PASSAGE));
    });
  }, [open, height]);
  const shared = { lang, palette };
  return (
    <ScreenScroll ref={scroll} wide testID="screen-books">
      <View ref={content}>
        <TextInput
          style={[styles.input, styles.field]}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={() => setQuery(typed.trim())}
          placeholder={t.placeholder(books.filter(({ chapters }) => chapters.length > 0).length)}
          placeholderTextColor={c.muted}
          accessibilityLabel={t.search}
          returnKeyType="search"
          autoCorrect={false}
          testID="books-search"
        />
        {query ? (
          <Hits {...shared} query={query} onOpen={turnTo} onClose={() => setQuery('')} />
        ) : book ? (
          <BookView
            {...shared}
            key={book.id}
            book={book}
            open={open}
            onOpen={turnTo}
            passage={passage}
          />
        ) : (
          <BookList {...shared} books={books} onOpen={turnTo} />
        )}
        <Text style={styles.footnote}>{t.note}</Text>
      </View>
    </ScreenScroll>
  );
}

/** A passage stands below the lines that lead to it. */
const ABOVE_PASSAGE = 72;
