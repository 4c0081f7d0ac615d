/*
 * Draws a table with one column for each pillar and one row for each property, such as na yin or
 * void branches. PillarTable only limits the text scale; Rows does the work beneath that limit. It
 * fetches the details once, then fills each cell by pairing a row's value function with the pillar
 * of that column.
 */
import { View } from 'react-native';
import { type NatalPillars, PILLAR_KEYS } from '@/lore/pillars/natal';
import { type PillarDetail, pillarDetails } from '@/lore/pillars/pillarDetails';
import { Term } from '@/ui/glossary';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../destinyTexts';
import { DETAILS_TEXTS } from './detailsTexts';

interface Row {
  /**
   * The Chinese glossary name, which also serves as the row's key and so must be unique; label is
   * what the reader sees.
   */
  term: string;
  label: string;
  /**
   * Called only with a pillar that was found, so it need not deal with a missing one.
   */
  value: (pillar: PillarDetail) => string;
}

/** What else each pillar holds, in columns below their names. */
export function PillarTable(props: { chart: NatalPillars }) {
  // Rows is a component of its own so that its theme hooks run inside Capped. Called up here, they
  // would sit outside the limit that the column width has to follow.
  return (
    <Capped max={1.15}>
      <Rows {...props} />
    </Capped>
  );
}

function Rows({ chart }: { chart: NatalPillars }) {
  const lang = useLang();
  const { c } = useTheme();
  const t = useTexts(DETAILS_TEXTS);
  const styles = useStyles(tableStyles);
  // The first column grows with the text. In English, 58 at scale 1 becomes 67 at 1.15 (66.7
  // rounded); in Chinese, 36 becomes 41. The empty corner and the row names share this object,
  // which keeps the columns aligned.
  const names = { width: Math.round((lang === 'en' ? 58 : 36) * c.fontScale) };
  const details = pillarDetails(chart);
  const rows: readonly Row[] = [
    { term: '纳音', label: t.naYin, value: ({ naYin }) => naYin },
    { term: '十二长生', label: t.stage, value: ({ diShi }) => diShi },
    { term: '自坐', label: t.ownStage, value: ({ ziZuo }) => ziZuo },
    { term: '旬空', label: t.void, value: ({ xunKong }) => xunKong.join('') },
  ];
  return (
    <View style={styles.table} testID="pillar-table">
      <View style={styles.row}>
        <View style={names} />
        {PILLAR_KEYS.map((key) => (
          <Text key={key} style={[styles.cell, styles.head]}>
            {TEXTS[lang].pillar(key)}
          </Text>
        ))}
      </View>
      {rows.map(({ term, label, value }) => (
        <View key={term} style={[styles.row, styles.line]}>
          <View style={names}>
            <Term name={term} style={styles.name}>
              {label}
            </Term>
          </View>
          {PILLAR_KEYS.map((key) => {
            // Searched by key and not by position, because a chart without an hour has no details
            // for that pillar. The column stays and shows a dash.
            const pillar = details.find((each) => each.key === key);
            return (
              <Text key={key} style={styles.cell}>
                {pillar ? value(pillar) : '—'}
              </Text>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * Cells use flex 1, so the pillars share equally what the fixed first column leaves over.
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
  name: { fontSize: 12, lineHeight: 20, color: c.muted },
  cell: { flex: 1, textAlign: 'center', fontSize: 13, lineHeight: 20, color: c.inkSoft },
  head: { fontWeight: '800', color: c.muted },
}));
