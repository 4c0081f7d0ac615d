/*
 * Describes the chart screen, which opens at an optional saved id or birth, and gives the birthday
 * detail its tile; both components are imported only once their loaders are called.
 */
import { isText, maybe } from '@/base/checks';
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { isBirth } from '@/daily/birthdays/birth/isBirth';
import { birthSection } from '@/daily/birthdays/screens/detail/birthSections';

export const ziwei = screen({
  key: 'ziwei',
  title: { zh: '紫微命盘', en: 'Zi Wei chart' },
  insideOnly: true,
  at: { id: maybe(isText), birth: maybe(isBirth) },
  load: () => import('./ZiweiScreen').then((file) => file.ZiweiScreen),
  given: ({ read, today, settings }) => ({ anniversaries: read(anniversaryList), today, settings }),
});

birthSection(() => import('./ZiweiTile').then((file) => file.ZiweiTile));
