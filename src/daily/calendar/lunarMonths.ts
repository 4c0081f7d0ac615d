import { leapMonthOf, lunarDaysInMonth } from './lunarLibrary';

export { lunarDaysInMonth };

/** A month of a lunar year; the leap month carries the number of the one before it. */
export interface LunarMonthRow {
  month: number;
  leap: boolean;
  text: string;
}

export type LunarDateError = 'noLeapMonth' | 'noSuchDay';

/** 正月 to 腊月. */
export const LUNAR_MONTH_NAMES: readonly string[] = [...'正二三四五六七八九十冬腊'].map(
  (name) => `${name}月`,
);

/** The names of a lunar month's days, from 初一. */
export const LUNAR_DAY_NAMES: readonly string[] =
  '初一 初二 初三 初四 初五 初六 初七 初八 初九 初十 十一 十二 十三 十四 十五 十六 十七 十八 十九 二十 廿一 廿二 廿三 廿四 廿五 廿六 廿七 廿八 廿九 三十'.split(
    ' ',
  );

/** The 12 or 13 months of a lunar year, in their order. */
export function lunarMonthsOfYear(year: number): LunarMonthRow[] {
  const leapMonth = leapMonthOf(year);
  return LUNAR_MONTH_NAMES.flatMap((name, index) => {
    const month = index + 1;
    const ordinary = { month, leap: false, text: name };
    const leap = { month, leap: true, text: lunarMonthName(month, true) };
    return month === leapMonth ? [ordinary, leap] : [ordinary];
  });
}

/** "正月", or "闰六月" for a leap month. */
export function lunarMonthName(month: number, leap: boolean): string {
  return `${leap ? '闰' : ''}${LUNAR_MONTH_NAMES[month - 1] ?? ''}`;
}

/** "正月初三" of "二〇二六年正月初三". */
export function withoutLunarYear(date: string): string {
  return date.slice(date.indexOf('年') + 1);
}

/** What is wrong with a lunar date, or null when it exists. */
export function validateLunarDate(
  year: number,
  month: number,
  day: number,
  leap: boolean,
): LunarDateError | null {
  if (leap && leapMonthOf(year) !== month) return 'noLeapMonth';
  const days = lunarDaysInMonth(year, month, leap);
  return day >= 1 && day <= days ? null : 'noSuchDay';
}
