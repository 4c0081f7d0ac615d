/*
 * Holds the wording of the memo page in Chinese and English, with functions where a date goes into
 * the text.
 */
import type { DateText } from '@/base/dates';

/**
 * The 4000 in `full` is written out in both languages, so it has to agree with `MAX_MEMO`, which
 * sets the real limit in `MemoTab`.
 */
export const TEXTS = {
  zh: {
    day: (date: DateText, isToday: boolean) => (isToday ? `${date}（今天）` : date),
    placeholder: '记点什么……',
    full: '一条最多 4000 字，后面的可以另存一条。',
    save: '保存',
    search: '搜索记事',
    empty: '这一天还没有记事。',
    last: (date: DateText) => `上一条在 ${date} ›`,
    notFound: '没有找到这样的记事。',
    remove: '删除这条记事',
    change: '修改这条记事',
    finish: '改好了',
    more: '展开全文',
    less: '收起',
  },
  en: {
    day: (date: DateText, isToday: boolean) => (isToday ? `${date} (today)` : date),
    placeholder: 'Write something…',
    full: 'A note holds 4000 characters; save it and go on in another.',
    save: 'Save',
    search: 'Search notes',
    empty: 'No notes for this day.',
    last: (date: DateText) => `The last one: ${date} ›`,
    notFound: 'No note has these words.',
    remove: 'Delete this note',
    change: 'Change this note',
    finish: 'Finish',
    more: 'Show all',
    less: 'Hide',
  },
};
