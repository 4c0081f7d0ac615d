import type { Branch, Element } from '@/daily/calendar/ganZhi';

type Work = Record<Element, string> & { cold?: string; hot?: string };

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

/** The months in which fire is there to warm… */
export const COLD_MONTHS: readonly Branch[] = ['亥', '子', '丑', '寅', '申', '酉', '戌'];
/** …and those in which water is there to cool. */
export const HOT_MONTHS: readonly Branch[] = ['巳', '午', '未', '辰'];

/** What an element does for a day master of each element, and for a chart that is cold or hot. */
export const TIAO_FUNC: Record<Element, Work> = {
  木: {
    木: '比助日主',
    火: '生火引光',
    土: '疏通厚土',
    金: '为金所制，化为财用',
    水: '纳水泄秀',
  },
  火: {
    木: '木火通明，发出秀气',
    火: '比助日主',
    土: '温养土气，使之能生万物',
    金: '锻炼金质，使之成器',
    水: '水火相济，调和寒湿',
    cold: '暖局解寒，让命局从冰冻中舒展开来',
  },
  土: {
    木: '培根固本',
    火: '收敛火焰，泄出秀气',
    土: '比助日主',
    金: '培土生金',
    水: '筑堤制水，使之不泛',
  },
  金: {
    木: '修剪成材',
    火: '为火所炼，化为财用',
    土: '泄出秀气',
    金: '比助日主',
    水: '发水之源',
  },
  水: {
    木: '滋养根本',
    火: '水火既济，免于过烈',
    土: '润泽燥土，使之能生',
    金: '金白水清，泄出秀气',
    水: '比助日主',
    hot: '润燥降温，调和炎热',
  },
};
