import { Linking } from 'react-native';

/** Opens a page in the browser; nothing happens where there is none. */
export function openWebPage(url: string): void {
  Linking.openURL(url).catch(() => undefined);
}
