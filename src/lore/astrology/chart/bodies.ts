export interface Body {
  id: string;
  zh: string;
  symbol: string;
  /** What it stands for. */
  theme: string;
  /** The same in a word, for sentences on two bodies. */
  word: string;
}

/** Every list of bodies has this order, which matches the bodies of two charts. */
export const BODIES = [
  { id: 'Sun', zh: '太阳', symbol: '☉', theme: '自己的主意和活力', word: '主见' },
  { id: 'Moon', zh: '月亮', symbol: '☽', theme: '心情，还有让人安心的习惯', word: '心情' },
  { id: 'Mercury', zh: '水星', symbol: '☿', theme: '怎么想事，怎么说话', word: '想法' },
  { id: 'Venus', zh: '金星', symbol: '♀', theme: '喜欢什么，跟谁亲近', word: '喜好' },
  { id: 'Mars', zh: '火星', symbol: '♂', theme: '干劲和好胜心', word: '干劲' },
  { id: 'Jupiter', zh: '木星', symbol: '♃', theme: '信心、眼界和机会', word: '信心' },
  { id: 'Saturn', zh: '土星', symbol: '♄', theme: '责任和急不来的事', word: '责任' },
  { id: 'Uranus', zh: '天王星', symbol: '♅', theme: '独立，不肯照旧', word: '新主意' },
  { id: 'Neptune', zh: '海王星', symbol: '♆', theme: '想象和理想', word: '想象' },
  { id: 'Pluto', zh: '冥王星', symbol: '♇', theme: '抓着不放的事，彻底的改变', word: '执着' },
] as const satisfies readonly Body[];

export type BodyId = (typeof BODIES)[number]['id'];

export const isLuminary = ({ id }: { id: BodyId }): boolean => id === 'Sun' || id === 'Moon';
