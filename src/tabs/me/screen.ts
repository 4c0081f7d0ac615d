import { screen } from '@/app/screen';
import { anniversaryList } from '@/birthdays/anniversaryList';

export const me = screen({
  key: 'me',
  title: { zh: '我的', en: 'Me' },
  load: () => import('./MeScreen').then((file) => file.MeScreen),
  given: ({ today, settings, read }) => ({
    today,
    selfId: settings.selfId,
    anniversaries: read(anniversaryList),
  }),
});
