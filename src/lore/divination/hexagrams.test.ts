/*
 * Checks the computed table of hexagrams against the text of the classic, which serves as an
 * independent list of names and lines. The tests then cover the houses with their world and
 * response lines, and the hexagrams derived from a given one.
 */
import { expect, test } from 'vitest';
import { classics } from './bookOfChanges/classics';
import { byLines, byName, byTrigrams, changedFrom, mutualOf, palaceHexagram } from './hexagrams';
import { TRIGRAM_NAMES } from './trigrams';

test('the hexagrams have the names and lines under which their texts stand in the classic', () => {
  const named = classics.map(({ lines }) => byLines(lines));
  expect(named.map(({ name, short }) => ({ name, short }))).toEqual(
    classics.map(({ fullName, name }) => ({ name: fullName, short: name })),
  );
  expect(classics.map(({ name }) => byName(name))).toEqual(named);
  expect(classics.map(({ fullName }) => byName(fullName))).toEqual(named);
  expect(() => byLines('10001')).toThrow();
  // Part of a name finds nothing and gives undefined, whereas byLines throws for a bad pattern.
  expect(byName('雷屯')).toBeUndefined();
});

test('each house has its eight hexagrams, the world and its response three lines apart', () => {
  const houses = TRIGRAM_NAMES.map((palace) => {
    const members = classics
      .map(({ lines }) => byLines(lines))
      .filter((each) => each.palace === palace);
    const ranks = '本宫 一世 二世 三世 四世 五世 游魂 归魂'.split(' ');
    // The classic has its own order, so the members are sorted by stage before they are compared.
    members.sort((a, b) => ranks.indexOf(a.stage) - ranks.indexOf(b.stage));
    expect(members.map(({ shi, ying }) => `${shi}${ying}`).join(' ')).toBe(
      '63 14 25 36 41 52 41 36',
    );
    return members.map(({ short }) => short).join(' ');
  });
  expect(houses).toEqual([
    '乾 姤 遁 否 观 剥 晋 大有',
    '兑 困 萃 咸 蹇 谦 小过 归妹',
    '离 旅 鼎 未济 蒙 涣 讼 同人',
    '震 豫 解 恒 升 井 大过 随',
    '巽 小畜 家人 益 无妄 噬嗑 颐 蛊',
    '坎 节 屯 既济 革 丰 明夷 师',
    '艮 贲 大畜 损 睽 履 中孚 渐',
    '坤 复 临 泰 大壮 夬 需 比',
  ]);
});

test('a hexagram leads to the one within it, the one it turns into and the one that opens its house', () => {
  const zhun = byTrigrams('坎', '震');
  expect(zhun.name).toBe('水雷屯');
  expect(mutualOf(zhun).name).toBe('山地剥');
  expect(changedFrom(zhun, [5]).name).toBe('地雷复');
  expect(palaceHexagram(zhun.palace).name).toBe('坎为水');
});
