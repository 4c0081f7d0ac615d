/** What a value from outside has to be: from a file, from the store, or from another version of the app. */
export type Check = (value: unknown) => boolean;

export const isText: Check = (value) => typeof value === 'string';

export const isYesNo: Check = (value) => typeof value === 'boolean';

/** A whole number that isn't negative. */
export const isCount: Check = (value) => Number.isInteger(value) && Number(value) >= 0;

export const isLongitude = (value: unknown): value is number => isBetween(value, -180, 180);

/** In hours. */
export const isUtcOffset = (value: unknown): value is number => isBetween(value, -12, 14);

/** Whether a text names an instant. */
export const isInstant = (value: unknown): value is string =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value));

export const oneOf =
  (choices: readonly unknown[]): Check =>
  (value) =>
    choices.includes(value);

/** The check, or nothing at all. */
export const maybe =
  (check: Check): Check =>
  (value) =>
    value === undefined || check(value);

export const listOf =
  (check: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(check);

/** What each field of an object has to be. */
export type Checks<T extends object> = { readonly [Field in keyof Required<T>]: Check };

/** An object with these fields; it may have more. */
export const fields =
  <T extends object>(checks: Checks<T>) =>
  (value: unknown): value is T =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries<Check>(checks).every(([name, check]) =>
      check((value as Record<string, unknown>)[name]),
    );

const isBetween = (value: unknown, least: number, most: number): value is number =>
  typeof value === 'number' && value >= least && value <= most;
