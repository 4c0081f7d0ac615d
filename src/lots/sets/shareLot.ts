/*
 * Puts a lot into a text to share: title, header and verses first, then, where it has a
 * paraphrase, the plain reading and the advice, each shortened to its own limit.
 */
import { shortened } from '@/characters';
import { finish } from '@/sharing/text/finish';
import type { LotView } from './lot';
import type { LotSet } from './lotSets';

const LONGEST_PLAIN = 150;
const LONGEST_ADVICE = 120;

export function shareLot({ title }: LotSet, { header, poem, plain }: LotView): string {
  return finish([
    `【${title}】${header.replace(/\u3000+/g, ' ')}`,
    { quoted: `${poem.join('，')}。` },
    plain && `白话：${shortened(plain.plain.replace(/^(大意是|签的意思是)：/, ''), LONGEST_PLAIN)}`,
    plain && `提示：${shortened(plain.advice, LONGEST_ADVICE)}`,
  ]);
}
