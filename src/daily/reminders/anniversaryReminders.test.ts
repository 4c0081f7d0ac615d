/*
 * Checks which notifications the birthdays and anniversaries lead to, by planning from a fixed
 * local time. Most cases boil a plan down to short texts of time, count and lunar terms, so that a
 * table can hold them; the others look at titles and bodies. The clock is a parameter of the
 * planners, which is why no timers have to be faked.
 */
import { expect, test } from 'vitest';
import { dateText, timeText } from '@/base/dates';
import { type Anniversary, normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { planMilestoneReminders, planReminders } from './anniversaryReminders';
import type { PlannedNotification } from './plannedNotification';

/**
 * A birthday on 4 May with reminders on. What a case gives is spread last and so wins, even over
 * `remind`.
 */
const record = (given: Partial<Anniversary>) =>
  normalizeAnniversary({
    ...{ id: 'a', name: '妈妈', kind: 'birthday', calendar: 'solar', month: 5, day: 4 },
    ...{ remind: true, ...given },
  });

/**
 * Date and hour together, so that a reminder on the right day at the wrong hour fails too.
 */
const timeOf = ({ fireAt }: PlannedNotification) => `${dateText(fireAt)} ${timeText(fireAt)}`;

/** The time of each, which birthday it counts, and the terms of the lunar calendar. */
const listed = (plan: PlannedNotification[]) =>
  plan.map((each) =>
    [timeOf(each), ...(each.body.replace(each.date, '').match(/\d+|腊月廿九|本命年/g) ?? [])].join(
      ' ',
    ),
  );

// In the animal year cases the lunar year of the birth decides, not `startYear`. A birth on 10
// January 1990 still belongs to 1989, and 10 January 2026 to 2025: 36 years apart, a multiple of
// 12. A birth on 5 February 1990 belongs to 1990 already, which leaves 35 and no mention.
test.each<[string, Partial<Anniversary>, string, string[]]>([
  [
    'before nine it is announced today',
    { remindDaysBefore: 3, startYear: 1970 },
    '2026-05-04T08:59',
    ['2026-05-04 09:00 56'],
  ],
  [
    'from nine on next year is what counts',
    { remindDaysBefore: 3 },
    '2026-05-04T09:00',
    ['2027-05-01 09:00', '2027-05-04 09:00'],
  ],
  // Horses were born in 1990, from 27 January on; the year of the horse 2026 begins on 17 February.
  [
    'not yet the own animal year',
    { month: 2, day: 5, startYear: 1990 },
    '2026-01-01T12:00',
    ['2026-02-05 09:00 36'],
  ],
  [
    'the own animal year of somebody born before the lunar new year',
    { month: 1, day: 10, startYear: 1990 },
    '2026-01-01T12:00',
    ['2026-01-10 09:00 36 本命年'],
  ],
  [
    'the same in February',
    { month: 2, day: 5, startYear: 1978 },
    '2026-01-01T12:00',
    ['2026-02-05 09:00 48 本命年'],
  ],
  [
    'still the own animal year, on the last day of a short month',
    { calendar: 'lunar', month: 12, day: 30, startYear: 1990 },
    '2027-01-01T12:00',
    ['2027-02-05 09:00 36 腊月廿九 本命年'],
  ],
  [
    'a first day that never was',
    { month: 2, day: 29, startYear: 2023 },
    '2027-06-01T12:00',
    ['2028-02-29 09:00 5'],
  ],
  ['too far away', { month: 2, day: 29 }, '2026-05-01T12:00', []],
  ['no reminder wanted', { remind: false, remindDaysBefore: 3 }, '2026-05-01T12:00', []],
])('%s', (_, given, now, expected) => {
  // The whole list is compared, so a reminder too many fails as well. In the first case the one
  // for 1 May is past by 4 May and must be gone.
  expect(listed(planReminders([record(given)], new Date(now), 'zh'))).toEqual(expected);
});

test('a notification says what is celebrated, and when', () => {
  // Day 5 of lunar month 5 falls on 19 June in 2026, so the reminder one day ahead comes on the
  // 18th and holds until midnight.
  const wedding = record({
    ...{
      name: 'Wedding',
      kind: 'anniversary',
      calendar: 'lunar',
      month: 5,
      day: 5,
      startYear: 2014,
    },
    ...{ remindDaysBefore: 1 },
  });
  const body = 'Wedding: 12 years · 2026-06-19 (lunar month 5, day 5)';
  // Only the fields named here are compared, but the number of notifications must match: the one
  // ahead first, then the one of the day.
  expect(planReminders([wedding], new Date('2026-06-01T12:00'), 'en')).toMatchObject([
    {
      title: 'Wedding tomorrow',
      lateTitle: 'Wedding · Fri, Jun 19',
      until: new Date('2026-06-19T00:00'),
      body,
    },
    { title: 'Today: Wedding', body },
  ]);
});

// All are counted from 2004 to 2026, hence 22. A name that already says what day it is keeps its
// own word, and one that speaks of a death isn't counted as a birthday.
test.each([
  ['birthday', '我', '我的第 22 个生日'],
  ['birthday', '妈妈的农历生日', '妈妈的第 22 个农历生日'],
  ['birthday', '媽媽的農曆生日', '媽媽的第 22 个農曆生日'],
  ['birthday', '孔子誕辰', '孔子的第 22 个誕辰'],
  ['birthday', '生日', '第 22 个生日'],
  ['birthday', '爷爷忌日', '爷爷忌日'],
  ['birthday', '爷爷去世纪念日', '爷爷去世纪念日'],
  ['birthday', '爷爷（已过世）', '爷爷（已过世）的第 22 个生日'],
  ['anniversary', '爷爷忌日', '爷爷的第 22 个忌日'],
  ['anniversary', '领证', '领证 22 周年'],
  ['anniversary', '结婚二十周年纪念日', '结婚 22 周年'],
  ['anniversary', '纪念日', '22 周年'],
] as const)('the %s called %s is "%s"', (kind, name, counted) => {
  // The first will do, because all reminders of one anniversary share the same body.
  const [planned] = planReminders(
    [record({ kind, name, startYear: 2004 })],
    new Date('2026-05-01T12:00'),
    'zh',
  );
  expect(planned?.body).toBe(`${counted} · 2026-05-04`);
});

test('the days that people celebrate are counted from the first one', () => {
  const child = record({ name: '小满', month: 5, day: 21, startYear: 2026, milestones: true });
  // The lunar year 2026 has no leap month, so this record has no first day to count from and must
  // add nothing to the plan.
  const never = record({ ...child, calendar: 'lunar', leapMonth: true });
  const planAt = (now: string) =>
    planMilestoneReminders([child, never], new Date(now), 'zh').map(
      (each) => `${timeOf(each)} ${each.title.match(/\d+/)}`,
    );
  // The first day is day 1, so day 200 comes 199 days after 21 May 2026.
  const others = [
    '2026-12-06 09:00 200',
    '2027-03-16 09:00 300',
    // As far ahead as is looked.
    '2027-10-02 09:00 500',
  ];
  expect(planAt('2026-08-28T08:59')).toEqual(['2026-08-28 09:00 100', ...others]);
  // At nine sharp the reminder of that morning is no longer ahead and drops out.
  expect(planAt('2026-08-28T09:00')).toEqual(others);
});
