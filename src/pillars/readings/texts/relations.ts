/** What it means when a decade, year or month meets the chart. */
export const RELATION_MEANING = {
  天干五合: '相合，传统上主牵绊、合作或关注点的转移',
  天干相冲: '相冲，传统上主想法与外在安排上的变化',
  地支六合: '六合，传统上主人缘与合作',
  地支三合: '三合成局，传统上主某一五行的力量明显增强',
  地支半合: '半合，传统上主某一五行的力量增强',
  地支拱合: '拱合，传统上主某一五行的力量暗中增强',
  地支三会: '三会成方，传统上主某一五行的力量显著集中',
  地支暗合: '暗合，传统上主暗中牵连的缘分',
  地支六冲: '相冲，传统上主变动与调整',
  地支相刑: '相刑，传统上主摩擦与磨合',
  地支三刑: '三刑，传统上主摩擦与磨合较多',
  地支自刑: '自刑，传统上主自我要求与内心的拉扯',
  地支六害: '相害，传统上主小误会与隔阂',
  地支六破: '相破，传统上主计划中的小变数',
} as const satisfies Record<string, string>;

/** How the place that is met is called; years and months go by their own names. */
export const MEMBER_AREA: Partial<Record<string, string>> = {
  年干: '年干（祖上与外部环境）',
  年支: '年支（祖上与外部环境）',
  月干: '月干（家庭与事业平台）',
  月支: '月令（家庭与事业根基）',
  日干: '日主（自身）',
  日支: '日支（配偶宫）',
  时干: '时干（子女与晚辈）',
  时支: '时支（子女与晚辈）',
  大运干: '大运天干',
  大运支: '大运地支',
};

/** How a year stands to the year of birth; 无 when it leaves it alone. */
export const TAI_SUI_TEXT = {
  值太岁:
    '流年地支与本命年支相同，民间称「值太岁」，也就是本命年，传统上认为自己的变动多、心绪起伏大，大事分几步走。',
  害太岁: '流年地支与本命年支相害，民间称「害太岁」，传统上认为话容易传岔，有疑问当面问，少猜。',
} as const satisfies Record<string, string>;
