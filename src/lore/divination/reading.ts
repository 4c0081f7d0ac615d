import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { Matter } from './matters';

/** What is told of a cast. */
export interface CastReading {
  /** The answer in plain words. */
  plainSummary: string;
  points: ReadingParagraph[];
  /** One sentence in the terms of the method. */
  summary: string;
}

/** The reading of a cast that was asked about something. */
export interface MatterReading extends CastReading {
  matter: Matter;
  /** What speaks for the matter, less what speaks against it. */
  score: number;
  tone: Tone;
}

/** What a score comes to; each method has its own bounds. */
export type Tone = 'good' | 'mixed' | 'hard';

export const TONE_WORDS: Readonly<Record<Tone, string>> = {
  good: '偏有利',
  mixed: '有利有弊',
  hard: '阻力较多',
};
