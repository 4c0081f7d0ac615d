/** What a reading comes to. */
export type Tone = 'good' | 'mixed' | 'hard';

export const TONE_WORDS: Readonly<Record<Tone, string>> = {
  good: '偏有利',
  mixed: '有利有弊',
  hard: '阻力较多',
};
