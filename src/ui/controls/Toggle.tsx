/*
 * Shows a centred title with an arrow that points up while open and down while closed. The caller
 * holds the state and draws the content; this only asks for a change.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { Pressable } from './Pressable';

interface ToggleProps {
  title: string;
  open: boolean;
  /**
   * Gets the state that is wanted, not the present one: a press while `open` is true passes false.
   * Unless the caller then passes the new value back as `open`, nothing changes on screen.
   */
  onToggle: (open: boolean) => void;
  testID: string;
}

/** Opens and closes what stands below it. */
export function Toggle({ title, open, onToggle, testID }: ToggleProps) {
  const { c } = useTheme();
  const styles = useStyles(toggleStyles);
  return (
    <Pressable
      style={styles.toggle}
      onPress={() => onToggle(!open)}
      accessibilityState={{ expanded: open }}
      testID={testID}
    >
      <Text style={styles.title}>{title}</Text>
      <Ionicons name={open ? 'chevron-up' : 'chevron-down'} size={16} color={c.gold} aria-hidden />
    </Pressable>
  );
}

const toggleStyles = sheetOf((c) => ({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 46,
  },
  title: { fontSize: 14, fontWeight: '800', color: c.gold },
}));
