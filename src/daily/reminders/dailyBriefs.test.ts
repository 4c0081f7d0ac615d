import { expect, test } from 'vitest';
import { addDays, dateOf, parseDate } from '@/base/dates';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { planDailyBriefs } from './dailyBriefs';

/** The events of a day, and the birthdays on it and on each day after. */
interface Given {
  events?: { title: string; start?: string; end?: string }[];
  birthdays?: string[];
}

function briefOn(date: string, { events = [], birthdays = [] }: Given, lang: 'zh' | 'en') {
  const [brief] = planDailyBriefs(dateOf(date), {
    events: events.map((event) => normalizeEvent({ ...event, date })),
    anniversaries: birthdays.map((name, ahead) => {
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

test.each([
  ['a make-up workday', '2026-05-09', /立夏\D*4.*调休/],
  // While a holiday runs, no other is counted down, and none more than two weeks ahead.
  ['a holiday', '2026-05-04', /青年节.*劳动节(?!.*端午节)/],
  ['the next one too far away', '2026-06-04', /^(?!.*端午节)/],
  ['the next one near', '2026-06-05', /芒种.*端午节\D*14/],
])('%s', (_, date, told) => {
  expect(briefOn(date, {}, 'zh')).toMatch(told);
});

test('an event that is over by then is not told', () => {
  const events = [
    { title: '晨跑', start: '06:00', end: '07:00' },
    { title: '早班', start: '07:30', end: '15:30' },
    { title: '起床', start: '07:00' },
    { title: '夜车', start: '07:10', end: '06:00' },
  ];
  expect(briefOn('2026-05-20', { events }, 'zh')).toContain('今日2项日程：07:10 夜车');
});

test('a day on which much happens', () => {
  expect(briefOn('2026-05-20', FULL, 'en')).toBe(
    "Wed May 20 · 四月初四 · 立夏 +15d | 2 events: all day 搬家｜Today: 妈妈's birthday, 爸爸生日 in 1d +2｜Do 纳采 订盟 嫁娶｜Avoid 作灶 安床",
  );
});

test.each([
  [['Mum', 'Dad'], 'Dentist a… 畋猎 捕捉 结网 嫁娶 开市'],
  [['Grandfather', 'Dad'], 'Dentist a… Grand… 畋猎 捕捉 嫁娶'],
  [['Grandfather', 'Grandmother', 'Dad'], 'Dentist… Gran… Gran…'],
])('what would be too long gives up details: %j', (birthdays, details) => {
  const events = [{ title: 'Dentist appointment', start: '09:30' }];
  const brief = briefOn('2026-06-18', { events, birthdays }, 'en');
  expect(brief.match(/[A-Z][a-z]+( a)?…|畋猎|捕捉|结网|嫁娶|开市/g)?.join(' ')).toBe(details);
});
