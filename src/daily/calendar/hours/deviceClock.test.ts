import { expect, test, vi } from 'vitest';
import { clockAt, keepsDaylightSaving } from './deviceClock';
import { solarTime } from './solarTime';

// What phones say of a time before 1970 follows the clock changes of a later year.
const { getTimezoneOffset } = Date.prototype;
vi.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
  const alike = new Date(this);
  if (this.getFullYear() < 1970) alike.setFullYear(2026);
  return getTimezoneOffset.call(alike);
});

test.each([
  ['America/New_York', -5, '2026-07-01', true],
  ['America/New_York', -5, '2026-12-23', false],
  ['Australia/Sydney', 10, '2026-12-23', true],
  ['Asia/Shanghai', 8, '1941-07-01', true],
  // Ahead of the place in summer and winter: the clock of another zone.
  ['Asia/Tokyo', 8, '2026-07-01', false],
  ['America/New_York', -4, '2026-07-01', false],
])('a clock in %s against UTC%i on %s: %s', (zone, utcOffset, date, expected) => {
  vi.stubEnv('TZ', zone);
  expect(keepsDaylightSaving(utcOffset, date, '12:00')).toBe(expected);
});

test.each([
  ['Asia/Shanghai', 8, '2026-07-01 12:00'],
  ['America/New_York', 8, '2026-07-01 12:00'],
  ['Asia/Shanghai', -5, '2026-06-30 23:00'],
  // At home the place's clock is the device's.
  ['America/New_York', -5, '2026-07-01 00:00'],
  ['Asia/Shanghai', 5.5, '2026-07-01 09:30'],
])('what a device in %s shows of a place at UTC %s', (zone, utcOffset, expected) => {
  vi.stubEnv('TZ', zone);
  const clock = clockAt(new Date('2026-07-01T04:00Z'), { utcOffset });
  expect(`${clock.date} ${clock.time}`).toBe(expected);
  // The sun doesn't ask what any clock shows.
  expect(solarTime({ ...clock, longitude: 116.41, utcOffset }).trueSolar).toBe('11:42');
});
