import { groupedBy } from './recordLists';

/**
 * Whether a value holds all that some JSON says. It may hold more, and leave out what is empty.
 *
 * @param reckoned the fields that may have been worked out anew
 */
export function holdsAll(value: unknown, json: unknown, reckoned: readonly string[] = []): boolean {
  if (typeof json !== 'object' || json === null) return value === json;
  if (typeof value !== 'object' || Array.isArray(value) !== Array.isArray(json)) return false;
  const isHeld = (part: unknown, name: string | number): boolean => {
    const held = (value as Record<string, unknown> | null)?.[name];
    const saysNothing = part === null || (!part && !held);
    return saysNothing || holdsAll(held, part, reckoned) || reckoned.includes(String(name));
  };
  if (!Array.isArray(json)) return Object.entries(json).every(([name, part]) => isHeld(part, name));
  // Lists can be long, such as the days of a habit: pairs of places and entries would take long to make.
  return json.length === (value as unknown[]).length && json.every(isHeld);
}

/**
 * What some JSON says and a value lacks: of a list the entries, of an object the fields. An entry that the
 * value holds only in part is given whole. Undefined if nothing is lacking.
 */
export function lackOf(value: unknown, json: unknown, reckoned: readonly string[] = []): unknown {
  if (holdsAll(value, json, reckoned)) return undefined;
  if (typeof json !== 'object' || json === null || typeof value !== 'object' || value === null) {
    return json;
  }
  if (Array.isArray(json)) {
    const held = groupedBy(Object.values(value), idOf);
    const isHeld = (entry: unknown) =>
      held.get(idOf(entry))?.some((each) => holdsAll(each, entry, reckoned));
    const entries = json.filter((entry) => !isHeld(entry));
    return entries.length > 0 ? entries : undefined;
  }
  const fields = Object.entries(json).flatMap(([name, part]) => {
    if (holdsAll(value, { [name]: part }, reckoned)) return [];
    const lack = lackOf((value as Record<string, unknown>)[name], part, reckoned);
    return lack === undefined ? [] : [[name, lack]];
  });
  return fields.length > 0 ? Object.fromEntries(fields) : undefined;
}

const idOf = (entry: unknown): unknown => Object(entry).id;
