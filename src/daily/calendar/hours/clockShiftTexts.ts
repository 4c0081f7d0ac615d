/*
 * Puts a `ClockShift` into words in Chinese or English. `differenceText` turns the minutes into a
 * duration and picks the sentence that fits their cause or sign; `clockShiftText` then adds the
 * note on a skipped time.
 */
import { counted } from '@/base/language/counted';
import type { Lang } from '@/base/language/lang';
import type { ClockShift } from './standardTime';

export const CLOCK_SHIFT_TEXTS = {
  zh: {
    summerTime: (time: string) => `当时实行夏令时，已减去 ${time}`,
    ahead: (time: string) => `当时当地的钟比现在的标准时快 ${time}，已减去`,
    behind: (time: string) => `当时当地的钟比现在的标准时慢 ${time}，已加上`,
    skipped: '那天夜里钟往前拨，没有这个时刻，照写下的时间算',
    hours: (count: number) => `${count} 小时`,
    minutes: (count: number) => `${count} 分钟`,
    byHand: '当地若用夏令时，请先减去 1 小时。',
  },
  en: {
    summerTime: (time: string) => `Clocks were on daylight saving time; ${time} is taken off`,
    ahead: (time: string) =>
      `Clocks there ran ${time} ahead of today’s standard time; this is taken off`,
    behind: (time: string) =>
      `Clocks there ran ${time} behind today’s standard time; this is added`,
    skipped:
      'Clocks were put forward that night and never showed this time; it is taken as it is written',
    hours: (count: number) => counted(count, 'hour'),
    minutes: (count: number) => counted(count, 'minute'),
    byHand: 'If clocks there were on daylight saving time, take off one hour first.',
  },
};

/** What was done to a clock reading to have it in standard time; nothing where it was that already. */
export function clockShiftText(shift: ClockShift, lang: Lang): string {
  const texts = [differenceText(shift, lang), shift.isSkipped && CLOCK_SHIFT_TEXTS[lang].skipped];
  // Parts that don't apply are dropped, so no shift gives an empty string; a skipped time in a
  // zone 30 minutes behind gives both texts, joined by a dot.
  return texts.filter(Boolean).join(' · ');
}

function differenceText({ minutes, isSummerTime }: ClockShift, lang: Lang): string {
  if (minutes === 0) return '';
  const t = CLOCK_SHIFT_TEXTS[lang];
  // Splits the size alone, as flooring -30 / 60 would give -1 hours; the sign picks the wording
  // below.
  const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
  // A zero part is falsy and drops out, so 60 gives only the hours.
  const time = [hours && t.hours(hours), rest && t.minutes(rest)].filter(Boolean).join(' ');
  if (isSummerTime) return t.summerTime(time);
  return minutes > 0 ? t.ahead(time) : t.behind(time);
}
