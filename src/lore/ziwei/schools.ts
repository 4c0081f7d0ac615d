import type { Lang } from '@/base/language/lang';
import {
  type AstroConfig,
  type BrightnessTable,
  DEFAULT_CONFIG,
  type TransformedStars,
} from '@/lore/ziwei-engine/config';

/** What the user can choose where the schools cast a chart differently. */
export interface ZiweiSchool {
  /** The year begins with the lunar new year, or with the day of 立春. */
  yearDivide: 'normal' | 'exact';
  /** Which month a birth in a leap month counts to: its half decides, or all of it goes one way. */
  leapMonth: 'split' | 'current' | 'next';
  /** Which day the hour before midnight counts to. */
  lateZi: 'next-day' | 'current-day';
  /** Which stars 庚 transforms. */
  gengMutagen: 'default' | 'ty' | 'ft';
  brightness: 'default' | 'quanshu';
}

export interface ZiweiSchoolOption<Key extends string = string> {
  key: Key;
  /** The label, in both languages. */
  zh: string;
  en: string;
  /** Which schools hold it, and its effect. */
  desc: Readonly<Record<Lang, string>>;
}

type SchoolOptions = {
  readonly [Field in keyof ZiweiSchool]: readonly ZiweiSchoolOption<ZiweiSchool[Field]>[];
};

export const DEFAULT_ZIWEI_SCHOOL: ZiweiSchool = {
  yearDivide: 'normal',
  leapMonth: 'split',
  lateZi: 'next-day',
  gengMutagen: 'default',
  brightness: 'default',
};

/** In the order in which they are offered. */
export const SCHOOL_OPTIONS: SchoolOptions = {
  yearDivide: [
    {
      key: 'normal',
      zh: '正月初一',
      en: 'Lunar New Year',
      desc: {
        zh: '主流紫微口径：农历正月初一换年干支',
        en: 'Most schools: the year changes at the lunar new year.',
      },
    },
    {
      key: 'exact',
      zh: '立春换年',
      en: 'Start of Spring',
      desc: {
        zh: '八字合参口径：立春当天换年干支',
        en: 'To go with the four pillars: the year changes on the day of the Start of Spring.',
      },
    },
  ],
  leapMonth: [
    {
      key: 'split',
      zh: '十五分界',
      en: 'Split at 15th',
      desc: {
        zh: '通行口径：闰月前15天作本月，16日起作下月',
        en: 'Usual: days 1 to 15 of a leap month belong to the month it repeats, the others to the next.',
      },
    },
    {
      key: 'current',
      zh: '随本月',
      en: 'As current',
      desc: {
        zh: '全月按本数月份排盘（闰四月皆作四月）',
        en: 'All of a leap month belongs to the month it repeats: a leap 4th month is a 4th.',
      },
    },
    {
      key: 'next',
      zh: '随下月',
      en: 'As next',
      desc: {
        zh: '另一派口径：闰月全月按下月排盘（闰四月皆作五月）',
        en: 'Another school: all of a leap month belongs to the next one: a leap 4th month is a 5th.',
      },
    },
  ],
  lateZi: [
    {
      key: 'next-day',
      zh: '算次日',
      en: 'Next day',
      desc: {
        zh: '主流口径：23:00–23:59 日期进一天，按次日早子时排',
        en: 'Most schools: a birth from 23:00 to 23:59 is cast for the first hour of the next day.',
      },
    },
    {
      key: 'current-day',
      zh: '算当日',
      en: 'Same day',
      desc: {
        zh: '另一派口径：23:00–23:59 仍作当日，按当日子时排',
        en: 'Another school: a birth from 23:00 to 23:59 is cast for the first hour of the same day.',
      },
    },
  ],
  gengMutagen: [
    {
      key: 'default',
      zh: '阳武阴同',
      en: 'Sun·Wu·Moon·Tong',
      desc: {
        zh: '通行口径：庚年太阳化禄、武曲化权、太阴化科、天同化忌',
        en: 'Usual: a Geng year gives Taiyang Fortune, Wuqu Power, Taiyin Fame and Tiantong Trouble.',
      },
    },
    {
      key: 'ty',
      zh: '阳武同阴',
      en: 'Sun·Wu·Tong·Moon',
      desc: {
        zh: '《全书》另一口径：庚年太阳化禄、武曲化权、天同化科、太阴化忌',
        en: 'Also in the Quanshu: a Geng year gives Taiyang Fortune, Wuqu Power, Tiantong Fame and Taiyin Trouble.',
      },
    },
    {
      key: 'ft',
      zh: '阳武府同',
      en: 'Sun·Wu·Fu·Tong',
      desc: {
        zh: '另一派口径：庚年太阳化禄、武曲化权、天府化科、天同化忌',
        en: 'Another school: a Geng year gives Taiyang Fortune, Wuqu Power, Tianfu Fame and Tiantong Trouble.',
      },
    },
  ],
  brightness: [
    {
      key: 'default',
      zh: '通行表',
      en: 'Standard',
      desc: {
        zh: '通行十四主星庙旺利陷表',
        en: 'The usual table of how bright the fourteen major stars are in each palace.',
      },
    },
    {
      key: 'quanshu',
      zh: '全书表',
      en: 'Quanshu',
      desc: {
        zh: '《紫微斗数全书》校订表（太阳午庙、太阴寅至午陷等）',
        en: 'The table revised after the Quanshu: Taiyang is brightest in Wu, Taiyin is dim from Yin to Wu, and so on.',
      },
    },
  ],
};

