/*
 * Shows the received texts for a cast: the first hexagram with those of its moving lines, then the
 * changed hexagram, if there is one, without line texts. The text module comes in as a prop, so
 * the parent decides when it is loaded, and nothing here has to wait for it.
 */
import { View } from 'react-native';
import type { Hexagram } from '@/lore/divination/hexagrams';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { HexagramTexts } from '../hexagram/HexagramTexts';
import { TEXTS } from './divinationTexts';

/**
 * A type query leaves no import behind at run time, so naming the module here doesn't load it.
 */
type Book = typeof import('@/lore/divination/bookOfChanges/hexagramText');

interface ClassicProps {
  book: Book;
  ben: Hexagram;
  /** Null where no line moves. */
  bian: Hexagram | null;
}

/** What the Book of Changes says of the hexagrams, and what that means. */
export function Classic({ book, ben, bian }: ClassicProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={shared.card}>
      <Text style={[shared.cardTitle, { marginBottom: 0 }]} role="heading">
        {t.classic}
      </Text>
      <InChinese style={{ marginBottom: 0 }} />
      <HexagramTexts
        title={`${t.ben} · ${ben.name}`}
        text={book.hexagramText(ben)}
        lines={bian ? book.movingLineTexts(ben, bian) : []}
      />
      {bian && (
        <HexagramTexts
          title={`${t.bian} · ${bian.name}`}
          text={book.hexagramText(bian)}
          lines={[]}
        />
      )}
      <Text style={shared.footnote}>{t.source}</Text>
    </View>
  );
}
