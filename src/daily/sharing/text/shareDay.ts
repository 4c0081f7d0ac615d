import type { DateText } from '@/base/dates';
import { almanacOf } from '@/daily/calendar/almanac/dayAlmanac';
import type { DayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { type TodayCardData, todayCard } from '@/daily/calendar/today';
import { zodiacOf } from '@/daily/calendar/zodiac';
import { finish, type InBothScripts } from './finish';

const MOST_ACTIVITIES = 10;

/** What is shared of a day: its date in both calendars, what it is known for, and its almanac. */
export function shareDay(date: DateText): InBothScripts {
  const day = todayCard({ date, time: '12:00' });
  const { lunar, ganZhi, dayOff } = day;
  // The lunar date belongs to the year that its new year opens, the pillars to that of 立春.
  const { ganZhiYear, animal } = zodiacOf(date);
  const almanac = almanacOf(date);
  return finish([
    `【${dayText(day)}】`,
    `农历${ganZhiYear}${animal}年${lunar.monthText}${lunar.dayText}`,
    `年柱${ganZhi.year} 月柱${ganZhi.month} 日柱${ganZhi.day}`,
    [...day.festivals.map((name) => nameIn('zh', name)), termText(day)].join(' · '),
    dayOff && (dayOff.type === 'holiday' ? `法定假日：${nameIn('zh', dayOff.name)}` : '调休上班'),
    `宜：${activities(almanac.yi) || '无'}`,
    `忌：${activities(almanac.ji) || '无'}`,
    `冲煞：冲${almanac.chong} 煞${almanac.sha}`,
    `值神：${almanac.tianShen}（${almanac.tianShenType}）· 建除：${almanac.zhiXing} · 星宿：${almanac.xiu}`,
    '黄历宜忌是传统民俗。',
  ]);
}

/** "2026年2月14日 星期六" */
export function dayText({ year, month, day, weekdayText }: DayInfo): string {
  return `${year}年${month}月${day}日 星期${weekdayText}`;
}

function termText({ jieQi, jieQiFlow: { prev } }: TodayCardData): string {
  return jieQi ? `${jieQi}（节气）` : `${prev.name}后第${prev.daysSince}天`;
}

function activities(names: readonly string[]): string {
  return names.slice(0, MOST_ACTIVITIES).join(' ');
}
