import { addDays, daysBetween, type Moment, minutesOfTime } from '@/base/dates';
import { type Event, MAX_REMIND_MINUTES } from '../event';
import { NOTIFY_HOUR } from '../reminderLeads';
import { readDays } from './days';
import { CLOCK, DAY, lengthIn, minutesOf } from './phrases';
import { ASK, ASK_ME, PLEASE } from './reminders';
import { type Found, sentence } from './sentence';
import { pattern, patterns } from './signs';
import { DAY_MINUTES, nextTime, readTime } from './time';

/** From the event: 前一天 and 提前一周 before an hour, 头天, 当天 */
const COUNTED = `提?前(?<length>${lengthIn('天|周')})(?!\\s?(?:${ASK}))|头(?<count>N)?天|(?<same>[当那]天)`;
const ON_DAY = `(?:${COUNTED}|${DAY})\\s?`;
const remindedAt = (moment: string) =>
  patterns(`${PLEASE}(?<moment>${moment})\\s?(?:记得|准时)*(?:${ASK_ME}|(?=提醒))`);
/** The moment stands behind no event, but begins the sentence or belongs to another day: 周一到周五晚上提醒我 */
const NOT_BEHIND = pattern(
  '(?:^\\s*|,[^,]+|[到至~、和跟及与或每的在是从自第节底末前后-]|N个?[号日天月年周]|每[月年周]|W|D|P|F|初N)$',
);
/** Behind a festival, 前一天 is the day of the event itself: 国庆前一天晚上提醒我收拾行李. */
const FESTIVAL = pattern('F的?$');

/** The moment at which somebody wants to be told of the event before it: 体检周四晚上提醒我 */
export function momentOf({ words: { moment = '' }, text, before }: Found): string | null {
  const isCounted = /^(?:提?前|头)/.test(moment);
  const isPolite = !text.startsWith(moment);
  const isBehind = isPolite || /[^\s,][\s,。;(]\s?$/.test(before) || !NOT_BEHIND.test(before);
  return (isCounted ? !FESTIVAL.test(before) : isBehind) ? moment : null;
}

/** On which day somebody wants to be told of an event: 周六爬山，周五晚上提醒我带水 */
export const REMINDED_ON = remindedAt(`${ON_DAY}(?:${CLOCK}|P)?`);
/** At what time of the day: 明晚7点聚餐，中午提醒我订位 */
export const REMINDED_AT = remindedAt(`(?=P)${CLOCK}|P`);
const AHEAD = patterns(COUNTED);

/**
 * How many minutes before an event a moment lies that was named for its reminder. Null if it lies behind the
 * event, or on a day that is over: then it belongs to something else.
 */
export function leadFrom(
  moment: string,
  { date, start, repeat }: Pick<Event, 'date' | 'start' | 'repeat'>,
  now: Moment,
): number | null {
  const words = sentence(moment);
  const count = words.take(AHEAD, ({ words: { same, length }, number }) => {
    if (same) return 0;
    return length ? minutesOf(length) / DAY_MINUTES : number('count') || 1;
  });
  const spoken = readTime(words, now.time, false);
  // 周五 and 30号 are the last ones before the event.
  const from = { today: now.date, date: addDays(date, -27), weekday: addDays(date, -6) };
  const flags = { hasDays: false, isAsked: false };
  const named = count === null ? readDays(words, from, flags)?.date : addDays(date, -count);
  // A whole day has no hour before which 中午 could be, so that is the hour of the event.
  if (!named && !start) return null;
  const day = named ?? date;
  // At 20:15, 今晚 is still to come. A series keeps its hours.
  const isToday = day === now.date && repeat === 'none';
  const time = spoken && isToday ? nextTime(spoken, now.time).time : spoken;
  const morning = NOTIFY_HOUR * 60;
  const minutes = (start ? minutesOfTime(start) : morning) - (time?.start ?? morning);
  const lead = DAY_MINUTES * daysBetween(day, date) + minutes;
  const isAhead = day >= now.date || repeat !== 'none';
  return isAhead && lead >= 0 && lead <= MAX_REMIND_MINUTES ? lead : null;
}
