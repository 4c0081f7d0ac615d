import { tool } from '@/core/screen';

export const books = tool({
  key: 'books',
  title: { zh: '古籍书房', en: 'Classics library' },
  tile: {
    group: 'casting',
    icon: 'library-outline',
    text: {
      zh: '《滴天髓》等古代命书的原文，离线阅读与检索',
      en: 'Old books on birth charts in their own words, offline, searchable',
    },
  },
  load: () => import('./withBooks').then((file) => file.BooksScreen),
});
