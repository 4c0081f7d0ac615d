import { tool } from '@/core/screen';

export const hours = tool({
  key: 'reference',
  title: { zh: '时辰与历法', en: 'Shichen & calendar' },
  tile: {
    group: 'calendar',
    icon: 'time-outline',
    title: { zh: '时辰对照', en: 'Shichen table' },
    text: {
      zh: '十二时辰、晚子时口径与历史夏令时',
      en: 'The 12 double-hours, zi-hour conventions and historic DST',
    },
  },
  load: () => import('./ReferenceScreen').then((file) => file.ReferenceScreen),
});
