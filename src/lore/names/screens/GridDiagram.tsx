/*
 * Draws a finished analysis as a diagram: the characters stand in the middle column, wai to their
 * left, tian, ren and di to their right, and zong below them. It counts and rates nothing itself.
 * GridDiagram decides from the lengths of surname and given name where a placeholder is needed,
 * and passes each grid to GridBox, which takes its colour from luckInk as the badges do.
 */
import { View } from 'react-native';
import { useTexts } from '@/ui/text/contexts';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { NameAnalysis, NameGrid } from '../analyzeName';
import { luckInk } from './LuckBadge';
import { TEXTS } from './nameTexts';

/** The name from top to bottom, each grid beside the characters that it adds up. */
export function GridDiagram({ analysis }: { analysis: NameAnalysis }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(diagramStyles);
  const { chars, grids, surnameLength } = analysis;
  // A surname of one character gets the placeholder above it. 欧阳 already has two, so nothing is
  // added there.
  const singleSurname = surnameLength === 1;
  // What the surname leaves over is the given name: 诸葛亮 has 3 characters, and 3 - 2 = 1 puts the
  // placeholder below the last one.
  const singleGiven = chars.length - surnameLength === 1;
  // One element serves both ends, so a name of two characters with a surname of one shows it
  // twice. React elements are immutable, so using one in two places is fine.
  const virtual = (
    <View style={styles.virtual}>
      <Text style={styles.virtualText}>{t.virtual}</Text>
    </View>
  );
  // The row stretches its columns to the height of the tallest, which gives the right one room to
  // spread its three boxes and the left one room to centre its single box.
  return (
    <View style={styles.diagram} testID="name-diagram">
      <View style={styles.columns}>
        <View style={[styles.side, styles.middle]}>
          <GridBox grid={grids.wai} />
        </View>
        <View style={styles.name}>
          {singleSurname && virtual}
          {chars.map(({ char, strokes }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a character may come twice
            <View key={index} style={styles.cell}>
              <OriginalText hans={char} trad={char} style={styles.char} />
              <Text style={styles.strokes}>{t.strokes(strokes)}</Text>
            </View>
          ))}
          {singleGiven && virtual}
        </View>
        <View style={[styles.side, styles.spread]}>
          <GridBox grid={grids.tian} />
          <GridBox grid={grids.ren} />
          <GridBox grid={grids.di} />
        </View>
      </View>
      <View style={styles.total}>
        <GridBox grid={grids.zong} />
      </View>
      {(singleSurname || singleGiven) && <Text style={styles.strokes}>{t.virtualNote}</Text>}
    </View>
  );
}

function GridBox({ grid }: { grid: NameGrid }) {
  const { c } = useTheme();
  const styles = useStyles(diagramStyles);
  const { name, value, element, luck } = grid;
  // Only the line with element and rating takes the colour of the rating; the name and the number
  // keep the same ink in every box.
  return (
    <View style={styles.box}>
      <Text style={styles.grid}>{name}</Text>
      <Text style={styles.value}>{value}</Text>
      <View style={styles.rating}>
        <Words words={[`${element} · `, luck]} style={[styles.luck, { color: luckInk(c, luck) }]} />
      </View>
    </View>
  );
}

/**
 * Sizes that have to hold text grow with the font scale: at 1.3 the widest diagram is 440 × 1.3 =
 * 572 and the column of the name at least 78.
 */
const diagramStyles = sheetOf((c) => ({
  diagram: { gap: 10, width: '100%', maxWidth: Math.round(440 * c.fontScale), alignSelf: 'center' },
  columns: { flexDirection: 'row', gap: 8 },
  side: { flex: 1, gap: 8 },
  middle: { justifyContent: 'center' },
  spread: { justifyContent: 'space-between' },
  name: {
    justifyContent: 'space-around',
    gap: 10,
    minWidth: Math.round(60 * c.fontScale),
    paddingHorizontal: 6,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: c.lineStrong,
  },
  cell: { alignItems: 'center' },
  char: { fontSize: 24, lineHeight: 32, fontWeight: '900', color: c.ink },
  strokes: { fontSize: 12, lineHeight: 17, color: c.muted },
  virtual: { alignItems: 'center' },
  virtualText: { fontSize: 12, lineHeight: 17, color: c.muted },
  total: { width: '50%', alignSelf: 'center' },
  box: {
    alignItems: 'center',
    paddingHorizontal: 4,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  grid: { fontSize: 12, lineHeight: 17, fontWeight: '800', color: c.muted },
  value: { fontSize: 24, lineHeight: 30, fontWeight: '900', color: c.ink },
  rating: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  luck: { fontSize: 12, lineHeight: 17, fontWeight: '800' },
}));
