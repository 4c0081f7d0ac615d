import { expect, it } from 'vitest';
import { analyzeName, type NameAnalysis, type SurnameLength } from './analyzeName';
import { elementOf, reduce81, sancaiOf, shuli } from './ratings';

const analysed = (name: string, length?: SurnameLength): NameAnalysis => {
  const result = analyzeName(name, length);
  if (!result.ok) throw new Error(result.message);
  return result;
};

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

it.each([
  ['上官文', '「上官」按复姓计算；如果姓只有「上」一个字，请改为单姓。'],
  ['王四', '「四」是数字字，五格惯例按数值计 4 画。'],
  ['王东东', '「东」按繁体「東」计 8 画。'],
  ['王大小山', '三字名的地格按名字三个字笔画相加计算（各家做法不一，这是较常见的一种）。'],
  ['龘龘', '总格 96 超过 81，按惯例减 80 后查 16 的数理。'],
])('tells how %s was counted', (name, note) => {
  const { notes } = analysed(name);
  expect(notes.filter((each) => each === note)).toHaveLength(1);
});

it.each([
  [' · ', undefined, '请输入姓名。'],
  ['Li Bai', undefined, '只支持汉字姓名（五格按汉字的康熙笔画计算）。'],
  ['约翰·史密斯', undefined, '姓名需为 2–4 个汉字（姓 1–2 字，名 1–3 字）。'],
  ['上官', 2, '复姓后面至少要有一个名字。'],
  ['李〇〇', undefined, '字库里没有「〇」的康熙笔画，暂时无法计算。'],
] as const)('refuses “%s”', (name, length, message) => {
  expect(analyzeName(name, length)).toEqual({ ok: false, message });
});

it('looks numbers up by the rules of the table', () => {
  expect([81, 82, 161, 162].map(reduce81)).toEqual([81, 2, 81, 2]);
  expect(shuli(82)).toMatchObject({ lookup: 2, title: '两仪之数', luck: '凶' });
  expect([10, 11, 12, 13, 19, 20].map(elementOf).join('')).toBe('水木木火水水');
  expect(sancaiOf('木', '火', '土').plain).toContain('木生火（上生下），火生土（上生下）');
  expect(sancaiOf('土', '木', '金').plain).toContain('木克土（下克上），金克木（下克上）');
});
