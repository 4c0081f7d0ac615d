import { expect, test, vi } from 'vitest';
import { deviceStore } from './deviceStore.android';
import { remembered } from './remembered';
import { memoryTextStore } from './textStore.memory';

const MOST_READ = 2 * 1024 * 1024;

// Stores texts as Android does: in UTF-8, and without giving back what is too long.
const rows = vi.hoisted(() => new Map<string, Buffer>());
vi.mock('@react-native-async-storage/async-storage', () => {
  return {
    default: {
      multiSet: async (pairs: [string, string][]) =>
        pairs.forEach(([key, text]) => void rows.set(key, Buffer.from(text))),
      removeItem: async (key: string) => void rows.delete(key),
      multiRemove: async (keys: string[]) => keys.forEach((key) => void rows.delete(key)),
      getAllKeys: async () => [...rows.keys()],
      async getItem(key: string) {
        const row = rows.get(key);
        if (row && row.length > MOST_READ) throw new Error('Row too big to fit into CursorWindow');
        return row?.toString() ?? null;
      },
    },
  };
});

/** As the next start of the app does. */
async function readAnew(key: string): Promise<string | null> {
  vi.resetModules();
  const next = await import('./deviceStore.android');
  return next.deviceStore.getItem(key);
}

test.each([
  ['a short text', '{"name":"妈妈"}'],
  ['ten years of notes', '今天下了雨。'.repeat(250_000)],
  ['characters of two halves', `a${'🌕'.repeat(600_000)}`],
])('%s is read back as it was', async (_, text) => {
  await deviceStore.multiSet([['notes', text]]);
  expect((await readAnew('notes')) === text).toBe(true);
  await deviceStore.multiSet([['notes', 'short again']]);
  expect(await readAnew('notes')).toBe('short again');
  expect([...rows.keys()]).toEqual(['notes']);

  await deviceStore.multiSet([['notes', text]]);
  await deviceStore.removeItem('notes');
  expect(rows.size).toBe(0);
});

test('of two texts that are written at once the last one stays whole', async () => {
  const long = '今天下了雨。'.repeat(250_000);
  await Promise.all([
    deviceStore.multiSet([['notes', 'short']]),
    deviceStore.multiSet([['notes', long]]),
  ]);
  expect((await readAnew('notes')) === long).toBe(true);
});

test('what is remembered of a store is what it holds, also after a refusal', async () => {
  const device = memoryTextStore({ notes: 'old' });
  const store = remembered(device);
  const read = vi.spyOn(device, 'getItem');
  expect([await store.getItem('notes'), await store.getItem('notes')]).toEqual(['old', 'old']);
  await store.multiSet([['notes', 'new']]);
  expect(await store.getItem('notes')).toBe('new');
  expect(read).toHaveBeenCalledOnce();

  // A store may take some texts and refuse the rest.
  vi.spyOn(device, 'multiSet').mockImplementationOnce(async () => {
    device.texts.set('notes', 'half');
    throw new Error('full');
  });
  await expect(store.multiSet([['notes', 'newer']])).rejects.toThrow('full');
  expect(await store.getItem('notes')).toBe('half');

  // It is read while it is being written, and another text is changed meanwhile.
  vi.spyOn(device, 'multiSet').mockImplementationOnce(async () => {
    await store.removeItem('events');
    await store.getItem('notes');
    device.texts.set('notes', 'newest');
  });
  await store.multiSet([['notes', 'newest']]);
  expect(await store.getItem('notes')).toBe('newest');

  const readingOld = store.getItem('events');
  await store.multiSet([['events', 'new']]);
  await readingOld;
  expect(await store.getItem('events')).toBe('new');
  await store.removeItem('notes');
  expect(await store.getItem('notes')).toBeNull();
});
