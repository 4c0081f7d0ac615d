import { type ComponentPropsWithRef, type ReactNode, use } from 'react';
import { Platform, Text as PlatformText } from 'react-native';
import { toHant } from '@/base/script/script';
import { ScriptContext, useLang } from './contexts';

interface TextProps extends ComponentPropsWithRef<typeof PlatformText> {
  /** Of a heading: 1 is the page's title. Phones tell no levels. */
  level?: 1 | 2;
}

/** Signs that only lead the eye, as in "More ›"; a screen reader would spell them out. */
const SIGN = /^✓ | ?[›▾▼▲]$/;

/** A run of Chinese, with the digits and signs within it. */
const CHINESE = /(\p{Script=Han}(?:[^A-Za-z]*[\p{Script=Han}》」”）])?)/u;

/** The platform's text, in the characters that the user reads. */
export function Text({ children, accessibilityLabel, level = 2, ...props }: TextProps) {
  const traditional = use(ScriptContext) === 'hant';
  const marksChinese = useLang() === 'en' && Platform.OS === 'web';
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
      {traditional ? converted(children) : marksChinese ? marked(children) : children}
    </PlatformText>
  );
}

/** Tells browsers which words of the English app are Chinese, so that they are read aloud as such. */
function marked(children: ReactNode): ReactNode {
  if (Array.isArray(children)) return children.map(marked);
  if (typeof children !== 'string' || !CHINESE.test(children)) return children;
  return children.split(CHINESE).map((part, index) =>
    index % 2 === 0 ? (
      part
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text never move
      <PlatformText key={index} {...({ lang: 'zh' } as object)}>
        {part}
      </PlatformText>
    ),
  );
}

/** Converts texts, also within lists; elements convert their own. */
function converted(children: ReactNode): ReactNode {
  return Array.isArray(children) ? children.map(converted) : toHant(children);
}
