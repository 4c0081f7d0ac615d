/*
 * Checks the library as a caller meets it, through the exports of the index module alone. Most
 * tests cast a chart for the same birth, then ask it for palaces, stars and layers, while a table
 * of small cases puts single questions to the rule functions. Names go in as Chinese, as
 * translations or as keys, and come out in the chart's language. Palace indexes count from 寅 as 0
 * to 丑 as 11, which is how to read the bare numbers among the answers.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/**
 * The bindings are reassigned before each test, so cast and the functions in the table read them
 * only when they are called. A copy taken while the module loads would keep pointing at the first
 * library.
 */
let { astro, data, setLanguage, star, t, util }: typeof import('./index') = await import('./index');

// Language, rules and plugins stay as they were set, so each test begins with a library of its own.
beforeEach(async () => {
  // The reset has to come before the import. Without it the import would hand back the cached
  // module, with the plugins and rules of the test before.
  vi.resetModules();
  ({ astro, data, setLanguage, star, t, util } = await import('./index'));
});

// 庚午年五月廿三巳时, whose chart is worked out by hand beside the engine.
const cast = (language?: Parameters<typeof setLanguage>[0]) =>
  astro.byLunar('1990-5-23', 5, '男', false, true, language);

test('a chart in English', () => {
  const chart = cast('en-US');
  // palace() gives undefined for a name it does not know. The empty record lets that case fail in
  // the comparison below instead of throwing here.
  const { name, earthlyBranch, majorStars } = chart.palace('命宫') ?? {};
  expect([name, earthlyBranch, ...(majorStars ?? []).map((each) => each.name)]).toEqual([
    'Life',
    'chou',
    'Taiyang',
    'Taiyin',
  ]);
  expect(chart).toMatchObject({
    gender: 'Male',
    chineseDate: 'geng woo - ren woo - xin hai - gui si',
    zodiac: 'Horse',
    fiveElementsClass: 'Fire 6',
    soul: 'Jumen',
  });
  // 太阳 comes first in the list of 庚, the stem of the birth year, and so has 禄, here called
  // Fortune.
  expect(chart.star('taiyangMaj').withMutagen('Fortune')).toBe(true);
  expect(chart.star('Taiyang').palace()).toBe(chart.palace('Life'));
  // Another language later on changes nothing in it.
  expect(cast('ko-KR').soul).toBe('거문');
  // The Korean cast has switched the language of the library, but a chart is bound to the language
  // it was cast in.
  expect(chart.soul).toBe('Jumen');
});

// Life lies in 丑, index 11, in the ordinary chart. 身宫 is at index 9, which is 亥, and 福德 two places
// on from life, at 13 - 12 = 1, which is 卯. Each becomes the life palace in turn, and the class is
// worked out anew from it.
test('the charts of earth and of man', () => {
  const lives = (['earth', 'human'] as const).map((astroType) => {
    const birth = { dateStr: '1990/6/15', timeIndex: 5, gender: 'male' } as const;
    const chart = astro.withOptions({ ...birth, astroType });
    return chart.earthlyBranchOfSoulPalace + chart.fiveElementsClass;
  });
  expect(lives).toEqual(['亥土五局', '卯土五局']);
});

