import characterTable from '@/data/script/characters.json';

/**
 * Chinese text is written in Simplified characters and turned into Traditional ones as it is drawn.
 * The big dictionary of phrases is loaded when Traditional is first wanted; until then texts stay
 * as they are.
 */

interface Dictionary {
  phrases: ReadonlyMap<string, string>;
  /** How long the phrases are that begin with a character, the longest first. */
  lengths: ReadonlyMap<string, readonly number[]>;
}

const MOST_CACHED = 5000;

const characters = new Map(zip(characterTable, ''));
const cache = new Map<string, string>();
let dictionary: Dictionary | undefined;
let backward: ReadonlyMap<string, string> | undefined;

/** Loads what `toHant` needs; rejects when it can't be had. */
export async function prepareScript(): Promise<void> {
  if (dictionary) return;
  const table = await import('@/data/script/phrases.json');
  dictionary = indexPhrases(zip(table.default, ' '));
}

/**
 * Simplified to Traditional: at each place the longest phrase wins, then the character. 一只 gives
 * 一隻, while 只 alone stays 只. Anything that is not Chinese text comes back as it is.
 */
export function toHant<T>(text: T): T;
export function toHant(text: unknown): unknown {
  if (!dictionary || !hasHan(text)) return text;
  const known = cache.get(text);
  if (known !== undefined) return known;
  if (cache.size >= MOST_CACHED) cache.clear();
  const converted = convert([...text], dictionary);
  cache.set(text, converted);
  return converted;
}

/**
 * Traditional characters to Simplified ones, unit by unit, so that every place in the result is the
 * same place in the text. It knows no phrases: 乾坤 gives 干坤.
 */
export function toHansChars<T>(text: T): T;
export function toHansChars(text: unknown): unknown {
  if (!hasHan(text)) return text;
  backward ??= indexBackward();
  let result = '';
  for (let at = 0; at < text.length; at += 1) {
    const unit = text.charAt(at);
    result += backward.get(unit) ?? unit;
  }
  return result;
}

function hasHan(text: unknown): text is string {
  return typeof text === 'string' && /[\u3400-\u9fff]/.test(text);
}

function convert(letters: readonly string[], { phrases, lengths }: Dictionary): string {
  let result = '';
  for (let at = 0; at < letters.length; ) {
    const letter = letters[at] ?? '';
    const phrase = lengths
      .get(letter)
      ?.map((length) => letters.slice(at, at + length).join(''))
      .find((piece) => phrases.has(piece));
    result += phrase ? phrases.get(phrase) : (characters.get(letter) ?? letter);
    at += phrase ? [...phrase].length : 1;
  }
  return result;
}

function indexPhrases(pairs: readonly [string, string][]): Dictionary {
  const lengths = new Map<string, number[]>();
  for (const [phrase] of pairs) {
    const letters = [...phrase];
    const [first = ''] = letters;
    const known = lengths.get(first) ?? [];
    if (!known.includes(letters.length)) lengths.set(first, [...known, letters.length]);
  }
  for (const known of lengths.values()) known.sort((a, b) => b - a);
  return { phrases: new Map(pairs), lengths };
}

/** Traditional forms whose Simplified character is not the first one that leads to them. */
const BACKWARD =
  '週周 裏里 裡里 臺台 颱台 檯台 鍾钟 曆历 於于 後后 隻只 髮发 乾干 幹干 係系 繫系 麪面 麵面 徵征 鬥斗 鐘钟 複复 穀谷 錶表 製制 醜丑 衝冲 兇凶 佔占 爲为 羣群 牀床 竈灶 啓启 喫吃 鍼针 峯峰';

function indexBackward(): ReadonlyMap<string, string> {
  const index = new Map<string, string>();
  for (const [simplified, traditional] of characters) {
    const single = simplified.length === 1 && traditional.length === 1;
    if (single && !index.has(traditional)) index.set(traditional, simplified);
  }
  for (const [traditional = '', simplified = ''] of BACKWARD.split(' ')) {
    index.set(traditional, simplified);
  }
  return index;
}

function zip(
  { simplified, traditional }: { simplified: string; traditional: string },
  separator: string,
): [string, string][] {
  const split = (text: string) => (separator ? text.split(separator) : [...text]);
  const forms = split(traditional);
  return split(simplified).map((word, index) => [word, forms[index] ?? word]);
}
