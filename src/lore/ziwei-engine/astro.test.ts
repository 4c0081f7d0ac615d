/*
 * Checks how a birth becomes a chart. Some tests compare whole charts with ones worked out by
 * hand, others look at the dates where the schools part, at a chart cast again from another
 * palace, and at rules that must hold for any birth. They all cast through `bySolar`, with a
 * school given as its differences from `DEFAULT_CONFIG`.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { bySolar, rearrangeAstrolable } from './astro';
import type { Birth, FunctionalAstrolabe } from './astrolabe';
import { type AstroConfig, DEFAULT_CONFIG } from './config';

const born = (
  solarDate: string,
  timeIndex: Birth['timeIndex'],
  more: Partial<Birth> = {},
): Birth => ({ solarDate, timeIndex, gender: 'male', ...more });

/**
 * Later fields win, so a test names just the rules it is about and takes the others from the
 * default.
 */
const cast = (birth: Birth, school: Partial<AstroConfig> = {}) =>
  bySolar(birth, { ...DEFAULT_CONFIG, ...school });

/** The palaces from 寅 on, with their major and minor stars. */
const layout = ({ palaces }: FunctionalAstrolabe) =>
  palaces.map(({ heavenlyStem, earthlyBranch, name, majorStars, minorStars }) => {
    // A transformation is written right after its star: 太阳 with 禄 becomes 太阳禄, while a star
    // without one keeps its bare name.
    const stars = [...majorStars, ...minorStars].map((star) => star.name + (star.mutagen ?? ''));
    return [heavenlyStem + earthlyBranch + name, ...stars].join(' ');
  });

// Worked out by hand, from the rules as they are taught.
test.each<[string, Birth, string, string[]]>([
  [
    '庚午年五月廿三巳时，男',
    born('1990-06-15', 5),
    '火六局 巨门 火星 6-15 16-25',
    [
      '戊寅父母 贪狼',
      '己卯福德 天机 巨门',
      '庚辰田宅 紫微 天相 地劫',
      '辛巳官禄 天梁 文昌',
      '壬午仆役 七杀 右弼 地空 火星',
      '癸未迁移 天钺 陀罗',
      '甲申疾厄 廉贞 左辅 禄存 天马 铃星',
      '乙酉财帛 文曲 擎羊',
      '丙戌子女 破军',
      '丁亥夫妻 天同忌',
      '戊子兄弟 武曲权 天府',
      '己丑命宫 太阳禄 太阴科 天魁',
    ],
  ],
  [
    // The month has 29 days: the chart is that of 二月初一.
    '乙丑年正月廿九夜子时，女',
    born('1985-03-20', 12, { gender: 'female' }),
    '土五局 文曲 天相 5-14 15-24',
    [
      '戊寅兄弟 武曲 天相 陀罗',
      '己卯命宫 太阳 天梁权 禄存 火星',
      '庚辰父母 七杀 文曲 擎羊',
      '辛巳福德 天机禄 左辅',
      '壬午田宅 紫微科',
      '癸未官禄',
      '甲申仆役 破军 天钺',
      '乙酉迁移 右弼',
      '丙戌疾厄 廉贞 天府 文昌 铃星',
      '丁亥财帛 太阴忌 天马 地空 地劫',
      '戊子子女 贪狼 天魁',
      '己丑夫妻 天同 巨门',
    ],
  ],
  [
    '癸卯年闰二月二十未时，男',
    born('2023-04-10', 7),
    '木三局 文曲 天同 3-12 113-122',
    [
      '甲寅仆役 天同 天梁',
      '乙卯迁移 武曲 七杀 文昌 天魁',
      '丙辰疾厄 太阳 地空 火星',
      '丁巳财帛 天钺 天马 铃星',
      '戊午子女 天机 左辅 地劫',
      '己未夫妻 紫微 破军禄',
      '庚申兄弟 右弼',
      '辛酉命宫 天府',
      '壬戌父母 太阴科',
      '癸亥福德 廉贞 贪狼忌 文曲 陀罗',
      '甲子田宅 巨门权 禄存',
      '乙丑官禄 天相 擎羊',
    ],
  ],
])('the chart of %s', (_, birth, facts, palaces) => {
  const chart = cast(birth);
  expect(layout(chart)).toEqual(palaces);
  // 父母 lies one step after 命宫, so its decade shows the direction. Going forward it is the second,
  // 16-25 after 6-15; going back it is the twelfth, 113-122 where the first is 3-12.
  const decades = ['命宫', '父母'].map((name) =>
    chart.palace(name as '命宫').decadal.range.join('-'),
  );
  expect([chart.fiveElementsClass, chart.soul, chart.body, ...decades].join(' ')).toBe(facts);
});

