/*
 * Keeps texts in a Map behind a store's async methods. A test sets the flags in `failing` to make
 * reads or writes reject, and looks into `texts` directly.
 */
import type { KeyedText } from './textStore';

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
      // Refuses before the loop, so a failing call stores none of its texts.
      refuse(failing.writes);
      for (const [key, text] of written) texts.set(key, text);
    },
    async removeItem(key: string) {
      refuse(failing.writes);
      texts.delete(key);
    },
  };
}
