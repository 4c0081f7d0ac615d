import { type ReactNode, useEffect } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStyles } from '@/ui/theme/theme';
import { sheetOf } from '../theme/styles';
import { Modal } from './Modal';
import { Shade } from './Shade';

interface BottomSheetProps {
  /** What the sheet is for, read aloud as it opens. */
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A sheet at the foot of the screen. A tap beside it or the system's way back closes it. */
export function BottomSheet({ title, onClose, children }: BottomSheetProps) {
  const styles = useStyles(sheetStyles);
  const { bottom } = useSafeAreaInsets();
  // The keyboard would take the first tap on the sheet.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <Modal title={title} visible transparent animationType="fade" onRequestClose={onClose}>
      <View style={styles.window}>
        <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>{children}</View>
        <Shade onPress={onClose} />
      </View>
    </Modal>
  );
}

const sheetStyles = sheetOf((c) => ({
  window: { flex: 1, justifyContent: 'flex-end' },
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
