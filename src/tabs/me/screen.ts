/*
 * Declares the personal screen, imported on demand; it gets the number of history entries in place
 * of the entries themselves.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { screen } from '@/core/screen';
import { historyList } from '@/history/historyList';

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
