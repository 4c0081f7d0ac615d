/*
 * Renders a card of dream lines, each pairing the book's wording with its meaning in plain words.
 * `DreamLines` decides for each entry which of the two leads, and `Original` and `Plain` draw
 * them. Whole chapters and search results both go through it, the latter with the chapter named
 * under each line. `Original` also carries the link that shares the entry.
 */
import { type TextStyle, View } from 'react-native';
import { shareMessage } from '@/daily/sharing/text/actions/shareMessage';
import { type DreamEntry, threatens } from '@/lore/lots/dreams/book';
import { shareDream } from '@/lore/lots/dreams/shareDream';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './dreamTexts';

/** How the book is shown. */
export interface BookProps {
  /** In its Traditional text, not in the Simplified copy. */
  original: boolean;
}

interface DreamLinesProps extends BookProps {
  /**
   * Ids must not repeat within the list: they serve as React keys and end up in the test ids of
   * the share links.
   */
  lines: readonly DreamEntry[];
  /** They come from all over the book. */
  withChapters?: boolean;
}

/** Lines of the book, each with what it means. */
export function DreamLines({ original, lines, withChapters = false }: DreamLinesProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(lineStyles);
  // A line that threatens opens with its plain meaning and has the old wording after it, smaller
  // and muted. Any other line opens with the old wording in bold. Each line draws its divider on
  // its upper edge, so the first goes without, or a rule would run along the top of the card.
  return (
    <View style={[shared.card, styles.card]} testID="dream-lines">
      {lines.map((entry, index) => (
        <View key={entry.id} style={[styles.line, index === 0 && styles.first]}>
          {threatens(entry) ? (
            <>
              <Plain entry={entry} />
              <Original entry={entry} original={original} style={styles.quiet} />
            </>
          ) : (
            <>
              <Original entry={entry} original={original} style={styles.original} />
              <Plain entry={entry} />
            </>
          )}
          {withChapters && (
            <OriginalText
              hans={entry.categorySimplified}
              trad={entry.category}
              traditional={original}
              style={styles.chapter}
            />
          )}
        </View>
      ))}
      <Text style={[shared.footnote, styles.note]}>{t.plainNote}</Text>
    </View>
  );
}

interface OriginalProps extends BookProps {
  entry: DreamEntry;
  /**
   * Comes from the caller, because the wording looks different when it leads and when it follows
   * the meaning.
   */
  style: TextStyle;
}

/** The line itself, which can be shared. */
function Original({ entry, original, style }: OriginalProps) {
  // The share text is wrapped in a function, so nothing is composed while the list renders, just
  // when a link is pressed. The accessibility label adds the line itself, since many links reading
  // the same would be impossible to tell apart by ear. It uses the Simplified wording even when
  // the Traditional one is on screen.
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={shared.headRow}>
      <OriginalText
        hans={entry.simplified}
        trad={entry.text}
        traditional={original}
        style={style}
      />
      <Pressable
        onPress={() => shareMessage(() => shareDream(entry))}
        accessibilityLabel={`${t.share} ${entry.simplified}`}
        hitSlop={12}
        testID={`dream-share-${entry.id}`}
      >
        <Text style={shared.quickLink}>{t.share}</Text>
      </Pressable>
    </View>
  );
}

function Plain({ entry }: { entry: DreamEntry }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(lineStyles);
  // The tag is nested in the same text as the meaning, so that both wrap together as one
  // paragraph. The choice of script has no effect here.
  return (
    <Text style={styles.plain}>
      <Text style={styles.tag}>{`${t.plain} `}</Text>
      {entry.plain}
    </Text>
  );
}

const lineStyles = sheetOf((c) => ({
  card: { paddingVertical: 4 },
  line: { gap: 4, paddingVertical: 12, borderTopWidth: 1, borderTopColor: c.lineSoft },
  first: { borderTopWidth: 0 },
  original: { flexShrink: 1, fontSize: 17, lineHeight: 26, fontWeight: '700', color: c.ink },
  quiet: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: c.muted },
  plain: { fontSize: 14, lineHeight: 22, color: c.inkSoft },
  tag: { fontWeight: '800', color: c.gold },
  chapter: { fontSize: 12, lineHeight: 18, color: c.muted },
  note: { marginTop: 0, paddingVertical: 12, borderTopWidth: 1, borderTopColor: c.lineSoft },
}));
