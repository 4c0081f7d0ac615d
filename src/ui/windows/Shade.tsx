import { StyleSheet } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { useA11y } from '../text/contexts';

/**
 * Dims the screen behind a sheet or a dialog; a tap on it closes them. It comes after them, because
 * a window's first element gets the focus.
 */
export function Shade({ onPress }: { onPress: () => void }) {
  const a11y = useA11y();
  return (
    <Pressable
      style={styles.shade}
      onPress={onPress}
      // VoiceOver would tap the middle, where the sheet or the dialog lies.
      onAccessibilityTap={onPress}
      accessibilityLabel={a11y('关闭', 'Close')}
      tabIndex={-1}
    />
  );
}

const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: -1,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
