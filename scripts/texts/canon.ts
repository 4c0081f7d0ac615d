/** The files of the Kanseki Repository: one printed line to a line, between marks of pages. */

/** How far a printed line is indented, and what it says. */
export interface Line {
  indent: number;
  text: string;
}

/** The blank of Chinese print; it sets headings and phrases apart. */
export const WIDE = '\u3000';

const DIGITS = '一二三四五六七八九';

/** The printed lines that have text, without the marks and what an editor added. */
export function linesOf(file: string): Line[] {
  return file
    .split('\n')
    .filter((line) => !/^(#|<pb:)/.test(line))
    .map((line) => line.replace(/¶$/, ''))
    .filter((line) => line.trim() !== '')
    .map((line) => ({ indent: line.length - line.trimStart().length, text: line.trim() }));
}

export const withoutBlanks = (text: string): string => text.replace(/\s/g, '');

/** The text of several lines as one: a line's end means nothing. */
export const joined = (lines: readonly Line[]): string =>
  withoutBlanks(lines.map(({ text }) => text).join(''));

/** Cuts a text into phrases that have so many characters each. */
export function phrasesOf(text: string, length: number): string[] {
  const letters = [...text];
  return Array.from({ length: Math.ceil(letters.length / length) }, (_, at) =>
    letters.slice(at * length, (at + 1) * length).join(''),
  );
}

/** As lots are counted: 十一, 二十, 一百二十. */
export function numeral(number: number): string {
  if (number < 100) return ofHundred(number).replace(/^一十/, '十');
  return `${DIGITS[Math.floor(number / 100) - 1]}百${ofHundred(number % 100)}`;
}

function ofHundred(number: number): string {
  const tens = Math.floor(number / 10);
  return (tens === 0 ? '' : `${DIGITS[tens - 1]}十`) + (DIGITS[(number % 10) - 1] ?? '');
}
