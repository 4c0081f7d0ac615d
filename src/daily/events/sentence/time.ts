import { minutesOfTime, type TimeText, timeOfMinutes } from '@/base/dates';
import { partSign } from './notations';
import { CLOCK, DAY_END, isUntil, minutesOf, PART, SHORT_LENGTH } from './phrases';
import { ASK, ASKED_FROM_NOW, ASKED_HOUR, ASKED_PART } from './reminders';
import type { Found, Sentence } from './sentence';
import { numberOf, pattern, patterns, sign } from './signs';
import { DAY_PARTS, type DayPart } from './words';

/** In minutes after the midnight at which the day begins; from 1440 on, the time is on a later day. */
export interface SpokenTime {
  start: number;
  end?: number;
  /** The sentence names no hour but a part of the day, which ends here. */
  partEnds?: number;
  /** It counts from this minute: 半小时后. */
  fromNow?: true;
  /** Nothing says in which half of the day it is: 9点, or 5:30 once that is over. */
  eitherHalf?: true;
  /** 3:00 is taken for 15:00, and 6点 for 18:00, and may be this one. */
  beforeNoon?: TimeText;
  /** It stands on a 24-hour clock: 19:00. */
  exact?: true;
  /** It names a part of the day, and the words before it can be no other day: 晚上九点. */
  tellsDay?: true;
  /** The sentence names further hours: 早晚8点. */
  several?: true;
  /** Somebody wants to be woken or told right then. */
  isAsked?: true;
  /** So many minutes before it comes a reminder that has an hour of its own. */
  lead?: number;
}

const PAUSE = /[,。;]/;

/** What people do at one time of the day only tells the half of the day, too: 7点起床, 9点睡觉. */
const ACTIVITIES: [words: RegExp, part: DayPart][] = [
  [/下班|放工/, { from: 12 }],
  [/起[床身]|[点半\d]起来|日出|升旗|早[饭餐茶会读自操课班市起]|晨[跑练会读]/, { from: 3 }],
  [/上学|送(?:小?孩|娃|儿子|女儿)/, { from: 6 }],
  [/晚上?[饭餐宴场班]|晚会|晚自习|夜[跑场市]/, { from: 12 }],
  [/夜[宵班]|睡觉|睡前/, { from: 16 }],
];

/** A plane at 6点 may leave in the morning, but nobody has a meeting then. */
const MAY_BE_EARLY = /飞机|航班|高铁|动车|火车|机场|出[发门]|集合|跑步|爬山|钓鱼/;

const DAWN = 360;
const EVENING = 1020;
const HALF_DAY = 720;
export const DAY_MINUTES = 1440;
/** Without a word for the part of the day, 7点 is in the morning and 6点 in the evening. */
const FIRST_HOUR = 7;
/** 7点 and 8点 are in the evening, too, right before such words: 8点吃饭, but not 8点爬山再吃饭 and 8点吃饭后吃药. */
const FIRST_HOUR_OUT = 9;
const GOES_OUT =
  /^\s?的?(?:[和跟].{1,4}?)?(?:.起)?去?(?:.{0,2}(?:聚[会餐]|火锅|烧烤)|约会(?![议计])|[吃食]饭|看演|看?(?:电影|话剧)|[唱Kk]歌|唱[Kk]|喝酒)(?![前后])/;
/** 5点 and 6点 are in the morning if somebody is to be woken: 5点叫我起床, but not 5点叫我接孩子. */
const FIRST_HOUR_UP = 5;
/** 叫我起床，明天7点, 叫我6点起床, 6点的闹钟; the hour stands at the bar. */
const WAKES = pattern(
  '(?:闹钟|叫我起床|叫醒我)[\\s,]*D?\\s?\\||叫我\\s?\\|\\s?起|\\|\\s?(?:叫我(?:起|[\\s,]|$)|叫醒|的?闹钟)',
);
const ASKS = new RegExp(`^\\s?(?:${ASK})`);

