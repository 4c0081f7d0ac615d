/*
 * Declares the chart screen: its titles and tile, the checks for what it may be opened at, and the
 * data it is given. The screen and ChartTile are imported only on demand, so that importing
 * `destiny` to open it, as FoundBirths does, doesn't load them.
 */
import { isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { isBirth } from '@/daily/birthdays/birth/isBirth';
import { birthTool } from '@/daily/birthdays/screens/detail/birthSections';

export const destiny = tool({
  key: 'destiny',
  title: { zh: '四柱排盘', en: 'Four Pillars' },
  tile: {
    group: 'folk',
    icon: 'grid-outline',
    text: {
      zh: '按节气与真太阳时排年月日时四柱，含十神、藏干、神煞与运势',
      en: 'A birth chart by solar terms and true solar time, with its reading and outlook',
    },
  },
  at: { id: maybe(isText), birth: maybe(isBirth) },
  load: () => import('./DestinyScreen').then((file) => file.DestinyScreen),
  given: ({ read, today, settings }) => ({ anniversaries: read(anniversaryList), today, settings }),
});

birthTool(() => import('./ChartTile').then((file) => file.ChartTile));
