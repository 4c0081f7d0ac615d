import { isText } from '@/base/checks';
import { screen } from '@/core/screen';

export const festival = screen({
  key: 'festival',
  title: (_, { name }) => name,
  insideOnly: true,
  at: { name: isText },
  load: () => import('./FestivalScreen').then((file) => file.FestivalScreen),
  given: ({ today }) => ({ today }),
});
