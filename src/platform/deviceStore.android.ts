import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStore } from './textStore';

/** In UTF-16 units: at most three bytes each. */
const LONGEST_PIECE = 500_000;

/**
 * Android stores a text of any length, but can't read one of more than 2 MB: years of notes would be
 * gone with the next start. A long text lies in pieces under keys of their own, and its own key says
 * how many there are.
 */
export const deviceStore: TextStore = {
  async getItem(key) {
    const text = await AsyncStorage.getItem(key);
    const count = /^pieces:(\d+)$/.exec(text ?? '')?.[1];
    if (count === undefined) return text;
    const keys = Array.from({ length: Number(count) }, (_, index) => pieceKey(key, index));
    const pieces = await Promise.all(keys.map((each) => AsyncStorage.getItem(each)));
    if (pieces.includes(null)) throw new Error(`${key} has lost a piece`);
    return pieces.join('');
  },

  async setItem(key, text) {
    if (text.length <= LONGEST_PIECE) return AsyncStorage.setItem(key, text);
    const pieces = cut(text);
    // All or nothing: the store writes them in one transaction.
    await AsyncStorage.multiSet([
      ...pieces.map((piece, index): [string, string] => [pieceKey(key, index), piece]),
      [key, `pieces:${pieces.length}`],
    ]);
  },

  removeItem: (key) => AsyncStorage.removeItem(key),
};

const pieceKey = (key: string, index: number) => `${key}.piece.${index}`;

/** Never between the two halves of a character: alone they can't be stored. */
function cut(text: string): string[] {
  const pieces: string[] = [];
  for (let from = 0; from < text.length; ) {
    const end = from + LONGEST_PIECE;
    const to = /[\ud800-\udbff]/.test(text.charAt(end - 1)) ? end - 1 : end;
    pieces.push(text.slice(from, to));
    from = to;
  }
  return pieces;
}
