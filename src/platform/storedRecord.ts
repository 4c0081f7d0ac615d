import { holdsAll } from '@/base/holdsAll';
import { withOwnIds } from '@/base/recordLists';
import { turns } from '@/base/turns';
import { readText, removeText, writeText, writeTexts } from './storage';
import type { KeyedText } from './textStore';
import { withoutOthers } from './window/otherWindows';

/**
 * Why a record shows less than was stored: the store refused the last load, or a part of the text
 * could not be understood. Either way nothing is thrown away.
 */
export type RecordTrouble = 'unread' | 'damaged';

/** What comes of a backup when it is put among what is stored. */
export interface Merged<T> {
  value: T;
  /** What there was no room for, in words: "3 个清单". */
  left?: { zh: string; en: string } | null;
}

/** How a record travels in the full backup. */
export type Backup<T> = {
  /** What the file calls it. Older files have it under this name, too. */
  name: string;
  title: { zh: string; en: string };
} & (
  | {
      /** Puts what a file has among what is stored, and pushes nothing out of it. */
      merge: (stored: T, restored: T) => Merged<T>;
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
  /** Turns parsed JSON into the value, whatever that is, and leaves out what it can't be; it may throw. */
  restore: (json: unknown) => T;
  /** The fields that `restore` may work out anew; in all others it has to keep what was stored. */
  reckoned?: readonly string[];
  /**
   * It is written without waiting for the app's other windows. So a change also lands while the page
   * closes, and of two windows that change it in the same moment one may win.
   */
  atOnce?: true;
  /** False for what stays on the device. Only lists and objects can travel: their entries are counted. */
  backup: false | ([T] extends [object] ? Backup<T> : never);
}

export interface StoredRecord<T> {
  key: string;
  /** The value of who has stored nothing yet. */
  empty: () => T;
  /** The stored value after all changes so far, or the empty one. Never throws. */
  load(): Promise<T>;
  /**
   * Changes what the store holds by then, and gives what it holds now: in a browser, another window
   * of the app may have changed it. Nothing is written if the value stays the same. Throws when the
   * store refuses to be read or written.
   */
  change(change: (value: T) => T): Promise<T>;
  /** Removes the value for good, with all that was set aside of it. Throws when the store refuses. */
  clear(): Promise<void>;
  /** What the last reading met. */
  trouble(): RecordTrouble | null;
  /** Reads the value out of JSON that comes from elsewhere, such as a file. May throw. */
  restore(json: unknown): T;
  backup: false | Backup<T>;
}

export interface RecordChange<T = unknown> {
  record: StoredRecord<T>;
  change: (value: T) => T;
}

/** What a change comes to before it is written. */
interface Prepared<T> {
  value: T;
  texts: KeyedText[];
}

interface Declared {
  record: StoredRecord<unknown>;
  inTurn: ReturnType<typeof turns>;
  prepare: (change: (value: unknown) => unknown) => Promise<Prepared<unknown>>;
}

const MOST_ASIDE = 5;

const declared = new Map<string, Declared>();

/** Every record whose declaration has been imported. */
export const allRecords = (): StoredRecord<unknown>[] =>
  [...declared.values()].map(({ record }) => record);

/**
 * Changes several records as each would be changed alone, but writes them in one go. Throws when the
 * store refuses; a browser may have taken some of them by then.
 */
export function changeTogether(changes: readonly RecordChange[]): Promise<void> {
  const write = async () => {
    const texts: KeyedText[] = [];
    for (const { record, change } of changes) {
      texts.push(...((await declared.get(record.key)?.prepare(change))?.texts ?? []));
    }
    await writeTexts(texts);
  };
  // Always in the same order: two such changes must not wait for each other.
  return [...declared.values()]
    .filter(({ record }) => changes.some((each) => each.record === record))
    .reduce(
      (run, { inTurn }) =>
        () =>
          inTurn(run),
      () => withoutOthers(write),
    )();
}

/**
 * One value kept as JSON under a key. A text that can't be read in full is set aside under a second
 * key before the first write over it, so that neither a bad read nor an older version of the app ever
 * costs the user anything.
 */
export function storedRecord<T>(declaration: Declaration<T>): StoredRecord<T> {
  const { key, empty, reckoned, atOnce, backup } = declaration;
  let unread = false;
  let damaged: string | null = null;
  const inTurn = turns();

  const read = async () => {
    const stored = await readText(key);
    unread = stored.status === 'failed';
    damaged = null;
    if (stored.status !== 'found') return empty();
    try {
      const json = JSON.parse(stored.text);
      const value = declaration.restore(json);
      if (!holdsAll(value, json, reckoned)) damaged = stored.text;
      return withOwnIds(value);
    } catch {
      damaged = stored.text;
      return empty();
    }
  };

  const prepare = async (act: (value: T) => T): Promise<Prepared<T>> => {
    const value = await read();
    if (unread) throw new Error(`${key} could not be read`);
    const changed = act(value);
    if (changed === value) return { value, texts: [] };
    if (damaged !== null) await setAside(key, damaged);
    return { value: changed, texts: [[key, JSON.stringify(changed)]] };
  };

  const change = async (act: (value: T) => T) => {
    const { value, texts } = await prepare(act);
    if (texts.length === 0) return value;
    await writeTexts(texts);
    damaged = null;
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
    change: (act) => inTurn(() => (atOnce ? change(act) : withoutOthers(() => change(act)))),
    clear: () => inTurn(() => withoutOthers(clear)),
    trouble() {
      if (unread) return 'unread';
      return damaged === null ? null : 'damaged';
    },
    restore: (json) => withOwnIds(declaration.restore(json)),
    backup,
  };
  declared.set(key, { record, inTurn, prepare } as unknown as Declared);
  return record;
}

/**
 * Keeps every different text that can't be read in full. The last place takes all further ones: an
 * older version of the app in another window may meet one with every change.
 */
async function setAside(key: string, damaged: string): Promise<void> {
  const kept = await textsAside(key);
  if (kept.some(({ text }) => text === damaged)) return;
  await writeText(asideKey(key, Math.min(kept.length + 1, MOST_ASIDE)), damaged);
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
