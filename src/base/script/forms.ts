import table from './characters.json';

const forms = [...table.traditional];

/** The Traditional form of each Simplified character that has another one. */
export const TRADITIONAL_FORMS: ReadonlyMap<string, string> = new Map(
  [...table.simplified].map((letter, at) => [letter, forms[at] ?? letter]),
);

let backward: ReadonlyMap<string, string> | undefined;

/** The Simplified form of a Traditional character; any other comes back as it is. */
export function simplifiedOf(letter: string): string {
  backward ??= indexBackward();
  return backward.get(letter) ?? letter;
}

function indexBackward(): ReadonlyMap<string, string> {
  const index = new Map<string, string>();
  for (const [simplified, traditional] of TRADITIONAL_FORMS) {
    const single = simplified.length === 1 && traditional.length === 1;
    if (single && !index.has(traditional)) index.set(traditional, simplified);
  }
  for (const [traditional = '', simplified = ''] of table.backward.match(/../g) ?? []) {
    index.set(traditional, simplified);
  }
  return index;
}
