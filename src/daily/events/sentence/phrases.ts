import { numberOf, ONE, pattern, sign } from './signs';

/** Not behind the sign of 一: 记一下周六理发 is this week, and 教室302下周二上课 isn't. */
export const NEXT = `(?<!${ONE})下下?`;

/** A day that is named exactly: 明天, 下周五, 5月1日, 5/1 */
export const DAY = '(?:D|[这本下]*W|(?:(?:N|下)月)?N[号日]|N/N)';

/** How a day ends: 明天, 周五, 20号, 5/20, 5月20, 周五(5.20) */
export const DAY_END = '(?:W|D|F|初N|N[号日]|N[月/.]N(?: ?\\(N)?|M-M|N个?[天日周月]后)\\)?';

const MINUTES = {
  分钟: 1,
  分: 1,
  刻钟: 15,
  小时: 60,
  天: 1440,
  日: 1440,
  周: 10080,
  月: 43200,
  年: 525600,
};
const UNITS = Object.keys(MINUTES).join('|');

/** Matches a length of time: 半小时, 两个半小时, 1.5小时, 1小时20分钟, 三天. */
export const lengthIn = (units: string) => `(?:半|N(?:\\.N)?个?半?)个?(?:${units})(?:半|N分钟?)?`;
export const ANY_LENGTH = lengthIn(UNITS);
/** One that is told in hours or minutes. */
export const SHORT_LENGTH = lengthIn('小时|分钟|刻钟');

const LENGTH = pattern(
  `^(?<count>半|N)(?:\\.(?<tenths>N))?个?(?<half>半?)个?(?<unit>${UNITS})(?<rest>半)?(?<more>N)?`,
);

/** The minutes of a length of time. */
export function minutesOf(length = ''): number {
  const { count, tenths, half, unit = '', rest, more } = LENGTH.exec(length)?.groups ?? {};
  const units = (numberOf(count) ?? 0.5) + (half || rest ? 0.5 : 0) + (numberOf(tenths) ?? 0) / 10;
  return Math.round(units * (MINUTES[unit as keyof typeof MINUTES] ?? 0)) + (numberOf(more) ?? 0);
}

/** Before an hour. The end of Team 3点 and the product manager in 和PM 10点 are no part of the day. */
export const PART = '(?:(?:P|早晚?|晚|(?<![a-z和跟])[ap]m)\\s?)?';
/** Behind a day or a part of it, a point is a colon, too: 早上6.10, 明天9.30, but not 早上3.50元, 下午4.20版本 and 明天5.20约会 */
const COLON = `(?::|(?<=(?:P|D|早|晚) ?N(?:\\.M ?[到至~-] ?N)?)\\.(?=M(?! ?[元版号]))(?:(?<!D ?N\\.)|(?=[${sign('M', 0)}${sign('M', 30)}])))`;
/** 15:30, 3:30pm, 3pm, 3点, 3点半, 3点一刻, 三点三十, but not the half of 3点半小时会议 or the 12 of 8点12点 */
export const CLOCK = `${PART}N(?:${COLON}M(?: ?[ap]m)?| ?[ap]m(?! ?N:)|(?:点钟?|时)(?:整|(?:半|N刻|N分|(?!H(?:点(?![名餐菜单外火赞心])|:M))M)(?!\\.N|钟|分钟|个?小时))?)`;

export const CLAUSE_END = '(?=[\\s,。;、!)])';

/** Behind these words, 到 leads to the day or time of an event, and not to its end: 会议改到周五. */
export const MOVED = '改期?|推迟?|延[期迟后误]?|挪|移|调整?|换|提前|安排|等';

const UNTIL = pattern(
  `(?<start>^\\s|(?:(?:${MOVED})(?:\\s?${ANY_LENGTH})?|截止?|[签报]|D|W|N[日号](?=[到至]\\s?N))\\s?)?[到至]\\s?(?:D|次日|第N天|下?W|(?:N月)?N[日号]|农历)?$`,
);

/** Whether these words lead to an end, so that the day or time after them is no beginning: 加班到10点. */
export function isUntil(before: string): boolean {
  const until = UNTIL.exec(before);
  return until !== null && !until.groups?.start;
}
