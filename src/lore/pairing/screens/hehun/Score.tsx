/*
 * Shows the overall score, its summary in clauses, and the pillars of the charts under the names
 * of their sides. It works nothing out about the pair itself: the figures and words come ready in
 * the result. Its styles are built from the theme at the foot of the file and are read only when
 * the component renders.
 */
import { View } from 'react-native';
import type { HehunResult } from '@/lore/pairing/hehun/hehun';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './hehunTexts';

interface ScoreProps {
  result: HehunResult;
  /** What the two sides are called. */
  sides: readonly string[];
}

/** What a comparison comes to, over the two charts that were compared. */
export function Score({ result, sides }: ScoreProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(scoreStyles);
  // Charts and sides are matched by index, so both have to be in the order of the pair. The label
  // serves as React's key, so no two charts may share one. A chart with fewer than four pillars
  // gets one dash at its end: 甲子 乙丑 丙寅 is shown as 甲子 乙丑 丙寅 —, while four pillars are shown as
  // they are.
  const { score, summary, charts } = result;
  return (
    <View style={[shared.card, styles.card]}>
      <Text style={styles.label}>{t.score}</Text>
      <Text style={styles.score} role="heading" testID="hehun-score">
        {score}
        <Text style={styles.points}>{` ${t.points}`}</Text>
      </Text>
      <InChinese what="The reading is" />
      <View style={styles.summary}>
        <Words words={clausesOf(summary)} style={styles.clause} />
      </View>
      <View style={styles.charts}>
        {charts.map(({ label, pillars }, index) => (
          <View key={label} style={styles.chart}>
            <Text style={styles.side}>{sides[index]}</Text>
            <Text style={styles.pillars}>
              {[...pillars, ...(pillars.length < 4 ? ['—'] : [])].join(' ')}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The basis of a chart grows with the font scale: at 1.5 it is 132 × 1.5 = 198. Two charts that no
 * longer fit beside each other then wrap onto two lines, and flexGrow lets each fill its line.
 */
const scoreStyles = sheetOf((c) => ({
  card: { alignItems: 'center', paddingTop: 20 },
  label: { fontSize: 13, fontWeight: '800', color: c.muted },
  score: {
    fontSize: 64,
    lineHeight: 76,
    fontWeight: '900',
    fontVariant: ['tabular-nums'],
    color: c.brand,
  },
  points: { fontSize: 16, fontWeight: '800' },
  summary: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  clause: { fontSize: 16, lineHeight: 26, textAlign: 'center', color: c.ink },
  charts: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    marginTop: 16,
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  // Holds four pillars.
  chart: { flexGrow: 1, flexBasis: 132 * c.fontScale, alignItems: 'center' },
  side: { fontSize: 12, fontWeight: '800', color: c.muted },
  pillars: { marginTop: 2, fontSize: 14, lineHeight: 21, fontWeight: '700', color: c.inkSoft },
}));
