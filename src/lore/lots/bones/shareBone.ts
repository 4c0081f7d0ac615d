import { toHant } from '@/base/script/script';
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { plainLine } from '../plainLine';
import type { BoneWeight } from './boneWeight';
import { formatWeight } from './formatWeight';

/** Leaves out the birth: the text tells how heavy somebody's bones are, not who they are or how old. */
export function shareBone({ total, verse }: BoneWeight): InBothScripts {
  const song = verse?.lines && `${verse.lines.join('，')}。`;
  return finish([
    `【称骨】${formatWeight(total)}`,
    song && { hans: song, trad: toHant(song) },
    verse && plainLine(verse.plain),
    '称骨歌为民间流传口诀。',
  ]);
}
