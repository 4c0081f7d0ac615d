/** Whether a value can be cast from: two or three whole numbers from 1 on. */
export function areCastNumbers(value: unknown): value is number[] {
  return (
    Array.isArray(value) &&
    (value.length === 2 || value.length === 3) &&
    value.every((number) => Number.isInteger(number) && number > 0)
  );
}
