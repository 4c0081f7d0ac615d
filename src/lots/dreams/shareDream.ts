/*
 * Turns one dream entry into a text to share, quoting its Simplified line and explaining that same
 * line.
 */
import { finish } from '@/sharing/text/finish';
import type { DreamEntry } from './book';
import { explainDream } from './explain';

export function shareDream({ simplified, categorySimplified }: DreamEntry): string {
  return finish([
    '【周公解梦】',
    { quoted: `原文：「${simplified}」（${categorySimplified}）` },
    `白话：${explainDream(simplified)}`,
    '解梦条文出自古代民间占书。',
  ]);
}
