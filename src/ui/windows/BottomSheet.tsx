import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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

/** Who taps twice on a button has done so by then. */
const DOUBLE_TAP_MS = 400;

/** A sheet at the foot of the screen. A tap beside it or the system's way back closes it. */
export function BottomSheet({ title, onClose, children }: BottomSheetProps) {
  const styles = useStyles(sheetStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal title={title} visible transparent animationType="fade" onRequestClose={onClose}>
      <View style={styles.window}>
        <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>{children}</View>
        <Shade onPress={onClose} />
        <SecondTap />
      </View>
    </Modal>
  );
}

/** Takes the second tap on what has opened the sheet: it would close that again, or choose something. */
function SecondTap() {
  const [isAwaited, setIsAwaited] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsAwaited(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    isAwaited && <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} />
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
