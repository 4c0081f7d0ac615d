import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useResponsive } from '../theme/responsive';
import { useTheme } from '../theme/theme';

interface ScreenScrollProps extends Pick<ScrollViewProps, 'onLayout'> {
  children: ReactNode;
  /** Uses the width of two panes where the window has it. */
  wide?: boolean;
  /** The index of the child that stays in sight at the top. */
  sticky?: number;
  /** It ends above the keyboard by itself, and needs no room for that at its end. */
  isAboveKeyboard?: boolean;
  ref?: Ref<ScrollView>;
  testID?: string;
}

/** The scrolling column that holds a screen. */
export function ScreenScroll({
  children,
  wide = false,
  sticky,
  isAboveKeyboard = false,
  onLayout,
  ref,
  testID,
}: ScreenScrollProps) {
  const { styles: shared } = useTheme();
  const layout = useResponsive();
  return (
    <ScrollView
      ref={ref}
      style={{ flex: 1 }}
      contentContainerStyle={[shared.content, wide && layout.wide && shared.contentWide]}
      stickyHeaderIndices={sticky === undefined ? undefined : [sticky]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets={!isAboveKeyboard}
      onLayout={onLayout}
      testID={testID}
    >
      {children}
    </ScrollView>
  );
}
