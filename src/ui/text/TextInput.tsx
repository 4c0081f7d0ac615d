import { type ComponentPropsWithRef, use } from 'react';
import { TextInput as PlatformInput, type TextStyle } from 'react-native';
import { ScriptContext } from './contexts';
import { toHant } from './script';

/** The platform's input. Its placeholder follows the script; what the user types stays as typed. */
export function TextInput({
  placeholder,
  accessibilityLabel,
  style,
  ...props
}: ComponentPropsWithRef<typeof PlatformInput>) {
  const shown = use(ScriptContext) === 'hant' ? toHant : <T,>(text: T) => text;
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
