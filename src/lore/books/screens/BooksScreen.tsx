import { useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { Page } from '@/core/screen';
import { Button } from '@/ui/controls/Button';
import { Kept } from '@/ui/page/Kept';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { type BookPosition, listBooks } from '../library';
import { BookList } from './BookList';
import { BookView } from './BookView';
import { TEXTS } from './booksTexts';
import { Hits } from './Hits';

interface BooksScreenProps {
  /** Opened at a passage, else at the list of the books. */
  page: Page<Partial<BookPosition>>;
}

/** The reader of the old books: their list, their chapters, and a search through all of them. */
export function BooksScreen({ page }: BooksScreenProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(screenStyles);
  const { height, wide } = useResponsive();
  const [books] = useState(listBooks);
  const [open, setOpen] = useState<Partial<BookPosition>>(page.at);
  const [typed, setTyped] = useState('');
  // What is typed stands there at once, its answer a picture later.
  const query = useDeferred(typed.trim());
  const [isSearching, setSearching] = useState(false);
  const showsHits = isSearching && !!query;
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const passage = useRef<View>(null);
  const shown = useRef<Partial<BookPosition>>(null);
  const book = books.find(({ id, chapters }) => id === open.bookId && chapters.length > 0);
  const isReading = !wide && !showsHits && book && open.chapterIndex !== undefined;
  const turnTo = (next: Partial<BookPosition>) => {
    setOpen({ ...next });
    setSearching(false);
  };
  useLayoutEffect(() => {
    // Scrolls only once, although this runs again whenever the user comes back from a screen over this one.
    if (shown.current === open) return;
    shown.current = open;
    const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: false });
    if (!passage.current || !content.current) return scrollTo(0);
    passage.current.measureLayout(content.current, (_left, top, _width, length) => {
      const words = top + length * (open.found?.depth ?? 0);
      // The words stay in the upper half of the window, below the chapter's title or the passage's
      // beginning if that fits.
      const first = [0, top].find((place) => words - place < height / 2) ?? words;
      scrollTo(Math.max(0, first - ABOVE_PASSAGE));
    });
  }, [open, height]);
  const note = <Text style={shared.footnote}>{t.note}</Text>;
  return (
    <View style={styles.screen} testID="screen-books">
      <View style={[shared.content, wide && shared.contentWide, styles.bar]}>
        {isReading && (
          <Button
            title={t.backToContents}
            kind="quiet"
            icon="chevron-back"
            onPress={() => turnTo({ bookId: book.id })}
            testID="books-contents"
          />
        )}
        <TextInput
          style={[shared.input, styles.search]}
          value={typed}
          onChangeText={(text) => {
            setTyped(text);
            setSearching(text.trim() !== '');
          }}
          onSubmitEditing={() => setSearching(true)}
          placeholder={
            isReading
              ? t.search
              : t.placeholder(books.filter(({ chapters }) => chapters.length > 0).length)
          }
          placeholderTextColor={c.muted}
          accessibilityLabel={t.search}
          returnKeyType="search"
          autoCorrect={false}
          testID="books-search"
        />
      </View>
      {/* Both keep their place in the text, because a volume is a hundred screens long. */}
      <Kept shown={!showsHits}>
        <ScreenScroll ref={scroll} wide>
          <View ref={content}>
            {book ? (
              <BookView key={book.id} book={book} open={open} onOpen={turnTo} passage={passage} />
            ) : (
              <BookList books={books} onOpen={turnTo} />
            )}
            {note}
          </View>
        </ScreenScroll>
      </Kept>
      {!!query && (
        <Kept key={query} shown={showsHits}>
          <ScreenScroll wide>
            <Hits query={query} onOpen={turnTo} onClose={() => setSearching(false)} />
            {note}
          </ScreenScroll>
        </Kept>
      )}
    </View>
  );
}

/** A passage stands below the lines that lead to it. */
const ABOVE_PASSAGE = 72;

const screenStyles = sheetOf(() => ({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 18, paddingBottom: 8 },
  search: { flex: 1 },
}));
