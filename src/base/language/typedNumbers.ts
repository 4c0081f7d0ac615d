/** The digits of what is typed in a box for numbers; Chinese keyboards also give １２. */
export function digitsIn(typed: string): string {
  return typed.normalize('NFKC').replace(/\D/g, '');
}

/**
 * The number that is typed, or null when it is none or out of bounds. People also write longitudes as
 * １１６, 116,4 or 116.4°E, and offsets as UTC+8.
 */
export function typedNumber(text: string, least: number, most: number): number | null {
  const plain = text
    .normalize('NFKC')
    .replace(/\s/g, '')
    .replace(/^UTC|[°度]E?$/gi, '')
    .replace(',', '.')
    .replace('−', '-');
  const number = Number(plain);
  return plain !== '' && number >= least && number <= most ? number : null;
}
