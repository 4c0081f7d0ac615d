import type { StoredJson } from './storedJson';
import type { KeyedText } from './textStore';

/** A list of a value that lies under a key of its own. */
export interface Part<T> {
  field: keyof T;
  json: StoredJson<T[keyof T]>;
  /** Puts the entries of a second list into the first. */
  join: (list: T[keyof T], more: T[keyof T]) => T[keyof T];
}

/**
 * A value whose long lists have keys of their own, so that a change writes only the lists that it changes. Up
 * to the first builds of version 1.20.2 they were in the value's own text, and such a build may still write
 * there from another window. What is found there is joined to the lists, and moves with the next change.
 */
export function storedInParts<T>(own: StoredJson<T>, parts: readonly Part<T>[]): StoredJson<T> {
  const all = [own, ...parts.map(({ json }) => json)];
  /** The last reading: the value as its own text has it, and the whole with its lists. */
  let last: { rest: T; value: T } | null = null;

  return {
    keys: all.flatMap(({ keys }) => keys),
    async read() {
      const found = await own.read();
      if (found === null) return null;
      let { value } = found;
      for (const { field, json, join } of parts) {
        const list = await json.read();
        if (list === null) return null;
        const left = value[field];
        value = { ...value, [field]: isEmpty(left) ? list.value : join(list.value, left) };
      }
      last = { rest: found.value, value };
      return { value };
    },
    async replace(changed) {
      if (!last) throw new Error(`${own.keys} is changed before it was read`);
      const { rest, value } = last;
      let changedRest = changed;
      const texts: KeyedText[] = [];
      for (const { field, json } of parts) {
        const isLeft = !isEmpty(rest[field]);
        if (isLeft || changed[field] !== value[field]) {
          texts.push(...(await json.replace(changed[field])));
        }
        changedRest = { ...changedRest, [field]: isLeft ? [] : rest[field] };
      }
      const fields = Object.keys(Object(changedRest)) as (keyof T)[];
      if (fields.every((field) => changedRest[field] === rest[field])) return texts;
      // The value's own text comes last: if the store refuses a list, that text still has it.
      return [...texts, ...(await own.replace(changedRest))];
    },
    async clear() {
      for (const json of all) await json.clear();
    },
    isDamaged: () => all.some((json) => json.isDamaged()),
  };
}

const isEmpty = (list: unknown) => (list as readonly unknown[]).length === 0;
