import { toHansChars } from '@/base/script/simplified';

/*
 * Patterns are written in Simplified characters. What is kept of a text that somebody wants entered stays as it was
 * typed, though: both have the same places.
 */

/** A text without all that a pattern matches, or with something else in its place. */
export function replaceTyped(typed: string, pattern: RegExp, by = ''): string {
  let left = '';
  let from = 0;
  for (const { 0: found, index } of toHansChars(typed).matchAll(pattern)) {
    left += typed.slice(from, index) + by;
    from = index + found.length;
  }
  return left + typed.slice(from);
}

/** The groups of a pattern that matched something, in their order. */
export function findTyped(typed: string, pattern: RegExp): string[] {
  const simplified = toHansChars(typed);
  const groups = pattern.exec(simplified)?.slice(1).filter(Boolean) ?? [];
  return groups.map((group) => {
    const from = simplified.indexOf(group);
    return typed.slice(from, from + group.length);
  });
}
