/*
 * Answers a dream search with a note on what people say today, if there is one, and then the lines
 * of the book. Both come from a single lookup during render, so a new query is answered without
 * any state or effect here.
 */
import { View } from 'react-native';
import { lookUpDream } from '@/lore/lots/dreams/lookUp';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS as SHARED_TEXTS } from '../classicsTexts';
import { type BookProps, DreamLines } from './DreamLines';
import { TEXTS } from './dreamTexts';

/** What people say of a dream today, and the lines of the book that fit it. */
export function FoundLines({ original, query }: BookProps & { query: string }) {
  // Needed beside `useTexts` because the label from the shared texts is picked by language
  // directly.
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The two are independent: a query may bring a note and no line, and then the note stands above
  // the card saying that the book has nothing.
  const { note, lines } = lookUpDream(query);
  return (
    <View style={shared.cards}>
      {note && (
        <View style={shared.card} testID="dream-note">
          <Text style={shared.cardTitle} role="heading">
            {t.folkNote(note.image)}
          </Text>
          <Text style={shared.paragraph}>{note.text}</Text>
          <Text style={shared.footnote}>{`${t.daytime}\n${SHARED_TEXTS[lang].plainLabel}`}</Text>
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
