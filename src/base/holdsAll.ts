/**
 * Whether a value holds all that some JSON says. It may hold more, and leave out what is empty.
 *
 * @param reckoned the fields that may have been worked out anew
 */
export function holdsAll(value: unknown, json: unknown, reckoned: readonly string[] = []): boolean {
  if (typeof json !== 'object' || json === null) return value === json;
  if (typeof value !== 'object' || Array.isArray(value) !== Array.isArray(json)) return false;
  if (Array.isArray(json) && json.length !== (value as unknown[]).length) return false;
  return Object.entries(json).every(([name, part]) => {
    const held = (value as Record<string, unknown> | null)?.[name];
    const saysNothing = part === null || (!part && !held);
    return saysNothing || reckoned.includes(name) || holdsAll(held, part, reckoned);
  });
}
