import { minutesOfTime, type TimeText } from '@/base/dates';
import type { Sentence } from './sentence';
import {
  COUNTED,
  cnNum,
  DIGITS,
  isUntil,
  lengthIn,
  MEAL,
  minutesOf,
  NUMBER,
  UNTIL,
  WEEK,
} from './words';

/** In minutes after the midnight at which the day begins; from 1440 on, the time is on the next day. */
export interface SpokenTime {
  start: number;
  end?: number;
  /** How many days from today, if a word like 明晚 says so. */
  day?: number;
  /** The sentence names no hour but a part of the day, which ends here. */
  partEnds?: number;
  /** It counts from this minute: 半小时后. */
  fromNow?: true;
  /** Nothing says in which half of the day it is: 9点. */
  eitherHalf?: true;
  /** It names a part of the day, and the words before it can be no other day: 晚上九点. */
  tellsDay?: true;
}

/** What a word for a part of the day says about the hour after it. */
interface DayPart {
  /** The hour is the first such one from here on: after 晚上 (17), 8 is 20 and 1 is 25. */
  from: number;
  /** The hour that people mean when they name none, and the one at which it is too late. */
  usual?: number;
  to?: number;
  day?: number;
}

const DAY_PARTS: Record<string, DayPart> = {
  今晚凌晨: { from: 20, day: 0 },
  每早上: { from: 1, usual: 8, to: 12 },
  每早: { from: 1, usual: 8, to: 12 },
  每晚上: { from: 17, usual: 19, to: 24 },
  每晚: { from: 17, usual: 19, to: 24 },
  今早: { from: 1, day: 0 },
  明早: { from: 1, usual: 8, to: 12, day: 1 },
  今晚: { from: 17, usual: 19, to: 24, day: 0 },
  明晚: { from: 17, usual: 19, to: 24, day: 1 },
  凌晨: { from: 0 },
  // Common in Traditional texts; the conversion to Simplified leaves it as it is.
  淩晨: { from: 0 },
  清晨: { from: 0 },
  早上: { from: 1, usual: 8, to: 12 },
  早晨: { from: 1, usual: 8, to: 12 },
  上午: { from: 1, usual: 9, to: 12 },
  中午: { from: 6, usual: 12, to: 14 },
  下午: { from: 12, usual: 14, to: 18 },
  傍晚: { from: 12 },
  晚上: { from: 17, usual: 19, to: 24 },
  夜里: { from: 20 },
  半夜: { from: 20 },
  深夜: { from: 20 },
  早: { from: 1 },
  晚: { from: 17 },
};

/** What people do at one time of the day only tells the half of the day, too: 7点起床, 9点睡觉. */
const ACTIVITIES: [words: RegExp, part: DayPart][] = [
  [/起床|早[饭餐茶会读自操课班市]|晨[跑练会读]/, { from: 3 }],
  [/上班/, { from: 5 }],
  [/上学|送(?:孩子|小孩|娃|儿子|女儿)/, { from: 6 }],
  [/午[饭餐休睡觉]/, { from: 10 }],
  [/下班|下午[茶场班]/, { from: 12 }],
  [/晚上?[饭餐宴场班]|晚会(?!议)|晚自习|夜[跑场市]/, { from: 13 }],
  [/夜[宵班]|睡觉|睡前/, { from: 16 }],
];

const DAWN = 360;
const HALF_DAY = 720;
const DAY = 1440;

/** Without a word for the part of the day, 7点 is in the morning and 6点 in the evening. */
const FIRST_HOUR = 7;

const LONG_PARTS = Object.keys(DAY_PARTS).filter((word) => word.length > 1);
const PART = `(?:${LONG_PARTS.join('|')}|(?<!最)[早晚])`;

/** Keeps other numbers from being read as minutes: 3点10个人, 9点一起出发. */
const NO_COUNT = `(?!${COUNTED}|[${DIGITS}])`;
const MINUTES = `(?:半|[13一三]刻|${NUMBER}分(?!钟)|(?:\\d{2}|[二三四五]?十[一二三四五六七八九]?|[零〇][一二三四五六七八九])${NO_COUNT})`;

/** 一点 is a time only after a day or a part of it, or with minutes: 买一点水果 has no time. */
const ONE = `(?:一(?=[点时](?:钟|半|[一三]刻|[二三四五]?十|零))|(?<=[\\s天日号末午晨到至~-]|[早晚]上|夜里|[今明每]晚|${WEEK}[一二三四五六])一)`;
const HOUR = `(?:(?<![\\d.:第])\\d{1,2}|(?<![周期拜第])(?:二十[一二三四]?|十[一二三四五六七八九]?|[零〇两二三四五六七八九])|${ONE})`;
const HALF = '\\s?[AaPp][Mm](?![A-Za-z])';
const IN_DIGITS = `(?<![\\d:])\\d{1,2}(?::\\d{2}(?![\\d:])(?:${HALF})?|${HALF})`;
/** Students call a class at eight in the morning 早八. */
const EARLY_CLASS = '(?<=早)[八九十](?=\\s?(?:[有上的]|$))';
const IN_WORDS = `(?:${HOUR}(?:点钟?|时(?![间候]))(?:${MINUTES}|整(?![理个天体改合顿]))?|${EARLY_CLASS})`;
const CLOCK = `(?:${PART}\\s*)?(?:${IN_DIGITS}|${IN_WORDS})`;

