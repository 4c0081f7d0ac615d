import { lateModule } from '../lateModule';

/**
 * Chinese text is written in Simplified characters and turned into Traditional ones as it is drawn.
 * The big dictionary is loaded when Traditional is first wanted; until then texts stay as they are.
 */
const DICTIONARY = lateModule(() => import('./traditional'));

const MOST_CACHED = 5000;

const cache = new Map<string, string>();

/** Loads what `toHant` needs; rejects when it can't be had. */
export async function prepareScript(): Promise<void> {
  await DICTIONARY.load();
}

/**
 * Simplified to Traditional: at each place the longest phrase wins, then the character. 一只 gives
 * 一隻, while 只 alone stays 只. Anything that is not Chinese text comes back as it is.
 */
export function toHant<T>(text: T): T;
export function toHant(text: unknown): unknown {
  const dictionary = DICTIONARY.loaded();
  if (!dictionary || !hasHan(text)) return text;
  const known = cache.get(text);
  if (known !== undefined) return known;
  if (cache.size >= MOST_CACHED) cache.clear();
  const converted = dictionary.toTraditional(text);
  cache.set(text, converted);
  return converted;
}

export function hasHan(text: unknown): text is string {
  return typeof text === 'string' && /[\u3400-\u9fff]/.test(text);
}
