/*
 * Sets the pillars side by side as columns and their further properties as rows. Each row brings a
 * function that draws its values from one pillar's details, so a new property needs only a new
 * row. Stars come from a separate calculation and are matched to the pillars by key. Columns
 * follow the fixed list of pillar keys, whether or not the chart has details for each.
 */
import { View } from 'react-native';
import { type NatalPillars, PILLAR_KEYS } from '@/pillars/natal';
import { type PillarDetail, pillarDetails } from '@/pillars/pillarDetails';
import { shenShaFull } from '@/pillars/stars';
import { Term } from '@/ui/glossary';
import { Text } from '@/ui/text/Text';
import { capScale } from '@/ui/theme/palette';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { DETAILS_TEXTS } from './detailsTexts';

interface Row {
  term: string;
  label: string;
  /**
   * Each string gets its own line in the cell; an empty list shows as a dash.
   */
  valuesOf: (pillar: PillarDetail) => readonly string[];
}

/** What else each pillar holds, in columns below their names. */
export function PillarTable({ lang, palette, chart }: ScreenProps & { chart: NatalPillars }) {
  const t = DETAILS_TEXTS[lang];
  const c = capScale(palette, 1.15);
  const styles = tableStyles(c);
  const details = pillarDetails(chart);
  const stars = shenShaFull(chart);
  const rows: readonly Row[] = [
    { term: '纳音', label: t.naYin, valuesOf: ({ naYin }) => [naYin] },
    { term: '十二长生', label: t.stage, valuesOf: ({ diShi }) => [diShi] },
    { term: '自坐', label: t.ownStage, valuesOf: ({ ziZuo }) => [ziZuo] },
    { term: '旬空', label: t.void, valuesOf: ({ xunKong }) => [xunKong.join('')] },
    {
      term: '神煞',
      label: t.stars,
      // A pillar without an entry gives an empty list rather than undefined, which the cell could
      // not join.
      valuesOf: ({ key }) => stars.find(({ pillar }) => pillar.key === key)?.stars ?? [],
    },
  ];
  return (
    <View style={styles.table} testID="pillar-table">
      <View style={styles.row}>
        <Text style={styles.label} />
        {PILLAR_KEYS.map((key) => (
          <Text key={key} style={[styles.cell, styles.head]}>{`${key}柱`}</Text>
        ))}
      </View>
      {rows.map(({ term, label, valuesOf }) => (
        <View key={term} style={[styles.row, styles.line]}>
          <Term name={term} palette={c} style={styles.label}>
            {label}
          </Term>
          {PILLAR_KEYS.map((key) => {
            // Looked up by key, not by position, so a pillar that is absent, such as an unknown
            // hour, leaves dashes in its own column and does not shift the others.
            const pillar = details.find((each) => each.key === key);
            const values = pillar ? valuesOf(pillar) : [];
            // Two stars stand one below the other. An empty list joins to an empty string, which
            // is falsy and so gives way to the dash.
            return (
              <Text key={key} style={styles.cell}>
                {values.join('\n') || '—'}
              </Text>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * The label column grows with the text: 38 at a scale of 1.15 is 43.7, rounded to 44. The empty
 * label in the heading row has the same width, and the cells share the remainder equally, which
 * keeps names and values in line.
 */
const tableStyles = sheetOf((c) => ({
  table: {
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  row: { flexDirection: 'row', paddingVertical: 7 },
  line: { borderTopWidth: 1, borderTopColor: c.lineSoft },
  label: { width: Math.round(38 * c.fontScale), fontSize: 12, lineHeight: 20, color: c.muted },
  cell: { flex: 1, textAlign: 'center', fontSize: 13, lineHeight: 20, color: c.inkSoft },
  head: { fontWeight: '800', color: c.muted },
}));