const CLOCK_PARTS = pattern(
  '^(?<part>P|早|晚|[ap]m)?晚?\\s?(?<hour>N)(?:(?<colon>:)|\\.)?(?:点钟?|时)?(?<half>半)?(?<minute>N)?(?<quarter>刻)?分? ?(?<m>[ap]m)?',
);
const TO = '\\s?[到至~-]{1,2}\\s?';
/** 早上8点和晚上8点, 早8点晚8点 */
const OTHERS = `(?<others>(?: ?[、,和跟及与或]? ?${CLOCK}(?:${TO}${CLOCK})?)*)`;
/** 3点到5点, 下午3-5点半; then 每天8、12、18点, then 3点, and 早八, as students call a class */
const CLOCKS = patterns(
  `(?<start>${CLOCK}|${PART}N)${TO}(?<next>D|次日|第N天)?(?<end>${CLOCK})${OTHERS}`,
  `(?<start>${PART}(?<!^ )N)(?<others>(?:、N)*、${CLOCK})`,
  `(?<start>${CLOCK})${OTHERS}`,
  `(?<![没早])(?<start>早[${sign('N', 7)}-${sign('N', 10)}])(?![分天达月晚]|.*(?:P|N[点:]))`,
);
/** 今天下午, 周六晚上吃火锅 */
const DAY_PART = patterns('(?<part>P)');
/** Where the title keeps 晚, it tells the half of the day all the same: 周五晚课7点, 明天晚班4点, but not 周五晚来半小时 */
const PART_BEFORE = patterns(
  '(?<part>P)',
  `(?<=${DAY_END}|\\n)(?=晚(?![起点些啲]|到[公校单]|.{0,2}${SHORT_LENGTH}))`,
);
/** A shift or a dinner of that kind may begin before the evening does. */
const AFTERNOON: DayPart = { from: 13 };
const DAY_AHEAD = pattern('(?<!F的?)前N个?[天周]\\s?$');
/** The hour behind the second of two days is not that of the first: 周五聚餐，周日下午3点看牙 */
const SECOND_DAY = pattern('(?<first>W|D)[^]*[一-龥]{2}[^]*(?<second>W|D)\\s?$');
const NO_OTHER_DAY = '(?:(?!P|W|D|F|N[号日])[^])*$';
/** Behind an evening, 凌晨 is that of the next day: 今晚看球，凌晨3点 */
const AFTER_EVENING = pattern(partSign('晚上') + NO_OTHER_DAY);
const TODAY = pattern(sign('D', 0) + NO_OTHER_DAY);
/** 6:30早上跑步, 5:00 清晨跑步 */
const BEFORE_MORNING = pattern(`^\\s?[${['凌晨', '清晨', '早上', '上午'].map(partSign).join('')}]`);
/** What may be a day that no reader knows: 愚人节晚上, 4月第二个周六，中午 */
const MAYBE_DAY = pattern('W|N月|(?:[节日天号月年周末初底前后旬那当]|N|D|F)[\\s,]*$');
/** What stands before an hour, and not before a bit of something: 周五一点开会, 买一点水果 */
const AFTER_DAY = pattern('(?:[\\s,天日号末午晨上到至~-]|W|D|P)(?:大[概约]是?)?$');

/** Right behind another day, an hour is that day's, and so it is behind another part of the day. */
const BEHIND_DAY = pattern(`${DAY_END}\\s?$`);
const OTHER_PART = pattern('P');
/** Between a part of the day and its hour, these tell of nothing else: 早上，大概六点吃药 */
const ONLY_PAUSE = /^[ ,的]*(?:大[概约]是?)?$/;
/** With these, an hour behind a pause is still that of the morning: 早上去爬山，5点半集合 */
const STARTS = /^\s?(?:[起出到见签入]|上车|集合|开始|碰头|[,。;]?\s*$)/;
/** With these, it isn't, with or without a pause: 明早送孩子5点接 */
const ENDS_LATER = /^\s?(?:去?接|[放聚吃回]|下班)/;

/** An end with other words between it and the start, and a length: 3点开会到5点, 3点开会两小时 */
const ENDS = patterns(`[到至]\\s?(?<end>${CLOCK})`, `(?:持续|开)?(?<length>${SHORT_LENGTH})`);
/** 过10分钟, 半小时后 */
const FROM_NOW = patterns(
  `(?:再|\\s)过 ?(?<length>${SHORT_LENGTH})(?:[以之]?后)?`,
  `(?<length>${SHORT_LENGTH})[以之过]?后`,
);

/** How long before an event its reminder can be: in 下午3点家长会，5点提醒我接孩子, 5点 is for something else. */
const MAX_LEAD = 360;

/** A time as the user wrote it. */
interface Clock {
  part: DayPart | undefined;
  /** After 0:00, on a 12-hour or a 24-hour clock. */
  minutes: number;
  /** The hour can only belong to a 24-hour clock. */
  exact: boolean;
  inDigits: boolean;
}

