import type { View } from 'react-native';
import { pictureOf } from '@/platform/documents/picture';

let shown: View | null = null;

/** Keeps hold of the card that is on the screen. */
export function holdCard(card: View | null): void {
  shown = card;
}

/** The card that is on the screen, as a PNG. Throws when there is none, or the device can't draw it. */
export async function cardPicture(): Promise<string> {
  if (!shown) throw new Error('no day card is on the screen');
  return pictureOf(shown);
}
