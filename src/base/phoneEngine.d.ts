/**
 * The JavaScript engine of phones ends with ES2022, and so does `lib` in tsconfig.json: browsers and
 * Node have `toSorted` and more, which would break the app on a phone alone. Of the later additions,
 * phones know these.
 */

interface Array<T> {
  findLast(fits: (value: T, index: number, array: T[]) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number, array: T[]) => unknown): number;
}

interface ReadonlyArray<T> {
  findLast(fits: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number, array: readonly T[]) => unknown): number;
}

/** There, the matches of `matchAll` have no `groups`; those of `exec`, `match` and `replace` do. */
interface String {
  matchAll(regexp: RegExp): RegExpStringIterator<MatchWithoutGroups>;
}

interface MatchWithoutGroups extends Array<string> {
  0: string;
  index: number;
  input: string;
  groups: unknown;
}
