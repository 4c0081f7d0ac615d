import type { MinorStar } from '@/lore/ziwei-engine/names';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { sanFangSiZheng, type ZiweiBoard } from '../board';
import { LUCKY_STARS, SHA_STARS } from './texts/names';

/** What helps and what hampers in the four palaces that meet in one. */
export interface TriadBalance {
  lucky: readonly MinorStar[];
  sha: readonly MinorStar[];
  /** The star that the birth year turns into 忌, when it is among them. */
  ji: string | null;
  tone: TriadTone;
}

/** Whether one side is clearly the stronger. */
export type TriadTone = 'lucky' | 'sha' | 'mixed';

export const TONE_LABEL: Record<TriadTone, string> = {
  lucky: '吉星多于煞星',
  sha: '煞星多于吉星',
  mixed: '吉煞互见',
};

/** What there is of them: 吉星2颗（左辅、天魁），煞星1颗（火星），巨门化忌 */
export function balanceText({ lucky, sha, ji }: TriadBalance): string {
  const counted = (kind: string, stars: readonly MinorStar[]) =>
    stars.length > 0 ? [`${kind}${stars.length}颗（${stars.join('、')}）`] : [];
  const found = [...counted('吉星', lucky), ...counted('煞星', sha), ...(ji ? [`${ji}化忌`] : [])];
  return found.join('，') || '吉星、煞星都没有';
}

export function triadBalance({ palaces, mutagens }: ZiweiBoard, index: PalaceIndex): TriadBalance {
  const around = sanFangSiZheng(index);
  const stars = around.flatMap((each) => palaces[each].minorStars.map(({ name }) => name));
  const lucky = stars.filter((star) => LUCKY_STARS.includes(star));
  const sha = stars.filter((star) => SHA_STARS.includes(star));
  const ji = mutagens.find(
    ({ mutagen, palaceIndex }) => mutagen === '忌' && around.includes(palaceIndex),
  );
  // 化忌 weighs as much as another malefic star.
  const lead = lucky.length - sha.length - (ji ? 1 : 0);
  const tone = lead > 1 ? 'lucky' : lead < -1 ? 'sha' : 'mixed';
  return { lucky, sha, ji: ji?.star ?? null, tone };
}
