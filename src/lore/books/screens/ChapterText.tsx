import type { RefObject } from 'react';
import type { TextStyle, View } from 'react-native';
import { Connected } from '@/ui/text/Connected';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import type { BookPosition, ClassicsChapter, FoundWords } from '../library';

interface ChapterTextProps {
  paragraphs: ClassicsChapter['paragraphs'];
  /** The paragraph that the reader came for, and the words in it. */
  sought: Pick<BookPosition, 'paragraphIndex' | 'found'>;
  passage: RefObject<View | null>;
}

/** In characters. It fills a window; the longest chapter has thirty times as much. */
const PORTION = 1500;

/** A chapter's paragraphs, each kind with a look of its own. */
export function ChapterText(props: ChapterTextProps) {
  return <Portion {...props} from={0} />;
}

/**
 * Draws some paragraphs at once, and the following ones a frame later. It draws the paragraph that the reader
 * came for at once, with a portion after it: without text below, that paragraph could not be scrolled to the
 * top.
 */
function Portion({ from, ...props }: ChapterTextProps & { from: number }) {
  const { paragraphs, sought, passage } = props;
  const { paragraphIndex = -1, found } = sought;
  const to = endOfPortion(paragraphs, from);
  const isSecondPicture = useDeferred(from) !== null;
  const styles = useStyles(textStyles);
  return (
    <>
      {paragraphs.slice(from, to).map(({ kind, text }, index) => {
        const isSought = from + index === paragraphIndex;
        const letters = kind === 'verse' ? inCouplets(text) : [...text];
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a text stays as it is
            key={index}
            ref={isSought ? passage : undefined}
            role={kind === 'heading' ? 'heading' : undefined}
            style={[styles[kind], isSought && styles.sought]}
            testID={isSought ? 'books-passage' : undefined}
          >
            {isSought && found ? (
              <Marked letters={letters} found={found} style={styles.found} />
            ) : (
              letters.join('')
            )}
          </Text>
        );
      })}
      {to < paragraphs.length && (isSecondPicture || from <= paragraphIndex) && (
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

interface MarkedProps {
  letters: readonly string[];
  found: FoundWords;
  style: TextStyle;
}

/** Marks the words that the reader searched for, because some paragraphs are many screens long. */
function Marked({ letters, found: { from, to }, style }: MarkedProps) {
  const pieces = [letters.slice(0, from), letters.slice(from, to), letters.slice(to)];
  return (
    <Connected pieces={pieces.map((piece) => piece.join(''))}>
      {([before, words, after]) => (
        <>
          {before}
          <Text style={style} testID="books-found">
            {words}
          </Text>
          {after}
        </>
      )}
    </Connected>
  );
}

/** The characters of a verse; each of its sentences has a line. */
const inCouplets = (verse: string): string[] =>
  Array.from(verse, (letter, at) =>
    '。？！'.includes(letter) && at < verse.length - 1 ? `${letter}\n` : letter,
  );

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
  verse: { marginBottom: 16, fontSize: 17, lineHeight: 30, color: c.ink },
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
  found: { fontWeight: '900', color: c.onBrand, backgroundColor: c.brand },
}));
