/** One pattern of several, which can be read line by line. */
export const anyOf = (...patterns: readonly string[]): RegExp =>
  new RegExp(patterns.join('|'), 'i');

/** Any of some Latin words, as a part of a pattern: none of them begins or ends within another. */
export const latin = (words: string): string => `\\b(?:${words.split(', ').join('|')})\\b`;
