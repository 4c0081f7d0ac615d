import { addDays, addMonths, type DateText, weekdayOf } from '@/base/dates';
import { DATES, type DaysFrom, type SpokenDay } from './dates';
import { CLAUSE_END, DAY, isUntil, lengthIn, minutesOf } from './phrases';
import { ASK } from './reminders';
import type { Found, Sentence } from './sentence';
import { pattern, patterns } from './signs';

/** Leads to the last of several days: 5月1日到5日. The first one has been taken out, and left a line break. */
const TO = '\\n\\s?起?[到至~-]{1,2}\\s?';
const FIRST = patterns(...DATES.map(([day]) => day));
const LAST = patterns(...DATES.map(([day]) => `${TO}(?:${day})`));
/** Behind a date, people say the same day in another way: 12月25日（周四）, 12/25(四), 5月23日（农历四月初七） */
const SAME_DAY = patterns(
  '\\n[ ,(]*(?<weekday>W)\\)?',
  '\\n ?\\((?<weekday>N|日)\\)',
  '\\n ?\\(农历(?<lunar>N月)[^)]*\\)',
);

/** Behind the day of something that is done, a notice asks for another: 您5月10日提交的申请已受理，请于5月20日领取 */
const ASKED_LATER = pattern('^[^,。;的]+的[^,。;]*已[^]*请[于在](?:W|D|N[月号日/])');
/** Follows one of several days that can't be taken out whole, so that the title has to keep them: 明后天 */
const OTHER_DAYS = pattern(`^\\s?(?:、N|(?:、|或者?|[和跟])\\s?${DAY}|D)`);
/** An hour has been taken out between two days, and an event can't go from one to the other: 周五晚上到周日 */
const TO_DAY = pattern(`^${TO}${DAY}`);
const ANY_DAY = pattern(`${DAY}|N月|初N`);
/** A festival, a weekend or the end of a month only counts if no other day is named: 元旦晚会排练周五 */
const VAGUE = pattern('F[^号日]*$|[底末]$');

/** Where a day with a dot may stand, at the bar: 国庆10.2婚礼, 国庆婚礼10.2, but not 国庆买10.5寸平板 */
const BESIDE_FESTIVAL = /[^一-龥]\||\|[\s,)到至~-]/;

/** Marks the date at the bar as the beginning of a series: 每周五游泳，5月1日起, 每21天化疗，下次5月8日 */
const FROM_HERE = /\|\s*(?:起|开始|[之以]后|[到至~-])|(?:下次[是在]?|[\s,]从)\s?\|/;
/**
 * A day behind the series or before 前 is none: 每周五交周日的菜单, 月底前每天跑步. The series has been taken out, and
 * left a line break.
 */
const AFTER_SERIES = /\n\s*\S/;
const BEFORE_IT = /^ ?[之以]?前/;
const UP_TO = /[到至]\s?$/;

/** Where 8点提醒 stood: the hour and 提醒 have been taken out, and left a line break each. */
const ASKED = new RegExp(`\\n\\s*(?:\\n|${ASK})`);
/** A day that stands by itself is that of the reminder: 晚上8点提醒我开会，明天, 早上8点提醒我吃药，10月20号开始 */
const ALONE = /[ ,]\|\s*(?:[\n,]|$)|\|\s?(?:起|开始)\s*(?:,|$)|从\|\s?起/;

/** What is done on each of the days: 吃到10月20日, 吃两周 */
const AGAIN = '连?[吃服喝用喂滴涂敷贴换泡打练跑学上做]';
const DAYS = `(?<length>${lengthIn('天|周')})`;
/** 明天起三天露营, then 出差三天, 玩三天两夜, 吃药，吃两周, then within words that have to stay: 请三天假 */
const LENGTHS = patterns(
  `\\n ?(?:起 ?(?:连续|连着)?|连续|连着)${DAYS}(?!N|W|[内后前的])`,
  `(?:,\\s?${AGAIN})?(?:连续|连着|为期|N?共)?${DAYS}(?:N[晚夜])?(?:左右)?(?<!孕N周)${CLAUSE_END}`,
  // 出差3日, but not 下月3日 and 下周交报告15日
  `(?<=出差|旅[游行]|培训|[请休]假|住院|吃药|玩)(?<length>N日)${CLAUSE_END}`,
  `(?=出${DAYS}差|住(?<nights>N)晚)`,
  `(?=${DAYS}的?(?:游|[年病产婚事]?假|[培集]训))`,
);
/** Between the day and such words, these tell that it's only spoken of: 周五订三日游 */
const SPOKEN_OF = /\n[^\n]*[订付问批交报发申讨开询通备]|^[^\n]*$/;
/** 吃药，吃到10月20日, 交周报，一直到6月30日, 到2月28日为止, 写日记，到6月30日 */
const ENDS = patterns(
  ...DATES.map(
    ([day]) =>
      `(?<lead>,?\\s?(?:N?直|${AGAIN})+|)[到至] ?(?:${day})(?:(?<until>为?止|结束|(?<=,\\s?[到至][^,]*)${CLAUSE_END})|)`,
  ),
);
/** After these, a number of days tells something else: 推迟三天, 还有三天 */
const NOT_LASTING =
  /(?:[第每前后过近晚早迟满离距剩等隔头了停]|宝宝|恋爱|相识|还差|[还只]有|延[期长]?|至少|不到|倒计时)\s?$/;

