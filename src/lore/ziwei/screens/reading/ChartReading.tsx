/*
 * Shows the reading of a whole board as one card: a summary, then folds for the overview, the
 * patterns and the transformations. A single call to readZiwei yields all four parts from the
 * board and the life stage, and the rest only lays them out. Each pattern goes to Pattern, which
 * sets a coloured tag for its kind beside its name.
 */
import { View } from 'react-native';
import type { LifeStage } from '@/lore/pillars/ages';
import type { ZiweiBoard } from '@/lore/ziwei/board';
import type { ZiweiPattern } from '@/lore/ziwei/readings/patterns/detectPatterns';
import { readZiwei } from '@/lore/ziwei/readings/readZiwei';
import { Fold } from '@/ui/cards/Fold';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../ziweiTexts';

interface ChartReadingProps {
  board: ZiweiBoard;
  /** To whom it speaks. */
  stage: LifeStage;
}

/** What the board says of a person. */
export function ChartReading({ board, stage }: ChartReadingProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(readingStyles);
  // Worked out anew on each render. If patterns is empty, its fold still appears, with 0 handed to
  // its title and a hint inside. Pattern names serve as React keys, so two patterns of the same
  // name in one reading would clash.
  const { summary, overview, patterns, mutagens } = readZiwei(board, stage);
  return (
    <View style={[shared.card, styles.card]} testID="chart-reading">
      <Text style={shared.cardTitle}>{t.reading}</Text>
      <InChinese />
      <Text style={styles.summary}>{summary}</Text>
      <Fold title={t.overview} defaultOpen>
        <Paragraphs paragraphs={overview} />
      </Fold>
      <Fold title={t.patterns(patterns.length)} defaultOpen>
        <View style={styles.patterns}>
          {patterns.map((pattern) => (
            <Pattern key={pattern.name} pattern={pattern} />
          ))}
          {patterns.length === 0 && <Text style={shared.hint}>{t.noPattern}</Text>}
        </View>
      </Fold>
      <Fold title={t.mutagens}>
        <Paragraphs paragraphs={mutagens} />
      </Fold>
    </View>
  );
}

/**
 * The pattern itself is handed to Paragraphs as its one paragraph, so ZiweiPattern has to keep the
 * shape that Paragraphs takes.
 */
function Pattern({ pattern }: { pattern: ZiweiPattern }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(readingStyles);
  // kind picks both the tag's colours and its label: 吉 leads to styles.吉 and t.kinds.吉. A new kind
  // needs an entry in both places.
  const { name, kind, source } = pattern;
  return (
    <View>
      <View style={styles.head}>
        <Text style={[styles.kind, styles[kind]]}>{t.kinds[kind]}</Text>
        <Text style={styles.name}>{name}</Text>
      </View>
      <Paragraphs paragraphs={[pattern]} />
      {source && <Text style={styles.source}>{`${t.classic}${source}`}</Text>}
    </View>
  );
}

/**
 * The keys 吉, 中 and 忌 are looked up by a pattern's kind and must stay spelled like it. On the tag,
 * overflow: 'hidden' makes the background follow the rounded corners on iOS, where a Text may
 * otherwise paint them square.
 */
const readingStyles = sheetOf((c) => ({
  card: { paddingBottom: 0 },
  summary: { marginBottom: 12, fontSize: 15, lineHeight: 25, fontWeight: '700', color: c.ink },
  patterns: { gap: 18 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  name: { fontSize: 15, fontWeight: '800', color: c.ink },
  kind: {
    paddingHorizontal: 7,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    fontWeight: '800',
  },
  吉: { color: c.ok, backgroundColor: c.okBg },
  中: { color: c.gold, backgroundColor: c.cardAlt },
  忌: { color: c.danger, backgroundColor: c.cardAlt },
  source: { marginTop: 4, fontSize: 12, lineHeight: 19, color: c.gold },
}));
