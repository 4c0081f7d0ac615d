import type { StyleProp, TextStyle } from 'react-native';
import { Text } from './Text';

interface WordsProps {
  words: readonly string[];
  style: StyleProp<TextStyle>;
}

/** Draws each word as a text of its own, because Chinese breaks anywhere within one text. */
export function Words({ words, style }: WordsProps) {
  return words.map((word, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice
    <Text key={index} style={[onOneLine, style]}>
      {word}
    </Text>
  ));
}

// A word without Chinese is less high than one with it, and would stand higher beside it.
const onOneLine = { alignSelf: 'baseline' } as const;

/**
 * The parts of a text that may each begin a line: "10/9 周四、10/10 周五" gives two. English breaks well
 * by itself.
 */
export function clausesOf(text: string): string[] {
  if (!/\p{Script=Han}/u.test(text)) return text ? [text] : [];
  const clauses = text.match(/[^，、·。；]+[，、·。；]?[」）]? ?/g) ?? [];
  // Only a hard space takes room at the end of a text.
  return clauses.map((clause) => clause.replace(/ $/, '\u00a0'));
}

/** The words of a row with a sign between them: "表姐 / 表妹" gives two. */
export function joined(words: readonly string[], sign: string): string[] {
  return words.map((word, index) => (index < words.length - 1 ? `${word} ${sign}\u00a0` : word));
}
