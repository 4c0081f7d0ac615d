import { type ReactNode, use } from 'react';
import { Text as PlatformText, type TextProps } from 'react-native';
import { ScriptContext } from './contexts';
import { toHant } from './script';

/** The platform's text, in the characters that the user reads. */
export function Text({ children, accessibilityLabel, ...props }: TextProps) {
  if (use(ScriptContext) !== 'hant') {
    return (
      <PlatformText {...props} accessibilityLabel={accessibilityLabel}>
        {children}
      </PlatformText>
    );
  }
  return (
    <PlatformText {...props} accessibilityLabel={toHant(accessibilityLabel)}>
      {converted(children)}
    </PlatformText>
  );
}

/** Texts, also within lists; elements convert their own. */
function converted(children: ReactNode): ReactNode {
  return Array.isArray(children) ? children.map(converted) : toHant(children);
}
