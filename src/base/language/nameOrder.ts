let chinese: Intl.Collator | undefined;

/** Compares names for sorting. The collator is made late, because it would slow the start down. */
export function compareNames(a: string, b: string): number {
  chinese ??= new Intl.Collator('zh');
  return chinese.compare(a, b);
}
