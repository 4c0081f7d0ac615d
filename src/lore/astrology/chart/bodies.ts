import type { SignPosition } from './zodiac';

interface Body {
  id: string;
  zh: string;
  symbol: string;
  theme: string;
}

/** In the order of every list of bodies: those of two charts are matched by it. */
export const BODIES = [
  { id: 'Sun', zh: '太阳', symbol: '☉', theme: '自我、意志与生命力的核心' },
  { id: 'Moon', zh: '月亮', symbol: '☽', theme: '情绪、安全感与生活习惯' },
  { id: 'Mercury', zh: '水星', symbol: '☿', theme: '思考、学习与表达' },
  { id: 'Venus', zh: '金星', symbol: '♀', theme: '审美、喜好与亲密关系' },
  { id: 'Mars', zh: '火星', symbol: '♂', theme: '行动力、欲望与竞争' },
  { id: 'Jupiter', zh: '木星', symbol: '♃', theme: '扩张、信念与机会' },
  { id: 'Saturn', zh: '土星', symbol: '♄', theme: '责任、规则与长期功课' },
  { id: 'Uranus', zh: '天王星', symbol: '♅', theme: '变革、独立与突破' },
  { id: 'Neptune', zh: '海王星', symbol: '♆', theme: '想象、理想与灵感' },
  { id: 'Pluto', zh: '冥王星', symbol: '♇', theme: '深层的转变与掌控' },
] as const satisfies readonly Body[];

export type BodyId = (typeof BODIES)[number]['id'];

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

export const isLuminary = ({ id }: { id: BodyId }): boolean => id === 'Sun' || id === 'Moon';
