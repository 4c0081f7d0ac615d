import { shortened } from '@/base/language/characters';
import { toHant } from '@/base/script/script';

/** In characters, with all that stands below the lines. */
const SHARE_MAX = 600;
const DISCLAIMER_LINE = '仅供文化参考，不是预测。';
const SIGNATURE = '—— 来自「岚书」免费离线万年历';
/** What stands below the lines. Nobody takes facts for a forecast. */
const FOOTERS = {
  reading: `\n\n${DISCLAIMER_LINE}\n${SIGNATURE}`,
  facts: `\n\n${SIGNATURE}`,
};

/** Words that promise too much, and what is said in their place. */
const SOFTENED = [
  ['必定', '多半'],
  ['一定会', '可能会'],
  ['注定', '往往'],
] as const;

/** A text in either script. */
export interface InBothScripts {
  hans: string;
  trad: string;
}

/**
 * The text that is shared of a day or a reading: its lines, short and modest enough to be sent to
 * somebody, and where they come from. What isn't there leaves no empty line:
 *
 *     finish([`【${title}】`, place && `地点：${place}`, { hans, trad }, shortened(summary, 160)])
 *
 * An old text is given in both scripts, and is shared as it is written: whatever it promises, and
 * unconverted, since 眉與髮齊 would become 眉與發齊.
 *
 * @param kind facts keep their words, too: who writes 一定会来 has promised it
 */
export function finish(
  lines: readonly (string | InBothScripts | false | null | undefined)[],
  kind: keyof typeof FOOTERS = 'reading',
): InBothScripts {
  const written = lines.flatMap((line) => {
    if (!line) return [];
    if (typeof line !== 'string') return line;
    return converted(kind === 'reading' ? softened(line) : line);
  });
  const footer = converted(FOOTERS[kind]);
  const textIn = (script: keyof InBothScripts): string => {
    const lines = written.map((line) => line[script]);
    return joined(lines, footer[script]);
  };
  return { hans: textIn('hans'), trad: textIn('trad') };
}

const converted = (hans: string): InBothScripts => ({ hans, trad: toHant(hans) });

function joined(lines: readonly string[], footer: string): string {
  const body = lines.filter((line) => line.trim() !== '').join('\n');
  return shortened(body, SHARE_MAX - [...footer].length) + footer;
}

function softened(line: string): string {
  return SOFTENED.reduce((text, [word, softer]) => text.replaceAll(word, softer), line);
}
