/*
 * Lists the chapters of the dream book as chips under a heading. It keeps no state: the caller
 * says which chapter is chosen and hears of a press through `onPick`. A chapter is known by its
 * Traditional name throughout, whichever script its chip shows.
 */
import { View } from 'react-native';
import { dreamBook } from '@/lore/lots/dreams/book';
import { Chip } from '@/ui/controls/Chip';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import type { BookProps } from './DreamLines';
import { TEXTS } from './dreamTexts';

interface ChapterChipsProps extends BookProps {
  /** The Traditional name of the chapter that lies open beside them. */
  chosen: string | undefined;
  /**
   * Gets the Traditional name even when the chip reads in Simplified, since `ChapterLines` looks
   * the chapter up by it.
   */
  onPick: (name: string) => void;
}

export function ChapterChips({ original, chosen, onPick }: ChapterChipsProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View>
      <Text style={shared.label} role="heading">
        {t.categories}
      </Text>
      <View style={shared.chipRow}>
        {dreamBook.categories.map(({ name, simplified, count }, index) => (
          <Chip
            key={name}
            title={t.chapter(original ? name : simplified, count, index)}
            selected={name === chosen}
            onPress={() => onPick(name)}
            testID={`dream-chapter-${index + 1}`}
          />
        ))}
      </View>
    </View>
  );
}
