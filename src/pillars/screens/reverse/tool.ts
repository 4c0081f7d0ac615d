/*
 * Describes the tool that finds birth dates from Four Pillars; its screen is imported when `load`
 * is called, not with this entry.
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
  words:
    '反推、四柱反推、八字反推、八字反查、反查生日、反查出生、由八字查生日、八字查日期、reverse',
  load: () => import('./ReverseScreen').then((file) => file.ReverseScreen),
});
