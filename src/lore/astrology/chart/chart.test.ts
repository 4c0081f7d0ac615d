/*
 * Checks the chart code from the bottom up: first the arithmetic on the circle, then the positions
 * of the sky against reference values, then whole birth charts, aspects, figures and charts for
 * two people. The tests of aspects and figures place bodies at made-up longitudes, so their limits
 * can be hit exactly, while the others cast real charts from a date and an hour. Many expectations
 * rest on the order of BODIES, by which lists are matched index by index.
 */
import { describe, expect, it } from 'vitest';
import { innerAspects } from './aspects';
import { BODIES, type BodyId } from './bodies';
import type { ChartBody } from './chartBody';
import { midpointLon, separation } from './circle';
import { compositeChart } from './composite';
import { natalChart } from './natalChart';
import { detectAspectPatterns, findMutualReceptions } from './patterns';
import { annualProfection } from './profection';
import { synastryChart } from './synastry';
import { transitChart } from './transits';
import { dignityOf, signOf } from './zodiac';

const BEIJING = { lat: 39.91, lon: 116.41 };

/** Bodies at chosen longitudes, in the order of every chart. */
function bodiesAt(longitudes: Partial<Record<BodyId, number>>): ChartBody[] {
  // Walking BODIES instead of the argument keeps the chart order whatever the order of the keys.
  // The test is for undefined, not for a falsy value, because 0 is a valid longitude.
  return BODIES.flatMap((body) => {
    const longitude = longitudes[body.id];
    return longitude === undefined ? [] : [{ ...body, longitude, position: signOf(longitude) }];
  });
}

describe('places on the ecliptic', () => {
  // Minutes are cut, not rounded: 29.99999 stays at 29°59′ and doesn't become 30°00′, which no
  // sign has. Negative degrees wrap, so -0.5 is 359.5, or 29°30′ of the last sign.
  it.each([
    [0, '白羊座 0°00′'],
    [360, '白羊座 0°00′'],
    [45.5, '金牛座 15°30′'],
    [-0.5, '双鱼座 29°30′'],
    [29.99999, '白羊座 29°59′'],
  ])('%s° is %s', (longitude, text) => {
    expect(signOf(longitude).text).toBe(text);
  });

  it('measures across the first degree, and halves the shorter arc', () => {
    expect([separation(350, 10), separation(10, 190), separation(0, 0)]).toEqual([20, 180, 0]);
    expect([midpointLon(350, 10), midpointLon(10, 350)]).toEqual([0, 0]);
    // With points that face each other the order of the arguments decides: from 0 to 180 the arc
    // comes out as -180, so the middle is 0 - 90, which wraps to 270; from 180 to 0 it is 180 - 90
    // = 90.
    expect([midpointLon(0, 180), midpointLon(180, 0)]).toEqual([270, 90]);
  });

  it('gives a body the first dignity that fits', () => {
    expect([dignityOf('Mercury', '处女'), dignityOf('Mercury', '双鱼')]).toEqual(['入庙', '落陷']);
    expect([dignityOf('Uranus', '天蝎'), dignityOf('Saturn', '白羊')]).toEqual([null, '失势']);
  });
});

// Reckoned with another ephemeris, in degrees by the equinox of the date.
// biome-ignore format: one birth to a row
describe.each([
  ['1900-03-21', '06:10', 8, [359.86, 230.71, 7.32, 41.77, 345.74, 250.79, 274.55, 252.48, 84.28, 74.78], 'Mercury Uranus'],
  ['1923-07-04', '23:40', 8, [101.62, 355.89, 83.23, 83.25, 112.65, 219.07, 193.62, 347.5, 136.57, 100.75], 'Jupiter Uranus'],
  ['1968-02-29', '04:30', 10, [339.24, 344.93, 317.1, 310.54, 8.87, 149.79, 10.93, 177.94, 236.53, 171.87], 'Jupiter Uranus Neptune Pluto'],
  ['1990-05-15', '08:10', 8, [53.92, 291.1, 38.08, 12.26, 347.97, 99.45, 295.26, 279.2, 284.36, 226.18], 'Mercury Saturn Uranus Neptune Pluto'],
  ['1999-12-31', '23:59', 1, [279.82, 216.78, 271.05, 240.91, 327.54, 25.23, 40.41, 314.78, 303.17, 251.43], 'Saturn'],
  ['2049-11-30', '17:45', -5, [249.17, 325.5, 268.13, 242.17, 207.96, 124.19, 294.25, 170.46, 54.31, 337.19], 'Jupiter Neptune'],
] as const)('the sky of %s', (date, time, utcOffset, longitudes, retrograde) => {
  it('has its bodies where they stood, going the way they went', () => {
    const { planets } = natalChart({ date, time, utcOffset });
    for (const [index, { longitude }] of planets.entries()) {
      // The difference is taken on the circle, so that 359.99 and 0 count as 0.01 apart. The
      // references are rounded to two decimals, which alone can cost 0.005 of the tolerance.
      expect(separation(longitude, longitudes[index] as number)).toBeLessThan(0.012);
    }
    // Filtering keeps the order of BODIES, so the names in the table have to follow it too.
    expect(planets.filter((body) => body.retrograde).map(({ id }) => id)).toEqual(
      retrograde.split(' '),
    );
  });
});

