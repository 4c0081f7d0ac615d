/*
 * Tests the comparison from single branches up to the final score. The first group fixes how
 * several relations between two branches are settled into one verdict. The second runs whole
 * charts through hehun and checks the labels, the order of the sides, ties between elements and a
 * missing hour. The last table feeds bare verdicts to scoreOf and wholeOf, without any charts.
 */
import { describe, expect, it } from 'vitest';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born as bornAt } from '@/daily/birthdays/birth/testBirth';
import { branchRelation, type Verdict, verdictOf } from '../branchRelation';
import { hehun, scoreOf, wholeOf } from './hehun';

/**
 * Noon unless a test overrides it, so charts differ by day and not by hour.
 */
const born = (date: string, more?: Partial<ChartInput>) => bornAt(date, '12:00', more);

describe('two branches', () => {
  it.each([
    ['巳', '申', '平', ['「巳申」六合', '「巳申」相刑（无恩之刑）', '「巳申」相破']],
    ['寅', '亥', '吉', ['「寅亥」六合', '「寅亥」相破']],
    ['丑', '未', '忌', ['「丑未」相冲', '「丑未」相刑（恃势之刑）']],
    ['戌', '未', '忌', ['「未戌」相刑（恃势之刑）', '「未戌」相破']],
    ['子', '申', '吉', ['「申子辰」三合水局（「子申」同局）']],
    ['辰', '辰', '忌', ['「辰辰」自刑']],
    ['子', '子', '平', ['「子子」同支（比和）']],
  ] as const)('%s and %s', (x, y, verdict, texts) => {
    const relations = branchRelation(x, y);
    // The order is checked too: the texts must come out as the relations are listed, with 六合 ahead
    // of 相刑 and 相破.
    expect(Object.values(relations).flat()).toEqual(texts);
    expect(verdictOf(relations)).toBe(verdict);
  });
});

describe('two charts', () => {
  const texts = (a: ChartInput, b: ChartInput): Record<string, string> =>
    Object.fromEntries(
      hehun(a, b).items.map(({ aspect, verdict, text }) => [aspect, `${verdict} ${text}`]),
    );
  // The days 甲子, 戊辰 and 庚午.
  const [wood, earth, metal] = ['2024-01-01', '2024-01-05', '2024-01-07'] as const;

  it.each([
    ['male', 'female', '吉 男方日主木克女方日主土'],
    ['female', 'male', '忌 女方日主木克男方日主土'],
    ['male', 'male', '忌 甲方日主木克乙方日主土'],
  ] as const)('control is good only where the man controls: %s, %s', (a, b, text) => {
    const [one, other] = [born(wood, { gender: a }), born(earth, { gender: b })];
    expect(texts(one, other).日主五行).toContain(text);
    // Swapping the two changes nothing when the labels follow gender. With two men the labels
    // follow position, so the 木 side turns from 甲方 into 乙方.
    expect(texts(other, one).日主五行).toContain(a === b ? '忌 乙方日主木克甲方日主土' : text);
  });

  it('finds clashing stems and branches, whoever comes first', () => {
    expect(texts(born(metal), born(wood))).toMatchObject({
      日干: expect.stringMatching(/^忌 .*甲庚相冲/),
      夫妻宫: expect.stringMatching(/^忌 .*「子午」相冲/),
      生肖: '平 兔（卯）与兔（卯）：「卯卯」同支（比和）',
    });
  });

  // The other chart has 木3 火1 土0 金1 水3.
  it.each([
    ['the strongest, and none is', '2024-06-06'], // 木2 火2 土2 金2 水0
    ['the weakest, and all are', '2024-01-28'], // 木4 火1 土1 金1 水1
  ])('four elements may tie for %s', (_, date) => {
    // Only 水 may be filled, and only one way. In the first row 土2 ties with three others; if it
    // counted as strongest it would answer the other chart's 土0 and give 双向.
    expect(texts(born(date), born(wood)).五行互补).toMatch(/^吉 [^；]*水[^；]*单向互补$/);
  });

  it('leaves out what needs the hours, and says whose is missing', () => {
    const hourless = born(earth, { gender: 'female', hourKnown: false });
    const { items, skipped, summary } = hehun(born(wood), hourless);
    expect(items).toHaveLength(7);
    expect(skipped).toEqual([
      { aspect: '五行互补', reason: expect.stringContaining('女方时辰不详') },
    ]);
    expect(summary).toMatch(/7 项.*五行互补/);
  });
});

it.each([
  ['吉吉平平吉平平平', 77, /相合/],
  ['吉吉吉吉吉吉吉平', 97, /相合/],
  ['吉平平平平平平忌', 64, /中平/],
  ['吉平平平平平忌忌', 61, /忌.*中平/],
  ['平平平平平平忌忌', 55, /忌.*多/],
])('%s make %i: %s', (row, score, whole) => {
  const verdicts = [...row] as Verdict[];
  // Repeats the weights of ASPECTS in their order, so a change there has to be made here as well.
  // The first row gives 38 × 1 + 52 × 0.6 = 69.2 of 90, which rounds to 77.
  const weights = [14, 12, 10, 16, 12, 14, 6, 6];
  const count = (verdict: Verdict): number => verdicts.filter((each) => each === verdict).length;
  expect(scoreOf(verdicts.map((verdict, i) => [weights[i] as number, verdict]))).toBe(score);
  expect(wholeOf(count('吉'), count('忌'))).toMatch(whole);
});
