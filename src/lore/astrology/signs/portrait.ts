import { type LifeStage, type Told, toldAt } from '@/lore/pillars/ages';

/** How a tradition pictures those born under a sign, be it of the Western zodiac or an animal's. */
export interface Portrait {
  personality: Told;
  strengths: readonly Told[];
  blindSpots: readonly Told[];
  /** Only the young and the grown are told of love, and of what they do all day. */
  love: Told;
  work: string;
  /** What the young hear in place of work: lessons, and a first job. */
  school: string;
  friendship?: Told;
}

/** What of it fits somebody at one stage of life. */
interface ToldPortrait {
  personality: string;
  strengths?: readonly string[];
  blindSpots?: readonly string[];
  love?: string;
  work?: string;
  school?: string;
  friendship?: string;
}

/** The rest of a portrait, and what somebody at that stage of life can find themselves in. */
export function portraitAt<Texts extends Portrait>(
  stage: LifeStage,
  texts: Texts,
): Omit<Texts, keyof Portrait> & ToldPortrait {
  const { personality, strengths, blindSpots, love, work, school, friendship, ...rest } = texts;
  const told = (text: Told) => toldAt(stage, text);
  const all = { ...rest, personality: told(personality) };
  if (stage === 'child') return all;
  const known = {
    ...all,
    strengths: strengths.map(told),
    blindSpots: blindSpots.map(told),
    ...(friendship && { friendship: told(friendship) }),
  };
  if (stage === 'old') return known;
  return { ...known, love: told(love), ...(stage === 'young' ? { school } : { work }) };
}
