/*
 * Describes the compass tool with its titles and tile, loads its screen on demand and passes it
 * today's date.
 */
import { tool } from '@/core/screen';

export const compass = tool({
  key: 'compass',
  title: { zh: '罗盘方位', en: 'Compass' },
  tile: {
    group: 'folk',
    icon: 'compass-outline',
    text: {
      zh: '今天喜神、财神、福神、贵人在哪个方向',
      en: "Today's directions of the joy, wealth and fortune deities",
    },
  },
  load: () => import('./CompassScreen').then((file) => file.CompassScreen),
  given: ({ today }) => ({ today }),
});
