/*
 * Describes the chart as a tool, with a bilingual tile in the folk group, and gives the birth
 * tools a tile of their own. It may be opened at a saved id, at a birth or at neither, as both are
 * optional.
 */
import { isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { isBirth } from '@/daily/birthdays/birth/isBirth';
import { birthTool } from '@/daily/birthdays/screens/detail/birthSections';

export const ziwei = tool({
  key: 'ziwei',
  title: { zh: '紫微斗数', en: 'Zi Wei chart' },
  tile: {
    group: 'folk',
    icon: 'star-outline',
    text: {
      zh: '按出生时辰排十二宫，看四化、格局与大限流年',
      en: 'Twelve palaces from the hour of birth, with their stars and periods',
    },
  },
  at: { id: maybe(isText), birth: maybe(isBirth) },
  load: () => import('./ZiweiScreen').then((file) => file.ZiweiScreen),
  given: ({ read, today, settings }) => ({ anniversaries: read(anniversaryList), today, settings }),
});

birthTool(() => import('./ZiweiTile').then((file) => file.ZiweiTile));
