import { type ComponentPropsWithRef, type ReactNode, use } from 'react';
import { Platform, Text as PlatformText } from 'react-native';
import { toHant } from '@/base/script/script';
import { ScriptContext } from './contexts';

interface TextProps extends ComponentPropsWithRef<typeof PlatformText> {
  /** Of a heading: 1 is the page's title. Phones tell no levels. */
  level?: 1 | 2;
}

/** Signs that only lead the eye, as in "More ›"; a screen reader would spell them out. */
const SIGN = /^✓ | ?[›▾▼▲]$/;

/** The platform's text, in the characters that the user reads. */
export function Text({ children, accessibilityLabel, level = 2, ...props }: TextProps) {
  const traditional = use(ScriptContext) === 'hant';
  const label =
    accessibilityLabel ??
    (typeof children === 'string' && SIGN.test(children) ? children.replace(SIGN, '') : undefined);
  return (
    <PlatformText
      // The palette's font scale follows the phone's, as far as the screens have room.
      allowFontScaling={false}
      {...props}
      {...(Platform.OS === 'web' && props.role === 'heading' && { 'aria-level': level })}
      accessibilityLabel={traditional ? toHant(label) : label}
    >
      {traditional ? converted(children) : children}
    </PlatformText>
  );
}

/** Converts texts, also within lists; elements convert their own. */
function converted(children: ReactNode): ReactNode {
  return Array.isArray(children) ? children.map(converted) : toHant(children);
}