// Worked out by hand as well. For a woman born in a yang year the decades and two of the cycles go back.
test('all stars and cycles of the chart of 丙辰年九月初十寅时，女', () => {
  const { palaces } = cast(born('1976-11-01', 2, { gender: 'female' }));
  const rows = palaces.map((palace) => {
    const { earthlyBranch, name, changsheng12, boshi12, jiangqian12, suiqian12 } = palace;
    // The order of the stars counts here, as each row is compared as one text. The bar parts them
    // from the cycles, and a palace without stars, such as 未, has nothing before it but its name.
    const stars = palace.stars().map((star) => star.name + (star.mutagen ?? ''));
    const cycles = [changsheng12, boshi12, jiangqian12, suiqian12];
    return [earthlyBranch + name, ...stars, '|', ...cycles].join(' ');
  });
  expect(rows).toEqual([
    '寅迁移 太阳 巨门 右弼 天马 天贵 天月 天哭 | 长生 小耗 岁驿 吊客',
    '卯疾厄 天相 天使 | 养 青龙 息神 病符',
    '辰财帛 天机权 天梁 火星 陀罗 解神 恩光 天寿 封诰 华盖 截路 | 胎 力士 华盖 岁建',
    '巳子女 紫微 七杀 禄存 天喜 八座 天巫 天官 天空 空亡 孤辰 天刑 | 绝 博士 劫煞 晦气',
    '午夫妻 文曲 擎羊 凤阁 蜚廉 年解 | 墓 官府 灾煞 丧门',
    '未兄弟 | 死 伏兵 天煞 贯索',
    '申命宫 文昌科 龙池 台辅 | 病 大耗 指背 官符',
    '酉父母 廉贞忌 破军 天钺 地空 天姚 咸池 三台 月德 | 衰 病符 咸池 小耗',
    '戌福德 阴煞 天虚 | 帝旺 喜神 月煞 大耗',
    '亥田宅 天府 天魁 红鸾 | 临官 飞廉 亡神 龙德',
    '子官禄 天同禄 太阴 左辅 铃星 天才 天福 天厨 旬空 | 冠带 奏书 将星 白虎',
    '丑仆役 武曲 贪狼 地劫 天德 寡宿 破碎 天伤 | 沐浴 将军 攀鞍 天德',
  ]);
});

/**
 * Year and month turn with the solar terms here, not with the lunar calendar. `as const` keeps the
 * literal types, which the config asks for.
 */
const BY_TERMS = { yearDivide: 'exact', horoscopeDivide: 'exact' } as const;

