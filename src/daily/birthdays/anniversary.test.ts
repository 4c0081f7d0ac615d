/*
 * Checks the rules for days that return every year: which records are accepted, how they are
 * completed, when they fall next and what they are called. Most tests build a record from a few
 * fields and pass it to the search for the next dates or to the checks on names. The expected
 * dates are written out, so that errors at leap days, leap months and the turn of the lunar year
 * show up.
 */
import { beforeEach, expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { type Anniversary, labelOf, namesYearlyDay, normalizeAnniversary } from './anniversary';
import { anniversaryList } from './anniversaryList';
import { withNextDates } from './nextAnniversary';

/**
 * The given fields override the sample of 4 May, and the result is normalized, so fields that
 * don't go together are already taken off.
 */
const record = (fields: Partial<Anniversary>): Anniversary =>
  normalizeAnniversary({ id: 'a', name: '妈妈', calendar: 'solar', month: 5, day: 4, ...fields });

/** The dates on which a record falls, one after the other. */
function datesFrom(from: string, count: number, fields: Partial<Anniversary>): string[] {
  const dates: string[] = [];
  while (dates.length < count) {
    // A date that falls on the starting day itself counts, so each further search begins one day
    // after the last find; otherwise the same date would come back again and again.
    const [next] = withNextDates(
      [record(fields)],
      dates.length ? addDays(dates.at(-1) ?? '', 1) : from,
    );
    dates.push(next?.next.date ?? 'never');
  }
  return dates;
}

test('birthdays on rare days come back on the right ones', () => {
  expect(datesFrom('2025-03-01', 3, { month: 2, day: 29 })).toEqual([
    '2028-02-29',
    '2032-02-29',
    '2036-02-29',
  ]);
  // New Year's Eve, whether the last month has 29 days or 30.
  expect(datesFrom('2025-01-01', 10, { calendar: 'lunar', month: 12, day: 30 })).toEqual([
    '2025-01-28',
    '2026-02-16',
    '2027-02-05',
    '2028-01-25',
    '2029-02-12',
    '2030-02-02',
    '2031-01-22',
    '2032-02-10',
    '2033-01-30',
    '2034-02-18',
  ]);
  // The sixth month came twice in 2025.
  const inLeapMonth = { calendar: 'lunar', month: 6, day: 1, leapMonth: true } as const;
  // 2024 and 2026 have no second sixth month, so the birthday falls in the ordinary one there. In
  // 2025 it waits for the second, on 25 July.
  expect(datesFrom('2024-01-01', 3, inLeapMonth)).toEqual([
    '2024-07-06',
    '2025-07-25',
    '2026-07-14',
  ]);
});

test('the soonest comes first, counted from its first year', () => {
  const records = [
    record({ id: 'a', name: '周', day: 6, startYear: 2000 }),
    record({ id: 'b', name: '李', day: 5 }),
    record({ id: 'c', name: '陈', day: 5, startYear: 1990 }),
    record({ id: 'never', month: 4, day: 31 }),
  ];
  // The record of 31 April has no next date and is missing from the result. The ordinal is the
  // difference of the years, 2025 − 1990 = 35, and null without a start year.
  expect(
    withNextDates(records, '2025-05-05').map(({ id, next, ordinal }) => [
      id,
      next.daysLeft,
      ordinal,
    ]),
  ).toEqual([
    ['c', 0, 35],
    ['b', 0, null],
    ['a', 1, 25],
  ]);
});

test('a lunar birthday is counted in lunar years, although the last months fall in the next Gregorian one', () => {
  const born = (startYear: number, month: number, day: number) =>
    record({ calendar: 'lunar', startYear, month, day });
  const next = (birthday: Anniversary, today: string) => {
    const [found] = withNextDates([birthday], today);
    return [found?.next.date, found?.ordinal];
  };
  // Born on the eve of the lunar new year, 16 February 2026.
  expect(next(born(2025, 12, 29), '2026-02-17')).toEqual(['2027-02-05', 1]);
  // Twice in 2029.
  expect(next(born(1964, 11, 19), '2029-01-01')).toEqual(['2029-01-03', 64]);
  // 3 January 2029 still belongs to the lunar year 2028, 64 years after 1964. 23 December lies in
  // the lunar year 2029, which makes it the 65th.
  expect(next(born(1964, 11, 19), '2029-01-04')).toEqual(['2029-12-23', 65]);
});

test.each([
  [{ name: "Mum's BDay" }, { kind: 'birthday' }],
  [{ name: '结婚纪念' }, { kind: 'anniversary' }],
  [
    { kind: 'anniversary', gender: 'male', hourKnown: true, birthTime: '08:00', longitude: 120 },
    { gender: null, hourKnown: false, birthTime: null, longitude: null },
  ],
  [
    { kind: 'birthday', hourKnown: true },
    { hourKnown: false, birthTime: null },
  ],
  [{ milestones: true }, { milestones: false, startYear: null }],
  [{ startYear: 19990 }, { startYear: null }],
  [{ name: '林'.repeat(121) }, { name: '林'.repeat(120) }],
] as const)('%o is stored as %o', (fields, kept) => {
  // Only the fields named in the row are compared. A missing kind is read from the name, an hour
  // counts as known only with a time, and milestones need a start year.
  expect(record(fields)).toMatchObject(kept);
});

/**
 * Already in its normalized form, so it can be expected back unchanged from the list and from the
 * store.
 */
const BIRTHDAY = record({ kind: 'birthday', startYear: 1960, day: 31 });

test('a list leaves out days that never come', () => {
  const broken = [
    { ...BIRTHDAY, month: '5' },
    { ...BIRTHDAY, day: 0 },
    { ...BIRTHDAY, month: 2, day: 30 },
    { ...BIRTHDAY, calendar: 'lunar', day: 31 },
  ];
  // The broken ones are a month given as text, a day below 1, 30 February, which even a leap year
  // lacks, and day 31 of a lunar month, which has 30 at most.
  expect(anniversaryList.restore([...broken, BIRTHDAY])).toEqual([BIRTHDAY]);
});

// Although it stands here, it runs before every test of the file.
beforeEach(() => replaceTextStore(memoryTextStore()));

test('what was saved is there again', async () => {
  expect(await anniversaryList.load()).toEqual([]);
  await anniversaryList.change(() => [BIRTHDAY]);
  expect(await anniversaryList.load()).toEqual([BIRTHDAY]);
});

test.each([
  ['婆婆忌日', true],
  ['外公祭日', true],
  ['外公忌辰', true],
  ['媽媽生日', true],
  ['结婚三十周年', true],
  ['小王结婚', false],
  ['买生日礼物', false],
])('%s names a day that people keep every year: %s', (title, isYearly) => {
  // The title has to end in the word for the day: 买生日礼物 contains 生日 but goes on after it, and 小王结婚
  // names a wedding without such an ending.
  expect(namesYearlyDay(title)).toBe(isYearly);
});

test.each([
  ['birthday', '外婆', '外婆生日'],
  ['birthday', '外婆的生辰', '外婆的生辰'],
  ['birthday', '孔子誕辰', '孔子誕辰'],
  ['birthday', '我', '我的生日'],
  ['birthday', '爸爸忌日（农历）', '爸爸忌日（农历）'],
  ['birthday', '爷爷（已过世）', '爷爷（已过世）生日'],
  ['birthday', 'BirthDay of Lin', 'BirthDay of Lin'],
  ['anniversary', '结婚', '结婚'],
] as const)('a %s named %s is labelled %s', (kind, name, label) => {
  // A remark in brackets after the word is ignored, so 爸爸忌日（农历） stays as it is. 爷爷（已过世） speaks of
  // a death but names no day, so 生日 is added.
  expect(labelOf({ kind, name })).toBe(label);
});
