/*
 * Holds the wording of the event form in Chinese and English, and puts the length of a reminder
 * into words. Both languages have the same keys, so the components need no case for the language.
 * Fixed labels are strings, while texts that need a date, a count or a title are functions. For a
 * question to the user, such a function gives the title, the message and both answers together.
 * remindText looks for a listed wording first and leaves other lengths to aheadText.
 */
import type { DateText } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import type { Lang } from '@/base/language/lang';
import type { EventError, Repeat } from '@/daily/events/event';
import { aheadText } from '@/daily/events/reminderLeads';

/**
 * Only rules with a countable unit are listed; for another one, everySoMany falls back to a blank
 * unit. The three monthly rules share theirs, as each counts in months.
 */
const UNITS_ZH: Partial<Record<Repeat, string>> = {
  daily: '天',
  weekly: '周',
  monthly: '个月',
  monthlyNth: '个月',
  monthlyLast: '个月',
  yearly: '年',
};
/**
 * Kept in the singular, because everySoMany adds the “s” itself; a unit with an irregular plural
 * wouldn't fit in.
 */
const UNITS_EN: Partial<Record<Repeat, string>> = {
  daily: 'day',
  weekly: 'week',
  monthly: 'month',
  monthlyNth: 'month',
  monthlyLast: 'month',
  yearly: 'year',
};

/**
 * Being a Record over the error codes, it doesn't compile until a new code has its text. EventForm
 * looks the text up by the code that it holds as its problem.
 */
const ERRORS_ZH: Record<EventError['code'], string> = {
  title: '请填写标题',
  date: '日期不对',
  time: '时间不对',
  repeat: '重复规则不对',
  range: '截止日期早于开始日期，或期间没有符合规则的日子',
  remind: '提醒时间不对',
};
const ERRORS_EN: Record<EventError['code'], string> = {
  title: 'Add a title',
  date: 'Invalid date',
  time: 'Invalid time',
  repeat: 'Invalid repeat rule',
  range: 'End date is before the start, or no matching day',
  remind: 'Invalid alert',
};

/**
 * The shape follows from the two languages themselves, so a new key or a changed parameter has to
 * go into both.
 */
