import { expect, it } from 'vitest';
import { allConstellations, constellationInfo } from './constellationInfo';
import { portraitAt } from './portrait';

it.each(['白羊', '白羊座', ' 白羊座 ', '　白羊座'])('finds a sign by “%s”', (name) => {
  expect(constellationInfo(name)).toMatchObject({
    name: '白羊座',
    dates: '03-21 ~ 04-19',
    ruler: '火星',
    compatible: { best: ['狮子座', '射手座'], challenging: ['巨蟹座', '摩羯座'] },
  });
});

it.each(['白羊座座', 'Aries', ''])('knows no sign called “%s”', (name) => {
  expect(constellationInfo(name)).toBeNull();
});

it('names the ruler of old beside the one found later', () => {
  expect(constellationInfo('天蝎')?.ruler).toBe('冥王星（现代）/ 火星（传统）');
});

it.each(['child', 'old'] as const)(
  'the portrait of the %s leaves love and work to others',
  (stage) => {
    for (const sign of allConstellations()) {
      const portrait = portraitAt(stage, sign);
      expect(portrait).not.toHaveProperty('love');
      expect(portrait).not.toHaveProperty('work');
      expect(portrait.personality === portraitAt('grown', sign).personality).toBe(stage === 'old');
    }
  },
);
