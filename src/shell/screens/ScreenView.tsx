import { Suspense } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '@/ui/theme';
import type { ScreenKey } from '../screenKeys';
import { SCREENS } from './table';

/** Draws the screen of a key. Only the top screen exists; a new one starts afresh. */
export function ScreenView({ screen }: { screen: ScreenKey }) {
  const { Screen } = SCREENS[screen];
  return (
    <Suspense fallback={<Loading />}>
      <Screen key={screen} />
    </Suspense>
  );
}

function Loading() {
  const { c } = useTheme();
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <ActivityIndicator color={c.brand} />
    </View>
  );
}
