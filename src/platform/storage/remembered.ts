import type { KeyedText, TextStore } from './textStore';

/**
 * Remembers the texts of a store that nobody else changes. Each change of a record asks for its texts again,
 * and those of ten years take a phone long to read.
 */
export function remembered(store: TextStore): TextStore {
  const known = new Map<string, string | null>();
  /** How many writes have begun or ended: what was going on beside one of them isn't certain. */
  let changes = 0;

  const write = async (
    texts: readonly (readonly [string, string | null])[],
    act: () => Promise<void>,
  ) => {
    changes += 1;
    const begun = changes;
    for (const [key] of texts) known.delete(key);
    try {
      await act();
      if (changes === begun) for (const [key, text] of texts) known.set(key, text);
    } finally {
      changes += 1;
    }
  };

  return {
    async getItem(key) {
      const text = known.get(key);
      if (text !== undefined) return text;
      const begun = changes;
      const found = await store.getItem(key);
      if (changes === begun) known.set(key, found);
      return found;
    },
    multiSet: (texts: readonly KeyedText[]) => write(texts, () => store.multiSet(texts)),
    removeItem: (key) => write([[key, null]], () => store.removeItem(key)),
  };
}
