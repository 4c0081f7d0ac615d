import { ownWork } from '@/base/ownWork';
import { withOwnIds } from '@/base/recordLists';
import { turns } from '@/base/turns';
import { withoutOthers } from '../window/otherWindows';
import { type Part, storedInParts } from './storedInParts';
import { type StoredJson, storedJson } from './storedJson';
import { writeTexts } from './storedTexts';
import type { KeyedText } from './textStore';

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
  /** The value while nothing is stored. */
  empty: () => T;
  /** Turns any parsed JSON into the value, and leaves out what isn't valid; it may throw. */
  restore: (json: unknown) => T;
  /** The fields that `restore` may work out anew; in all others it has to keep what was stored. */
  reckoned?: readonly string[];
  /**
   * Long lists of the value that are stored under keys of their own, so that a change needn't write all of
   * them. Each comes with a function that puts the entries of a second list into it.
   */
  apart?: { readonly [Field in keyof T]?: (list: T[Field], more: T[Field]) => T[Field] };
  /**
   * It is written without waiting for the app's other windows. So a change is still stored while the page
   * closes; but if two windows change it in the same moment, one change may be lost.
   */
  atOnce?: true;
  /** False for what stays on the device. Only lists and objects can travel: their entries are counted. */
  backup: false | ([T] extends [object] ? Backup<T> : never);
}

export interface StoredRecord<T> {
  key: string;
  /** All keys under which the store has it. */
  keys: readonly string[];
  /** The value while nothing is stored. */
  empty: () => T;
  /** The stored value after all changes so far, or the empty one. Never throws. */
  load(): Promise<T>;
  /**
   * Reads the value anew, because another window of the browser may have changed it, then changes and stores
   * it. Gives the changed value. Nothing is written if it stays the same. Throws when the store refuses to be
   * read or written, and an OwnFault when the change itself fails.
   */
  change(change: (value: T) => T): Promise<T>;
  /** Removes the value for good, with all that was set aside of it. Throws when the store refuses. */
  clear(): Promise<void>;
  /** What was wrong with the last reading, if anything. */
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

const declared = new Map<string, Declared>();

/** Every record whose declaration has been imported. */
export const allRecords = (): StoredRecord<unknown>[] =>
  [...declared.values()].map(({ record }) => record);

/**
 * Changes several records as each would be changed alone, but writes them in one go. Throws when the store
 * refuses; a browser may have stored some of them before that.
 */
export function changeTogether(changes: readonly RecordChange[]): Promise<void> {
  const write = async () => {
    const texts: KeyedText[] = [];
    for (const { record, change } of changes) {
      texts.push(...((await declared.get(record.key)?.prepare(change))?.texts ?? []));
    }
    await writeTexts(texts);
  };
  // Always in the same order, or two such changes could wait for each other for ever.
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
 * One value kept as JSON under a key, or under several. What can't be read of it is set aside before the
 * first write over it, so that neither a bad read nor an older version of the app ever costs the user
 * anything.
 */
export function storedRecord<T>(declaration: Declaration<T>): StoredRecord<T> {
  const { key, empty, atOnce, backup } = declaration;
  const json = jsonOf(declaration);
  const inTurn = turns();
  let unread = false;

  const read = async () => {
    const found = await json.read();
    unread = found === null;
    return found ? found.value : empty();
  };

  const prepare = async (act: (value: T) => T): Promise<Prepared<T>> => {
    const value = await read();
    if (unread) throw new Error(`${key} could not be read`);
    const changed = ownWork(() => act(value));
    return { value: changed, texts: changed === value ? [] : await json.replace(changed) };
  };

  const change = async (act: (value: T) => T) => {
    const { value, texts } = await prepare(act);
    await writeTexts(texts);
    return value;
  };

  const clear = async () => {
    await json.clear();
    unread = false;
  };

  const record: StoredRecord<T> = {
    key,
    keys: json.keys,
    empty,
    load: () => inTurn(read),
    change: (act) => inTurn(() => (atOnce ? change(act) : withoutOthers(() => change(act)))),
    clear: () => inTurn(() => withoutOthers(clear)),
    trouble() {
      if (unread) return 'unread';
      return json.isDamaged() ? 'damaged' : null;
    },
    restore: (raw) => withOwnIds(declaration.restore(raw)),
    backup,
  };
  declared.set(key, { record, inTurn, prepare } as unknown as Declared);
  return record;
}

function jsonOf<T>({ key, empty, restore, reckoned, apart }: Declaration<T>): StoredJson<T> {
  const own = storedJson(key, { empty, restore, reckoned });
  if (!apart) return own;
  const parts = Object.entries(apart).map(([name, join]) => {
    const field = name as keyof T;
    const part = storedJson(`${key}.${name}`, {
      empty: () => empty()[field],
      restore: (list) => restore({ [name]: list })[field],
      reckoned,
    });
    return { field, json: part, join: join as Part<T>['join'] };
  });
  return storedInParts(own, parts);
}
