/*
 * Offers the book's chapters as chips under a heading. The script of a chip follows `original`,
 * but a tap hands on the Traditional name either way, so the caller needn't know which script is
 * on screen.
 */
import { View } from 'react-native';
import { dreamBook } from '@/lots/dreams/book';
import { Chip } from '@/ui/Chip';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import type { DreamLinesProps } from './DreamLines';
import { TEXTS } from './dreamTexts';

/**
 * The lines are left out, since the chips are made from the book itself.
 */
interface ChapterChipsProps extends Omit<DreamLinesProps, 'lines'> {
  /** Given the chapter's Traditional name. */
  onPick: (name: string) => void;
}

export function ChapterChips({ lang, original, onPick }: ChapterChipsProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  return (
    <View>
      <Text style={styles.label} role="heading">
        {t.categories}
      </Text>
      <View style={styles.chipRow}>
        {dreamBook.categories.map(({ name, simplified, count }, index) => (
          <Chip
            key={name}
            title={t.chapter(original ? name : simplified, count)}
            onPress={() => onPick(name)}
            testID={`dream-chapter-${index + 1}`}
          />
        ))}
      </View>
    </View>
  );
}
