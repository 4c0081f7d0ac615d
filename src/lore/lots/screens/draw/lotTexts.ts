/*
 * Holds the words for drawing and reading lots, in Chinese and in English under the same keys. The
 * Chinese functions mostly pass on what the lot says, while the English ones translate a set's id
 * through `SETS` and put a rank in front of the marks through `rankIn`. Those tables stand below
 * `TEXTS`, which works because they are read when a function is called, not while the object is
 * built.
 */
import type { LotSet } from '@/lore/lots/sets/lotSets';

export const TEXTS = {
  zh: {
    sets: '签谱',
    draw: '求签',
    drawHint: '心里想着要问的事，再点「求签」。',
    again: '再求一支',
    waiting: '求得的签会在这里。',
    number: (total: number) => `签号 1–${total}`,
    lookUp: '查看',
    lotTitle: (number: number) => `第 ${number} 签`,
    marks: (marks: readonly string[]) => marks.join(' · '),
    setName: (set: LotSet) => set.title,
    told: (label: string) => `${label}：`,
    noPoem: '签诗还没有导入这个版本。',
    story: '典故',
    plain: '白话解签',
    advice: '建议',
    plainNote: '白话（岚书自撰）：据本签原文意译，仅供理解。',
    commentaries: '原文解说',
    missing: (headings: readonly string[]) =>
      `「${headings.join('、')}」的原文没有把握，空着没有补。`,
    source: (source: string) => `出处：${source}。`,
  },
  en: {
    sets: 'Sets of lots',
    draw: 'Draw a lot',
    drawHint: 'Hold your question in mind, then draw.',
    again: 'Draw another',
    waiting: 'Your lot will appear here.',
    number: (total: number) => `Lot 1–${total}`,
    lookUp: 'Show',
    lotTitle: (number: number) => `Lot ${number}`,
    // The marks stay in Chinese behind the English rank: ['甲辛', '上上'] becomes "best · 甲辛 · 上上".
    // Where no rank fits, the filter drops the gap and the marks stand alone.
    marks: (marks: readonly string[]) =>
      [rankIn(marks.at(-1)), ...marks].filter(Boolean).join(' · '),
    setName: ({ id }: LotSet) => SETS[id] ?? id,
    told: (label: string) => `${label}: `,
    noPoem: 'The poem hasn’t been imported into this version yet.',
    story: 'Story',
    plain: 'What the lot says',
    advice: 'Advice',
    plainNote: 'Written by Lanshu from this lot’s original text, to help you understand it.',
    commentaries: 'Original commentaries',
    missing: (headings: readonly string[]) =>
      `The wording of “${headings.join('”, “')}” isn’t certain, so it is left out, not filled in.`,
    source: (source: string) => `Source: ${source}.`,
  },
};

/**
 * The keys have to match the ids in `LOT_SETS`. An id without an entry is shown as it is.
 */
const SETS: Readonly<Record<string, string>> = {
  guandi: 'Lord Guan',
  jiangdong: 'King of Jiangdong',
  sisheng: 'The four saints',
  xuanzhen: 'Xuanzhen',
  weifang: 'Holy Mother Weifang',
  hongen: 'Hong’en',
  zhusheng: 'Hall of births',
  ruyi: 'As you wish',
};

// biome-ignore format: the first that fits counts
const RANKS: readonly [ranks: RegExp, english: string][] = [
  [/上上$/, 'best'],
  [/(大吉|上吉)$/, 'very good'],
  [/(中下|下上)$/, 'below average'],
  [/下下$/, 'lowest'],
  [/下[吉平中]?$/, 'low'],
  [/(上中|中上|吉)$|^上$/, 'good'],
  [/(平|中中)$|^中$/, 'middling'],
];

/** What a lot's last mark says of it as a whole. */
function rankIn(mark = ''): string | undefined {
  // The order of the rows matters: 上吉 also ends in 吉 and would be merely "good", and 中下 also ends
  // in 下 and would be "low", if those wider rows came first.
  return RANKS.find(([ranks]) => ranks.test(mark))?.[1];
}
