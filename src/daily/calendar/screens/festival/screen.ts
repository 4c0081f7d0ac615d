/*
 * Describes the festival page, which opens with a festival's name as text, titles itself with it
 * and loads its component on demand.
 */
import { isText } from '@/base/checks';
import { screen } from '@/core/screen';
import { nameIn } from '@/daily/calendar/englishNames';

export const festival = screen({
  key: 'festival',
  title: (_, { name }) => ({ zh: name, en: nameIn('en', name) }),
  insideOnly: true,
  at: { name: isText },
  load: () => import('./FestivalScreen').then((file) => file.FestivalScreen),
  given: ({ today }) => ({ today }),
});
