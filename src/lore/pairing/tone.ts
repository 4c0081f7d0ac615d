import type { Verdict } from './branchRelation';

/** How easily two are held to go together. */
export type Tone = '和' | '平' | '需磨合';

export const TONES: Readonly<Record<Verdict, Tone>> = { 吉: '和', 平: '平', 忌: '需磨合' };
