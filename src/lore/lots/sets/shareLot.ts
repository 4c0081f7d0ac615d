/*
 * Puts together the text for sharing a lot: heading, poem, plain words and advice, in that order.
 * Heading and poem are given in both scripts, and a lot without a poem or a paraphrase passes an
 * empty value in that place to `finish`.
 */
import { shortened } from '@/base/language/characters';
import { toHant } from '@/base/script/script';
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { plainLine } from '../plainLine';
import type { LotView } from './lot';
import type { LotSet } from './lotSets';

const LONGEST_ADVICE = 120;

/** Takes the lot in Simplified characters, and in those of the source. */
export function shareLot({ title }: LotSet, lot: LotView, original: LotView): InBothScripts {
  const { plain } = lot;
  return finish([
    { hans: headOf(title, lot), trad: headOf(toHant(title), original) },
    lot.poem.length > 0 && { hans: poemOf(lot), trad: poemOf(original) },
    plain && plainLine(plain.plain),
    plain && `提示：${shortened(plain.advice, LONGEST_ADVICE)}`,
  ]);
}

const headOf = (title: string, { header }: LotView): string =>
  `【${title}】${header.replace(/\u3000+/g, ' ')}`;

const poemOf = ({ poem }: LotView): string => `${poem.join('，')}。`;
