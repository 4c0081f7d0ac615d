/*
 * Checks how sign names are looked up, how rulers are worded, and which parts of a portrait belong
 * to a stage of life.
 */
import { expect, it } from 'vitest';
import { allConstellations, constellationInfo } from './constellationInfo';
import { portraitAt } from './portrait';

// The last name starts with a full-width space, which trim removes too.
it.each(['白羊', '白羊座', ' 白羊座 ', '　白羊座'])('finds a sign by “%s”', (name) => {
  expect(constellationInfo(name)).toMatchObject({
    name: '白羊座',
    dates: '03-21 ~ 04-19',
    ruler: '火星',
    compatible: { best: ['狮子座', '射手座'], challenging: ['巨蟹座', '摩羯座'] },
  });
});

// Just one 座 is taken off the end, so a doubled one still leaves 白羊座, which isn't a bare name.
it.each(['白羊座座', 'Aries', ''])('knows no sign called “%s”', (name) => {
  expect(constellationInfo(name)).toBeNull();
});

it('names the ruler of old beside the one found later', () => {
  expect(constellationInfo('天蝎')?.ruler).toBe('冥王星（现代）/ 火星（传统）');
});

it.each([
  ['child', []],
  ['young', ['love', 'school']],
  ['grown', ['love', 'work']],
  ['old', []],
] as const)('of love and of what fills the day, the portrait of the %s tells %j', (stage, told) => {
  for (const sign of allConstellations()) {
    const portrait = portraitAt(stage, sign);
    const keys = Object.keys(portrait).filter((key) => ['love', 'school', 'work'].includes(key));
    // Order counts here: love has to come before school or work.
    expect(keys).toEqual(told);
  }
});