// 甲子 years, first months and the like, as the rules are taught.
test.each<[string, () => unknown, unknown]>([
  ['紫微 and 天府', () => star.getStartIndex(BIRTH), { ziweiIndex: 2, tianfuIndex: 10 }],
  ['禄存 and its company', () => star.getLuYangTuoMaIndex('癸', 'zi'), [10, 0, 11, 9]],
  ['火星 and 铃星', () => star.getHuoLingIndex('yinEarthly', 12), [11, 1]],
  ['左辅 and 右弼 of the fourth month', () => star.getZuoYouIndex(4), [5, 5]],
  ['红鸾 and 天喜', () => star.getLuanXiIndex('子'), [1, 7]],
  ['华盖 and 咸池', () => star.getHuagaiXianchiIndex('寅'), [8, 1]],
  ['the start of 长生', () => star.getChangesheng12StartIndex('Water 2'), 6],
  ['the class of 甲子', () => astro.getFiveElementsClass('jia', 'zi'), '金四局'],
  ['the place of life', () => astro.getSoulAndBody(BIRTH), [11, 9, '己', '丑']],
  ['its stars', () => astro.getMajorStarBySolarDate('1990-6-15', 5), '太阳,太阴'],
  ['the animal before the new year', () => astro.getZodiacBySolarDate('2024-02-05'), '兔'],
  ['the sign', () => astro.getSignByLunarDate('1990-5-23'), '双子座'],
  ['how bright 紫微 is on 子', () => util.getBrightness('Ziwei', 10), '平'],
  ['what 庚 does', () => util.getMutagensByHeavenlyStem('庚'), ['太阳', '武曲', '太阴', '天同']],
  ['the first palace for a year of 巳', () => util.getAgeIndex('巳'), 5],
  ['the same for what is no year', () => util.getAgeIndex('甲'), -1],
  ['thirteen places on among ten', () => util.fixIndex(13, 10), 3],
  ['the second half of a leap month', () => util.fixLunarMonthIndex('2023-04-10', 7, true), 2],
  ['the same, left whole', () => util.fixLunarMonthIndex('2023-04-10', 7, false), 1],
  ['the first stem of the months', () => data.TIGER_RULE.jiaHeavenly, 'bingHeavenly'],
  ['a class by its number', () => data.FiveElementsClass[4], 'metal4th'],
  ['what 乙 clashes with', () => data.heavenlyStems.yiHeavenly.crash, 'xinHeavenly'],
  ['what 辛 clashes with', () => data.heavenlyStems.xinHeavenly.crash, 'yiHeavenly'],
])('%s', (_, ask, answer) => {
  const found = ask();
  // A rule that answers with a record is compared by its values alone, in the order of its fields:
  // getSoulAndBody gives soulIndex 11, bodyIndex 9, 己 and 丑. Changing the order of such fields
  // breaks its row.
  const isRecord = Array.isArray(answer) && !Array.isArray(found);
  expect(isRecord ? Object.values(found as object) : found).toEqual(answer);
});

/**
 * Declared below the table that uses it, which works because the rows hold functions that run only
 * once the module has loaded.
 */
const BIRTH = { solarDate: '1990-06-15', timeIndex: 5, gender: 'male' } as const;

test('the stars of a layer in the order of their kinds', () => {
  const layer = star.getHoroscopeStar('甲', '子', 'yearly');
  const merged = util.mergeStars(layer, star.getHoroscopeStar('甲', '子', 'origin'));
  // Within a palace the stars of the first argument stand before those of the second.
  expect(merged[11]?.map(({ name }) => name)).toEqual(['流魁', '流陀', '天魁', '陀罗']);
  expect(merged[1]?.map(({ name }) => name)).toEqual(['流羊', '流鸾', '擎羊', '命鸾']);
});

test('rules hold for the charts that are cast after them', () => {
  const before = cast();
  const list = ['太阳', 'Wuqu', 'tiantongMaj', '太阴'];
  astro.config({ mutagens: { 庚: list }, brightness: { 左辅: Array(12).fill('庙') } });
  // A second call adds to the first: the lists set above stay, and a rule given as undefined keeps
  // its value.
  astro.config({ dayDivide: 'current', yearDivide: undefined });
  const after = cast();
  // 天同 is fourth in the default list of 庚 and third in the new one, so it goes from 忌 to 科.
  expect([before, after].map((chart) => chart.star('天同').mutagen)).toEqual(['忌', '科']);
  expect([before, after].map((chart) => chart.star('左辅').brightness)).toEqual([undefined, '庙']);
  // Layers are worked out when asked for, yet with the config stored in the chart, so the older
  // chart still follows the default list.
  expect(before.horoscope('1990-7-1').yearly.mutagen[3]).toBe('天同');
  expect(astro.getConfig()).toMatchObject({
    mutagens: { gengHeavenly: ['taiyangMaj', 'wuquMaj', 'tiantongMaj', 'taiyinMaj'] },
    dayDivide: 'current',
    yearDivide: 'normal',
  });
});

