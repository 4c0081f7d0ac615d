/** A pattern for any of these names. Longer ones come first, so that none is read as a part of another. */
export const anyName = (names: Iterable<string>): string =>
  [...names].sort((a, b) => b.length - a.length).join('|');
