/** The digits of what is typed in a box for numbers; Chinese keyboards also give １２. */
export function digitsIn(typed: string): string {
  return typed.normalize('NFKC').replace(/\D/g, '');
}
