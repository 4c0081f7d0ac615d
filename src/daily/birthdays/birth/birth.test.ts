/*
 * Checks the way from a saved birthday to what is told of the birth. A record first becomes a
 * moment, with gaps filled from a default place and noon; that moment becomes the input of a
 * chart, which remembers what was assumed, while the profile works out ages, signs, pillars and
 * hours from the record and a given day. Many cases sit just before and after a boundary, since
 * clock time, the sun over the place, the lunar new year and the start of spring each move a
 * different result.
 */
import { expect, test } from 'vitest';
import { type Anniversary, normalizeAnniversary } from '../anniversary';
import { assumedTexts } from './assumed';
import { birthMomentOf, type ChartInput, chartInputOf } from './birth';
import { birthProfileOf } from './profile';

/**
 * A solar birthday with a year but no hour, gender or place, so a case shows just what it adds.
 */
const record = (fields: Partial<Anniversary> = {}): Anniversary =>
  normalizeAnniversary({
    id: 'a',
    name: '小满',
    kind: 'birthday',
    calendar: 'solar',
    startYear: 1990,
    month: 5,
    day: 20,
    ...fields,
  });

/**
 * Serves as the default place in some cases and as the expected place in others.
 */
const beijing = { placeName: '北京', longitude: 116.41, utcOffset: 8 };

test('what a record lacks comes from the default place, and noon stands for an unknown hour', () => {
  expect(birthMomentOf(record(), beijing)).toEqual({
    date: '1990-05-20',
    time: '12:00',
    calendar: 'solar',
    leapMonth: false,
    hourKnown: false,
    gender: null,
    ...beijing,
    placeFromRecord: false,
  });
  // Zero is a real longitude and a real offset, so both must win over the defaults. The name is
  // missing and still comes from them, yet placeFromRecord is true, because it goes by the
  // longitude alone.
  expect(
    birthMomentOf(
      record({ startYear: null, longitude: 0, utcOffset: 0, hourKnown: true, birthTime: '06:30' }),
      beijing,
    ),
  ).toMatchObject({
    date: null,
    time: '06:30',
    hourKnown: true,
    placeName: '北京',
    longitude: 0,
    utcOffset: 0,
    placeFromRecord: true,
  });
});

test.each<[string, Partial<Anniversary>, Partial<ChartInput>, string[]]>([
  ['a date and its hour', {}, {}, ['没填性别，先按男命排', '没填出生城市，先按北京算']],
  ['all', { gender: 'male', placeName: '成都', longitude: 104.07 }, {}, []],
  // Without the hour, the city changes nothing. By the clock alone, its summer time still counts.
  ['a date', { hourKnown: false }, {}, ['没填性别，先按男命排']],
  [
    'a woman’s hour by the clock',
    { gender: 'female' },
    { trueSolarTime: false },
    ['没填出生城市，先按北京算'],
  ],
])('where a birthday tells %s, a chart says what it assumes', (_, told, choices, assumed) => {
  const born = record({ hourKnown: true, birthTime: '09:20', ...told });
  // The cast holds because the input is null only for a birth without a year, and these have 1990.
  const input = chartInputOf(birthMomentOf(born, beijing)) as ChartInput;
  expect(assumedTexts({ ...input, ...choices }, 'zh')).toEqual(assumed);
});

test('a lunar birth date is recorded as it is and converted for the profile', () => {
  const born = record({ calendar: 'lunar', startYear: 1990, month: 8, day: 15 });
  // These are lunar numbers in the usual form, not a Gregorian day: the 15th of the eighth lunar
  // month of 1990 was 3 October.
  expect(birthMomentOf(born).date).toBe('1990-08-15');
  expect(birthProfileOf(born, '2025-06-01')).toMatchObject({
    solarDate: '1990-10-03',
    lunar: { month: 8, day: 15 },
    bornOn: { festivals: ['中秋节'] },
    constellation: '天秤',
    next: { date: '2025-10-06' },
  });
});

// Full years change on the birthday, which for 29 February comes on 1 March in 2025. The counted
// age starts at 1 and goes by lunar years: 20 January 2000 still belongs to 1999, so in 2023 it is
// 2023 - 1999 + 1 = 25. The own year returns every twelve years, so for 2000 it is 2024 and then
// 2036.
test.each([
  ['2000-02-29', '2025-02-28', 24, 26, 2036, false],
  ['2000-02-29', '2025-03-01', 25, 26, 2036, false],
  ['2000-02-29', '2024-06-01', 24, 25, 2024, true],
  ['2024-06-01', '2024-06-01', 0, 1, 2024, true],
  // Before the lunar new year, in the year of the rabbit.
  ['2000-01-20', '2023-06-01', 23, 25, 2023, true],
])('born %s, on %s: %i full years, %i counted', (born, today, actual, nominal, ownYear, now) => {
  const [startYear, month, day] = born.split('-').map(Number) as [number, number, number];
  const profile = birthProfileOf(record({ startYear, month, day }), today);
  expect(profile?.age).toEqual({ actual, nominal });
  expect(profile?.benMing).toMatchObject({ year: ownYear, isThisYear: now });
});

test('between the start of spring and the lunar new year, animal and pillar name two years', () => {
  // 5 February 2024 lies after the start of spring on the 4th, but before the lunar new year on
  // the 10th.
  const profile = birthProfileOf(record({ startYear: 2024, month: 2, day: 5 }), '2025-01-01');
  expect(profile).toMatchObject({ animal: '兔', ganZhiYear: '癸卯', yearPillar: '甲辰' });
});

