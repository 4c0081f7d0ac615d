/*
 * Checks that the tools agree about a person: one birth record goes through the profile, the
 * pillars, the board and the matching, and each result is held against the same expected pillars
 * or animal. A second test searches the texts on signs and animals for words that don't suit a
 * stage of life. `born` makes the records.
 */
import { expect, test } from 'vitest';
import { findCityByName } from '@/base/places/citySearch';
import { type Anniversary, normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf, chartInputOf } from '@/daily/birthdays/birth/birth';
import { birthProfileOf } from '@/daily/birthdays/birth/profile';
import { allConstellations } from './astrology/signs/constellationInfo';
import { portraitAt } from './astrology/signs/portrait';
import { allAnimals } from './pairing/animals/animalInfo';
import { hehun } from './pairing/hehun/hehun';
import { luckDetail } from './pillars/luck';
import { natal } from './pillars/natal';
import { readYear } from './pillars/readings/periods/readYear';
import { buildZiweiBoard } from './ziwei/board';
import { DEFAULT_ZIWEI_SCHOOL } from './ziwei/schools';

/**
 * Fixed, so that ages and the current year don't change with the day the tests are run.
 */
const TODAY = '2026-10-01';

/**
 * `lunar` is spread last and so overrides the solar default; the digits of `date` are then read as
 * a lunar date, 2023-02-16 being the 16th of the second month. An empty `birthTime` means that the
 * hour isn't known.
 */
function born(date: string, birthTime: string, city: string, lunar: Partial<Anniversary> = {}) {
  const [startYear = 0, month = 0, day = 0] = date.split('-').map(Number);
  // A city that isn't found leaves longitude and offset null instead of failing here.
  const { lon = null, utc = null } = findCityByName(city) ?? {};
  const when = { startYear, month, day, birthTime, hourKnown: birthTime !== '' };
  const where = { placeName: city, longitude: lon, utcOffset: utc };
  return normalizeAnniversary({
    ...{ id: date, name: date, kind: 'birthday', calendar: 'solar', gender: 'male' },
    ...when,
    ...where,
    ...lunar,
  });
}

/** A family in which each birth is a tricky one. Its pillars and animals were worked out by hand. */
test.each([
  // Summer time: by the sun it was six minutes to eleven.
  ['abroad in summer', born('2020-05-22', '12:00', '旧金山'), '庚子 辛巳 乙丑 辛巳', '鼠'],
  ['late on a month’s last day', born('1990-03-26', '23:40', '上海'), '庚午 己卯 辛卯 戊子', '马'],
  ['before the lunar new year', born('1985-02-10', '09:00', '北京'), '乙丑 戊寅 庚辰 庚辰', '鼠'],
  // Spring began in the afternoon.
  ['on the first day of spring', born('2024-02-04', '08:00', '北京'), '癸卯 乙丑 戊戌 丙辰', '兔'],
  ['without the hour', born('1962-10-01', '', '北京'), '壬寅 己酉 壬申', '虎'],
  [
    'in a leap month',
    born('2023-02-16', '19:10', '成都', { calendar: 'lunar', leapMonth: true }),
    '癸卯 丙辰 甲午 癸酉',
    '兔',
  ],
])('every tool says the same of somebody born %s', (_, record, pillars, animal) => {
  const input = chartInputOf(birthMomentOf(record));
  if (!input) throw new Error('no birth');
  // The month's pillar is skipped, being checked only within the whole string. Without a known
  // hour there are three pillars, and `hour` is undefined.
  const [year, , day, hour] = pillars.split(' ');
  const profile = birthProfileOf(record, TODAY);
  expect(profile).toMatchObject({ animal, yearPillar: year, dayPillar: day });
  // The second character is the branch: 辛巳 gives 巳. Without an hour both sides must be undefined.
  expect(profile?.hour?.trueSolar?.shichen.branch).toBe(hour?.charAt(1));

  const chart = natal(input);
  expect(chart.pillars.map(({ ganZhi }) => ganZhi).join(' ')).toBe(pillars);
  const board = buildZiweiBoard(input, TODAY, DEFAULT_ZIWEI_SCHOOL);
  // Without an hour the expected value is undefined, so the board must give no date either.
  expect(board?.meta.chineseDate).toBe(hour && pillars);
  // The birth is matched with itself, so looking at the first of the two charts is enough.
  const { charts, items } = hehun(input, input);
  expect(charts[0]?.pillars.join(' ')).toBe(pillars);
  expect(items[0]?.text).toContain(animal);

  const own = profile?.benMing?.year ?? 0;
  const luck = luckDetail(chart);
  const [{ startYear = 0, startAge = 0 } = {}] = luck.steps;
  // Age and year rise together, so their difference is the same at any point of a life. Somebody
  // who is 37 in 2026 gives -1989, and a step begun at 8 must then begin in 1997.
  expect(startAge - startYear).toBe((profile?.age?.nominal ?? 0) - Number(TODAY.slice(0, 4)));
  // The neighbouring years are read too, so that a remark made every year, or one year off, would
  // fail.
  const years = [own - 1, own, own + 1].map((each) => readYear(chart, luck, each));
  expect(years.map(({ summary }) => summary.includes('值太岁'))).toEqual([false, true, false]);
});

test.each([
  ['child', /工作|单位|同事|恋|婚|挣/],
  ['young', /单位|同事|报销|合同|体检|退休|装修|房租|保险|冰箱|健身卡|婚|酒/],
  ['old', /单位|同事|报销|找工作|搬家第一个|健身卡|十年后|住院|半夜也|夜路/],
] as const)('no sign and no animal speaks to the %s of what others have', (stage, unfit) => {
  const told = [...allConstellations(), ...allAnimals()].flatMap((texts) => {
    // Traits may be absent at a stage, hence the empty lists; absent single texts are skipped by
    // the filter below.
    const { personality, strengths = [], blindSpots = [], ...rest } = portraitAt(stage, texts);
    return [personality, ...strengths, ...blindSpots, rest.love, rest.school, rest.friendship];
  });
  // Comparing the offending texts with an empty list makes a failure print them. The patterns have
  // no `g` flag, so `test` carries no position over from one text to the next.
  expect(told.filter((text) => text && unfit.test(text))).toEqual([]);
});
