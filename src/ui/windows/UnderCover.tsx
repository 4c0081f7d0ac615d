import { createContext, type ReactNode, use, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { shutOutKeys } from '@/platform/window/keys';

/** What hides the app while it is locked or out of sight. */
interface Cover {
  drawn: ReactNode;
  isLocked: boolean;
}

/** Null while the app may be seen. */
export const CoverContext = createContext<Cover | null>(null);

interface UnderCoverProps {
  style?: StyleProp<ViewStyle>;
  /** VoiceOver's gesture for the way back. */
  onAccessibilityEscape?: () => void;
  children: ReactNode;
}

/**
 * Holds what the cover lies over. It stays as it was left, but no screen reader gets to it, and no
 * keyboard while the app is locked.
 */
export function UnderCover({ style, onAccessibilityEscape, children }: UnderCoverProps) {
  const cover = use(CoverContext);
  const isLocked = cover?.isLocked;
  const view = useRef<View>(null);
  useEffect(() => {
    if (isLocked && view.current) return shutOutKeys(view.current);
  }, [isLocked]);
  return (
    <View
      ref={view}
      style={[FILLING, style]}
      onAccessibilityEscape={onAccessibilityEscape}
      // Phones leave out a box that only lays out, and the gesture with it.
      collapsable={false}
      aria-hidden={cover !== null}
      importantForAccessibility={cover ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

const FILLING: ViewStyle = { flex: 1 };
