/*
 * Declares the history page, fed with today and the stored list, and answers birthCopies by
 * offering to delete readings; both load their heavier code only when needed.
 */
import { screen } from '@/core/screen';
import { birthCopies } from '@/daily/birthdays/birthCopies';
import { historyList } from '../historyList';

export const historyScreen = screen({
  key: 'history',
  title: { zh: '我的记录', en: 'History' },
  load: () => import('./HistoryScreen').then((file) => file.HistoryScreen),
  given: ({ today, read }) => ({ today, records: read(historyList) }),
});

birthCopies(async (deleted) => {
  const { offerToDeleteReadings } = await import('../actions/deleting');
  await offerToDeleteReadings(deleted);
});
