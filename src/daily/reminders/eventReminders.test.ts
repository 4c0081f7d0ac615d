/*
 * Checks planEventNotifications, mostly from one fixed evening, 8 May 2024 at 20:00. The first
 * tables look at single events: when they ring, what they say, how clock changes move them and how
 * long they still count when missed. The later tests look at the choice among many reminders: the
 * horizon, the shorter limit for series, the days of a camp and the 40 places.
 */
import { expect, test, vi } from 'vitest';
import { dateText, timeText } from '@/base/dates';
import { planEventNotifications } from './eventReminders';

const DAY = '2024-05-10';
/** The evening two days before. */
const NOW = new Date(2024, 4, 8, 20);

// Minutes count back across midnight: 600 before 09:00 is 23:00 on the 9th, and 97 before 00:10 is
// 22:33. The last column has the numbers that remain in the body without its beginning and the
// date, such as the 37 of 1 hour 37 minutes.
test.each([
  // The reminders of whole days count back from nine in the morning.
  [{ remind: 0 }, '10 09:00', /^(今天|Today) · /, []],
  [{ remind: 600 }, '09 23:00', /^(明天|Tomorrow) · /, []],
  [{ remind: 2160 }, '08 21:00', /^(后天|In 2 days) · /, []],
  [{ remind: 0, start: '09:30' }, '10 09:30', /^(现在|Starting now)/, ['09:30']],
  [
    { remind: 97, start: '00:10', end: '01:00' },
    '09 22:33',
    /^(1 小时|In 1 hour)/,
    ['37', '00:10', '01:00'],
  ],
])('%j is announced on May %s', (given, moment, beginning, numbers) => {
  const event = { id: 'a', title: '搬家', date: DAY, ...given };
  for (const lang of ['zh', 'en'] as const) {
    const [planned] = planEventNotifications([event], NOW, lang);
    expect(planned).toMatchObject({
      id: `evt:a:${DAY}`,
      eventId: 'a',
      date: DAY,
      fireAt: new Date(`2024-05-${moment.replace(' ', 'T')}`),
      title: '搬家',
    });
    const body = planned?.body ?? '';
    expect(body).toMatch(beginning);
    expect(
      body
        .replace(DAY, '')
        .replace(beginning, '')
        .match(/[\d:]+/g) ?? [],
    ).toEqual(numbers);
    expect(body).toContain(DAY);
    // Shown late, a countdown would be wrong, so this text starts with the time or the whole day.
    expect(planned?.lateBody).toMatch(/^(\d\d:\d\d|全天|All day)/);
  }
});

// A lead of an hour is real time: 60 minutes before 03:20 is 01:20, as the hour between is
// skipped. Whole days go by the clock: 1500 minutes before 03:20 is 02:20 on the day before,
// though just 24 hours pass.
test.each([
  ['2026-03-08', '09:00', 0, '2026-03-08T09:00-04:00'],
  // There is no 02:20 on that day.
  ['2026-03-08', '03:20', 60, '2026-03-08T01:20-05:00'],
  ['2026-03-08', '03:20', 1500, '2026-03-07T02:20-05:00'],
  // 01:30 comes twice.
  ['2026-11-01', '02:30', 60, '2026-11-01T01:30-05:00'],
  ['2026-11-01', '09:00', 1440, '2026-10-31T09:00-04:00'],
  // A whole day, on the evening before.
  ['2026-11-01', undefined, 840, '2026-10-31T19:00-04:00'],
])(
  'where clocks change on %s, an event at %s rings %i minutes ahead at %s',
  (date, start, remind, time) => {
    vi.stubEnv('TZ', 'America/New_York');
    const event = { id: 'a', title: '登机', date, start, remind };
    const [planned] = planEventNotifications([event], new Date('2026-03-01'), 'zh');
    expect(planned?.fireAt).toEqual(new Date(time));
  },
);

test.each([
  [{ start: '20:00', remind: 1440 }, ['09 20:00 - 10 20:00']],
  [
    { start: '20:00', remind: 60, remindMore: [1440] },
    ['09 20:00 - 10 19:00', '10 19:00 - 10 20:00'],
  ],
  [{ remind: 840, remindMore: [0] }, ['09 19:00 - 10 09:00', '10 09:00 - 11 00:00']],
])('who slept through a reminder of %j still wants it for so long: %j', (given, expected) => {
  const planned = planEventNotifications([{ title: '搬家', date: DAY, ...given }], NOW, 'zh');
  // A missing end would read as 08 20:00, the time of NOW, and fail the comparison.
  const text = (time = NOW) => `${dateText(time).slice(8)} ${timeText(time)}`;
  expect(planned.map(({ fireAt, until }) => `${text(fireAt)} - ${text(until)}`)).toEqual(expected);
});

