/*
 * Draws a pill that shows whether it is chosen and reports presses. It keeps no state: the choice
 * changes only when the caller passes another `selected`.
 */
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';
import { Pressable } from './Pressable';

interface ChipProps {
  title: string;
  /** Left out where a tap does something and chooses nothing. */
  selected?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One choice of a wrapping row. */
export function Chip({ title, selected, onPress, testID }: ChipProps) {
  const styles = useStyles(chipStyles);
  // An undefined `selected` is passed on as it is, since false would announce a choice that is not
  // taken. The reach of 5 above and below makes 44 of the height of 34.
  return (
    <Pressable
      style={[styles.chip, selected && styles.chosen]}
      onPress={onPress}
      accessibilityState={{ selected }}
      hitSlop={{ top: 5, bottom: 5 }}
      testID={testID}
    >
      <Text style={[styles.text, selected && styles.chosenText]}>{title}</Text>
    </Pressable>
  );
}

/**
 * `chosen` and `chosenText` belong together: one without the other would put text on a background
 * of its own colour.
 */
const chipStyles = sheetOf((c) => ({
  chip: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 999,
    backgroundColor: c.track,
  },
  chosen: { backgroundColor: c.brand },
  text: { fontSize: 13, fontWeight: '800', color: c.brand },
  chosenText: { color: c.onBrand },
}));
