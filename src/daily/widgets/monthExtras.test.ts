/*
 * Checks which of the user's own days a month widget is told of, how many lines each day gets and
 * how long these are.
 */
import { expect, test } from 'vitest';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { buildWidgetExtras } from './monthExtras';

/**
 * Works for up to nine events, which start at 01:00, 02:00 and so on.
 */
const eventsOn = (date: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    normalizeEvent({ id: `${date}${index}`, title: '开会', date, start: `0${index + 1}:00` }),
  );

test('a day has the first of its events and birthdays, in lines that fit', () => {
  // Has 18 characters and is cut to 15 and an ellipsis. With the five meetings it makes six
  // events, of which four are kept.
  const trip = normalizeEvent({
    title: '带爸妈去杭州看桂花，住在湖边的小旅馆',
    date: '2025-10-06',
  });
  // The 15th of the eighth lunar month falls on 6 October in 2025.
  const mother = { id: 'ma', name: '妈妈', calendar: 'lunar', month: 8, day: 15 } as const;
  expect(
    buildWidgetExtras(
      '2025-10-02',
      [trip, ...eventsOn('2025-10-06', 5)],
      [normalizeAnniversary({ ...mother, kind: 'birthday' })],
      14,
      { weekStart: 1 },
    ),
  ).toEqual({
    version: 1,
    builtFor: '2025-10-02',
    days: {
      '2025-10-06': {
        e: ['带爸妈去杭州看桂花，住在湖边的…', '01:00 开会', '02:00 开会', '03:00 开会'],
        b: ['妈妈生日'],
      },
    },
    ws: 1,
  });
});

// Today counts as the first of the 14 days: from 25 September they reach 8 October, while from 2
// September they would end on the 15th, so the end of the month wins.
test.each([
  ['2025-09-25', ['2025-09-01', '2025-10-08']],
  ['2025-09-02', ['2025-09-01', '2025-09-30']],
])('on %s it tells of the whole month, and of two weeks at least', (today, [first, last]) => {
  const days = ['2025-08-31', '2025-09-01', '2025-09-30', '2025-10-01', '2025-10-08', '2025-10-09'];
  const known = Object.keys(
    buildWidgetExtras(
      today,
      days.flatMap((date) => eventsOn(date, 1)),
    ).days,
  );
  expect([known[0], known.at(-1)]).toEqual([first, last]);
});
