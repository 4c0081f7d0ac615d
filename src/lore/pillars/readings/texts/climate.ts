import type { Branch, Element, Stem } from '@/daily/calendar/ganZhi';

type Work = Record<Element, string> & Partial<Record<Extreme, string>>;

/** Weather in which an element has a work of its own, whoever the person is. */
type Extreme = 'frozen' | 'chilly' | 'hot';

/** The season of each month, and what its weather is like. */
export const MONTH_CLIMATE: Record<Branch, { season: string; feel: string }> = {
  寅: { season: '初春', feel: '余寒未尽，木气初萌' },
  卯: { season: '仲春', feel: '春暖木旺' },
  辰: { season: '暮春', feel: '湿土当令，气候渐暖' },
  巳: { season: '初夏', feel: '火气渐旺，天气转热' },
  午: { season: '仲夏', feel: '火旺炎热' },
  未: { season: '季夏', feel: '燥土当令，暑热未退' },
  申: { season: '初秋', feel: '金气初旺，暑气渐退' },
  酉: { season: '仲秋', feel: '金旺而燥' },
  戌: { season: '暮秋', feel: '燥土当令，秋气肃杀' },
  亥: { season: '初冬', feel: '水气渐旺，天气转寒' },
  子: { season: '仲冬', feel: '水旺严寒' },
  丑: { season: '季冬', feel: '湿寒之土当令，冰冻未解' },
};

/** The months of such weather. */
export const EXTREMES: Partial<Record<Branch, Extreme>> = {
  亥: 'frozen',
  子: 'frozen',
  丑: 'frozen',
  寅: 'chilly',
  巳: 'hot',
  午: 'hot',
  未: 'hot',
};

/** In early and middle autumn metal rules, and whoever was born then has 丁 to forge it. */
export const FORGING: { stem: Stem; months: readonly Branch[]; work: string } = {
  stem: '丁',
  months: ['申', '酉'],
  work: '把当令的金炼成器',
};

/** What an element does for a day master of each element, and for a chart that is cold or hot. */
export const TIAO_FUNC: Record<Element, Work> = {
  木: {
    木: '帮日主一把',
    火: '添柴引火',
    土: '疏松厚土',
    金: '给金练手，化作财用',
    水: '把水接住，使它有处可去',
  },
  火: {
    木: '照着木，枝叶发得出来',
    火: '帮日主一把',
    土: '晒暖土气，才养得活东西',
    金: '把金炼成器',
    水: '给水添些暖意',
    frozen: '解冻，让整张盘从冰里舒展开来',
    chilly: '驱散余寒',
  },
  土: {
    木: '培住树根',
    火: '收住火焰，不让它太旺',
    土: '帮日主一把',
    金: '生金',
    水: '筑堤拦水，不让它漫开',
    frozen: '拦住冬天的水势',
  },
  金: {
    木: '修剪枝条，使之成材',
    火: '给火来炼，化作财用',
    土: '把厚土里的力气引出来',
    金: '帮日主一把',
    水: '给水开源头',
  },
  水: {
    木: '滋养树根',
    火: '映着火光，两相成全',
    土: '润土，才种得活东西',
    金: '把金洗亮',
    水: '帮日主一把',
    hot: '降温润燥',
  },
};
