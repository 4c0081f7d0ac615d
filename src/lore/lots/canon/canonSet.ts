import { toHansChars } from '@/base/script/simplified';
import type { LotParaphrase, LotSetTexts, LotText } from '../sets/lot';

/** What `npm run texts` brings of a lot, in one script. */
type ImportedText = Pick<LotText, 'poem' | 'sections'>;
export type ImportedLots = readonly Record<'text' | 'simplified', ImportedText>[] | null;

/** What the lots' headings name, their ordinal first, in both scripts. */
type Headings = Readonly<Record<'text' | 'simplified', readonly string[]>>;

const NOTHING: ImportedText = { poem: [], sections: [] };
const RANK = /^[上中下大吉平一]{1,3}$/;

/** In the Kanseki Repository, each with its title in the Taoist canon. */
const WORKS = {
  jiangdong: ['護國嘉濟江東王靈籤', 'KR5g0114'],
  sisheng: ['四聖真君靈籤', 'KR5g0107'],
  xuanzhen: ['玄真靈應寶籤', 'KR5g0108'],
  weifang: ['大慈好生九天衛房聖母元君靈應寶籤', 'KR5g0109'],
  hongen: ['洪恩靈濟真君靈籤', 'KR5g0110'],
  zhusheng: ['靈濟真君注生堂靈籤', 'KR5g0111'],
  ruyi: ['扶天廣聖如意靈籤', 'KR5g0112'],
} as const;

/** The lots of a set from the Taoist canon. Until they are imported, their poems are empty. */
export function canonSet(
  id: keyof typeof WORKS,
  { text, simplified }: Headings,
  { lots: paraphrases }: { lots: readonly LotParaphrase[] },
  imported: ImportedLots,
): LotSetTexts {
  const [title, repository] = WORKS[id];
  return {
    source: {
      zh: `《${toHansChars(title)}》，出自《正统道藏》${imported ? `；Kanseki Repository ${repository}，CC BY-SA 4.0，有改动` : ''}`,
      en: `${title}, of the Taoist canon${imported ? `; Kanseki Repository ${repository}, CC BY-SA 4.0, changed` : ''}`,
    },
    lots: text.map((heading, at) => ({
      number: at + 1,
      text: { ...headed(heading), ...(imported?.[at]?.text ?? NOTHING) },
      simplified: {
        ...headed(simplified[at] as string),
        ...(imported?.[at]?.simplified ?? NOTHING),
      },
    })),
    paraphrases,
  };
}

function headed(heading: string): Pick<LotText, 'header' | 'marks' | 'rank'> {
  const [, ...marks] = heading.split(' ');
  return {
    header: heading.replaceAll(' ', '\u3000'),
    marks,
    rank: marks.find((mark) => RANK.test(mark)) ?? null,
  };
}
