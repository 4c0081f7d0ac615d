import { toHansChars } from '@/ui/text/script';

/** The named groups of a pattern; one that took no part is empty. */
export type Words = Record<string, string>;

/** What a pattern has found in a sentence. */
export interface Found {
  words: Words;
  /** The whole match as the user typed it. */
  typed: string;
  /** Everything before it. */
  before: string;
}

/** A typed sentence that is read piece by piece: what a reader understands is taken out of it. */
export interface Sentence {
  /** What was taken so far, as it was typed. */
  taken: string[];
  /**
   * Hands the first match to the reader and takes it out, unless the reader makes nothing of it.
   * Patterns are in Simplified characters and half-width signs, whatever was typed.
   */
  take<T>(pattern: RegExp, read: (found: Found) => T | null): T | null;
  /** What is left, as it was typed, without the words that a pattern finds. */
  rest(without: RegExp): string;
}

export function sentence(text: string): Sentence {
  let typed = ` ${text.trim().replace(/\s+/g, ' ')} `;
  // One character for one, so that a place in the copy is the same place in what was typed.
  let plain = toHansChars(typed).replace(/[！-～]/g, halfWidth);

  const cut = (start: number, length: number) => {
    const without = (copy: string) => `${copy.slice(0, start)} ${copy.slice(start + length)}`;
    typed = without(typed);
    plain = without(plain);
  };

  const taken: string[] = [];
  return {
    taken,
    take(pattern, read) {
      const match = pattern.exec(plain);
      if (!match) return null;
      const part = typed.slice(match.index, match.index + match[0].length).trim();
      const words = Object.fromEntries(
        Object.entries(match.groups ?? {}).map(([name, word]) => [name, word ?? '']),
      );
      const result = read({ words, typed: part, before: plain.slice(0, match.index) });
      if (result === null) return null;
      taken.push(part);
      cut(match.index, match[0].length);
      return result;
    },
    rest(without) {
      for (let match = without.exec(plain); match; match = without.exec(plain)) {
        cut(match.index, match[0].length);
      }
      return typed;
    },
  };
}

/** Full-width signs lie a fixed distance above their half-width twins. */
function halfWidth(sign: string): string {
  return String.fromCharCode(sign.charCodeAt(0) - 0xfee0);
}
