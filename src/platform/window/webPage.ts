import { Linking } from 'react-native';

/** Opens a page in the browser. False where that can't be done. */
export function openWebPage(url: string): Promise<boolean> {
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}
