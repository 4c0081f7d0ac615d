/*
 * Draws the plate as rows of three palaces in the order of GRID, the centre with its own component
 * and the others with PalaceCell. It keeps no selection itself: a press reports the number of the
 * palace through onSelect, and the highlight moves only when the parent passes a new `selected`.
 * From the reading it takes just the roles found in each palace, so that the cells can mark them.
 */
import { View } from 'react-native';
import { directionIn } from '@/daily/calendar/englishNames';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles } from '@/ui/theme/theme';
import type { QimenChart } from '../castQimen';
import { GRID, PALACES, type PalaceNumber } from '../palaces';
import type { FocusPalace } from '../readings/readQimen';
import { PalaceCell } from './PalaceCell';
import { TEXTS } from './qimenTexts';

interface BoardProps {
  chart: QimenChart;
  /**
   * Only the first entry for a palace is used, so each palace should come once, as readQimen
   * delivers it. A palace without an entry gets an empty list and is drawn unmarked.
   */
  focus: readonly FocusPalace[];
  /**
   * Null selects nothing; the centre can be selected like any other palace, as 5.
   */
  selected: PalaceNumber | null;
  onSelect: (palace: PalaceNumber) => void;
}

/** On a phone the palaces have no room for larger texts, on a small one not even for these. */
const MAX_SCALE = 1.15;
/**
 * The limit itself is not small: at 359 texts are capped at a scale of 1, at 360 they may grow to
 * 1.15.
 */
const SMALL_PHONE = 360;

/** The nine palaces, the south at the top. */
export function Board({ chart, focus, selected, onSelect }: BoardProps) {
  const { wide, width } = useResponsive();
  const styles = useStyles(boardStyles);
  return (
    <Capped max={width < SMALL_PHONE ? 1 : MAX_SCALE}>
      <View style={!wide && styles.fullWidth} testID="qimen-board">
        {GRID.map((row) => (
          <View key={row.join('')} style={styles.row}>
            {row.map((number) => (
              <View key={number} style={styles.place}>
                {number === 5 ? (
                  <Centre
                    stem={chart.centre}
                    isSelected={selected === 5}
                    onSelect={() => onSelect(5)}
                  />
                ) : (
                  <PalaceCell
                    palace={chart.palaces[number]}
                    hasZhiFu={chart.zhiFu.palace === number}
                    hasZhiShi={chart.zhiShi.palace === number}
                    roles={focus.find(({ palace }) => palace === number)?.roles ?? []}
                    isSelected={selected === number}
                    onSelect={() => onSelect(number)}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </Capped>
  );
}

interface CentreProps {
  stem: string;
  isSelected: boolean;
  /**
   * Takes no number, since Board has already bound it to palace 5.
   */
  onSelect: () => void;
}

/** The centre has only its stem, and room for the directions. */
function Centre({ stem, isSelected, onSelect }: CentreProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(boardStyles);
  // The directions follow the grid around it, so east is on the left and west on the right.
  // `selected` has to come after `centre` in the styles, or its border would be overridden by the
  // plain one.
  return (
    <Pressable
      style={[styles.centre, isSelected && styles.selected]}
      onPress={onSelect}
      accessibilityLabel={t.centrePalace(PALACES[5].label, stem)}
      accessibilityState={{ selected: isSelected }}
      testID="palace-5"
    >
      <Text style={styles.direction}>{directionIn(lang, '南')}</Text>
      <View style={styles.middle}>
        <Text style={styles.direction}>{directionIn(lang, '东')}</Text>
        <View style={styles.own}>
          <Text style={styles.stem}>{stem}</Text>
          <Text style={styles.label}>{`${PALACES[5].label} ${t.centre}`}</Text>
        </View>
        <Text style={styles.direction}>{directionIn(lang, '西')}</Text>
      </View>
      <Text style={styles.direction}>{directionIn(lang, '北')}</Text>
    </Pressable>
  );
}

/**
 * The margins of -1 let each border lie over that of the next cell, so that two neighbours share
 * one line instead of showing a double one. The cells in PalaceCell do the same and must keep the
 * same values. flexGrow stretches the centre to the height of its row, which the taller neighbours
 * may set.
 */
const boardStyles = sheetOf((c) => ({
  // Nearly as wide as the window: every bit makes the characters larger.
  fullWidth: { marginHorizontal: -14 },
  row: { flexDirection: 'row' },
  place: { width: '33.333%' },
  centre: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    marginRight: -1,
    marginBottom: -1,
    paddingVertical: 5,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.bg,
  },
  selected: { borderWidth: 3, borderColor: c.gold },
  middle: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  own: { alignItems: 'center' },
  stem: { fontSize: 23, lineHeight: 28, fontWeight: '800', color: c.muted },
  label: { fontSize: 11, lineHeight: 16, color: c.muted },
  direction: { fontSize: 11, lineHeight: 16, color: c.muted },
}));
