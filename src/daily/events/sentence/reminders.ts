import { MAX_REMIND_MINUTES } from '../event';
import { ANY_LENGTH, CLAUSE_END, CLOCK, lengthIn, minutesOf, SHORT_LENGTH } from './phrases';
import type { Found, Sentence } from './sentence';
import { HAN, ONE, patterns } from './signs';

const ME = '我(?![爸妈哥姐弟妹老儿女家同们舅爷奶]|外[公婆]|男[朋友]|室友|部门|客户|领导)';
const CALL_ME = `(?:[叫喊]|通知)${ME}`;
/** 麻烦提醒我, 请提前一天叫我. Some of the words may end an event: 交申请提醒我, 检查设置提醒我 */
export const PLEASE =
  '(?:(?:(?<![一-龥])(?:[请你要再也就]|需要|希望|设[置个])|麻烦|帮我|记得|N定要?|务必|最好|到时候)你?)*';
/** 提醒我一下, 提醒一下我, 叫我一声 */
const A_BIT = `(?:(?:N[下声]|${ONE}次)(?:${ME})?)?`;
/** Asks for a reminder: 提醒我, but not 提醒客户. */
export const ASK_ME = `(?:提醒(?:N下)?(?:${ME}|${CLAUSE_END})|${CALL_ME})${A_BIT}`;
/** Right behind an hour, these ask to be told then; in 6点叫我爸吃饭, nobody does. */
export const ASK = `提醒|${CALL_ME}|叫醒|的?闹钟`;
/** Such a word, or the line break that it has left. */
const ASKED = `(?=\\s?(?:\\n|${ASK}))`;

/** Who names an hour right before 提醒 is reminded then: 晚上8点提醒我, 半小时后提醒我 */
const AT_HOUR = patterns(
  `${PLEASE}在?(?=(?:${CLOCK}|P|过 ?${SHORT_LENGTH}|${SHORT_LENGTH}[以之过]?后)\\s?(?:记得|准时)*(?:${ASK}))`,
);
/** 半小时后提醒我3点开会, but not 3点吃药，半小时后提醒我量体温 */
export const ASKED_FROM_NOW = patterns(
  `再?过? ?(?<length>${SHORT_LENGTH})(?:[以之过]?后)?${ASKED}(?<!(?:N[点时:]|提前)[^]*)`,
);
/** 今晚提醒我明早7点出门, but not 今晚提醒我8点开会 and 早上开会，晚上提醒我 */
export const ASKED_PART = patterns(
  `(?<!(?:P|N[点时:])[^]*)(?<part>P)(?=\\s?(?:\\n|${ASK})(?!\\s?N))`,
);
/** An hour behind that of the event, but not one of another day: 晚上9点看球，8点半提醒我 */
export const ASKED_HOUR = patterns(
  `(?<!(?:D|W|P|[号日天早晚到至~-])\\s?)(?<clock>${CLOCK})的?${ASKED}`,
);

/** Behind these words, somebody else is to call, and not the app: 让司机提前半小时通知我 */
const BY_OTHERS = `(?:(?:提醒|通知|告诉|[让叫喊]|请(?!你?提前))[^\\s,]+|,(?!${PLEASE}提前)[${HAN}]+提前[^\\s,]+)`;
/**
 * How long ahead somebody wants to be reminded. 提前半小时下班 asks for no reminder, and in 5月1日前提醒我, 1日 is
 * no length.
 */
