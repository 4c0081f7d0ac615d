/*
 * Declares the history screen, which imports its component on demand and is given today and the
 * stored records.
 */
import { screen } from '@/core/screen';
import { historyList } from '../../historyList';

export const historyScreen = screen({
  key: 'history',
  title: { zh: '我的记录', en: 'History' },
  words: '记录、历史、历史记录、以前问过、起卦记录、求签记录、records',
  load: () => import('./HistoryScreen').then((file) => file.HistoryScreen),
  given: ({ today, read }) => ({ today, records: read(historyList) }),
});
