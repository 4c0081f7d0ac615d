import { readText, removeText, writeText } from './storage';
import { turns } from './turns';

/** What a stored text turned into; `whole` is false when any part of it could not be kept. */
export interface Restored<T> {
  value: T;
  whole: boolean;
}

/**
 * Why a record shows less than was stored: the store refused the last load, or a part of the text
 * could not be understood. Either way nothing is thrown away.
 */
export type RecordTrouble = 'unread' | 'damaged';

/** How a record travels in the full backup. */
export type Backup<T> = {
  /** What the file calls it. Older files have it under this name, too. */
  name: string;
  title: { zh: string; en: string };
} & (
  | {
      /** Puts what a file has among what is stored. */
      merge: (stored: T, restored: T) => T;
    }
  | {
      /** The only fields that travel. Each takes the place of the stored one. */
      fields: readonly (keyof T)[];
    }
);

interface Declaration<T> {
  key: string;
  /** The value of who has stored nothing yet. */
  empty: () => T;
  /** Turns parsed JSON into the value; it may throw, and says whether it kept everything. */
  restore: (json: unknown) => Restored<T>;
  /** False for what stays on the device. Only lists and objects can travel: their entries are counted. */
  backup: false | ([T] extends [object] ? Backup<T> : never);
}

export interface StoredRecord<T> {
  key: string;
  /** The value of who has stored nothing yet. */
  empty: () => T;
  /** The stored value after all changes so far, or the empty one. Never throws. */
  load(): Promise<T>;
  /** Stores a value. Throws when the store refuses, or refused the last load. */
  save(value: T): Promise<void>;
  /**
   * Changes what the store holds by then, and gives what it holds now: in a browser, another window
   * of the app may have changed it. Throws as `save` does.
   */
  change(change: (value: T) => T): Promise<T>;
  /** Removes the value for good, with all that was set aside of it. Throws when the store refuses. */
  clear(): Promise<void>;
  /** What the last load met. Nothing can be saved after an unread one. */
  trouble(): RecordTrouble | null;
  /** Reads the value out of JSON that comes from elsewhere, such as a file. May throw. */
  restore(json: unknown): Restored<T>;
  backup: false | Backup<T>;
}

const declared = new Map<string, StoredRecord<unknown>>();

/** Every record whose declaration has been imported. */
export const allRecords = (): StoredRecord<unknown>[] => [...declared.values()];

/**
 * One value kept as JSON under a key. A text that can't be read in full is set aside under a second
 * key before the first write over it, so that a bad read never costs the user anything.
 */
export function storedRecord<T>({ key, empty, restore, backup }: Declaration<T>): StoredRecord<T> {
  let unread = false;
  let damaged: string | null = null;
  const inTurn = turns();

  const read = async () => {
    const stored = await readText(key);
    unread = stored.status === 'failed';
    damaged = null;
    if (stored.status !== 'found') return empty();
    try {
      const { value, whole } = restore(JSON.parse(stored.text));
      if (!whole) damaged = stored.text;
      return value;
    } catch {
      damaged = stored.text;
      return empty();
    }
  };

  const write = async (value: T) => {
    if (unread) throw new Error(`${key} has not been read yet`);
    if (damaged !== null) {
      await setAside(key, damaged);
      damaged = null;
    }
    await writeText(key, JSON.stringify(value));
    return value;
  };

  const clear = async () => {
    // From the last one on: what a refusal leaves is found the next time.
    for (const { aside } of (await textsAside(key)).reverse()) await removeText(aside);
    await removeText(key);
    unread = false;
    damaged = null;
  };

  const record: StoredRecord<T> = {
    key,
    empty,
    load: () => inTurn(read),
    save: async (value) => void (await inTurn(() => write(value))),
    change: (change) => inTurn(async () => write(change(await read()))),
    clear: () => inTurn(clear),
    trouble() {
      if (unread) return 'unread';
      return damaged === null ? null : 'damaged';
    },
    restore,
    backup,
  };
  declared.set(key, record as StoredRecord<unknown>);
  return record;
}

/** Keeps every different damaged text. */
async function setAside(key: string, damaged: string): Promise<void> {
  const kept = await textsAside(key);
  if (kept.some(({ text }) => text === damaged)) return;
  await writeText(asideKey(key, kept.length + 1), damaged);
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

/** The first damaged text lies under "{key}.damaged", later ones are numbered. */
const asideKey = (key: string, copy: number): string =>
  copy === 1 ? `${key}.damaged` : `${key}.damaged.${copy}`;
