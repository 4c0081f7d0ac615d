import { Share } from 'react-native';

/**
 * Hands a text out and tells how; the user may close the share sheet without sharing. Throws when it
 * could not be offered. On iOS it may never end: nobody tells when the user turns back in another app.
 */
export async function shareText(text: string): Promise<'offered' | 'copied'> {
  await Share.share({ message: text });
  return 'offered';
}
