import { addDays, type DateText, type Moment, type TimeText, timeOfMinutes } from '@/base/dates';
import { hasHan } from '@/base/script/script';
import { type Event, type RawEvent, safeNormalize } from '../event';
import { eventOccurrences } from '../recurrence';
import { type DaysFrom, readDate, readLastDay } from './date';
import { readFestival } from './festivalDate';
import { readLunarDate } from './lunarDate';
import { daysFrom, PLACE, type Reading, type SpokenDays } from './reading';
import { readRepeat, type SpokenRepeat } from './repeat';
import { type Sentence, sentence } from './sentence';
import { daysAhead, inSeries, isOfThisDay, laterToday, readTime, type SpokenTime } from './time';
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
  repeatUntil?: DateText;
  /** The days of a series before the one that the sentence names. */
  exDates?: DateText[];
  /** Minutes ahead. */
  remind: number | null;
  location?: string;
  /** The date was given on the lunar calendar. */
  calendar?: 'lunar';
  /** The sentence names no day that could be read. */
  dayUnknown?: true;
  /** The sentence asks for a yearly series, but the day moves as no repeat does. */
  onlyOnce?: true;
  /** The sentence names further days, which an event can't have. */
  oneOfSeveral?: true;
  /** The parts of the sentence that were understood, as they were typed. */
  recognized: string[];
}

const DAY = 1440;
const UNTITLED = '新日程';

/** The series that are still the same kind after all their days have moved by one. */
const MOVABLE: readonly Event['repeat'][] = ['none', 'daily', 'weekly', 'yearly', 'lunarYearly'];

const AHEAD = new RegExp(`提前(?<length>${lengthIn()})(?:\\s?提醒我?)?`);
/** Whoever has to remind others wants that in the title: 提醒客户续保. */
const OTHERS =
  '客户|同[事学]|学生|员工|大家|[他她]|家[人长]|[租房]客|孩子|[儿女]|老[公婆师板伴]|[爸妈爷奶哥姐弟妹]|父母|外[公婆]';
const REMIND = new RegExp(`(?:记得)?提醒(?!${OTHERS})我?(?:一[下声聲])?`);
/** Words that belonged to a date or a time and are left over after reading it. */
const FILLERS = new RegExp(
  [
    '(?<=\\s)(?:在|要|去|的|把|和|跟|从|起|开始|记得|别忘了|一下)(?=\\s)',
    // 周五前交报告
    '(?<=\\s)(?<!^\\s)(?:[之以]前|[前内](?=[提交完报到写还付做回发送办买订续准确给打填缴]))',
    // 明天起休假, but not 6点起来
    '(?<=^\\s{2,})起(?=[出休请放停戒住值上吃减练执涨连打])',
    // 明儿个一早
    '(?<=^\\s{2,})个(?=[一早上中下晚])',
    // 会议改到周五, 报名截止到周五, 到10点叫我
    `(?:${BEGINS_AT}|(?<=截止)到|(?<=^\\s+)到)(?=\\s)`,
  ].join('|'),
);

/**
 * Reads a sentence like 明天下午3点开会 into the fields of an event. If no event can be what the
 * sentence asks for, the sentence becomes the title of a plain event today.
 *
 * @param typed where the days that it names count from, if it was typed earlier: its 明天 may be over
 */
export function parseQuickEvent(text: string, now: Moment, typed = now): QuickEvent {
  const words = sentence(text);
  // Only Chinese is understood: of an English line the hour would be taken, and the day missed.
  const isForeign = !hasHan(text) && /\p{L}/u.test(text);
  const reading = isForeign ? null : readSentence(words, typed);
  const event = reading && eventOf(reading, namesDay(reading) ? typed : now);
  const checked = event && safeNormalize(quickEventToRaw(event));
  if (checked) {
    // If someone writes 每个工作日 on a Saturday, the series begins on Monday.
    const { date } = checked;
    const exDates = daysUntil(reading.days?.date ?? date, checked);
    return { ...event, date, ...(exDates.length > 0 && { exDates }), recognized: words.taken };
  }
  return {
    title: text.trim(),
    date: now.date,
    allDay: true,
    repeat: 'none',
    remind: null,
    dayUnknown: true,
    recognized: [],
  };
}

export function quickEventToRaw(event: Omit<QuickEvent, 'recognized'>): RawEvent {
  const { title, date, allDay, start, end, repeat, interval, nth, remind, location } = event;
  const { repeatUntil, exDates } = event;
  return {
    title,
    date,
    allDay,
    repeat,
    remind,
    ...(!allDay && { start, ...(end && { end }) }),
    ...(interval && interval > 1 && { interval }),
    ...(nth && { nth }),
    ...(repeatUntil && { repeatUntil }),
    ...(exDates && { exDates }),
    ...(location && { location }),
  };
}

/**
 * The order matters: each reader takes out what it understands, and what is left after the last one is
 * the title. A new phrase is a row in the table of its reader (REPEATS, DATES, LUNAR_DATES, DAY_PARTS),
 * above the rows that would take a part of it, and a case in the tests.
 */
