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
