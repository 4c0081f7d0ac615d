/*
 * Checks kangxiStrokes against a list of well-known names, against groups of special characters,
 * and for the full record that it returns. The first test compares whole lines of text, so a
 * failure shows the name beside its numbers.
 */
import { expect, test } from 'vitest';
import { kangxiStrokes } from './kangxiStrokes';

/** Counted by hand, from the traditional forms with their radicals in full. */
const NAMES = `
  李白 7 5，杜甫 7 7，王维 4 14，韩愈 17 13，白居易 5 8 8，苏轼 22 13，欧阳修 15 17 10，曾国藩 12 11 21，
  李清照 7 12 13，辛弃疾 7 12 10，陆游 16 13，范仲淹 11 6 12，种师道 9 10 16，岳飞 8 9，文天祥 4 4 11，
  诸葛亮 16 15 9，曹操 11 17，刘备 15 12，关羽 19 6，张飞 11 9，赵云 14 12，周瑜 8 14，司马迁 5 10 19，
  王羲之 4 16 4，陶渊明 16 12 8，武则天 8 9 4，姜子牙 9 3 4，后羿 6 9，朱元璋 6 4 16，郑成功 19 7 5，
  于谦 3 17，罗贯中 20 11 4，吴承恩 7 8 10，曹雪芹 11 11 10，蒲松龄 16 8 20，万斯同 15 12 6，
  鲁迅 15 10，胡适 11 18，郁达夫 13 16 4，沈从文 8 11 4，钱钟书 16 17 10，杨绛 13 12，汪曾祺 8 12 13，
  余光中 7 6 4，戴望舒 18 11 12，叶圣陶 15 13 16，丰子恺 18 3 14，徐悲鸿 10 12 17，梅兰芳 11 23 10，
  陈毅 16 15，梁思成 11 9 7，林徽因 8 17 6，华罗庚 14 20 8，袁隆平 10 17 5，邓丽君 19 19 7`;

test('well-known names have the strokes of the Kangxi dictionary', () => {
  const names = NAMES.trim().split(/，\s*/);
  // Entries end at a full-width comma, with or without a line break after it.
  const counted = names.map((entry) => {
    const [name = ''] = entry.split(' ');
    // Rebuilds the entry from its name alone. An unknown character gives undefined, which join
    // turns into nothing, so the line no longer matches.
    return [name, ...[...name].map((char) => kangxiStrokes(char)?.strokes)].join(' ');
  });
  expect(counted).toEqual(names);
});

test.each([
  ['numerals by their value', '一二三四五六七八九十', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  [
    'other number words by their form',
    '百千万零两壹贰叁拾廿',
    [6, 3, 15, 13, 8, 12, 12, 11, 10, 4],
  ],
  ['radicals in full', '氵扌忄犭礻衤艹阝', [4, 4, 4, 4, 5, 6, 6, 8]],
  ['the form that names use', '涂朴帘谷里杰党征', [11, 6, 8, 7, 7, 12, 10, 8]],
  ['radicals that stand for characters', '⾺⻢⻩⾼', [10, 10, 12, 10]],
  ['rare and unknown characters', '𠙶〇々A', [4, undefined, undefined, undefined]],
])('%s: %s', (_, text, strokes) => {
  // Spreading keeps 𠙶 whole; the optional chaining turns a null result into the undefined that the
  // table expects.
  expect([...text].map((char) => kangxiStrokes(char)?.strokes)).toEqual(strokes);
});

test('a character tells which form was counted, and what else it can stand for', () => {
  // The blank in front is passed over, and only the first character after it is counted: 南 plays
  // no part.
  expect(kangxiStrokes(' 云南')).toEqual({
    char: '云',
    traditional: '雲',
    strokes: 12,
    source: 'unihan',
    ambiguous: ['云'],
  });
  expect(kangxiStrokes('四')).toEqual({
    char: '四',
    traditional: '四',
    strokes: 4,
    source: 'number',
  });
  // Blank text has no character to count and gives null instead of an error.
  expect(kangxiStrokes(' ')).toBeNull();
});
