/*
 * Shows the facts about a book and a chip for each of its chapters. It keeps no state: the open
 * chapter comes in as `chosen`, and a press hands the chip's index, counted from 0, to onPick.
 * While `chosen` is undefined, no chip is selected.
 */
import { View } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { ClassicsBook } from '../library';
import { TEXTS } from './booksTexts';

interface ContentsProps {
  book: ClassicsBook;
  /** The chapter that lies open beside them. */
  chosen: number | undefined;
  onPick: (chapterIndex: number) => void;
  onBack: () => void;
}

/** What a book is, and its chapters. */
export function Contents({ book, chosen, onPick, onBack }: ContentsProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(contentsStyles);
  const { title, chapters } = book;
  // Taken from the texts and not from the book, because they depend on the language: Chinese hands
  // back the book's own fields, English has a table of its own.
  const { edition, license, missing } = t.about(book);
  // Pairs of a name and a value; the name is also the React key, so it may stand here only once.
  // The row for gaps is left out when nothing is missing, as it would have a name without a value.
  // Several gaps are joined into one row.
  const facts = [
    [t.edition, edition],
    [t.license, license],
    ...(missing.length > 0 ? [[t.missing, t.gaps(missing)] as const] : []),
  ] as const;
  return (
    <View style={styles.contents}>
      <Button
        title={t.backToBooks}
        kind="quiet"
        icon="chevron-back"
        onPress={onBack}
        style={styles.back}
        testID="books-back"
      />
      <Text style={styles.title} role="heading" level={1}>
        {title}
      </Text>
      <View>
        {facts.map(([name, value]) => (
          <Text key={name} style={styles.fact}>
            {t.fact(name, value)}
          </Text>
        ))}
      </View>
      <View style={styles.chapters}>
        {chapters.map((chapter, index) => (
          <Chip
            key={chapter.title}
            title={chapter.title}
            selected={index === chosen}
            onPress={() => onPick(index)}
            testID={`books-chapter-${index}`}
          />
        ))}
      </View>
    </View>
  );
}

const contentsStyles = sheetOf((c) => ({
  contents: { gap: 12 },
  back: { alignSelf: 'flex-start' },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '900', color: c.ink },
  fact: { fontSize: 13, lineHeight: 21, color: c.muted },
  chapters: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
}));
