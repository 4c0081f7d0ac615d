/*
 * Checks how a typed birth is cast into a chart and how a saved birthday fills the form. born lays
 * raw text over NOBODY, cast answers with a chart or a problem, and NOBODY is also what personOf
 * has to return for a record it can't use.
 */
import { expect, it } from 'vitest';
import { findCityByName } from '@/base/places/citySearch';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { cast, nobody, type Person, personOf } from './person';

const BEIJING = { placeName: '北京', utcOffset: 8 };
const NOBODY = nobody(BEIJING);

/**
 * A city that isn't found becomes null, so that cast falls back on the Beijing clocks of NOBODY.
 */
const born = (date: string, time: string, city = '杭州'): Person => ({
  ...NOBODY,
  date,
  time,
  city: findCityByName(city) ?? null,
});

// 08:10 at UTC+8 is 00:10. With summer time Hangzhou is at +9, which leads to 23:10 on the day
// before. In the last row the hour is unknown, so 25:00 is never checked and noon counts: 12 − 9 =
// 3.
it.each([
  [born(' 1995-05-15 ', '8:10'), '1995-05-15T00:10'],
  [born('1995-05-15', '08:10', ''), '1995-05-15T00:10'],
  [born('0090-05-15', '08:10'), '0090-05-15T00:10'],
  // The clocks were an hour ahead.
  [born('1990-05-15', '08:10', '纽约'), '1990-05-15T12:10'],
  [born('1990-05-15', '08:10'), '1990-05-14T23:10'],
  [born('1990-05-15', '08:10', '台北'), '1990-05-15T00:10'],
  [{ ...born('1990-07-15', '25:00'), hourKnown: false }, '1990-07-15T03:00'],
])('a birth is cast for the moment that its clocks showed: %o', (person, utc) => {
  const { chart, problem, isOpen } = cast(person);
  expect([chart?.utc.slice(0, 16), problem, isOpen]).toEqual([utc, null, false]);
});

// The second row has both a bad date and a bad time: the date is judged first.
it.each([
  ['1990-02-30', '08:10', 'noSuchDay'],
  ['1990-5-15', '25:00', 'badDate'],
  ['1990-05-15', '25:00', 'badTime'],
  ['1990-05-15', '', 'badTime'],
  ['1990-05-15', '１４:30', 'badTime'],
])('%s %s gives a message and keeps the earlier chart', (date, time, problem) => {
  const { chart } = cast(born('1990-10-18', '14:05'));
  expect(cast({ ...born(date, time), chart })).toMatchObject({ chart, problem, isOpen: true });
});

it('begins with what the user’s own birthday tells', () => {
  const own = {
    kind: 'birthday',
    calendar: 'solar',
    startYear: 1990,
    month: 5,
    day: 6,
    birthTime: '08:10',
    hourKnown: true,
    placeName: '北京',
  } as Anniversary;
  expect(personOf(own, BEIJING)).toMatchObject({
    date: '1990-05-06',
    time: '08:10',
    hourKnown: true,
    city: { name: '北京', lat: 39.91 },
  });
  expect(personOf({ ...own, hourKnown: false }, BEIJING)).toMatchObject({
    time: '',
    hourKnown: false,
  });
  const yearless = { ...own, startYear: undefined } as unknown as Anniversary;
  expect(personOf({ ...own, calendar: 'lunar' }, BEIJING)).toEqual(NOBODY);
  expect(personOf(yearless, BEIJING)).toEqual(NOBODY);
  // Without a birthplace the clocks at home count, as for every other chart.
  const abroad = personOf({ ...own, placeName: null }, { placeName: '纽约', utcOffset: -5 });
  // New York's summer clocks are at −4, not at the −5 given for home, hence 12:10.
  expect(cast(abroad).chart?.utc).toMatch(/^1990-05-06T12:10/);
});
