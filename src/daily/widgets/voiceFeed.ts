/*
 * Writes finished Chinese answers for a run of consecutive days, so that whoever reads them only
 * has to look up the date. buildSiriFeed turns the pins into countdown keys once, then calls the
 * four answer functions for each day. Three of them work from the date alone; the countdown also
 * needs the keys and the user's own days. The sentences contain words such as 明天, so an entry
 * holds only for its own date.
 */
import { addDays, type DateText, daysBetween, parseDate } from '@/base/dates';
import { nearDay } from '@/base/language/inDays';
import { dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { nextHoliday } from '@/daily/calendar/festivals/holidays';
import { jieQiTable } from '@/daily/calendar/lunarLibrary';
import { buildCountdownFeed, countdownOn, type OwnDays } from '@/daily/countdown/countdowns';

/** What the device's assistant answers on each day, because it can't work out anything itself. */
export interface SiriFeed {
  version: typeof SIRI_VERSION;
  /**
   * The date of the first entry; the others follow day by day without gaps.
   */
  builtFor: DateText;
  entries: SiriEntry[];
}

interface SiriEntry {
  d: DateText;
  /** What day it is. */
  t: string;
  /** When the next days off are. */
  h: string;
  /** How long until what the user counts down to. */
  c: string;
  /** When the next solar term begins. */
  j: string;
}

export const SIRI_VERSION = 1;
/**
 * How many days a feed covers, its first included: one built on 2026-02-14 ends with 2026-04-14.
 */
export const DAYS = 60;

/**
 * The almanac's lists are cut to their first few items to keep the spoken sentence short.
 */
const MOST_SUITABLE = 3;
const MOST_UNSUITABLE = 2;

/** @public */
export function buildSiriFeed(
  builtFor: DateText,
  { pins = [], anniversaries = [], events = [] }: Partial<OwnDays> & { pins?: readonly string[] },
  days = DAYS,
): SiriFeed {
  const own = { anniversaries, events };
  // The keys are worked out once, as of builtFor, and serve all later days; countdownAnswer skips
  // those with nothing left to tell.
  const keys = buildCountdownFeed(builtFor, { pins, ...own }).items.map(({ key }) => key);
  const entries = Array.from({ length: days }, (_, ahead) => {
    const d = addDays(builtFor, ahead);
    const c = countdownAnswer(d, keys, own);
    return { d, t: todayAnswer(d), h: holidayAnswer(d), c, j: jieQiAnswer(d) };
  });
  return { version: SIRI_VERSION, builtFor, entries };
}

export function todayAnswer(date: DateText): string {
  const { year, weekdayText, lunar, ganZhi, festivals, jieQi, dayOff } = dayInfo(date);
  // A solar term is named along with the festivals, after them.
  const names = [...festivals, ...(jieQi ? [jieQi] : [])].map((name) => nameIn('zh', name));
  // Parts that don't apply are falsy and get filtered out before joining, so they leave no stray
  // comma. Any day off whose type isn't 'workday' is told as a public holiday.
  const parts = [
    `今天是${year}年${spoken(date)}`,
    `星期${weekdayText}`,
    `农历${lunar.monthText}${lunar.dayText}`,
    `${ganZhi.year}年${ganZhi.month}月${ganZhi.day}日`,
    names.length > 0 && `也是${names.join('、')}`,
    dayOff && (dayOff.type === 'workday' ? '调休要上班' : '法定假日放假'),
  ];
  return `${parts.filter(Boolean).join('，')}。${almanacSentence(date)}`;
}

export function holidayAnswer(date: DateText): string {
  const next = nextHoliday(date);
  if (!next) return '之后的放假安排，这一版岚书还没有收录，公布后更新岚书就能看到。';
  const { from, to, days } = next;
  const name = nameIn('zh', next.name);
  // Date texts compare in calendar order, so this means the holiday has begun. On its last day, as
  // on 2026-10-07, the sentence says so instead of naming the end.
  if (from <= date) {
    const end = date === to ? '今天是最后一天' : `到${spoken(to)}结束`;
    return `今天在${name}假期中，一共放${days}天，${end}。`;
  }
  // Close days have a word of their own, such as 明天 for one day left; without one the days are
  // counted out, which needs a different word order.
  const near = nearDay(next.daysLeft, 'zh');
  const ahead = near ? `${name}${near}放假` : `距离${name}放假还有${next.daysLeft}天`;
  return `${ahead}，${spoken(from)}开始，一共${days}天。`;
}

/** Tells of the first thing in the list that is still to come. */
export function countdownAnswer(date: DateText, keys: readonly string[], own: OwnDays): string {
  // The order of the list decides, not which day is nearest. A key that yields nothing is passed
  // over, so the next one gets its turn.
  for (const key of keys) {
    const next = countdownOn(date, key, own);
    if (!next) continue;
    const { kind, title, daysLeft } = next;
    const near = nearDay(daysLeft, 'zh');
    if (!near) return `距离${title}还有${daysLeft}天，是${spoken(next.date)}。`;
    // A holiday's title already speaks of days off, as in 明天开始春节放假, so it takes 开始 where other
    // things take 就是.
    return `${near}${kind === 'holiday' ? '开始' : '就是'}${title}。`;
  }
  return '还没有要倒数的事。打开岚书，在「我的」里点「倒数日」，挑一件事就行。';
}

export function jieQiAnswer(date: DateText): string {
  const { year, jieQi, wuHou, sanFu, shuJiu } = dayInfo(date);
  // Next year's terms are joined on because the last days of December have none left in their own
  // year: after 2099-12-21 comes 小寒 on January 5. The comparison is strict, so a term that falls
  // on the date itself isn't also announced as the next one.
  const next = [year, year + 1].flatMap(jieQiTable).find((term) => term.date > date);
  if (!next) return '';
  const season = sanFu ?? shuJiu;
  const extra = [
    wuHou && `，当前物候是${wuHou}`,
    season && `，正值${season.name}第${season.index}天`,
  ]
    .filter(Boolean)
    .join('');
  const coming = `下一个节气是${next.name}，在${spoken(next.date)}`;
  const daysLeft = daysBetween(date, next.date);
  // On the day of a term, that term and the season come first and the next term after them; on
  // other days the next term leads.
  if (jieQi) return `今天就是二十四节气中的${jieQi}${extra}。${coming}，还有${daysLeft}天。`;
  const near = nearDay(daysLeft, 'zh');
  return `${coming}，${near ? `就是${near}` : `距离今天还有${daysLeft}天`}${extra}。`;
}

/** "黄历宜嫁娶、出行，忌动土。"; empty when the day neither suits nor forbids anything. */
function almanacSentence(date: DateText): string {
  const { yi, ji } = dayLuckOf(date);
  const parts = [
    yi.length > 0 && `宜${yi.slice(0, MOST_SUITABLE).join('、')}`,
    ji.length > 0 && `忌${ji.slice(0, MOST_UNSUITABLE).join('、')}`,
  ].filter(Boolean);
  return parts.length > 0 ? `黄历${parts.join('，')}。` : '';
}

/** 2月15日 */
function spoken(date: DateText): string {
  const { month, day } = parseDate(date);
  return `${month}月${day}日`;
}