test('only what is still to come within the horizon is planned, the earliest first', () => {
  const idsAt = (now: Date) =>
    planEventNotifications(
      [
        { id: 'late', title: '年检', date: '2025-06-13', remind: 40320 },
        { id: 'last', title: '复诊', date: '2025-06-12', remind: 0 },
        { id: 'two', title: '搬家', date: DAY, start: '10:00', remind: 1440, remindMore: [60] },
        { id: 'none', title: '看书', date: DAY },
      ],
      now,
      'zh',
    ).map(({ id }) => id);
  const last = 'evt:last:2025-06-12';
  // The horizon is measured to the day of the event, not to its reminder. The one called late
  // would ring on 16 May 2025, but its 13 June is a day too far from 8 May; seen from 9 May it
  // comes in.
  expect(idsAt(NOW)).toEqual([`evt:two:${DAY}`, `evt:two:${DAY}:60`, last]);
  // The reminder of this very moment has been given.
  expect(idsAt(new Date(2024, 4, 9, 10))).toEqual([
    `evt:two:${DAY}:60`,
    'evt:late:2025-06-13',
    last,
  ]);
});

// Sixty days from 8 May reach to 7 July. The lesson of 8 May is over, so the weekly ones run from
// 15 May to 3 July, which makes eight. The yearly one lies beyond that, but a series still gives
// its next time.
test.each([
  ['weekly', 8, '2024-07-03'],
  ['yearly', 1, '2025-05-08'],
])('a %s event is announced %i times ahead', (repeat, times, last) => {
  const event = { id: 'a', title: '钢琴课', date: '2024-05-08', start: '09:00', repeat, remind: 0 };
  const planned = planEventNotifications([event], NOW, 'zh');
  expect(planned).toHaveLength(times);
  expect(planned.at(-1)?.date).toBe(last);
});

test('four weeks ahead, a whole day doesn’t pass for today', () => {
  const passport = { title: '护照到期', date: '2024-06-07', remind: 40320 };
  const bodies = (['zh', 'en'] as const).map(
    (lang) => planEventNotifications([passport], NOW, lang)[0]?.body,
  );
  // The days count from the ring on 10 May; from NOW they would be 30.
  expect(bodies).toEqual(['28 天后 · 全天 · 2024-06-07', 'In 28 days · All day · 2024-06-07']);
});

// A reminder on the day or evening before comes once for the whole camp, ahead of the first day
// that takes place; one of an hour comes on each day. Without the 10th, the camp begins on the
// 11th and rings on the 10th.
test.each([
  ['a day', {}, 1440, ['09 09:00']],
  ['a day, as it begins later', { exDates: [DAY] }, 1440, ['10 09:00']],
  ['the evening', {}, 840, ['09 19:00']],
  ['a day', { start: '08:00' }, 1440, ['09 08:00']],
  ['an hour', { start: '08:00' }, 60, ['10 07:00', '11 07:00', '12 07:00']],
])('of a camp, %s ahead (%j, %i minutes), one hears at %j', (_, given, remind, expected) => {
  const camp = { title: '夏令营', date: DAY, repeat: 'daily', repeatUntil: '2024-05-12' };
  const planned = planEventNotifications([{ ...camp, ...given, remind }], NOW, 'zh');
  expect(planned.map(({ fireAt }) => `${dateText(fireAt).slice(8)} ${timeText(fireAt)}`)).toEqual(
    expected,
  );
});

test('daily medicines leave places for a visit to the hospital in three weeks', () => {
  const medicines = Array.from({ length: 4 }, (_, id) => ({
    ...{ id, title: '吃药', date: DAY, repeat: 'daily', start: `1${id}:00`, remind: 0 },
  }));
  const visit = { id: 'visit', title: '复诊', date: '2024-05-30', remind: 1440, remindMore: [0] };
  const planned = planEventNotifications([...medicines, visit], NOW, 'zh');
  expect(planned).toHaveLength(40);
  // By time alone, the four medicines would fill the 40 places by 19 May, and the visit would get
  // none.
  expect(planned.slice(-2).map(({ date }) => date)).toEqual([visit.date, visit.date]);
});

test('of many reminders the earliest are planned, whatever the order of the events', () => {
  const daily = { id: 'daily', title: '吃药', date: '2024-05-01', repeat: 'daily', start: '09:00' };
  const events = [
    { ...daily, remind: 0, remindMore: [1440, 2880] },
    { id: 'soon', title: '搬家', date: DAY, start: '08:00', remind: 0 },
  ];
  const planned = planEventNotifications(events, NOW, 'zh');
  expect(planned).toHaveLength(40);
  expect(planned.slice(0, 5).map(({ id }) => id)).toEqual([
    'evt:daily:2024-05-09',
    'evt:daily:2024-05-10:1440',
    'evt:daily:2024-05-11:2880',
    'evt:soon:2024-05-10',
    'evt:daily:2024-05-10',
  ]);
  // Thirteen mornings from 9 to 21 May with three reminders each make 39, and the move is the
  // fortieth.
  expect(planned.at(-1)?.fireAt).toEqual(new Date(2024, 4, 21, 9));
  expect(planEventNotifications(events, NOW, 'zh', { most: 5 })).toEqual(planned.slice(0, 5));
});
