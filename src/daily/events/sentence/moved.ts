import { addDays, addMonths, type DateText, daysBetween, mondayOf } from '@/base/dates';
import type { DaysFrom, SpokenDay } from './dates';
import { ANY_LENGTH, MOVED } from './phrases';
import type { Found } from './sentence';
import { pattern, patterns } from './signs';

/** Leads to the new moment: 改到, 已推迟至, 提前两天到, and 改 alone. */
const MOVED_TO = `(?:现在?|已经?)*(?:(?:${MOVED}|顺延|变更?)(?:\\s?${ANY_LENGTH})?(?:[到至为成]|约[到至]?)了?|(?<![联协外修])[改挪调])`;
/** How a moment begins. */
const MOMENT = '\\s?(?:[下这本月初]|农历|明年|D|W|P|F|N ?(?:[年月号日点:/.-]|个?[天周月]后))';

/** What stands before that is the appointment as it was. */
export const MOVED_FROM = patterns(`^.+?(?=${MOVED_TO}${MOMENT})`);
export const LEADS_TO_NEW = pattern(`^\\s*${MOVED_TO}`);
/** To where something may be moved. */
export const MAYBE_TO = pattern(`${MOVED_TO}${MOMENT}[^,。;提]*`, 'gi');

/** Nothing has been moved yet. */
const NOT_YET = pattern(
  [
    // 周六爬山，下雨改到周日, but not 因下雨改到周日
    '^[^因由]*(?:下雨|如遇[^,]*|的话)[就则天]?\\s*$|如果|万N',
    // 周五的会要不要改到周六
    '要[不是]|可[以否不能]|能[不否]|是否|争取|[建提]议|申请|希望|拒绝|暂定',
  ].join('|'),
);
/** Nor here, unless it is done: 明天打电话把体检改到下周五, but not 跟老师说好了改到周六 */
const TO_DO = pattern(
  '想|问|[不没别][^,\\s]*$|帮我\\s*$|提醒我|说.声|(?:[让后周月]|N|W|D|P|F).*(?:把|发邮件|联系[^我人]|(?:通知|告诉)[一-龥]|[跟和][^的我]*说)',
);
const DONE = /[了好][\s,]*$/;
const ASKS = /[吗?]|(.)不\1|怎么样/;
/** 改 alone may lead to what is changed: 今晚改周五会议材料, 在家改周五的方案 */
const EDITS = pattern('(?:D|P|修)\\|[改挪调](?:D|W|N)|\\|[改挪调](?:D|W|N)[^,\\s]*的');

const HAS_MOMENT = pattern('W|D|P|F|N[月号日点时:/.-]|后|月底|[下这本][周月]');
/** Whether something has a moment that it may yet keep. */
export const isOpen = ({ text, after }: Found) =>
  HAS_MOMENT.test(text) &&
  (NOT_YET.test(text) || ASKS.test(after) || (TO_DO.test(text) && !DONE.test(text)));
export const isEdit = ({ text, after }: Found) => EDITS.test(`${text}|${after}`);

/**
 * From where on the new day is looked for. 下周五的会改到周四 stays in its week, and of two 25ths, the one nearer
 * to the old day is meant; but 提前 leads to a day before the old one, and 推迟 to one after it.
 *
 * @param movedBy the words that lead to the new moment
 */
export function countedFrom(
  { date, name, months = 0 }: SpokenDay,
  from: DaysFrom,
  movedBy: string,
): DaysFrom {
  // On 13 May, 5月5日的会 was last week, and isn't a year ahead. Lunar festivals are about as far apart.
  const last = addMonths(date, name ? -12 : -months);
  const was = daysBetween(last, from.today) < (months === 1 ? 7 : 40) ? last : date;
  const since = (day: DateText, weekday: DateText): DaysFrom => ({
    ...from,
    was,
    date: day > from.date ? day : from.date,
    weekday: weekday > from.weekday ? weekday : from.weekday,
  });
  if (movedBy.includes('提前')) return since(addDays(was, -27), addDays(was, -6));
  if (/[推延]/.test(movedBy)) return since(was, was);
  return since(addDays(was, -14), mondayOf(was));
}
