/** The feast days and fast days of Buddhists and Taoists. */

import { addDays, type DateText, daysInMonth, parseDate, ymd } from '@/base/dates';
import type { ZhaiKey } from '@/core/fastDays';
import { buddhistFeastsOf, feastNames, lunarDaysInMonth, lunarMoment } from '../lunarLibrary';

/** A custom of fast days, with the lunar days that it keeps. */
export interface ZhaiKind {
  zh: string;
  en: string;
  note: string;
  noteEn: string;
}

export const ZHAI_KINDS: Record<ZhaiKey, ZhaiKind> = {
  shuowang: {
    zh: '初一十五',
    en: '1st & 15th',
    note: '每月农历初一、十五，民间最常见的吃素、上香的日子（朔望斋）。',
    noteEn: 'The 1st and 15th of each lunar month — the most widely kept vegetarian days.',
  },
  six: {
    zh: '六斋日',
    en: 'Six fast days',
    note: '每月农历初八、十四、十五、廿三、廿九、三十。月小没有三十，按惯例改在廿八、廿九。',
    noteEn:
      'Lunar 8th, 14th, 15th, 23rd, 29th and 30th; in a 29-day month the 28th and 29th are kept instead.',
  },
  ten: {
    zh: '十斋日',
    en: 'Ten fast days',
    note: '每月农历初一、初八、十四、十五、十八、廿三、廿四、廿八、廿九、三十，出自《地藏菩萨本愿经》。月小没有三十，这个月就只有九天。',
    noteEn:
      'Lunar 1, 8, 14, 15, 18, 23, 24, 28, 29 and 30, from the Ksitigarbha Sutra. A 29-day month has nine.',
  },
  guanyin: {
    zh: '观音斋',
    en: 'Guanyin fast days',
    note: '民间观音斋期，一年 22 天（正月初八、二月初七、初九、十九……）。各地流传的日子不尽相同，这里取通行的一种。',
    noteEn:
      'The folk Guanyin fast calendar, 22 days a year. Lists vary by region; this is the common one.',
  },
};

/** What people call the well-known feasts, with the names that the feast tables use. */
export const FAITH_ALIASES: Record<string, string> = {
  佛诞: '释迦牟尼佛圣诞',
  浴佛节: '释迦牟尼佛圣诞',
  佛祖生日: '释迦牟尼佛圣诞',
  观音诞: '观世音菩萨圣诞',
  观音生日: '观世音菩萨圣诞',
  观音出家: '观世音菩萨出家',
  观音成道: '观音菩萨成道',
  地藏诞: '地藏菩萨圣诞',
  阿弥陀佛诞: '阿弥陀佛圣诞',
  药师佛诞: '药师琉璃光佛圣诞',
  弥勒诞: '弥勒菩萨圣诞',
  文殊诞: '文殊菩萨圣诞',
  普贤诞: '普贤菩萨圣诞',
  玉皇诞: '玉皇上帝圣诞',
  天公生: '玉皇上帝圣诞',
  老君诞: '太清道德天尊(太上老君)圣诞',
  妈祖诞: '天后妈祖圣诞',
  妈祖生日: '天后妈祖圣诞',
  关公诞: '关圣帝君圣诞',
  关二爷诞: '关圣帝君圣诞',
  观音菩萨诞: '观世音菩萨圣诞',
  玉帝诞: '玉皇上帝圣诞',
  土地公诞: '土地正神诞',
  灶王爷诞: '九天司命灶君诞',
  吕祖诞: '吕祖纯阳祖师圣诞',
  灶君诞: '九天司命灶君诞',
};

/** What else people call the gods whose birth a feast is, where its own names don't have that. */
export const POPULAR_NAMES: Readonly<Record<string, string>> = {
  释迦牟尼佛圣诞: '佛陀 如来佛',
  观世音菩萨圣诞: '送子观音',
  地藏菩萨圣诞: '地藏王',
  弥勒菩萨圣诞: '弥勒佛',
  韦驮菩萨圣诞: '韦陀',
  玉皇上帝圣诞: '玉皇大帝',
  天后妈祖圣诞: '天上圣母 林默娘',
  关圣帝君圣诞: '关帝 关羽 关老爷 恩主公',
  玄天上帝圣诞: '北帝 真武大帝',
  王母娘娘圣诞: '西王母 瑶池金母',
  文昌梓潼帝君圣诞: '文昌帝君',
  土地正神诞: '土地爷 福德正神 头牙',
  福德正神诞: '尾牙',
  财神赵公元帅圣诞: '武财神 赵公明',
  上元天官圣诞: '三官大帝',
  中元地官大帝圣诞: '三官大帝',
  下元水官大帝圣诞: '三官大帝',
  吕祖纯阳祖师圣诞: '吕洞宾 孚佑帝君',
  钟离祖师圣诞: '汉钟离',
  湘子韩祖圣诞: '韩湘子',
  子孙娘娘圣诞: '注生娘娘 送子娘娘',
  泰山圣母碧霞元君诞: '泰山奶奶 泰山娘娘',
  神农先帝诞: '神农大帝 五谷王',
  斗姥元君圣诞: '斗姆',
  北斗九皇降世之辰: '九皇爷 九皇大帝',
  太阴星君诞: '太阴娘娘',
  南极大帝中方雷祖圣诞: '雷公 雷神',
  火神圣诞: '火德星君',
  二郎真君圣诞: '二郎神',
  灵官王天君圣诞: '王灵官',
  姜太公圣诞: '姜子牙',
  鬼谷先师诞: '鬼谷子',
  重阳祖师圣诞: '王重阳',
  '长春邱真人(邱处机)圣诞': '丘处机',
};

