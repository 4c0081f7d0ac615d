/*
 * Holds the wording for the luck of a person in Chinese and English, under the same keys, so that
 * a component can use either without asking for the language. Fixed labels are strings. Sentences
 * with values in them are functions, since the order of the words differs between the languages.
 */
import { counted } from '@/base/language/counted';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import type { LuckDetail } from '@/lore/pillars/luck';

export const LUCK_TEXTS = {
  zh: {
    luck: '大运',
    years: '流年',
    months: (year: number) => `${year} 年流月`,
    days: (year: number, month: number) => `${year} 年 ${month} 月流日`,
    luckReading: (pillar: StemBranch) => `${pillar} 大运解读`,
    yearReading: (year: number, pillar: StemBranch) => `${year} ${pillar} 流年解读`,
    monthReading: (name: string, pillar: StemBranch) => `${name} ${pillar} 流月`,
    more: '逐条解读',
    stage: '长生 · 纳音',
    stars: '神煞',
    void: '旬空',
    beginning: '起运',
    method: '起运口径',
    byDays: '三天折一年',
    exact: '按时辰精算',
    // For a known hour: the start down to the day, without the direction, which `change` tells.
    start: ({ years, months, days }: LuckDetail['start']) =>
      `出生后 ${years} 年 ${months} 个月 ${days} 天起运`,
    // For an unknown hour: leaves out the days, which would look more exact than they are, and
    // warns on a second line that the years may be off by one.
    startAbout: ({ years, months }: LuckDetail['start'], forward: boolean) =>
      `出生后约 ${years} 年 ${months} 个月起运 · ${forward ? '顺行' : '逆行'}\n时辰不详，各步大运的年份可能差一年。`,
    change: (moment: string, forward: boolean) => `${moment} 交运 · ${forward ? '顺行' : '逆行'}`,
    // The minor luck is counted from the pillar of the hour. Without the hour it can't be given,
    // so the other sentence says why and calls the year approximate.
    childhood: (year: number, hourKnown: boolean) =>
      hourKnown
        ? `大运从 ${year} 年开始。在那之前看小运，从时柱数起，一年换一柱。`
        : `大运大约从 ${year} 年开始。在那之前看小运，要从时柱数起；时辰不详，先只看流年。`,
    minor: (pillar: StemBranch) => `小运${pillar}`,
    note: '大运顺逆按「阳男阴女顺排、阴男阳女逆排」。起运口径：「三天折一年」是通行算法（出生到邻近节令每 3 天折 1 年）；「按时辰精算」把余数折到月、日、时，交运时刻会差几天。',
  },
  en: {
    luck: 'Decades',
    years: 'Years',
    months: (year: number) => `Months of ${year}`,
    // The month isn't padded: 2025 and 3 give "Days of 2025-3".
    days: (year: number, month: number) => `Days of ${year}-${month}`,
    // The readings themselves are in Chinese, so the English title says so before somebody opens
    // one.
    luckReading: (pillar: StemBranch) => `Decade ${pillar} (reading in Chinese)`,
    yearReading: (year: number, pillar: StemBranch) =>
      `Year ${year} ${pillar} (reading in Chinese)`,
    monthReading: (name: string, pillar: StemBranch) => `Month ${name} ${pillar}`,
    more: 'Point by point',
    stage: 'Stage · Na Yin',
    stars: 'Symbolic stars',
    void: 'Void',
    beginning: 'Start',
    method: 'Start age',
    byDays: '3 days = 1 year',
    exact: 'Exact',
    start: ({ years, months, days }: LuckDetail['start']) =>
      `Starts ${counted(years, 'year')} ${counted(months, 'month')} ${counted(days, 'day')} after birth`,
    startAbout: ({ years, months }: LuckDetail['start'], forward: boolean) =>
      `Starts about ${counted(years, 'year')} ${counted(months, 'month')} after birth · ${forward ? 'forward' : 'backward'}\nWithout the hour, the years of the decades may be off by one.`,
    change: (moment: string, forward: boolean) =>
      `Luck changes ${moment} · ${forward ? 'forward' : 'backward'}`,
    childhood: (year: number, hourKnown: boolean) =>
      hourKnown
        ? `The decades begin in ${year}. Until then there is the minor luck (小运): a pillar for each year, counted from that of the hour.`
        : `The decades begin about ${year}. The minor luck (小运) of the years before is counted from the pillar of the hour, which isn’t known.`,
    // Stays Chinese here, too; `childhood` introduces the term as "minor luck (小运)".
    minor: (pillar: StemBranch) => `小运${pillar}`,
    note: 'The decades run forward for men born in yang years and women born in yin years, and backward for the others. Start age: by the common rule, three days count as a year; or exactly, down to months, days and hours.',
  },
};
