import type { RefObject } from 'react';
import type { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import type { Palette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useLate } from '@/ui/useLate';
import type { ClassicsChapter } from '../library';

interface ChapterTextProps {
  palette: Palette;
  paragraphs: ClassicsChapter['paragraphs'];
  /** The paragraph that the reader came for. */
  sought: number | undefined;
  passage: RefObject<View | null>;
}

/** Fills a window; the longest chapter has thirty times as much. */
const PORTION = 1500;

/** A chapter's paragraphs, each kind with a look of its own. */
export function ChapterText(props: ChapterTextProps) {
  return <Portion {...props} from={0} />;
}

/**
 * Draws some paragraphs, and a picture later what follows them. It doesn't wait as far as the one that is
 * sought, and the next portion: without what stands below, it could not be scrolled to the top.
 */
function Portion({ from, ...props }: ChapterTextProps & { from: number }) {
  const { palette, paragraphs, sought = -1, passage } = props;
  const to = endOfPortion(paragraphs, from);
  const isSecondPicture = useLate(from) !== null;
  const styles = textStyles(palette);
  return (
    <>
      {paragraphs.slice(from, to).map(({ kind, text }, index) => {
        const isSought = from + index === sought;
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a text stays as it is
            key={index}
            ref={isSought ? passage : undefined}
            role={kind === 'heading' ? 'heading' : undefined}
            style={[styles[kind], isSought && styles.sought]}
            testID={isSought ? 'books-passage' : undefined}
          >
            {kind === 'verse' ? inCouplets(text) : text}
          </Text>
        );
      })}
      {to < paragraphs.length && (isSecondPicture || from <= sought) && (
        <Portion {...props} from={to} />
      )}
    </>
  );
}

function endOfPortion(paragraphs: ChapterTextProps['paragraphs'], from: number): number {
  let end = from;
  for (let length = 0; length < PORTION && end < paragraphs.length; end += 1) {
    length += paragraphs[end]?.text.length ?? 0;
  }
  return end;
}

/** Each sentence of a verse has its line. */
const inCouplets = (verse: string): string => verse.replace(/[。？！](?=.)/g, '$&\n');

const textStyles = sheetOf((c) => ({
  text: { marginBottom: 14, fontSize: 17, lineHeight: 30, color: c.ink },
  heading: {
    marginTop: 22,
    marginBottom: 10,
    fontSize: 18,
    lineHeight: 28,
    fontWeight: '900',
    color: c.brand,
  },
  verse: { marginBottom: 16, fontSize: 17, lineHeight: 30, fontWeight: '700', color: c.danger },
  note: {
    marginBottom: 14,
    paddingLeft: 14,
    borderLeftWidth: 2,
    borderLeftColor: c.line,
    fontSize: 14,
    lineHeight: 24,
    color: c.muted,
  },
  sought: {
    marginHorizontal: -10,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: c.okBg,
  },
}));
