import { expect, test } from 'vitest';
import { addDays, dateOf, parseDate } from '@/base/dates';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { planDailyBriefs } from './dailyBriefs';

/** The events of a day, and the birthdays on it and on each day after. */
interface Given {
  events?: { title: string; start?: string }[];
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

test.each<[string, Given, string]>([
  [
    '2026-05-20',
    FULL,
    '四月初四 周三 · 立夏后第15天 | 今日2项日程：全天 搬家｜今天是妈妈生日，1天后爸爸生日等4个｜宜 纳采 订盟 嫁娶｜忌 作灶 安床',
  ],
  ['2026-05-09', {}, '三月廿三 周六 · 立夏后第4天 | 今天调休上班｜宜 进人口 会亲友｜忌 塞穴 上梁'],
  // While a holiday runs, no other is counted down, and none more than two weeks ahead.
  ['2026-05-04', {}, '三月十八 周一 · 青年节 | 劳动节假期中｜宜 纳采 嫁娶 出行｜忌 祈福 动土'],
  ['2026-06-04', {}, '四月十九 周四 · 小满后第14天 | 宜 祭祀 祈福 斋醮｜忌 动土 破土'],
  ['2026-06-05', {}, '四月二十 周五 · 芒种 | 距端午节放假还有14天｜宜 嫁娶 祭祀 开光'],
])('on %s, with %j', (date, given, brief) => {
  expect(briefOn(date, given, 'zh')).toBe(brief);
});

test('in English', () => {
  expect(briefOn('2026-05-20', FULL, 'en')).toBe(
    "Wed May 20 · 四月初四 · 立夏 +15d | 2 events: all day 搬家｜Today: 妈妈's birthday, 爸爸生日 in 1d +2｜Do 纳采 订盟 嫁娶｜Avoid 作灶 安床",
  );
});

test.each([
  [
    ['Mum', 'Dad'],
    "09:30 Dentist a…｜Today: Mum's birthday, Dad's birthday in 1d｜端午节 break in 1d｜Do 畋猎 捕捉 结网｜Avoid 嫁娶 开市",
  ],
  [
    ['Grandfather', 'Dad'],
    "09:30 Dentist a…｜Today: Grand…'s birthday, Dad's birthday in 1d｜端午节 break in 1d｜Do 畋猎 捕捉｜Avoid 嫁娶",
  ],
  [
    ['Grandfather', 'Grandmother', 'Dad'],
    "09:30 Dentist…｜Today: Gran…'s birthday, Gran…'s birthday in 1d +1｜端午节 break in 1d",
  ],
])('what would be too long gives up details: %j', (birthdays, body) => {
  const events = [{ title: 'Dentist appointment', start: '09:30' }];
  expect(briefOn('2026-06-18', { events, birthdays }, 'en')).toBe(
    `Thu Jun 18 · 五月初四 · 芒种 +13d | 1 event: ${body}`,
  );
});
