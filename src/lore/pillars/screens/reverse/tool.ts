/*
 * Registers the lookup from four pillars to a birth date as a tool; load imports its screen module
 * only when called.
 */
import { tool } from '@/core/screen';

export const reverse = tool({
  key: 'reverse',
  title: { zh: '四柱反推', en: 'Pillars → birth date' },
  tile: {
    group: 'folk',
    icon: 'return-down-back-outline',
    text: {
      zh: '知道八字不知道生日：反查是哪天几点出生',
      en: 'Know the Four Pillars? Find the birth date and hour',
    },
  },
  load: () => import('./ReverseScreen').then((file) => file.ReverseScreen),
});
