export interface Body {
  id: string;
  zh: string;
  symbol: string;
  theme: string;
}

/** Every list of bodies has this order, which matches the bodies of two charts. */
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

export const isLuminary = ({ id }: { id: BodyId }): boolean => id === 'Sun' || id === 'Moon';
