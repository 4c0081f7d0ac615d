/**
 * What it means when a decade, year or month meets the chart. Three branches, or two of them, strengthen
 * an element: it takes the place of X.
 */
export const RELATION_MEANING = {
  天干五合: '相合，主牵绊、合作或关注点的转移',
  天干相冲: '相冲，主想法与外在安排上的变化',
  地支六合: '六合，主人缘与合作',
  地支三合: '三合成局，主X的力量明显增强',
  地支半合: '半合，主X的力量增强',
  地支拱合: '拱合，主X的力量暗中增强',
  地支三会: '三会成方，主X的力量显著集中',
  地支暗合: '暗合，主暗中牵连的缘分',
  地支六冲: '相冲，主变动与调整',
  地支相刑: '相刑，主摩擦与磨合',
  地支三刑: '三刑，主摩擦与磨合较多',
  地支自刑: '自刑，主自我要求与内心的拉扯',
  地支六害: '相害，主小误会与隔阂',
  地支六破: '相破，主计划中的小变数',
} as const satisfies Record<string, string>;

/** How the places that are met are called, and what they stand for. */
export const PLACES: Partial<Record<string, { name: string; area?: string }>> = {
  年干: { name: '年干', area: '祖上与外部环境' },
  年支: { name: '年支', area: '祖上与外部环境' },
  月干: { name: '月干', area: '家庭与事业平台' },
  月支: { name: '月令', area: '家庭与事业根基' },
  日干: { name: '日主', area: '自身' },
  日支: { name: '日支', area: '配偶宫' },
  时干: { name: '时干', area: '子女与晚辈' },
  时支: { name: '时支', area: '子女与晚辈' },
  大运干: { name: '大运天干' },
  大运支: { name: '大运地支' },
  流年干: { name: '流年' },
  流年支: { name: '流年' },
};

/** How the branch of a year stands to that of the birth year; 无 when it leaves it alone. */
export const TAI_SUI_TEXT = {
  值太岁:
    '相同，民间称「值太岁」，也就是本命年，传统上认为自己的变动多、心绪起伏大，大事分几步走。',
  冲太岁: '相冲，民间称「冲太岁」，传统上认为搬家、出差、改计划的事多，行程早些定，再留一个备选。',
  刑太岁: '相刑，民间称「刑太岁」，传统上提醒与人共事防磕碰，照规矩办，气头上不回消息。',
  害太岁: '相害，民间称「害太岁」，传统上认为话容易传岔，有疑问当面问，别靠猜。',
  破太岁: '相破，民间称「破太岁」，传统上主计划里有小岔子，日程和预算都多留一成。',
  合太岁: '六合，传统上视为与太岁相和，人情往来顺，宜找人合作、请人引荐。',
  无: '没有冲、刑、害、破，传统上视为不犯太岁，计划照常订。',
} as const satisfies Record<string, string>;
