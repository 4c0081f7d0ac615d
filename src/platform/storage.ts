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

/** A store in memory that can be told to fail as a device's does. */
export function memoryTextStore(initial: Record<string, string> = {}) {
  const texts = new Map(Object.entries(initial));
  const failing = { reads: false, writes: false };
  const refuse = (when: boolean) => {
    if (when) throw new Error('storage is not available');
  };
  return {
    texts,
    failing,
    async getItem(key: string) {
      refuse(failing.reads);
      return texts.get(key) ?? null;
    },
    async multiSet(written: readonly KeyedText[]) {
      refuse(failing.writes);
      for (const [key, text] of written) texts.set(key, text);
    },
    async removeItem(key: string) {
      refuse(failing.writes);
      texts.delete(key);
    },
  };
}