function read(found: Found, row: number, from: DaysFrom): SpokenDay | null {
  const day = DATES[row]?.[1](found, from) ?? null;
  return typeof day === 'string' ? { date: day } : day;
}

/**
 * The days that a sentence names, or null.
 *
 * @param hasDays the event is a series that names its days. Another date then only counts as its
 *   beginning: 每周五交周日的菜单 has none.
 * @param isAsked it names the hour of a reminder. A day behind that belongs to what the reminder speaks of.
 */
export function readDays(
  sentence: Sentence,
  from: DaysFrom,
  { hasDays, isAsked }: { hasDays: boolean; isAsked: boolean },
): SpokenDay | null {
  let kept: SpokenDay | null = null;
  const first = sentence.take(FIRST, (found, row) => {
    const { text, typed, before, after } = found;
    const [rest = ''] = after.split(ASKED);
    const isVague = VAGUE.test(text + typed) && ANY_DAY.test(rest) && !/^\s?[到至~-]/.test(rest);
    const day =
      kept || isVague || isUntil(before) || ASKED_LATER.test(after) ? null : read(found, row, from);
    // 每天7.30起床 has an hour there.
    const isOther =
      text.includes('.') ||
      AFTER_SERIES.test(before) ||
      BEFORE_IT.test(after) ||
      UP_TO.test(before);
    const begins = FROM_HERE.test(`${before}|${after}`) || !isOther;
    if (!day || (hasDays && !begins)) return null;
    if (isAsked && ASKED.test(before) && !ALONE.test(`${before}|${after}`)) {
      kept = { date: from.weekday };
    } else if (OTHER_DAYS.test(after) || TO_DAY.test(after)) {
      kept = { ...day, several: true };
    }
    return kept ? null : { day, place: before.length };
  });
  if (!first) return kept;
  const { day, place } = readBeside(sentence, first.day, from) ?? first;
  // On a Wednesday, 今晚9点提醒我周三交报告 speaks of the next one, so that stays in the title.
  const takeSameDay = (date: DateText) =>
    sentence.take(SAME_DAY, ({ words, number, before }) =>
      before.length === place && (words.lunar || weekdayOf(date) === number('weekday'))
        ? true
        : null,
    );
  takeSameDay(day.date);
  const last = sentence.take(LAST, (found, row) => {
    const { date } = day;
    const rest: DaysFrom = { today: from.today, date, weekday: date, dots: 'anywhere' };
    const end = read(found, row, rest);
    return end && end.date > date ? end.date : null;
  });
  if (!last) return day;
  takeSameDay(last);
  const days = { ...day, last };
  return from.series && !hasDays ? days : orBegun(days, from.today);
}

/** A day with a dot that lies near the festival beside it: 国庆10.2同学婚礼, and 國慶10.10 in Taiwan */
function readBeside(sentence: Sentence, { name, date }: SpokenDay, from: DaysFrom) {
  const near: DaysFrom = { ...from, date: addDays(date, -7), dots: 'anywhere' };
  return sentence.take(name ? FIRST : [], (found, row) => {
    const isBeside = BESIDE_FESTIVAL.test(`${found.before}|${found.after}`);
    const day = isBeside && found.text.includes('.') ? read(found, row, near) : null;
    const isNear = day && day.date <= addDays(date, 9);
    return isNear ? { day: { ...day, name }, place: found.before.length } : null;
  });
}

/** On 10 February, 2月8日到14日 are the days that have begun, not those of next year. */
function orBegun(days: SpokenDay & { last: DateText }, today: DateText): SpokenDay {
  const { date, last, months = 0 } = days;
  const begun = { date: addMonths(date, -months), last: addMonths(last, -months) };
  return begun.last >= today ? { ...days, ...begun } : days;
}

/**
 * The last of the days that an event lasts, if the sentence says how many: 明天出差三天.
 *
 * @param isOpen it names no first day. Then 每天8点浇花，出差5天 doesn't tell how long the series goes on.
 */
export function readLastDay(
  sentence: Sentence,
  { date }: SpokenDay,
  isOpen: boolean,
): DateText | null {
  return sentence.take(LENGTHS, ({ words, number, text, before }) => {
    if (isOpen && /,\s?[^\s,]+$/.test(before)) return null;
    if (!text && SPOKEN_OF.test(before)) return null;
    if (text.endsWith('日') && number('length') > 9) return null;
    const days = words.nights ? number('nights') + 1 : minutesOf(words.length) / 1440;
    // Another day that is still there is part of no row: 5月1号和3号值班两天
    if (NOT_LASTING.test(before) || ANY_DAY.test(before)) return null;
    return days > 1 && Number.isInteger(days) ? addDays(date, days - 1) : null;
  });
}

/** The last day of a series, if the sentence names it. 周三的课换到周五 and 延长到明天 end none. */
export function readSeriesEnd(sentence: Sentence, from: DaysFrom): DateText | null {
  return sentence.take(ENDS, (found, row) => {
    const { lead, until } = found.words;
    const isEnd = (lead || until !== undefined) && isUntil(`${found.before}${lead}到`);
    return isEnd ? (read(found, row, from)?.date ?? null) : null;
  });
}
