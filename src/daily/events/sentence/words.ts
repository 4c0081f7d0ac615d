/** Words that several readers of a sentence share: the sources of their patterns, and their meaning. */

const ONE_TO_NINE = '一二三四五六七八九';

/** A count, in digits or in Chinese up to ninety-nine. */
export const NUMBER = '(?:(?<!\\d)\\d{1,4}|[零〇一二两三四五六七八九十廿]{1,4})';
/** The characters that can continue a number, for use in square brackets. */
export const DIGITS = '零〇一二三四五六七八九十\\d';
/** Words that show that the number before them is a count, not a day or a minute: 3个人, 10公里. */
export const COUNTED = '分钟|小时|公[里斤]|[个人位次岁元块楼层号桌份]';

export const WEEK = '(?:周|星期|礼拜)';
/** Doesn't match the beginning of 周日程, nor 周一 in 每周一次. */
export const WEEKDAY = `${WEEK}(?:日(?![程历])|[天一二三四五六])(?!次)`;
/** Further weekdays often lack their 周, but then they stand in their order: 周一三五. */
const IN_ORDER =
  '(?:(?<=一)二|(?<=[一二])三|(?<=[一二三])四|(?<=[一二三四])五|(?<=[一二三四五])六)';
/** The signs after (?! make another word of the last one: 周二三亚出差, 周五六级考试, 周六日语课. */
const SHORT_WEEKDAY = `(?:${IN_ORDER}(?![亚里国峡文星川季平道台金级安胡院环甲组姨叔舅姑哥姐]|一(?![起对])|年级|中(?!午)|手(?!工)|班(?![车会]))|(?<=六)日(?![程历本语料文出常用]))`;
/** What follows a weekday when several are named: 周三周五, 周二、周四, 周一三五. */
export const MORE_WEEKDAYS = `(?:、(?:${WEEKDAY}|[一二三四五六日天])|(?:,\\s?|[和跟及与或]|或者)?${WEEKDAY}|${SHORT_WEEKDAY})+(?!${COUNTED}|[点时月十])`;

/** Doesn't match 农历新年, which says nothing about the date beside it. */
export const LUNAR = '(?:农历|阴历)(?!新?年)';
export const LUNAR_MONTH = '(?:十[一二]|[正一二三四五六七八九十冬腊]|\\d{1,2})';
/** 初一 to 初十; there is no 初十五. */
export const LUNAR_FIRST_DAYS = `初(?:[${ONE_TO_NINE}]|十(?![二三四五六七八九]))`;
/**
 * Such days without their month: 初六, 初二、初三. The words after (?! make a year of school of them, as in
 * 初三家长会; and 月初一次付清 names none.
 */
export const NEW_YEAR_DAYS = `(?:今年|(?<![去前明后])年|(?<![月年最当]))(?<day>${LUNAR_FIRST_DAYS})(?<more>(?:[、和跟及与]?${LUNAR_FIRST_DAYS})+)?(?!次|[学新考]生|年级|\\d*班|家长|毕业|[中月模]考|考试|期[中末]|开学|数学|语文|英语|物理|化学)`;
export const LUNAR_DAY = `(?:${LUNAR_FIRST_DAYS}|(?:二十|廿|十)[${ONE_TO_NINE}]?|三十|卅|\\d{1,2})`;

/** In 明早茶 and 今晚饭 the day is 明 and 今. The signs after (?! make another word: 今晚饭局. */
export const MEAL = '(?:早[饭餐茶]|晚[饭餐])(?![局店馆厅楼叶])';

/** After these words, 到 leads to a beginning: 会议改到周五, 等到10点. */
const BEGINS = '改期?|推迟?|延[期迟后]?|挪|移|调整?|换|提前|安排|等';
export const BEGINS_AT = `(?:${BEGINS})到`;
/**
 * Leads to an end: 加班到10点, 请假到周五. Doesn't match 截止到周五, 报到9点 or 明天到10点叫我. The
 * beginning of the sentence has a lookbehind of its own, as phones never match it among alternatives.
 */
export const UNTIL = `(?<!^\\s*)(?<!(?:${BEGINS}|截止?|[签报]|[今明后]天)\\s?)(?:一?直)?[到至]\\s?`;

const UNTIL_HERE = new RegExp(
  `${UNTIL}(?:大?[明后]天|次日|第二天|下?个?${WEEKDAY}|(?:${NUMBER}月)?${NUMBER}[日号]|${LUNAR})?$`,
);

/** Whether these words lead to an end, so that the day or time after them is no beginning. */
export function isUntil(before: string): boolean {
  return UNTIL_HERE.test(before);
}

/** 分钟 has to stand before 分: the patterns take the first unit that fits. */
const UNIT_MINUTES: Record<string, number> = {
  分钟: 1,
  分: 1,
  刻钟: 15,
  小时: 60,
  钟头: 60,
  天: 1440,
  日: 1440,
  周: 10080,
  星期: 10080,
  礼拜: 10080,
};
const UNITS = Object.keys(UNIT_MINUTES).join('|');

/** Matches a length of time in some units, or in any: 半小时, 两个半小时, 1.5小时, 1小时20分钟. */
export function lengthIn(units = UNITS): string {
  return `(?:半|(?:(?<![\\d.])\\d+\\.\\d+|${NUMBER})个?半?)个?(?:${units})(?:${NUMBER}分钟?)?`;
}

const LENGTH = new RegExp(
  `^(?<count>半|[\\d.]+|${NUMBER})个?(?<half>半?)个?(?<unit>${UNITS})(?:(?<more>${NUMBER})分钟?)?$`,
);

/** The minutes of a length of time, or null when it has no valid number. */
export function minutesOf(length = ''): number | null {
  const { count = '', half, unit = '', more } = LENGTH.exec(length)?.groups ?? {};
  const whole = count === '半' ? 0.5 : count.includes('.') ? Number(count) : cnNum(count);
  if (whole === null) return null;
  const minutes = (whole + (half ? 0.5 : 0)) * (UNIT_MINUTES[unit] ?? 0);
  return Math.round(minutes) + (more ? (cnNum(more) ?? 0) : 0);
}

/** "12" and "十二" are 12; null for a text that isn't a number. */
export function cnNum(text = ''): number | null {
  if (/^\d+$/.test(text)) return Number(text);
  const parts = /^[零〇]?(?:([一二两三四五六七八九]?)(十))?([一二两三四五六七八九]?)$/.exec(
    text.replace('廿', '二十'),
  );
  if (!text || !parts) return null;
  const [, tens, ten, ones] = parts;
  return (ten ? 10 * (digit(tens) || 1) : 0) + digit(ones);
}

/** "初三" is 3, "廿三" 23. */
export function lunarDay(text = ''): number | null {
  if (text === '卅') return 30;
  return cnNum(text.replace('初', ''));
}

export function lunarMonth(text = ''): number | null {
  return { 正: 1, 冬: 11, 腊: 12 }[text] ?? cnNum(text);
}

/** "周日" is 0, "星期六" 6. */
export function weekday(text = ''): number {
  return Math.max('日一二三四五六'.indexOf(text.slice(-1)), 0);
}

function digit(text = ''): number {
  return text === '两' ? 2 : ONE_TO_NINE.indexOf(text || '零') + 1;
}