/**
 * The time that a sentence names, with an end or a length if it gives one, or null.
 *
 * @param isAtHour it names an hour right before 提醒
 * @param was the old time of what has been moved
 */
export function readTime(
  sentence: Sentence,
  now: TimeText,
  isAtHour: boolean,
  was?: SpokenTime | null,
): SpokenTime | null {
  const fromNow = ({ words }: Found): SpokenTime => ({
    start: minutesOfTime(now) + minutesOf(words.length),
    fromNow: true,
  });
  const time =
    (isAtHour
      ? (sentence.take(ASKED_FROM_NOW, fromNow) ?? readPart(sentence, ASKED_PART))
      : null) ??
    readClock(sentence, was) ??
    sentence.take(FROM_NOW, fromNow) ??
    readPart(sentence, DAY_PART, was);
  if (!time || time.fromNow) return time;
  const lead = (isAtHour && readLead(sentence, time.start)) || undefined;
  // What has been moved lasts as long as before.
  const last = was?.end && was.end + time.start - was.start;
  const tellsDay = time.tellsDay ?? was?.tellsDay;
  return { ...time, tellsDay, lead, end: time.end ?? readEnd(sentence, time.start) ?? last };
}

/** When a time comes next, as people mean it, and how many days from today that is. */
export function nextTime(time: SpokenTime, now: TimeText): { time: SpokenTime; days: number } {
  const { start, end = start, partEnds, eitherHalf } = time;
  const minutes = minutesOfTime(now);
  // After midnight, 半夜两点 belongs to the night that is on.
  if (!time.fromNow && start - DAY_MINUTES > minutes) return { time, days: -1 };
  if (start >= minutes || (!partEnds && end >= minutes)) return { time, days: 0 };
  // In the evening, 9点 is still to come, and this afternoon begins now, not at its usual hour.
  const later = partEnds ? (Math.floor(minutes / 60) + 1) * 60 : start + HALF_DAY;
  const isLeft = partEnds
    ? later < partEnds
    : eitherHalf && later < DAY_MINUTES && later >= minutes;
  if (!isLeft) return { time, days: 1 };
  return { time: { start: later, end: time.end && end + later - start }, days: 0 };
}

/** Whether a time needs no day beside it: 晚上九点 is tonight's, and 凌晨三点 that of the coming night. */
export function isOfThisDay(time: SpokenTime, now: TimeText): boolean {
  return time.tellsDay === true && (time.start < DAWN || nextTime(time, now).days < 1);
}

function readClock(sentence: Sentence, was?: SpokenTime | null): SpokenTime | null {
  const found = sentence.take(CLOCKS, (match) => {
    const { words, before } = match;
    const start = isBit(match) || isOther(before) ? null : clockOf(words.start);
    const end = words.end ? clockOf(words.end) : undefined;
    // 明晚10点到明早6点, but an event can't end days later.
    const isLater = words.next && start && end && startOf(end) >= startOf(start);
    if (!start || end === null || isLater) return null;
    return { ...match, ...onOneClock(start, end, words.end, sentence.spoken) };
  });
  if (!found) return null;

  const { part: own } = found.start;
  const named = own ? { part: own, before: found.before } : readPartBefore(sentence, found);
  const tellsDay = named && !MAYBE_DAY.test(named.before);
  const isExact = found.start.exact;
  const part = named?.part ?? (isExact ? undefined : partOfActivity(sentence.spoken, found));
  const isAlarm = WAKES.test(`${found.before}|${found.after}`);
  const usualHour = isAlarm ? FIRST_HOUR_UP : FIRST_HOUR;
  const firstHour = GOES_OUT.test(found.after) ? FIRST_HOUR_OUT : usualHour;
  // 2:30 is in the afternoon, but 02:30 isn't, nor is an alarm at 4:30.
  const { minutes } = found.start;
  const isFixed =
    isAlarm || isExact || found.typed.startsWith('0') || BEFORE_MORNING.test(found.after);
  const isAfternoon = minutes >= 60 && minutes < 300 && !isFixed;
  const inDigits = found.start.inDigits && !isAfternoon;
  const exact = !part && (found.start.exact || inDigits);
  // In 今晚10点的航班延误到凌晨1点, the evening has been taken out.
  const isAfterEvening =
    AFTER_EVENING.test(found.before) ||
    (was && was.start >= EVENING && !BEHIND_DAY.test(found.before));
  const start =
    was && !part && !(exact && (was.exact || BEHIND_DAY.test(found.before)))
      ? startOf({ ...found.start, inDigits: false }, firstHourNear(was.start))
      : startOf({ ...found.start, part, inDigits }, firstHour) +
        (own?.from === 0 && isAfterEvening ? DAY_MINUTES : 0);
  const isFree = !part && !was;
  // Once 5:30 is over, 17:30 is meant, as with 5点半, and 今天7:30 is 19:30. 今天10:00-12:00 stays, and is over.
  const isLater =
    !isFixed &&
    ((!found.end && TODAY.test(found.before)) ||
      startOf({ ...found.start, inDigits: false }, firstHour) > start);
  const isEarly = minutes >= 300 && MAY_BE_EARLY.test(sentence.spoken);
  const isGuess = (found.start.inDigits || isEarly) && start > minutes;
  return {
    start,
    ...(exact && { exact }),
    ...(found.end && { end: endOf(found.end, start, found.words.next ? DAY_MINUTES : start) }),
    ...(isFree && (!exact || isLater) && { eitherHalf: true as const }),
    ...(isFree && isGuess && { beforeNoon: timeOfMinutes(minutes) }),
    ...(tellsDay && { tellsDay }),
    ...((isAlarm || ASKS.test(found.after)) && { isAsked: true as const }),
    ...((found.words.others || found.text.includes('早晚')) && { several: true as const }),
  };
}

