/** One figure, with the most that it may be. */
export interface Row {
  name: string;
  value: number;
  unit: string;
  limit: number;
}

export function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[values.length >> 1] ?? Number.NaN;
}
