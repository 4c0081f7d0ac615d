import { writeTexts } from './storage';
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
 * text may still have such a list, as all did once, or have some of it again from an older version of the
 * app in another window. That is joined, and moved with the next change.
 */
export function storedInParts<T>(own: StoredJson<T>, parts: readonly Part<T>[]): StoredJson<T> {
  const all = [own, ...parts.map(({ json }) => json)];
  /** As it was last read: the value of its own text, and the whole. */
  let last: { rest: T; value: T } | null = null;

  /** Writes the list to its key, and takes it out of the text only once it can be read there. */
  const move = async ({ json }: Part<T>, list: T[keyof T], rest: T): Promise<boolean> => {
    try {
      await writeTexts(await json.replace(list));
      if ((await json.read())?.value !== list) return false;
      await writeTexts(await own.replace(rest));
      return true;
    } catch {
      return false;
    }
  };

  return {
    keys: all.flatMap(({ keys }) => keys),
    async read() {
      const found = await own.read();
      if (found === null) return null;
      let { value } = found;
      for (const part of parts) {
        const list = await part.json.read();
        if (list === null) return null;
        value = { ...value, [part.field]: joined(part, list.value, value[part.field]) };
      }
      last = { rest: found.value, value };
      return { value };
    },
    async replace(changed) {
      if (!last) throw new Error(`${own.keys} is changed before it was read`);
      const { value } = last;
      let { rest } = last;
      let changedRest = changed;
      const texts: KeyedText[] = [];
      for (const part of parts) {
        const { field, json } = part;
        if (!isEmpty(rest[field])) {
          const without = { ...rest, [field]: [] };
          // Where the store has no room for the list twice, it stays in the text.
          if (!(await move(part, value[field], without))) continue;
          rest = without;
        }
        changedRest = { ...changedRest, [field]: rest[field] };
        if (changed[field] !== value[field]) texts.push(...(await json.replace(changed[field])));
      }
      const fields = Object.keys(Object(changedRest)) as (keyof T)[];
      const isSame = fields.every((field) => changedRest[field] === rest[field]);
      return isSame ? texts : [...texts, ...(await own.replace(changedRest))];
    },
    async clear() {
      for (const json of all) await json.clear();
    },
    isDamaged: () => all.some((json) => json.isDamaged()),
  };
}

function joined<T>({ join }: Part<T>, list: T[keyof T], left: T[keyof T]): T[keyof T] {
  if (isEmpty(left)) return list;
  return isEmpty(list) ? left : join(list, left);
}

const isEmpty = (list: unknown) => (list as readonly unknown[]).length === 0;
