/*
 * Feeds hand-made bytes to decodeText and refuseNonText, to pin which encoding wins when several
 * are tried in turn.
 */
import { expect, test, vi } from 'vitest';
import { BEGINNING, decodeText, EncodingError, refuseNonText } from './decodeText';

const bytes = (...values: number[]) => new Uint8Array(values).buffer;

// The two GBK bytes also begin a three-byte UTF-8 character. That attempt yields an empty text,
// which counts as failed, so GBK gets its turn.
test.each([
  ['UTF-8', bytes(0xe5, 0xb2, 0x9a)],
  ['UTF-8 with a mark', bytes(0xef, 0xbb, 0xbf, 0xe5, 0xb2, 0x9a)],
  ['UTF-16', bytes(0xff, 0xfe, 0x9a, 0x5c)],
  ['UTF-16, turned round', bytes(0xfe, 0xff, 0x5c, 0x9a)],
  ['UTF-8 with a line broken within a character', bytes(0xe5, 0xb2, 0x0d, 0x0a, 0x20, 0x9a)],
  ['UTF-8 that breaks off within a character', bytes(0xe5, 0xb2, 0x9a, 0xe5, 0xb2)],
  ['GBK', bytes(0xe1, 0xb0)],
])('%s is read', (_, file) => expect(decodeText(file)).toBe('岚'));

// Second bytes decide: 0x7c lies below 0xa1, so Big5 is tried, while 0xe1, 0xe9 and their like
// keep the file GBK.
test.each([
  ['Big5', bytes(0x41, 0xb7, 0x7c, 0xc4, 0xb3), 'A會議'],
  ['GBK in Simplified', bytes(0x41, 0xbb, 0xe1, 0xd2, 0xe9), 'A会议'],
])('on a page in Traditional Chinese, %s is read', (_, file, text) => {
  vi.stubGlobal('document', { documentElement: { lang: 'zh-Hant' } });
  expect(decodeText(file)).toBe(text);
  vi.unstubAllGlobals();
});

test('what is no text is refused, not read as question marks', () => {
  expect(() => decodeText(bytes(0x41, 0xff, 0xff))).toThrow(EncodingError);
});

// The first has full length but a byte order mark; the second, with 9 bytes, is too short for the
// check.
test.each([
  ['UTF-16', [0xff, 0xfe, 0x41], BEGINNING],
  ['a short file', [0x41], 9],
])('the zeros of %s are no film’s', (_, first, length) => {
  const beginning = new Uint8Array(length);
  beginning.set(first);
  expect(() => refuseNonText(beginning)).not.toThrow();
});
