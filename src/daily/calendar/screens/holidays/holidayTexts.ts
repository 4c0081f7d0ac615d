/*
 * Holds the words of the holiday screen in Chinese and English. Both languages have the same keys
 * with the same parameters, so the screen can use either without asking which one it got. Entries
 * that depend on a number, a name or a date are functions, and dates reach them already written
 * out in the right language.
 */
import { capitalized } from '@/base/language/capitalized';
import { counted } from '@/base/language/counted';
import { inDays } from '@/base/language/inDays';

export const TEXTS = {
  zh: {
    notAnnounced: (year: number) =>
      `这一版岚书还没有收录 ${year} 年的放假安排。国务院办公厅通常在前一年 11 月前后发通知，公布后随 App 更新。`,
    heroOn: (name: string) => `${name} · 正在放`,
    // Leads into the large number on the line below: with 12 days left, the two lines end in “还有”
    // and “12 天”. The space in front of the unit belongs to the text of days.
    heroUntil: (name: string) => `离${name}放假还有`,
    heroNear: (name: string) => `${name}放假`,
    days: ' 天',
    total: (total: number, left: number) => `全年法定放假 ${total} 天，今天起还剩 ${left} 天`,
    status: {
      // Takes the days without using them, as ongoing does, so that the card can call
      // t.status[status](daysLeft) for any status without telling them apart.
      past: (_days: number) => '已过',
      ongoing: (_days: number) => '正在放',
      upcoming: (days: number) => `${inDays(days, 'zh')}放假`,
    },
    length: (days: number) => `共 ${days} 天`,
    withWeekends: (days: number, from: string, to: string) =>
      `连上周末实际连休 ${days} 天（${from}–${to}）`,
    makeup: (dates: string[]) => `调休上班：${dates.join('、')}`,
    plans: '拼假',
    noPlans: '前后请 1–5 天都接不上周末，没有划算的拼法。',
    plan: (leave: number, days: number) => `请 ${leave} 天 → 连休 ${days} 天`,
    leaveDates: (dates: string[]) => `请假：${dates.join('、')}`,
    off: (from: string, to: string) => `连休：${from}–${to}`,
    open: '看这一天 ›',
    leaveNote:
      '拼假只列「多请一天换来不止一天」的方案；请假日包含调休上班的周末。年假能不能批以单位为准。',
    source: (notice: string) =>
      `来源：国务院办公厅部分节假日安排的通知（${notice}），逐字抄录，不做推算。`,
  },
  en: {
    notAnnounced: (year: number) =>
      `This version of Lanshu doesn’t have China’s ${year} schedule yet. It is usually published around November of the year before, and comes with an update.`,
    heroOn: (name: string) => `${name}: on now`,
    heroUntil: (name: string) => `Until the ${name} break`,
    // A sentence that the large word below completes, such as "Tomorrow".
    heroNear: (name: string) => `The ${name} break begins`,
    days: ' days',
    total: (total: number, left: number) =>
      `${counted(total, 'day')} off in the year, ${left} still ahead`,
    status: {
      past: (_days: number) => 'Past',
      ongoing: (_days: number) => 'On now',
      // Stands alone on the badge, hence the capital; the Chinese text needs none and adds 放假
      // instead.
      upcoming: (days: number) => capitalized(inDays(days, 'en')),
    },
    length: (days: number) => counted(days, 'day'),
    // A fixed plural is enough, because the card shows this line just for a span longer than the
    // holiday, so of two days or more.
    withWeekends: (days: number, from: string, to: string) =>
      `With adjacent weekends: ${days} days off (${from} – ${to})`,
    // Semicolons, since an English date such as "Thu, Oct 9" has a comma of its own.
    makeup: (dates: string[]) => `Weekend workdays: ${dates.join('; ')}`,
    plans: 'Make it longer',
    noPlans: 'No leave of 1–5 days links this to a weekend.',
    // Leave may be a single day and goes through counted. The days off are more than the days of
    // leave, so at least two, and keep a fixed plural.
    plan: (leave: number, days: number) => `${counted(leave, 'day')} of leave → ${days} days off`,
    leaveDates: (dates: string[]) => `Leave: ${dates.join('; ')}`,
    off: (from: string, to: string) => `Off: ${from} – ${to}`,
    open: 'Open day ›',
    leaveNote:
      'Only plans in which each day of leave brings more than one day off are listed. Weekend workdays count as leave.',
    source: (notice: string) => `Source: State Council General Office notice (${notice}).`,
  },
};
