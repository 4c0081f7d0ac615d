import type { MinorStar } from '@/lore/ziwei-engine/names';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaceRing';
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

interface TriadTone {
  label: string;
  text: string;
}

const TONES = {
  lucky: { label: '吉星多于煞星', text: '传统上认为助力较多，整体倾向顺畅' },
  sha: { label: '煞星多于吉星', text: '传统上认为磨练较多，宜以稳为先、用耐心换成果' },
  mixed: { label: '吉煞互见', text: '长处与需要用心之处都较明显' },
} satisfies Record<string, TriadTone>;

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
  const tone = lead > 1 ? TONES.lucky : lead < -1 ? TONES.sha : TONES.mixed;
  return { lucky, sha, ji: ji?.star ?? null, tone };
}
