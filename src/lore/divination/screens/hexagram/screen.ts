/*
 * Declares the hexagram page, whose address is a name that also serves as title.
 */
import { isText } from '@/base/checks';
import { screen } from '@/core/screen';

export const hexagramPage = screen({
  key: 'hexagram',
  title: (_app, { name }) => name,
  at: { name: isText },
  insideOnly: true,
  // The dynamic import leaves the component unloaded until `load` is called.
  load: () => import('./HexagramScreen').then((file) => file.HexagramScreen),
});