const AHEAD = patterns(
  `${PLEASE}提前 ?(?<length>${ANY_LENGTH})(?<further>(?:[、和](?:提前)?${ANY_LENGTH})*)(?:左右)?(?:\\s?[各再]?(?:提醒我?|叫我)${A_BIT}|(?:(?<!${BY_OTHERS})\\s?(?:通知|告诉|喊)我)?${CLAUSE_END})`,
  // 8点提前1小时通知我带伞, but not 司机会提前1小时通知我带伞
  `(?<=[^一-龥]|[点分半刻整钟号日])(?<!${BY_OTHERS})提前 ?(?<length>${ANY_LENGTH})(?:通知|喊)${ME}`,
  `(?<length>${lengthIn('分钟|刻钟|小时|天|周|个月')})前\\s?(?:提醒我?|${CALL_ME})${A_BIT}`,
  `(?<!F的?|提)前(?<length>${ANY_LENGTH})\\s?(?:提醒我?|${CALL_ME})${A_BIT}`,
);
/** No reminder is wanted: 不用提醒我, but not 不用提醒客户, 要不要提醒我 and 特别提醒 */
const REFUSED = patterns(
  `(?<![要需特])(?:(?:不[用要必需]|不需要|无需|[别勿免]|毋[须需]|唔使)(?:提醒我?|叫我)|不提醒)[了哦啊吧谢]*${CLAUSE_END}`,
);
/** Whoever has to remind others wants that in the title: 提醒客户续保. */
const OTHERS =
  /^(?:[您你他她儿女爸妈爷奶哥姐弟妹]|客户|同[事学]|学生|员工|大家|家[人长]|[租房]客|孩子|老[公婆师板伴]|父母|外[公婆])/;
/** 就诊提醒： and 【缴费提醒】 ask for nothing, but 明天提醒： and 8点半提醒： do. */
const HEADING = /[一-龥【]\|[:】]/;
/** 到时 is one of them in 开会到时提醒我, but not in 签到时提醒我 and 飞机到时提醒我. */
const ON_TIME = '准时|按时|时间到了?|(?<![签收送接递机铁车人户]|(?<!周)报)到(?:点|时候?|时间)';
/** Asks for a reminder; in 看房，中介到时候通知我, nobody does. */
const REMIND = patterns(
  // 开会前提醒我, 提前几分钟提醒我
  `${PLEASE}(?<usual>提前(?:几分钟|N会儿?)?|(?<=[一-龥]{2})[之以]?前)提醒我?${A_BIT}${CLAUSE_END}`,
  `${PLEASE}(?:${ON_TIME})*提醒我?${A_BIT}`,
  `(?<!,[${HAN}]+)${PLEASE}(?:${ON_TIME})${CALL_ME}${A_BIT}`,
);
/** 提前一小时提醒我，到点再提醒一次 */
const AGAIN = patterns(`,?\\s?(?:${ON_TIME})再?提醒我?${A_BIT}`);
/** What has to be done ahead adds a reminder, and stays in the title: 飞北京，提前3小时出发 */
const EARLY = patterns(`(?=提前 ?(?<length>${ANY_LENGTH}))`);

/** What a sentence says of its reminder. */
export interface Asked {
  /** It names an hour right before 提醒. */
  isAtHour: boolean;
  isRefused: boolean;
  /** So many minutes ahead, for each reminder that it asks for. */
  leads: number[];
}

export function readAsked(sentence: Sentence): Asked {
  const isAtHour = sentence.take(AT_HOUR, () => true) !== null;
  const isRefused = sentence.take(REFUSED, () => true) !== null;
  const leads: number[] = [];
  const add = ({ words: { length, further = '' } }: Found) =>
    leads.push(...`${length}${further}`.split(/[、和](?:提前)?/).map(aheadOf));
  while (sentence.take(AHEAD, add));
  const isOnTime = sentence.take(leads.length > 0 ? AGAIN : REMIND, ({ words, before, after }) => {
    const isHeading = !isAtHour && HEADING.test(`${before}|${after}`);
    return isHeading || OTHERS.test(after) ? null : !words.usual;
  });
  if (isOnTime) leads.push(0);
  return { isAtHour, isRefused, leads };
}

/** What has to be done ahead, in minutes. It stays in the title. */
export function readEarly(sentence: Sentence): number[] {
  const early: number[] = [];
  sentence.take(EARLY, ({ words: { length } }) => {
    early.push(aheadOf(length));
    return null;
  });
  return early;
}

/** 提前三个月 means the earliest reminder that there can be. */
const aheadOf = (length?: string) => Math.min(minutesOf(length), MAX_REMIND_MINUTES);