test('a rule that nobody knows has one of the known ones in its place', () => {
  const rules = ['yearDivide', 'horoscopeDivide', 'ageDivide', 'dayDivide', 'algorithm'];
  astro.config(Object.fromEntries(rules.map((rule) => [rule, '别派'])));
  // Between 立春 and the lunar new year: the year has begun, and its last month goes on.
  const chart = astro.bySolar('2024-2-5', 12, '男');
  // The day is 庚子, that of February 6, since the late hour 12 already counts to the next day.
  expect(chart.chineseDate).toBe('甲辰 丁丑 庚子 丙子');
  const { yearly, age } = chart.horoscope('2025-2-5');
  // The lunar years 2023 and 2025 differ by two, and one is added for the year of birth. Counting
  // by birthdays would give 2, as the first month comes before the twelfth.
  expect([yearly.heavenlyStem, age.nominalAge]).toEqual(['乙', 3]);
});

test('a plugin works on each new chart as it is seen', () => {
  const titles: string[] = [];
  // A plugin gets the chart as its this, so it must be a plain function and not an arrow.
  astro.loadPlugin(function () {
    titles.push(`${this.palace('命宫')?.name} ${this.zodiac}`);
    Object.assign(this, { soulAndBody: () => `${this.soul} ${this.body}` });
  });
  const chart = cast('vi-VN') as ReturnType<typeof cast> & { soulAndBody: () => string };
  expect(titles).toEqual(['Mệnh Ngựa']);
  expect(chart.soulAndBody()).toBe('Cự Môn Hỏa Tinh');
  expect(chart.plugins).toHaveLength(1);
});

test('a chart that is rearranged changes itself, and keeps what plugins gave it', () => {
  const plugin = vi.fn(function (this: object) {
    Object.assign(this, { note: '长子' });
  });
  astro.loadPlugin(plugin);
  const chart = astro.bySolar('1990/06/15', 5, '男');
  const body = chart.palace('身宫') as NonNullable<ReturnType<typeof chart.palace>>;
  expect(astro.rearrangeAstrolable({ from: body, astrolable: chart })).toBe(chart);
  expect(chart).toMatchObject({
    fiveElementsClass: '土五局',
    solarDate: '1990/06/15',
    note: '长子',
  });
  // The palace was fetched before the change and is renamed all the same, because the new fields
  // are copied into the existing palace objects.
  expect(body.name).toBe('命宫');
  expect(chart.star('紫微').palace()).toBe(chart.palaces[6]);
  expect(plugin).toHaveBeenCalledTimes(1);
});

test('names that no palace has, and questions that leave out something', () => {
  const chart = cast();
  const horoscope = chart.horoscope('2024/2/10 23:30');
  expect(horoscope.hourly.earthlyBranch).toBe('子');
  expect(horoscope.solarDate).toBe('2024-2-10');
  expect(horoscope.palace('命宫', 'decadal')?.index).toBe(horoscope.decadal.index);
  expect(chart.palace('客厅')).toBeUndefined();
  expect(horoscope.palace('客厅', 'yearly')).toBeUndefined();
  // With no stars to look for, a known palace would answer true; an unknown one answers false.
  expect(horoscope.notHaveHoroscopeStars('客厅', 'yearly', [])).toBe(false);
  expect(chart.palace('命宫')?.fliesTo('客厅', '禄')).toBe(false);
  expect(() => chart.surroundedPalaces('客厅')).toThrow('indexOrName is inccorrect.');
  expect(() => chart.flankingPalaces('客厅')).toThrow('invalid palace index or name.');
  expect(() => chart.palace(12)).toThrow('invalid palace index.');
  const all = chart.palaces.map((palace) => palace.selfMutagedOneOf(['禄', '权', '科', '忌']));
  expect(chart.palaces.map((palace) => palace.selfMutagedOneOf([]))).toEqual(all);
  // Keeps the comparison above from passing merely because every answer is false.
  expect(all).toContain(true);
});

test('a language that is set holds for all that is asked for later', () => {
  setLanguage('ja-JP');
  expect([t('soulPalace'), cast().palaces[0]?.name, util.getMutagen('太阳', '庚')]).toEqual([
    '命宮',
    '父母宮',
    '化禄',
  ]);
});
