import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import type { DreamEntry } from './book';

export function shareDream(entry: DreamEntry): InBothScripts {
  const { simplified, categorySimplified, text, category, plain } = entry;
  return finish([
    '【周公解梦】',
    {
      hans: `原文：「${simplified}」（${categorySimplified}）`,
      trad: `原文：「${text}」（${category}）`,
    },
    `白话：${plain}`,
    '解梦条文出自古代民间占书。',
  ]);
}
