/** A key-value store of texts, as each platform has one. */
export interface TextStore {
  getItem(key: string): Promise<string | null>;
  /** Phones store all texts or none. A browser stores them in their order, up to the first that it refuses. */
  multiSet(texts: readonly KeyedText[]): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export type KeyedText = readonly [key: string, text: string];
