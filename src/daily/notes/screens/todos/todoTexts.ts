/*
 * Holds the words of the to-do screens in Chinese and English, and turns a to-do's dates into
 * short texts. Components look the words up by key, so both languages need the same keys.
 * `whenText` takes the day from `dayText` and adds the hour, the repeat, the times done and
 * whether it is overdue.
 */
import { addDays, type DateText } from '@/base/dates';
import { shortDate } from '@/base/language/shortDate';
import { describeRepeat } from '@/daily/events/repeatText';
import type { Todo } from '@/daily/notes/notes';
import { isOverdue, type TodoSummary } from '@/daily/notes/todos';

export const TEXTS = {
  zh: {
    placeholder: '要做的事',
    onlyTitle: '标题里的时间不会响。在下面先选哪天做，再选几点提醒。',
    due: '哪天做',
    noDate: '不定日期',
    today: '今天',
    tomorrow: '明天',
    otherDate: '其他日期',
    priority: '优先级',
    priorities: ['无', '低 !', '中 !!', '高 !!!'],
    repeat: '重复',
    dailyHint: '没打勾，下次还会提醒。久不打开岚书，提醒会停下，打开一次就续上。',
    summary: ({ open, overdue, dueToday }: TodoSummary) =>
      open === 0
        ? '都做完了'
        : `还有 ${open} 件没做${overdue ? `，${overdue} 件过期` : ''}${dueToday ? `，今天到期 ${dueToday} 件` : ''}`,
    overdue: '已过期',
    next: (when: string) => `下次 ${when}`,
    doneTimes: (count: number) => `已完成 ${count} 次`,
    doneOnes: (count: number) => `已完成 ${count} 件`,
    empty: '还没有待办。',
    title: '要做的事',
    close: '收起',
    remove: '删除',
    which: '改哪几次？',
    onlyOnce: '只改这一次',
    fromNowOn: '以后都改',
    // `once` is true for a repeating to-do that is not done, as its tick completes one occurrence
    // and not the whole.
    complete: ({ title }: Todo, once: boolean) => `完成「${title}」${once ? '这一次' : ''}`,
    allLists: '全部',
    noList: '未分组',
    newList: '+ 清单',
    listName: '清单名，如 工作',
    list: '清单',
    removeList: (name: string) => `删除清单「${name}」（里面的待办回到未分组）`,
  },
  en: {
    placeholder: 'Something to do',
    onlyTitle:
      'A time in the title doesn’t ring. Below, choose a day first, then the time of the reminder.',
    due: 'Due',
    noDate: 'No date',
    today: 'Today',
    tomorrow: 'Tomorrow',
    otherDate: 'Pick date',
    priority: 'Priority',
    priorities: ['None', 'Low !', 'Medium !!', 'High !!!'],
    repeat: 'Repeat',
    dailyHint:
      'If you don’t tick it, it reminds you again next time. Reminders stop if you don’t open Lanshu for a long time; opening it once sets the next ones.',
    // The overdue ones and those due today are counted among the open ones, and a count of zero
    // leaves its part out. Counts of 5, 1 and 2 give '5 open, 1 overdue, 2 due today'; without
    // overdue ones it is '5 open, 2 due today'.
    summary: ({ open, overdue, dueToday }: TodoSummary) =>
      open === 0
        ? 'All done'
        : `${open} open${overdue ? `, ${overdue} overdue` : ''}${dueToday ? `, ${dueToday} due today` : ''}`,
    overdue: 'Overdue',
    next: (when: string) => `Next: ${when}`,
    doneTimes: (count: number) => `done ${count}×`,
    doneOnes: (count: number) => `${count} done`,
    empty: 'Nothing to do yet.',
    title: 'To do',
    close: 'Close',
    remove: 'Delete',
    which: 'Which ones do you want to change?',
    onlyOnce: 'Only this one',
    fromNowOn: 'This one and all later ones',
    complete: ({ title }: Todo, once: boolean) => `Complete "${title}"${once ? ' this time' : ''}`,
    allLists: 'All',
    noList: 'No list',
    newList: '+ List',
    listName: 'List name',
    list: 'List',
    removeList: (name: string) => `Delete list “${name}” (its to-dos are kept)`,
  },
};

/** "今天", "明天" or "10/12 周日"; with its year when that is another one. */
export function dayText(lang: keyof typeof TEXTS, date: DateText, today: DateText): string {
  const t = TEXTS[lang];
  // Days are compared as texts. Yesterday has no word of its own and is shown as a date.
  if (date === today) return t.today;
  if (date === addDays(today, 1)) return t.tomorrow;
  return shortDate(lang, date, today);
}

/** "明天 09:00 · 每月 · 已完成 2 次"; nothing for a to-do without a day. */
export function whenText(lang: keyof typeof TEXTS, todo: Todo, today: DateText): string {
  const t = TEXTS[lang];
  const { due, time, repeat, doneCount } = todo;
  if (due === null) return '';
  return [
    [dayText(lang, due, today), time].filter(Boolean).join(' '),
    repeat !== 'none' && describeRepeat({ date: due, repeat }, lang),
    doneCount > 0 && t.doneTimes(doneCount),
    isOverdue(todo, today) && t.overdue,
  ]
    .filter(Boolean)
    .join(' · ');
}
