import { toldAt } from '@/lore/pillars/ages';
import type { ZiweiBoard } from '../../board';
import { CLASSICS } from '../texts/classics';
import { PATTERN_TEXTS, type PatternName, type PatternText } from '../texts/patterns';
import { stageOf } from '../words';
import { lifeFacts } from './lifeFacts';
import { PATTERN_RULES } from './rules';

/** A classical pattern that a board forms. */
export interface ZiweiPattern {
  name: PatternName;
  kind: PatternText['kind'];
  text: string;
  /** The rule, and what was found on the board. */
  basis: string;
  /** 《紫微斗数全书》斗数骨髓赋：「…」 */
  source?: string;
}

export const PATTERN_COUNT = Object.keys(PATTERN_RULES).length;

export function detectPatterns(board: ZiweiBoard, stage = stageOf(board)): ZiweiPattern[] {
  const facts = lifeFacts(board);
  const names = Object.keys(PATTERN_RULES) as PatternName[];
  return names.flatMap((name) => {
    const { rule, find } = PATTERN_RULES[name];
    const finding = find(facts);
    if (!finding) return [];
    const { kind, school, source, ...pattern } = PATTERN_TEXTS[name];
    const text = toldAt(stage, pattern.text);
    return {
      name,
      kind,
      text: school ? `${text}（流派说明：${school}）` : text,
      basis: `规则：${rule}；盘面：${finding}`,
      source: source && `《紫微斗数全书》${CLASSICS[source.section]}：「${source.quote}」`,
    };
  });
}
