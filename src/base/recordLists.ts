/** The list with a record put in the place of the one with its id, or at the end. */
export function withRecord<T extends { id: string }>(list: readonly T[], record: T): T[] {
  return withRecords(list, [record]);
}

export function withRecords<T extends { id: string }>(
  list: readonly T[],
  records: readonly T[],
): T[] {
  const byId = new Map(list.map((item) => [item.id, item]));
  for (const record of records) byId.set(record.id, record);
  return [...byId.values()];
}

export function withoutRecord<T extends { id: string }>(list: readonly T[], id: string): T[] {
  return list.filter((record) => record.id !== id);
}

/** The records of a list by what they share, such as their series. */
export function groupedBy<T, Key>(list: readonly T[], keyOf: (record: T) => Key): Map<Key, T[]> {
  const groups = new Map<Key, T[]>();
  for (const record of list) {
    const key = keyOf(record);
    const group = groups.get(key);
    if (group) group.push(record);
    else groups.set(key, [record]);
  }
  return groups;
}

/**
 * The list, or the lists of an object, with each id only once: two records with one id would be
 * changed and deleted together. The later one gets the same new id at every reading.
 */
export function withOwnIds<T>(value: T): T {
  if (Array.isArray(value)) return listWithOwnIds(value) as T;
  if (typeof value !== 'object' || value === null) return value;
  const parts = Object.entries(value);
  return Object.fromEntries(
    parts.map(([name, part]) => [name, Array.isArray(part) ? listWithOwnIds(part) : part]),
  ) as T;
}

function listWithOwnIds(list: readonly { id?: unknown }[]): unknown[] {
  const taken = new Set(list.map(({ id }) => id));
  /** By id, the number that its next copy tries first. */
  const next = new Map<unknown, number>();
  return list.map((record) => {
    const { id } = record;
    let copy = next.get(id);
    if (id === undefined || copy === undefined) {
      next.set(id, 2);
      return record;
    }
    while (taken.has(`${id}-${copy}`)) copy += 1;
    taken.add(`${id}-${copy}`);
    next.set(id, copy + 1);
    return { ...record, id: `${id}-${copy}` };
  });
}
