import { afterEach, expect, test, vi } from 'vitest';
import { keepsDaylightSaving } from './deviceClock';

afterEach(() => vi.unstubAllEnvs());

test.each([
  ['America/New_York', -5, '2026-07-01', true],
  ['America/New_York', -5, '2026-12-23', false],
  ['Australia/Sydney', 10, '2026-12-23', true],
  // Ahead of the place in summer and winter: the clock of another zone.
  ['Asia/Tokyo', 8, '2026-07-01', false],
  ['America/New_York', -4, '2026-07-01', false],
])('a clock in %s against UTC%i on %s: %s', (zone, utcOffset, date, expected) => {
  vi.stubEnv('TZ', zone);
  expect(keepsDaylightSaving(utcOffset, date, '12:00')).toBe(expected);
});
