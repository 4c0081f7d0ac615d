/** The kinds of readings that are kept, in the order of their filters. */
export const KINDS = ['liuyao', 'meihua', 'xlr', 'qimen', 'lot', 'bone', 'hehun'] as const;

export type KindKey = (typeof KINDS)[number];

/** A reading that is kept. It holds the input but not the result, which is worked out again. */
export interface HistoryRecord<Kind extends KindKey = KindKey, Payload extends object = object> {
  id: string;
  kind: Kind;
  /** When it was kept, an ISO instant. */
  createdAt: string;
  /** The result in a few words, as it was told that day. */
  title: string;
  subtitle: string;
  payload: Payload;
  /** What the user wanted to know. */
  question?: string;
  /** The payload's. */
  matter?: string;
}

/** What a tool tells of a new reading. */
export type Reading<Kept extends HistoryRecord = HistoryRecord> = Omit<
  Kept,
  'id' | 'createdAt' | 'matter'
>;
