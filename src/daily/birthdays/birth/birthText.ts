/*
 * Words a birth for display in either language: birthText joins the date from birthDateText to the
 * time, or to a note that the hour is unknown.
 */
import type { Lang } from '@/base/language/lang';
import { lunarDateIn } from '@/daily/calendar/englishNames';
import { LUNAR_DAY_NAMES, lunarMonthName } from '@/daily/calendar/lunarMonths';
import { splitDraftDate } from '../anniversaryDraft';
import type { BirthDate, BirthTime } from './birth';

const TEXTS = {
  zh: {
    lunar: (year: number, day: string) => `农历 ${year} 年${day}`,
    noHour: '时辰不详',
  },
  en: {
    // The day arrives under its Chinese name, as in the zh text, and is only put into English
    // here.
    lunar: (year: number, day: string) => `Lunar ${year}, ${lunarDateIn('en', day)},`,
    noHour: 'hour unknown',
  },
};

/** When somebody was born: "1990-10-18 14:05", "农历 1962 年八月三十 时辰不详". */
export function birthText(birth: BirthTime, lang: Lang): string {
  return `${birthDateText(birth, lang)} ${birth.hourKnown ? birth.time : TEXTS[lang].noHour}`;
}

/** A lunar date goes by the names of its month and day. */
export function birthDateText(birth: BirthDate, lang: Lang): string {
  if (birth.calendar === 'solar') return birth.date;
  const { year, month, day } = splitDraftDate(birth.date);
  const monthName = lunarMonthName(month, birth.leapMonth);
  // Day names are counted from zero, so day 30 reads entry 29.
  return TEXTS[lang].lunar(year ?? 0, `${monthName}${LUNAR_DAY_NAMES[day - 1]}`);
}