const RANGE = new RegExp(
  `(?<start>${CLOCK}|(?:${PART}\\s*)?${HOUR})\\s*[到至~—–-]{1,2}\\s*(?<end>${CLOCK})`,
);
const SINGLE = new RegExp(`(?<start>${CLOCK})`);
/** An end with other words between it and the start: 3点开会到5点. */
const END = new RegExp(`${UNTIL}(?<end>${CLOCK})`);
const CLOCK_WORDS = new RegExp(
  `^(?<part>${PART})?\\s*(?<hour>[^点时:]+)(?<sign>点钟?|时|:)?(?<minutes>.*)$`,
);

/**
 * These are words as a whole, though they begin like a part of the day. The signs after (?! make another
 * word of their end: 中午饭局, 下午场地.
 */
const NO_PART = `(?!下午茶(?![馆楼叶])|中午饭(?![局店馆])|[中下]午觉(?!得)|[上下]午班(?![会车级组主])|(?:[上下]午|晚上)场(?![地馆所景])|[今明]${MEAL})`;
/** An afternoon or an evening; other words may stand between it and the hour: 今晚和小李8点吃饭. */
const PART_BEFORE = new RegExp(
  `${NO_PART}(?<part>${LONG_PARTS.filter((word) => Number(DAY_PARTS[word]?.from) >= 12).join('|')})`,
);
/** Ends what may be a day that no reader knows: 愚人节晚上. */
const MAYBE_DAY = new RegExp(`[节日天号月年周末初底前后旬那当${DIGITS}]\\s?$`);
/** A part of the day without an hour. */
const PART_ALONE = new RegExp(
  `${NO_PART}(?<part>${LONG_PARTS.filter((word) => DAY_PARTS[word]?.usual).join('|')})(?!${NUMBER}[点时:])`,
);

const SHORT_LENGTH = lengthIn('小时|钟头|分钟|刻钟');
const LENGTH = new RegExp(`(?:持续|开)?(?<length>${SHORT_LENGTH})(?![前后内])`);
/** 半小时后, 过10分钟 */
const FROM_NOW = new RegExp(
  `(?:(?:再|(?<=\\s))过\\s?(?<more>${SHORT_LENGTH})(?:[以之]?后)?|(?<length>${SHORT_LENGTH})[以之过]?后)`,
);

/** A time as the user wrote it. */
interface Clock {
  part: DayPart | undefined;
  /** After 0:00, on a 12-hour or a 24-hour clock. */
  minutes: number;
  /** The hour can only belong to a 24-hour clock. */
  exact: boolean;
  inDigits: boolean;
}

/** The time that a sentence names, with an end or a length if it gives one, or null. */
export function readTime(sentence: Sentence, now: TimeText): SpokenTime | null {
  const counted = sentence.take(FROM_NOW, ({ words, before }) =>
    SINGLE.test(before) ? null : minutesOf(words.more || words.length),
  );
  if (counted) return timeFromNow(counted, now);
  const range = readClocks(sentence, RANGE);
  if (range) return range;
  const until = readEnd(sentence);
  const time = readClocks(sentence, SINGLE) ?? readPart(sentence);
  const end = time && (until ? endOf(until, time.start) : readLength(sentence, time.start));
  return end ? { ...time, end } : time;
}

function timeFromNow(minutes: number, now: TimeText): SpokenTime {
  const start = minutesOfTime(now) + minutes;
  return { start: start % DAY, day: Math.floor(start / DAY), fromNow: true };
}

/** A series keeps its hours, whatever the time at which it is written down. */
export function inSeries({ start, end, day }: SpokenTime): SpokenTime {
  return { start, ...(end !== undefined && { end }), ...(day !== undefined && { day }) };
}

/** How many days from today a time comes next. After midnight, 半夜两点 belongs to the night that is on. */
export function daysAhead(time: SpokenTime, now: TimeText): number {
  if (!time.day && time.start - DAY > minutesOfTime(now)) return -1;
  return time.day ?? (isOver(time, now) ? 1 : 0);
}

/** Whether a time needs no day beside it: 晚上九点 is tonight's, and 凌晨三点 that of the coming night. */
export function isOfThisDay(time: SpokenTime, now: TimeText): boolean {
  return time.tellsDay === true && (time.start < DAWN || !isOver(time, now));
}

/** Whether it is too late today for a time that could be today's. */
export function isOver(time: SpokenTime, now: TimeText): boolean {
  const { start, end = start, partEnds } = laterToday(time, now);
  const minutes = minutesOfTime(now);
  if (partEnds !== undefined) return nextHour(minutes) >= partEnds;
  return start < minutes && end >= start && end < minutes;
}

