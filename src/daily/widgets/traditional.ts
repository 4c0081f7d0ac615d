import { toHant } from '@/base/script/script';

/** A copy with every text in Traditional characters but ids, which have to be found again. */
export function hantDeep<T>(value: T, key = ''): T {
  if (Array.isArray(value)) return value.map((item) => hantDeep(item, key)) as T;
  if (typeof value !== 'object' || value === null) return key === 'id' ? value : toHant(value);
  const fields = Object.entries(value).map(([name, field]) => [name, hantDeep(field, name)]);
  return Object.fromEntries(fields);
}
