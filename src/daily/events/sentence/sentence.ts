import { toHansChars } from '@/base/script/simplified';
import { partSign, withSigns } from './notations';
import { DAY_END } from './phrases';
import { numberOf, pattern, WHOLE_WORD } from './signs';
import { BEGUN_WITH_PART } from './words';

/** The named groups of a pattern. */
export type Words = Record<string, string | undefined>;

/** What a pattern has found in a sentence. */
export interface Found {
  words: Words;
  /** What the sign of a named group stands for; 0 where the pattern has found none. */
  number(group: string): number;
  /** The whole match, and as the user typed it. */
  text: string;
  typed: string;
  /** Everything before it and after it. */
  before: string;
  after: string;
}

/** A sentence that is read piece by piece: each reader takes out what it understands. */
export interface Sentence {
  /** The whole sentence in Simplified characters, without signs. */
  spoken: string;
  /** What the readers have taken so far, as the user typed it. */
  taken: string[];
  /**
   * Hands what the patterns find to the reader, from the beginning of the sentence on, until it makes
   * something of it, and takes that out. Of patterns that begin at one place, the first comes first; what
   * the reader has refused is not tried again in part.
   */
  take<T>(patterns: readonly RegExp[], read: (found: Found, pattern: number) => T | null): T | null;
  /** Keeps what a pattern matches from the readers that follow. It stays in the title. */
  hide(pattern: RegExp): void;
  /** What has been hidden, as the user typed it. */
  hidden: string[];
  /** What is left, as the user typed it, without all that a pattern matches. */
  rest(without: RegExp): string;
}

/** Behind a day, these are a part of it: 周五晚开会, 20号早我们7点出发, 周五夜8点, but not 周五晚来半小时 */
const PART_OF_DAY = pattern(
  `(?<=${DAY_END})(?:(?!${BEGUN_WITH_PART}|.(?:[来去交还]|下班|放学|出门)?(?:半|N(?![起点:])))[早晚]|夜(?= ?N[点:]))`,
  'g',
);

/** Invitations say it behind the hours: 14:00-15:30 (GMT+08:00) 中国标准时间 - 北京 */
const BEIJING_TIME = /[(（](?:GMT|UTC)\+0?8(?::00)?[)）](?: ?中国标准时间 ?- ?北京)?/;

export function sentence(text: string): Sentence {
  const line = ` ${text.replace(BEIJING_TIME, ' ').trim().replace(/\s+/g, ' ')} `;
  const spoken = toHansChars(line)
    // Full-width signs lie a fixed distance above their half-width twins.
    .replace(/[！-～]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0))
    .replace(/[—–]/g, '-');
  let { plain, typed } = withSigns(spoken, line);
  plain = plain.replace(PART_OF_DAY, (part) => partSign(part === '早' ? part : '晚上'));

  // What has been taken out leaves a line break, which counts as a space.
  const cut = (start: number, end: number) => {
    typed.splice(start, end - start, ' ');
    plain = `${plain.slice(0, start)}\n${plain.slice(end)}`;
  };

  const taken: string[] = [];
  const hidden: string[] = [];
  return {
    spoken,
    taken,
    hidden,
    take(patterns, read) {
      for (let from = 0; from < plain.length; ) {
        const matches = patterns.map((pattern) => {
          pattern.lastIndex = from;
          return pattern.exec(plain);
        });
        const start = Math.min(...matches.map((match) => match?.index ?? plain.length));
        from = start + 1;
        for (const [row, match] of matches.entries()) {
          if (match?.index !== start) continue;
          const [text] = match;
          const end = start + text.length;
          from = Math.max(from, end);
          const part = typed.slice(start, end).join('').trim();
          const [before, after] = [plain.slice(0, start), plain.slice(end)];
          const words: Words = match.groups ?? {};
          const number = (group: string) => numberOf(words[group]) ?? 0;
          const result = read({ words, number, text, typed: part, before, after }, row);
          if (result === null) continue;
          if (part) taken.push(part);
          if (text) cut(start, end);
          return result;
        }
      }
      return null;
    },
    hide(pattern) {
      plain = plain.replace(pattern, (part, start: number) => {
        hidden.push(typed.slice(start, start + part.length).join(''));
        return WHOLE_WORD.repeat(part.length);
      });
    },
    rest(without) {
      for (;;) {
        without.lastIndex = 0;
        const match = without.exec(plain);
        if (!match) return typed.join('');
        cut(match.index, match.index + match[0].length);
      }
    },
  };
}
