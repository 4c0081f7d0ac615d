import type { ClassicSection } from './classics';

export interface PatternText {
  kind: '吉' | '中' | '忌';
  /** The condition in words, as it is shown to the user. */
  rule: string;
  /** Where schools differ, and which reading is taken. */
  school?: string;
  text: string;
  source?: { section: ClassicSection; quote: string };
}

const TEXTS = {
  机月同梁: {
    kind: '吉',
    rule: '天机、太阴、天同、天梁四星都在命宫三方四正',
    school: '较严的说法还要求命宫在寅或在申；这里取较宽的一种，四星在三方四正会齐就算。',
    text: '天机善谋划，太阴顾细节，天同和气，天梁可靠，传统上认为适合在机构里稳步积累。赋文里的「吏人」是衙门书吏，今天多看作专业或管理岗位，倾向于稳稳做下去，不靠大起大落的买卖。',
    source: { section: '骨髓赋', quote: '七杀破军宜出外，机月同梁作吏人。' },
  },
  铃昌陀武: {
    kind: '忌',
    rule: '武曲、文昌、铃星、陀罗四星在命宫三方四正会齐',
    text: '武曲下决定快，文昌管文书，铃星和陀罗却从旁慢慢磨。古诀说得很重，不必照字面看，传统上提醒的是合同和大额款项：多留一份副本、一条退路，不把全部押在一次上。',
  },
} satisfies Record<string, PatternText>;
export type PatternName = keyof typeof TEXTS;

/** What is said of each classical pattern, in the order in which a board is searched for them. */
export const PATTERN_TEXTS: Record<PatternName, PatternText> = TEXTS;
