/*
 * Checks the phone's store against real SQLite files: `expo-sqlite` is replaced by a thin layer
 * over the SQLite of Node.js, and the suite is skipped where that is missing. `phone` links this
 * layer with the tests: it says where the file lies, whether opening fails, and which connections
 * have to be closed. A fresh import stands for a new start of the app, so its first reading of a
 * key comes from the file.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

interface Database {
  exec(source: string): void;
  close(): void;
  prepare(source: string): { get(...values: string[]): unknown; run(...values: string[]): unknown };
}

// Node.js has SQLite from version 22 on.
const sqlite = vi.hoisted(
  () =>
    process.getBuiltinModule('node:sqlite' as 'node:fs') as unknown as
      | { DatabaseSync: new (path: string) => Database }
      | undefined,
);

const phone = vi.hoisted(() => ({ folder: '', isLocked: false, opened: [] as Database[] }));
vi.mock('expo-sqlite', () => ({
  openDatabaseSync(name: string) {
    if (!sqlite || phone.isLocked) throw new Error('unable to open');
    const database = new sqlite.DatabaseSync(join(phone.folder, name));
    phone.opened.push(database);
    return {
      execSync: (source: string) => database.exec(source),
      getFirstSync: (source: string, values: string[]) => database.prepare(source).get(...values),
      // Calls run side by side, and long texts take longer.
      async runAsync(source: string, values: string[]) {
        // Two LONG texts of 2,000,000 UTF-16 units wait 40 ms, 'short' about 1 ms. Unless the
        // store takes turns, 'short' is written first and LONG replaces it.
        await setTimeout(values.join('').length / 100_000);
        database.prepare(source).run(...values);
      },
    };
  },
}));

const LONG = '今天下了雨。🌕'.repeat(250_000);

/** The store as the next start of the app finds it. */
async function startAnew() {
  vi.resetModules();
  return (await import('./deviceStore.native')).deviceStore;
}

describe.skipIf(!sqlite)('the store of a phone', () => {
  beforeEach(() => {
    phone.folder = mkdtempSync(join(tmpdir(), 'lanshu-store-'));
  });
  afterEach(() => {
    // Windows deletes no file that is open.
    for (const database of phone.opened.splice(0)) database.close();
    rmSync(phone.folder, { recursive: true });
  });

  test('gives back what was written last, now and after the next start', async () => {
    const store = await startAnew();
    expect(await store.getItem('notes')).toBeNull();
    await Promise.all([
      store.multiSet([
        ['notes', LONG],
        ['events', LONG],
      ]),
      store.multiSet([['notes', 'short']]),
      store.removeItem('settings'),
    ]);
    for (const each of [store, await startAnew()]) {
      expect(await each.getItem('notes')).toBe('short');
      expect((await each.getItem('events')) === LONG).toBe(true);
    }
    await store.removeItem('notes');
    for (const each of [store, await startAnew()]) expect(await each.getItem('notes')).toBeNull();
  });

  test('keeps all as it was when the phone is full, and goes on when there is room', async () => {
    const store = await startAnew();
    await store.multiSet([['notes', 'old']]);
    const [database] = phone.opened;
    // The limit holds for this connection only. With SQLite's usual pages of 4096 bytes, 9 of them
    // are about 37 kB, while LONG takes 5.5 MB in UTF-8.
    database?.exec('PRAGMA max_page_count = 9');
    const write = () =>
      store.multiSet([
        ['notes', 'new'],
        ['events', LONG],
      ]);
    await expect(write()).rejects.toThrow('full');
    // The first store answers from memory, which changes only after a successful write; the second
    // reads the file, where the failed statement left nothing.
    for (const each of [store, await startAnew()]) expect(await each.getItem('notes')).toBe('old');
    database?.exec('PRAGMA max_page_count = 9999');
    await write();
    expect(await (await startAnew()).getItem('notes')).toBe('new');
  });

  test('throws while it can’t be opened, rather than seem empty, and works again later', async () => {
    await (await startAnew()).multiSet([['notes', 'old']]);
    // Only opening is refused, so the test needs a new start: the earlier module would go on with
    // its open connection.
    phone.isLocked = true;
    const store = await startAnew();
    await expect(store.getItem('notes')).rejects.toThrow();
    phone.isLocked = false;
    expect(await store.getItem('notes')).toBe('old');
  });
});
