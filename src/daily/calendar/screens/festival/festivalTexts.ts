/*
 * Supplies the festival page's wording in Chinese and English under matching keys. Chinese passes
 * names and the entry's date text through unchanged, while English puts translated names beside
 * the Chinese ones and builds the date from the festival's rule, through dateOf. Notes exist in
 * English alone.
 */
import { ymd } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { daysToGo, inDays } from '@/base/language/inDays';
import { SHORT_MONTHS } from '@/base/language/months';
import { monthDay } from '@/base/language/shortDate';
import { longWeekday } from '@/base/language/weekday';
import { nameIn } from '@/daily/calendar/englishNames';
import { type FestivalEntry, festivalRule } from '@/daily/calendar/festivals/festivals';

type PoemSource = NonNullable<FestivalEntry['poem']>['source'];

export const TEXTS = {
  zh: {
    unknown: '没有找到这个节日的条目',
    kinds: {
      traditional: '传统节日',
      solarTerm: '二十四节气',
      modern: '法定与纪念日',
      international: '国际节日',
    },
    name: (name: string) => name,
    aliases: (names: readonly string[]) => `又称：${names.join('、')}`,
    // Takes a name it doesn't use, so the screen can call note alike in both languages.
    note: (_name: string): string | undefined => undefined,
    next: '下一次',
    countdown: (days: number) => (days === 0 ? '就是今天' : daysToGo(days, 'zh')),
    when: '日期',
    date: ({ when }: FestivalEntry) => when,
    origin: '由来',
    climate: '气候',
    phenology: '三候',
    pentads: ['初候', '二候', '三候'],
    pentad: (name: string) => name,
    customs: '习俗',
    foods: '节令食物',
    wellness: '时令起居',
    wellnessNote: '以上为一般性的生活建议，不替代医疗意见。',
    poem: '诗词',
    // The poem has the wording of schoolbooks, so the page is named for comparison, not as its source.
    poemSource: ({ site, page, revision }: PoemSource) =>
      `可对照${site}「${page}」，修订版本 ${revision}，公有领域`,
    tips: '小贴士',
  },
  en: {
    unknown: 'No entry for this festival',
    kinds: {
      traditional: 'Traditional festival',
      solarTerm: 'Solar term',
      modern: 'Public or memorial day',
      international: 'International',
    },
    name: (name: string) => `${nameIn('en', name)} ${name}`,
    aliases: (names: readonly string[]) => `Also called: ${names.join(', ')}`,
    // A name without a note gives undefined at run time. The index type of NOTES doesn't show
    // that, but the return type here does.
    note: (name: string): string | undefined => NOTES[name],
    next: 'Next',
    countdown: (days: number) => capitalized(inDays(days, 'en')),
    when: 'Date',
    date: dateOf,
    origin: 'Origin',
    climate: 'Climate',
    phenology: 'Nature’s signs, five days each',
    pentads: ['1st', '2nd', '3rd'],
    pentad: (name: string) => `${nameIn('en', name)} ${name}`,
    customs: 'Customs',
    foods: 'Seasonal foods',
    wellness: 'Living with the season',
    wellnessNote: 'General advice for everyday life; it doesn’t replace a doctor’s.',
    poem: 'Poem',
    poemSource: ({ page, revision }: PoemSource) =>
      `Compare Chinese Wikisource "${page}", revision ${revision}, public domain`,
    tips: 'Tips',
  },
};

/** The date in words. */
function dateOf({ name, solarLongitude }: FestivalEntry): string | undefined {
  // Without a rule the switch matches no case and the result is undefined.
  const rule = festivalRule(name);
  switch (rule?.type) {
    case 'lunar':
      return `Lunar month ${rule.month}, day ${rule.day}`;
    case 'solar':
      // The year is there just to form a full date. 2000 is a leap year, so 29 February would be
      // valid as well.
      return monthDay('en', ymd(2000, rule.month, rule.day));
    case 'nthWeekday':
      // Both n and month count from 1 but the arrays from 0: n 2 and month 5 pick the second label
      // and the fifth month. n has to stay within 1 to 4, the labels there are.
      return `${['1st', '2nd', '3rd', '4th'][rule.n - 1]} ${longWeekday('en', rule.weekday)} in ${SHORT_MONTHS[rule.month - 1]}`;
    case 'term':
      // The angle comes from the entry, not from the rule, so an entry with a term rule needs its
      // solarLongitude set.
      return `When the Sun reaches ${solarLongitude}° of its yearly path`;
    case 'hanshi':
      return 'The day before Qingming';
    case 'chuxi':
      return 'The last day of the lunar year';
  }
}

/** What readers of English look for under another name; the Chinese texts tell it themselves. */
const NOTES: Readonly<Record<string, string>> = {
  小年: 'The north keeps it on this day, much of the south a day later.',
  万圣节: 'Halloween is the evening before, October 31.',
};