test.each([
  // Spring began that day at 04:02.
  ['03:40', '乙巳'],
  ['04:20', '丙午'],
])('born at %s on the first day of spring, the year is %s', (birthTime, year) => {
  // 120° east is the meridian of UTC+8, so the longitude itself shifts nothing and the two times
  // stay on their sides of 04:02.
  const born = { startYear: 2026, month: 2, day: 4, hourKnown: true, birthTime, longitude: 120 };
  expect(birthProfileOf(record(born), '2026-06-01')?.yearPillar).toBe(year);
});

test.each([
  ['22:50', 120, '甲戌'],
  ['23:30', 120, '乙亥'],
  // The sun there is an hour and more behind.
  ['23:30', 104, '甲戌'],
  ['00:30', 87.6, '癸酉'],
])('born at %s over %d° east, the day is %s', (birthTime, longitude, day) => {
  // The day turns at eleven in the evening by the sun, at four minutes for each degree. At 104°
  // that is 64 minutes behind, so 23:30 is still before eleven; at 87.6° it is about 130, so 00:30
  // falls back into the evening before.
  const born = { startYear: 1990, month: 3, day: 10, hourKnown: true, birthTime, longitude };
  expect(birthProfileOf(record(born), '2025-06-01')?.dayPillar).toBe(day);
});

test.each([
  // The Sun went into 水瓶 at 16:01 in China, and at 03:01 in New York.
  ['1990-01-20', '15:40', {}, '摩羯', '16:01'],
  ['1990-01-20', '16:20', {}, '水瓶', '16:01'],
  ['1990-01-20', '03:20', { placeName: '纽约', utcOffset: -5 }, '水瓶', '03:01'],
  ['1990-01-20', null, {}, '摩羯', '16:01'],
  // The next day in 2000, though the usual date is the 20th.
  ['2000-01-20', '23:50', {}, '摩羯', '02:23'],
  ['2000-01-19', '23:50', {}, '摩羯', undefined],
])('born on %s at %s %o, the sign is %s', (born, birthTime, place, sign, changedAt) => {
  // The place is spread last and can replace the offset. For New York the longitude stays at 120,
  // so the case turns on the clocks: 16:01 at UTC+8 is 03:01 at UTC-5.
  const [startYear, month, day] = born.split('-').map(Number);
  const date = { startYear, month, day, longitude: 120, ...place };
  const profile = birthProfileOf(
    record({ ...date, hourKnown: !!birthTime, birthTime }),
    '2025-06-01',
  );
  // Without an hour the birth counts as noon, before the change at 16:01. A day on which the Sun
  // changes no sign has no time to report, hence undefined.
  expect([profile?.constellation, profile?.signChange?.time]).toEqual([sign, changedAt]);
});

test.each([
  ['2021-02-03', '悉尼', 10, null],
  ['2021-02-04', '悉尼', 10, '立春'],
  ['2021-02-03', '北京', 8, '立春'],
])(
  'on %s in %s, the solar term is that of the clocks there',
  (born, placeName, utcOffset, name) => {
    const [startYear, month, day] = born.split('-').map(Number) as [number, number, number];
    const profile = birthProfileOf(
      record({ startYear, month, day, placeName, utcOffset }),
      '2025-06-01',
    );
    // Spring began late in the evening of the 3rd in Beijing, when the clocks in Sydney already
    // showed the 4th.
    expect(profile?.bornOn?.jieQi).toBe(name);
  },
);

test('the sun over the birthplace can move a birth to another double-hour, or another day', () => {
  const west = { hourKnown: true, longitude: 87.6, placeName: '乌鲁木齐' };
  const night = record({ ...west, startYear: 2025, month: 1, day: 1, birthTime: '00:05' });
  // 87.6° is 32.4° west of the clock's meridian, some 130 minutes, and the sun itself ran about
  // three minutes late that day: 00:05 becomes 21:52 of the day before, and of the year before.
  expect(birthProfileOf(night, '2025-06-01')?.hour).toMatchObject({
    shichen: { branch: '子' },
    trueSolar: {
      date: '2024-12-31',
      time: '21:52',
      shichen: { branch: '亥' },
      shiftsShichen: true,
    },
  });
  // China kept summer time in 1988, so the clock was an hour ahead. This record has no longitude
  // of its own, and the default place passed below supplies it.
  const summer = record({ startYear: 1988, month: 7, day: 1, hourKnown: true, birthTime: '08:00' });
  expect(birthProfileOf(summer, '2025-06-01', beijing)?.hour?.trueSolar).toMatchObject({
    clockShift: { minutes: 60, isSummerTime: true },
    placeFromRecord: false,
  });
});

test.each([
  ['no year', record({ startYear: null, month: 2, day: 29 }), '双鱼'],
  ['a lunar date without a year', record({ startYear: null, calendar: 'lunar' }), null],
  [
    'a leap month that the year lacks',
    record({ calendar: 'lunar', leapMonth: true, month: 8 }),
    null,
  ],
  ['a day that does not exist', record({ month: 2, day: 30 }), null],
])('with %s the profile tells what it can', (_, born, constellation) => {
  // Hour and longitude are given in all the cases, so the missing solar time comes from the
  // missing date. The double-hour needs the clock alone, and 23:10 belongs to 子.
  const profile = birthProfileOf(
    { ...born, hourKnown: true, birthTime: '23:10', longitude: 120 },
    '2025-06-01',
  );
  // A yearless solar date still has a sign, as month and day suffice for 29 February. A lunar one
  // has no fixed Gregorian day, and the last two name days that don't exist.
  expect(profile).toMatchObject({
    solarDate: null,
    lunar: null,
    age: null,
    benMing: null,
    constellation,
    hour: { shichen: { branch: '子' }, trueSolar: null },
  });
});
