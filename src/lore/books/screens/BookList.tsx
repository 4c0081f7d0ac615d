import { View } from 'react-native';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { BookPosition, ClassicsBook } from '../library';
import { TEXTS } from './booksTexts';

interface BookListProps {
  books: readonly ClassicsBook[];
  onOpen: (book: BookPosition) => void;
}

export function BookList({ books, onOpen }: BookListProps) {
  const { styles } = useTheme();
  const { pressed: whilePressed } = useStyles(listStyles);
  return (
    <View style={styles.cards}>
      {books.map((book) =>
        book.chapters.length > 0 ? (
          <Pressable
            key={book.id}
            style={({ pressed }) => [styles.card, pressed && whilePressed]}
            onPress={() => onOpen({ bookId: book.id })}
            testID={`book-${book.id}`}
          >
            <Card book={book} />
          </Pressable>
        ) : (
          <View key={book.id} style={styles.card}>
            <Card book={book} />
          </View>
        ),
      )}
    </View>
  );
}

function Card({ book }: { book: ClassicsBook }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(listStyles);
  const { title, author, intro, chapters, missing } = book;
  const characters = chapters.reduce((sum, { chars }) => sum + chars, 0);
  const size = [t.chapters(chapters.length), t.size(characters)];
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.facts}>{[author, ...(characters > 0 ? size : [])].join(' · ')}</Text>
      <Text style={shared.paragraph}>{intro}</Text>
      {characters === 0 && <Text style={styles.missing}>{missing.join('；')}</Text>}
    </>
  );
}

const listStyles = sheetOf((c) => ({
  pressed: { backgroundColor: c.cardAlt },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '900', color: c.ink },
  facts: { marginTop: 2, marginBottom: 8, fontSize: 13, lineHeight: 20, color: c.muted },
  missing: { marginTop: 8, fontSize: 13, lineHeight: 20, color: c.gold },
}));
