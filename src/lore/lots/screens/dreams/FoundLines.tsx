import { View } from 'react-native';
import { lookUpDream } from '@/lore/lots/dreams/lookUp';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { type BookProps, DreamLines } from './DreamLines';
import { TEXTS } from './dreamTexts';

/** What people say of a dream today, and the lines of the book that fit it. */
export function FoundLines({ original, query }: BookProps & { query: string }) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { note, lines } = lookUpDream(query);
  const told = note && t.folkNote(note);
  return (
    <View style={styles.cards}>
      {told && (
        <View style={styles.card} testID="dream-note">
          <Text style={styles.cardTitle} role="heading">
            {told.title}
          </Text>
          <Text style={styles.paragraph}>{told.text}</Text>
          <Text style={styles.footnote}>{`${t.daytime}\n${t.noteBy}`}</Text>
        </View>
      )}
      {lines.length > 0 ? (
        <DreamLines original={original} lines={lines} withChapters />
      ) : (
        <EmptyCard text={t.noHit} />
      )}
    </View>
  );
}
