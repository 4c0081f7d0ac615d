/*
 * Gives the wording for symbolic stars and for the four pillars. Nothing is computed here: the
 * rules are sentences to be read, not conditions to be run. The star table is checked entry by
 * entry and keeps its exact keys, while the pillar table must have an entry for each pillar name.
 */
import type { PillarName } from './keys';

/** What a star is held to mean, and how it is found. */
interface StarText {
  /**
   * Left out for most stars, so code that reads it must cope with there being none.
   */
  text?: string;
  /**
   * Must be present: the `satisfies` check on the table below refuses a star without one. Editing
   * it changes only words.
   */
  rule: string;
}

/** The symbolic stars, in the order in which a chart lists them. */
export const SHENSHA_TEXT = {
  天乙贵人: { rule: '日干查四柱地支' },
  禄神: { rule: '日干查地支（甲禄在寅、乙禄在卯……）' },
  羊刃: { rule: '阳日干查地支（甲卯、丙戊午、庚酉、壬子）' },
  文昌: { rule: '日干查地支' },
  桃花: { rule: '年支、日支所属三合局查（申子辰见酉……）' },
  驿马: { rule: '年支、日支所属三合局查（申子辰见寅……）' },
  华盖: { rule: '年支、日支所属三合局的墓库' },
  将星: { rule: '年支、日支所属三合局的中神' },
  红鸾: { rule: '年支查' },
  天喜: { rule: '年支查（红鸾对宫）' },
  孤辰: { rule: '年支按方局查' },
  寡宿: { rule: '年支按方局查' },
  太极贵人: { rule: '日干兼年干查地支' },
  福星贵人: { rule: '日干兼年干查地支' },
  国印贵人: {
    text: '古时官府凭印办事，传统上主守信细心，经手的合同和账目叫人放心。',
    rule: '日干兼年干查地支',
  },
  学堂: { rule: '日干兼年干的长生之支' },
  词馆: { rule: '日干兼年干查地支' },
  金舆: { rule: '日干兼年干查地支（禄前二位）' },
  红艳煞: { rule: '日干查地支' },
  天德贵人: { rule: '月支查四柱干支' },
  天德合: { rule: '月支查四柱干支（天德之合）' },
  月德贵人: { rule: '月支三合局查天干' },
  月德合: { rule: '月支三合局查天干（月德之合）' },
  德秀贵人: { rule: '月支三合局查天干' },
  天医: { rule: '月支前一位' },
  血刃: { text: '传统上提醒使刀用锯、开车运动时别分心，夜里按时睡。', rule: '月支查地支' },
  劫煞: { rule: '年支、日支所属三合局查' },
  灾煞: { rule: '年支、日支所属三合局查' },
  亡神: { rule: '年支、日支所属三合局查' },
  元辰: { rule: '年支之冲的前后一位，分阴阳男女' },
  勾煞: { rule: '年支前后三辰，分阴阳男女' },
  绞煞: { rule: '年支前后三辰，分阴阳男女' },
  天罗: { rule: '年支、日支与各柱互见戌亥' },
  地网: { rule: '年支、日支与各柱互见辰巳' },
  空亡: { rule: '日柱旬空查其余各柱地支' },
  魁罡: { rule: '日柱为庚辰、庚戌、壬辰、戊戌' },
  阴差阳错: { rule: '日柱专看（十二日）' },
  十恶大败: { rule: '日柱专看（十日）' },
  孤鸾煞: { rule: '日柱专看（八日）' },
  天赦日: { rule: '按月令季节查日柱' },
  六秀日: { rule: '日柱专看（六日）' },
  十灵日: { rule: '日柱专看（十日）' },
  金神: { rule: '日柱或时柱为乙丑、己巳、癸酉' },
} as const satisfies Record<string, StarText>;

/** The part of life that each pillar speaks of. */
export const PILLAR_AREA: Record<PillarName, string> = {
  年: '祖上与早年',
  月: '父母、青年与事业',
  日: '自身与配偶',
  时: '子女与晚年',
};
