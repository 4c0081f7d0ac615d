/*
 * Holds the written tables to rules that their types can't enforce: order, unique names, text
 * lengths, phrase counts and the use of poems. Festivals, solar terms and modern days are merged
 * into one list for the shared rules. Several checks gather the offenders and expect none, so that
 * a failure names them.
 */
import { expect, test } from 'vitest';
import { MODERN_DAYS } from './modern';
import { POEMS } from './poems';
import { SOLAR_TERM_NOTES } from './solarTerms';
import { TRADITIONAL_FESTIVALS } from './traditional';
import type { FestivalEntry } from './types';

type Written = Pick<FestivalEntry, 'name' | 'aliases' | 'origin' | 'customs' | 'foods' | 'tips'> &
  Partial<FestivalEntry>;

/**
 * The notes are keyed by the term's name, which is put back here as a field.
 */
const terms = Object.entries(SOLAR_TERM_NOTES).map(([name, note]) => ({ name, ...note }));
const entries: Written[] = [...TRADITIONAL_FESTIVALS, ...terms, ...MODERN_DAYS];
const namesOf = (list: Written[]) => list.map(({ name }) => name).join(' ');

test('the festivals stand in their order', () => {
  expect(namesOf(TRADITIONAL_FESTIVALS as Written[])).toBe(
    '春节 元宵节 龙抬头 上巳节 寒食节 端午节 七夕节 中元节 中秋节 重阳节 寒衣节 下元节 腊八节 小年 除夕',
  );
  expect(namesOf(terms)).toBe(
    '立春 雨水 惊蛰 春分 清明 谷雨 立夏 小满 芒种 夏至 小暑 大暑 ' +
      '立秋 处暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至 小寒 大寒',
  );
  expect(namesOf(MODERN_DAYS)).toBe(
    '元旦 妇女节 植树节 劳动节 青年节 儿童节 建党节 建军节 教师节 国庆节 ' +
      '情人节 母亲节 父亲节 万圣节 感恩节 平安夜 圣诞节',
  );
});

test('no two festivals share a name', () => {
  const names = entries.flatMap(({ name, aliases }) => [name, ...aliases]);
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});

test.each([
  ['origin', 80, 150, entries],
  ['tips', 10, 60, entries],
  ['climate', 20, 40, terms],
  ['wellness', 25, 50, terms],
] as const)('%s has %i to %i characters', (field, least, most, list) => {
  // Spreading counts whole characters, where `length` would count a rare one outside the basic
  // plane as two. A missing field counts as 0 and so falls below the least.
  const lengths = (list as Written[]).map((entry) => [
    entry.name,
    [...(entry[field] ?? '')].length,
  ]);
  expect(lengths.filter(([, n]) => Number(n) < least || Number(n) > most)).toEqual([]);
});

test('customs and foods are short lists of short phrases', () => {
  const misshapen = entries.filter(
    ({ customs, foods }) =>
      customs.length < 3 ||
      customs.length > 5 ||
      foods.length > 5 ||
      [...customs, ...foods].some((phrase) => phrase.length > 22 || /[。\s]/.test(phrase)),
  );
  expect(namesOf(misshapen)).toBe('');
  expect(namesOf(MODERN_DAYS.filter(({ foods }) => foods.length === 0))).toBe(
    '元旦 妇女节 植树节 劳动节 青年节 儿童节 建党节 建军节 教师节 国庆节 母亲节 父亲节',
  );
});

test('each poem belongs to one day', () => {
  const used = entries.flatMap(({ poem }) => poem ?? []);
  // Equal sets rule out an unused poem; the count of ten below rules out one used twice.
  expect(new Set(used)).toEqual(new Set(Object.values(POEMS)));
  expect(used).toHaveLength(10);
});
