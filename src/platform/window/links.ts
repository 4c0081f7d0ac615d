import { Linking } from 'react-native';

/** The link that started the app, or null. */
export function launchLink(): Promise<string | null> {
  return Linking.getInitialURL();
}

/** Tells of every link that arrives while the app runs; the returned function ends that. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
