import characterTable from '@/data/script/characters.json';

/**
 * Chinese text is written in Simplified characters and turned into Traditional ones as it is drawn.
 * The big dictionary of phrases is loaded when Traditional is first wanted; until then texts stay
 * as they are.
 */

/** How scripts/data/script.mts writes the phrases down. */
interface PhraseTable {
  /** The less usual forms of characters. */
  others: Record<string, string>;
  /** Under each first character, what follows it in a phrase; a, b and c choose another form. */
  phrases: Record<string, string>;
}

/** The phrases that begin with one character. */
interface Group {
  forms: ReadonlyMap<string, string>;
  /** How many characters they have, the longest first. */
  lengths: readonly number[];
}

const MOST_CACHED = 5000;

const groups = new Map<string, Group>();
const cache = new Map<string, string>();
let characters: ReadonlyMap<string, string> | undefined;
let phraseTable: PhraseTable | undefined;
let backward: ReadonlyMap<string, string> | undefined;

/** Loads what `toHant` needs; rejects when it can't be had. */
export async function prepareScript(): Promise<void> {
  phraseTable ??= (await import('@/data/script/phrases.json')).default;
}

/**
 * Simplified to Traditional: at each place the longest phrase wins, then the character. 一只 gives
 * 一隻, while 只 alone stays 只. Anything that is not Chinese text comes back as it is.
 */
export function toHant<T>(text: T): T;
export function toHant(text: unknown): unknown {
  if (!phraseTable || !hasHan(text)) return text;
  const known = cache.get(text);
  if (known !== undefined) return known;
  if (cache.size >= MOST_CACHED) cache.clear();
  const converted = convert([...text], phraseTable);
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

function convert(letters: readonly string[], table: PhraseTable): string {
  let result = '';
  for (let at = 0; at < letters.length; ) {
    const letter = letters[at] ?? '';
    const { forms, lengths } = groupOf(letter, table);
    const length = lengths.find(
      (each) => at + each <= letters.length && forms.has(letters.slice(at, at + each).join('')),
    );
    result += length ? forms.get(letters.slice(at, at + length).join('')) : traditionalOf(letter);
    at += length ?? 1;
  }
  return result;
}

/** Reads the phrases of a character when it first comes up: a screen needs few of the thousands. */
function groupOf(first: string, { others, phrases }: PhraseTable): Group {
  const known = groups.get(first);
  if (known) return known;
  const forms = new Map<string, string>();
  const lengths = new Set<number>();
  for (const rest of phrases[first]?.split(',') ?? []) {
    const letters = [...(first + rest).matchAll(/([^abc])([abc]?)/gu)];
    const shown = letters.map(([, letter = '', mark]) =>
      mark ? others[letter]?.charAt('abc'.indexOf(mark)) : traditionalOf(letter),
    );
    forms.set(letters.map(([, letter]) => letter).join(''), shown.join(''));
    lengths.add(letters.length);
  }
  const group = { forms, lengths: [...lengths].sort((a, b) => b - a) };
  groups.set(first, group);
  return group;
}

/** Traditional forms whose Simplified character is not the first one that leads to them. */
const BACKWARD =
  '週周 裏里 裡里 臺台 颱台 檯台 鍾钟 曆历 於于 後后 隻只 髮发 乾干 幹干 係系 繫系 麪面 麵面 徵征 鬥斗 鐘钟 複复 穀谷 錶表 製制 醜丑 衝冲 兇凶 佔占 爲为 羣群 牀床 竈灶 啓启 喫吃 鍼针 峯峰 瀋沈 簽签';

function indexBackward(): ReadonlyMap<string, string> {
  const index = new Map<string, string>();
  for (const [simplified, traditional] of readCharacters()) {
    const single = simplified.length === 1 && traditional.length === 1;
    if (single && !index.has(traditional)) index.set(traditional, simplified);
  }
  for (const [traditional = '', simplified = ''] of BACKWARD.split(' ')) {
    index.set(traditional, simplified);
  }
  return index;
}

function traditionalOf(letter: string): string {
  return readCharacters().get(letter) ?? letter;
}

function readCharacters(): ReadonlyMap<string, string> {
  if (characters) return characters;
  const forms = [...characterTable.traditional];
  characters = new Map(
    [...characterTable.simplified].map((letter, at) => [letter, forms[at] ?? letter]),
  );
  return characters;
}
