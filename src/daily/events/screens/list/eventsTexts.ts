/*
 * Holds the texts of the events list in both languages, and words the headings of its days.
 * Components take one language from `TEXTS`; plain functions, which can't use hooks, pick it with
 * `TEXTS[lang]`. Entries that depend on a value are functions returning a finished piece of text,
 * which the callers join with others. `headingOf` takes its words for today and tomorrow from the
 * same table.
 */
import { addDays, type DateText, weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { shortWeekday } from '@/base/language/weekday';
import { AGENDA_DAYS } from '@/daily/events/agenda';
import { aheadText } from '@/daily/events/reminderLeads';

/**
 * Both languages need the same keys, and functions the same parameters, because callers use them
 * without knowing which language they have.
 */
export const TEXTS = {
  zh: {
    add: '新建日程',
    addWritten: '按这句话新建',
    files: '导出与导入',
    otherCalendars: '系统日历、导出与导入',
    exportIcs: '导出 .ics',
    importIcs: '导入 .ics',
    empty: '还没有要来的日程',
    today: '今天',
    tomorrow: '明天',
    systemOn: '已显示系统日历中的日程',
    systemOff: '同时显示系统日历中的日程',
    systemHint: '只在本机读取、只读显示，不上传也不修改；要改请去系统日历。',
    systemDenied: '没有日历权限：去系统设置 → 岚书 → 日历里打开。',
    footnote:
      '日程存在这台设备上。要带到系统日历或别的设备，用「导出 .ics」：文件里有全部日程和备注，还有每个人的生日。生日和按法定工作日、农历重复的日程，只写出未来三年的日子。',
    quickHint: '一句话新建：明天下午3点开会',
    isAlready: (weekday: string) => `现在已是${weekday}`,
    lunar: (day: string) => `农历${day}`,
    isOver: '已经过去',
    dayUnknown: '没读到日期',
    // Times are compared as text, which works because the hour has two digits: "03:30" comes
    // before "05:00" and is called 凌晨, "07:30" is called 早上.
    ifBeforeNoon: (time: string) => `${time < '05:00' ? '凌晨' : '早上'}请写 ${time}`,
    onlyOnce: '每年日期不同，只建这一次',
    oneOfSeveral: '几个时间里只建这一个',
    movedFrom: (moment: string) => `原定「${moment}」`,
    unused: (words: string) => `没用上「${words}」`,
    until: (day: string) => `到 ${day}`,
    // Without hints the result is empty, so callers can append it unconditionally. The English one
    // brings its own space before the bracket; the Chinese brackets need none.
    inBrackets: (hints: string[]) => (hints.length > 0 ? `（${hints.join('，')}）` : ''),
    quickHelp:
      '也可以说「每月最后一个周五交周报」「农历八月十五回家」「每两周周四读书会 提前1小时提醒」，认出来之后先给你看表单，确认了才保存。',
    saved: (title: string, when: string) => `已保存：${title} · ${when}`,
    allDay: '全天',
    // Puts a space before 提醒 only where the text ends in a digit, as an hour does. Zero minutes
    // means the start, or 9:00 on the day itself if the event has no hour.
    quickRemind: (minutes: number, allDay: boolean) =>
      minutes > 0
        ? `${aheadText(minutes, allDay, 'zh').replace(/\d$/, '$& ')}提醒`
        : allDay
          ? '当天 9:00 提醒'
          : '准时提醒',
  },
  en: {
    add: 'New event',
    addWritten: 'New event from this line',
    files: 'Export & import',
    otherCalendars: 'Device calendars, export & import',
    exportIcs: 'Export .ics',
    importIcs: 'Import .ics',
    empty: 'Nothing coming up',
    today: 'Today',
    tomorrow: 'Tomorrow',
    systemOn: 'Showing events from your device calendars',
    systemOff: 'Also show events from your device calendars',
    systemHint: 'Read-only and on this device only; nothing is uploaded or changed.',
    systemDenied: 'No calendar access. Enable it in Settings → 岚书 → Calendars.',
    footnote:
      'Events are kept on this device. To bring them into another calendar, use Export .ics: the file holds all events with their notes, and everybody’s birthdays. Birthdays, workday and lunar repeats are written out for the next three years.',
    quickHint: 'Quick add in Chinese',
    quickHelp:
      'Dates and times are read only in Chinese, as in 明天下午3点开会 (a meeting tomorrow at 3 pm). Any other line becomes the title, and you choose the day in the form.',
    isAlready: (weekday: string) => `it’s ${weekday} already`,
    lunar: (day: string) => day,
    isOver: 'already past',
    dayUnknown: 'no date found: only Chinese ones are read',
    ifBeforeNoon: (time: string) =>
      `if ${time < '05:00' ? 'at night' : 'in the morning'}, write ${time}`,
    onlyOnce: 'the date moves each year, so this is for one year only',
    oneOfSeveral: 'only the next one is used',
    movedFrom: (moment: string) => `moved from “${moment}”`,
    unused: (words: string) => `“${words}” isn’t used`,
    until: (day: string) => `to ${day}`,
    inBrackets: (hints: string[]) => (hints.length > 0 ? ` (${hints.join(', ')})` : ''),
    saved: (title: string, when: string) => `Saved: ${title} · ${when}`,
    allDay: 'All day',
    quickRemind: (minutes: number, allDay: boolean) =>
      minutes > 0
        ? `alert ${aheadText(minutes, allDay, 'en')}`
        : `alert at ${allDay ? '9:00' : 'start'}`,
  },
};

/** "今天 · 周三", then "10-08 · 周三" or "Wed, Oct 8", and "2026-10-08 · 周四" for what comes much later or is over. */
export function headingOf(date: DateText, today: DateText, lang: Lang): string {
  const { today: now, tomorrow } = TEXTS[lang];
  const near = { [today]: now, [addDays(today, 1)]: tomorrow }[date];
  // Dates are written year first, with two digits for month and day, so comparing them as text
  // compares the days. The last day of the agenda, `AGENDA_DAYS` from today, still counts as near
  // enough for the short form.
  const isFar = date < today || date > addDays(today, AGENDA_DAYS);
  // English uses `shortDate` only for the days in between. Today, tomorrow and far days go on to
  // the common form below.
  if (lang === 'en' && !near && !isFar) return shortDate(lang, date);
  // Cuts off the year and its hyphen: "2025-10-08" becomes "10-08".
  const day = near ?? (isFar ? date : date.slice(5));
  return `${day} · ${shortWeekday(lang, weekdayOf(date))}`;
}
