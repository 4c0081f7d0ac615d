/*
 * Lays options out as a grid on a full page, scrolls to the chosen one and lets arrow keys move
 * the focus. The row constants feed both the styles and the scroll offset, so the offset is
 * computed rather than measured. Cell refs are stored by option index, and the key handler finds
 * its target by adding a step to the index of the focused cell.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Text } from '../text/Text';
import { COMPACT_MAX_WIDTH, shareOfRow } from '../theme/responsive';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';
import { PickerSheet } from './PickerSheet';

const CELL = 52;
const MARGIN = 5;
/**
 * The margin counts above and below the cell: 52 + 2 * 5 = 62.
 */
const ROW = CELL + 2 * MARGIN;
const PADDING = 16;
/**
 * Rows left in view above the chosen one, to show that the list goes on upwards.
 */
const ROWS_ABOVE = 3;
/** By the keys that turn a page. */
const ROWS_TURNED = 5;

interface OptionSheetProps<Key extends string | number> {
  visible: boolean;
  title: string;
  options: readonly { key: Key; text: string }[];
  selected: Key | null;
  onPick: (key: Key) => void;
  onClose: () => void;
  /**
   * Sets the cell width, the scroll row and the up and down steps alike.
   */
  columns?: number;
}

/** A sheet of options in a grid; picking one closes it. */
export function OptionSheet<Key extends string | number>({
  visible,
  title,
  options,
  selected,
  onPick,
  onClose,
  columns = 3,
}: OptionSheetProps<Key>) {
  const styles = useStyles(optionStyles);
  const scroll = useRef<ScrollView>(null);
  const cells = useRef<(View | null)[]>([]);
  // Gives -1 when nothing is selected; the row below then comes out negative and no scroll
  // happens.
  const chosen = options.findIndex(({ key }) => key === selected);
  // Runs when the content gets its size, since there is nothing to scroll before that. With index
  // 50 and 3 columns, the row is 16 - 3 = 13 and y is 16 + 13 * 62 = 822.
  const showChosen = () => {
    const row = Math.floor(chosen / columns) - ROWS_ABOVE;
    if (row > 0) scroll.current?.scrollTo({ y: PADDING + row * ROW, animated: false });
  };
  return (
    <PickerSheet visible={visible} title={title} onClose={onClose}>
      <ScrollView ref={scroll} contentContainerStyle={styles.grid} onContentSizeChange={showChosen}>
        {options.map(({ key, text }, index) => (
          <View
            key={key}
            style={{ width: shareOfRow(columns) }}
            {...arrowKeys(columns, (by) => cells.current[index + by])}
          >
            <Pressable
              ref={(cell) => {
                cells.current[index] = cell;
              }}
              style={[styles.cell, key === selected && styles.chosen]}
              accessibilityState={{ selected: key === selected }}
              onPress={() => {
                onPick(key);
                onClose();
              }}
              testID={`option-${key}`}
            >
              <Text style={[styles.text, key === selected && styles.chosenText]}>{text}</Text>
            </Pressable>
          </View>
        ))}
      </ScrollView>
    </PickerSheet>
  );
}

/** In browsers the arrow keys go through the grid: a year of birth lies ninety options down. */
function arrowKeys(columns: number, at: (by: number) => View | null | undefined): object {
  // With 3 columns, ArrowDown moves by 3 and PageDown by 15.
  const steps: Record<string, number> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    ArrowUp: -columns,
    ArrowDown: columns,
    PageUp: -ROWS_TURNED * columns,
    PageDown: ROWS_TURNED * columns,
  };
  return {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      // Other keys look up step 0, the cell itself, and are turned away on the next line. A step
      // beyond either end finds no cell, so the focus stays and the browser keeps its default.
      const next = at(steps[event.key] ?? 0);
      if (!(event.key in steps) || !next) return;
      // Keeps the browser from also scrolling the page for this key.
      event.preventDefault();
      next.focus();
    },
  };
}

const optionStyles = sheetOf((c) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    maxWidth: COMPACT_MAX_WIDTH,
    alignSelf: 'center',
    padding: PADDING,
  },
  cell: {
    height: CELL,
    margin: MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand, backgroundColor: c.brand },
  text: { textAlign: 'center', fontSize: 15, fontWeight: '700', color: c.ink },
  chosenText: { color: c.onBrand },
}));
