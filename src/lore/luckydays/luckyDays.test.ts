/*
 * Checks the search for lucky days and the choice of hours within a day. The dates are fixed, so
 * the results don't hang on the day the tests run. Some expectations are literal values from the
 * calendar, others are worked out from an unfiltered search and compared with the filtered one.
 */
import { expect, test } from 'vitest';
import { findDays, hoursForMatter, kindOf } from './luckyDays';

test('every found day suits the matter, the best days come first, then by date', () => {
  const { found } = findDays({ matter: 'pray', from: '2026-01-01', days: 120 });
  expect(found.every(({ yi }) => yi.includes('祭祀') || yi.includes('祈福'))).toBe(true);
  // Builds keys such as "1 2026-01-05". Dates in this form sort as text in calendar order, so a
  // plain sort gives the kind first and the date second.
  const order = found.map((day) => `${{ yellow: 1, black: 2, torn: 3 }[kindOf(day)]} ${day.date}`);
  expect(order).toEqual([...order].sort());
  // All three kinds must turn up in the span, or the check of their order would prove little.
  expect(new Set(found.map(kindOf)).size).toBe(3);
});

test('a day that suits one word for the matter and avoids another has both', () => {
  const { found } = findDays({ matter: 'move', from: '2027-08-17', days: 1 });
  expect(found[0]).toMatchObject({ suits: ['移徙'], avoids: ['入宅'] });
});

test('days that clash with an animal, and working days, can be left out', () => {
  const search = { matter: 'pray', from: '2026-02-10', days: 30 };
  const dates = (options: { avoidAnimal?: string; restOnly?: boolean }) =>
    findDays({ ...search, ...options }).found.map(({ date }) => date);
  const all = findDays(search).found;
  // Taken from the first hit instead of being written down, so that the animal is one that occurs
  // in this span.
  const animal = all[0]?.chongAnimal ?? '';

  expect(dates({ avoidAnimal: animal })).toEqual(
    all.filter(({ chong }) => !chong.endsWith(animal)).map(({ date }) => date),
  );
  const resting = dates({ restOnly: true });
  expect(resting).toEqual(all.filter(({ isRest }) => isRest).map(({ date }) => date));
  // Guards against a span in which all the days found are days of rest, where the filter would
  // have nothing to do.
  expect(resting.length).toBeLessThan(all.length);
});

// A span is cut to whole days, so 2.9 gives 2 and not 3, and is held between 1 and 366.
test.each([
  [0, 1],
  [2.9, 2],
  [500, 366],
])('a span of %f searches %i days', (days, searched) => {
  expect(findDays({ matter: 'bed', from: '2026-01-01', days }).days).toBe(searched);
});

test('an hour suits when its god is good and nothing speaks against the matter or the animal', () => {
  const hours = hoursForMatter({ date: '2026-01-02', matter: 'travel', avoidAnimal: '鼠' });
  // Looks just at hours whose god is good, so each branch listed as forbidden or clashing is ruled
  // out by that fact and not by its god.
  const branchesWith = (fact: 'suitable' | 'forbidsMatter' | 'clashesAnimal') =>
    hours.flatMap((hour) => (hour.tianShenType === '黄道' && hour[fact] ? hour.branch : []));
  expect(branchesWith('suitable')).toEqual(['丑', '申', '酉']);
  expect(branchesWith('forbidsMatter')).toEqual(['卯']);
  expect(branchesWith('clashesAnimal')).toEqual(['午']);
  // Counts over all the hours. As three good ones are suitable already, this shows that no hour
  // with a bad god is.
  expect(hours.filter(({ suitable }) => suitable)).toHaveLength(3);
});

test('an unknown matter and a broken date are refused', () => {
  expect(() => findDays({ matter: 'nap', from: '2026-01-01' })).toThrow('nap');
  // The text has the right form but names a day that doesn't exist, so matching the pattern alone
  // isn't enough.
  expect(() => findDays({ matter: 'bed', from: '2026-02-30' })).toThrow('YYYY-MM-DD');
});
