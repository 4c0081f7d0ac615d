/*
 * Checks the wording of the morning brief by joining title and body of a single day's brief into
 * one text. Events and birthdays are given briefly and normalized as real records, while
 * festivals, solar terms and almanac come from the calendar itself. The cases therefore rest on
 * real dates, and moving one changes what is expected.
 */
import { expect, test } from 'vitest';
import { addDays, dateOf, parseDate } from '@/base/dates';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { planDailyBriefs } from './dailyBriefs';

/** The events of a day, and the birthdays on it and on each day after. */
interface Given {
  /**
   * All of them fall on the day of the brief; without a start, an event lasts all day.
   */
  events?: { title: string; start?: string; end?: string }[];
  birthdays?: string[];
}

function briefOn(date: string, { events = [], birthdays = [] }: Given, lang: 'zh' | 'en') {
  // Planned from midnight, before the hour of the brief, so the first of the seven is that of
  // `date` itself.
  const [brief] = planDailyBriefs(dateOf(date), {
    events: events.map((event) => normalizeEvent({ ...event, date })),
    anniversaries: birthdays.map((name, ahead) => {
      // The place in the list is the number of days ahead: the first name has its birthday on the
      // day, the second on the next.
      const { month, day } = parseDate(addDays(date, ahead));
      const birthday = { id: name, name, kind: 'birthday', calendar: 'solar', month, day } as const;
      return normalizeAnniversary(birthday);
    }),
    lang,
  });
  return `${brief?.title} | ${brief?.body}`;
}

const FULL: Given = {
  events: [{ title: '交报告', start: '18:00' }, { title: '搬家' }],
  // The last one is too far away.
  birthdays: ['妈妈', '爸爸生日', '小满', '老周', '小李'],
};

// The Dragon Boat Festival break of 2026 begins on 19 June: 15 days after 4 June, one too many to
// be told, and 14 days after 5 June.
test.each([
  ['a make-up workday', '2026-05-09', /立夏\D*4.*调休/],
  // While a holiday runs, no other is counted down, and none more than two weeks ahead.
  ['a holiday', '2026-05-04', /青年节.*劳动节(?!.*端午节)/],
  ['the next one too far away', '2026-06-04', /^(?!.*端午节)/],
  ['the next one near', '2026-06-05', /芒种.*端午节\D*14/],
])('%s', (_, date, told) => {
  expect(briefOn(date, {}, 'zh')).toMatch(told);
});

test.each([
  ['2026-05-09', 'Workday in China'],
  ['2026-05-04', 'Labour Day break (CN)'],
  ['2026-06-18', 'Dragon Boat Festival break (CN) tomorrow'],
])('who reads English may live elsewhere: on %s it says %s', (date, told) => {
  expect(briefOn(date, {}, 'en')).toContain(told);
});

test.each([
  ['zh', '七月初七 周日 · 七夕节、立秋 |'],
  ['en', 'Sun, Aug 8 · lunar 7/7 · Qixi Festival, Start of Autumn |'],
] as const)('a day with two names has both in its title: %s', (lang, title) => {
  expect(briefOn('2027-08-08', {}, lang)).toContain(title);
});

test('an event that ends before the brief comes is not in it', () => {
  // The early shift stays because it ends after eight, the night train because an end before its
  // start means the next day. It is also the one named, as it starts before the shift though it is
  // listed last.
  const events = [
    { title: '晨跑', start: '06:00', end: '07:00' },
    { title: '早班', start: '07:30', end: '15:30' },
    { title: '起床', start: '07:00' },
    { title: '夜车', start: '07:10', end: '06:00' },
  ];
  expect(briefOn('2026-05-20', { events }, 'zh')).toContain('今日2项日程：07:10 夜车');
});

test('a day on which much happens', () => {
  // Four birthdays lie within three days; two are named and "2 more" stands for the rest. The
  // all-day event comes before the one at 18:00.
  expect(briefOn('2026-05-20', FULL, 'en')).toBe(
    "Wed, May 20 · lunar 4/4 · 15 days after Start of Summer | 2 events: all day 搬家 · Today: 妈妈's birthday, 爸爸生日 tomorrow and 2 more · Good for betrothal gifts, betrothals, weddings · Avoid building a stove, placing a bed",
  );
});

// Each row needs a tighter level than the one before: first the event title shrinks from 28 to 20
// Latin characters, then names are cut to 12 and activities go from three and two to two and one.
test.each([
  [['Mum', 'Dad'], 'the … hunting pests nets weddings business'],
  [['Grandfather', 'Dad'], 'appointment… hunting pests nets weddings business'],
  [
    ['Grandfather Bartholomew', 'Grandmother Philippa', 'Dad'],
    'appointment… Grandfather… Grandmother… hunting pests weddings',
  ],
])('what would be too long gives up details: %j', (birthdays, details) => {
  const events = [{ title: 'Dentist appointment on the other side of town', start: '09:30' }];
  const brief = briefOn('2026-06-18', { events, birthdays }, 'en');
  // Picks out the cut words and the activities left, in the order in which they appear.
  expect(brief.match(/\w+ ?…|hunting|pests|nets|weddings|business/g)?.join(' ')).toBe(details);
});
