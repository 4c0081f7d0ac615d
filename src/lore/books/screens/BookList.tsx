/*
 * Shows the books as a column of cards, each with its title, author, size and introduction.
 * BookList decides which cards can be pressed and reports the chosen book through onOpen; Card
 * works out from the chapters whether there is text to read, and shows what is missing if there
 * isn't.
 */
import { View } from 'react-native';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { BookPosition, ClassicsBook } from '../library';
import { TEXTS } from './booksTexts';

interface BookListProps {
  books: readonly ClassicsBook[];
  /**
   * Called with the book's id and no chapter, so the book view decides whether to begin with the
   * contents or a chapter.
   */
  onOpen: (book: BookPosition) => void;
}

export function BookList({ books, onOpen }: BookListProps) {
  const { styles: shared } = useTheme();
  return (
    <View style={shared.cards}>
      {books.map((book) => (
        <TintedPressable
          key={book.id}
          style={shared.card}
          onPress={book.chapters.length > 0 ? () => onOpen({ bookId: book.id }) : undefined}
          testID={`book-${book.id}`}
        >
          <Card book={book} />
        </TintedPressable>
      ))}
    </View>
  );
}

function Card({ book }: { book: ClassicsBook }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(listStyles);
  const { title, chapters } = book;
  const { author, intro, missing } = t.about(book);
  // Comes to 0 for a book without chapters as well. That greys the title, leaves the size out of
  // the facts and adds the line about the gaps.
  const characters = chapters.reduce((sum, { chars }) => sum + chars, 0);
  const size = [t.chapters(chapters.length), t.size(characters)];
  return (
    <>
      <Text style={[styles.title, characters === 0 && styles.closed]}>{title}</Text>
      <Text style={styles.facts}>{[author, ...(characters > 0 ? size : [])].join(' · ')}</Text>
      <Text style={shared.paragraph}>{intro}</Text>
      {characters === 0 && <Text style={styles.missing}>{t.gaps(missing)}</Text>}
    </>
  );
}

const listStyles = sheetOf((c) => ({
  title: { fontSize: 20, lineHeight: 28, fontWeight: '900', color: c.ink },
  closed: { color: c.muted },
  facts: { marginTop: 2, marginBottom: 8, fontSize: 13, lineHeight: 20, color: c.muted },
  missing: { marginTop: 8, fontSize: 13, lineHeight: 20, color: c.gold },
}));
