/*
 * Holds the wording of the date calculator in Chinese and English under the same keys, so the
 * screen can use either without a case for the language. Entries that depend on numbers are
 * functions, since word order and plurals differ. Both languages send a span of years, months and
 * days through parts, which decides what is written and leaves the wording to a callback.
 */
import { counted } from '@/base/language/counted';
import type { DateSpan } from '@/daily/calendar/dateCalculator';

type Ymd = DateSpan['ymd'];
/**
 * Without null, as the screen checks for missing figures before it asks for this wording.
 */
type Statutory = NonNullable<DateSpan['statutory']>;

export const TEXTS = {
  zh: {
    question: '想算什么',
    between: '相隔多久',
    shift: '日期加减',
    from: '起始日期',
    to: '结束日期',
    swap: '对调',
    apart: (days: number) => `相隔 ${days} 天`,
    inclusive: (days: number) => `含首尾共 ${days} 天`,
    backwards: '结束日期早于起始日期',
    weeksLabel: '折成周',
    // A remainder of 0 is falsy and picks the wording for whole weeks: 14 and 2 read 14 周零 2 天, 14
    // and 0 read 14 周整.
    weeks: (weeks: number, days: number) => (days ? `${weeks} 周零 ${days} 天` : `${weeks} 周整`),
    ymdLabel: '折成年月日',
    ymd: (span: Ymd) => parts(span, ['年', '个月', '天'], (count, unit) => `${count} ${unit}`),
    weekdaysLabel: '工作日 / 周末',
    weekdays: (weekdays: number, weekend: number) => `${weekdays} 天 / ${weekend} 天`,
    statutoryLabel: '按法定节假日',
    statutory: ({ workdays, offdays }: Statutory) => `上班 ${workdays} 天 · 休息 ${offdays} 天`,
    notAnnounced: '还没有收录放假安排',
    betweenNote:
      '相隔天数按日界算，与当天几点无关。年月日的拆分按日历逐级进位：1 月 31 日到 3 月 1 日是「1 个月 1 天」。',
    statutoryNote:
      '「按法定节假日」把调休上班的周末算作上班、把法定假日剔出工作日，依据国务院办公厅通知。',
    base: '起算日期',
    amount: '加减',
    units: { years: '年', months: '月', weeks: '周', days: '天' },
    tomorrow: '明天',
    in100Days: '100 天后',
    inAYear: '一年后',
    reset: '重置',
    result: '结果',
    fromBase: '距起算日',
    // The sign picks the word and is then dropped: -3 reads 3 天前, and 0 has a wording of its own.
    daysFromBase: (days: number) => {
      if (days === 0) return '当天';
      return days > 0 ? `${days} 天后` : `${-days} 天前`;
    },
    jieQi: '节气',
    festival: '节日',
    clamped: '该月没有这一天，已收到当月最后一天。',
    shiftNote: '先加年月、再加周天。月份加减遇到不存在的日子收到当月最后一天。',
  },
  en: {
    question: 'What to work out',
    between: 'Between dates',
    shift: 'Add or subtract',
    from: 'From',
    to: 'To',
    swap: 'Swap',
    apart: (days: number) => `${counted(days, 'day')} apart`,
    inclusive: (days: number) => `${counted(days, 'day')} counting both ends`,
    backwards: 'The end date is before the start date',
    weeksLabel: 'In weeks',
    weeks: (weeks: number, days: number) =>
      `${counted(weeks, 'week')} ${days ? counted(days, 'day') : 'exactly'}`,
    ymdLabel: 'In years, months, days',
    // A no-break space holds a number and its unit together on one line, while the plain spaces
    // that parts puts between the pieces may still break.
    ymd: (span: Ymd) =>
      parts(span, ['year', 'month', 'day'], (count, unit) =>
        counted(count, unit).replace(' ', '\u00a0'),
      ),
    weekdaysLabel: 'Weekdays / weekend',
    weekdays: (weekdays: number, weekend: number) => `${weekdays} / ${weekend}`,
    statutoryLabel: 'With China’s public holidays',
    statutory: ({ workdays, offdays }: Statutory) => `${workdays} working · ${offdays} off`,
    notAnnounced: 'Not in this version yet',
    betweenNote:
      'Days are counted by the calendar, whatever the hour. From 31 January to 1 March it is 1 month and 1 day.',
    statutoryNote:
      'With China’s public holidays, the weekend days on which China works count as working days, as its State Council has announced.',
    base: 'Start from',
    amount: 'Shift by',
    units: { years: 'yr', months: 'mo', weeks: 'wk', days: 'd' },
    tomorrow: 'Tomorrow',
    in100Days: 'In 100 days',
    inAYear: 'In a year',
    reset: 'Reset',
    result: 'Result',
    fromBase: 'From the start date',
    daysFromBase: (days: number) => {
      if (days === 0) return 'Same day';
      return days > 0 ? `${counted(days, 'day')} later` : `${counted(-days, 'day')} before`;
    },
    jieQi: 'Solar term',
    festival: 'Festival',
    clamped: 'That month has no such day, so this is its last one.',
    shiftNote:
      'Years and months are added first, then weeks and days. Where the month has no such day, its last day counts.',
  },
};

/** Only the parts that count; a span of nothing is "0 days". */
function parts(
  { years, months, days }: Ymd,
  [year, month, day]: [string, string, string],
  write: (count: number, unit: string) => string,
): string {
  // A zero count short-circuits to 0 and filter removes it, so 1 year, 0 months and 5 days leave
  // just the year here.
  const written = [years && write(years, year), months && write(months, month)].filter(Boolean);
  // Days are written when they aren't zero or when nothing else was. So 1 year exactly ends
  // without days, while three zeros still give a text instead of an empty value.
  return [...written, ...(days || written.length === 0 ? [write(days, day)] : [])].join(' ');
}
