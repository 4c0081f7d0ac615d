import { TRIGRAM_NAMES, TRIGRAMS, type TrigramName } from './trigrams';

export interface Hexagram {
  /** 水雷屯: the image above, the image below, and the short name. */
  name: string;
  /** 屯 */
  short: string;
  /** From the bottom up, 1 for a yang line: "100010". */
  lines: string;
  lower: TrigramName;
  upper: TrigramName;
  /** The house to which it belongs, and what it is there: 坎 and 二世. */
  palace: TrigramName;
  stage: string;
  /** The lines of the world and of its response, 1 to 6. */
  shi: number;
  ying: number;
}

/**
 * The short names: the upper trigrams from top to bottom, the lower ones from left to right, both in the
 * order of Former Heaven.
 */
const SHORT_NAMES = [
  '乾 履 同人 无妄 姤 讼 遁 否',
  '夬 兑 革 随 大过 困 咸 萃',
  '大有 睽 离 噬嗑 鼎 未济 旅 晋',
  '大壮 归妹 丰 震 恒 解 小过 豫',
  '小畜 中孚 家人 益 巽 涣 渐 观',
  '需 节 既济 屯 井 坎 蹇 比',
  '大畜 损 贲 颐 蛊 蒙 艮 剥',
  '泰 临 明夷 复 升 师 谦 坤',
].map((row) => row.split(' '));

/** Which lines of its doubled trigram a house changes, one hexagram after the other. */
const STAGES = [
  { stage: '本宫', changed: [], shi: 6 },
  { stage: '一世', changed: [1], shi: 1 },
  { stage: '二世', changed: [1, 2], shi: 2 },
  { stage: '三世', changed: [1, 2, 3], shi: 3 },
  { stage: '四世', changed: [1, 2, 3, 4], shi: 4 },
  { stage: '五世', changed: [1, 2, 3, 4, 5], shi: 5 },
  { stage: '游魂', changed: [1, 2, 3, 5], shi: 4 },
  { stage: '归魂', changed: [5], shi: 3 },
];

const HEXAGRAMS: ReadonlyMap<string, Hexagram> = new Map(
  TRIGRAM_NAMES.flatMap((palace) =>
    STAGES.map(({ stage, changed, shi }) => {
      const lines = withChanged(doubled(palace), changed);
      const ying = shi > 3 ? shi - 3 : shi + 3;
      return [lines, { ...namesOf(lines), lines, palace, stage, shi, ying }];
    }),
  ),
);

/** "100010" gives 水雷屯; throws for anything but six digits 0 and 1. */
export function byLines(lines: string): Hexagram {
  const hexagram = HEXAGRAMS.get(lines);
  if (!hexagram) throw new Error(`no hexagram has the lines ${lines}`);
  return hexagram;
}

export const allHexagrams = (): Hexagram[] => [...HEXAGRAMS.values()];

/** By the full name or the short one: 水雷屯 or 屯. */
export function byName(name: string): Hexagram | undefined {
  return allHexagrams().find((each) => each.name === name || each.short === name);
}

export function byTrigrams(upper: TrigramName, lower: TrigramName): Hexagram {
  return byLines(TRIGRAMS[lower].lines + TRIGRAMS[upper].lines);
}

/** What becomes of a hexagram when some of its lines, 1 to 6, turn into their opposites. */
export function changedFrom({ lines }: Hexagram, moving: readonly number[]): Hexagram {
  return byLines(withChanged(lines, moving));
}

/** The hexagram within: the second to the fourth line under the third to the fifth. */
export function mutualOf({ lines }: Hexagram): Hexagram {
  return byLines(lines.slice(1, 4) + lines.slice(2, 5));
}

/** The hexagram that opens a house. */
export function palaceHexagram(palace: TrigramName): Hexagram {
  return byLines(doubled(palace));
}

function doubled(trigram: TrigramName): string {
  return TRIGRAMS[trigram].lines.repeat(2);
}

function withChanged(lines: string, changed: readonly number[]): string {
  return [...lines]
    .map((line, index) => (changed.includes(index + 1) ? 1 - Number(line) : line))
    .join('');
}

function namesOf(lines: string): Pick<Hexagram, 'name' | 'short' | 'lower' | 'upper'> {
  const lower = trigramOf(lines.slice(0, 3));
  const upper = trigramOf(lines.slice(3));
  const row = SHORT_NAMES[TRIGRAM_NAMES.indexOf(upper)];
  const short = row?.[TRIGRAM_NAMES.indexOf(lower)] ?? '';
  const above = TRIGRAMS[upper].image;
  const name = upper === lower ? `${short}为${above}` : above + TRIGRAMS[lower].image + short;
  return { name, short, lower, upper };
}

function trigramOf(lines: string): TrigramName {
  // In the order of Former Heaven the lines are numbers in base two, counted down from 7.
  return TRIGRAM_NAMES[7 - Number.parseInt(lines, 2)] as TrigramName;
}
