/*
 * Shows one lot as a stack of cards: the slip with its poem, the plain-language reading if there
 * is one, the commentaries, and whatever the caller puts below. The lot arrives complete and in
 * the script to be shown, and the parts only lay it out. Text quoted from the lot's source is
 * wrapped in `Original`, while labels and the plain reading stay outside it and follow the
 * reader's script setting.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { LotParaphrase, LotSetTexts, LotView } from '@/lore/lots/sets/lot';
import { ScriptContext, useLang, useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './lotTexts';

/**
 * Old commentaries separate their phrases by wide spaces. Phrases come in pairs, which stay together if a
 * line of a phone has room for both.
 */
const COUPLETS = /[^\u3000]{1,8}\u3000[^\u3000]{1,8}(?![^\u3000])|[^\u3000]+/g;

interface LotProps {
  /**
   * `LotPanel` passes either the Traditional or the Simplified view here, so nothing below has to
   * know which one it is.
   */
  lot: LotView;
  source: LotSetTexts['source'];
  /** What stands below it. */
  children: ReactNode;
}

/** A lot: its poem, what that means, and what the old commentaries say. */
export function Lot({ lot, source, children }: LotProps) {
  const { styles: shared } = useTheme();
  // May be missing, and then the card with the plain reading is left out.
  const { plain } = lot;
  return (
    <>
      <Slip lot={lot} />
      {/* Of a lot that was drawn, only the slip is read aloud at once. */}
      <LiveView style={shared.cards} aria-live="off">
        {plain && <Plain plain={plain} />}
        <Commentaries lot={lot} source={source} />
        {children}
      </LiveView>
    </>
  );
}

/**
 * A lot without a poem gets a note in its place, and one without a story simply has no such line.
 * Several stories are joined by a Chinese semicolon. Only the story itself sits in `Original`; the
 * label before it is the app's own wording and must still be converted.
 */
function Slip({ lot }: Pick<LotProps, 'lot'>) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(lotStyles);
  const { number, marks, poem, story } = lot;
  return (
    <View style={shared.card} testID="lot">
      <View style={styles.head}>
        <Text style={styles.number} role="heading">
          {t.lotTitle(number)}
        </Text>
        <Original>
          <Text style={styles.marks}>{t.marks(marks)}</Text>
        </Original>
      </View>
      {poem.length > 0 ? (
        <Original>
          <View style={styles.poem}>
            <Words words={poem} style={styles.verse} />
          </View>
        </Original>
      ) : (
        <Text style={shared.footnote}>{t.noPoem}</Text>
      )}
      {story.length > 0 && (
        <Text style={styles.story}>
          {t.told(t.story)}
          <Original>
            <Text>{story.join('；')}</Text>
          </Original>
        </Text>
      )}
    </View>
  );
}

function Plain({ plain }: { plain: LotParaphrase }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(lotStyles);
  // Story and advice are both optional, and an entry without text draws nothing, not even its
  // label. The labels serve as keys, so they must differ.
  const told = [
    { label: t.story, text: plain.story },
    { label: t.advice, text: plain.advice },
  ];
  return (
    <View style={shared.card}>
      <Text style={shared.cardTitle} role="heading">
        {t.plain}
      </Text>
      <Text style={styles.plain}>{plain.plain}</Text>
      {told.map(
        ({ label, text }) =>
          text && (
            <View key={label} style={styles.told}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          ),
      )}
      <View style={styles.topics}>
        {plain.topics.map(({ topic, text }) => (
          <View key={topic} style={styles.topic}>
            <Text style={styles.topicName}>{topic}</Text>
            <Text style={styles.topicText}>{text}</Text>
          </View>
        ))}
      </View>
      <Text style={shared.footnote}>{t.plainNote}</Text>
    </View>
  );
}

/**
 * Each line is cut into phrases by `COUPLETS`, and the row wraps only between the pieces. With
 * wide spaces between them, AB, CD and EF give two pieces: AB with CD, then EF alone. A phrase of
 * more than eight characters isn't paired and stands by itself. `match` returns null for a line
 * without any phrase, hence the empty list as a fallback.
 */
function Commentaries({ lot, source }: Omit<LotProps, 'children'>) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(lotStyles);
  const { sections, missingSections } = lot;
  // Built once because both ways out of this function show it: the source is named even for a lot
  // without commentaries.
  const origin = <Text style={shared.footnote}>{t.source(source[lang])}</Text>;
  // With nothing to list, the source stands alone without a card. If only missing sections are
  // known, the card appears without its heading and names them.
  if (sections.length === 0 && missingSections.length === 0) return origin;
  return (
    <View style={shared.card}>
      {sections.length > 0 && (
        <Text style={shared.cardTitle} role="heading">
          {t.commentaries}
        </Text>
      )}
      <Original>
        {sections.map(({ title, paragraphs }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: some have no title, and none moves
          <View key={index} style={styles.section}>
            {title && <Text style={styles.label}>{title}</Text>}
            {paragraphs.flat().map((line) => (
              <View key={line} style={styles.phrases}>
                <Words words={line.match(COUPLETS) ?? []} style={styles.phrase} />
              </View>
            ))}
          </View>
        ))}
      </Original>
      {missingSections.length > 0 && (
        <Text style={shared.footnote}>{t.missing(missingSections)}</Text>
      )}
      {origin}
    </View>
  );
}

/** The lot is already in the reader's script, and converting it again would spoil it. */
function Original({ children }: { children: ReactNode }) {
  // The value is the same for a Traditional lot, since the script was chosen before the lot came
  // here.
  return <ScriptContext value="hans">{children}</ScriptContext>;
}

/**
 * The width of `topicName` grows with the reader's font scale, from 36 at a scale of 1 to 54 at
 * 1.5, so that the topic texts stay aligned in a column while the names keep their room.
 * `maxWidth` on `phrase` makes a piece that is wider than the row break inside it.
 */
const lotStyles = sheetOf((c) => ({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  number: { fontSize: 18, lineHeight: 26, fontWeight: '900', color: c.ink },
  marks: { fontSize: 15, lineHeight: 22, fontWeight: '800', color: c.brand },
  poem: { alignItems: 'center', gap: 4, paddingTop: 18, paddingBottom: 14 },
  verse: {
    alignSelf: 'center',
    textAlign: 'center',
    fontSize: 22,
    lineHeight: 36,
    fontWeight: '700',
    letterSpacing: 2,
    color: c.ink,
  },
  story: { textAlign: 'center', fontSize: 13, lineHeight: 20, color: c.muted },
  plain: { fontSize: 17, lineHeight: 28, color: c.ink },
  told: { marginTop: 12 },
  label: { fontSize: 13, lineHeight: 20, fontWeight: '800', color: c.brand },
  text: { fontSize: 15, lineHeight: 24, color: c.inkSoft },
  topics: { marginTop: 12 },
  topic: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 9,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  topicName: {
    width: 36 * c.fontScale,
    fontSize: 14,
    lineHeight: 22,
    fontWeight: '800',
    color: c.muted,
  },
  topicText: { flex: 1, fontSize: 15, lineHeight: 22, color: c.inkSoft },
  section: { marginBottom: 12 },
  phrases: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  phrase: { maxWidth: '100%', fontSize: 16, lineHeight: 27, color: c.inkSoft },
}));
