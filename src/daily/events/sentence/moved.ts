import { addDays, type DateText, mondayOf } from '@/base/dates';
import type { DaysFrom, SpokenDay } from './dates';
import { ANY_LENGTH, DAY, MOVED } from './phrases';
import type { Found } from './sentence';
import { pattern, patterns } from './signs';
import { CLOCK } from './time';

/** Leads to the new moment: 改到, 现推迟至, 提前两天到, and 改 alone. */
const MOVED_TO = `(?:现在?|已经?)*(?:(?:${MOVED}|顺延|变更?|补|排)(?:\\s?${ANY_LENGTH})?(?:[到至为成]|约[到至]?)了?|[改挪调])`;
/** In 改周五的方案, the day tells what is changed. */
const MOMENT = `\\s?(?:${DAY}|农历|P|F|${CLOCK})(?!\\s?的)`;

/** What stands before that is the appointment as it was. */
export const MOVED_FROM = patterns(`^.+?(?=${MOVED_TO}${MOMENT})`);
export const LEADS_TO_NEW = pattern(`^\\s*${MOVED_TO}`);

/** Nothing has been moved yet: 周五的会要不要改到周六, 明天打电话把体检改到下周五 */
const NOT_YET = pattern(
  '想|问|要[不是]|可[以否不]|能[不否]|是否|如果|[建提]议|申请|希望|拒绝|暂定|帮我|通知[一-龥]|说.声|(?:让|N|W|D|P).*把|[不别][^,\\s]*$',
  'i',
);
const ASKS = /[吗?]|行不行/;

export function isMoved({ text, typed, after }: Found): boolean {
  return typed !== '' && !NOT_YET.test(text) && !ASKS.test(after);
}

/** 下周五的会改到周四 stays in its week, and of two 25ths, the one nearer to the old day is meant. */
export function countedFrom(old: SpokenDay, { today, date, weekday }: DaysFrom): DaysFrom {
  const later = (one: DateText, other: DateText) => (one > other ? one : other);
  return {
    today,
    date: later(date, addDays(old.date, -14)),
    weekday: old.months ? weekday : later(weekday, mondayOf(old.date)),
  };
}
