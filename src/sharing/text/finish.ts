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

/**
 * The text that is shared of a day or a reading: its lines, short and modest enough to be sent to
 * somebody, and where they come from. What isn't there leaves no empty line:
 *
 *     finish([`【${title}】`, place && `地点：${place}`, shortened(summary, 160)])
 */
export function finish(lines: readonly (string | false | null | undefined)[]): string {
  const body = lines.filter((line) => line && line.trim() !== '').join('\n');
  const modest = SOFTENED.reduce((text, [word, softer]) => text.replaceAll(word, softer), body);
  return shortened(modest, SHARE_MAX - [...FOOTER].length) + FOOTER;
}
