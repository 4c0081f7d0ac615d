/*
 * Draws a set of options as a grid of buttons with one marked as chosen. The chosen option lives
 * with the caller: a tap hands the option to onChange, and the mark moves once a new value comes
 * back in. Cell width follows from the widest word among the displayed names, so the grid depends
 * on the names, not on the raw options.
 */
import { Cells } from '../cards/Cells';
import { Pressable } from '../controls/Pressable';
import { widestWord } from '../text/roughWidth';
import { Text } from '../text/Text';
import { useShown } from '../text/useShown';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';

/**
 * Sets the text size and also scales the cell width, so the two stay in step.
 */
const FONT_SIZE = 17;

interface ChoiceGridProps {
  /** Only for screen readers. */
  label: string;
  /**
   * Serve as React keys and in test ids, so they must differ from one another.
   */
  options: readonly string[];
  /** What an option is called on the screen; left out, it names itself. */
  nameOf?: (option: string) => string;
  /**
   * Compared with the raw option, not its displayed name; without a match no cell is marked.
   */
  value: string;
  onChange: (option: string) => void;
  testID?: string;
}

/** A dozen choices that exclude each other, six in a row where they have room. */
export function ChoiceGrid({
  label,
  options,
  nameOf = (option) => option,
  value,
  onChange,
  testID,
}: ChoiceGridProps) {
  const shown = useShown();
  const styles = useStyles(gridStyles);
  return (
    <Cells
      inRow={6}
      width={widestWord(options.map(nameOf)) * FONT_SIZE + 6}
      style={styles.grid}
      role="group"
      aria-label={shown(label)}
    >
      {options.map((option) => (
        <Pressable
          key={option}
          style={[styles.cell, option === value && styles.chosen]}
          accessibilityState={{ selected: option === value }}
          onPress={() => onChange(option)}
          testID={testID && `${testID}-${option}`}
        >
          <Text style={[styles.text, option === value && styles.chosenText]}>{nameOf(option)}</Text>
        </Pressable>
      ))}
    </Cells>
  );
}

/**
 * The chosen styles come later in the style arrays, so they override the border, background and
 * text colour.
 */
const gridStyles = sheetOf((c) => ({
  grid: { gap: 8 },
  cell: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand, backgroundColor: c.brand },
  text: { fontSize: FONT_SIZE, fontWeight: '800', color: c.ink },
  chosenText: { color: c.onBrand },
}));
