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
  '给人的印象',
  '钱财和自己的底气',
  '说话、学习、兄弟姐妹',
  '家和老家',
  '恋爱、玩乐和创作',
  '每天的活儿和身体',
  '伴侣和合伙人',
  '合用的钱、交心的人',
  '远行、深造和信念',
  '事业和名声',
  '朋友、团体和心愿',
  '独处和藏在心底的事',
] as const;

export type HouseTheme = (typeof HOUSE_THEMES)[number];

/** Houses are whole signs, counted from that of the ascendant. */
export function houseOf({ index }: SignPosition, ascendant: SignPosition): number {
  return ((index - ascendant.index + 12) % 12) + 1;
}