/** These end in the evening: 英语课19:00-8:30 */
const LESSONS = /[课习]|托管/;

/** Two hours of which only one tells on what clock they stand. */
function onOneClock(start: Clock, end: Clock | undefined, endText = '', spoken = '') {
  if (!end || start.part) return { start, end };
  // 2:30-3:30pm, 11-1pm
  if (/[ap]m$/i.test(endText)) {
    const minutes = onwards(startOf(end) - HALF_DAY + 1, start.minutes);
    return { start: { ...start, minutes, exact: true }, end };
  }
  // 6时至14时, and 17:00-8:00值班, but 15:00-5:00 is no whole night.
  const isNight = start.minutes >= EVENING && end.inDigits && !LESSONS.test(spoken);
  return {
    start: { ...start, exact: start.exact || end.exact },
    end: { ...end, exact: end.exact || isNight },
  };
}

/** The part of the day to which an hour belongs, with other words between them: 明早我们6点出发 */
function readPartBefore(
  sentence: Sentence,
  { start, before, after }: Found & { start: Clock },
): { part: DayPart; before: string } | null {
  return sentence.take(PART_BEFORE, (earlier, row) => {
    const part = row === 0 ? partOf(earlier.words.part) : AFTERNOON;
    if (!part || earlier.before.length >= before.length) return null;
    const between = before.slice(earlier.before.length + 1);
    const isOther =
      OTHER_PART.test(between) ||
      BEHIND_DAY.test(between) ||
      isPast(part, startOf({ ...start, part }), between, after);
    return isOther ? null : { part, before: earlier.before };
  });
}

/** Whether a morning is over at an hour that is named behind it: 上午开会，3点接孩子 */
function isPast(part: DayPart, start: number, between: string, after: string): boolean {
  if (part.from >= 12) return false;
  const { first = 0, to = 12 } = part;
  const isPart = start >= 60 * first && start < 60 * to;
  if (ONLY_PAUSE.test(between)) return !isPart;
  const isEarly = part === DAY_PARTS.早;
  const isLoose = isEarly || /[\s,。;]|然后/.test(between);
  // Who leaves early does so in the afternoon: 明天早收工5点
  if (!isPart || (isEarly && /^(?:[收关放]|下班)/.test(between))) return true;
  return isLoose ? !STARTS.test(after) : ENDS_LATER.test(after);
}

/** What is done tells the half of the day, but not in a later clause: 9点开会，下班后去超市 */
function partOfActivity(spoken: string, { before, after }: Found): DayPart | undefined {
  // In 明天7点，和同学吃晚饭, the next clause is the event.
  const isAlone = /^\s?[,。;]/.test(after) && !/[一-龥]{2}/.test(before);
  const later = after.split(PAUSE).length - (isAlone ? 2 : 1);
  const clauses = spoken.split(PAUSE);
  const upToHour = clauses.slice(0, clauses.length - later).join();
  return ACTIVITIES.find(([words]) => words.test(upToHour))?.[1];
}

/** Whether 一点 is a bit of something: 买一点水果 */
export const isBit = ({ typed, before }: Found) =>
  /^一[点點]$/.test(typed) && !AFTER_DAY.test(before);

