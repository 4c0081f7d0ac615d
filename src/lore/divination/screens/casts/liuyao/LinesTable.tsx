/*
 * Sets out a finished chart as a table: the facts of the calendar, a legend, one row for each line
 * and the name of the inner hexagram. Legend and rows are separate flex rows that line up only
 * because they share the column styles at the end. Whether the chart has a bian decides in both
 * places if there is a fifth column, so the two must be changed together. Nothing is reckoned here
 * beyond picking what to show.
 */
import { View } from 'react-native';
import { lunarTextIn } from '@/daily/calendar/englishNames';
import type { LiuyaoChart, LiuyaoLine, StandingLine } from '@/lore/divination/liuyao/castLiuyao';
import { Term } from '@/ui/glossary';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../divinationTexts';
import { Line } from '../HexagramLines';

/**
 * Each entry holds the key of its text in the legend, the name under which the glossary knows the
 * term, and the style that gives the column its width. The order has to match the order of the
 * cells in LineRow.
 */
const HEADS = [
  ['spirit', '六神', 'spirit'],
  ['relative', '六亲', 'line'],
  ['moving', '动爻', 'bar'],
  ['shi', '世', 'marks'],
  ['changed', '变卦', 'line'],
] as const;

/** On a small phone five columns have no room for larger texts. */
const MAX_SCALE = 1.15;

interface LinesTableProps {
  chart: LiuyaoChart;
}

/** The lines with all that belongs to them, as it is written down by hand. */
export function LinesTable({ chart }: LinesTableProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={shared.card} testID="liuyao-table">
      <Text style={shared.cardTitle} role="heading">
        {t.table}
      </Text>
      <Capped max={MAX_SCALE}>
        <Chart chart={chart} />
      </Capped>
    </View>
  );
}

/**
 * Kept apart from LinesTable so that its styles, and those of the rows, are read beneath Capped,
 * while the title is styled outside it. The rows run from the last line to the first, as a
 * hexagram is built from the bottom up; the list is copied before it is reversed, because reverse
 * would otherwise turn round the chart's own array.
 */
function Chart({ chart }: LinesTableProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(tableStyles);
  const { calendar, lines, hu, bian } = chart;
  // The time is compared as text further down, which works only while hours have two digits:
  // '23:15' comes after '23:00' and '09:30' before it, but '9:30' would come after it too. The
  // note on midnight therefore shows only from 23:00 on, and only if the day begins at '00'.
  const { date, time, dayBoundary, lunarDate, xunKong } = calendar;
  const voidBranches = `${t.xunKong} ${xunKong.join('')}`;
  return (
    <>
      <View style={styles.words}>
        <Words words={[`${date} ${time}`, lunarTextIn(lang, lunarDate)]} style={styles.fact} />
      </View>
      <View style={styles.words}>
        <Words words={t.header(calendar)} style={styles.fact} />
        <Term name="旬空" style={styles.fact}>
          {voidBranches}
        </Term>
      </View>
      {dayBoundary === '00' && time >= '23:00' && <Text style={styles.fact}>{t.midnight}</Text>}
      <View style={[styles.row, styles.legend]}>
        {HEADS.filter(([key]) => bian || key !== 'changed').map(([key, term, column]) => (
          <View key={key} style={styles[column]}>
            <Term name={term} style={styles.head}>
              {t.legend[key]}
            </Term>
          </View>
        ))}
      </View>
      {[...lines].reverse().map((line) => (
        <LineRow key={line.position} line={line} isStill={!bian} />
      ))}
      <View style={styles.words}>
        <Term name="互卦" style={styles.fact}>
          {t.hu}
        </Term>
        <Text style={styles.fact}>{hu.name}</Text>
      </View>
    </>
  );
}

interface LineRowProps {
  line: LiuyaoLine;
  /** No line moves, so that none needs room for a changed one. */
  isStill: boolean;
}

/**
 * One line across all columns. If the hexagram changes at all, the last cell is there even for a
 * line that does not move, since two flexible columns share the room that is left; without the
 * empty cell the first would spread out and no longer stand under its heading.
 */
