/*
 * Draws one checkbox row that keeps no state of its own. A tap hands the opposite of checked to
 * onChange, and the box changes only when the parent passes the new value back. The whole row is
 * the target of the tap and carries the checkbox role, so the icon is hidden from screen readers.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

interface CheckRowProps {
  title: string;
  checked: boolean;
  /**
   * Receives the value wanted, not the present one: a tap on a checked row passes false.
   */
  onChange: (checked: boolean) => void;
  testID: string;
}

/** Something to be taken along or left out; stands in a FieldCard. */
export function CheckRow({ title, checked, onChange, testID }: CheckRowProps) {
  const { c } = useTheme();
  const styles = useStyles(checkStyles);
  return (
    <TintedPressable
      role="checkbox"
      accessibilityState={{ checked }}
      style={styles.row}
      onPress={() => onChange(!checked)}
      testID={testID}
    >
      <Ionicons
        name={checked ? 'checkbox' : 'square-outline'}
        size={22}
        color={checked ? c.brand : c.mutedSoft}
        aria-hidden
      />
      <Text style={styles.title}>{title}</Text>
    </TintedPressable>
  );
}

const checkStyles = sheetOf((c) => ({
  // The first row's hairline lies under the card's own border.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginTop: -1,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  title: { flex: 1, fontSize: 15, fontWeight: '700', color: c.ink },
}));
