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

/** Parts of a text that browsers have to be told of. */
interface Mark {
  pattern: RegExp;
  props: object;
}

/** Browsers would break a date at its hyphens. */
const DATES: Mark = {
  pattern: /(\d+(?:-\d+)+)/,
  props: { style: { whiteSpace: 'nowrap' } },
};

/** Screen readers read the Chinese in the English app aloud as such: a run with the signs in it. */
const CHINESE: Mark = {
  pattern: /(\p{Script=Han}(?:[^A-Za-z]*[\p{Script=Han}》」”）])?)/u,
  props: { lang: 'zh' },
};

const MARKS = { zh: [DATES], en: [CHINESE, DATES] };

/** The platform's text, in the characters that the user reads. */
export function Text({ children, accessibilityLabel, level = 2, ...props }: TextProps) {
  const traditional = use(ScriptContext) === 'hant';
  const marks = MARKS[useLang()];
  const text = traditional ? converted(children) : children;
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
      {Platform.OS === 'web' ? marked(text, marks) : text}
    </PlatformText>
  );
}

function marked(children: ReactNode, marks: readonly Mark[]): ReactNode {
  const [mark, ...others] = marks;
  if (!mark) return children;
  if (Array.isArray(children)) return children.map((child) => marked(child, marks));
  if (typeof children !== 'string') return children;
  if (!mark.pattern.test(children)) return marked(children, others);
  return children.split(mark.pattern).map((part, index) =>
    index % 2 === 0 ? (
      marked(part, others)
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text never move
      <PlatformText key={index} {...mark.props}>
        {part}
      </PlatformText>
    ),
  );
}

/** Converts texts, also within lists; elements convert their own. */
function converted(children: ReactNode): ReactNode {
  return Array.isArray(children) ? children.map(converted) : toHant(children);
}
