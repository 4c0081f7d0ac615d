import { counted } from '@/base/language/counted';
import type { FestivalEntry } from '@/daily/calendar/festivals/festivals';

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
    aliases: '又称',
    next: '下一次',
    countdown: (days: number) => (days === 0 ? '就是今天' : `还有 ${days} 天`),
    when: '日期',
    origin: '由来',
    climate: '气候',
    phenology: '三候',
    pentads: ['初候', '二候', '三候'],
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
      modern: 'Public / memorial day',
      international: 'International',
    },
    aliases: 'Also called',
    next: 'Next',
    countdown: (days: number) => (days === 0 ? 'Today' : `in ${counted(days, 'day')}`),
    when: 'Date rule',
    origin: 'Origin',
    climate: 'Climate',
    phenology: 'Three pentads',
    pentads: ['1st', '2nd', '3rd'],
    customs: 'Customs',
    foods: 'Seasonal foods',
    wellness: 'Seasonal routine',
    wellnessNote: 'General lifestyle suggestions only, not medical advice.',
    poem: 'Poem',
    poemSource: ({ page, revision }: PoemSource) =>
      `Compare Chinese Wikisource "${page}", revision ${revision}, public domain`,
    tips: 'Tips',
  },
};
