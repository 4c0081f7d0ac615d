import { lackOf } from '@/base/holdsAll';
import { withOwnIds } from '@/base/recordLists';
import { readText, removeText, writeText } from './storedTexts';
import type { KeyedText } from './textStore';

/** A value that is kept as JSON. Before `replace` it has to be read, with no other change in between. */
export interface StoredJson<T> {
  keys: readonly string[];
  /** Null when the store refuses. */
  read(): Promise<{ value: T } | null>;
  /**
   * The texts that have to be written for a changed value. What could not be read of the present ones is first
   * set aside under keys of its own. Throws when the store refuses that.
   */
  replace(changed: T): Promise<KeyedText[]>;
  /** Removes it for good, with all that was set aside of it. Throws when the store refuses. */
  clear(): Promise<void>;
  /** Whether there was something in it that could not be read. */
  isDamaged(): boolean;
}

interface Form<T> {
  /** The value where nothing is stored. */
  empty: () => T;
  /** Turns parsed JSON into the value; it may throw. */
  restore: (json: unknown) => T;
  /** The fields that `restore` may work out anew. */
  reckoned?: readonly string[];
}

/** A text as it was last read or written. */
interface Reading<T> {
  text: string | null;
  value: T;
  /** What the text has and the value lacks, as it is set aside. */
  lack: string | null;
}

const MOST_ASIDE = 5;

/**
 * A value in one text. The last text is remembered with its value, because the notes of some years take long
 * to parse, and mostly haven't changed.
 */
export function storedJson<T>(key: string, { empty, restore, reckoned }: Form<T>): StoredJson<T> {
  let last: Reading<T> | null = null;

  const understand = (text: string): Reading<T> => {
    try {
      const json = JSON.parse(text);
      const value = restore(json);
      const lack = lackOf(value, json, reckoned);
      return {
        text,
        value: withOwnIds(value),
        lack: lack === undefined ? null : JSON.stringify(lack),
      };
    } catch {
      return { text, value: empty(), lack: text };
    }
  };

  return {
    keys: [key],
    async read() {
      const stored = await readText(key);
      if (stored.status === 'failed') return null;
      const text = stored.status === 'found' ? stored.text : null;
      if (last?.text !== text) last = null;
      last ??= text === null ? { text, value: empty(), lack: null } : understand(text);
      return last;
    },
    async replace(changed) {
      if (last?.lack) await keepAside(key, last.lack);
      const text = JSON.stringify(changed);
      // If writing fails, the next reading finds another text than this, and takes that.
      last = { text, value: changed, lack: null };
      return [[key, text]];
    },
    async clear() {
      // The last one first: `textsAside` stops at the first gap, and must still find what a failure leaves.
      for (const { aside } of (await textsAside(key)).reverse()) await removeText(aside);
      await removeText(key);
      last = null;
    },
    isDamaged: () => Boolean(last?.lack),
  };
}

/**
 * Sets a text aside, unless it is there already. The last place is written over once all are taken: an older
 * version of the app in another window may set something aside with every change.
 */
async function keepAside(key: string, lack: string): Promise<void> {
  const kept = await textsAside(key);
  if (kept.some(({ text }) => text === lack)) return;
  await writeText(asideKey(key, Math.min(kept.length + 1, MOST_ASIDE)), lack);
}

async function textsAside(key: string): Promise<{ aside: string; text: string }[]> {
  const found: { aside: string; text: string }[] = [];
  for (;;) {
    const aside = asideKey(key, found.length + 1);
    const there = await readText(aside);
    if (there.status === 'failed') throw new Error(`${aside} could not be read`);
    if (there.status === 'missing') return found;
    found.push({ aside, text: there.text });
  }
}

/** The first that was set aside lies under "{key}.damaged", later ones are numbered. */
const asideKey = (key: string, copy: number): string =>
  copy === 1 ? `${key}.damaged` : `${key}.damaged.${copy}`;