describe('a birth chart', () => {
  it('rises in the sign of the Sun at dawn, and counts its houses from there', () => {
    const chart = natalChart({ date: '1900-03-21', time: '06:10', ...BEIJING });
    expect(chart.ascendant?.position.sign).toBe('双鱼');
    expect(chart.midheaven?.position.sign).toBe('射手');
    expect(chart.houses?.map(({ sign }) => sign).slice(0, 2)).toEqual(['双鱼', '白羊']);
    // Mercury stands in 白羊, one sign on from the ascendant in 双鱼, hence (1 % 12) + 1 = 2.
    expect(chart.planets.find(({ id }) => id === 'Mercury')?.house).toBe(2);
    expect(Object.values(chart.elements).reduce((sum, count) => sum + count)).toBe(10);
  });

  it('without an hour leaves out all that rests on it', () => {
    // The place is given, yet there are no angles, since they need the hour as well. Noon at the
    // default offset of 8 is 04:00 UTC. The Moon changes signs during this day, so its sign can't
    // be told.
    const chart = natalChart({ date: '1990-05-16', time: null, ...BEIJING });
    expect(chart).toMatchObject({
      utc: '1990-05-16T04:00:00.000Z',
      ascendant: null,
      houses: null,
      moonRange: { crossesSign: true },
      big3: { sun: '金牛', moon: null, rising: null },
    });
    expect(chart.aspects.some(({ aId, bId }) => aId === 'Moon' || bId === 'Moon')).toBe(false);
    // Nine, not ten: the Moon is left out of the tallies whenever the hour is unknown, as it is
    // from the aspects.
    expect(Object.values(chart.modes).reduce((sum, count) => sum + count)).toBe(9);
  });

  // The offset is subtracted: 12:00 at 5.5 is 06:30 UTC, and 22:00 at -5 is 03:00 of the next day.
  // Without an offset 8 applies, which moves midnight to the day before. An hour of one digit is
  // padded first.
  it.each([
    [{ date: '2024-01-01', time: '12:00', utcOffset: 5.5 }, '2024-01-01T06:30:00.000Z'],
    [{ date: '2024-01-01', time: '22:00', utcOffset: -5 }, '2024-01-02T03:00:00.000Z'],
    [{ date: '2024-01-01', time: '00:00' }, '2023-12-31T16:00:00.000Z'],
    [{ date: '2024-01-01', time: '8:10' }, '2024-01-01T00:10:00.000Z'],
  ])('is cast for the instant that the clock showed: %o', (birth, utc) => {
    expect(natalChart(birth)).toMatchObject({ utc, hourKnown: true });
  });

  it('refuses a text that isn’t a date', () => {
    expect(() => natalChart({ date: '1990-5-15' })).toThrow('YYYY-MM-DD');
  });
});

describe('aspects', () => {
  // These sit on both sides of the limits. A trine allows 7 degrees, and 9 with the Sun or the
  // Moon, so 129 counts and 129.2 doesn't; Moon and Venus at 52 miss the sextile by 8, where 7 are
  // allowed. Limits are inclusive.
  it.each([
    [{ Sun: 0, Mars: 129 }, '三分相 9'],
    [{ Sun: 0, Mars: 129.2 }, undefined],
    [{ Mars: 0, Saturn: 97 }, '四分相 7'],
    [{ Moon: 0, Venus: 52 }, undefined],
    [{ Moon: 355, Venus: 5 }, '合相 10'],
  ])('%o make %s', (longitudes, found) => {
    const [hit] = innerAspects(bodiesAt(longitudes));
    expect(hit && `${hit.aspect} ${hit.orb}`).toBe(found);
  });

  it('stand by their rounded orbs, and keep the order of the bodies where those are equal', () => {
    // Sun and Mercury miss the sextile by 2.04, Sun and Venus the trine by 2.01. Both round to 2,
    // and as the sort compares rounded orbs and is stable, the pair found first stays first
    // although it is the wider one.
    const hits = innerAspects(bodiesAt({ Sun: 0, Mercury: 62.04, Venus: 122.01, Mars: 91 }));
    expect(hits.map(({ a, b, orb }) => `${a}${b} ${orb}`)).toEqual([
      '水星金星 0',
      '太阳火星 1',
      '太阳水星 2',
      '太阳金星 2',
    ]);
  });
});