export const TEXTS = {
  zh: {
    title: '标题',
    titleHint: '比如：组会、交房租、给妈妈打电话',
    category: '分类',
    noCategory: '不分类',
    date: '日期',
    time: '时间',
    allDay: '全天',
    start: '开始',
    end: '结束',
    noEnd: '不设',
    // Used when the end is at or before the start; it gets the time alone, without a date.
    nextDay: (time: string) => `次日 ${time}`,
    dayUnknown: '那句话里没读到日期，看看这一天对不对。',
    dayOver: '这一天已经过去了，看看年份对不对。',
    repeat: '重复',
    workdays: '法定工作日（含调休）',
    every: '间隔',
    moreOften: '间隔减一',
    lessOften: '间隔加一',
    // The measure word 个 is dropped for a count of 1: a monthly rule gives 每月, but 每 2 个月 for 2.
    // Units without it, such as 天, pass through replace unchanged.
    everySoMany: (repeat: Repeat, count: number) => {
      const unit = UNITS_ZH[repeat] ?? '';
      return count === 1 ? `每${unit.replace('个', '')}` : `每 ${count} ${unit}`;
    },
    until: '重复截止',
    forever: '一直重复',
    skipsMonths: (day: number) => `没有 ${day} 日的月份会跳过。想每个月都有，选「每月最后一天」。`,
    skipsYears: '2 月 29 日只有闰年才有，其他年份会跳过。',
    nextTime: (date: DateText) => `从这个日期算起，下一次是 ${date}。`,
    onlyOnce: '只有这一次。想每年都有，选「每年」或「农历每年」。',
    remind: '提醒',
    remindMore: '另外提醒',
    addRemind: '+ 再加一个提醒',
    remindTimed: {
      0: '准时',
      5: '提前 5 分钟',
      15: '提前 15 分钟',
      30: '提前 30 分钟',
      60: '提前 1 小时',
      1440: '提前 1 天',
    } as Record<number, string>,
    remindAllDay: {
      0: '当天 9:00',
      1440: '前一天 9:00',
      2880: '前两天 9:00',
      10080: '前一周 9:00',
    } as Record<number, string>,
    noRemind: '不提醒',
    location: '地点',
    locationHint: '可不填，如：市一院 3 楼',
    note: '备注',
    skip: (date: string) => `只删 ${date} 这一次`,
    // Handed to `ask` as it is. The questions on removing have the same four fields.
    skipOne: (title: string, date: string) => ({
      title: `删除 ${date} 这一次？`,
      message: `「${title}」的其他几次都留着。这一次删掉就找不回来了。`,
      yes: '删除',
      no: '保留',
    }),
    move: '改哪几次？',
    moveForeign:
      '改哪几次？这个日程来自日历文件：再导入那个文件，以后的每一次又会变回文件里的样子。',
    moveOne: (date: string) => `只改 ${date} 这一次`,
    // The two halves vary independently: an end is named only if there is one, and earlier days
    // only if there are some. With 2025-12-31 and isFirst false, the result is 从这一次到
    // 2025-12-31，之前的不变.
    moveLater: (until: DateText | '', isFirst: boolean) =>
      `${until ? `从这一次到 ${until}` : '这一次和以后的每一次'}${isFirst ? '' : '，之前的不变'}`,
    // Takes the place of moveLater if the opened day is past and the edit moves it; the text then
    // counts from today and not from that day.
    moveFromToday: (until: DateText | '') =>
      until ? `从今天到 ${until}，过去的不变` : '从今天起的每一次，过去的不变',
    endHere: '到此为止，以后的都不要了',
    changeAll: '每一次，之前的也改；单独写过的不变',
    remove: '删除整个日程',
    removeOne: (title: string) => ({
      title: '删除这个日程？',
      message: `「${title}」删掉就找不回来了。`,
      yes: '删除',
      no: '保留',
    }),
    // `others` holds the differing titles of the same series, without `title` itself. The outer
    // brackets are in the template and the inner ones in the separator, so A and B become 「A」「B」;
    // with an empty list the sentence is left out.
    removeSeries: (title: string, others: readonly string[]) => ({
      title: '删除整个系列？',
      message: `「${title}」的每一次都会删掉，过去的也在内。${others.length > 0 ? `同一系列里叫「${others.join('」「')}」的，也一起删掉。` : ''}想留下过去的，就选「保留」，再设「重复截止」。`,
      yes: '全部删除',
      no: '保留',
    }),
    errors: ERRORS_ZH,
  },
  en: {
    title: 'Title',
    titleHint: 'Team sync, pay rent, call mum…',
    category: 'Category',
    noCategory: 'None',
    date: 'Date',
    time: 'Time',
    allDay: 'All day',
    start: 'Starts',
    end: 'Ends',
    noEnd: 'None',
    nextDay: (time: string) => `${time}, next day`,
    dayUnknown:
      'No date was found in what you typed: only Chinese ones are read. Please check this one.',
    dayOver: 'This day is already over. Please check the year.',
    repeat: 'Repeat',
    workdays: 'Workdays in China',
    every: 'Interval',
    moreOften: 'Shorter interval',
    lessOften: 'Longer interval',
    // A weekly rule gives “Every week” for 1 and “Every 2 weeks” for 2.
    everySoMany: (repeat: Repeat, count: number) => {
      const unit = UNITS_EN[repeat] ?? '';
      return count === 1 ? `Every ${unit}` : `Every ${count} ${unit}s`;
    },
    until: 'Repeat until',
    forever: 'Forever',
    skipsMonths: (day: number) =>
      `Months without a day ${day} are skipped. To have one every month, choose “Last day of month”.`,
    skipsYears: '29 February comes in leap years only; other years are skipped.',
    nextTime: (date: DateText) => `Counted from this date, the next time is ${date}.`,
    onlyOnce: 'This is the only time. To have it every year, choose “Yearly” or “Lunar yearly”.',
    remind: 'Alert',
    remindMore: 'Also',
    addRemind: '+ Add another alert',
    remindTimed: {
      0: 'At start',
      5: '5 min before',
      15: '15 min before',
      30: '30 min before',
      60: '1 hour before',
      1440: '1 day before',
    } as Record<number, string>,
    remindAllDay: {
      0: 'Same day 9:00',
      1440: 'Day before 9:00',
      2880: '2 days before 9:00',
      10080: '1 week before 9:00',
    } as Record<number, string>,
    noRemind: 'None',
    location: 'Location',
    locationHint: 'Optional',
    note: 'Notes',
    skip: (date: string) => `Delete only ${date}`,
    skipOne: (title: string, date: string) => ({
      title: `Delete only ${date}?`,
      message: `All other days of “${title}” stay. This one can’t be brought back.`,
      yes: 'Delete',
      no: 'Keep',
    }),
    move: 'Which ones do you want to change?',
    moveForeign:
      'Which ones do you want to change? This event comes from a calendar file: if you import that again, all later ones go back to what it says.',
    moveOne: (date: string) => `Only ${date}`,
    // Without an end and with isFirst true, just “This one and all later ones” remains.
    moveLater: (until: DateText | '', isFirst: boolean) =>
      `${until ? `From this one to ${until}` : 'This one and all later ones'}${isFirst ? '' : '; earlier ones stay'}`,
    moveFromToday: (until: DateText | '') =>
      until ? `From today to ${until}; past ones stay` : 'All from today on; past ones stay',
    endHere: 'End it here; drop all later ones',
    changeAll: 'Each one, earlier ones included; those with their own text stay',
    remove: 'Delete event',
    removeOne: (title: string) => ({
      title: 'Delete this event?',
      message: `“${title}” can’t be brought back.`,
      yes: 'Delete',
      no: 'Keep',
    }),
    // Here the other titles continue the first sentence, so its full stop comes after the inserted
    // part. Run and Swim are joined as “Run” or “Swim”.
    removeSeries: (title: string, others: readonly string[]) => ({
      title: 'Delete the whole series?',
      message: `Every occurrence of “${title}” will be deleted, past ones included${others.length > 0 ? `, and so will those of this series that are called “${others.join('” or “')}”` : ''}. To keep the past ones, choose “Keep” and set “Repeat until”.`,
      yes: 'Delete all',
      no: 'Keep',
    }),
    errors: ERRORS_EN,
  },
};

/** How long ahead a reminder comes, even if the form doesn't offer that length. */
export function remindText(minutes: number | null, allDay: boolean, lang: Lang): string {
  const t = TEXTS[lang];
  // Compared with null and not just tested for being falsy, because 0 is a real length that reads
  // “At start”.
  if (minutes === null) return t.noRemind;
  // The table has to match allDay, since both have 0 and 1440 with different meanings. A length
  // that isn't listed, such as 120, gives undefined here and gets its words from aheadText.
  const usual = (allDay ? t.remindAllDay : t.remindTimed)[minutes];
  return usual ?? capitalized(aheadText(minutes, allDay, lang));
}
