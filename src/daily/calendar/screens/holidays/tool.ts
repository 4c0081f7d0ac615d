/*
 * Describes the holiday tool with its calendar tile; its address may carry a year, which must be a
 * count, and its screen also gets today's date.
 */
import { isCount, maybe } from '@/base/checks';
import { tool } from '@/core/screen';

export const holidays = tool({
  key: 'holidays',
  title: { zh: '放假安排', en: 'Public holidays in China' },
  tile: {
    group: 'calendar',
    icon: 'airplane-outline',
    text: {
      zh: '法定节假日、调休上班、倒数，请几天假能连休几天',
      en: 'Days off, weekend workdays, countdown and leave plans',
    },
  },
  at: { year: maybe(isCount) },
  load: () => import('./HolidayScreen').then((file) => file.HolidayScreen),
  given: ({ today }) => ({ today }),
});
