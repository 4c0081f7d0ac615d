/** Thrown for a text in an encoding that this device can't read. */
export class EncodingError extends Error {
  override name = 'EncodingError';
}

/** Thrown for a ZIP archive: the text may be in there. Office documents are such archives, too. */
export class ZipError extends EncodingError {
  override name = 'ZipError';
}

const [TAB, LINE_FEED, RETURN, SPACE] = [0x09, 0x0a, 0x0d, 0x20];
/** How ZIP archives begin. */
const ZIP = [0x50, 0x4b, 0x03, 0x04];

/**
 * Decodes a file in UTF-8, in UTF-16 with a byte order mark, or in the GBK that many Chinese
 * programs still write; on a page in Traditional Chinese in Big5, too. Throws an EncodingError for any
 * other. Phones know UTF-8 alone, and throw for all others.
 */
export function decodeText(file: ArrayBuffer): string {
  const text = textOf(new Uint8Array(file));
  if (text === null) throw new EncodingError('unknown encoding');
  return text;
}

/** How many bytes of a file tell whether it can be a text. PDFs begin with some thousand that could be one. */
export const BEGINNING = 65_536;

/**
 * Throws an EncodingError for a film or a picture by its beginning, because the whole may be too long to
 * read. It has a zero byte, and of all texts only those in UTF-16 do. A shorter file is read unless it is a ZIP
 * archive: some programs end their calendars with such a byte.
 */
export function refuseNonText(beginning: Uint8Array): void {
  if (ZIP.every((byte, index) => beginning[index] === byte)) throw new ZipError('packed');
  const isLong = beginning.length === BEGINNING;
  if (isLong && beginning.includes(0) && !utf16Of(beginning)) throw new EncodingError('no text');
}

function textOf(bytes: Uint8Array): string | null {
  const utf16 = utf16Of(bytes);
  if (utf16) return decoded(bytes, utf16);
  return (
    decoded(bytes, 'utf-8') ??
    decoded(withWholeCharacters(bytes), 'utf-8') ??
    (isPageTraditional() && !isSimplified(bytes) ? decoded(bytes, 'big5') : null) ??
    decoded(bytes, 'gb18030')
  );
}

/** Which of the two a file is in, by its byte order mark. */
function utf16Of([first, second]: Uint8Array): string | null {
  if (first === 0xff && second === 0xfe) return 'utf-16le';
  return first === 0xfe && second === 0xff ? 'utf-16be' : null;
}

/** A file may break off within its last character. If that is all, it is a whole one in another encoding. */
function decoded(bytes: Uint8Array, encoding: string): string | null {
  try {
    const text = new TextDecoder(encoding, { fatal: true }).decode(bytes, { stream: true });
    return text || bytes.length === 0 ? text : null;
  } catch {
    return null;
  }
}

const isPageTraditional = () => globalThis.document?.documentElement.lang === 'zh-Hant';

/** Whether it is GBK with Simplified characters alone, which Big5 would take for others. */
function isSimplified(bytes: Uint8Array): boolean {
  for (let at = 0; at < bytes.length; at += 1) {
    if ((bytes[at] ?? 0) < 0x80) continue;
    at += 1;
    if ((bytes[at] ?? 0xff) < 0xa1) return false;
  }
  return true;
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
