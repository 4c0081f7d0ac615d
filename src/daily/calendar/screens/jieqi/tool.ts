/*
 * Describes the solar terms tool: a calendar tile, a screen loaded on demand, and today's date
 * handed to it.
 */
import { tool } from '@/core/screen';

export const solarTerms = tool({
  key: 'jieqi',
  title: { zh: '二十四节气', en: 'Solar terms' },
  tile: {
    group: 'calendar',
    icon: 'leaf-outline',
    text: {
      zh: '全年二十四节气的准确日期与时刻',
      en: 'Exact dates and times of all 24 terms',
    },
  },
  load: () => import('./JieQiScreen').then((file) => file.JieQiScreen),
  given: ({ today }) => ({ today }),
});
