let chinese: Intl.Collator | undefined;

/** The order in which names are listed, as a sort's comparison. Made late: it costs a start dearly. */
export function compareNames(a: string, b: string): number {
  chinese ??= new Intl.Collator('zh');
  return chinese.compare(a, b);
}
