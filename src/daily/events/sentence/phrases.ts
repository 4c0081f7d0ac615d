import { numberOf, ONE, pattern } from './signs';

/** Not behind the sign of 一: 记一下周六理发 is this week, and 教室302下周二上课 isn't. */
export const NEXT = `(?<!${ONE})下下?`;

/** A day that is named exactly: 明天, 下周五, 5月1日, 5/1 */
export const DAY = '(?:D|[这本下]*W|(?:(?:N|下)月)?N[号日]|N/N)';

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

const LENGTH = pattern(
  `^(?<count>半|N)(?:\\.(?<tenths>N))?个?(?<half>半?)个?(?<unit>${UNITS})(?<rest>半)?(?<more>N)?`,
);

/** The minutes of a length of time. */
export function minutesOf(length = ''): number {
  const { count, tenths, half, unit = '', rest, more } = LENGTH.exec(length)?.groups ?? {};
  const units = (numberOf(count) ?? 0.5) + (half || rest ? 0.5 : 0) + (numberOf(tenths) ?? 0) / 10;
  return Math.round(units * (MINUTES[unit as keyof typeof MINUTES] ?? 0)) + (numberOf(more) ?? 0);
}

export const CLAUSE_END = '(?=[\\s,。;、!)])';

export const ME =
  '我(?![爸妈哥姐弟妹老儿女家同们舅]|爷爷|奶奶|外[公婆]|男[朋友]|室友|部门|客户|领导)';
export const CALL_ME = `(?:[叫喊]|通知)${ME}`;
/** 麻烦提醒我, 请提前一天叫我. Some of the words may end an event: 交申请提醒我, 检查设置提醒我 */
export const PLEASE =
  '(?:(?:(?<![一-龥])(?:[请你要再也就]|需要|希望|设[置个])|麻烦|帮我|记得|N定要?|务必|最好|到时候)你?)*';
/** 提醒我一下, 提醒一下我, 叫我一声 */
export const A_BIT = `(?:N[下声](?:${ME})?)?`;
/** Asks for a reminder: 提醒我, but not 提醒客户. */
export const ASK_ME = `(?:提醒(?:N下)?(?:${ME}|${CLAUSE_END})|${CALL_ME})${A_BIT}`;
/** Right behind an hour, these ask to be told then; in 6点叫我爸吃饭, nobody does. */
export const ASK = `提醒|${CALL_ME}|叫醒|的?闹钟`;

/** Behind these words, 到 leads to the day or time of an event, and not to its end: 会议改到周五. */
export const MOVED = '改期?|推迟?|延[期迟后]?|挪|移|调整?|换|提前|安排|等';

const UNTIL = pattern(
  `(?<start>^\\s|(?:(?:${MOVED})(?:\\s?${ANY_LENGTH})?|截止?|[签报]|D)\\s?)?[到至]\\s?(?:D|次日|第N天|下?W|(?:N月)?N[日号]|农历)?$`,
);

/** Whether these words lead to an end, so that the day or time after them is no beginning: 加班到10点. */
export function isUntil(before: string): boolean {
  const until = UNTIL.exec(before);
  return until !== null && !until.groups?.start;
}
