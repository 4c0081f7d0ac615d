import { type ReactNode, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, View } from 'react-native';
import { wantsStillness } from '@/platform/stillness';
import { takeOverFocus } from '../windows/returnFocus';

const DURATION = 420;

interface ExchangeProps {
  /** Names the content; a new name brings new content. */
  stage: string;
  /** Called once the next content has been laid out. */
  onExchange?: () => void;
  children: ReactNode;
}

/** Replaces one content by the next, which fades in while everything below glides to its place. */
export function Exchange({ stage, onExchange, children }: ExchangeProps) {
  const [height] = useState(() => new Animated.Value(0));
  const [ink] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(stage);
  const [glides, setGlides] = useState(false);
  const laidOut = useRef(stage);
  const content = useRef<View>(null);
  if (stage !== drawn) {
    setDrawn(stage);
    setGlides(!wantsStillness());
  }

  const take = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const isNext = laidOut.current !== stage;
    laidOut.current = stage;
    if (isNext) {
      takeOverFocus(content.current);
      onExchange?.();
    }
    if (!isNext || !glides) return height.setValue(layout.height);
    const move = { duration: DURATION, easing: Easing.inOut(Easing.cubic), useNativeDriver: false };
    Animated.parallel([
      Animated.timing(height, { ...move, toValue: layout.height }),
      Animated.timing(ink, { ...move, toValue: 1 }),
    ]).start(() => {
      setGlides(false);
      ink.setValue(0);
    });
  };
  return (
    <Animated.View style={glides && { height, opacity: ink, overflow: 'hidden' }}>
      <View key={stage} ref={content} onLayout={take}>
        {children}
      </View>
    </Animated.View>
  );
}
