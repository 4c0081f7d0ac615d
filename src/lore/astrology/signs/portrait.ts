import { type LifeStage, type Told, toldAt } from '@/lore/pillars/ages';

/** How a tradition pictures those born under a sign, be it of the Western zodiac or an animal's. */
export interface Portrait {
  personality: Told;
  strengths: readonly string[];
  blindSpots: readonly string[];
  love: string;
  work: string;
  friendship?: string;
}

/** The rest of a portrait, and what somebody at that stage of life can find themselves in. */
export function portraitAt<Texts extends Portrait>(stage: LifeStage, texts: Texts) {
  const { personality, strengths, blindSpots, love, work, friendship, ...rest } = texts;
  const all = { ...rest, personality: toldAt(stage, personality) };
  if (stage === 'child') return all;
  const known = { ...all, strengths, blindSpots, friendship };
  return stage === 'old' ? known : { ...known, love, work };
}
