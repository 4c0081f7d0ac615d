/*
 * Tests how typed text gets into the notes, both from this window and from what an earlier run
 * left under the key of its own. The texts held in `typing.ts` outlive a test, as `beforeEach`
 * replaces only the device and the app state, so a test has to end with them saved.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { initialState, setApp } from '@/core/state';
import { notify } from '@/platform/dialog';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import type { Notes } from '../notes';
import { notesRecord } from '../notesRecord';
import { type Typed, typedRecord } from '../typed';
import { heldText, holdText, saveLeftTexts, saveTexts } from './typing';

vi.mock('@/platform/dialog', () => ({ notify: vi.fn() }));

const DAY = '2025-10-05';

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  vi.clearAllMocks();
  device = memoryTextStore();
  replaceTextStore(device);
  setApp(initialState(new Date(2025, 9, 6)), true);
});

const store = (notes: Partial<Notes>) => notesRecord.change((held) => ({ ...held, ...notes }));
const memo = (id: string, text: string) => ({ id, date: DAY, text, createdAt: '', updatedAt: '' });
const memos = async () => (await notesRecord.load()).memos.map(({ text }) => text);

test('what an earlier run was left in the middle of goes into its note, or beside one that is newer', async () => {
  const left = (id: string, text: string): Typed => ({
    kind: 'memos',
    id,
    date: DAY,
    text,
    had: ['桂花', '桂花开'],
  });
  await store({
    memos: [memo('same', '桂花开'), memo('newer', '菊花'), memo('taken', '桂花落了')],
  });
  await typedRecord.change(() => [
    left('same', '桂花开了'),
    left('newer', '桂花香'),
    left('gone', '桂花糕'),
    left('taken', '桂花落了'),
  ]);
  await saveLeftTexts();
  // The first memo had a text listed in `had` and is replaced. 菊花 is not listed, so 桂花香 goes
  // beside it; 桂花糕 has no memo left and is added; the last was already in.
  const all = ['桂花开了', '菊花', '桂花落了', '桂花香', '桂花糕'];
  expect(await memos()).toEqual(all);
  // The first run has cleared what was left, so a second adds nothing twice.
  await saveLeftTexts();
  expect(await memos()).toEqual(all);
});

test('a text is stored in the moment in which it is typed, and held until the notes have it', async () => {
  await store({ memos: [memo('m', '桂花')] });
  device.failing.writes = true;
  holdText({ kind: 'memos', id: 'm', date: DAY }, '桂花开', '桂花');
  await saveTexts();
  expect(notify).toHaveBeenCalledOnce();
  // The refused text stays held, ready for the next attempt.
  expect(heldText('m')).toBe('桂花开');

  device.failing.writes = false;
  holdText({ kind: 'memos', id: 'm', date: DAY }, '桂花开了', '桂花');
  // Nothing but what is due by itself: a page that closes waits for no more.
  await new Promise(process.nextTick);
  expect(device.texts.get(typedRecord.key)).toContain('桂花开了');
  await saveTexts();
  expect(await memos()).toEqual(['桂花开了']);
  expect(heldText('m')).toBeUndefined();
  // `release` doesn't wait for this key to be emptied, so the test has to.
  await vi.waitFor(() => expect(device.texts.get(typedRecord.key)).toBe('[]'));
});
