/*
 * Drives `storedRecord` through whole loads and changes, over a store in memory whose texts and
 * failures the tests set directly. `parcels` declares a record with one text, `post` one whose two
 * lists have keys of their own. A new call of either remembers no earlier reading, as after a
 * start of the app, so tests call them again to see what was really stored. The last test goes
 * through the browser's store instead, because that one writes text by text and can fail halfway.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { withRecords } from '@/base/recordLists';
import { storedRecord } from './storedRecord';
import { replaceTextStore } from './storedTexts';
import { memoryTextStore } from './textStore.memory';

const KEY = 'lanshu.parcels.v1';

interface Parcel {
  id: string;
  weight: number;
}

const parcels = () =>
  storedRecord<Parcel[]>({
    key: KEY,
    empty: () => [],
    // Drops entries without a numeric weight and fields it doesn't know, so both count as lacking
    // and are set aside. An object has no `filter`: that throws, and the whole text is set aside.
    restore: (json) =>
      (json as Parcel[])
        .filter((parcel) => typeof parcel?.weight === 'number')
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

// The columns are the name, the stored text, what loads, and what is set aside. In the last row
// only the first entry has an unknown field, so it is set aside whole, and B isn't.
test.each([
  ['broken JSON', '[1, 2', [], '[1, 2'],
  ['a value of another form', '{"a":1}', [], '{"a":1}'],
  ['a bad entry', JSON.stringify([A, { id: 'x' }, null]), [A], '[{"id":"x"},null]'],
  [
    'an entry of a later version',
    JSON.stringify([{ ...A, stamps: 3 }, B]),
    [A, B],
    '[{"id":"a","weight":1,"stamps":3}]',
  ],
])(
  '%s is set aside before it is written over, and nothing else',
  async (_, text, loaded, aside) => {
    device.texts.set(KEY, text);
    const record = parcels();
    expect(await record.load()).toEqual(loaded);
    expect(record.trouble()).toBe('damaged');
    // The same list comes back, so nothing is written or set aside, although the text is damaged.
    await record.change((list) => list);
    // There is no room to set it aside.
    vi.spyOn(device, 'multiSet').mockRejectedValueOnce(new Error('full'));
    // Setting aside is the first write. Its failure stops the change before the record's own text
    // is touched, and the next change tries again.
    await expect(record.change(() => [A])).rejects.toThrow('full');
    expect(device.texts).toEqual(new Map([[KEY, text]]));
    for (const list of [[A], [B]]) await record.change(() => list);
    expect(device.texts.get(KEY)).toBe(JSON.stringify([B]));
    expect(device.texts.get(`${KEY}.damaged`)).toBe(aside);
    expect(record.trouble()).toBeNull();
  },
);

test('of two entries with one id, the later one has its own from then on', async () => {
  device.texts.set(KEY, JSON.stringify([A, { ...B, id: 'a' }, { ...B, id: 'a-2' }]));
  const record = parcels();
  await record.load();
  // The second entry can't become 'a-2', which the third already has, so it is 'a-3' and outlives
  // the removal of 'a'.
  const kept = await record.change((list) => list.filter(({ id }) => id !== 'a'));
  expect(kept.map(({ id }) => id)).toEqual(['a-3', 'a-2']);
});

test('a second damaged text does not push out the first', async () => {
  // Each round damages the text anew. The third finds 'second' among the texts set aside and adds
  // no copy.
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
  expect(await record.change((list) => [...list, B])).toEqual([A, B]);
  expect(device.texts.get(KEY)).toBe(JSON.stringify([A, B]));
});

test('a failed write is told, and the next one still goes through', async () => {
  const record = parcels();
  device.failing.writes = true;
  await expect(record.change(() => [A])).rejects.toThrow();
  device.failing.writes = false;
  // The failed change left [A] remembered, but the next reading finds no text in the store and
  // starts from the empty value.
  await record.change(() => [B]);
  expect(device.texts.get(KEY)).toBe(JSON.stringify([B]));
});

interface Post {
  sender: string;
  letters: Parcel[];
  parcels: Parcel[];
}

const POST = 'lanshu.post.v1';
const LETTERS = `${POST}.letters`;
const PARCELS = `${POST}.parcels`;

const post = () =>
  storedRecord<Post>({
    key: POST,
    empty: () => ({ sender: '', letters: [], parcels: [] }),
    // Fills in absent fields, because a list with its own key is restored alone, as in `{ letters:
    // [...] }`.
    restore: (json) => ({ sender: '', letters: [], parcels: [], ...Object(json) }),
    apart: { letters: withRecords, parcels: withRecords },
    backup: false,
  });

function store(values: Record<string, unknown>): void {
  for (const [key, value] of Object.entries(values)) device.texts.set(key, JSON.stringify(value));
}
const stored = () =>
  Object.fromEntries([...device.texts].map(([key, text]) => [key, JSON.parse(text)]));

const rename = (sender: string) => (value: Post) => ({ ...value, sender });

// In the third case [A, B of weight 9] is joined with [B] from the record's own text. That B wins,
// with weight 2, and A stays.
test.each([
  ['all of them', { [POST]: { letters: [A, B], parcels: [B] } }],
  [
    'a list whose move was broken off',
    { [POST]: { letters: [A, B], parcels: [B] }, [LETTERS]: [A, B] },
  ],
  [
    'what an older version has added and changed since',
    { [POST]: { letters: [B], parcels: [B] }, [LETTERS]: [A, { ...B, weight: 9 }], [PARCELS]: [] },
  ],
])('lists that lie apart are taken out of the record’s own text: %s', async (_, values) => {
  store(values);
  const record = post();
  expect(await record.load()).toEqual({ sender: '', letters: [A, B], parcels: [B] });
  expect(stored()).toEqual(values);
  // Only the sender changes, yet both lists move, since the record's own text still had entries of
  // them.
  await record.change(rename('妈妈'));
  expect(stored()).toEqual({
    [POST]: { sender: '妈妈', letters: [], parcels: [] },
    [LETTERS]: [A, B],
    [PARCELS]: [B],
  });
  expect(await post().load()).toEqual({ sender: '妈妈', letters: [A, B], parcels: [B] });
  await record.clear();
  expect(device.texts.size).toBe(0);
});

test('a change writes only what it changes, and nothing while a part can’t be read', async () => {
  store({ [POST]: { sender: '妈妈' }, [LETTERS]: [A], [PARCELS]: [{ id: 'x' }, B] });
  const record = post();
  const write = vi.spyOn(device, 'multiSet');
  // Lists are compared by identity: `parcels` is still the same array, so its text isn't written.
  await record.change((value) => ({ ...value, letters: [B] }));
  await record.change(rename('爸爸'));
  expect(write.mock.calls.flatMap(([texts]) => texts.map(([key]) => key))).toEqual([LETTERS, POST]);

  const { getItem } = device;
  device.getItem = async (key) => {
    if (key === PARCELS) throw new Error('locked');
    return getItem(key);
  };
  await expect(record.change(rename('外婆'))).rejects.toThrow();
  expect(record.trouble()).toBe('unread');
  expect(stored()[POST].sender).toBe('爸爸');
});

// The move writes LETTERS first, then POST without the list. If the first is refused, nothing has
// changed; if the second is, [B, C] lies under LETTERS and [A, B] still in POST, and the next load
// joins them.
test.each([1, 2])(
  'a list from before is all there when a browser refuses text %i of its move',
  async (refused) => {
    store({ [POST]: { sender: '', letters: [A, B], parcels: [] } });
    let written = 0;
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => device.texts.get(key) ?? null,
      setItem(key: string, text: string) {
        written += 1;
        if (written === refused) throw new Error('full');
        device.texts.set(key, text);
      },
    });
    replaceTextStore();
    const C = { id: 'c', weight: 3 };
    const change = () => post().change((value) => ({ ...value, letters: [B, C] }));
    await expect(change()).rejects.toThrow('full');
    expect((await post().load()).letters).toEqual(expect.arrayContaining([A, B]));
    await change();
    expect((await post().load()).letters).toEqual([B, C]);
    vi.unstubAllGlobals();
  },
);
