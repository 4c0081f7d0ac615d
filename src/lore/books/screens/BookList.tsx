import { View } from 'react-native';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { BookPosition } from '../bookPosition';
import type { ClassicsBook } from '../library';
import { TEXTS } from './booksTexts';

interface BookListProps extends ScreenProps {
  books: readonly ClassicsBook[];
  onOpen: (book: BookPosition) => void;
}

export function BookList({ lang, palette, books, onOpen }: BookListProps) {
  const { styles } = useTheme();
  const { pressed: whilePressed } = listStyles(palette);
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
            <Card lang={lang} palette={palette} book={book} />
          </Pressable>
        ) : (
          <View key={book.id} style={styles.card}>
            <Card lang={lang} palette={palette} book={book} />
          </View>
        ),
      )}
    </View>
  );
}

function Card({ lang, palette, book }: ScreenProps & { book: ClassicsBook }) {
  const t = TEXTS[lang];
  const { styles: shared } = useTheme();
  const styles = listStyles(palette);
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
