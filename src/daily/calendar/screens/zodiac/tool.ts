/*
 * Describes the zodiac tool for the app: its titles, tile and optional animal and sign; the
 * screen's module is imported only once load is called.
 */
import { isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';

export const zodiac = tool({
  key: 'zodiac',
  title: { zh: '生肖与星座', en: 'Zodiac' },
  tile: {
    group: 'folk',
    icon: 'paw-outline',
    text: {
      zh: '按日期查属相与星座，附十二生肖年份与星座日期对照',
      en: 'Animal sign and star sign of a date, with all their years and dates',
    },
  },
  at: { animal: maybe(isText), sign: maybe(isText) },
  load: () => import('./ZodiacScreen').then((file) => file.ZodiacScreen),
  given: ({ today }) => ({ today }),
});
