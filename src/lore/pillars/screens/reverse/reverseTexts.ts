/*
 * Holds the wording of the reverse search in Chinese and English, under the same keys. The
 * functions put in values that the screen and its cards have already formatted or chosen. The 4
 * minutes a degree in `note` come from 24 hours for 360°: Urumqi, at about 87.6°E, is 32.4° west
 * of 120°E, which makes about 130 minutes.
 */
import { soundOf } from '@/daily/calendar/englishNames';
import type { Stem } from '@/daily/calendar/ganZhi';

export const TEXTS = {
  zh: {
    intro: '知道八字、不知道生日时用：选好年月日时四柱，查出是哪一天、几点到几点出生。',
    year: '年柱',
    month: '月柱',
    day: '日柱',
    hour: '时柱',
    hourUnknown: '不知道',
    // The stem of the year fixes that of the first month, 寅, and the others follow in order: a
    // year of 甲 begins with 丙寅.
    monthHint: (stem: Stem) => `${stem}年的月柱只有这 12 个（五虎遁）`,
    // Likewise from the day to its hours: a day of 甲 begins with 甲子.
    hourHint: (stem: Stem) => `${stem}日的时柱只有这 12 个（五鼠遁）`,
    pickYearFirst: '先选年柱',
    pickDayFirst: '先选日柱',
    go: '反推',
    range: (from: number, to: number) => `在 ${from}—${to} 年之间查找`,
    none: '这个范围里没有对得上的日子。八字每 60 年才可能重复一次，而且月柱、日柱要同时对上，不是每个组合都存在。',
    // Used only for one result or more; `none` takes the place of a zero.
    count: (count: number) => `找到 ${count} 个`,
    bySun: (times: string) => `真太阳时 ${times}`,
    crossDay: '（前一晚 23 点起的子时，日柱已算这一天）',
    // The time passed in already includes the hour of summer time, so the addition only explains
    // it.
    clock: (time: string, dst: boolean) =>
      `北京时间约 ${time}${dst ? '（当年夏令时，已加 1 小时）' : ''}`,
    open: '用这个时间排盘 ›',
    meridian: '东经 120°',
    note: '上面是真太阳时，北京时间按东经 120° 换算。出生地每往西 1 度，北京时间加 4 分钟；往东 1 度，减 4 分钟。在排盘页换了出生地，时间也要跟着改：换成乌鲁木齐，就加 2 小时 10 分。日柱在晚上 23 点换日（晚子时算第二天），与本 App 排盘一致。',
  },
  en: {
    intro:
      'Do you know the four pillars of a birth, but not its date? Pick them to find the day and the hours.',
    year: 'Year',
    month: 'Month',
    day: 'Day',
    hour: 'Hour',
    hourUnknown: 'Unknown',
    monthHint: (stem: Stem) =>
      `A year of ${stem} (${soundOf(stem)}) has only these 12 month pillars`,
    hourHint: (stem: Stem) => `A day of ${stem} (${soundOf(stem)}) has only these 12 hour pillars`,
    pickYearFirst: 'Pick the year pillar first',
    pickDayFirst: 'Pick the day pillar first',
    go: 'Find dates',
    range: (from: number, to: number) => `Searching ${from}–${to}`,
    none: 'No date in this range matches. Not every combination exists.',
    count: (count: number) => `${count} found`,
    bySun: (times: string) => `True solar time ${times}`,
    crossDay: ' (from 23:00 of the evening before)',
    clock: (time: string, dst: boolean) =>
      `About ${time} by the clock in Beijing${dst ? ' (summer time that year)' : ''}`,
    open: 'See the chart of this time ›',
    meridian: '120°E',
    note: 'These are true solar times; the clock times are for births at 120°E. Further west, add 4 minutes for each degree; further east, take 4 off. So if you change the birthplace in the chart, change the time, too: for Urumqi, make it 2 hours and 10 minutes later. The day pillar changes at 23:00, as in the charts.',
  },
};
