import AsyncStorage from '@react-native-async-storage/async-storage';
import { turns } from '@/base/turns';
import { remembered } from './remembered';
import type { KeyedText } from './textStore';

/** In UTF-16 units: at most three bytes each. */
const LONGEST_PIECE = 500_000;

/** One text must not take away the pieces of the next. */
const inTurn = turns();

/**
 * Android stores a text of any length, but can't read one of more than 2 MB: years of notes would be
 * gone with the next start. A long text lies in pieces under keys of their own, and its own key says
 * how many there are.
 */
export const deviceStore = remembered({
  async getItem(key) {
    const text = await AsyncStorage.getItem(key);
    const count = /^pieces:(\d+)$/.exec(text ?? '')?.[1];
    if (count === undefined) return text;
    const pieces = await Promise.all(
      pieceKeys(key, Number(count)).map((each) => AsyncStorage.getItem(each)),
    );
    if (pieces.includes(null)) throw new Error(`${key} has lost a piece`);
    return pieces.join('');
  },

  multiSet: (texts) =>
    inTurn(async () => {
      const stored = texts.map(([key, text]) => ({ key, text, pieces: cut(text) }));
      // All or nothing: the store writes them in one transaction.
      await AsyncStorage.multiSet(
        stored.flatMap(({ key, text, pieces }): KeyedText[] => [
          ...pieces.map((piece, index): KeyedText => [pieceKey(key, index), piece]),
          [key, pieces.length === 0 ? text : `pieces:${pieces.length}`],
        ]),
      );
      // The texts are stored by now: it doesn't fail when pieces of those before stay.
      for (const { key, pieces } of stored) {
        await removePieces(key, pieces.length).catch(() => undefined);
      }
    }),

  removeItem: (key) =>
    inTurn(async () => {
      await AsyncStorage.removeItem(key);
      await removePieces(key);
    }),
});

const pieceKey = (key: string, index: number | '') => `${key}.piece.${index}`;

function pieceKeys(key: string, count: number): string[] {
  return Array.from({ length: count }, (_, index) => pieceKey(key, index));
}

/** Removes what a longer text has left under a key, behind the pieces that are still needed. */
async function removePieces(key: string, needed = 0): Promise<void> {
  const kept = pieceKeys(key, needed);
  const left = (await AsyncStorage.getAllKeys()).filter(
    (each) => each.startsWith(pieceKey(key, '')) && !kept.includes(each),
  );
  if (left.length > 0) await AsyncStorage.multiRemove(left);
}

/**
 * The pieces of a text, none of one that can stay whole. It is never cut between the two halves of a
 * character: alone they can't be stored.
 */
function cut(text: string): string[] {
  const pieces: string[] = [];
  if (text.length <= LONGEST_PIECE) return pieces;
  for (let from = 0; from < text.length; ) {
    const end = from + LONGEST_PIECE;
    const to = /[\ud800-\udbff]/.test(text.charAt(end - 1)) ? end - 1 : end;
    pieces.push(text.slice(from, to));
    from = to;
  }
  return pieces;
}
