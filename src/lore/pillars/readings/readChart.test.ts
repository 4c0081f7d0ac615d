import { expect, test } from 'vitest';
import { addDays, parseDate, timeOfMinutes, ymd } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { branchOf, type StemBranch, stemOf } from '@/daily/calendar/ganZhi';
import ditiansui from '@/lore/books/texts/ditiansui.json';
import { liuYue, luckDetail, luckStepOn } from '../luck';
import { type NatalPillars, natal, PILLAR_KEYS, type Pillar } from '../natal';
import { chartFacts } from './chartFacts';
import { readLuckStep } from './periods/readLuckStep';
import { readMonth } from './periods/readMonth';
import { readYear } from './periods/readYear';
import { readChart } from './readChart';
import { advice } from './sections/advice';
import { career } from './sections/career';
import { health } from './sections/health';
import { tiaohou } from './sections/tiaohou';
import * as classics from './texts/classics';

/** A chart by its pillars, for rules that ask nothing else. */
function chartOf(text: string, input: Partial<ChartInput> = {}): NatalPillars {
  const [year, month, day, hour = null] = text.split(' ').map((each, index): Pillar => {
    const ganZhi = each as StemBranch;
    const key = PILLAR_KEYS[index] ?? '时';
    return { key, gan: stemOf(ganZhi), zhi: branchOf(ganZhi), ganZhi };
  });
  if (!year || !month || !day) throw new Error(`no chart: ${text}`);
  const pillars = [year, month, day, ...(hour ? [hour] : [])];
  return { ...natal(born('2000-01-01', '12:00', input)), pillars, year, month, day, hour };
}

const factsOf = (pillars: string, input: Partial<ChartInput> = {}) =>
  chartFacts(chartOf(pillars, input), '2040-01-01');

/** People of each stage of life, with words that would make them laugh, or hurt them. */
const READERS = [
  { age: 3, unfit: /上司|单位|薪水|工资|升迁|投资|贷款|生意|辞职|配偶|伴侣|夫妻|婚|姻缘/ },
  { age: 16, unfit: /上司|单位|同事|升迁|辞职|客户|生意|应酬|开车|体检却|伴侣|儿女|孙辈|小辈/ },
  { age: 27, unfit: /小辈那头|年轻时|养家|全家的/ },
  { age: 41, unfit: /喜糖|压岁钱|老花镜/ },
  { age: 88, unfit: /上司|单位|升迁|晋升|跳槽|辞职|客户|创业|姻缘|没有伴侣|十年后/ },
] as const;

test.each(READERS)(
  'at $age, charts are told in whole and fitting sentences, and none of them twice',
  ({ age, unfit }) => {
    const faults: string[] = [];
    for (let index = 0; index < 60; index += 1) {
      const date = addDays('1930-01-01', index * 211);
      const chart = natal(
        born(date, timeOfMinutes(index * 97), {
          hourKnown: index % 5 > 0,
          gender: index % 2 > 0 ? 'male' : 'female',
          ...(index % 7 === 0 && { customFavorable: ['水', '木'] }),
        }),
      );
      const year = parseDate(date).year + age;
      const luck = luckDetail(chart);
      const step = luckStepOn(luck, ymd(year, 12, 31));
      const { sections } = readChart(chart, ymd(year, 12, 31));
      const own = sections.flatMap(({ paragraphs }) => paragraphs);
      const sentences = own
        .flatMap(({ text }) => text.split(/[。；：]/))
        .filter((sentence) => sentence.length > 6);
      const ofTimes = [
        ...(step ? readLuckStep(chart, luck, step, year).paragraphs : []),
        ...readYear(chart, luck, year).paragraphs,
        ...liuYue(chart.day.gan, year).flatMap((month) => readMonth(chart, month).paragraphs),
      ];
      const all = [...own, ...ofTimes];
      faults.push(
        ...sentences.filter((sentence, place) => sentences.indexOf(sentence) !== place),
        ...sections.filter(({ paragraphs }) => paragraphs.length < 2).map(({ title }) => title),
        ...all.flatMap(({ text, basis }) => [text, basis]).filter((text) => unfit.test(text)),
        ...(JSON.stringify(chart.hour && all).match(/时[柱辰]未知/g) ?? []),
        // Their elders are gone, and nobody tells them what to do.
        ...ofTimes
          .map(({ text }) => text)
          .filter((text) => age > 80 && /长辈|上级|老师/.test(text)),
        ...all
          .flatMap(({ text, basis }) => [text, basis])
          .filter((text) =>
            /undefined|null|[，。；：、][，。；：、]|（）|[里边]说过|^$/.test(text),
          ),
      );
    }
    expect([...new Set(faults)]).toEqual([]);
  },
);

test('without the hour nothing is judged, unless the user has chosen what is good', () => {
  const toldTo = (input: ChartInput) => {
    const chart = natal(input);
    const luck = luckDetail(chart);
    const year = parseDate(input.date).year + 30;
    return JSON.stringify([
      readChart(chart, ymd(year, 12, 31)),
      luck.steps.map((step) => readLuckStep(chart, luck, step, year)),
      readYear(chart, luck, year),
    ]);
  };
  const verdict = /喜用|忌神|成格|败中有救|破格|行业|较平静|都不见|盘里不见/;
  const births = Array.from({ length: 40 }, (_, index) =>
    born(addDays('1950-01-01', index * 577), '12:00', { hourKnown: false }),
  );
  expect(births.filter((birth) => verdict.test(toldTo(birth)))).toEqual([]);
  // Men and women alike still hear what three pillars show of the partner's star.
  const genders = ['male', 'female'] as const;
  const told = births.flatMap((birth) => genders.map((gender) => toldTo({ ...birth, gender })));
  expect(told.filter((text) => !/[妻夫]星（/.test(text))).toEqual([]);
  const chosen = births.map((birth) => ({ ...birth, customFavorable: ['水'] as const }));
  expect(chosen.filter((birth) => !toldTo(birth).includes('喜用'))).toEqual([]);
});

