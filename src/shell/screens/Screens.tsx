import { Activity, Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { useRoot } from '@/app/state';
import { Button } from '@/ui/Button';
import { useA11y } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useReturnFocus } from '@/ui/windows/returnFocus';
import type { ScreenKey } from '../screenKeys';
import { SCREENS } from './table';

/**
 * Draws the screen on top. Those below it are kept out of sight and at rest, so that the way back
 * leads to the place in a long list that was left.
 */
export function Screens() {
  const stack = useRoot((state) => state.stack);
  return stack.map((key, depth) => (
    <Activity
      // biome-ignore lint/suspicious/noArrayIndexKey: its place tells a screen from a second of its kind
      key={`${depth}:${key}`}
      mode={depth === stack.length - 1 ? 'visible' : 'hidden'}
    >
      <ScreenView screen={key} isOpened={depth > 0} />
    </Activity>
  ));
}

function ScreenView({ screen, isOpened }: { screen: ScreenKey; isOpened: boolean }) {
  const { Screen } = SCREENS[screen];
  // The way back also leads to the row or tile that was pressed.
  useReturnFocus(isOpened);
  return (
    <Guard>
      <Screen />
    </Guard>
  );
}

/** Keeps the bars in reach when a screen can't be drawn, as when its code can't be fetched. */
class Guard extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return <Failed onRetry={() => this.setState({ failed: false })} />;
  }
}

function Failed({ onRetry }: { onRetry: () => void }) {
  const { styles } = useTheme();
  const a11y = useA11y();
  return (
    <View style={[styles.content, { gap: 16 }]}>
      <Text style={styles.paragraph}>
        {a11y(
          '这一页没能打开。你的数据都还在，再试一次就好。',
          'This page could not be opened. Your data is safe; please try again.',
        )}
      </Text>
      <Button title={a11y('再试一次', 'Try again')} onPress={onRetry} />
    </View>
  );
}
