import { withoutRadicals } from '@/base/script/simplified';
import table from './strokes.json';

export interface KangxiChar {
  char: string;
  /** The form whose strokes count; the character itself when it has no other. */
  traditional: string;
  strokes: number;
  /** Whether the strokes are the dictionary's or the value of a numeral. */
  source: 'unihan' | 'number';
  /** Further forms that the character can stand for in Traditional. */
  ambiguous?: string[];
}

/** Four to ten count by their value; one to three have as many strokes anyway. */
const NUMERALS = '四五六七八九十';

const forms = [...table.traditional];
const traditionalOf = new Map(
  [...table.simplified].map((letter, at) => [letter, forms[at] ?? letter]),
);

const othersOf = new Map(Object.entries(table.others));

/** How the text's first character counts in a name; null when the table doesn't have it. */
export function kangxiStrokes(text: string): KangxiChar | null {
  const [char] = withoutRadicals(text.trim());
  if (!char) return null;
  const traditional = traditionalOf.get(char) ?? char;
  const strokes = strokesOf(traditional);
  if (!strokes) return null;
  const others = othersOf.get(char);
  const numeral = NUMERALS.indexOf(char);
  return {
    char,
    traditional,
    strokes: numeral < 0 ? strokes : numeral + 4,
    source: numeral < 0 ? 'unihan' : 'number',
    ...(others && { ambiguous: [...others] }),
  };
}

/** A name in the forms that names use: 张范 gives 張范, where other texts would have 範. */
export const traditionalName = (name: string): string =>
  [...name].map((letter) => kangxiStrokes(letter)?.traditional ?? letter).join('');

/**
 * The table lists a character that stands for another form only under that form. It has no index, because
 * indexing thousands of characters takes far longer than finding the few of a name.
 */
function strokesOf(letter: string): number | undefined {
  const group = Object.entries(table.strokes).find(([, letters]) => letters.includes(letter));
  return group && Number(group[0]);
}
