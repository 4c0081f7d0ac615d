/*
 * Describes the name analysis as a tool with its tile; the screen's module is imported only once
 * `load` is called.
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
  words: '姓名、名字、测名、测名字、姓名测分、五格、三才、笔画、康熙笔画、起名、name',
  load: () => import('./NameScreen').then((file) => file.NameScreen),
});
