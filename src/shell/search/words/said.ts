import { contentOf } from './questions';

/** Finds all words of a list in a text: Chinese ones anywhere, English ones as a whole. */
export const said = (chinese: string, english: string): RegExp =>
  new RegExp(`${chinese}|(?<![a-z])(?:${english})(?![a-z])`, 'g');

export const has = (text: string, words: RegExp): boolean => text.search(words) >= 0;

/** Whether a text says nothing but these words and what people say around everything. */
export const saysOnly = (text: string, ...words: readonly RegExp[]): boolean =>
  contentOf(words.reduce((left, each) => left.replace(each, ' '), text)) === '';
