import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { isPhone } from '@/platform/isPhone';
import { wantsStillness } from '@/platform/stillness';

const DURATION = 280;

interface AppearingProps {
  shown: boolean;
  /** How long it waits for others that come before it, in milliseconds. */
  after?: number;
  /** Drawn from left to right, as with a brush. */
  brushed?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades its content in and out. Content that is shown from the beginning is there at once. */
export function Appearing({ shown, after = 0, brushed = false, style, children }: AppearingProps) {
  const [ink] = useState(() => new Animated.Value(shown ? 1 : 0));
  useEffect(() => {
    const toValue = shown ? 1 : 0;
    if (wantsStillness()) return ink.setValue(toValue);
    const drawing = Animated.timing(ink, {
      toValue,
      delay: after,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: isPhone,
    });
    drawing.start();
    return () => drawing.stop();
  }, [ink, shown, after]);
  return (
    <Animated.View
      style={[
        style,
        { opacity: ink },
        brushed && { transformOrigin: 'left', transform: [{ scaleX: ink }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
