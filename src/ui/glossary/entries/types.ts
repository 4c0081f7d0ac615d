/** A term as it is written down: its name, its other names, one sentence and one paragraph. */
export type GlossaryRow = readonly [
  term: string,
  aliases: readonly string[],
  short: string,
  detail: string,
];
