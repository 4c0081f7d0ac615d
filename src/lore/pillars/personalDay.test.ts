/*
 * Checks what a day is to one person, changing the date or the birthday from case to case; fields
 * that a case leaves out aren't compared.
 */
import { expect, test } from 'vitest';
import { normalizeAnniversary, type StoredAnniversary } from '@/daily/birthdays/anniversary';
import { personalDay } from './personalDay';

const SELF: StoredAnniversary = {
  id: 'self',
  name: '我',
  kind: 'birthday',
  calendar: 'solar',
  month: 6,
  day: 15,
  startYear: 1990,
  birthTime: '10:30',
  hourKnown: true,
  longitude: 116.4,
  utcOffset: 8,
};

// The birth falls in a year of 午, so the offences begin with the lunar year of 午, not a day
// earlier.
test.each([
  ['a day', '2024-02-10', {}, { shiShen: '正财', score: 80, offences: [] }],
  ['the last day of the lunar year', '2026-02-16', {}, { offences: [] }],
  ['the first one of the next', '2026-02-17', {}, { offences: ['值太岁', '刑太岁'] }],
  ['without the hour', '2024-02-10', { hourKnown: false }, { shiShen: '正财', score: null }],
])('%s', (_, today, change, expected) => {
  const birthday = normalizeAnniversary({ ...SELF, ...change });
  expect(personalDay(birthday, {}, today)).toMatchObject(expected);
});

test('a lunar birth on a day that its year lacks has no chart', () => {
  const birthday = normalizeAnniversary({ ...SELF, calendar: 'lunar', month: 1, day: 30 });
  // natal throws for such a date, so personalDay must stop before casting a chart.
  expect(personalDay({ ...birthday, startYear: 2024 }, {}, '2024-02-10')).toBeNull();
});
