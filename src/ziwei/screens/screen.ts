/*
 * Declares the chart screen with its titles, its loader and the data it is given, and adds a tile
 * to the birth sections as soon as this module is imported.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { birthSection } from '@/birthdays/screens/detail/birthSections';
import { screen } from '@/core/screen';

export const ziwei = screen({
  key: 'ziwei',
  title: { zh: '紫微命盘', en: 'Zi Wei chart' },
  insideOnly: true,
  load: () => import('./ZiweiScreen').then((file) => file.ZiweiScreen),
  // These names must match the props that ZiweiScreen takes.
  given: ({ read, today, settings }) => ({ anniversaries: read(anniversaryList), today, settings }),
});

birthSection(() => import('./ZiweiTile').then((file) => file.ZiweiTile));
