import { screen } from '@/core/screen';

export const festival = screen({
  key: 'festival',
  title: (_, { name }) => name,
  insideOnly: true,
  load: () => import('./FestivalScreen').then((file) => file.FestivalScreen),
  given: ({ today }) => ({ today }),
});
