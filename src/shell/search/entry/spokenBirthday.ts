import { findTyped, replaceTyped } from '../words/asTyped';
import { anyOf } from '../words/patterns';

/** Whose birthday somebody wants entered, named as they typed it. */
export interface SpokenBirthday {
  name: string;
  isLunar: boolean;
}

const ADD = '(?:新增|添加|增加|加上?|记(?:[录下]|一下)?)';
const LUNAR = /[农阴旧]历|\b(?:lunar|chinese)\b/gi;
const HELP = '(?:帮我)?';

/** What is said beside whose birthday it is: 我想, 怎么, and 他过农历的 without its calendar. */
const BESIDE = /[,，][他她它]?[是过]?的?$|^我?(?:想|要)|怎[么样]|如何|咋|^how (?:do i|can i|to) /gi;

const TO_ADD = anyOf(
  // 添加小红的生日, 给老婆加个生日, 把老伴的生日记上, 婆婆生日怎么加
  `^${HELP}${ADD}(?:一?个)?(.+?)的?生日$`,
  `^(.+?)的?生日${ADD}$`,
  `^${HELP}给(.+?)${ADD}(?:一?个)?的?生日$`,
  '^把(.+?)的?生日[记加写存](?:上|下来?|进去|一下)?$',
  // "add a birthday for Emma", "add Emma’s birthday to the calendar"
  '^(?:add|save|enter|new)(?: an?)?(?: new)? birthday for (?:my )?(.+)$',
  "^(?:add|save|enter) (?!an? birthday)(?:my )?(.+?)(?<! to)(?:['’]?s)? birthday(?: (?:(?:by|in|on|with|to) ?)?(?:the )?calendar)?$",
);

/** For whoever wants a birthday added and doesn't say when it is. */
export function birthdayToAdd(typed: string): SpokenBirthday | null {
  const solar = replaceTyped(typed, LUNAR);
  const plain = replaceTyped(solar, BESIDE).replace(/ +/g, ' ').trim();
  const [name] = findTyped(plain, TO_ADD);
  return name ? { name, isLunar: solar !== typed } : null;
}

/** 给爷爷记个生日，三月十二，农历的, and 加个生日，老丈人，腊月二十 */
const DAY_LAST = anyOf(
  `^(?:我?[想要])?${HELP}给(.+?)${ADD}(?:一?个)?生日[,，](.+)$`,
  `^${HELP}${ADD}(?:一?个)?生日[,，]([^,，]+)[,，](.+)$`,
);

/** A birthday with its day in the order in which the reader of sentences knows it: 爷爷生日农历三月十二. */
export function birthdayInOrder(typed: string): string {
  const [name, day] = findTyped(typed, DAY_LAST);
  if (!name || !day) return typed;
  const solar = replaceTyped(day, LUNAR);
  return `${name}生日${solar === day ? '' : '农历'}${solar.replace(/[,，]?[是过過]?的?$/, '')}`;
}

const BIRTHDAY = anyOf(
  '^(?:添加|新增)?(.+?)(?:的?(?:[农阴公国阳]历)?的?生日是?| ?出生)$',
  "^(?:add |save |remember )?(?:my )?(.+?)(?:(?:['’]?s)? b(?:irth)?day(?: is)?| (?:was|is) born(?: on)?)$",
);
/** 我老伴 and 我家闺女 are 老伴 and 闺女 by name. */
const MINE = /^我(?:家|的)?(?=..)/;
const ANNIVERSARY = /^(.*(?:纪念日|忌日|周年|在一起|anniversary))(?:是| is)?$/i;

/** Whose birthday, or which anniversary, the title of an event is: Emma for "Emma’s birthday". */
export function yearlyDayIn(title: string): { name: string; isBirthday: boolean } | null {
  const [born] = findTyped(title, BIRTHDAY);
  if (born) return { name: born.trim().replace(MINE, ''), isBirthday: true };
  const [name] = findTyped(title, ANNIVERSARY);
  return name ? { name, isBirthday: false } : null;
}
