import type { LifeStage } from '@/lore/pillars/ages';
import type { ZiweiBoard, ZiweiMutagen, ZiweiPalace } from '@/lore/ziwei/board';
import type { PalaceName } from '@/lore/ziwei-engine/names';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { FLIGHT } from '../texts/flights';
import { labelOf } from '../words';

/** The others tell of work, money, a partner and children, as the grown have them. */
const FOR_EVERYBODY: readonly PalaceName[] = ['命宫', '疾厄', '迁移', '仆役', '田宅', '福德'];

/** What the stem of a palace transforms among the palace's own stars: 自化. */
export const selfMutagens = ({ index, flies }: ZiweiPalace): ZiweiMutagen[] =>
  flies.filter(({ palaceIndex }) => palaceIndex === index);

/** Where the stem of a palace sends 禄 and 忌; nothing if neither has a text for that stage of life. */
export function flying(
  { palaces }: ZiweiBoard,
  palace: ZiweiPalace,
  stage: LifeStage,
): ReadingParagraph[] {
  const [lu, , , ji] = palace.flies;
  const [luTo, jiTo] = [palaces[lu.palaceIndex], palaces[ji.palaceIndex]];
  const text = [
    concerns(stage, palace, luTo) && FLIGHT.禄[palace.name][luTo.name],
    concerns(stage, palace, jiTo) && FLIGHT.忌[palace.name][jiTo.name],
  ]
    .filter(Boolean)
    .join('');
  const basis = `${labelOf(palace)}宫干${palace.heavenlyStem}：${lu.star}化禄入${labelOf(luTo)}，${ji.star}化忌入${labelOf(jiTo)}（宫干飞化，飞星派看法）`;
  return text ? [{ text, basis }] : [];
}

function concerns(stage: LifeStage, ...palaces: readonly ZiweiPalace[]): boolean {
  if (stage === 'grown') return true;
  return stage !== 'child' && palaces.every(({ name }) => FOR_EVERYBODY.includes(name));
}
