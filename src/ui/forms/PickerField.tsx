/*
 * Draws a label over a pressable box with the current value or, when that is empty, the
 * placeholder. It holds no state and opens nothing itself: onPress leaves that to the caller.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';

interface PickerFieldProps {
  /**
   * Also spoken together with the value, because an accessibility label replaces the text inside
   * the box for screen readers.
   */
  label: string;
  /**
   * An empty string counts as no value: the placeholder takes its place, in its own style, on the
   * screen and in the spoken label.
   */
  value: string;
  placeholder?: string;
  onPress: () => void;
  /** Shares a row with other fields. */
  flex?: boolean;
  icon?: ComponentProps<typeof Ionicons>['name'];
  /** Stands at the right of the label. */
  aside?: ReactNode;
  testID?: string;
}

/** A labelled box that shows a value and opens what changes it. */
export function PickerField({
  label,
  value,
  placeholder = '',
  onPress,
  flex = false,
  icon = 'chevron-down',
  aside,
  testID,
}: PickerFieldProps) {
  const { c, styles: shared } = useTheme();
  return (
    <View style={[shared.field, flex && shared.inlineField]}>
      <View style={shared.headRow}>
        <Text style={shared.label}>{label}</Text>
        {aside}
      </View>
      <Pressable
        style={shared.pickerField}
        onPress={onPress}
        accessibilityLabel={`${label} ${value || placeholder}`}
        testID={testID}
      >
        <Text style={value ? shared.pickerValue : shared.pickerPlaceholder} numberOfLines={2}>
          {value || placeholder}
        </Text>
        <Ionicons name={icon} size={18} color={c.faint} aria-hidden />
      </Pressable>
    </View>
  );
}
