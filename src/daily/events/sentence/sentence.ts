import { toHansChars } from '@/base/script/simplified';

/** The named groups of a pattern; those that matched nothing are empty. */
export type Words = Record<string, string>;

/** What a pattern has found in a sentence. */
export interface Found {
  words: Words;
  /** The whole match as the user typed it. */
  typed: string;
  /** Everything before it and after it. */
  before: string;
  after: string;
}

/** A sentence that is read piece by piece: each reader takes out what it understands. */
export interface Sentence {
  /** What the readers have taken so far, as the user typed it. */
  taken: string[];
  /**
   * Hands the first match to the reader and takes it out, unless the reader returns null. Patterns are
   * in Simplified characters and half-width signs, whatever the user typed.
   */
  take<T>(pattern: RegExp, read: (found: Found) => T | null): T | null;
  /** What is left, as the user typed it, without all that a pattern matches. */
  rest(without: RegExp): string;
}

/** Many people put spaces around a number: 5 月 20 日. After a place (@…), a space ends its name. */
const SPACE_AT_NUMBER = /(?<!@\S*)(?:(?<=\d) (?=[一-龥])|(?<=[一-龥]) (?=\d+ [一-龥]))/g;

/** What is said for a day or an hour in Hong Kong and in the north, as long as the common word. */
const SAID_FOR: Readonly<Record<string, string>> = {
  听日: '明天',
  后日: '后天',
  今儿: '今天',
  明儿: '明天',
  后儿: '后天',
  今朝: '今早',
  听朝: '明早',
  听晚: '明晚',
  朝早: '早上',
  上昼: '上午',
  下昼: '下午',
  晏昼: '下午',
  夜晚: '晚上',
};
const SAID =
  /(?:听日|后日)(?![期程语文本])|[今明后]儿(?![子女媳童科歌])|[今听]朝(?!鲜)|听晚(?!会)|朝早|[上下晏]昼|夜晚/g;

export function sentence(text: string): Sentence {
  let plain = ` ${text.trim().replace(/\s+/g, ' ')} `;
  // With one piece for each character, both texts have the same positions.
  const typed = plain.split('');
  plain = toHansChars(plain)
    .replace(/[！-～]/g, halfWidth)
    .replace(SAID, (word) => SAID_FOR[word] ?? word);
  for (const { index } of [...plain.matchAll(SPACE_AT_NUMBER)].reverse()) {
    typed.splice(index - 1, 2, `${typed[index - 1]} `);
    plain = plain.slice(0, index) + plain.slice(index + 1);
  }

  const cut = (start: number, length: number) => {
    typed.splice(start, length, ' ');
    plain = `${plain.slice(0, start)} ${plain.slice(start + length)}`;
  };

  const taken: string[] = [];
  return {
    taken,
    take(pattern, read) {
      const match = pattern.exec(plain);
      if (!match) return null;
      const end = match.index + match[0].length;
      const part = typed.slice(match.index, end).join('').trim();
      const words = Object.fromEntries(
        Object.entries(match.groups ?? {}).map(([name, word]) => [name, word ?? '']),
      );
      const [before, after] = [plain.slice(0, match.index), plain.slice(end)];
      const result = read({ words, typed: part, before, after });
      if (result === null) return null;
      if (part) taken.push(part);
      if (match[0]) cut(match.index, match[0].length);
      return result;
    },
    rest(without) {
      for (let match = without.exec(plain); match; match = without.exec(plain)) {
        cut(match.index, match[0].length);
      }
      return typed.join('');
    },
  };
}

/** Full-width signs lie a fixed distance above their half-width twins. */
function halfWidth(sign: string): string {
  return String.fromCharCode(sign.charCodeAt(0) - 0xfee0);
}
