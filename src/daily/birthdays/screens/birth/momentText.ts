/*
 * Puts the moment of a chart into one line, by the clock or by the sun, followed by a remark on a
 * clock shift if there is one.
 */
import type { Lang } from '@/base/language/lang';
import { withSign } from '@/base/language/withSign';
import type { BirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { clockShiftText } from '@/daily/calendar/hours/clockShiftTexts';

const TEXTS = {
  zh: {
    byClock: (moment: string) => `按 ${moment} 排盘`,
    bySun: (moment: string, minutes: string) =>
      `按真太阳时 ${moment} 排盘（较钟表 ${minutes} 分钟）`,
  },
  en: {
    byClock: (moment: string) => `Charted for ${moment}`,
    bySun: (moment: string, minutes: string) =>
      `Charted for true solar time ${moment} (${minutes} min vs clock)`,
  },
};

/** For which moment a chart is cast, and what lies between it and the clock. */
export function momentText(moment: BirthMoment, lang: Lang): string {
  const { date, time, correctionMinutes, clockShift } = moment;
  const t = TEXTS[lang];
  // The shift is taken out because it has its own remark: a correction of -74 with a shift of -60
  // leaves -14.
  const minutes = withSign(correctionMinutes - clockShift.minutes);
  const cast =
    correctionMinutes === 0 ? t.byClock(`${date} ${time}`) : t.bySun(`${date} ${time}`, minutes);
  // An empty remark is dropped, so no separator is left at the end.
  return [cast, clockShiftText(clockShift, lang)].filter(Boolean).join(' · ');
}
