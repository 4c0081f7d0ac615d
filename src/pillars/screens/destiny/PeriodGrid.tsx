/*
 * Draws pillars in a grid of equal columns, each cell with a name, the pillar and optional notes.
 * The same cell content goes into a button when the caller listens for picks and into a plain view
 * when it does not. The grid remembers no selection: it reports the tapped position and waits for
 * the caller to pass it back.
 */
import { View } from 'react-native';
import type { StemBranch } from '@/calendar/ganZhi';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import { capScale } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';

/**
 * `name` is also the React key, so it must be unique within a grid, and notes must differ within a
 * cell.
 */
interface Cell {
  /** Which decade, year, month or day it is: "8–17 岁". */
  name: string;
  ganZhi: StemBranch;
  /** What the pillar is to the person, and the like. */
  notes?: readonly string[];
}

interface PeriodGridProps {
  cells: readonly Cell[];
  columns: 4 | 5 | 7;
  /**
   * A position in `cells`. Null, undefined and -1 match no cell, so nothing is marked.
   */
  selected?: number | null;
  /** Left out where there is nothing more to see. */
  onPick?: (index: number) => void;
  /**
   * Choices add their position to it, as in luck-step-0; plain cells carry none.
   */
  testID?: string;
}

/** Decades, years, months or days with their pillars. */
export function PeriodGrid({ cells, columns, selected, onPick, testID }: PeriodGridProps) {
  const styles = gridStyles(capScale(useTheme().c, 1.15));
  return (
    <View style={styles.grid} testID={testID}>
      {cells.map(({ name, ganZhi, notes = [] }, index) => {
        const isSelected = index === selected;
        // The colour for a chosen cell stands last in each style list because later styles win.
        const texts = (
          <>
            <Text style={[styles.name, isSelected && styles.onChosen]}>{name}</Text>
            <Text style={[styles.pillar, isSelected && styles.onChosen]}>{ganZhi}</Text>
            {notes.map((note) => (
              <Text key={note} style={[styles.note, isSelected && styles.onChosen]}>
                {note}
              </Text>
            ))}
          </>
        );
        // Five columns give 20% each. The padding of 3 on each side makes a gap of 6 between
        // neighbours, and the grid's margin of -3 takes back the outer half, so the cells line up
        // with what is around them.
        return (
          <View key={name} style={{ width: `${100 / columns}%`, padding: GAP / 2 }}>
            {onPick ? (
              <Pressable
                style={[styles.cell, styles.choice, isSelected && styles.chosen]}
                accessibilityState={{ selected: isSelected }}
                onPress={() => onPick(index)}
                testID={testID && `${testID}-${index}`}
              >
                {texts}
              </Pressable>
            ) : (
              <View style={styles.cell}>{texts}</View>
            )}
          </View>
        );
      })}
    </View>
  );
}

const GAP = 6;

const gridStyles = sheetOf((c) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { flexGrow: 1, alignItems: 'center', paddingVertical: 6 },
  choice: {
    minHeight: 48,
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand, backgroundColor: c.brand },
  name: { fontSize: 11, lineHeight: 16, fontVariant: ['tabular-nums'], color: c.muted },
  pillar: { fontSize: 16, lineHeight: 22, fontWeight: '800', color: c.ink },
  note: { fontSize: 11, lineHeight: 15, color: c.muted },
  onChosen: { color: c.onBrand },
}));
