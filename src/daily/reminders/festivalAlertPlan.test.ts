/*
 * Checks which days planFestivalAlerts tells of, when, and in what words. The brief counts as
 * switched on throughout, which matters for the morning alerts alone. The table compares the first
 * two alerts of a plan; the last test follows one day with many names from itemsOn to the finished
 * texts.
 */
import { expect, test } from 'vitest';
import { dateText, timeText } from '@/base/dates';
import { type FestivalAlerts, normalizeAlerts } from '@/core/festivalAlerts';
import { itemsOn, planFestivalAlerts } from './festivalAlertPlan';

const alertsFrom = (now: string, given: Partial<FestivalAlerts>, lang: 'zh' | 'en' = 'zh') =>
  planFestivalAlerts(new Date(now), normalizeAlerts({ on: true, ...given }), {
    lang,
    briefOn: true,
  });

// The third case leaves festivals out but still tells of the workday, which is on by default. In
// the morning case the solar term 谷雨, which falls between the two alerts, is missing although
// jieqi is on: the brief tells it.
test.each<[string, string, Partial<FestivalAlerts>, string[]]>([
  [
    'of the solar terms, 清明 is a festival',
    '2026-04-03T20:00',
    {},
    ['04-04 20:00 清明', '04-18 20:00 上巳节'],
  ],
  [
    'with solar terms it is told once',
    '2026-04-03T20:00',
    { jieqi: true },
    ['04-04 20:00 清明', '04-18 20:00 上巳节'],
  ],
  [
    'what others brought',
    '2026-05-07T12:00',
    { festivals: false, international: true },
    ['05-08 20:00 调休上班', '05-09 20:00 母亲节'],
  ],
  // The first of May is told by the brief of that morning.
  [
    'in the morning only what the brief leaves out',
    '2026-04-17T07:00',
    { timing: 'morning', jieqi: true, zhai: 'shuowang' },
    ['04-17 08:00 初一', '05-01 08:00 十五'],
  ],
  ['none at all', '2026-04-17T07:00', { on: false, zhai: 'shuowang' }, []],
])('%s', (_, now, given, expected) => {
  const told = alertsFrom(now, given).map(
    ({ fireAt, names }) => `${dateText(fireAt).slice(5)} ${timeText(fireAt)} ${names}`,
  );
  expect(told.slice(0, 2)).toEqual(expected);
});

test('a day with many names is told in one alert', () => {
  const everything = { buddhist: true, taoist: true, zhai: 'ten' } as const;
  const eve = '2026-02-16T12:00';
  expect(itemsOn('2026-02-17', normalizeAlerts(everything))).toEqual({
    workday: null,
    festivals: ['春节'],
    jieqi: null,
    buddhist: ['弥勒菩萨圣诞'],
    taoist: ['天腊之辰'],
    zhai: '十斋日',
  });
  // A day of fasting comes up ten times a lunar month, so within the horizon the limit of twelve
  // alerts is what ends the plan.
  expect(alertsFrom(eve, everything)).toHaveLength(12);
  expect(alertsFrom(eve, everything)[0]).toEqual({
    id: 'festival:2026-02-17',
    kind: 'festival',
    date: '2026-02-17',
    fireAt: new Date('2026-02-16T20:00'),
    countsAllDay: true,
    names: ['春节', '弥勒菩萨圣诞', '天腊之辰', '十斋日'],
    title: '明天：春节、弥勒菩萨圣诞等',
    body: '2026-02-17 周二 · 农历正月初一 · 春节、弥勒菩萨圣诞、天腊之辰、十斋日',
  });
  // Two names fit the title, so no sign for more follows. With shuowang the day goes by its number
  // in the lunar month; with ten it is just a fast day.
  expect(alertsFrom(eve, { zhai: 'shuowang' }, 'en')[0]).toMatchObject({
    title: 'Tomorrow: Spring Festival, day 1 of the lunar month',
    body: '2026-02-17 Tue · lunar month 1, day 1 · Spring Festival, day 1 of the lunar month',
  });
  expect(alertsFrom(eve, { zhai: 'ten' }, 'en')[0]?.title).toBe(
    'Tomorrow: Spring Festival, fast day',
  );
  expect(alertsFrom(eve, { festivals: false, buddhist: true, taoist: true }, 'en')[0]?.title).toBe(
    'Tomorrow: Buddhist feast 弥勒菩萨圣诞, Taoist feast 天腊之辰',
  );
});
