import type { ComponentPropsWithRef } from 'react';
import { TextInput as PlatformInput, type TextStyle } from 'react-native';
import { useShown } from './useShown';

/** The platform's input. Its placeholder follows the script; what the user types stays as typed. */
export function TextInput({
  placeholder,
  accessibilityLabel,
  style,
  ...props
}: ComponentPropsWithRef<typeof PlatformInput>) {
  const shown = useShown();
  return (
    <PlatformInput
      allowFontScaling={false}
      {...props}
      style={[endsWithDots, style]}
      placeholder={shown(placeholder)}
      accessibilityLabel={shown(accessibilityLabel)}
    />
  );
}

// Phones end a placeholder that is too long with dots by themselves; browsers have to be told.
const endsWithDots = { textOverflow: 'ellipsis' } as TextStyle;
