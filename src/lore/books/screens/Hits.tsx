/*
 * Searches the books for the query and lists the places found, each with its book, its chapter and
 * a snippet in which the match stands out. The search runs while the list is drawn, so a new query
 * or the arrival of the originals gives new hits without any stored result. A press hands the hit
 * itself to onOpen as the position to go to.
 */
import { View } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { Connected } from '@/ui/text/Connected';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { type BookPosition, type ClassicsHit, chapter, searchBooks } from '../library';
import { TEXTS } from './booksTexts';
import { AsWritten, useOriginals } from './originals';

interface HitsProps {
  query: string;
  onOpen: (book: BookPosition) => void;
  onClose: () => void;
}

/**
 * The most rows that are drawn. The heading names this number when there are more hits.
 */
const MOST_HITS = 80;

/** Where the books have the words that were asked for. */
export function Hits({ query, onOpen, onClose }: HitsProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(hitStyles);
  // Called without an argument, so only readers of 'hant' search the originals; the switch on the
  // chapter page has no say here. The value turns true only when the originals have loaded.
  const [wantsOriginal] = useOriginals();
  // Asks for one hit more than is shown, to learn whether there are others without counting them.
  // With 81 found, the heading says that the first 80 are listed; with exactly 80 it gives 80 as
  // the full count.
  const found = searchBooks(query, { limit: MOST_HITS + 1, wantsOriginal });
  const hits = found.slice(0, MOST_HITS);
  // The hint about punctuation depends on whether the library has a first chapter of that book, as
  // its text may be absent. Without hits the card is left out, and the heading alone says so.
  return (
    <View>
      <View style={styles.head}>
        <Text style={styles.count} role="heading" aria-live="polite">
          {found.length > MOST_HITS ? t.moreHits(MOST_HITS) : t.hits(found.length)}
        </Text>
        <Button title={t.closeHits} kind="quiet" onPress={onClose} testID="books-hits-close" />
      </View>
      {chapter('sanmingtonghui', 0) && <Text style={shared.hint}>{t.noPunctuation}</Text>}
      {hits.length > 0 && (
        <View style={[shared.card, styles.hits]}>
          {hits.map((hit, index) => (
            <TintedPressable
              key={`${hit.bookId} ${hit.chapterIndex} ${hit.paragraphIndex}`}
              style={[styles.hit, index === 0 && styles.first]}
              onPress={() => onOpen(hit)}
              testID={`books-hit-${index}`}
            >
              <Text style={styles.place}>{`${hit.bookTitle} · ${hit.chapterTitle}`}</Text>
              <AsWritten isOriginal={hit.isOriginal}>
                <Snippet hit={hit} />
              </AsWritten>
            </TintedPressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Cuts the snippet around the match so that the match can have its own style. The outer Text holds
 * all three pieces, so the limit of three lines counts for them together.
 */
function Snippet({ hit }: { hit: ClassicsHit }) {
  const styles = useStyles(hitStyles);
  const { snippet, matchStart, matchLength } = hit;
  const end = matchStart + matchLength;
  // With matchStart 4 and matchLength 2 the cuts are 0–4, 4–6 and 6 to the end; a match at the
  // start leaves the first piece empty. The positions count from the start of the snippet and in
  // string units, whereas ChapterText cuts a list of whole characters, so the two kinds of
  // position can't be exchanged.
  const pieces = [snippet.slice(0, matchStart), snippet.slice(matchStart, end), snippet.slice(end)];
  return (
    <Connected pieces={pieces}>
      {([before, match, after]) => (
        <Text style={styles.snippet} numberOfLines={3}>
          {before}
          <Text style={styles.match}>{match}</Text>
          {after}
        </Text>
      )}
    </Connected>
  );
}

const hitStyles = sheetOf((c) => ({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 8,
  },
  count: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: '900', color: c.brand },
  hits: { marginTop: 12, paddingVertical: 4, paddingHorizontal: 0 },
  hit: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  first: { borderTopWidth: 0 },
  place: { fontSize: 13, lineHeight: 20, color: c.muted },
  snippet: { fontSize: 16, lineHeight: 26, color: c.ink },
  match: { fontWeight: '800', color: c.brand },
}));
