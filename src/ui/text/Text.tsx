import { type ComponentPropsWithRef, type ReactNode, use } from 'react';
import { Platform, Text as PlatformText, type TextStyle } from 'react-native';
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
  lang?: string;
  style?: TextStyle;
  /** How a part stands within a longer text. */
  within?: (part: string) => TextStyle | undefined;
}

/** Browsers would break a date at its hyphens, a span at its dash, and take the time from the date. */
const DATES: Mark = {
  pattern: /(\d[\d:]*(?:[-–]\d[\d:]*)+(?: \d+:\d+)?)/,
  style: { whiteSpace: 'nowrap' } as TextStyle,
};

/**
 * Screen readers read the Chinese in the English app aloud as such: a run with the signs in it. The
 * names in an English line are as whole as its words; Chinese sentences break anywhere.
 */
const CHINESE: Mark = {
  pattern: /(\p{Script=Han}(?:[^A-Za-z]*[\p{Script=Han}》」”）])?)/u,
  lang: 'zh',
  within: (part) => (/[，。；！？]/.test(part) ? undefined : WHOLE),
};

/** Chinese breaks only where there is a space or a sign, unless it has no room at all. */
const WHOLE = { wordBreak: 'keep-all', wordWrap: 'anywhere' } as TextStyle;

const MARKS = { zh: [DATES], en: [CHINESE, DATES] };
/** Phones know by themselves. */
const NO_MARKS: readonly Mark[] = [];

/** The platform's text, in the characters that the user reads. */
export function Text({ children, accessibilityLabel, level = 2, style, ...props }: TextProps) {
  const traditional = use(ScriptContext) === 'hant';
  const lang = useLang();
  const isWeb = Platform.OS === 'web';
  const marks = isWeb ? MARKS[lang] : NO_MARKS;
  const text = converted(children, traditional);
  const whole = marks.find(
    ({ pattern }) => typeof text === 'string' && pattern.exec(text)?.[0] === text,
  );
  const label =
    accessibilityLabel ??
    (typeof children === 'string' && SIGN.test(children) ? children.replace(SIGN, '') : undefined);
  return (
    <PlatformText
      // The palette's font scale follows the phone's, as far as the screens have room.
      allowFontScaling={false}
      {...props}
      {...(isWeb && props.role === 'heading' && { 'aria-level': level })}
      accessibilityLabel={traditional ? toHant(label) : label}
      {...markedAs(whole, isWeb && isFacts(text) ? [WHOLE, style] : style)}
    >
      {whole ? text : marked(text, marks)}
    </PlatformText>
  );
}

/** The language isn't among the properties that phones know. */
function markedAs(mark?: Mark, style?: TextProps['style']): object {
  return { lang: mark?.lang, style: mark?.style ? [style, mark.style] : style };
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
      <PlatformText key={index} {...markedAs(mark, mark.within?.(part))}>
        {part}
      </PlatformText>
    ),
  );
}

/** The texts as the user reads them, also within lists; elements convert their own. */
function converted(children: ReactNode, traditional: boolean): ReactNode {
  if (Array.isArray(children)) return children.map((child) => converted(child, traditional));
  const text = typeof children === 'string' ? withSignsKept(children) : children;
  return traditional ? toHant(text) : text;
}

/** The sign between two facts may end a line, but never begins one. */
const withSignsKept = (text: string) =>
  text.includes(' · ') ? text.replaceAll(' · ', '\u00a0· ') : text;

/** Whether a text is a row of facts, as in "今天 18:00 · 家里": each of them stays whole. */
const isFacts = (text: ReactNode) =>
  typeof text === 'string' && text.includes('\u00a0· ') && !text.includes('。');
