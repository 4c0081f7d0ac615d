/*
 * Lays a sheet over the app in a modal window, with a shade behind it that catches taps. It keeps
 * no open state: the modal is visible for as long as the parent renders this component.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useA11y } from './contexts';
import { Modal } from './Modal';
import { Pressable } from './Pressable';
import type { Palette } from './palette';
import { sheetOf } from './styles';

interface BottomSheetProps {
  palette: Palette;
  /**
   * Has to make the parent stop rendering the sheet, or it stays open.
   */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet at the foot of the screen. A tap beside it or the system's way back closes it. */
export function BottomSheet({ palette, onClose, children }: BottomSheetProps) {
  const styles = sheetStyles(palette);
  const a11y = useA11y();
  // Added to the padding to keep the content clear of the system's area at the foot: an inset of
  // 34 gives 46, none gives 12.
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal visible transparent animationType="fade" onRequestClose={onClose}>
      <View style={styles.window}>
        <Pressable
          style={styles.shade}
          onPress={onClose}
          accessibilityLabel={a11y('关闭', 'Close')}
          tabIndex={-1}
        />
        <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>{children}</View>
      </View>
    </Modal>
  );
}

/**
 * The sheet takes at most 80% of the height, which leaves some shade to tap.
 */
const sheetStyles = sheetOf((c) => ({
  window: { flex: 1, justifyContent: 'flex-end' },
  shade: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  sheet: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '80%',
    alignSelf: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderTopWidth: 1,
    borderTopColor: c.line,
    backgroundColor: c.card,
  },
}));
