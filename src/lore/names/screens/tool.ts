/*
 * Describes the tool for names and its tile, and imports the screen only when load is called.
 */
import { tool } from '@/core/screen';

export const name = tool({
  key: 'name',
  title: { zh: '姓名测试', en: 'Name analysis' },
  tile: {
    group: 'folk',
    icon: 'text-outline',
    text: {
      zh: '五格剖象与三才配置，按康熙笔画逐字计算、白话解读',
      en: 'Five-grid name numerology with Kangxi stroke counts',
    },
  },
  load: () => import('./NameScreen').then((file) => file.NameScreen),
});
