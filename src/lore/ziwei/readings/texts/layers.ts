import type { ZiweiScope } from '../../board';
import type { FLOW_STAR } from './minorStars';
import type { Mutagen } from './names';

/** The time that a layer speaks of. */
export const LAYER_SPAN: Record<ZiweiScope, string> = {
  decadal: '这十年',
  yearly: '这一年',
  monthly: '这个月',
  daily: '这一天',
};

/** What a transformation does for the time of a layer, in a part of life. */
export const LAYER_MUTAGEN_PHRASE: Record<Mutagen, (domain: string) => string> = {
  禄: (domain) => `资源、机会与顺手感倾向于出现在「${domain}」上`,
  权: (domain) => `主导、责任与投入倾向于加重在「${domain}」上`,
  科: (domain) => `名声、贵人与条理倾向于体现在「${domain}」上`,
  忌: (domain) => `牵挂与需要多花心思的地方倾向于落在「${domain}」上，宜放慢节奏、提前准备`,
};

interface FlowingGroup {
  lead: string;
  kinds: readonly (keyof typeof FLOW_STAR)[];
}

/** The stars of a layer, by what they are good for. */
export const FLOW_STAR_GROUPS: readonly FlowingGroup[] = [
  { lead: '资源与动向', kinds: ['禄', '马'] },
  { lead: '需要多用心之处', kinds: ['羊', '陀'] },
  { lead: '助力与喜庆', kinds: ['昌', '曲', '魁', '钺', '喜', '鸾', '解'] },
];
