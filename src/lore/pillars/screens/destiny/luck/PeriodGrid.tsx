import { memo } from 'react';
import { View } from 'react-native';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import { Pressable } from '@/ui/controls/Pressable';
import { Text } from '@/ui/text/Text';
import { shareOfRow } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

interface Period {
  /** Which decade, year, month or day it is: "8–17". */
  name: string;
  /** The years before the first decade have no common one. */
  ganZhi: StemBranch | '小运';
  /** What the pillar is to the person, and the like. */
  notes?: readonly string[];
}

interface PeriodGridProps {
  periods: readonly Period[];
  columns: 1 | 4 | 5 | 7;
  selected?: number | null;
  /** Left out where there is nothing more to see. */
  onPick?: (index: number) => void;
  testID?: string;
}

/** Decades, years, months or days with their pillars. */
export function PeriodGrid({ periods, columns, selected, onPick, testID }: PeriodGridProps) {
  const styles = useStyles(gridStyles, 1.15);
  return (
    <View style={styles.grid}>
      {periods.map((period, index) => (
        <View key={period.name} style={[styles.place, { width: shareOfRow(columns) }]}>
          <Cell
            period={period}
            index={index}
            isSelected={index === selected}
            onPick={onPick}
            testID={testID}
          />
        </View>
      ))}
    </View>
  );
}

interface CellProps extends Pick<PeriodGridProps, 'onPick' | 'testID'> {
  period: Period;
  index: number;
  isSelected: boolean;
}

/** Memoized, so that a tap redraws only two of them. */
const Cell = memo(function Cell({ period, index, isSelected, onPick, testID }: CellProps) {
  const styles = useStyles(gridStyles, 1.15);
  const { name, ganZhi, notes = [] } = period;
  const texts = (
    <>
      <Text style={[styles.name, isSelected && styles.onChosen]}>{name}</Text>
      <Text style={[styles.pillar, isSelected && styles.onChosen]}>{ganZhi}</Text>
      {notes.length > 0 && (
        <View style={styles.notes}>
          {notes.map((note, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a note may come twice
            <Text key={place} style={[styles.note, isSelected && styles.onChosen]}>
              {note}
            </Text>
          ))}
        </View>
      )}
    </>
  );
  if (!onPick) return <View style={styles.cell}>{texts}</View>;
  return (
    <Pressable
      style={[styles.cell, styles.choice, isSelected && styles.chosen]}
      accessibilityState={{ selected: isSelected }}
      onPress={() => onPick(index)}
      testID={testID && `${testID}-${index}`}
    >
      {texts}
    </Pressable>
  );
});

const GAP = 6;

const gridStyles = sheetOf((c) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  place: { paddingVertical: GAP / 2 },
  cell: { flexGrow: 1, alignItems: 'center', paddingVertical: 6 },
  choice: {
    marginHorizontal: GAP / 2,
    minHeight: 48,
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand, backgroundColor: c.brand },
  name: { fontSize: 11, lineHeight: 16, fontVariant: ['tabular-nums'], color: c.muted },
  pillar: { fontSize: 15, lineHeight: 22, fontWeight: '800', color: c.ink },
  // Side by side where there is room.
  notes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  note: { fontSize: 11, lineHeight: 15, color: c.muted },
  onChosen: { color: c.onBrand },
}));
