import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface IconProps {
  name: ComponentProps<typeof Ionicons>['name'];
  size: number;
  color: string;
}

/**
 * An icon that says nothing which isn't said beside it. It has its room before the font of the icons comes,
 * so that a first picture doesn't move.
 */
export function Icon(props: IconProps) {
  const { size } = props;
  return (
    <View style={{ width: size, height: size, justifyContent: 'center' }} aria-hidden>
      <Ionicons {...props} />
    </View>
  );
}
