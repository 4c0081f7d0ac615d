import { toldAt } from '@/lore/pillars/ages';
import type { ZiweiBoard } from '@/lore/ziwei/board';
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

/** All that a board is searched for, in this order. */
export const PATTERN_LIST = (Object.keys(PATTERN_RULES) as PatternName[]).map((name) => {
  const { kind, school = '' } = PATTERN_TEXTS[name];
  return { name, kind, rule: PATTERN_RULES[name].rule, school };
});

export function detectPatterns(board: ZiweiBoard, stage = stageOf(board)): ZiweiPattern[] {
  const facts = lifeFacts(board);
  return PATTERN_LIST.flatMap(({ name, kind, rule, school }) => {
    const finding = PATTERN_RULES[name].find(facts);
    if (!finding) return [];
    const { source, ...pattern } = PATTERN_TEXTS[name];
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
