/*
 * Checks analyzeName from the sums of the grids to the notes and refusals, and then the rating
 * tables by themselves. Successful cases go through one helper that narrows the result; refusals
 * are compared directly. The expected lists follow the order in which the grids are built, so
 * reordering them breaks these tests.
 */
import { expect, it } from 'vitest';
import { analyzeName, type NameAnalysis, type SurnameLength } from './analyzeName';
import { elementOf, reduce81, sancaiOf, shuli } from './ratings';

/**
 * Throws on a refusal, so a test fails with the reason and can then read the grids without
 * checking ok.
 */
const analysed = (name: string, length?: SurnameLength): NameAnalysis => {
  const result = analyzeName(name, length);
  if (!result.ok) throw new Error(result.message.zh);
  return result;
};

// 上官文 appears twice to show what the length changes: as a compound surname its first grid is 3 + 8
// = 11, while with length 1 it is 3 + 1 = 4.
it.each([
  ['李白', undefined, [8, 12, 6, 2, 12], '金木土'],
  ['上官文', undefined, [11, 12, 5, 4, 15], '木木土'],
  ['上官文', 1, [4, 11, 12, 5, 15], '火木木'],
  ['歐陽修', undefined, [32, 27, 11, 16, 42], '木金木'],
  ['王大小山', undefined, [5, 7, 9, 7, 13], '土金水'],
  ['上官', undefined, [4, 11, 9, 2, 11], '火木水'],
] as const)('%s (%s) has the grids %o', (name, length, values, elements) => {
  const { grids, sancai } = analysed(name, length);
  expect(Object.values(grids).map(({ value }) => value)).toEqual(values);
  expect(sancai.elements).toBe(elements);
});

it('shows how each grid is summed up', () => {
  const { grids } = analysed('李·白');
  expect(Object.values(grids).map(({ formula }) => formula)).toEqual([
    '李7 + 1 = 8',
    '李7 + 白5 = 12',
    '白5 + 1 = 6',
    '天格 8 + 地格 6 − 人格 12 = 2',
    '李7 + 白5 = 12',
  ]);
});

// Exactly one note must match. The repeated 东 shows that equal notes are merged, and 龘龘 that a
// total of 96 is looked up as 16.
it.each([
  ['上官文', /「上官」.*复姓/],
  ['王四', /「四」.*4 画/],
  ['王东东', /「东」.*「東」.*8 画/],
  ['王大小山', /地格.*三个字/],
  ['龘龘', /总格 96.* 16 /],
])('tells how %s was counted', (name, note) => {
  const { notes } = analysed(name);
  expect(notes.filter((each) => note.test(each))).toHaveLength(1);
});

// The cases follow the order of the checks. 〇 counts as a Chinese character and fails only for
// want of strokes; though written twice, it is reported once.
it.each([
  [' · ', undefined, { code: 'empty' }, /输入/, /Enter/],
  ['Li Bai', undefined, { code: 'not-chinese' }, /只支持汉字/, /Only Chinese/],
  ['约翰·史密斯', undefined, { code: 'length' }, /2–4 个/, /2–4 characters/],
  ['上官', 2, { code: 'surname-length' }, /复姓/, /compound/],
  ['李〇〇', undefined, { code: 'unknown-char', unknown: ['〇'] }, /「〇」/, /of 〇 aren’t/],
] as const)('refuses “%s”', (name, length, why, zh, en) => {
  expect(analyzeName(name, length)).toEqual({
    ok: false,
    ...why,
    message: { zh: expect.stringMatching(zh), en: expect.stringMatching(en) },
  });
});

it('looks numbers up by the rules of the table', () => {
  expect([81, 82, 161, 162].map(reduce81)).toEqual([81, 2, 81, 2]);
  expect(shuli(82)).toMatchObject({ lookup: 2, title: '两仪之数', luck: '凶' });
  expect(shuli(82).plain).toContain('混沌未开');
  // Neighbouring last digits share an element, as 11 and 12 do, and 19 goes with 20.
  expect([10, 11, 12, 13, 19, 20].map(elementOf).join('')).toBe('水木木火水水');
  // Elements are given from the top down, and each is read against its neighbour. The arrow in
  // brackets tells which of the two acts on the other.
  expect(sancaiOf('木', '火', '土').plain).toContain('木生火（上生下），火生土（上生下）');
  expect(sancaiOf('土', '木', '金').plain).toContain('木克土（下克上），金克木（下克上）');
});
