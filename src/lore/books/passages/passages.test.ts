/*
 * Checks what the rules find in small invented chapters, how excerpts and pillars are read, and
 * which passages a chart or a key leads to. The rule cases go through chapterOf and found, which
 * turn lines into a chapter and its findings into short strings. The link tests run on the real
 * lookup, with the imported texts replaced by a mock.
 */
import { expect, it, vi } from 'vitest';
import type { ClassicsChapter } from '../library';
import { coverage, linksFor, linksForChart } from './links';
import { excerptOf } from './passage';
import { hourPillarOf, pillarAt } from './pillars';
import { passagesIn } from './rules';

// Vitest lifts this call above the imports, so the links are built from these texts. The one
// chapter, 论倒食, is what the lookups of 偏印 further down must find.
vi.mock('../texts/imported', () => ({
  sanmingtonghui: () => [{ title: '论倒食', kinds: 't', paragraphs: ['夫倒食者，冲财神之谓也'] }],
  yuanhaiziping: () => null,
}));

/** A chapter from lines; headings begin with "§". */
function chapterOf(title: string, ...lines: string[]): ClassicsChapter {
  // Gives headings and plain text only; a test that needs a note has to build its paragraphs by
  // hand.
  return {
    title,
    isOriginal: false,
    paragraphs: lines.map((line) => ({
      kind: line.startsWith('§') ? 'heading' : 'text',
      text: line.replace('§', ''),
    })),
  };
}

/**
 * Writes a finding as topic, key, paragraph and day stems, as in "月令 寅 2 甲乙". Only empty strings
 * are dropped, so that paragraph 0 stays visible. The matched words and the starting character are
 * not compared.
 */
const found = (title: string, ...lines: string[]): string[] =>
  passagesIn(chapterOf(title, ...lines)).map(({ topic, key, paragraphIndex, dayStems = [] }) =>
    [topic, key, paragraphIndex, dayStems.join('')].filter((part) => part !== '').join(' '),
  );

// The first line of each case is the chapter's title, so paragraph 0 is the second line.
it.each([
  ['a stem’s heading', ['天干论', '§甲木', '……', '§己土'], ['日干 甲 0', '日干 己 2']],
  [
    'the births of an hour',
    [
      '卷八',
      '§六甲日己巳时断',
      '甲子日已巳时，……',
      '乙丑日己巳时，……',
      '§六甲日时断',
      '甲子日巳时',
    ],
    ['时柱 甲日己巳时 0 甲', '日柱 甲子 1'],
  ],
  [
    'the sixty pillars',
    ['卷一', '§释六十甲子性质吉凶', '甲子金（……）乙丑金（……）', '右件六十甲子，丙寅火（…'],
    ['日柱 甲子 1', '日柱 乙丑 1'],
  ],
  [
    'days with a name of their own',
    ['卷六', '§日德', '日德有五：甲丑、丙寅，甲寅、丙辰、戊辰……', '甲寅、丙辰'],
    [],
  ],
  [
    '… the first list that is one',
    ['论魁罡', '壬辰、庚戌、庚辰、戊戌是也'],
    ['日柱 壬辰 0', '日柱 庚戌 0', '日柱 庚辰 0', '日柱 戊戌 0'],
  ],
  [
    'stems read in spite of old print',
    ['卷二', '§十干分配天文', '巳土为云', '丙为日', '丁木为星'],
    ['日干 己 1', '日干 丙 2'],
  ],
  [
    'two stems under one heading',
    ['卷四', '§甲乙', '甲木属阳，乙木属阴，丙火属阳'],
    ['日干 甲 1', '日干 乙 1'],
  ],
  [
    'months by the day’s stem, the rest by the month itself',
    [
      '卷四',
      '§论十二月支得日干吉凶',
      '§寅月',
      '甲日建禄，乙日……乙巳日',
      '丙丁戊己庚辛日',
      '壬日……癸日',
    ],
    ['月令 寅 2 甲乙', '月令 寅 4 壬癸', '月令 寅 1 丙丁戊己庚辛'],
  ],
  [
    'the hidden stems of months',
    ['卷二', '§论人元司事', '正月寅（……）二月寅（……）四月已（……）'],
    ['月令 寅 1', '月令 巳 1'],
  ],
  [
    'ten gods by their old names',
    ['论倒食', '……', '§印绶论', '§论正印'],
    ['十神 偏印 -1', '十神 正印 1'],
  ],
  [
    'examples of ten gods',
    ['基础', '见乙：为劫财', '以甲为例，见乙：为劫财、败财'],
    ['十神 劫财 1 甲丙戊庚壬'],
  ],
])('finds %s', (_, [title = '', ...lines], expected) => {
  // The order counts too: findings come rule by rule, and a month's own finding comes after those
  // of its days.
  expect(found(title, ...lines)).toEqual(expected);
});

it('shows the text under a heading, and a note only where there is no other', () => {
  const paragraphs = [
    { kind: 'heading', text: '六甲日甲子时断' },
    { kind: 'note', text: '（以下所忌同断）' },
    { kind: 'text', text: '六甲日生甲子时' },
    { kind: 'heading', text: '甲子金' },
    { kind: 'note', text: '（为宝物）' },
    { kind: 'heading', text: '乙丑金' },
  ] as const;
  // Paragraph 0 skips its note for the text behind it; paragraph 3 meets another heading first and
  // falls back on the note.
  const chapter = { title: '卷八', isOriginal: false, paragraphs: [...paragraphs] };
  expect([0, 3].map((paragraphIndex) => excerptOf(chapter, { paragraphIndex }))).toEqual([
    '六甲日甲子时断：六甲日生甲子时',
    '甲子金：（为宝物）',
  ]);
});

it('reads pillars as the calendar has them', () => {
  // 甲丑 looks like a pillar but pairs an odd place with an even one, which the cycle of sixty never
  // does.
  expect([pillarAt('乙', '已'), pillarAt('巳', '巳'), pillarAt('甲', '丑')]).toEqual([
    '乙巳',
    '己巳',
    undefined,
  ]);
  // Days of 甲 and 己 both begin with the hour 甲子, so 午, six branches on, is 庚午 for 己.
  expect([hourPillarOf('甲', '子'), hourPillarOf('己', '午'), hourPillarOf('癸', '亥')]).toEqual([
    '甲子',
    '庚午',
    '癸亥',
  ]);
});

it('links a chart to what the books say of it', () => {
  const [first] = linksForChart({
    ...{ dayPillar: '甲子', dayStem: '甲', hourPillar: null, monthBranch: '寅', tenGods: [] },
  });
  expect(first).toMatchObject({
    topic: '日干',
    chapterTitle: '天干论',
    excerpt: expect.stringContaining('甲木参天'),
  });
  expect(coverage().日干).toEqual({ covered: 10, total: 10, missing: [] });
});

it.each([
  ['十神', ' 梟神', '论倒食'],
  ['十神', '偏印', '论倒食'],
  ['日干', '癸', '天干论'],
] as const)('finds the passages on the %s %s', (topic, key, chapterTitle) => {
  // Without a link the title is undefined, and the case fails instead of throwing.
  expect(linksFor(topic, key)[0]?.chapterTitle).toBe(chapterTitle);
});
