import { counted } from '@/base/language/counted';
import type { UpcomingHoliday } from '@/daily/calendar/festivals/holidays';
import type { SolarTimeResult } from '@/daily/calendar/hours/solarTime';
import { type Moon, moonOf } from '@/daily/calendar/moons';
import type { TodayCardData } from '@/daily/calendar/today';

/** The texts of the cards that describe today. */
export const TEXTS = {
  zh: {
    today: '今日',
    lunar: '农历',
    rest: '休',
    work: '班',
    ganZhi: '干支',
    shichen: '当前时辰',
    jieQi: ({ jieQi, jieQiFlow: { prev, next } }: TodayCardData) =>
      jieQi
        ? `今日${jieQi}`
        : `${prev.name}已过 ${prev.daysSince} 天 · 距${next.name}还有 ${next.daysLeft} 天`,
    season: (card: TodayCardData) =>
      seasonOf(
        card,
        (n) => `第 ${n} 天`,
        ({ name, seen }) => `${name}（${seen.zh}）`,
      ),
    holiday: ({ name, days, daysLeft }: UpcomingHoliday) =>
      daysLeft === 0
        ? `${name}假期中 · 共 ${days} 天`
        : `距${name}放假 ${daysLeft} 天 · 共 ${days} 天`,
    holidayUnknown: '之后的放假安排，这一版岚书还没有收录',
    trueSolar: ({ trueSolar, minutesAhead }: SolarTimeResult, place: string) =>
      `此刻真太阳时 ${trueSolar} · ${place} · 较钟表 ${signed(minutesAhead)} 分钟`,
    trueSolarAway: ({ trueSolar }: SolarTimeResult, place: string) =>
      `${place}此刻真太阳时 ${trueSolar} · 你不在${place}？点这里换城市`,
    pickPlace: '选择地点',
    almanac: '今日黄历',
    clash: (chong: string, sha: string) => `冲${chong} 煞${sha}`,
    more: '看完整黄历 ›',
  },
  en: {
    today: 'Today',
    lunar: 'Lunar',
    rest: 'Off',
    work: 'Work',
    ganZhi: 'GanZhi',
    shichen: 'Current shichen',
    jieQi: ({ jieQi, jieQiFlow: { prev, next } }: TodayCardData) =>
      jieQi
        ? `Today is ${jieQi}`
        : `${prev.daysSince} day(s) since ${prev.name} · ${next.daysLeft} day(s) until ${next.name}`,
    season: (card: TodayCardData) =>
      seasonOf(
        card,
        (n) => ` day ${n}`,
        ({ name, seen }) => `Moon ${name} (${seen.en})`,
      ),
    holiday: ({ name, days, daysLeft }: UpcomingHoliday) =>
      daysLeft === 0
        ? `${name} holiday · ${counted(days, 'day')}`
        : `${counted(daysLeft, 'day')} to the ${name} break · ${counted(days, 'day')} off`,
    holidayUnknown: 'This version of Lanshu doesn’t know the next holidays yet',
    trueSolar: ({ trueSolar, minutesAhead }: SolarTimeResult, place: string) =>
      `True solar time now ${trueSolar} · ${place} · ${signed(minutesAhead)} min vs clock`,
    trueSolarAway: ({ trueSolar }: SolarTimeResult, place: string) =>
      `True solar time in ${place} ${trueSolar} · Somewhere else? Choose your city here`,
    pickPlace: 'Choose a place',
    almanac: "Today's almanac",
    clash: (chong: string, sha: string) => `Clash ${chong} · Sha ${sha}`,
    more: 'Full almanac ›',
  },
};

/** 5 gives "+5". */
function signed(minutes: number): string {
  return minutes > 0 ? `+${minutes}` : `${minutes}`;
}

/** Where the day stands in the dog days, the nine nines and its pentad, and what moon it has. */
function seasonOf(
  { sanFu, shuJiu, hou, wuHou, lunar }: TodayCardData,
  dayNth: (n: number) => string,
  moonText: (moon: Moon) => string,
): string {
  return [
    sanFu && `${sanFu.name}${dayNth(sanFu.index)}`,
    shuJiu && `${shuJiu.name}${dayNth(shuJiu.index)}`,
    hou && wuHou && `${hou} · ${wuHou}`,
    moonText(moonOf(lunar.day)),
  ]
    .filter(Boolean)
    .join(' · ');
}
