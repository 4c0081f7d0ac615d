/*
 * Tests the pairings of zodiac animals and of star signs, which are looked up by name. The animal
 * tests cover single pairs, the totals over the whole zodiac, the table of one animal and the
 * names that are accepted. The sign tests check the angle between two signs and the tone that goes
 * with it.
 */
import { expect, it } from 'vitest';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { allAnimals, animalInfo } from './animals/animalInfo';
import { animalPair, animalTable } from './animals/animalPair';
import { signPair } from './signs/signPair';

it.each([
  ['鼠', '牛', '和', '六合', '土克水'],
  ['蛇', '猴', '平', '六合 相刑 相破', '火克金'],
  ['龙', '龙', '需磨合', '相刑', '都属土'],
  ['鼠', '虎', '平', '无', '水生木'],
  ['马', '属鼠', '需磨合', '相冲', '水克火'],
])('%s and %s', (a, b, tone, relations, elements) => {
  const pair = animalPair(a, b);
  // The kinds are joined in the order given, so the rows fix that order too. A pair without any
  // relation is expected to carry the kind 无.
  const kinds = pair?.relations.map(({ kind }) => kind).join(' ');
  expect([pair?.tone, kinds]).toEqual([tone, relations]);
  expect(pair?.wuxing.text).toContain(elements);
});

it('finds as many easy and laborious pairs as tradition counts', () => {
  // Starting the inner list at i takes each pair once and includes an animal with itself. That
  // makes 12 × 13 / 2 = 78 pairs, which is what 17, 42 and 19 add up to.
  const tones = ANIMALS.flatMap((a, i) => ANIMALS.slice(i).map((b) => animalPair(a, b)?.tone));
  const count = (tone: string): number => tones.filter((each) => each === tone).length;
  expect([count('和'), count('平'), count('需磨合')]).toEqual([17, 42, 19]);
});

it('lists the relations of one animal', () => {
  const written = (animal: string): string =>
    Object.values(animalTable(animal) ?? {})
      .map((entry) => [...entry].join(''))
      .join(' ');
  expect(written('鼠')).toBe('鼠 子 牛 龙猴 马 兔 羊 鸡');
  expect(written('属龙')).toBe('龙 辰 鸡 鼠猴 狗  兔 牛');
  expect(animalTable('猫')).toBeNull();
});

it.each([' 属龙 ', '辰', '龙'])('tells about an animal that is called “%s”', (name) => {
  expect(animalInfo(name)).toMatchObject({
    animal: '龙',
    wuxing: '土',
    yinYang: '阳',
    compatible: { sanHe: ['猴', '鼠'], liuHe: '鸡', chong: '狗', hai: '兔' },
  });
});

// The name “constructor” is here because plain objects inherit a property of that name, which a
// bare lookup would find. The traditional form 龍 isn't accepted either.
it.each(['属', '', '龍', 'constructor'])('knows no animal called “%s”', (name) => {
  expect(animalInfo(name)).toBeNull();
});

it('knows whom each of the twelve punishes, and how', () => {
  // An animal may punish two others, one, or itself, so the list is joined before it is compared.
  const written = allAnimals().map(
    ({ animal, compatible: { xing, xingType } }) => `${animal} ${xing.join('')} ${xingType}`,
  );
  expect(written).toEqual([
    ...['鼠 兔 无礼之刑', '牛 狗羊 恃势之刑', '虎 蛇猴 无恩之刑', '兔 鼠 无礼之刑'],
    ...['龙 龙 自刑', '蛇 虎猴 无恩之刑', '马 马 自刑', '羊 牛狗 恃势之刑'],
    ...['猴 虎蛇 无恩之刑', '鸡 鸡 自刑', '狗 牛羊 恃势之刑', '猪 猪 自刑'],
  ]);
});

it.each([
  ['白羊', '狮子', '和', '三分相'],
  ['白羊座', '双鱼', '平', '半六分相'],
  ['白羊', '天秤', '平', '对分相'],
  ['双子', '双鱼', '需磨合', '四分相'],
])('%s and %s', (a, b, tone, name) => {
  expect(signPair(a, b)).toMatchObject({ tone, aspect: { name } });
});

it('tells how two signs lie to each other', () => {
  expect(signPair('白羊', '狮子')?.summary).toMatch(/火.*基本.*火.*固定.*4 宫.*三分相.*120°/);
  // Names are matched in Chinese only, and an unknown one on either side gives null.
  expect(signPair('Aries', '狮子')).toBeNull();
});
