import table from './characters.json';

const forms = [...table.traditional];

/** The Traditional form of each Simplified character that has another one. */
export const TRADITIONAL_FORMS: ReadonlyMap<string, string> = new Map(
  [...table.simplified].map((letter, at) => [letter, forms[at] ?? letter]),
);
