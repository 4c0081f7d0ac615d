import { beforeEach, expect, test, vi } from 'vitest';
import { BEGINNING, EncodingError } from './decodeText';
import * as browserFiles from './files.web';

/** What a phone's libraries do with files and with the windows that ask for them. */
const phone = vi.hoisted(() => {
  const files = new Map<string, string>();
  let isOpen = false;
  return {
    files,
    picked: 'picked',
    /** All bytes of a file, for which a film is too long. */
    async read(text = '') {
      if (text.includes('ftyp')) throw new RangeError('out of memory');
      return new TextEncoder().encode(text).buffer;
    },
    /** It has one such window at a time: asked for a second, it fails. */
    async open<T>(answer: T) {
      if (isOpen) throw new Error('another one is in progress');
      isOpen = true;
      await new Promise((resolve) => setTimeout(resolve));
      isOpen = false;
      return answer;
    },
    /** Holds a backup that came by chat, which calls it a plain text; other types are greyed out. */
    async pick({ type = '*/*' }: { type?: string | string[] } = {}) {
      if (![type].flat().some((each) => ['*/*', 'text/plain'].includes(each))) {
        return phone.open({ assets: null });
      }
      const copy = `cache/DocumentPicker/${files.size}.json`;
      const text = phone.picked;
      files.set(copy, text);
      const { buffer } = new TextEncoder().encode(text);
      const slice = (from: number, to: number) => ({ arrayBuffer: () => buffer.slice(from, to) });
      const file = { slice, arrayBuffer: () => phone.read(text) };
      return phone.open({ assets: [{ uri: copy, file }] });
    },
  };
});
vi.mock('expo-sharing', () => ({
  isAvailableAsync: async () => true,
  shareAsync: () => phone.open(null),
}));
vi.mock('expo-document-picker', () => ({ getDocumentAsync: phone.pick }));
vi.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...path: string[]) {
      this.uri = path.join('/');
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    write(text: string) {
      phone.files.set(this.uri, text);
    }
    arrayBuffer() {
      return phone.read(phone.files.get(this.uri));
    }
    open() {
      const bytes = new TextEncoder().encode(phone.files.get(this.uri));
      return { readBytes: (length: number) => bytes.slice(0, length), close() {} };
    }
    delete() {
      if (!phone.files.delete(this.uri)) throw new Error('the file does not exist');
    }
  }
  const cache = {
    toString: () => 'cache',
    list: () =>
      [...phone.files.keys()]
        .filter((uri) => /^cache\/[^/]+$/.test(uri))
        .map((uri) => new File(uri)),
  };
  return { Paths: { cache }, File, FileMode: {} };
});

// With its ending, because without one the tests get the browser's module.
const phoneFiles: typeof import('./files') = await import('./files.ts' as string);
const { pickTextFile, shareTextFile } = phoneFiles;

const file = { name: 'lanshu-1.ics', type: 'text/calendar', text: '', title: '日程' };

beforeEach(() => {
  phone.files.clear();
  phone.picked = 'picked';
});

test.each([
  ['shares', () => shareTextFile(file), [true, false]],
  ['picks', () => pickTextFile(), ['picked', null]],
])('a double tap %s once, and the next tap again', async (_, tap, answers) => {
  expect(await Promise.all([tap(), tap()])).toEqual(answers);
  expect(await tap()).toEqual(answers[0]);
});

test('what was picked leaves no copy, and what is shared takes the place of what was before', async () => {
  phone.files.set('cache/picture.png', 'of somebody else');
  await pickTextFile();
  await shareTextFile(file);
  // Until the next time: the app that takes it may read it later.
  await shareTextFile({ ...file, name: 'lanshu-2.ics' });
  expect([...phone.files.keys()]).toEqual(['cache/picture.png', 'cache/lanshu-2.ics']);
});

test.each([
  ['phone', phoneFiles],
  ['browser', browserFiles],
])('a film that is picked in a %s is refused without being read', async (_, files) => {
  // Not all that is no text says so in its first line.
  phone.picked = `${'%PDF-1.4'.padEnd(3000)}\0 ftypmp42`.padEnd(BEGINNING);
  await expect(files.pickTextFile()).rejects.toThrow(EncodingError);
});
