import { expect, test, vi } from 'vitest';
import { solarTime } from './solarTime';
import { clockAt } from './standardTime';

test.each([
  ['2025-06-15', '12:00', 116.4, 8, '2025-06-15 11:45', -14.6],
  ['2025-11-03', '12:00', 120, 8, '2025-11-03 12:16', 16.4],
  ['2025-02-11', '12:00', 120, 8, '2025-02-11 11:45', -14.6],
  // The clocks stood an hour ahead in the summers of 1986 to 1991, in China alone.
  ['1988-07-01', '08:00', 120, 8, '1988-07-01 06:56', -63.7],
  ['1988-07-01', '08:00', 135, 9, '1988-07-01 07:56', -3.7],
  // Far from the zone's meridian the sundial stands on another day.
  ['2025-01-01', '00:05', 87.6, 8, '2024-12-31 21:52', -133.2],
  ['2025-01-01', '23:50', 135, 8, '2025-01-02 00:46', 56.4],
  // Samoa keeps the date of its western neighbours.
  ['2026-12-26', '13:14', -171.76, 13, '2026-12-26 12:46', -28.4],
])('%s %s at %f° and UTC+%i is %s by the sun', (date, time, longitude, utcOffset, sun, total) => {
  const result = solarTime({ date, time, longitude, utcOffset });
  expect(`${result.trueSolarDate} ${result.trueSolar}`).toBe(sun);
  expect(result.totalMinutes).toBe(total);
});

test('the difference is the one between the two clocks, not the rounded total rounded again', () => {
  const result = solarTime({ date: '2025-10-06', time: '09:30', longitude: 116.41 });
  expect(result).toMatchObject({ trueSolar: '09:28', totalMinutes: -1.5, minutesAhead: -2 });
});

test('without a longitude there is no sun', () => {
  expect(() => solarTime({ date: '2025-01-01', time: '12:00' })).toThrow('longitude is required');
});

test.each([
  ['America/New_York', '北京', 8, '2026-07-01 12:00'],
  // Its clocks stand an hour ahead.
  ['Asia/Shanghai', '纽约', -5, '2026-07-01 00:00'],
  // Somebody typed the offset.
  ['Asia/Shanghai', null, 5.5, '2026-07-01 09:30'],
])('a device in %s knows what clocks in %s at UTC %d show', (zone, placeName, utcOffset, shown) => {
  vi.stubEnv('TZ', zone);
  const clock = clockAt(new Date('2026-07-01T04:00Z'), { placeName, utcOffset });
  expect(`${clock.date} ${clock.time}`).toBe(shown);
  // The sun doesn't ask what any clock shows.
  expect(solarTime({ ...clock, longitude: 116.41, placeName, utcOffset }).trueSolar).toBe('11:42');
});
