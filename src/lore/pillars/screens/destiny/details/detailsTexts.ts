/*
 * Holds the wording of the details page in both languages under matching keys. The entries that
 * are functions adapt to the hour, the climate note or the periods on view.
 */
import type { OuterPillar } from '@/lore/pillars/relations';

/**
 * The keys are the labels that outer pillars carry, and the Record type demands a word for each of
 * them, whether or not a caller passes it.
 */
const PERIODS: Record<OuterPillar['label'], string> = {
  大运: 'decade',
  流年: 'year',
  流月: 'month',
};

export const DETAILS_TEXTS = {
  zh: {
    naYin: '纳音',
    stage: '长生',
    ownStage: '自坐',
    void: '旬空',
    stageNote:
      '长生和自坐两行写的是十二长生的名目，讲五行之气的起落。看到病、死、墓、绝不用担心，与寿数、病痛无关。',
    stars: '神煞',
    pattern: '格局',
    conception: '胎元',
    breath: '胎息',
    lifePalace: '命宫',
    bodyPalace: '身宫',
    climate: '调候用神',
    // The note opens the sentence and gets its full stop here, so it should come without one.
    climateNote: (note: string) =>
      `${note}。调候取《穷通宝鉴》：按日干与出生月令的寒暖燥湿取用，与旺衰喜忌是两套思路，并列供参考。`,
    relations: '干支关系',
    noRelations: (hourKnown: boolean) => `${hourKnown ? '四柱' : '前三柱'}之间没有明显的合冲刑害`,
    // The pillars 大运 甲子 and 流年 乙丑 give 代入大运 甲子、流年 乙丑.
    withLuck: (outer: readonly OuterPillar[]) =>
      `代入${outer.map(({ label, ganZhi }) => `${label} ${ganZhi}`).join('、')}`,
  },
  en: {
    naYin: 'Na Yin',
    stage: 'Stage',
    ownStage: 'Self-seat',
    void: 'Void',
    stageNote:
      'Stage and self-seat name the twelve stages through which an element’s energy rises and falls. Illness (病), death (死), grave (墓) and end (绝) are only names of the low ones: they say nothing of health or length of life.',
    stars: 'Symbolic stars',
    pattern: 'Structure',
    conception: 'Conception',
    breath: 'Breath',
    lifePalace: 'Life palace',
    bodyPalace: 'Body palace',
    climate: 'Climate balance',
    // The note is left out of the English text. The parameter remains so that the page can call
    // either language alike.
    climateNote: (_note: string) =>
      'Climate balance follows Qiong Tong Bao Jian (day stem × birth month), the chief stem first; it is a separate method from strength-based preferences.',
    relations: 'Stem & branch relations',
    noRelations: (hourKnown: boolean) =>
      `No notable combinations or clashes${hourKnown ? '' : ' among the first three pillars'}`,
    // The same two pillars read “Including decade 甲子 and year 乙丑”: labels are translated, pillars
    // are not.
    withLuck: (outer: readonly OuterPillar[]) =>
      `Including ${outer.map(({ label, ganZhi }) => `${PERIODS[label]} ${ganZhi}`).join(' and ')}`,
  },
};
