/*
 * Describes the reference tool: a calendar tile and a screen loaded on demand, with no props to
 * hand over.
 */
import { tool } from '@/core/screen';

export const hours = tool({
  key: 'reference',
  title: { zh: '时辰对照', en: 'Double-hours' },
  tile: {
    group: 'calendar',
    icon: 'time-outline',
    text: {
      zh: '十二时辰、晚子时口径与历史夏令时',
      en: 'The twelve double-hours of the old clock, and summer time in the past',
    },
  },
  load: () => import('./ReferenceScreen').then((file) => file.ReferenceScreen),
});