function LineRow({ line, isStill }: LineRowProps) {
  const t = useTexts(TEXTS);
  const shown = useShown();
  const styles = useStyles(tableStyles);
  // The bar is drawn from yang and mark together: with a mark, yang gives 9 and yin 6; without
  // one, yang gives 7 and yin 8.
  const { spirit, yang, mark, shi, ying, change, hidden } = line;
  return (
    <View style={styles.row} testID={`liuyao-line-${line.position}`}>
      <Text style={[styles.spirit, styles.small]}>{spirit}</Text>
      <View style={styles.line}>
        <Standing line={line} />
        {hidden && (
          <View style={styles.words}>
            <Term name="伏神" style={styles.hidden}>
              {t.fu}
            </Term>
            <Words
              words={[hidden.relative, hidden.ganZhi + hidden.element]}
              style={styles.hidden}
            />
          </View>
        )}
      </View>
      <View style={styles.bar} role="img" aria-label={shown(yang ? t.yang : t.yin)}>
        <Line value={mark ? (yang ? 9 : 6) : yang ? 7 : 8} />
      </View>
      <View style={styles.marks}>
        <Text style={styles.mark}>{mark}</Text>
        {shi && (
          <Term name="世" style={styles.world}>
            {t.shi}
          </Term>
        )}
        {ying && (
          <Term name="应" style={styles.world}>
            {t.ying}
          </Term>
        )}
      </View>
      {!isStill && <View style={styles.line}>{change && <Standing line={change} />}</View>}
    </View>
  );
}

/** 官鬼 戊戌土, and whether it is void or broken. */
function Standing({ line }: { line: StandingLine }) {
  // Serves both a line and what it changes into, so it may rely only on the fields of
  // StandingLine. A line can be void and broken at once; then both words appear.
  const t = useTexts(TEXTS);
  const styles = useStyles(tableStyles);
  return (
    <View style={styles.words}>
      <Text style={styles.relative}>{line.relative}</Text>
      <Text style={styles.ganZhi}>{line.ganZhi + line.element}</Text>
      <View style={styles.words}>
        {line.kong && (
          <Term name="旬空" style={styles.weak}>
            {t.kong}
          </Term>
        )}
        {line.yuePo && (
          <Term name="月破" style={styles.weak}>
            {t.yuePo}
          </Term>
        )}
      </View>
    </View>
  );
}

/**
 * Fixed widths grow with the font scale and are rounded; at 1.15 the bar goes from 38 to 44. In
 * the marks column the mark keeps its 13 even when empty, so that the word after it starts at the
 * same place in each row: 28 less 13 and the gap of 2 leaves 13 for it.
 */
const tableStyles = sheetOf((c) => ({
  words: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 6,
  },
  fact: { fontSize: 13, lineHeight: 20, color: c.muted },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  legend: { marginTop: 8, borderTopWidth: 0, paddingBottom: 4 },
  head: { fontSize: 11, lineHeight: 16, color: c.muted },
  spirit: { width: Math.round(31 * c.fontScale) },
  line: { flex: 1, minWidth: 0 },
  // As wide as their headings.
  bar: { width: Math.round(38 * c.fontScale) },
  marks: { width: Math.round(28 * c.fontScale), flexDirection: 'row', gap: 2 },
  small: { fontSize: 12, lineHeight: 18, color: c.muted },
  relative: { fontSize: 14, lineHeight: 20, fontWeight: '800', color: c.ink },
  ganZhi: { fontSize: 14, lineHeight: 20, color: c.inkSoft },
  hidden: { fontSize: 12, lineHeight: 18, color: c.muted },
  weak: { fontSize: 12, lineHeight: 18, fontWeight: '800', color: c.gold },
  mark: {
    width: Math.round(13 * c.fontScale),
    fontSize: 13,
    lineHeight: 20,
    fontWeight: '800',
    color: c.brand,
  },
  world: { fontSize: 13, lineHeight: 20, fontWeight: '800', color: c.brand },
}));
