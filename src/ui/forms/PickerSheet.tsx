import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '../controls/Pressable';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';
import { Modal } from '../windows/Modal';

interface PickerSheetProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A page of its own over the screen, closed by its button or the system's way back. */
export function PickerSheet({ visible, title, onClose, children }: PickerSheetProps) {
  const { c, styles: shared } = useTheme();
  const a11y = useA11y();
  // The app's own insets: a safe area that measures itself finds none in a window that slides in.
  const { top, right, bottom, left } = useSafeAreaInsets();
  const insets = { paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return (
    <Modal title={title} visible={visible} animationType="slide" onRequestClose={onClose}>
      <View style={{ height: top, backgroundColor: c.bgRaised }} />
      <View style={[shared.sheet, insets]}>
        <View style={shared.sheetHeader}>
          <Text style={shared.sheetTitle} role="heading">
            {title}
          </Text>
          <Pressable
            onPress={onClose}
            hitSlop={10}
            accessibilityLabel={a11y('关闭', 'Close')}
            testID="sheet-close"
          >
            <Ionicons name="close" size={24} color={c.brand} aria-hidden />
          </Pressable>
        </View>
        {children}
      </View>
    </Modal>
  );
}
