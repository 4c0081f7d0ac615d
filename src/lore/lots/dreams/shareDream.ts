/*
 * Turns one line of the dream book into a text to share in both scripts, with the plain words
 * ahead of the original where the line threatens.
 */
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { type DreamEntry, threatens } from './book';

export function shareDream(entry: DreamEntry): InBothScripts {
  const { simplified, categorySimplified, text, category, plain } = entry;
  // The entry has its own wording for each script, so the quotation is given as a pair, while the
  // other lines are single strings.
  const original = {
    hans: `原文：「${simplified}」（${categorySimplified}）`,
    trad: `原文：「${text}」（${category}）`,
  };
  const inPlain = `白话：${plain}`;
  return finish([
    '【周公解梦】',
    ...(threatens(entry) ? [inPlain, original] : [original, inPlain]),
    '解梦条文出自古代民间占书。',
  ]);
}
