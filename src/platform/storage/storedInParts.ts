import type { StoredJson } from './storedJson';
import { writeTexts } from './storedTexts';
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
 * again from such a build in another window. That is joined, and moved before the next change.
 */
export function storedInParts<T>(own: StoredJson<T>, parts: readonly Part<T>[]): StoredJson<T> {
  const all = [own, ...parts.map(({ json }) => json)];
  /** As it was last read: the value of its own text, and the whole. */
  let last: { rest: T; value: T } | null = null;

  /**
   * Writes a list, as it is stored, to its key, and takes it out of the text only once it can be read there.
   * Gives what the text then has: still the list, if the store has no room for it twice. Throws when it stops
   * halfway: a change on top of that would be undone by the half that it doesn't reach.
   */
  const move = async ({ field, json }: Part<T>, value: T, rest: T): Promise<T> => {
    try {
      // Later the list may have taken the last room for that.
      await own.setAside();
      await writeTexts(await json.replace(value[field]));
    } catch {
      return rest;
    }
    if ((await json.read())?.value !== value[field]) {
      throw new Error(`${json.keys} didn't take the list`);
    }
    const without = { ...rest, [field]: [] };
    await writeTexts(await own.replace(without));
    return without;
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
    async setAside() {
      for (const json of all) await json.setAside();
    },
    async replace(changed) {
      if (!last) throw new Error(`${own.keys} is changed before it was read`);
      const { value } = last;
      let { rest } = last;
      // The change itself may still be refused, and no half of it may be stored by then.
      for (const part of parts) {
        if (!isEmpty(rest[part.field])) rest = await move(part, value, rest);
      }
      let changedRest = changed;
      const texts: KeyedText[] = [];
      for (const { field, json } of parts) {
        const isLeft = !isEmpty(rest[field]);
        // All of it stays in the text, with its changes.
        if (isLeft && value[field] === rest[field]) continue;
        if (changed[field] !== value[field]) {
          // What lies apart would undo a change that reaches only the text.
          if (isLeft) throw new Error(`${json.keys} has no room for the whole list`);
          texts.push(...(await json.replace(changed[field])));
        }
        changedRest = { ...changedRest, [field]: rest[field] };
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
