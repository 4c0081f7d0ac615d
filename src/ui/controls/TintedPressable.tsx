import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { Pressable } from './Pressable';

interface TintedPressableProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card or a row that is tinted while a finger holds it. Without `onPress` it is only read. */
export function TintedPressable({ style, ...props }: TintedPressableProps) {
  const { styles: shared } = useTheme();
  const styles = useStyles(tintStyles);
  if (!props.onPress) {
    return (
      <View style={style} testID={props.testID}>
        {props.children}
      </View>
    );
  }
  return (
    <Pressable
      {...props}
      style={({ pressed }) => [shared.ringInside, style, pressed && styles.pressed]}
    />
  );
}

const tintStyles = sheetOf((c) => ({ pressed: { backgroundColor: c.cardAlt } }));
