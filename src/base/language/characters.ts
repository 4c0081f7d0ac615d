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

/**
 * Shortens a changed text to what a box for so many characters can hold. The excess is cut from the
 * part that was put in, not from the end of the text that stood there.
 */
export function fitted(before: string, changed: string, max: number): string {
  if (changed.length <= max) return changed;
  const characters = [...changed];
  const excess = Math.max(0, characters.length - max);
  const old = [...before];
  let behind = 0;
  while (behind < old.length && characters.at(-1 - behind) === old.at(-1 - behind)) behind += 1;
  const end = characters.length - behind;
  return [...characters.slice(0, end - excess), ...characters.slice(end)].join('');
}
