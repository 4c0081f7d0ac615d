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

// So phones show a placeholder that is too long; browsers are asked to.
const endsWithDots = { textOverflow: 'ellipsis' } as TextStyle;