/** Whether these words lead to an end, or to another day: 手术，提前一天晚上10点禁食. */
const isOther = (before: string) =>
  isUntil(before) || DAY_AHEAD.test(before) || isOfSecondDay(before);

/** 今天收到通知，周五下午3点开会 may speak of one day. */
function isOfSecondDay(before: string): boolean {
  const { first = '', second = '' } = SECOND_DAY.exec(before)?.groups ?? {};
  return first !== second && first.charCodeAt(0) >> 8 === second.charCodeAt(0) >> 8;
}

function readPart(
  sentence: Sentence,
  parts: readonly RegExp[],
  was?: SpokenTime | null,
): SpokenTime | null {
  return sentence.take(parts, ({ words, before }) => {
    const { from = 0, usual, to = 24 } = partOf(words.part) ?? {};
    if (!usual || isOther(before)) return null;
    // 今晚8点的课改到明晚 keeps its hour.
    if (was && was.start >= from * 60 && was.start < to * 60) return { start: was.start };
    const tellsDay = !MAYBE_DAY.test(before);
    return { start: usual * 60, partEnds: to * 60, ...(tellsDay && { tellsDay }) };
  });
}

function readEnd(sentence: Sentence, start: number): number | null {
  return sentence.take(ENDS, ({ words, before, after }) => {
    if (words.end) {
      const end = isUntil(`${before}到`) ? clockOf(words.end) : null;
      return end && endOf(end, start);
    }
    // A length that passes midnight stays in the title.
    const length = minutesOf(words.length);
    const isLength =
      !/(?:[每隔前后早晚迟到挪推]|保留|每人|空腹|禁食|憋尿)\s?$/.test(before) &&
      !/^[前后内]/.test(after);
    return isLength && (start % DAY_MINUTES) + length < DAY_MINUTES ? start + length : null;
  });
}

function readLead(sentence: Sentence, start: number): number | null {
  return sentence.take(ASKED_HOUR, ({ words }) => {
    const clock = clockOf(words.clock);
    if (!clock) return null;
    const lead = start - startOf({ ...clock, inDigits: false }, (start - MAX_LEAD) / 60);
    return lead >= 0 && lead <= MAX_LEAD ? lead : null;
  });
}

function partOf(word = ''): DayPart | undefined {
  return Object.values(DAY_PARTS)[numberOf(word) ?? -1] ?? DAY_PARTS[word.toLowerCase()];
}

function clockOf(text = ''): Clock | null {
  const words = CLOCK_PARTS.exec(text)?.groups ?? {};
  const { colon, half, quarter } = words;
  const part = partOf(words.m ?? words.part);
  const hour = numberOf(words.hour);
  const number = numberOf(words.minute) ?? 0;
  const minute = half ? 30 : quarter ? 15 * number : number;
  if (hour === null || hour > 24 || minute > 59) return null;
  return {
    part,
    minutes: hour * 60 + minute,
    exact: hour > 12 || hour === 0,
    inDigits: colon !== undefined,
  };
}

function startOf({ part, minutes, exact, inDigits }: Clock, firstHour = FIRST_HOUR): number {
  // 5:30 is in the morning, but 下午5:30 isn't, and 晚上0点 is the midnight that comes.
  const isMidnight = minutes < 60 && part !== undefined && part.from >= 12;
  const asWritten = (exact && !isMidnight) || (inDigits && !part);
  return asWritten ? minutes : onwards((part?.from ?? firstHour) * 60, minutes);
}

/** An end that names no part of the day is the first such time after the start. */
function endOf(clock: Clock, start: number, after = start): number {
  const end = clock.part || clock.exact ? startOf(clock) : onwards(after + 1, clock.minutes);
  return end < start ? end + DAY_MINUTES : end;
}

/**
 * From which hour on a new one is looked for that names no part of the day: 今晚7点的课改到8点 is at 20:00,
 * 上午9点的会改到3点 at 15:00, and 下午4点的会改到10点 at 10:00.
 */
const firstHourNear = (was: number) =>
  (was < HALF_DAY ? Math.min(was - 60, DAWN) : Math.max(was - 480, 540)) / 60;

/** The first time from `from` on at which a 12-hour clock shows these minutes. */
function onwards(from: number, minutes: number): number {
  return from + ((((minutes - from) % HALF_DAY) + HALF_DAY) % HALF_DAY);
}