describe('figures', () => {
  // The longitudes go to the bodies in order: the first to the Sun, the second to the Moon, then
  // Mercury and Venus.
  const figures = (longitudes: number[]): string[] =>
    detectAspectPatterns(
      bodiesAt(Object.fromEntries(longitudes.map((at, i) => [BODIES[i]?.id, at]))),
    ).map(({ name, bodies }) => `${name} ${bodies.join('')}`);

  // The cross has two oppositions, and each finds both ends of the other as an apex, which makes
  // four T-squares besides the cross itself. In the last case 213.1 is 146.9 from 0, so it misses
  // 150 by 3.1, just over the 3 allowed.
  it.each([
    [[0, 120, 240], ['大三角 太阳月亮水星']],
    [
      [0, 90, 180, 270],
      [
        'T 三角 太阳水星月亮',
        'T 三角 太阳水星金星',
        'T 三角 月亮金星太阳',
        'T 三角 月亮金星水星',
        '大十字 太阳水星月亮金星',
      ],
    ],
    [[0, 60, 180, 240], ['信封格 太阳水星月亮金星']],
    [[0, 60, 210], ['上帝手指 太阳月亮水星']],
    [[0, 60, 213.1], []],
  ])('at %o', (longitudes, expected) => {
    expect(figures(longitudes)).toEqual(expected);
  });

  it('finds two that stand in each other’s signs', () => {
    // Venus at 5 and Mars at 185 stand in each other's signs; Pluto must not add a second pair.
    const [found, ...others] = findMutualReceptions(bodiesAt({ Venus: 5, Mars: 185, Pluto: 215 }));
    expect(found).toMatchObject({ a: '金星', aSign: '白羊', b: '火星', bSign: '天秤' });
    expect(others).toEqual([]);
  });
});

describe('two charts', () => {
  // The offset of 9 differs from the default of 8, so a transit chart that ignored the
  // birthplace's clocks would fail below.
  const known = natalChart({ date: '1990-05-15', time: '08:10', utcOffset: 9, ...BEIJING });
  const hourless = natalChart({ date: '1992-11-02', time: null });

  it('sets a day against a birth, at noon by the clocks of the birthplace', () => {
    const { planets, aspects } = transitChart(known, '2024-05-15');
    const noon = natalChart({ date: '2024-05-15', time: '12:00', utcOffset: 9 });
    expect(planets.map(({ longitude }) => longitude)).toEqual(
      noon.planets.map(({ longitude }) => longitude),
    );
    // Indexes above 4 are the bodies from Jupiter on, whose transits have to be within one degree.
    const slow = aspects.filter(({ aId }) => BODIES.findIndex(({ id }) => id === aId) > 4);
    expect(Math.max(...slow.map(({ orb }) => orb))).toBeLessThanOrEqual(1);
  });

  it('compares what is certain in both', () => {
    const { aspects, aInB, bInA } = synastryChart(known, hourless);
    // Bodies can't be placed in the houses of a chart without an hour. The other way round works,
    // but for nine bodies, as the hourless Moon is left out.
    expect(aInB).toBeNull();
    expect(bInA).toHaveLength(9);
    expect(aspects.some(({ bId }) => bId === 'Moon')).toBe(false);
    const { big3, ascendant, planets } = compositeChart(known, hourless);
    expect([big3.moon, ascendant, planets[1]?.uncertain]).toEqual([null, null, true]);
  });

  // The birthday itself starts the new year of life: the day before gives 33 and house 33 % 12 + 1
  // = 10, the day gives 34 and house 11. A date before the birth gives age 0, not a negative one.
  it.each([
    ['1989-01-01', 0, 1],
    ['2024-05-14', 33, 10],
    ['2024-05-15', 34, 11],
  ])('on %s the year of life is %i, its house %i', (date, age, house) => {
    expect(annualProfection(known, date)).toMatchObject({ age, house });
    expect(annualProfection(hourless, date)).toBeNull();
  });
});
