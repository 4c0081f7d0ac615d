/** Texts are measured in characters, not in the halves of which an emoji is made. */

/** The text's beginning, so many characters long. */
export function firstCharacters(text: string, count: number): string {
  // A text has at least as many units as characters.
  return text.length <= count ? text : [...text].slice(0, count).join('');
}

/** A text that fits into so many characters; of a longer one the last becomes "…". */
export function shortened(text: string, max: number): string {
  const beginning = firstCharacters(text, max);
  return beginning === text ? text : `${firstCharacters(beginning, max - 1)}…`;
}
