import type { OuterPillar } from '@/lore/pillars/relations';

export const DETAILS_TEXTS = {
  zh: {
    naYin: '纳音',
    stage: '长生',
    ownStage: '自坐',
    void: '旬空',
    stars: '神煞',
    pattern: '格局',
    conception: '胎元',
    breath: '胎息',
    lifePalace: '命宫',
    bodyPalace: '身宫',
    climate: '调候用神',
    climateNote:
      '调候取《穷通宝鉴》：按日干与出生月令的寒暖燥湿取用，与旺衰喜忌是两套思路，并列供参考。',
    relations: '干支关系',
    noRelations: '四柱之间没有明显的合冲刑害',
    withLuck: ([decade, year]: readonly OuterPillar[]) =>
      `代入大运 ${decade?.ganZhi}、流年 ${year?.ganZhi}`,
  },
  en: {
    naYin: 'Na Yin',
    stage: 'Stage',
    ownStage: 'Self-seat',
    void: 'Void',
    stars: 'Symbolic stars',
    pattern: 'Structure',
    conception: 'Conception',
    breath: 'Breath',
    lifePalace: 'Life palace',
    bodyPalace: 'Body palace',
    climate: 'Climate balance',
    climateNote:
      'Climate balance follows Qiong Tong Bao Jian (day stem × birth month); it is a separate method from strength-based preferences.',
    relations: 'Stem & branch relations',
    noRelations: 'No notable combinations or clashes',
    withLuck: ([decade, year]: readonly OuterPillar[]) =>
      `Including decade ${decade?.ganZhi} and year ${year?.ganZhi}`,
  },
};
