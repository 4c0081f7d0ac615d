import { addDays, type DateText, type TimeText, timeOfMinutes } from '@/base/dates';
import { type Event, type RawEvent, safeNormalize } from '../event';
import { readDate } from './date';
import { readLunarDate } from './lunarDate';
import { readRepeat } from './repeat';
import { type Sentence, sentence } from './sentence';
import { readTime } from './time';
import { BEGINS_AT, lengthIn, minutesOf } from './words';

/** What a sentence says of an event. */
export interface QuickEvent {
  title: string;
  date: DateText;
  allDay: boolean;
  start?: TimeText;
  end?: TimeText;
  repeat: Event['repeat'];
  interval?: number;
  nth?: Event['nth'];
  /** Minutes ahead. */
  remind: number | null;
  location?: string;
  /** The date was given on the lunar calendar. */
  calendar?: 'lunar';
  /** The parts of the sentence that were understood, as they were typed. */
  recognized: string[];
}

const DAY = 1440;

/** The series that are still the same kind after all their days have moved by one. */
const MOVABLE: readonly Event['repeat'][] = ['none', 'daily', 'weekly', 'yearly', 'lunarYearly'];

const AHEAD = new RegExp(`提前(?<length>${lengthIn()})(?:\\s?提醒我?)?`);
const REMIND = /(?:记得)?提醒我?(?:一下)?/;
/** Doesn't match an e-mail address. */
const PLACE = /@(?![\w-]+\.\w)[^\s,。]+/;
/** Words that belonged to a date or a time and are left over after reading it. */
const FILLERS = new RegExp(
  [
    '(?<=\\s)(?:在|要|去|的|把|和|跟|从|起|开始|记得|别忘了|一下)(?=\\s)',
    // 周五前交报告
    '(?<=\\s)(?<!^\\s)(?:[之以]前|[前内](?=[提交完报到写还付做回发送办买订续准确给打填缴]))',
    // 会议改到周五, 报名截止到周五, 到10点叫我
    `(?:${BEGINS_AT}|(?<=截止|^\\s+)到)(?=\\s)`,
  ].join('|'),
);

/**
 * Reads a sentence like 明天下午3点开会 into the fields of an event. If no event can be what the
 * sentence asks for, the sentence becomes the title of a plain event today.
 */
export function parseQuickEvent(text: string, today: DateText): QuickEvent {
  const event = readEvent(sentence(text), today);
  const checked = event && safeNormalize(quickEventToRaw(event));
  // If someone writes 每个工作日 on a Saturday, the series begins on Monday.
  if (checked) return { ...event, date: checked.date };
  return {
    title: text.trim(),
    date: today,
    allDay: true,
    repeat: 'none',
    remind: null,
    recognized: [],
  };
}

export function quickEventToRaw(event: QuickEvent): RawEvent {
  const { title, date, allDay, start, end, repeat, interval, nth, remind, location } = event;
  return {
    title,
    date,
    allDay,
    repeat,
    remind,
    ...(!allDay && { start, ...(end && { end }) }),
    ...(interval && interval > 1 && { interval }),
    ...(nth && { nth }),
    ...(location && { location }),
  };
}

/**
 * The order matters: each reader takes out what it understands, and what is left after the last one is
 * the title. A new phrase is a row in the table of its reader (REPEATS, DATES, LUNAR_DATES, DAY_PARTS),
 * above the rows that would take a part of it, and a case in the tests.
 */
function readEvent(words: Sentence, today: DateText): QuickEvent | null {
  const series = readRepeat(words);
  const remind =
    words.take(AHEAD, (found) => minutesOf(found.words.length)) ?? words.take(REMIND, () => 0);
  const location = words.take(PLACE, ({ typed }) => typed.slice(1));
  const time = readTime(words);

  const isYearly = series.repeat === 'yearly';
  const lunarDate = series.repeat.startsWith('lunar')
    ? null
    : readLunarDate(words, today, isYearly);
  const named =
    time?.day === undefined
      ? (lunarDate ?? readDate(words, today, series.first !== undefined))
      : addDays(today, time.day);
  const first = series.first ? series.first(named ?? today) : (named ?? today);
  if (!first) return null;

  const repeat = isYearly && lunarDate ? 'lunarYearly' : series.repeat;
  const isNextDay = time !== null && time.start >= DAY;
  if (isNextDay && !MOVABLE.includes(repeat)) return null;
  return {
    title: titleOf(words.rest(FILLERS)),
    date: isNextDay ? addDays(first, 1) : first,
    allDay: time === null,
    ...(time && { start: timeOfMinutes(time.start) }),
    ...(time?.end !== undefined && { end: timeOfMinutes(time.end) }),
    repeat,
    ...(series.interval && { interval: series.interval }),
    ...(series.nth && { nth: series.nth }),
    remind,
    ...(location && { location }),
    ...((lunarDate || repeat.startsWith('lunar')) && { calendar: 'lunar' as const }),
    recognized: words.taken,
  };
}

function titleOf(left: string): string {
  const title = left
    .replace(/[(（]\s*[)）]/g, ' ')
    .replace(/^[\s，,。、:：]+|[\s，,。、:：的]+$/g, '')
    .replace(/\s+(?=[\s，,。、])/g, '')
    .replace(/^(?:[要得]|的(?![士确]))(?=.)/, '')
    .trim();
  return title || '新日程';
}
