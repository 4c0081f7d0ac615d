/*
 * Checks how the encyclopedia gets from whatever people call a festival to its entry, and from
 * there to its next date and its text. Most cases pair an input with a known result; one test
 * sends every entry from name to date and back.
 */
import { expect, test } from 'vitest';
import {
  festivalInfo,
  festivalNames,
  festivalsOnDate,
  nextOccurrence,
  resolveName,
} from './festivals';

test.each([
  ['中秋', '中秋节'],
  [' 中 秋\u3000节 ', '中秋节'],
  ['清明节', '清明'],
  ['春', '春节'],
  ['除夕节', '除夕'],
  ['祭灶日', '小年'],
  ['国庆节、中秋节', null],
  ['愚人节', null],
  ['中秋節', null],
  [' ', null],
  [5, null],
])('%j means %s', (value, name) => {
  expect(resolveName(value)).toBe(name);
});

// The starting day itself counts. "2026-1-5" works because the date is rewritten with leading
// zeros before it is compared as text. The last row gives null despite its broken date, since an
// unknown name returns before the date is parsed.
test.each([
  ['母亲节', '2026-05-10', '2026-05-10'],
  ['母亲节', '2026-05-11', '2027-05-09'],
  ['父亲节', '2025-06-16', '2026-06-21'],
  ['感恩节', '2026-01-01', '2026-11-26'],
  ['国庆', '2026-1-5', '2026-10-01'],
  ['寒食节', '2025-01-01', '2025-04-03'],
  ['小寒', '2025-01-01', '2025-01-05'],
  // In a lunar year with a second second month, the first one counts.
  ['龙抬头', '2023-01-01', '2023-02-21'],
  // The last festivals of a lunar year fall in the next Gregorian one.
  ['腊八', '2025-01-01', '2025-01-07'],
  ['小年', '2025-01-01', '2025-01-22'],
  ['除夕', '2025-01-01', '2025-01-28'],
  ['除夕', '2025-01-29', '2026-02-16'],
  // The last month has a 30th day.
  ['除夕', '2030-01-01', '2030-02-02'],
  ['中秋', '2025-10-07', '2026-09-25'],
  ['愚人节', '2026/01/05', null],
])('the next %s from %s on is %s', (name, from, date) => {
  expect(nextOccurrence(name, from)).toBe(date);
});

test('a broken date is refused', () => {
  expect(() => nextOccurrence('春节', '2026/01/05')).toThrow(
    'invalid date: 2026/01/05 (expected YYYY-MM-DD)',
  );
});

test.each([
  ['2025-10-06', ['中秋节']],
  ['2025-01-01', ['元旦']],
  ['2025-04-04', ['清明']],
  ['2025-04-01', []],
  // The kitchen god leaves once, on the 23rd of the last month.
  ['2025-01-22', ['小年']],
  ['2025-01-23', []],
])('%s is %j', (date, names) => {
  expect(festivalsOnDate(date)).toEqual(names);
});

test('the encyclopedia lists its entries by kind, terms that are festivals among both', () => {
  const terms = festivalNames({ kind: 'solarTerm' });
  expect([terms.length, terms[0], terms.at(-1)]).toEqual([24, '立春', '大寒']);
  // 清明 and 冬至 are solar terms marked as traditional too. They follow 除夕 because the list keeps the
  // order of the whole table, where the terms come after the traditional festivals.
  expect(festivalNames({ kind: 'traditional' }).slice(-3)).toEqual(['除夕', '清明', '冬至']);
  expect(festivalNames()).toHaveLength(56);
});

test('each festival stands on its day: a new one also needs its name in dayInfo.ts', () => {
  // The date comes from the entry's rule and the way back from dayInfo, so the two have to agree
  // on the day and the name.
  const onItsDay = (name: string) =>
    festivalsOnDate(nextOccurrence(name, '2026-01-01') ?? '').includes(name);
  expect(festivalNames().filter((name) => !onItsDay(name))).toEqual([]);
});

test('a solar term tells its longitude and pentads', () => {
  expect(festivalInfo('打春')).toMatchObject({
    name: '立春',
    when: '公历约 2 月 4 日前后（太阳到达黄经 315°）',
    solarLongitude: 315,
    phenology: ['东风解冻', '蛰虫始振', '鱼陟负冰'],
  });
  // The terms are 15° apart, counted from 315° at 立春. 春分 is three places on: 315 + 45 = 360, which
  // wraps round to 0.
  expect(festivalInfo('春分')?.solarLongitude).toBe(0);
});

test('an entry is given as a copy', () => {
  const entry = festivalInfo('端阳');
  // Shortens the caller's own array only; the next lookup still has to find every alias.
  entry?.aliases.pop();
  expect(festivalInfo('端午节')?.aliases).toContain('天中节');
  expect(entry).not.toHaveProperty('rule');
});
