import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard, ZiweiMutagen, ZiweiPalace } from '../../board';
import { LIFE_JI_TO } from '../texts/mutagens';
import { DOMAIN } from '../texts/names';
import { labelOf } from '../words';

/** What the stem of a palace transforms among the palace's own stars: 自化. */
export const selfMutagens = ({ index, flies }: ZiweiPalace): ZiweiMutagen[] =>
  flies.filter(({ palaceIndex }) => palaceIndex === index);

/** Where the stem of a palace sends 禄 and 忌; nothing where both fall back into it. */
export function flying({ palaces }: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  const [lu, , , ji] = palace.flies;
  const luTo = palaces[lu.palaceIndex];
  const jiTo = palaces[ji.palaceIndex];
  const text = palace.name === '命宫' ? fromLife(luTo, jiTo) : fromOther(palace, luTo, jiTo);
  const basis = `${labelOf(palace)}宫干${palace.heavenlyStem}：${lu.star}化禄入${labelOf(luTo)}，${ji.star}化忌入${labelOf(jiTo)}（宫干飞化，飞星派看法）`;
  return text ? [{ text, basis }] : [];
}

function fromLife(luTo: ZiweiPalace, jiTo: ZiweiPalace): string {
  const luck =
    luTo.name === '命宫'
      ? '命宫化禄回到命宫，倾向于自得其乐、对自己宽厚。'
      : `命宫化禄入${labelOf(luTo)}，倾向于把热情与心力投注在「${DOMAIN[luTo.name]}」上，也容易在这方面得到回馈。`;
  return luck + LIFE_JI_TO[jiTo.name];
}

function fromOther(palace: ZiweiPalace, luTo: ZiweiPalace, jiTo: ZiweiPalace): string | null {
  const parts = [
    luTo !== palace && `好处与心力倾向于流向${labelOf(luTo)}（${DOMAIN[luTo.name]}）`,
    jiTo !== palace && `需要多费心的地方则牵动${labelOf(jiTo)}（${DOMAIN[jiTo.name]}）`,
  ].filter((part) => part !== false);
  if (parts.length === 0) return null;
  return `飞星派的读法：「${DOMAIN[palace.name]}」这件事，${parts.join('，')}。`;
}
