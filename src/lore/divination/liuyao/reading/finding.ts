import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { NajiaLine } from '../najia';

/** Something that speaks for or against the matter, and by how much. */
export interface Finding extends ReadingParagraph {
  score: number;
  /** Its name in the summary. */
  tag?: string;
  /** The same in a few words, for the answer where it weighs most. */
  brief?: string;
  /** Advice to wait for something or to watch it, which the answer always includes. */
  hint?: string;
  /** Follows the text where the matter may wait. It would hurt whoever is ill or misses somebody. */
  until?: string;
}

/** The finding of a rule between two things; its basis names both. */
export interface Rule extends Omit<Finding, 'basis'> {
  basis: (one: string, other: string) => string;
}

export function found({ basis, ...rule }: Rule, one: string, other: string): Finding {
  return { ...rule, basis: basis(one, other) };
}

export function scoreOf(findings: readonly Finding[]): number {
  return findings.reduce((sum, { score }) => sum + score, 0);
}

/** 月生、暗动 */
export function tagsOf(findings: readonly Finding[]): string {
  return findings.flatMap(({ tag }) => tag ?? []).join('、');
}

/** 戊戌土 */
export const named = ({ ganZhi, element }: NajiaLine): string => ganZhi + element;
