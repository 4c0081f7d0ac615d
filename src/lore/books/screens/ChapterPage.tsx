/*
 * Draws one chapter of a book: its title, a switch between simplified and original characters, the
 * paragraphs, the buttons to the neighbouring chapters and the source. The page keeps no state of
 * its own. The open chapter and the wish for originals come in as props, and presses go back
 * through onOpen and onWantOriginal. The text is asked of the library at each render, so it can
 * change once the originals are there.
 */
import { type RefObject, use } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { TextLink } from '@/ui/controls/TextLink';
import { Segment } from '@/ui/forms/Segment';
import { ScriptContext, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { openSource } from '../actions/openSource';
import { type BookPosition, type ClassicsBook, chapter } from '../library';
import { TEXTS } from './booksTexts';
import { ChapterText } from './ChapterText';
import { AsWritten, useOriginals } from './originals';

export interface BookProps {
  book: ClassicsBook;
  /**
   * The place that was asked for. ChapterText gets it as the sought paragraph; without a
   * paragraphIndex it marks none.
   */
  open: Partial<BookPosition>;
  onOpen: (at: Partial<BookPosition>) => void;
  /** Holds the paragraph that the reader came for. */
  passage: RefObject<View | null>;
}

interface ChapterPageProps extends BookProps {
  /**
   * Counts from 0 into book.chapters. The buttons below keep it in range: "previous" needs more
   * than 0, and "next" needs less than the last index.
   */
  chapterIndex: number;
  /**
   * Matters to readers of 'hans' only: useOriginals loads the originals for 'hant' readers without
   * being asked.
   */
  wantsOriginal: boolean;
  onWantOriginal: (wants: boolean) => void;
}

/** A chapter, and the ways to its neighbours and to its source. */
export function ChapterPage({
  book,
  chapterIndex,
  open,
  wantsOriginal,
  onWantOriginal,
  onOpen,
  passage,
}: ChapterPageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(pageStyles);
  const { wide } = useResponsive();
  // Read here, outside the provider around the titles. For an original that provider says 'hant',
  // so that the title is converted to match, while AsWritten keeps the paragraphs from being
  // converted a second time.
  const script = use(ScriptContext);
  // Until the originals are there this is false, and the chapter is asked for without them. The
  // text about missing originals is drawn only for a book that has some.
  const [hasOriginals, missing] = useOriginals(wantsOriginal);
  const text = chapter(book.id, chapterIndex, hasOriginals);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at each render.
  if (!text) return null;
  // From chapter 4, step(-1) opens 3 and step(1) opens 5. It checks no range itself. The paragraph
  // and the found words are left out, since they belong to the chapter that is being left.
  const step = (by: number) => onOpen({ bookId: book.id, chapterIndex: chapterIndex + by });
  // A constant of its own, so that the check for a source still counts for the type checker inside
  // the onPress function.
  const { source } = book;
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <ScriptContext value={text.isOriginal ? 'hant' : script}>
          <View style={styles.titles}>
            {!wide && <Text style={styles.book}>{book.title}</Text>}
            <Text style={styles.title} role="heading" level={1}>
              {text.title}
            </Text>
          </View>
        </ScriptContext>
        {book.hasOriginal && script === 'hans' && (
          <View style={styles.glyphs}>
            <Segment
              label={t.glyphs}
              bare
              value={wantsOriginal}
              options={[
                [false, t.simplified],
                [true, t.original],
              ]}
              onChange={onWantOriginal}
              testID="books-original"
            />
          </View>
        )}
      </View>
      {book.hasOriginal && missing}
      <AsWritten isOriginal={text.isOriginal}>
        <ChapterText paragraphs={text.paragraphs} sought={open} passage={passage} />
      </AsWritten>
      <View style={styles.steps}>
        {chapterIndex > 0 && (
          <Button
            title={t.previous}
            kind="ghost"
            onPress={() => step(-1)}
            testID="books-previous"
          />
        )}
        {chapterIndex < book.chapters.length - 1 && (
          <Button
            title={t.next}
            kind="ghost"
            onPress={() => step(1)}
            style={styles.next}
            testID="books-next"
          />
        )}
      </View>
      <Text style={shared.footnote}>{t.source(t.about(book))}</Text>
      {source && (
        <TextLink title={t.openSource} onPress={() => openSource(source)} testID="books-source" />
      )}
    </View>
  );
}

/**
 * Widths grow with the font, so a line holds about as many characters at any size: the page is 700
 * wide at a scale of 1 and 1050 at 1.5. The automatic left margin of `next` keeps that button on
 * the right in the first chapter, where it stands alone.
 */
const pageStyles = sheetOf((c) => ({
  /** Longer lines are hard to follow, above all without punctuation. */
  page: { maxWidth: Math.round(700 * c.fontScale) },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 18,
  },
  titles: { flexShrink: 1 },
  glyphs: { width: Math.round(190 * c.fontScale), marginLeft: 'auto' },
  book: { fontSize: 14, lineHeight: 22, fontWeight: '700', color: c.muted },
  title: { fontSize: 26, lineHeight: 36, fontWeight: '900', color: c.ink },
  steps: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 28 },
  next: { marginLeft: 'auto' },
}));
