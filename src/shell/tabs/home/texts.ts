/*
 * Holds the wording of the home cards about today, in Chinese and English. Each entry is a fixed
 * string or a function that turns calendar data into a finished line, so the cards themselves need
 * not know how a language orders its words. Both languages must offer the same keys with matching
 * parameters, as the cards pick one set and call it blindly. The line on the season is put
 * together by one helper for both, which differs only in the small functions handed to it.
 */
import { counted } from '@/base/language/counted';
import { inDays, nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { withSign } from '@/base/language/withSign';
import type { DayLuck } from '@/daily/calendar/almanac/dayAlmanac';
import type { LunarDateInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { breakName, holidayAhead } from '@/daily/calendar/festivals/holidayAhead';
import type { UpcomingHoliday } from '@/daily/calendar/festivals/holidays';
import type { SolarTimeResult } from '@/daily/calendar/hours/solarTime';
import { type Moon, moonOf } from '@/daily/calendar/moons';
import type { TodayCardData } from '@/daily/calendar/today';

/** The texts of the cards that describe today. */
export const TEXTS = {
  zh: {
    today: '今日',
    lunarYear: ({ yearText, animal }: LunarDateInfo) => `农历 ${yearText}（${animal}）`,
    rest: '休',
    work: '班',
    ganZhi: '干支',
    shichen: '当前时辰',
    // On the day of a solar term its name alone is enough. Otherwise the line looks both ways: 5
    // days after one term and 10 before the next, it gives 已过 5 天, then 还有 10 天 unless nearDay has
    // a word for that distance.
    jieQi: ({ jieQi, jieQiFlow: { prev, next } }: TodayCardData) => {
      if (jieQi) return `今日${jieQi}`;
      const near = nearDay(next.daysLeft, 'zh');
      const ahead = near ? `${near}${next.name}` : `距${next.name}还有 ${next.daysLeft} 天`;
      return `${prev.name}已过 ${prev.daysSince} 天 · ${ahead}`;
    },
    season: (card: TodayCardData) =>
      seasonOf(
        card,
        'zh',
        (n) => `第 ${n} 天`,
        ({ name }) => name,
      ),
    // 0 days left means that the holiday has begun, so the line gives its whole length, not what
    // remains of it.
    holiday: (holiday: UpcomingHoliday) =>
      holiday.daysLeft === 0
        ? `${nameIn('zh', holiday.name)}假期中 · 共 ${holiday.days} 天`
        : holidayAhead(holiday),
    holidayUnknown: '之后的放假安排，这一版岚书还没有收录',
    trueSolar: ({ trueSolar, minutesAhead }: SolarTimeResult, place: string) =>
      `此刻真太阳时 ${trueSolar} · ${place} · 较钟表 ${withSign(minutesAhead)} 分钟`,
    trueSolarAway: ({ trueSolar }: SolarTimeResult, place: string) =>
      `${place}此刻真太阳时 ${trueSolar} · 你不在${place}？点这里换城市`,
    pickPlace: '选择地点',
    almanac: '今日黄历',
    luck: ({ chong, sha, tianShen, tianShenType }: DayLuck) =>
      `冲${chong} 煞${sha} · ${tianShen}（${tianShenType}）`,
    more: '看完整黄历 ›',
  },
  en: {
    today: 'Today',
    // The card sets this text and the lunar date side by side without a gap, so the blanks at the
    // end keep them apart. In Chinese the full-width bracket brings its own space.
    lunarYear: ({ year, animal }: LunarDateInfo) =>
      `Lunar ${year} (${nameIn('en', animal)})\u00a0 `,
    rest: 'Day off in China',
    work: 'Workday in China',
    ganZhi: 'Year, month, day (GanZhi)',
    shichen: 'Double-hour now',
    jieQi: ({ jieQi, jieQiFlow: { prev, next } }: TodayCardData) =>
      jieQi
        ? `Solar term today: ${nameIn('en', jieQi)}`
        : `${counted(prev.daysSince, 'day')} since ${nameIn('en', prev.name)} · ${nameIn('en', next.name)} ${inDays(next.daysLeft, 'en')}`,
    season: (card: TodayCardData) =>
      seasonOf(
        card,
        'en',
        (n) => `, day ${n}`,
        ({ seen }) => `Moon: ${seen}`,
      ),
    holiday: ({ name, days, daysLeft }: UpcomingHoliday) =>
      daysLeft === 0
        ? `${breakName('en', name)} · ${counted(days, 'day')}`
        : `${breakName('en', name)} starts ${inDays(daysLeft, 'en')} · ${counted(days, 'day')} off`,
    holidayUnknown: 'This version of Lanshu doesn’t know China’s next holidays yet',
    // The sign becomes a word here: −14 reads "14 min behind the clock" and 14 reads "14 min ahead
    // of the clock". The Chinese line keeps the signed number.
    trueSolar: ({ trueSolar, minutesAhead }: SolarTimeResult, place: string) =>
      `True solar time in ${place}: ${trueSolar}, ${Math.abs(minutesAhead)} min ${minutesAhead < 0 ? 'behind' : 'ahead of'} the clock`,
    trueSolarAway: ({ trueSolar }: SolarTimeResult, place: string) =>
      `True solar time in ${place}: ${trueSolar} · Somewhere else? Choose your city here`,
    pickPlace: 'Choose a place',
    almanac: 'Today’s almanac',
    // Only the last character of chong is looked up for its English name, so this depends on the
    // animal standing at the end. The name in tianShen, which the Chinese line shows, is left out;
    // only its type is told.
    luck: ({ chong, sha, tianShenType }: DayLuck) =>
      `Clashes with the ${nameIn('en', chong.slice(-1))} · Sha, the unlucky side: ${nameIn('en', sha)} · ${nameIn('en', tianShenType)}`,
    more: 'Full almanac ›',
  },
};

/** Where the day stands in the dog days, the nine nines and its pentad, and what moon it has. */
function seasonOf(
  { sanFu, shuJiu, hou, wuHou, lunar }: TodayCardData,
  lang: Lang,
  dayNth: (n: number) => string,
  moonText: (moon: Moon) => string,
): string {
  // Parts that don't apply are falsy and filtered out before joining, so no stray separator is
  // left. With an index of 3, the first two parts end in "第 3 天" or ", day 3". The pentad needs
  // both hou and wuHou, though English shows only the latter. The moon depends on nothing but the
  // lunar day.
  return [
    sanFu && `${nameIn(lang, sanFu.name)}${dayNth(sanFu.index)}`,
    shuJiu && `${nameIn(lang, shuJiu.name)}${dayNth(shuJiu.index)}`,
    hou && wuHou && (lang === 'zh' ? `${hou} · ${wuHou}` : `Season: ${nameIn(lang, wuHou)}`),
    moonText(moonOf(lunar.day)),
  ]
    .filter(Boolean)
    .join(' · ');
}
