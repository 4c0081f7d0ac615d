/*
 * Checks the real glossary texts and the functions that search them, so a changed row can fail
 * here without any change in code. The first tests guard the form of the entries and the names
 * that screens use; the others cover lookup, cutting a text at its terms, and the copies handed
 * out.
 */
import { expect, test } from 'vitest';
import { allTerms, CATEGORIES, lookupTerm, segmentTerms, termsByCategory, termsIn } from './terms';

test('every entry has its form', () => {
  const entries = allTerms();
  expect(new Set(entries.map(({ term }) => term)).size).toBe(entries.length);
  // A Set keeps the order of first appearance, so a category without entries fails here as well.
  expect([...new Set(entries.map(({ category }) => category))]).toEqual(CATEGORIES);

  // Spreading counts code points, so a rare character that takes two UTF-16 units counts as one.
  const length = (text: string) => [...text].length;
  const misshapen = entries.filter(
    ({ short, detail }) =>
      length(short) < 16 ||
      length(short) > 32 ||
      length(detail) < 90 ||
      length(detail) > 123 ||
      !/^[^“”‘’"'\s]+。$/.test(short) ||
      !/^[^“”‘’"'\s]+。$/.test(detail),
  );
  expect(misshapen.map(({ term }) => term)).toEqual([]);
});

// A name without an entry vanishes from a screen's list, and one that an earlier row claims opens
// that row: both are easily done by a new alias.
test.each([
  [
    'almanac',
    '宜忌 冲煞 值神 黄道 黑道 建除十二神 二十八宿 纳音 九星 胎神 彭祖百忌 吉神 凶煞 旬空 ' +
      '建日 除日 满日 平日 定日 执日 破日 危日 成日 收日 开日 闭日',
  ],
  [
    'four pillars',
    '四柱 日主 十神 藏干 纳音 十二长生 自坐 旬空 旺衰 喜用神 忌神 调候 格局 大运 流年 流月 小运 ' +
      '起运 交运 胎元 胎息 命宫 身宫 神煞 正官 七杀 正印 偏印 正财 偏财 食神 伤官 比肩 劫财 真太阳时',
  ],
  [
    'Ziwei board',
    '命宫 身宫 三方四正 五行局 命主 身主 四化 化禄 化权 化科 化忌 大限 小限 流年 空宫 自化 飞化 ' +
      '庙 旺 陷 紫微 天机 太阳 武曲 天同 廉贞 天府 太阴 贪狼 巨门 天相 天梁 七杀 破军',
  ],
  [
    'divination',
    '用神 世 应 六亲 六神 动爻 本卦 变卦 互卦 旬空 月破 伏神 月建 日辰 原神 忌神 体 用 五行 ' +
      '小六壬 大安 留连 速喜 赤口 小吉 时辰',
  ],
  [
    'Qimen',
    '局 阳遁 阴遁 天盘 地盘 值符 值使 旬首 旬空 马星 伏吟 反吟 门迫 入墓 击刑 ' +
      '休门 生门 伤门 杜门 景门 死门 惊门 开门 天蓬 天芮 天冲 天辅 天禽 天心 天柱 天任 天英 ' +
      '螣蛇 太阴 六合 白虎 玄武 九地 九天',
  ],
  [
    'name analysis',
    '五格剖象法 康熙笔画 天格 人格 地格 外格 总格 八十一数理 三才配置 五行 五行相生 五行相克 复姓',
  ],
])('the names on the %s screen lead to their own entries', (_screen, names) => {
  const list = names.split(' ');
  // Finding an entry isn't enough: a name that is another row's alias comes back as that row's
  // term and fails.
  expect(list.map((name) => lookupTerm(name)?.term)).toEqual(list);
});

test.each([
  [' 空亡 ', '旬空'],
  ['甲', '甲'],
  ['甲木', '甲'],
  ['没有这个词', undefined],
  ['', undefined],
  [7, undefined],
])('the name %j leads to %s', (name, term) => {
  expect(lookupTerm(name)?.term).toBe(term);
});

// The longest name wins, so 日主旺衰 isn't cut into 日主 and 旺衰. The row of ten stems stays one plain
// piece because single characters are never cut out.
test.each([
  ['日主旺衰', [{ text: '日主旺衰', term: '旺衰' }]],
  ['日主是甲木', [{ text: '日主', term: '日主' }, { text: '是' }, { text: '甲木', term: '甲' }]],
  [
    '天干地支',
    [
      { text: '天干', term: '天干' },
      { text: '地支', term: '地支' },
    ],
  ],
  ['甲乙丙丁戊己庚辛壬癸', [{ text: '甲乙丙丁戊己庚辛壬癸' }]],
  ['', []],
  [null, []],
])('%j is cut at the terms in it', (text, segments) => {
  expect(segmentTerms(text)).toEqual(segments);
});

test('the terms in a text are named once, in order of appearance', () => {
  expect(termsIn('空亡之后是日主，甲木遇旬空')).toEqual(['旬空', '日主', '甲']);
});

test('a changed copy leaves the glossary as it was', () => {
  // Emptying the aliases of each result would empty the table's own lists if any of the three
  // functions handed those out.
  for (const entry of [lookupTerm('旬空'), ...allTerms(), ...termsByCategory('bazi')]) {
    entry?.aliases.splice(0);
  }
  expect(lookupTerm('旬空')?.aliases).toEqual(['空亡', '空', '旬空亡']);
});
