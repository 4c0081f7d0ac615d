/*
 * Pins down what a dreamer gets to read first. Most cases go through lookUpDream, which gives a
 * note with an image and the lines found; the others call searchDreams for its order, scores and
 * chapters, and shareDream for the finished text. They run on the real book, so a change to its
 * lines can change the results here.
 */
import { expect, test } from 'vitest';
import { type DreamEntry, dreamBook } from './book';
import { lookUpDream } from './lookUp';
import { searchDreams } from './search';
import { shareDream } from './shareDream';

// Query, image of the note, first line. Undefined stands for no note or no line, and either can be
// there without the other.
test.each([
  ['昨晚梦到掉牙了', '掉牙', '齿自落者父母凶'],
  ['夢見掉頭髮', '头发', '头秃发落皆凶事'],
  ['夢見鬍子掉了', undefined, '头须自落忧子孙'],
  [' 「梦见」 被蛇咬', '蛇', '蛇咬人主得大财'],
  ['考试没写完', '考试', '读书文写字大吉'],
  ['有人在追我', '被追', '身逃走得脱病去'],
  ['被警察追', '被追', '身逃走得脱病去'],
  ['被狗追着咬', '狗', '犬咬主人失财凶'],
  ['爸爸死了', '死人', '见死亡尊长大吉'],
  ['梦见自己死了', '死人', '见人死自死皆吉'],
  ['家里着火了', '火', '火烧自屋主兴旺'],
  ['小偷进了我家', undefined, '强贼入宅主家破'],
  ['抱着一个婴儿', undefined, '抱小儿女主口舌'],
  ['大水冲进屋', '洪水', '水流洋洋有新婚'],
  ['摔了一跤', undefined, '上树忽折有死伤'],
  ['从楼上跳下来', undefined, '上树忽折有死伤'],
  ['从桥上跳河', undefined, '自落水中不出凶'],
  ['手受伤', undefined, '被刀出血得酒食'],
  ['玻璃劃傷', undefined, '被刀出血得酒食'],
  ['剪头发', '头发', '剪剃头发家内凶'],
  ['坐牢', undefined, '牢狱崩坏有赦吉'],
  ['镜子碎了', undefined, '破镜照人主分散'],
  ['兔子', undefined, '群兔上天得贵位'],
  // A word that holds a shorter one is something else.
  ['水果', undefined, '入果园中大发财'],
  ['水牛', undefined, '水牛主先祖索食'],
  ['火车', '车', '车轮破夫妻相别'],
  ['楼梯', undefined, undefined],
  // What the book doesn't know isn't answered with what else was lost.
  ['耳机丢了', undefined, undefined],
  ['东西丢了', undefined, '失去冠帽主退职'],
  ['鞋子丢了', '鞋', '失履主奴婢逃走'],
  ['前女友', '前任', undefined],
  ['和男朋友分手', undefined, '夫妻分钗主离别'],
  ['生了个男孩', undefined, '新生男女主大吉'],
  ['梦见生产', undefined, '新生男女主大吉'],
  // Whoever types the book's own words finds them, also what it portends.
  ['口舌', undefined, '与恶人言有口舌'],
  ['梦见月', undefined, '日月初出家道昌'],
  ['梦见', undefined, undefined],
  ['constructor', undefined, undefined],
])('who dreamt of %s hears of %s and reads %s first', (query, image, line) => {
  const { note, lines } = lookUpDream(query);
  expect([note?.image, lines[0]?.simplified]).toEqual([image, line]);
});

test('a whole page that somebody pastes is read at once', () => {
  const before = performance.now();
  // Nine characters 2000 times over make a query of 18,000.
  searchDreams('我在山上看见一座桥'.repeat(2000));
  expect(performance.now() - before).toBeLessThan(20_000);
});

test('whoever types an image as the book has it reads that line first', () => {
  const first = (query: string) => searchDreams(query, { limit: 1 })[0]?.keySimplified;
  const images = dreamBook.entries.map(({ keySimplified }) => keySimplified);
  // Compares the images and not the ids, so two lines with the same image may stand in for each
  // other.
  expect(images.map(first)).toEqual(images);
});

test('a line that threatens the family is never read before its plain words', () => {
  // The first line ends in 父母凶, which threatens() matches; 失财凶 in the second is a loss of money
  // and isn't matched. The s flag lets the dot run across line breaks.
  const shared = (line: string) => shareDream(searchDreams(line)[0] as DreamEntry).hans;
  expect(shared('齿自落者父母凶')).toMatch(/白话：.*原文：「齿自落者父母凶」/s);
  expect(shared('犬咬主人失财凶')).toMatch(/原文：.*白话：/s);
});

test('a hit tells how much of what was typed it is about', () => {
  const best = (query: string) => searchDreams(query, { limit: 1 })[0]?.score;
  // In whole per cent: 67 is two thirds, 40 two fifths.
  expect(['镜子', '被蛇咬', '妈妈的生日'].map(best)).toEqual([100, 67, 40]);
});

test.each(['龙蛇禽兽等类', '龍蛇禽獸等類'])('a search can keep to the chapter %s', (category) => {
  const found = (query: string) => searchDreams(query, { category }).map((line) => line.simplified);
  expect(found('水')).toEqual(['乘龙入水有贵位', '龙眠水中求事通', '蛇行水内主迁荣']);
  // These are the book's words for what a dream portends.
  expect(found('口舌')).toEqual(['蛇入谷道主口舌', '蛇赤黑主口舌吉', '鹦鹉妇人主口舌']);
});

test('a line is shared as it is written, with what it means', () => {
  // The first line with 必定 in the order of the book. It ends in 死, so its plain words come first.
  const line = dreamBook.entries.find(({ simplified }) => simplified.includes('必定'));
  expect(line && shareDream(line).hans).toBe(`【周公解梦】
白话：病人起身，旧书说得极重，一点依据也没有。真能下床的，扶着他慢慢走。
原文：「病人起者必定死」（哀乐病死歌唱）
解梦条文出自古代民间占书。

仅供文化参考，不是预测。
—— 来自「岚书」免费离线万年历`);
});
