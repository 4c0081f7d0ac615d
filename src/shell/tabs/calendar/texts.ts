/*
 * Holds the Chinese and English wording of the calendar's views, with functions where a text
 * depends on a date, a count or a day's facts. Both languages offer the same keys, so a view can
 * use either without knowing which it has. The spoken name of a day cell is built in two steps:
 * each language prepares the date and the day's name, then a shared helper adds the remaining
 * facts in a fixed order.
 */
import { type DateText, parseDate } from '@/base/dates';
import { SHORT_MONTHS } from '@/base/language/months';
import { monthDay, shortDate } from '@/base/language/shortDate';
import { shortWeekday } from '@/base/language/weekday';
import type { DayInfo } from '@/daily/calendar/dayInfo';
import { lunarDateIn, nameIn } from '@/daily/calendar/englishNames';
import type { DayCellFacts } from './dayCells';

/** What the views and the bar above them say. */
export const TEXTS = {
  zh: {
    jump: (title: string) => `${title}，选择年月跳转`,
    today: '今天',
    views: { day: '日', week: '周', month: '月', year: '年' },
    dayTitle: ({ month, day, weekday }: DayInfo) =>
      `${month} 月 ${day} 日 ${shortWeekday('zh', weekday)}`,
    // The one ordinary space comes after the hyphen, so a title too long for its line breaks
    // between the two dates and not inside one.
    weekTitle: (from: DateText, to: DateText) => `${shortZh(from)}\u00a0- ${shortZh(to)}`,
    weekNumber: (week: number) => `第 ${week} 周`,
    weekNumberHead: '周',
    yearTitle: (year: number) => `${year} 年`,
    monthName: (month: number) => `${month} 月`,
    legend: '红字 节气 · 绿字 法定放假 · 橙字 调休上班 · 圆点 农历初一',
    notAnnounced: (year: number) => `这一版岚书还没有收录 ${year} 年的放假安排，本页不标休／班。`,
    summary: '本周',
    terms: '节气',
    festivals: '节日',
    daysOff: '放假',
    workdays: '调休上班',
    days: (count: number) => `${count} 天`,
    none: '无',
    dayName: (day: DayCellFacts) => {
      const { month, day: dayOfMonth } = parseDate(day.date);
      return spoken(day, `${month}月${dayOfMonth}日`, SPOKEN.zh).join('，');
    },
  },
  en: {
    jump: (title: string) => `${title}, jump to date`,
    today: 'Today',
    views: { day: 'Day', week: 'Week', month: 'Month', year: 'Year' },
    dayTitle: ({ date }: DayInfo) => shortDate('en', date),
    weekTitle: (from: DateText, to: DateText) => `${monthDay('en', from)} – ${monthDay('en', to)}`,
    weekNumber: (week: number) => `Week ${week}`,
    weekNumberHead: 'Wk',
    yearTitle: (year: number) => `${year}`,
    // Months count from 1 and the array from 0: month 10 reads index 9. A number outside the array
    // gives an empty text.
    monthName: (month: number) => SHORT_MONTHS[month - 1] ?? '',
    legend:
      'Red: solar term · Green: day off in China · Orange: workday in China · Dot: lunar month start',
    notAnnounced: (year: number) =>
      `This version of Lanshu doesn’t have China’s holidays of ${year} yet, so none are marked.`,
    summary: 'This week',
    terms: 'Solar term',
    festivals: 'Festival',
    daysOff: 'Days off in China',
    workdays: 'Weekend workdays in China',
    days: (count: number) => `${count}`,
    none: 'None',
    dayName: (day: DayCellFacts) => {
      const named = nameIn('en', day.name);
      // A name that comes back unchanged has no English form and is taken for a lunar date, which
      // is then put into English. The copy passed on below carries the new name and leaves the
      // caller's day as it was.
      const name = named === day.name ? `lunar ${lunarDateIn('en', day.name)}` : named;
      return spoken({ ...day, name }, day.date, SPOKEN.en).join(', ');
    },
  },
};

/**
 * The keys holiday and workday must match the values of a day's dayOff, which is used to look up
 * the word.
 */
const SPOKEN = {
  zh: { holiday: '放假', workday: '调休上班', fast: '斋日', events: '有日程', today: '今天' },
  en: {
    holiday: 'day off in China',
    workday: 'workday in China',
    fast: 'fasting day',
    events: 'has events',
    today: 'today',
  },
};

/** Describes a day's cell for screen readers, which can't see its colours, badges and dots. */
function spoken(day: DayCellFacts, date: string, words: (typeof SPOKEN)['zh']): string[] {
  const { name, dayOff, anniversary, isFast, hasEvents, isToday } = day;
  // Facts that don't apply leave false, null or undefined here, and the filter keeps only texts.
  // The date comes first, and today last.
  return [
    date,
    name,
    dayOff && words[dayOff],
    anniversary,
    isFast && words.fast,
    hasEvents && words.events,
    isToday && words.today,
  ].filter((part) => typeof part === 'string');
}

/** It stays in one line. */
function shortZh(date: DateText): string {
  const { month, day } = parseDate(date);
  return `${month}\u00a0月\u00a0${day}\u00a0日`;
}
