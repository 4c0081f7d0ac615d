/*
 * Checks the whole spoken line of a palace, with and without a layer, in Chinese and in English. A
 * fixed birth and a fixed day keep the expected words the same on every run.
 */
import { expect, test } from 'vitest';
import type { Lang } from '@/base/language/lang';
import type { ZiweiScope } from '@/lore/ziwei/board';
import { boardOf } from '@/lore/ziwei/testBoard';
import type { PalaceName } from '@/lore/ziwei-engine/names';
import { spokenPalace } from './spokenPalace';

test.each<[PalaceName, ZiweiScope | null, Lang, string]>([
  ['命宫', null, 'zh', '命宫，太阳庙化禄，天梁庙，文昌利，5–14'],
  ['命宫', 'yearly', 'zh', '命宫，太阳庙化禄，天梁庙，文昌利，年夫妻，天梁化权，流禄，5–14'],
  [
    '福德',
    'yearly',
    'en',
    'Wellbeing, Tianji 天机 even, Year Life, Tianji 天机 Fortune, Deliverer of the Year 年解, Body, 25–34',
  ],
])('%s in the layer %s is told whole, in %s', (name, scope, lang, told) => {
  const { named, layers } = boardOf('1990-10-18', '14:00', { on: '2025-10-06' });
  // A null scope is passed on as a null layer, so the first row expects no layer words.
  expect(spokenPalace(named[name], scope, scope && layers[scope], lang)).toBe(told);
});
