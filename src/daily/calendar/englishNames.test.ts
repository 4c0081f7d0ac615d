/*
 * Walks through every day of 2026 and checks that the names its sources give lead to one usual
 * name in each language, then checks the English wording of the almanac's activities.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { dayInfo } from './dayInfo';
import { activitiesIn, nameIn } from './englishNames';
import { festivalsOnDate, resolveName } from './festivals/festivals';

test('a day has one name, whether a calendar, a holiday or the encyclopedia tells it', () => {
  const names = new Set<string>();
  // Dates written as YYYY-MM-DD sort as text in calendar order, so the plain comparison ends the
  // loop after 2026-12-31.
  for (let date = '2026-01-01'; date < '2027-01-01'; date = addDays(date, 1)) {
    const { festivals, jieQi, dayOff } = dayInfo(date);
    for (const name of [...festivals, jieQi, dayOff?.name, ...festivalsOnDate(date)]) {
      if (name) names.add(name);
    }
  }
  // 清明节 differs from its usual name, 清明, so its presence proves that the loop below meets at least
  // one name that has to be changed.
  expect(names).toContain('清明节');
  for (const name of names) {
    const usual = resolveName(name) ?? name;
    expect([nameIn('zh', name), nameIn('en', name)]).toEqual([usual, nameIn('en', usual)]);
  }
  expect(nameIn('zh', '清明节、祭灶日')).toBe('清明、小年');
});

test.each([
  [
    ['祭祀', '馀事勿取'],
    ['offerings', 'nothing else'],
  ],
  [['馀事勿取'], ['nothing']],
])('what a day is good for, %o, is %o in English', (activities, names) => {
  expect(activitiesIn('en', activities)).toEqual(names);
});