const GENG_MUTAGENS: Readonly<Record<ZiweiSchool['gengMutagen'], TransformedStars>> = {
  default: DEFAULT_CONFIG.mutagens.庚,
  ty: ['太阳', '武曲', '天同', '太阴'],
  ft: ['太阳', '武曲', '天府', '天同'],
};

/** The stars that are not named here are as bright there as elsewhere. */
const QUANSHU_BRIGHTNESS: BrightnessTable = {
  ...DEFAULT_CONFIG.brightness,
  //      寅    卯    辰    巳    午    未    申    酉    戌    亥    子    丑
  紫微: ['庙', '旺', '得', '旺', '庙', '庙', '庙', '旺', '得', '旺', '平', '旺'],
  太阳: ['旺', '庙', '庙', '庙', '庙', '得', '利', '平', '陷', '陷', '陷', '陷'],
  天同: ['利', '平', '平', '庙', '陷', '不', '旺', '不', '平', '庙', '旺', '不'],
  天府: ['庙', '得', '旺', '得', '旺', '得', '庙', '旺', '庙', '庙', '庙', '庙'],
  太阴: ['陷', '陷', '陷', '陷', '陷', '陷', '利', '旺', '旺', '庙', '庙', '庙'],
  巨门: ['庙', '旺', '平', '平', '旺', '陷', '庙', '旺', '平', '平', '旺', '陷'],
  天梁: ['庙', '旺', '旺', '陷', '庙', '旺', '庙', '陷', '旺', '旺', '旺', '陷'],
};

/** A school out of anything: what isn't one of a field's options becomes the first. @public */
export function normalizeZiweiSchool(value: unknown): ZiweiSchool {
  const given = Object(value);
  const fields = Object.entries(SCHOOL_OPTIONS).map(([field, options]) => {
    const chosen = options.find(({ key }) => key === given[field]) ?? options[0];
    return [field, chosen?.key];
  });
  return Object.fromEntries(fields) as ZiweiSchool;
}

/** The engine's settings for a school. */
export function configOf(school: ZiweiSchool): AstroConfig {
  return {
    ...DEFAULT_CONFIG,
    yearDivide: school.yearDivide,
    horoscopeDivide: school.yearDivide,
    leapMonth: school.leapMonth,
    dayDivide: school.lateZi === 'next-day' ? 'forward' : 'current',
    mutagens: { ...DEFAULT_CONFIG.mutagens, 庚: GENG_MUTAGENS[school.gengMutagen] },
    brightness: school.brightness === 'quanshu' ? QUANSHU_BRIGHTNESS : DEFAULT_CONFIG.brightness,
  };
}

/** 正月初一 · 闰月十五分界 · 晚子算次日 · 庚四化阳武阴同 · 亮度通行表 */
export function formatZiweiSchoolSummary(school: ZiweiSchool, lang: Lang): string {
  const label = <Field extends keyof ZiweiSchool>(field: Field) =>
    SCHOOL_OPTIONS[field].find(({ key }) => key === school[field])?.[lang];
  const parts =
    lang === 'en'
      ? ['', 'Leap month: ', 'Late zi: ', 'Geng: ', 'Brightness: ']
      : ['', '闰月', '晚子', '庚四化', '亮度'];
  const fields = ['yearDivide', 'leapMonth', 'lateZi', 'gengMutagen', 'brightness'] as const;
  return fields.map((field, index) => `${parts[index]}${label(field)}`).join(' · ');
}
