import { type ComponentPropsWithRef, use } from 'react';
import { TextInput as PlatformInput } from 'react-native';
import { ScriptContext } from './contexts';
import { toHant } from './script';

/** The platform's input. Its placeholder follows the script; what the user types stays as typed. */
export function TextInput({
  placeholder,
  accessibilityLabel,
  ...props
}: ComponentPropsWithRef<typeof PlatformInput>) {
  const shown = use(ScriptContext) === 'hant' ? toHant : <T,>(text: T) => text;
  return (
    <PlatformInput
      allowFontScaling={false}
      {...props}
      placeholder={shown(placeholder)}
      accessibilityLabel={shown(accessibilityLabel)}
    />
  );
}
