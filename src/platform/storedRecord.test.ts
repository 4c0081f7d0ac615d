/*
 * Runs a record against a store in memory that is new for each test, and checks what then lies
 * under its key and under the keys for damaged texts. Tests put texts straight into the device's
 * map, as if they had been stored earlier, and call `parcels()` for a record that has read nothing
 * yet.
 */
import { beforeEach, expect, test } from 'vitest';
import { memoryTextStore, replaceTextStore } from './storage';
import { storedRecord } from './storedRecord';

const KEY = 'lanshu.parcels.v1';

interface Parcel {
  id: string;
  weight: number;
}

const parcels = () =>
  storedRecord<Parcel[]>({
    key: KEY,
    empty: () => [],
    // Throws for an object, which has no `filter`, and drops bad entries and unknown fields, so
    // the value can hold less than the text did.
    restore: (json) =>
      (json as Parcel[])
        .filter(({ weight }) => typeof weight === 'number')
        .map(({ id, weight }) => ({ id, weight })),
    backup: false,
  });

const A = { id: 'a', weight: 1 };
const B = { id: 'b', weight: 2 };

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  device = memoryTextStore();
  replaceTextStore(device);
});

test.each([
  ['broken JSON', '[1, 2', []],
  ['a value of another form', '{"a":1}', []],
  ['a list with a bad entry', JSON.stringify([A, { id: 'x' }]), [A]],
  ['an entry of a later version', JSON.stringify([A, { ...B, stamps: 3 }]), [A, B]],
])('%s is set aside before it is written over', async (_, text, loaded) => {
  device.texts.set(KEY, text);
  const record = parcels();
  expect(await record.load()).toEqual(loaded);
  expect(record.trouble()).toBe('damaged');
  // The same list given back counts as no change, so nothing is written and no copy is set aside
  // yet.
  await record.change((list) => list);
  expect(device.texts).toEqual(new Map([[KEY, text]]));
  // The first change sets the text aside; the second finds a sound text and adds no copy.
  for (const list of [[A], [B]]) await record.change(() => list);
  expect(device.texts.get(KEY)).toBe(JSON.stringify([B]));
  expect(device.texts.get(`${KEY}.damaged`)).toBe(text);
  expect(record.trouble()).toBeNull();
});

test('of two entries with one id, the later one has its own from then on', async () => {
  // The second entry can't become "a-2", which the third already has, so it becomes "a-3".
  device.texts.set(KEY, JSON.stringify([A, { ...B, id: 'a' }, { ...B, id: 'a-2' }]));
  const record = parcels();
  await record.load();
  const kept = await record.change((list) => list.filter(({ id }) => id !== 'a'));
  expect(kept.map(({ id }) => id)).toEqual(['a-3', 'a-2']);
});

test('a second damaged text does not push out the first', async () => {
  // The third round brings a text that is already set aside, so it takes no further key.
  for (const text of ['first', 'second', 'second']) {
    device.texts.set(KEY, text);
    const record = parcels();
    await record.change(() => [A]);
  }
  expect(device.texts.get(`${KEY}.damaged`)).toBe('first');
  expect(device.texts.get(`${KEY}.damaged.2`)).toBe('second');
  expect(device.texts.has(`${KEY}.damaged.3`)).toBe(false);
});

test('nothing is written over a store that could not be read, until a read succeeds', async () => {
  device.texts.set(KEY, JSON.stringify([A]));
  device.failing.reads = true;
  const record = parcels();
  expect(await record.load()).toEqual([]);
  expect(record.trouble()).toBe('unread');
  await expect(record.change(() => [B])).rejects.toThrow();

  device.failing.reads = false;
  // No load is needed in between: a change reads the store again itself.
  expect(await record.change((list) => [...list, B])).toEqual([A, B]);
  expect(device.texts.get(KEY)).toBe(JSON.stringify([A, B]));
});

test('a failed write is told, and the next one still goes through', async () => {
  const record = parcels();
  device.failing.writes = true;
  await expect(record.change(() => [A])).rejects.toThrow();
  device.failing.writes = false;
  await record.change(() => [B]);
  expect(device.texts.get(KEY)).toBe(JSON.stringify([B]));
});
