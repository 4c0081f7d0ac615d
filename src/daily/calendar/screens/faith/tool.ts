/*
 * Describes the Buddhist and Taoist calendar tool, whose screen loads on demand and gets today's
 * date with the fast-day kind from the settings.
 */
import { tool } from '@/core/screen';

export const faithDays = tool({
  key: 'faith',
  title: { zh: '佛道日历', en: 'Buddhist & Taoist days' },
  tile: {
    group: 'calendar',
    icon: 'flower-outline',
    text: {
      zh: '初一十五、十斋日、观音斋，佛菩萨圣诞与道教神诞',
      en: 'Fast days, Buddha and bodhisattva days, Taoist festivals',
    },
  },
  load: () => import('./FaithScreen').then((file) => file.FaithScreen),
  given: ({ today, settings }) => ({ today, zhaiKind: settings.zhaiKind }),
});
