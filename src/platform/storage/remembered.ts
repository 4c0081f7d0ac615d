import type { KeyedText, TextStore } from './textStore';

/**
 * Remembers the texts of a store that nobody else changes. Each change of a record asks for its texts again,
 * and those of ten years take a phone long to read.
 */
export function remembered(store: TextStore): TextStore {
  const known = new Map<string, string | null>();
  /** How many writes have begun or ended: what was going on beside one of them isn't certain. */
  let changes = 0;

  const forget = (texts: readonly (readonly [string, unknown])[]) => {
    changes += 1;
    for (const [key] of texts) known.delete(key);
  };

  const write = async (
    texts: readonly (readonly [string, string | null])[],
    act: () => Promise<void>,
  ) => {
    forget(texts);
    const begun = changes;
    let isAlone = false;
    try {
      await act();
      isAlone = changes === begun;
    } finally {
      // Whoever has read one of them meanwhile may have got the old text.
      forget(texts);
    }
    if (isAlone) for (const [key, text] of texts) known.set(key, text);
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
