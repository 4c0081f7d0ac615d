/*
 * Shows one chapter of the dream book: its title, its lines, and a footnote on lines that were
 * left out. The lines and the gap are both looked up by the Traditional name, so a Simplified one
 * must not be passed.
 */
import { View } from 'react-native';
import { dreamBook } from '@/lore/lots/dreams/book';
import { dreamsInCategory } from '@/lore/lots/dreams/search';
import { useTexts } from '@/ui/text/contexts';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { type BookProps, DreamLines } from './DreamLines';
import { TEXTS } from './dreamTexts';

interface ChapterLinesProps extends BookProps {
  /** Traditional. */
  name: string;
}

/** A whole chapter of the book. */
export function ChapterLines({ original, name }: ChapterLinesProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The Simplified title is read from the first of these lines, as the caller hands over just the
  // Traditional one.
  const lines = dreamsInCategory(name);
  // A chapter without an entry among the gaps gets no footnote.
  const gap = dreamBook.gaps.find(({ category }) => category === name);
  return (
    <View>
      <OriginalText
        hans={lines[0]?.categorySimplified ?? ''}
        trad={name}
        traditional={original}
        style={[shared.sectionTitle, shared.sectionTitleFirst]}
        role="heading"
      />
      <DreamLines original={original} lines={lines} />
      {gap && <Text style={shared.footnote}>{t.missing(gap.missingLines)}</Text>}
    </View>
  );
}
