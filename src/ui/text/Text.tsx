import { type ComponentPropsWithRef, type ReactNode, use } from 'react';
import { Text as PlatformText } from 'react-native';
import { ScriptContext } from './contexts';
import { toHant } from './script';

/** The platform's text, in the characters that the user reads. */
export function Text({
  children,
  accessibilityLabel,
  ...props
}: ComponentPropsWithRef<typeof PlatformText>) {
  const traditional = use(ScriptContext) === 'hant';
  return (
    <PlatformText
      // The palette's font scale follows the phone's, as far as the screens have room.
      allowFontScaling={false}
      {...props}
      accessibilityLabel={traditional ? toHant(accessibilityLabel) : accessibilityLabel}
    >
      {traditional ? converted(children) : children}
    </PlatformText>
  );
}

/** Texts, also within lists; elements convert their own. */
function converted(children: ReactNode): ReactNode {
  return Array.isArray(children) ? children.map(converted) : toHant(children);
}
