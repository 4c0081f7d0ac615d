/*
 * Holds the wording of the habit screens in Chinese and English. Plain labels are strings, and
 * texts with figures or dates are functions that the screens call with the results of the habit
 * calculations.
 */
import { type DateText, parseDate, type TimeText } from '@/base/dates';
import { monthTitle } from '@/base/language/months';
import type { HabitMonthGrid, HabitStreak } from '@/daily/notes/habits';

/**
 * Screens read the keys without checking the language, so both need the same keys and parameters.
 * `heads` must hold seven names starting with Sunday, because `HabitMonth` turns them by the week
 * start.
 */
export const TEXTS = {
  zh: {
    placeholder: '新的打卡项，如 早睡、读书 30 分钟',
    empty: '还没有打卡项。',
    checkIn: '打卡',
    checked: '今天已打卡',
    checkInNamed: (name: string) => `${name}，今天打卡`,
    // Names the day without its year, unlike the English text, which uses the whole date.
    day: (name: string, date: DateText) => {
      const { month, day } = parseDate(date);
      return `${name} ${month}月${day}日`;
    },
    streak: ({ current, longest, total }: HabitStreak) =>
      `连续 ${current} 天 · 最长 ${longest} 天 · 共 ${total} 天`,
    remindAt: (time: TimeText) => `每天 ${time} 提醒`,
    show: '看统计 · 设提醒 ›',
    name: '名称',
    hide: '收起',
    thisMonth: '本月完成率',
    last30: '近 30 天',
    longest: '最长连续',
    // With 12 checks in 20 days and a rate of 60, the title is followed by '12 天 / 20 天 · 60%'.
    // When the rate is null, only the count follows; a rate of 0 is still shown.
    month: ({ year, month, count, days, rate }: HabitMonthGrid) =>
      `${monthTitle('zh', year, month)} · ${count} 天${rate === null ? '' : ` / ${days} 天 · ${rate}%`}`,
    heads: ['日', '一', '二', '三', '四', '五', '六'],
    recentMonths: '最近 12 个月',
    remindHint:
      '没打卡的日子到点提醒；当天打了卡就不响。久不打开岚书，提醒会停下，打开一次就续上。',
    remove: '删除',
  },
  en: {
    placeholder: 'New habit',
    empty: 'No habits yet.',
    checkIn: 'Check in',
    checked: 'Done today',
    checkInNamed: (name: string) => `${name}, check in today`,
    day: (name: string, date: DateText) => `${name} ${date}`,
    streak: ({ current, longest, total }: HabitStreak) =>
      `${current}-day streak · best ${longest} · ${total} total`,
    remindAt: (time: TimeText) => `reminder ${time}`,
    show: 'Stats · reminder ›',
    name: 'Name',
    hide: 'Hide',
    thisMonth: 'This month',
    last30: 'Last 30 days',
    longest: 'Best streak',
    // The same rule as in Chinese, without a word for days: '12 / 20 · 60%'.
    month: ({ year, month, count, days, rate }: HabitMonthGrid) =>
      `${monthTitle('en', year, month)} · ${count}${rate === null ? '' : ` / ${days} · ${rate}%`}`,
    heads: ['S', 'M', 'T', 'W', 'T', 'F', 'S'],
    recentMonths: 'Last 12 months',
    remindHint:
      'Reminds you on days you have not checked in. Reminders stop if you don’t open Lanshu for a long time; opening it once sets the next ones.',
    remove: 'Delete',
  },
};