test.each<[string, string, Partial<ChartInput>, string, boolean]>([
  ['by strength', '庚午 壬午 辛亥 癸巳', {}, '扶抑 土金', false],
  // There is most fire already, and the advice says why it wants more.
  ['by the month where strength is balanced', '丁亥 丙午 己亥 丁卯', {}, '调候 水火', true],
  // Of water as well, but whoever has chosen it knows why.
  ['by choice', '庚午 壬午 辛亥 癸巳', { customFavorable: ['水', '木', '水'] }, '自选 水木', false],
])('elements are good for somebody %s', (_, pillars, input, found, isExplained) => {
  const facts = factsOf(pillars, input);
  const { favorable } = facts;
  expect(`${favorable?.method} ${favorable?.elements.join('')}`).toBe(found);
  expect(/[火水]虽然在盘里最旺.*季节/.test(advice(facts)[0]?.text ?? '')).toBe(isExplained);
});

test.each([
  // 偏财 keeps 偏印 from 食神; without it the pattern is harmed.
  ['丙戌 己亥 甲寅 戊辰', '偏印格 成格', '偏财制枭', ''],
  ['丙午 己亥 甲寅 丙寅', '偏印格 有损', '', '枭神夺食'],
  // 七杀 tames the blade; 正官 beside it isn't named as well.
  ['庚子 己卯 甲子 辛未', '羊刃格 成格', '羊刃驾杀 用财', ''],
  // 劫财 rules the month, but the blade of 戊 is 午.
  ['癸卯 乙丑 戊戌 庚申', '月劫格 成格', '官杀制劫 用财 用食伤', ''],
  // 劫财 shows and nothing holds it, but the chart is weak and glad of it.
  ['己丑 丁丑 甲子 乙亥', '正财格 败中有救', '食伤生财', '身弱财重'],
  // Nothing to use, and the month struck by the year.
  ['戊戌 丙辰 戊午 丁巳', '建禄格 有损', '', '取用不显 月令逢冲'],
])('%s: %s', (pillars, judged, helps, issues) => {
  const { pattern, verdict } = factsOf(pillars);
  expect([
    `${pattern} ${verdict?.status}`,
    verdict?.helps.join(' '),
    verdict?.issues.join(' '),
  ]).toEqual([judged, helps, issues]);
});

test.each<[string, string, string]>([
  // 七杀 with a seal is one combination for the gods, and the same as 正官 with one for the work.
  ['辛巳 丙申 癸丑 癸亥', '杀印相生 比劫夺财 财星坏印', '官印相生'],
  // Wealth that a branch merely hides can be fought over, but produces nothing.
  ['庚寅 庚辰 己丑 辛未', '比劫夺财', '比劫最多'],
  // The weak need their own kind, and aren't told that it robs them.
  ['庚午 壬午 辛亥 癸巳', '食神制杀', '食神制杀'],
  // Whoever is at odds with the rules isn't told how well they serve.
  ['丁丑 癸丑 丙寅 己亥', '官印相生 杀印相生 伤官配印 伤官见官', '伤官见官'],
  // None of the rules; of two groups that are even, the earlier leads.
  ['癸亥 甲子 癸未 甲寅', '比劫夺财', '比劫最多'],
])('%s holds %s', (pillars, combinations, rule) => {
  const facts = factsOf(pillars);
  expect(facts.combinations.map(({ name }) => name).join(' ')).toBe(combinations);
  expect(career(facts)[1]?.basis).toMatch(new RegExp(`规则：${rule}$`));
});

test.each([
  ['申', '乙卯 甲申 庚子 丙子', '炼成器'],
  ['寅', '乙卯 戊寅 甲子 丙寅', '余寒'],
  ['丑', '乙卯 己丑 甲子 丙寅', '解冻'],
  // The stem that is asked for is the person's own.
  ['巳', '庚子 辛巳 壬子 辛丑', '除了日主，别处没有'],
])('what sets the climate of the month %s right', (_, pillars, text) => {
  expect(tiaohou(factsOf(pillars))[1]?.text).toContain(text);
});

test('what is quoted from the old book stands there word for word', () => {
  const { CHAPTERS, VERSE_MEANINGS, ...quoted } = classics;
  const lines = Object.values(quoted).flatMap((each) =>
    typeof each === 'string' ? each : Object.values<string>(each),
  );
  const book = JSON.stringify(ditiansui);
  expect(lines.filter((line) => !book.includes(line))).toEqual([]);
});

test.each([
  ['癸卯 甲子 乙卯 丁亥', /木4.5 火1 土0 金0 水3.*木.*土、金/],
  // Those that tie are named together.
  ['甲辰 癸酉 丙子 壬辰', /木2 火1 土2 金1 水3.6.*水最旺，火、金最弱/],
])('the elements of %s', (pillars, text) => {
  expect(health(factsOf(pillars))[0]?.text).toMatch(text);
});
