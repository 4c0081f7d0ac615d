import { use } from 'react';
import { TextInput as PlatformInput, type TextInputProps } from 'react-native';
import { ScriptContext } from './contexts';
import { toHant } from './script';

/** The platform's input. Its placeholder follows the script; what the user types stays as typed. */
export function TextInput({ placeholder, accessibilityLabel, ...props }: TextInputProps) {
  const shown = use(ScriptContext) === 'hant' ? toHant : <T,>(text: T) => text;
  return (
    <PlatformInput
      {...props}
      placeholder={shown(placeholder)}
      accessibilityLabel={shown(accessibilityLabel)}
    />
  );
}
