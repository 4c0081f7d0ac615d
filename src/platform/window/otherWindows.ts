/** Runs a change of the store while no other window of the app runs one. Phones have one window. */
export async function withoutOthers<T>(change: () => Promise<T>): Promise<T> {
  return change();
}

/** Tells which key another window has changed; the returned function ends that. */
export function onStoredElsewhere(_listener: (key: string) => void): () => void {
  return () => {};
}
