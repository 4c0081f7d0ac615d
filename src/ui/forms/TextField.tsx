import { type KeyboardTypeOptions, Platform, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { useTheme } from '../theme/theme';

/** The keyboard with digits, minus and point: Android and iPhones each know another name for it. */
export const SIGNED_NUMBERS = Platform.OS === 'android' ? 'numeric' : 'numbers-and-punctuation';

interface TextFieldProps {
  label: string;
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  /** Holds several lines, and grows with them. */
  multiline?: boolean;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
  /** Can't be written in for now. */
  disabled?: boolean;
  autoFocus?: boolean;
  /** Only the box: the label is left to screen readers. */
  bare?: boolean;
  testID?: string;
}

/** A labelled box to write in. */
export function TextField({
  label,
  value,
  onChange,
  placeholder,
  multiline = false,
  maxLength,
  keyboardType,
  disabled = false,
  autoFocus,
  bare = false,
  testID,
}: TextFieldProps) {
  const { c, styles: shared } = useTheme();
  return (
    <View style={!bare && shared.field}>
      {!bare && <Text style={shared.label}>{label}</Text>}
      <TextInput
        style={[shared.input, multiline && fieldStyles.lines, disabled && fieldStyles.disabled]}
        value={value}
        onChangeText={onChange}
        placeholder={placeholder}
        placeholderTextColor={c.muted}
        accessibilityLabel={label}
        multiline={multiline}
        maxLength={maxLength}
        keyboardType={keyboardType}
        editable={!disabled}
        autoFocus={autoFocus}
        testID={testID}
      />
    </View>
  );
}

// Phones let a field grow by themselves; browsers have to be told.
const growing = { fieldSizing: 'content' } as TextStyle;

const fieldStyles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  lines: {
    minHeight: 96,
    // A longer text scrolls, so that what follows it stays in reach.
    maxHeight: 320,
    paddingVertical: 12,
    textAlignVertical: 'top',
    ...growing,
  },
});
