/** The days and hours that the almanac favours for a matter. */
import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import {
  type DayLuck,
  dayLuckOf,
  type HourAlmanac,
  hoursOf,
} from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { type DayOff, dayOffType, isOffDay } from '@/daily/calendar/festivals/holidays';
import { ANIMALS } from '@/daily/calendar/zodiac';

/** Something that people choose a day for, and the almanac's words for it. */
export interface Matter {
  key: string;
  label: string;
  en: string;
  terms: string[];
}

export const MATTERS: readonly Matter[] = [
  { key: 'wedding', label: '结婚嫁娶', en: 'a wedding', terms: ['嫁娶'] },
  { key: 'engage', label: '订婚纳采', en: 'an engagement', terms: ['订婚', '订盟', '纳采'] },
  { key: 'move', label: '搬家入宅', en: 'moving house', terms: ['入宅', '移徙'] },
  { key: 'open', label: '开业开市', en: 'opening a business', terms: ['开市'] },
  { key: 'travel', label: '出行远行', en: 'a journey', terms: ['出行'] },
  {
    key: 'contract',
    label: '签约交易',
    en: 'contracts and purchases',
    terms: ['立券', '交易', '纳财'],
  },
  { key: 'build', label: '动土修造', en: 'building work', terms: ['动土', '修造'] },
  { key: 'bed', label: '安床', en: 'placing a bed', terms: ['安床'] },
  { key: 'pray', label: '祭祀祈福', en: 'offerings and prayers', terms: ['祭祀', '祈福'] },
  { key: 'medical', label: '求医治病', en: 'medical treatment', terms: ['治病', '求医'] },
  { key: 'haircut', label: '理发', en: 'a haircut', terms: ['理发'] },
  { key: 'friends', label: '会亲友', en: 'meeting family and friends', terms: ['会亲友'] },
];

/** A day that suits the matter. */
export interface MatterDay extends DayLuck {
  date: DateText;
  /** The almanac's words for the matter that it suits, and those that it should be kept free of. */
  suits: string[];
  avoids: string[];
  weekday: number;
  daysFromStart: number;
  lunarText: string;
  ganZhi: string;
  /** The zodiac animal that the day clashes with. */
  chongAnimal: string | null;
  dayOff: DayOff | null;
  isRest: boolean;
}

export interface MatterDaySearch {
  matter: string;
  label: string;
  from: DateText;
  days: number;
  /** The days of the yellow path first, and last those that speak for the matter and against it. */
  found: MatterDay[];
}

/** A double-hour as it stands to the matter. */
export interface MatterHour extends HourAlmanac {
  chongAnimal: string | null;
  matchesMatter: boolean;
  forbidsMatter: boolean;
  clashesAnimal: boolean;
  /** Yellow path, no word against the matter, no clash. */
  suitable: boolean;
}

const LONGEST_SEARCH = 366;

export function findDays({
  matter: key,
  from,
  days = 60,
  avoidAnimal = null,
  restOnly = false,
}: {
  matter: string;
  from: DateText;
  days?: number;
  avoidAnimal?: string | null;
  restOnly?: boolean;
}): MatterDaySearch {
  const matter = knownMatter(key);
  const { year, month, day } = parseDate(from, 'from must be YYYY-MM-DD');
  const start = ymd(year, month, day);
  const span = Math.min(LONGEST_SEARCH, Math.max(1, Math.trunc(days)));
  const found: MatterDay[] = [];
  for (let daysFromStart = 0; daysFromStart < span; daysFromStart++) {
    const date = addDays(start, daysFromStart);
    const isRest = isOffDay(date);
    if (restOnly && !isRest) continue;
    const luck = dayLuckOf(date);
    const chongAnimal = animalIn(luck.chong);
    const suits = wordsFor(matter, luck.yi);
    if (suits.length === 0 || (avoidAnimal && chongAnimal === avoidAnimal)) continue;
    const { weekday, lunar, ganZhi } = dayInfo(date);
    found.push({
      date,
      weekday,
      daysFromStart,
      lunarText: lunar.monthText + lunar.dayText,
      ganZhi: ganZhi.day,
      ...luck,
      suits,
      avoids: wordsFor(matter, luck.ji),
      chongAnimal,
      dayOff: dayOffType(date),
      isRest,
    });
  }
  found.sort((a, b) => KINDS.indexOf(kindOf(a)) - KINDS.indexOf(kindOf(b)));
  return { matter: matter.key, label: matter.label, from, days: span, found };
}

const KINDS = ['yellow', 'black', 'torn'] as const;

/** How good a day is: "torn" where the almanac speaks for the matter and against it. */
export function kindOf({ avoids, tianShenType }: MatterDay): (typeof KINDS)[number] {
  if (avoids.length > 0) return 'torn';
  return tianShenType === '黄道' ? 'yellow' : 'black';
}

/** The twelve double-hours of a day, each rated for the matter. */
export function hoursForMatter({
  date,
  matter: key,
  avoidAnimal = null,
}: {
  date: DateText;
  matter: string;
  avoidAnimal?: string | null;
}): MatterHour[] {
  const matter = knownMatter(key);
  return hoursOf(date).map((hour) => {
    const chongAnimal = animalIn(hour.chong);
    const forbidsMatter = wordsFor(matter, hour.ji).length > 0;
    const clashesAnimal = avoidAnimal !== null && chongAnimal === avoidAnimal;
    return {
      ...hour,
      chongAnimal,
      matchesMatter: wordsFor(matter, hour.yi).length > 0,
      forbidsMatter,
      clashesAnimal,
      suitable: hour.tianShenType === '黄道' && !forbidsMatter && !clashesAnimal,
    };
  });
}

export function matterOf(key: string): Matter | null {
  return MATTERS.find((matter) => matter.key === key) ?? null;
}

function knownMatter(key: string): Matter {
  const matter = matterOf(key);
  if (!matter) throw new Error(`未知事项：${key}`);
  return matter;
}

function wordsFor({ terms }: Matter, activities: readonly string[]): string[] {
  return terms.filter((term) => activities.includes(term));
}

/** A clash text ends with the animal's name. */
function animalIn(chong: string): string | null {
  return ANIMALS.find((animal) => chong.endsWith(animal)) ?? null;
}
