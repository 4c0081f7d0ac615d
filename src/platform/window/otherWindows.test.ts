/*
 * Runs changes through `withoutOthers` with globals that imitate a browser's locks and storage,
 * and checks that each change still gets its turn. `save` makes the changes one after the other
 * and counts those that ran; the tests set up the stored count, the held locks or the printing
 * beforehand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { turns } from '@/base/turns';

let locks: ReturnType<typeof browserLocks>;
let stored: Map<string, string>;
beforeEach(() => {
  // Makes `save` import the module anew in each test, so that nothing it remembers carries over.
  vi.resetModules();
  locks = browserLocks();
  stored = new Map();
  vi.stubGlobal('window', {});
  vi.stubGlobal('navigator', { locks });
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
  });
});
afterEach(() => vi.unstubAllGlobals());

async function save(times: number, act = () => {}): Promise<number> {
  const { withoutOthers } = await import('./otherWindows');
  let saved = 0;
  for (let turn = 0; turn < times; turn += 1) {
    await withoutOthers(async () => {
      act();
      saved += 1;
    });
  }
  return saved;
}

// The largest safe integer still counts, but one more does not: it is read as zero, and counting
// goes on from 1.
test.each(['abc', '1e300', '-1', String(Number.MAX_SAFE_INTEGER)])(
  'a count of changes that says %s stops nobody from saving',
  async (count) => {
    stored.set('lanshu.changes', count);
    expect(await save(3)).toBe(3);
  },
);

test('a change waits for a large one of another window, but not in a store that was cleared', async () => {
  vi.useFakeTimers();
  // Never settles, so this lock stays held and names 5 as the last count while the store still
  // says 4.
  void locks.request('lanshu.changes.5', () => new Promise(() => {}));
  stored.set('lanshu.changes', '4');
  setTimeout(() => stored.set('lanshu.changes', '5'), 5000);
  const seen: unknown[] = [];
  const look = () => seen.push(stored.get('lanshu.changes'));
  const saved = save(1, look);
  // Past the 5000 ms at which the count arrives, but short of the 10,000 ms after which waiting is
  // given up.
  await vi.advanceTimersByTimeAsync(6000);
  await saved;
  stored.clear();
  await save(1, look);
  expect(seen).toEqual(['5', undefined]);
  vi.useRealTimers();
});

test('a page that prints goes on saving afterwards', async () => {
  const print = () => {
    locks.isPrinting = true;
    setTimeout(() => {
      locks.isPrinting = false;
    });
  };
  // Printing begins before the first lock is asked for, and again within each change, so the lock
  // that announces its count is refused at first, too.
  print();
  expect(await save(3, print)).toBe(3);
});

/** Locks as a browser gives them: each name to one holder at a time, and to none while it prints. */
function browserLocks() {
  const waiting = new Map<string, ReturnType<typeof turns>>();
  const held: { name: string }[] = [];
  const manager = {
    isPrinting: false,
    query: async () => ({ held }),
    request<T>(name: string, act: () => Promise<T>): Promise<T> {
      const inTurn = waiting.get(name) ?? turns();
      waiting.set(name, inTurn);
      return inTurn(async () => {
        // Thrown before `act` runs, so the same work can be asked for again without running twice.
        if (manager.isPrinting) throw new Error('The provided callback is no longer runnable.');
        const lock = { name };
        held.push(lock);
        try {
          return await act();
        } finally {
          held.splice(held.indexOf(lock), 1);
        }
      });
    },
  };
  return manager;
}
