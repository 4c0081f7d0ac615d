/*
 * Lays out one book: in a narrow window either the contents or a chapter, in a wide one both. The
 * position comes from the parent and changes only through onOpen; the one thing kept here is
 * whether the reader wants the original text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { type BookProps, ChapterPage } from './ChapterPage';
import { Contents } from './Contents';

/** A book: its contents or one of its chapters, side by side where there is room. */
export function BookView({ book, open, onOpen, passage }: BookProps) {
  const { styles: shared } = useTheme();
  const styles = useStyles(viewStyles);
  const { wide } = useResponsive();
  // Kept above the page, which is mounted anew for each chapter and would lose the choice when the
  // reader turns to another.
  const [wantsOriginal, setWantsOriginal] = useState(false);
  const asked = open.chapterIndex;
  // An index outside the book counts as none. Chapter 0 is valid, so the checks compare with
  // undefined.
  const known = asked !== undefined && asked in book.chapters ? asked : undefined;
  // Where there is room beside the contents, a chapter always lies open.
  const chapterIndex = known ?? (wide ? 0 : undefined);
  const contents = (
    <Contents
      book={book}
      chosen={chapterIndex}
      onPick={(index) => onOpen({ bookId: book.id, chapterIndex: index })}
      onBack={() => onOpen({})}
    />
  );
  // Reached only in a narrow window, since a wide one falls back on chapter 0.
  if (chapterIndex === undefined) return contents;
  const page = (
    <ChapterPage
      key={chapterIndex}
      book={book}
      chapterIndex={chapterIndex}
      open={open}
      wantsOriginal={wantsOriginal}
      onWantOriginal={setWantsOriginal}
      onOpen={onOpen}
      passage={passage}
    />
  );
  if (!wide) return page;
  return (
    <View style={shared.twoPane}>
      <View style={styles.contents}>{contents}</View>
      <View style={styles.page}>{page}</View>
    </View>
  );
}

const viewStyles = sheetOf(() => ({
  contents: { width: 270 },
  page: { flex: 1, minWidth: 0 },
}));
