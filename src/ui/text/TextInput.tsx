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
      style={[asOnPhones, style]}
      placeholder={shown(placeholder)}
      accessibilityLabel={shown(accessibilityLabel)}
    />
  );
}

// Browsers have to be told to end a placeholder that is too long with dots, and to let an input get
// narrower than some twenty letters.
const asOnPhones = { textOverflow: 'ellipsis', minWidth: 0 } as TextStyle;
