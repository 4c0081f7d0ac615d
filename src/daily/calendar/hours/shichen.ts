/** A double-hour: the day has twelve, and the first begins at eleven in the evening. */
export type ShichenRow = Readonly<{
  index: number;
  branch: string;
  /** Its first clock hour. */
  start: number;
  range: string;
}>;

/** The twelve without their place in the row. */
export const SHICHEN: readonly Omit<ShichenRow, 'index'>[] = [
  { branch: '子', start: 23, range: '23:00–00:59' },
  { branch: '丑', start: 1, range: '01:00–02:59' },
  { branch: '寅', start: 3, range: '03:00–04:59' },
  { branch: '卯', start: 5, range: '05:00–06:59' },
  { branch: '辰', start: 7, range: '07:00–08:59' },
  { branch: '巳', start: 9, range: '09:00–10:59' },
  { branch: '午', start: 11, range: '11:00–12:59' },
  { branch: '未', start: 13, range: '13:00–14:59' },
  { branch: '申', start: 15, range: '15:00–16:59' },
  { branch: '酉', start: 17, range: '17:00–18:59' },
  { branch: '戌', start: 19, range: '19:00–20:59' },
  { branch: '亥', start: 21, range: '21:00–22:59' },
];

const ROWS: readonly ShichenRow[] = SHICHEN.map((row, index) => ({ index, ...row }));

/** The double-hour of a clock hour, 0 to 23. */
export function shichenOf(hour: number): ShichenRow {
  const row = ROWS[Math.floor(((hour + 1) % 24) / 2)];
  if (!row) throw new Error(`invalid hour: ${hour}`);
  return row;
}

export function shichenTable(): ShichenRow[] {
  return ROWS.map((row) => ({ ...row }));
}
