import { shortened } from '@/characters';

/** In characters, with all that stands below the lines. */
const SHARE_MAX = 600;
const DISCLAIMER_LINE = '仅供文化参考，不是预测。';
const SIGNATURE = '—— 来自「岚书」免费离线万年历';
const FOOTER = `\n\n${DISCLAIMER_LINE}\n${SIGNATURE}`;

/** Words that promise too much, and what is said in their place. */
const SOFTENED = [
  ['必定', '多半'],
  ['一定会', '可能会'],
  ['注定', '往往'],
] as const;

/** An old text, which is shared as it is written, whatever it promises. */
interface Quotation {
  quoted: string;
}

/**
 * The text that is shared of a day or a reading: its lines, short and modest enough to be sent to
 * somebody, and where they come from. What isn't there leaves no empty line:
 *
 *     finish([`【${title}】`, place && `地点：${place}`, { quoted: verse }, shortened(summary, 160)])
 */
export function finish(lines: readonly (string | Quotation | false | null | undefined)[]): string {
  const texts = lines.map((line) => {
    if (!line) return '';
    return typeof line === 'string' ? softened(line) : line.quoted;
  });
  const body = texts.filter((text) => text.trim() !== '').join('\n');
  return shortened(body, SHARE_MAX - [...FOOTER].length) + FOOTER;
}

function softened(line: string): string {
  return SOFTENED.reduce((text, [word, softer]) => text.replaceAll(word, softer), line);
}
