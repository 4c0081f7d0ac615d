import { screen } from '@/core/screen';
import { historyList } from '../historyList';

export const historyScreen = screen({
  key: 'history',
  title: { zh: '我的记录', en: 'History' },
  load: () => import('./HistoryScreen').then((file) => file.HistoryScreen),
  given: ({ today, read }) => ({ today, records: read(historyList) }),
});
