import { toHansChars } from '@/base/script/simplified';

/** A text as it is compared: without blanks, in small letters, in Simplified characters. */
export function normalize(text: string): string {
  return toHansChars(text.replace(/\s/g, '').toLowerCase());
}

const SAME = 100;
const BEGINS = 80;
const CONTAINS = 60;
const IS_CONTAINED = 50;
/** A match with another name than the first counts a little less. */
const OTHER_NAME = 0.9;

/** How well a query fits something by its names, up to 100; both sides are normalised. */
export function scoreText(query: string, names: readonly string[]): number {
  let best = 0;
  for (const [index, name] of names.entries()) {
    if (name === '') continue;
    const score = scoreName(query, name) * (index === 0 ? 1 : OTHER_NAME);
    if (score > best) best = score;
  }
  return best;
}

function scoreName(query: string, name: string): number {
  if (name.startsWith(query)) return name.length === query.length ? SAME : BEGINS;
  if (name.includes(query)) return CONTAINS;
  return name.length >= 2 && query.includes(name) ? IS_CONTAINED : 0;
}

/** Works something out from a list once, and again only for another list. */
export function forEachList<Item extends object, Made>(
  make: (list: readonly Item[]) => Made,
): (list: readonly Item[]) => Made {
  const made = new WeakMap<readonly Item[], Made>();
  return (list) => {
    const known = made.get(list) ?? make(list);
    made.set(list, known);
    return known;
  };
}