export interface FaithDay {
  date: DateText;
  /** As 正月初八. */
  lunarText: string;
  buddhist: readonly string[];
  taoist: readonly string[];
  /** The day's name when it is one of the Three Primes… */
  sanYuan: string | null;
  /** …or one of the Five La days. */
  wuLa: string | null;
  /** Which customs keep it as a fast day. */
  zhai: Readonly<Record<ZhaiKey, boolean>>;
  /** It lies in one of the three fasting months. */
  monthZhai: boolean;
}

export interface FaithDate {
  date: DateText;
  lunarText: string;
  names: readonly string[];
}

/** Days once described are kept: a search by name walks over the same year at each key press. */
const described = new Map<DateText, FaithDay>();

export function faithOfDay(date: DateText): FaithDay {
  const known = described.get(date);
  if (known) return known;
  const { year, month, day } = parseDate(date, `日期格式应为 YYYY-MM-DD：${date}`);
  const lunar = lunarMoment(year, month, day);
  const foto = lunar.getFoto();
  const tao = lunar.getTao();
  const taoist = tao.getFestivals().map((feast) => feast.getName());
  const firstWith = (sign: string) => taoist.find((name) => name.includes(sign)) ?? null;
  const faith: FaithDay = {
    date,
    lunarText: `${lunar.getMonthInChinese()}月${lunar.getDayInChinese()}`,
    buddhist: buddhistFeastsOf(lunar),
    taoist,
    sanYuan: tao.isDaySanYuan() ? firstWith('元') : null,
    wuLa: tao.isDayWuLa() ? firstWith('腊') : null,
    zhai: {
      shuowang: foto.isDayZhaiShuoWang(),
      six: foto.isDayZhaiSix(),
      ten: foto.isDayZhaiTen(),
      guanyin: foto.isDayZhaiGuanYin(),
    },
    monthZhai: foto.isMonthZhai(),
  };
  described.set(date, faith);
  return faith;
}

/** The days of a Gregorian month that have a feast or a fast. */
export function faithMonth(
  year: number,
  month: number,
): { year: number; month: number; days: FaithDay[] } {
  const days = Array.from({ length: daysInMonth(year, month) }, (_, i) =>
    faithOfDay(ymd(year, month, i + 1)),
  );
  return { year, month, days: days.filter(hasFaith) };
}

export function hasFaith({ buddhist, taoist, zhai }: FaithDay): boolean {
  return buddhist.length > 0 || taoist.length > 0 || Object.values(zhai).some(Boolean);
}

/**
 * The coming days of a kind, from the given day on: "buddhist", "taoist", "sanyuan", "wula" or a
 * fast-day key. Any other text is looked for in the names of the feasts.
 * @public
 */
export function upcoming(
  from: DateText,
  kindOrName: string,
  { limit = 10, horizon = 400 }: { limit?: number; horizon?: number } = {},
): FaithDate[] {
  const found: FaithDate[] = [];
  let date = from;
  for (let i = 0; i < horizon && found.length < limit; i++) {
    const day = faithOfDay(date);
    date = addDays(date, 1);
    const names = namesOf(day, kindOrName);
    if (names.length > 0) found.push({ date: day.date, lunarText: day.lunarText, names });
  }
  return found;
}

/** The names of all feasts, the Buddhist ones first. */
export function faithNames(): string[] {
  return [...new Set(feastNames())];
}

/** @public */
export function isZhai(date: DateText, kind: string): boolean {
  return isZhaiKey(kind) && faithOfDay(date).zhai[kind];
}

/** The length of the lunar month that holds a date. @public */
export function lunarMonthDays(date: DateText): number {
  const { year, month, day } = parseDate(date, `日期格式应为 YYYY-MM-DD：${date}`);
  const lunar = lunarMoment(year, month, day);
  return lunarDaysInMonth(lunar.getYear(), Math.abs(lunar.getMonth()), lunar.getMonth() < 0);
}

function isZhaiKey(kind: string): kind is ZhaiKey {
  return Object.hasOwn(ZHAI_KINDS, kind);
}

function namesOf(day: FaithDay, kindOrName: string): readonly string[] {
  const { buddhist, taoist, sanYuan, wuLa, zhai } = day;
  if (kindOrName === 'buddhist') return buddhist;
  if (kindOrName === 'taoist') return taoist;
  if (kindOrName === 'sanyuan') return sanYuan ? [sanYuan] : [];
  if (kindOrName === 'wula') return wuLa ? [wuLa] : [];
  if (isZhaiKey(kindOrName)) return zhai[kindOrName] ? [ZHAI_KINDS[kindOrName].zh] : [];
  return [...buddhist, ...taoist].filter((name) => name.includes(kindOrName));
}
