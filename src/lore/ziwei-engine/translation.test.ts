/*
 * Casts whole charts and checks that each English name leads back to its Chinese one, which fails
 * as soon as two names in use share an English word.
 */
import { expect, test } from 'vitest';
import { bySolar } from './astro';
import { DEFAULT_CONFIG } from './config';
import { chineseOf } from './library/language';
import { t } from './translation';

test('each star and cycle has an English name of its own', () => {
  const birth = { solarDate: '1990-06-15', timeIndex: 5, gender: 'male', fixLeap: true } as const;
  // The zhongzhou algorithm places 龙德, 截空, 劫杀 and 大耗, the default one 截路 and 空亡, so it takes both
  // to meet all six.
  for (const algorithm of ['default', 'zhongzhou'] as const) {
    const chart = bySolar(birth, { ...DEFAULT_CONFIG, algorithm });
    const { yearly, daily } = chart.horoscope('2024-06-01');
    const names = [
      ...[...yearly.stars, ...daily.stars].flat().map(({ name }) => name),
      ...chart.palaces.flatMap((palace) => [
        palace.name,
        ...palace.stars().map(({ name }) => name),
        palace.changsheng12,
        palace.boshi12,
        palace.suiqian12,
        palace.jiangqian12,
      ]),
    ];
    expect(names.map((name) => chineseOf(t(name, 'en')))).toEqual(names);
  }
});
