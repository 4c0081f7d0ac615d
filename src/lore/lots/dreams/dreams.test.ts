import { expect, test } from 'vitest';
import { dreamBook } from './book';
import { explainDream } from './explain';
import { lookUpDream } from './lookUp';
import { searchDreams } from './search';
import { shareDream } from './shareDream';

test('every line of the book is told in words of today', () => {
  const told = dreamBook.entries.map(({ simplified }) => explainDream(simplified));
  expect(told.filter((text) => /undefined|「」|预示[。，]/.test(text))).toEqual([]);
});

test.each([
  ['井中有鱼身主贵', '梦到「井里有鱼」，旧书认为这预示会显贵。'],
  ['车轮折倒主破败', '梦到「车轮折倒」，旧书认为这预示家业容易受损。'],
  // 主 belongs to 主人 here, and what comes last is the omen.
  ['犬咬主人失财凶', '梦到「狗咬主人」，旧书认为这预示容易破财，不太吉利。'],
  ['飞上天富贵大吉', '梦到「飞上天」，旧书认为这预示会富裕显贵，非常吉利。'],
  ['镜明者吉暗者凶', '旧书把这一条分成两种情形：「镜明」算好兆头，「暗」则不太吉利。'],
  ['食生肉凶熟肉吉', '旧书把这一条分成两种情形：「熟肉」算好兆头，「食生肉」则不太吉利。'],
  ['四马驾车吉反凶', '旧书的意思是：梦到「四马驾车」起初算好兆头，但会由好转坏。'],
])('%s is told as %s', (line, told) => {
  expect(explainDream(line)).toBe(told);
});

test.each([
  ['掉牙', '掉牙', '齿落更生子孙兴'],
  ['我的牙齿掉了！', '掉牙', '齿落更生子孙兴'],
  ['夢見掉頭髮', '头发', '头秃发落皆凶事'],
  ['水', '水', '食水者主得大利'],
  [' 「梦见」 被蛇咬', '蛇', '蛇咬人主得大财'],
  ['考试', '考试', '见读书者主聪明'],
  ['有人在追我', '被追', '身逃走得脱病去'],
  ['梦到过世的外婆', '死人', '死人食者主疾病'],
  ['爸爸死了', '死人', '死人食者主疾病'],
  ['梦见自己死了', '死人', '见人死自死皆吉'],
  ['找厕所', undefined, '掏厕者主得横财'],
  ['怀孕', '怀孕', '妻有孕主外私情'],
  ['丢钱', '钱', '受人纸钱主大吉'],
  ['房子着火', '火', '天火烧门主凶事'],
  ['老鼠', undefined, '鼠大走主有善事'],
  // One shared character is no answer.
  ['迟到', undefined, undefined],
  ['梦见', undefined, undefined],
  ['constructor', undefined, undefined],
])('who dreamt of %s hears of %s and reads %s first', (query, image, line) => {
  const { note, lines } = lookUpDream(query);
  expect([note?.image, lines[0]?.simplified]).toEqual([image, line]);
});

test('a hit tells how well it fits', () => {
  const best = (query: string) => searchDreams(query, 1)[0]?.score;
  expect(['地动', '大水', '女人失財', '掉牙', '被马踢'].map(best)).toEqual([
    100, 87.5, 68.5, 78.8, 36.7,
  ]);
});

test('a line is shared as it is written, with what it means', () => {
  const line = dreamBook.entries.find(({ simplified }) => simplified.includes('必定'));
  expect(line && shareDream(line).hans).toBe(`【周公解梦】
原文：「病人起者必定死」（哀乐病死歌唱）
白话：梦到「病人起」，旧书认为这预示病情凶险（原书用词很重）。
解梦条文出自古代民间占书。

仅供文化参考，不是预测。
—— 来自「岚书」免费离线万年历`);
});