// The life palace follows month and hour, 紫微 the day, 禄存 the year.
test.each<[string, Birth, Partial<AstroConfig>, string]>([
  ['on the 15th of a leap month', born('2023-04-05', 0), {}, '卯 申 子 癸卯 乙卯 癸巳 壬子'],
  ['on the 16th', born('2023-04-06', 0), {}, '辰 酉 子 癸卯 丙辰 甲午 甲子'],
  [
    'on the 16th, the month whole',
    born('2023-04-06', 0),
    { leapMonth: 'current' },
    '卯 酉 子 癸卯 乙卯 甲午 甲子',
  ],
  ['before the lunar new year', born('2024-02-04', 0), {}, '丑 巳 子 癸卯 乙丑 戊戌 壬子'],
  // The year changes for the whole day of 立春, the month at 16:27.
  ['on the day of 立春', born('2024-02-04', 0), BY_TERMS, '丑 丑 寅 甲辰 乙丑 戊戌 壬子'],
  ['that evening', born('2024-02-04', 9), BY_TERMS, '辰 子 寅 甲辰 丙寅 戊戌 辛酉'],
  ['late in the evening', born('2024-02-10', 12), {}, '寅 午 寅 甲辰 丙寅 乙巳 丙子'],
  [
    'late, the day not over',
    born('2024-02-10', 12),
    { dayDivide: 'current' },
    '寅 酉 寅 甲辰 丙寅 甲辰 甲子',
  ],
])('born %s', (_, birth, school, expected) => {
  // The expected text holds the branches of the life palace, of 紫微 and of 禄存, then the four
  // pillars. On the 15th of the leap second month, at hour 0, life is at 2 - 1 - 0 = 1, counted
  // from 寅 as 0, which is 卯. On the 16th the month counts as the third, and life moves to 辰.
  const chart = cast(birth, school);
  const branches = (['紫微', '禄存'] as const).map(
    (name) => chart.star(name).palace()?.earthlyBranch,
  );
  expect([chart.earthlyBranchOfSoulPalace, ...branches, chart.chineseDate].join(' ')).toBe(
    expected,
  );
});

test('the chart of earth begins at the palace of the body', () => {
  const chart = cast(born('1990-06-15', 5));
  // For the fifth month and hour 5 the body is at 5 - 1 + 5 = 9, which is 亥, and that palace
  // becomes the one of life.
  const earth = rearrangeAstrolable({ astrolable: chart, from: chart.palace('身宫') });
  // 丁亥 is earth, so that 紫微 moves from 辰.
  expect([earth.palace('命宫').earthlyBranch, earth.fiveElementsClass]).toEqual(['亥', '土五局']);
  expect(earth.star('紫微').palace()?.earthlyBranch).toBe('申');
  // Rearranging casts new palaces and leaves the first chart as it was.
  expect(chart.palace('命宫').earthlyBranch).toBe('丑');
});

test('every chart of any school has all stars once, and rules each age once', () => {
  const schools: Partial<AstroConfig>[] = [
    {},
    { yearDivide: 'exact', horoscopeDivide: 'exact', dayDivide: 'current' },
    { algorithm: 'zhongzhou', horoscopeDivide: 'exact' },
  ];
  // Steps that fall on every month, day and hour in turn.
  for (let step = 0; step < 300; step += 1) {
    // The cycles of 3 schools, 13 hours and 2 genders share no factor, so every combination comes
    // up within 78 steps. Steps of 241 days carry the dates from 1901 into 2098.
    const school = schools[step % 3];
    const birth = born(addDays('1901-03-01', step * 241), (step % 13) as Birth['timeIndex'], {
      gender: step % 2 === 0 ? 'male' : 'female',
    });
    const { palaces } = cast(birth, school);
    const stars = palaces.flatMap((palace) => palace.stars().map(({ name }) => name));
    const count = school?.algorithm === 'zhongzhou' ? 68 : 66;
    // The length finds a star that is missing or too many, the set one that stands twice in place
    // of another. The text after them names the birth that failed.
    expect([stars.length, new Set(stars).size], JSON.stringify(birth)).toEqual([count, count]);
    // Twelve different values on twelve palaces mean that none is repeated or left out.
    for (const cycle of ['name', 'changsheng12', 'boshi12', 'suiqian12', 'jiangqian12'] as const) {
      expect(new Set(palaces.map((palace) => palace[cycle])).size).toBe(12);
    }
    // Sorted as numbers, since the default order compares text and would put 10 before 2.
    expect(palaces.flatMap(({ ages }) => ages).sort((a, b) => a - b)).toEqual(
      Array.from({ length: 120 }, (_, age) => age + 1),
    );
    expect(palaces.filter(({ isBodyPalace }) => isBodyPalace)).toHaveLength(1);
    // Twelve palaces share ten stems, so two stems occur twice. In a year of 壬 both 寅 and 子 carry
    // 壬, and only the first may count.
    expect(palaces.filter(({ isOriginalPalace }) => isOriginalPalace)).toHaveLength(1);
  }
});
