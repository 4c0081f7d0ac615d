import { shortened } from '@/characters';
import { finish } from '@/sharing/text/finish';
import type { BoneWeight } from './boneWeight';
import { formatWeight } from './formatWeight';

/** Tells nothing of the birth: what is shared says how heavy somebody is, not who or how old. */
export function shareBone({ total, verse }: BoneWeight): string {
  return finish([
    `【称骨】${formatWeight(total)}`,
    verse && { quoted: `${verse.lines.join('，')}。` },
    verse && `白话：${shortened(verse.plain, 150)}`,
    '称骨歌为民间流传口诀。',
  ]);
}
