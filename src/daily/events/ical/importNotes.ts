import { shortened } from '@/base/language/characters';
import { counted } from '@/base/language/counted';
import type { Lang } from '@/base/language/lang';

/** Something that an import could not carry over as the file had it. */
export interface ImportNote {
  kind: NoteKind;
  /** How many entries of the file it concerns; of birthdays, how many people. */
  count: number;
  /** The title of the first of them that has one. */
  example: string;
}

export type NoteKind = keyof typeof TEXTS;

const MAX_TITLE = 20;

/** Each follows a title or a number of entries, so it has to fit one and many. */
const TEXTS = {
  unreadable: {
    zh: '读不出日期或时间，没有导入',
    en: 'left out, without a readable date and time',
  },
  cancelled: { zh: '已经取消，没有导入', en: 'cancelled, so left out' },
  dayCancelled: { zh: '取消了其中一次', en: 'one of its days is called off' },
  repeat: {
    zh: '岚书没有这样的重复，只导入了第一次',
    en: 'only the first time came in, as Lanshu has no such repeat',
  },
  noRepeat: {
    zh: '岚书没有这样的重复，第一次又已取消，没有导入',
    en: 'left out, as Lanshu has no such repeat and its first time is called off',
  },
  extraDates: { zh: '额外加上的日期没有导入', en: 'extra dates were left out' },
  firstDays: {
    zh: '每次连着好几天，只保留了头一天',
    en: 'of several days in a row, only the first was kept',
  },
  end: {
    zh: '超过一天一夜，只保留了开始时间',
    en: 'longer than a day, so only the start was kept',
  },
  reminders: { zh: '有提醒没能导入', en: 'some reminders were left out' },
  lateReminder: {
    zh: '开始以后的提醒改到了开始时',
    en: 'reminders after the start now come at the start',
  },
  dailyReminder: { zh: '连着好几天，每天都会提醒', en: 'reminds you on each of its days' },
  timeZone: {
    zh: '不认识文件里的时区，时间照原样保留',
    en: 'unknown time zone, so the time is kept as written',
  },
  clockChange: {
    zh: '两地夏令时不同，有些日子会差一两个小时',
    en: 'an hour or two off on some days, as clocks change on other days there',
  },
  anniversaries: {
    zh: '是岚书的纪念日，没有导入；请在纪念日页用备份带过来',
    en: 'kept on the birthdays page, so left out; a backup from there carries them over',
  },
};

/** One line a note: 「周会」：已经取消，没有导入. */
export function noteLines(notes: readonly ImportNote[], lang: Lang): string[] {
  return notes.map(({ kind, count, example }) => {
    const title = shortened(example, MAX_TITLE);
    const text = TEXTS[kind][lang];
    if (lang === 'zh') {
      const name = title && `「${title}」`;
      return `${name && count === 1 ? name : `${count} 条${name && `（如${name}）`}`}：${text}`;
    }
    const name = title && `“${title}”`;
    const many = `${counted(count, 'event')}${name && ` (such as ${name})`}`;
    return `${name && count === 1 ? name : many}: ${text}`;
  });
}
