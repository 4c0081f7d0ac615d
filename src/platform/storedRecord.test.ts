import { beforeEach, expect, test } from 'vitest';
import { memoryTextStore, replaceTextStore } from './storage';
import { storedRecord } from './storedRecord';

const KEY = 'lanshu.numbers.v1';

/** A list of numbers that drops whatever is not one. */
const numbers = () =>
  storedRecord<number[]>({
    key: KEY,
    empty: () => [],
    restore: (json) => {
      const value = (json as unknown[]).filter((item) => typeof item === 'number');
      return { value, whole: value.length === (json as unknown[]).length };
    },
    backup: false,
  });

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  device = memoryTextStore();
  replaceTextStore(device);
});

test.each([
  ['broken JSON', '[1, 2', []],
  ['a value of another form', '{"a":1}', []],
  ['a list with a bad item', '[1,"x"]', [1]],
])('%s is set aside before it is written over', async (_, text, loaded) => {
  device.texts.set(KEY, text);
  const record = numbers();
  expect(await record.load()).toEqual(loaded);
  expect(device.texts.get(`${KEY}.damaged`)).toBeUndefined();
  await record.save([7]);
  await record.save([8]);
  expect(device.texts.get(KEY)).toBe('[8]');
  expect(device.texts.get(`${KEY}.damaged`)).toBe(text);
});

test('a second damaged text does not push out the first', async () => {
  for (const text of ['first', 'second', 'second']) {
    device.texts.set(KEY, text);
    const record = numbers();
    await record.load();
    await record.save([1]);
  }
  expect(device.texts.get(`${KEY}.damaged`)).toBe('first');
  expect(device.texts.get(`${KEY}.damaged.2`)).toBe('second');
  expect(device.texts.has(`${KEY}.damaged.3`)).toBe(false);
});

test('nothing is written over a store that could not be read, until a read succeeds', async () => {
  device.texts.set(KEY, '[1,2]');
  device.failing.reads = true;
  const record = numbers();
  expect(await record.load()).toEqual([]);
  expect(record.trouble()).toBe('unread');
  await expect(record.save([3])).rejects.toThrow();

  device.failing.reads = false;
  expect(await record.load()).toEqual([1, 2]);
  await record.save([1, 2, 3]);
  expect(device.texts.get(KEY)).toBe('[1,2,3]');
});

test('a failed write is told, and the next one still goes through', async () => {
  const record = numbers();
  await record.load();
  device.failing.writes = true;
  await expect(record.save([1])).rejects.toThrow();
  device.failing.writes = false;
  await record.save([2]);
  expect(device.texts.get(KEY)).toBe('[2]');
});
