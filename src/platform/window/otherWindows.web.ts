const LOCK = 'lanshu.store';
/** Counts the changes: once a window sees a count, it sees all that was stored up to then. */
const COUNT = 'lanshu.changes';
/** A busy browser takes seconds to show a restored backup. */
const PATIENCE_MS = 10_000;

let forgetLast = () => {};

/**
 * A browser shows a window a moment late what another one has stored, also after that has given the
 * lock away. Locks themselves are never late. So the last window to change something keeps one with
 * the new count in its name, and the next one waits until it sees that count in the store.
 */
export async function withoutOthers<T>(change: () => Promise<T>): Promise<T> {
  // Pages that aren't served securely have no locks. Node.js has them, but no store to guard.
  if (typeof window === 'undefined' || !navigator.locks) return change();
  return withLock(LOCK, async () => {
    const { held = [] } = await navigator.locks.query();
    const counts = held.map(({ name }) => countIn(name?.split(`${COUNT}.`)[1]));
    const last = Math.max(seenCount(), ...counts);
    const patience = Date.now() + PATIENCE_MS;
    // Without a count, somebody has cleared the store.
    while (localStorage.getItem(COUNT) && seenCount() < last && Date.now() < patience)
      await new Promise((look) => setTimeout(look));
    try {
      return await change();
    } finally {
      await announce(last + 1);
    }
  });
}

export function onStoredElsewhere(listener: (key: string) => void): () => void {
  const tell = ({ key }: StorageEvent) => {
    if (key !== null && key !== COUNT) listener(key);
  };
  window.addEventListener('storage', tell);
  return () => window.removeEventListener('storage', tell);
}

const seenCount = () => countIn(localStorage.getItem(COUNT));

/** Zero for what is no count, or none that could be counted on. */
function countIn(text: string | null | undefined): number {
  const count = Number(text);
  return Number.isSafeInteger(count) && count > 0 ? count : 0;
}

/**
 * Acts with a lock. A page runs nothing while it prints, not even for a lock that it has been given;
 * it asks again afterwards.
 */
async function withLock<T>(name: string, act: () => Promise<T>): Promise<T> {
  let hasBegun = false;
  try {
    return await navigator.locks.request(name, () => {
      hasBegun = true;
      return act();
    });
  } catch (error) {
    if (hasBegun || error instanceof DOMException) throw error;
    await new Promise((look) => setTimeout(look));
    return withLock(name, act);
  }
}

async function announce(count: number): Promise<void> {
  try {
    localStorage.setItem(COUNT, String(count));
  } catch {
    // A full store has not taken the change either, so nobody has to wait for it.
    return;
  }
  await new Promise<void>((announced) => {
    void withLock(`${COUNT}.${count}`, () => {
      forgetLast();
      announced();
      return new Promise<void>((forget) => {
        forgetLast = forget;
      });
    });
  });
}
