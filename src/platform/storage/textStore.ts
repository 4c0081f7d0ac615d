/** A key-value store of texts, as each platform has one. */
export interface TextStore {
  getItem(key: string): Promise<string | null>;
  /** Stores texts in one go. Android takes all of them or none; others may take some and refuse the rest. */
  multiSet(texts: readonly KeyedText[]): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export type KeyedText = readonly [key: string, text: string];