/**
 * The time as people mean it today: in the evening, 9点 is still to come, and this afternoon begins now,
 * not at the hour at which people usually begin.
 */
export function laterToday(time: SpokenTime, now: TimeText): SpokenTime {
  const { start, end = start, partEnds, eitherHalf } = time;
  const minutes = minutesOfTime(now);
  const next = partEnds === undefined ? start + HALF_DAY : nextHour(minutes);
  const isPast = start < minutes && (partEnds !== undefined || end < minutes);
  const isLeft =
    partEnds === undefined ? eitherHalf && next < DAY && next >= minutes : next < partEnds;
  if (!isPast || !isLeft) return time;
  return { ...time, start: next, ...(time.end && { end: end + next - start }) };
}

function nextHour(minutes: number): number {
  return (Math.floor(minutes / 60) + 1) * 60;
}

/** An event can't have an end without a start; the title keeps such an end. */
function readEnd(sentence: Sentence): Clock | null {
  return sentence.take(END, ({ words, before }) =>
    SINGLE.test(before) || PART_ALONE.test(before) ? clockOf(words.end) : null,
  );
}

function readClocks(sentence: Sentence, pattern: RegExp): SpokenTime | null {
  const found = sentence.take(pattern, ({ words, before, after }) => {
    const start = isUntil(before) ? null : clockOf(words.start);
    const end = words.end ? clockOf(words.end) : undefined;
    return start && end !== null ? { start, end, before, after } : null;
  });
  if (!found) return null;

  let { part } = found.start;
  if (!part && PART_BEFORE.test(found.before)) {
    part = sentence.take(PART_BEFORE, ({ words }) => DAY_PARTS[words.part ?? '']) ?? undefined;
  }
  const tellsDay = part && !MAYBE_DAY.test(found.before);
  part ??= ACTIVITIES.find(([words]) => words.test(found.before + found.after))?.[1];
  const start = startOf({ ...found.start, part });
  return {
    start,
    ...(found.end && { end: endOf(found.end, start) }),
    ...(part?.day !== undefined && { day: part.day }),
    ...(!part && !found.start.exact && !found.start.inDigits && { eitherHalf: true as const }),
    ...(tellsDay && { tellsDay }),
  };
}

function readPart(sentence: Sentence): SpokenTime | null {
  return sentence.take(PART_ALONE, ({ words, before }) => {
    if (isUntil(before)) return null;
    const { usual = 0, to = 24, day } = DAY_PARTS[words.part ?? ''] ?? {};
    return {
      start: usual * 60,
      partEnds: to * 60,
      ...(day !== undefined && { day }),
      ...(!MAYBE_DAY.test(before) && { tellsDay: true as const }),
    };
  });
}

/** The end that follows from a length. A length that passes midnight stays in the title. */
function readLength(sentence: Sentence, start: number): number | null {
  return sentence.take(LENGTH, ({ words }) => {
    const length = minutesOf(words.length);
    return length && (start % DAY) + length < DAY ? start + length : null;
  });
}

function clockOf(text = ''): Clock | null {
  const [half] = /[ap](?=m$)/i.exec(text) ?? [];
  const words = CLOCK_WORDS.exec(text.replace(/\s?[ap]m$/i, ''))?.groups ?? {};
  const part = half ? { from: /a/i.test(half) ? 0 : 12 } : DAY_PARTS[words.part ?? ''];
  const inDigits = words.sign === ':';
  const hour = cnNum(words.hour ?? '');
  const minute = minuteOf(words.minutes);
  if (hour === null || hour > (inDigits ? 23 : 24) || (inDigits && minute === null)) return null;
  return {
    part,
    minutes: hour * 60 + (minute ?? 0),
    exact: hour > 12 || (!part && (hour === 0 || /^0/.test(words.hour ?? ''))),
    inDigits,
  };
}

function minuteOf(text = ''): number | null {
  if (text === '半') return 30;
  if (text.endsWith('刻')) return /^[1一]/.test(text) ? 15 : 45;
  const minute = cnNum(text.replace(/[分整]$/, '') || '0');
  return minute !== null && minute < 60 ? minute : null;
}

function startOf({ part, minutes, exact, inDigits }: Clock): number {
  // 5:30 is in the morning, but 下午5:30 isn't.
  const asWritten = exact || (inDigits && !part);
  return asWritten ? minutes : onwards((part?.from ?? FIRST_HOUR) * 60, minutes);
}

/** An end that names no part of the day is the first such time after the start. */
function endOf(clock: Clock, start: number): number {
  return clock.part || clock.exact ? startOf(clock) : onwards(start + 1, clock.minutes);
}

/** The first time from `from` on at which a 12-hour clock shows these minutes. */
export function onwards(from: number, minutes: number): number {
  return from + ((((minutes - from) % HALF_DAY) + HALF_DAY) % HALF_DAY);
}
