/** Says that a text is written in characters that this device can't tell. */
export class EncodingError extends Error {
  override name = 'EncodingError';
}

const [TAB, LINE_FEED, RETURN, SPACE] = [0x09, 0x0a, 0x0d, 0x20];

/**
 * The text of a file: UTF-8, UTF-16 that says so at its begin, or else the GBK that many Chinese
 * programs still write. Throws an EncodingError for what is none of these, and on phones, which know
 * UTF-8 alone, for all but that.
 */
export function decodeText(file: ArrayBuffer): string {
  const text = textOf(new Uint8Array(file));
  if (text === null) throw new EncodingError('unknown encoding');
  return text;
}

function textOf(bytes: Uint8Array): string | null {
  const [first, second] = bytes;
  if (first === 0xff && second === 0xfe) return decoded(bytes, 'utf-16le');
  if (first === 0xfe && second === 0xff) return decoded(bytes, 'utf-16be');
  return (
    decoded(bytes, 'utf-8') ??
    decoded(withWholeCharacters(bytes), 'utf-8') ??
    decoded(bytes, 'gb18030')
  );
}

function decoded(bytes: Uint8Array, encoding: string): string | null {
  try {
    return new TextDecoder(encoding, { fatal: true }).decode(bytes);
  } catch {
    return null;
  }
}

/** Calendar files break long lines, and some programs do so within a character of UTF-8. */
function withWholeCharacters(bytes: Uint8Array): Uint8Array {
  const isWithin = (lineFeed: number) =>
    bytes[lineFeed] === LINE_FEED &&
    (bytes[lineFeed + 1] === SPACE || bytes[lineFeed + 1] === TAB) &&
    (bytes[lineFeed + 2] ?? 0) >> 6 === 0b10;
  return bytes.filter(
    (byte, index) =>
      !isWithin(index) && !isWithin(index - 1) && !(byte === RETURN && isWithin(index + 1)),
  );
}
