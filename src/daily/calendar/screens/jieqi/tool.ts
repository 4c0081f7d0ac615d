import { tool } from '@/core/screen';

export const solarTerms = tool({
  key: 'jieqi',
  title: { zh: '二十四节气', en: '24 solar terms' },
  tile: {
    group: 'calendar',
    icon: 'leaf-outline',
    title: { zh: '节气表', en: 'Solar terms' },
    text: {
      zh: '全年二十四节气的准确日期与时刻',
      en: 'Exact dates and times of all 24 terms',
    },
  },
  load: () => import('./JieQiScreen').then((file) => file.JieQiScreen),
  given: ({ today }) => ({ today }),
});
