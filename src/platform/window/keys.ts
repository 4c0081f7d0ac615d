import type { View } from 'react-native';

/**
 * Keeps the keys of a keyboard out of all that lies in a view; the returned function lets them in again.
 * On an iPhone there is nothing to do: they reach only what can be seen and what a screen reader reaches.
 */
export function shutOutKeys(_view: View): () => void {
  return () => {};
}