function readSentence(words: Sentence, now: Moment): Reading {
  const series = readRepeat(words);
  const remind =
    words.take(AHEAD, (found) => minutesOf(found.words.length)) ?? words.take(REMIND, () => 0);
  const location = words.take(PLACE, ({ typed }) => typed.slice(1));
  const spoken = readTime(words, now.time);
  const time = spoken && series.repeat !== 'none' ? inSeries(spoken) : spoken;
  const days = time?.day === undefined ? readDays(words, daysFrom(time, now), series, time) : null;
  return { series, remind, location, time, days, title: titleOf(words.rest(FILLERS)) };
}

function readDays(
  words: Sentence,
  from: DaysFrom,
  { repeat, first }: SpokenRepeat,
  time: SpokenTime | null,
): SpokenDays | null {
  const hasDays = first !== undefined;
  const hasHour = time !== null;
  const days =
    (repeat.startsWith('lunar') ? null : readLunarDate(words, from.today)) ??
    readDate(words, from, { hasDays, hasHour }) ??
    (hasDays ? null : readFestival(words, from));
  // An event can't go from an hour of one day to another day.
  const canLast = repeat === 'daily' || (repeat === 'none' && !hasHour);
  return days && canLast ? { ...days, ...readLastDay(words, days) } : days;
}

/** Whether it says on which day, and not only at what time or how often. */
function namesDay({ days, time }: Reading): boolean {
  return days !== null || time?.day !== undefined;
}

/** Null when no event can be what the sentence asks for. */
function eventOf(reading: Reading, now: Moment): Omit<QuickEvent, 'recognized'> | null {
  const { days, remind, location } = reading;
  const series = seriesOf(reading);
  const date = firstDay(reading, series, now);
  if (!date) return null;
  const time =
    reading.time && date === now.date ? laterToday(reading.time, now.time) : reading.time;
  const isNextDay = time !== null && time.start >= DAY;
  if (isNextDay && !MOVABLE.includes(series.repeat)) return null;
  const isKnown =
    namesDay(reading) ||
    (reading.time !== null && isOfThisDay(reading.time, now.time)) ||
    series.first !== undefined ||
    !['none', 'weekly', 'monthly', 'yearly'].includes(series.repeat);
  return {
    title: reading.title || days?.name || UNTITLED,
    date: isNextDay ? addDays(date, 1) : date,
    allDay: time === null,
    ...(time && { start: timeOfMinutes(time.start) }),
    ...(time?.end !== undefined && { end: timeOfMinutes(time.end) }),
    repeat: series.repeat,
    ...(series.interval && { interval: series.interval }),
    ...(series.nth && { nth: series.nth }),
    ...(days?.last && { repeatUntil: days.last }),
    // Who counts the minutes wants to be told when they are over, and who has to remind others, of that.
    remind: remind ?? (time?.fromNow || reading.title.startsWith('提醒') ? 0 : null),
    ...(location && { location }),
    ...((days?.lunar || series.repeat.startsWith('lunar')) && { calendar: 'lunar' as const }),
    ...(!isKnown && { dayUnknown: true as const }),
    ...(reading.series.repeat === 'yearly' &&
      series.repeat === 'none' && { onlyOnce: true as const }),
    ...(days?.several && series.repeat === 'none' && { oneOfSeveral: true as const }),
  };
}

/** The series with what the days say of it: 每年中秋节 follows the moon, and a row of days is daily. */
function seriesOf({ series, days }: Reading): SpokenRepeat & { date?: DateText } {
  if (series.repeat === 'yearly' && days?.yearly !== undefined) {
    return days.yearly ? { ...series, ...days.yearly } : { repeat: 'none' };
  }
  return series.repeat === 'none' && days?.last ? { ...series, repeat: 'daily' } : series;
}

/** A time without a day is the next one to come. */
function firstDay(
  { days, time }: Reading,
  series: ReturnType<typeof seriesOf>,
  now: Moment,
): DateText | null {
  const isAnyDay = ['none', 'daily'].includes(series.repeat);
  const ahead = time && isAnyDay ? daysAhead(time, now.time) : (time?.day ?? 0);
  const named = series.date ?? days?.date ?? addDays(now.date, ahead);
  return series.first ? series.first(named) : named;
}

/** The days of a series before a date. */
function daysUntil(date: DateText, series: Event): DateText[] {
  return [...eventOccurrences(series, series.date, addDays(date, -1))].map((day) => day.date);
}

function titleOf(left: string): string {
  return (
    left
      .replace(/[(（]\s*[)）]/g, ' ')
      .replace(/^[\s，,。、:：]+|[\s，,。、:：的]+$/g, '')
      .replace(/\s+(?=[\s，,。、！!？?])/g, '')
      // 同学聚会，晚上六点，在海底捞
      .replace(/([，,])[\s，,]+(?=\p{Script=Han})/gu, '$1')
      // 我这个月二十号要出差
      .replace(/^我\s+/, '')
      .replace(/^(?:[记記]得|[要得]|的(?![士确]))(?=.)/, '')
      .trim()
  );
}
