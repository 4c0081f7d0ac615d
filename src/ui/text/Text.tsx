import { type ComponentPropsWithRef, type ReactNode, use } from 'react';
import { Platform, Text as PlatformText, StyleSheet, type TextStyle } from 'react-native';
import { hasHan, toHant } from '@/base/script/script';
import { Announced } from './Announced';
import { ScriptContext, useLang } from './contexts';
import { LiveContext } from './Live';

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
  /** How the parts stand within a line of English. */
  inEnglish?: TextStyle;
}

const breaks = StyleSheet.create({
  nowhere: { whiteSpace: 'nowrap' } as TextStyle,
  /** Chinese breaks only at a space or a sign, unless it has no room at all. */
  betweenNames: { wordBreak: 'keep-all', wordWrap: 'anywhere' } as TextStyle,
});

/**
 * Browsers would break a date at its hyphens, a span at its dash, and take the time from the date or,
 * in "month 8, day 15", a number from its word.
 */
const DATES: Mark = {
  pattern: /(\d[\d:]*(?:[-–]\d[\d:]*)+(?: \d+:\d+)?|\b(?:month|day) \d+)/,
  style: breaks.nowhere,
};

/**
 * Screen readers read the Chinese in the English app aloud as such: a run with the signs in it. The
 * names in an English line are as whole as its words.
 */
const CHINESE: Mark = {
  pattern: /(\p{Script=Han}(?:[^A-Za-z]*[\p{Script=Han}》」”）])?)/u,
  lang: 'zh',
  inEnglish: breaks.betweenNames,
};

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
  const { role, 'aria-live': live } = props;
  const isNotice = role === 'alert' || role === 'status';
  // Phones know neither the roles nor `aria-live` on a text.
  const isTold = !isWeb && (isNotice || (live ? live !== 'off' : use(LiveContext)));
  const drawn = (
    <PlatformText
      // The palette's font scale follows the phone's, as far as the screens have room.
      allowFontScaling={false}
      {...props}
      {...(isWeb && props.role === 'heading' && { 'aria-level': level })}
      accessibilityLabel={traditional ? toHant(label) : label}
      accessibilityLiveRegion={isTold ? 'polite' : undefined}
      {...markedAs(whole, isWeb && isNames(text) ? [breaks.betweenNames, style] : style)}
    >
      {whole ? text : marked(text, marks)}
    </PlatformText>
  );
  if (!isTold) return drawn;
  return (
    <>
      <Announced>{text}</Announced>
      {drawn}
    </>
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
  const style = LATIN.test(children) ? mark.inEnglish : undefined;
  return children.split(mark.pattern).map((part, index) =>
    index % 2 === 0 ? (
      marked(part, others)
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text never move
      <PlatformText key={index} {...markedAs(mark, style)}>
        {part}
      </PlatformText>
    ),
  );
}

/** The texts as the user reads them, also within lists; elements convert their own. */
function converted(children: ReactNode, traditional: boolean): ReactNode {
  if (Array.isArray(children)) return children.map((child) => converted(child, traditional));
  // First the script: a phrase reaches over a blank, but over none that doesn't break.
  const text = traditional ? toHant(children) : children;
  return typeof text === 'string' ? inFacts(text) : text;
}

/**
 * Of facts in a row, as in "还有 3 天 · 家里", the short ones stay whole. The sign between them may end a
 * line, but never begins one.
 */
function inFacts(text: string): string {
  if (!text.includes(' · ')) return text;
  const facts = text.split(' · ').map((fact) => {
    return fact.length <= SHORT ? fact.replaceAll(' ', '\u00a0') : fact;
  });
  return facts.join('\u00a0· ');
}

const SHORT = 12;

/** Whether a text is a row of Chinese names or facts, and no sentence. */
const isNames = (text: ReactNode) =>
  hasHan(text) && text.includes(' ') && !LATIN.test(text) && !/[，。；！？]/.test(text);

const LATIN = /[A-Za-z]/;
