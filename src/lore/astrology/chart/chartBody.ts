import type { Body, BodyId } from './bodies';
import type { SignPosition } from './zodiac';

/** A body where it stands in a chart. */
export interface ChartBody extends Body {
  id: BodyId;
  /** On the ecliptic, by the equinox of the date. */
  longitude: number;
  position: SignPosition;
  /** From 1 to 12; only in a chart with an ascendant. */
  house?: number;
}

/** What each house is about, from the first on. */
export const HOUSE_THEMES = [
  '自我形象、外在表现',
  '金钱、财物与自我价值',
  '沟通、学习与兄弟姐妹',
  '家庭、根基与内心安全感',
  '创造、娱乐与恋爱',
  '日常工作、健康习惯',
  '伴侣与一对一的关系',
  '共享资源、深层的联结',
  '远行、哲学与高等教育',
  '事业、社会地位与目标',
  '朋友、团体与愿景',
  '独处、潜意识与内省',
] as const;

/** Houses are whole signs, counted from that of the ascendant. */
export function houseOf({ index }: SignPosition, ascendant: SignPosition): number {
  return ((index - ascendant.index + 12) % 12) + 1;
}
