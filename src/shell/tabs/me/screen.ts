/*
 * Declares the personal screen: its component is imported on demand, and the stored history is
 * reduced to a count before it gets there.
 */
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { historyList } from '@/lore/history/historyList';

export const me = screen({
  key: 'me',
  title: { zh: '我的', en: 'Me' },
  load: () => import('./MeScreen').then((file) => file.MeScreen),
  given: ({ today, settings, read }) => ({
    today,
    selfId: settings.selfId,
    anniversaries: read(anniversaryList),
    historyCount: read(historyList).length,
  }),
});
