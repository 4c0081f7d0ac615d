import { deviceStore } from './deviceStore';
import type { KeyedText, TextStore } from './textStore';

/**
 * The device's key-value store of texts. Reading tells "nothing stored" from "could not be read",
 * because only the first allows a caller to write something new in its place.
 */
export type StoredText =
  { status: 'found'; text: string } | { status: 'missing' } | { status: 'failed' };

let store = deviceStore;

/** Never throws. */
export async function readText(key: string): Promise<StoredText> {
  try {
    const text = await store.getItem(key);
    return text === null ? { status: 'missing' } : { status: 'found', text };
  } catch {
    return { status: 'failed' };
  }
}

/** Throws when the store refuses. */
export async function writeText(key: string, text: string): Promise<void> {
  await writeTexts([[key, text]]);
}

/** Writes texts in one go, so that the end of the app can't come between them. Throws as well. */
export async function writeTexts(texts: readonly KeyedText[]): Promise<void> {
  if (texts.length > 0) await store.multiSet(texts);
}

/** Throws when the store refuses. */
export async function removeText(key: string): Promise<void> {
  await store.removeItem(key);
}

/** Replaces the device's store, for tests; without one the device's own comes back. */
export function replaceTextStore(replacement: TextStore = deviceStore): void {
  store = replacement;
}
