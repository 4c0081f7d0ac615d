import type { View } from 'react-native';

/** Browsers draw each view as an element. */
export function shutOutKeys(view: View): () => void {
  const element = view as unknown as HTMLElement;
  element.inert = true;
  return () => {
    element.inert = false;
  };
}
