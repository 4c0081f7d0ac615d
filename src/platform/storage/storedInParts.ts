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
 * A value whose long lists lie apart, so that a change writes only those that it changes. The value's own
 * text may still have such a list, as all did up to the first builds of version 1.20.2, or have some of it
 * again from such a build in another window. That is joined, and lies apart from the next change on.
 */
export function storedInParts<T>(own: StoredJson<T>, parts: readonly Part<T>[]): StoredJson<T> {
  const all = [own, ...parts.map(({ json }) => json)];
  /** As it was last read: the value of its own text, and the whole. */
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
      // It comes last: a list that the store refuses has to stay in it.
      return [...texts, ...(await own.replace(changedRest))];
    },
    async clear() {
      for (const json of all) await json.clear();
    },
    isDamaged: () => all.some((json) => json.isDamaged()),
  };
}

const isEmpty = (list: unknown) => (list as readonly unknown[]).length === 0;
