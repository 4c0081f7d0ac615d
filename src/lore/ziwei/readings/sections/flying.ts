import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard, ZiweiMutagen, ZiweiPalace } from '../../board';
import { FLIGHT } from '../texts/flights';
import { labelOf } from '../words';

/** What the stem of a palace transforms among the palace's own stars: 自化. */
export const selfMutagens = ({ index, flies }: ZiweiPalace): ZiweiMutagen[] =>
  flies.filter(({ palaceIndex }) => palaceIndex === index);

/** Where the stem of a palace sends 禄 and 忌; nothing if neither has a text. */
export function flying({ palaces }: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  const [lu, , , ji] = palace.flies;
  const [luTo, jiTo] = [palaces[lu.palaceIndex], palaces[ji.palaceIndex]];
  const text = [FLIGHT.禄[palace.name][luTo.name], FLIGHT.忌[palace.name][jiTo.name]].join('');
  const basis = `${labelOf(palace)}宫干${palace.heavenlyStem}：${lu.star}化禄入${labelOf(luTo)}，${ji.star}化忌入${labelOf(jiTo)}（宫干飞化，飞星派看法）`;
  return text ? [{ text, basis }] : [];
}
