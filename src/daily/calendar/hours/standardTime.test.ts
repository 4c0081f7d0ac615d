/*
 * Checks `clockShiftAt` against known clock changes, both through the built-in periods for China
 * and through the time zones of other cities. The last test guards the city table from which these
 * cases take their offsets.
 */
import { expect, test } from 'vitest';
import { clockIn } from '@/base/clocks';
import { cityDb } from '@/base/places/cities';
import { timeZoneOf } from '@/base/places/timeZones';
import { clockShiftAt } from './standardTime';

test.each([
  // China's summers begin and end at two o'clock.
  ['北京', '1986-05-04', '01:59', 0, false],
  ['北京', '1986-05-04', '03:00', 60, true],
  ['乌鲁木齐', '1986-09-14', '01:59', 60, true],
  ['北京', '1986-09-14', '02:00', 0, false],
  ['北京', '1988-04-12', '12:00', 0, false],
  ['香港', '1965-07-01', '13:30', 60, true],
  ['香港', '1988-07-01', '13:30', 0, false],
  ['伦敦', '1995-07-01', '13:30', 60, true],
  ['悉尼', '2020-01-10', '13:30', 60, true],
  // Another standard time, not summer time.
  ['伦敦', '1970-01-01', '12:00', 60, false],
  ['新加坡', '1975-07-01', '12:00', -30, false],
  // Dublin had its own mean time, with seconds.
  ['都柏林', '1910-01-01', '12:00', -26, false],
])('the clocks of %s on %s at %s were %i minutes ahead', (name, date, time, minutes, summer) => {
  const utcOffset = cityDb.find((city) => city.name === name)?.utc ?? 0;
  const shift = clockShiftAt({ utcOffset, placeName: name }, { date, time });
  // `toEqual` would fail on an `isSkipped: true`, so these moments must also count as shown.
  expect(shift).toEqual({ minutes, isSummerTime: summer });
});

test.each([
  ['北京', '1986-05-04', '02:30', 0],
  ['纽约', '2021-03-14', '02:30', 0],
  ['悉尼', '2020-10-04', '02:30', 0],
  // Its clocks went on to another standard time.
  ['新加坡', '1981-12-31', '23:40', -30],
])('no clock in %s showed %s %s, which is taken as it is', (name, date, time, minutes) => {
  const utcOffset = cityDb.find((city) => city.name === name)?.utc ?? 0;
  const shift = clockShiftAt({ utcOffset, placeName: name }, { date, time });
  // The shift is read three hours earlier, before the change: 23:40 in 新加坡 becomes 20:40, still 30
  // minutes behind.
  expect(shift).toEqual({ minutes, isSummerTime: false, isSkipped: true });
});

test('each city outside the mainland has a time zone that devices know, with the city’s standard time', () => {
  const regions = '港澳台 日本 韩国 东南亚 南亚 大洋洲 欧洲 中东 北美 南美 非洲'.split(' ');
  const abroad = cityDb.filter(({ region }) => regions.includes(region));
  // Holds both ways: a mainland city with a zone would no longer get China's own periods from
  // `clockShiftAt`.
  expect(cityDb.filter(({ name }) => timeZoneOf(name))).toEqual(abroad);
  expect(abroad.filter(({ name }) => !clockIn(timeZoneOf(name) ?? ''))).toEqual([]);
  // A city is listed only if shifted on both dates, since summer time moves just one: 悉尼 is 60
  // ahead in January and 0 in July.
  const others = abroad.filter(({ name, utc }) =>
    ['2025-01-15', '2025-07-15'].every(
      (date) => clockShiftAt({ utcOffset: utc, placeName: name }, { date, time: '12:00' }).minutes,
    ),
  );
  expect(others).toEqual([]);
});
