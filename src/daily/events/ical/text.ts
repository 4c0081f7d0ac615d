import { decodeText } from '@/platform/documents/decodeText';

/** How iCalendar files write lines, texts and lengths of time. */

const MAX_OCTETS = 75;

/** Breaks a line that is too long for the file, but never within a character. */
export function foldLine(line: string): string {
  // Most lines are too short to be looked at: no character takes more than three octets for each of its units.
  if (line.length * 3 <= MAX_OCTETS) return line;
  let folded = '';
  let octets = 0;
  for (const character of line) {
    const length = octetsOf(character);
    if (octets + length > MAX_OCTETS) {
      folded += '\r\n ';
      octets = 1;
    }
    folded += character;
    octets += length;
  }
  return folded;
}

/** Stands before a text in quoted-printable; a = at the end of its lines joins the next one to it. */
const QUOTED = /;(?:ENCODING=)?QUOTED-PRINTABLE/i;

/** The lines of content of a file, whichever line breaks it has. */
export function unfold(text: string): string[] {
  const lines: string[][] = [];
  let joinsNext = false;
  for (const line of text.replace(/\r\n?/g, '\n').split('\n')) {
    const last = lines.at(-1);
    const isJoined: boolean = joinsNext;
    joinsNext =
      line.endsWith('=') && (isJoined || QUOTED.test(line.slice(0, line.indexOf(':') + 1)));
    const part = joinsNext ? line.slice(0, -1) : line;
    if (last && isJoined) last.push(part);
    else if (last && /^[ \t]/.test(line)) last.push(part.slice(1));
    else lines.push([part]);
  }
  return lines.map((parts) => parts.join(''));
}

/** Leaves no character in a text that could end its line, whoever wrote it. */
export function escapeText(value: unknown): string {
  return withoutControls(String(value))
    .replace(/[\\;,]/g, '\\$&')
    .replace(/\n/g, '\\n');
}

/** Line breaks become \n, tabs stay, and all other control characters go. */
export function withoutControls(text: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are the ones to find
  return text.replace(/\r\n?/g, '\n').replace(/[\0-\x08\x0b-\x1f\x7f-\x9f\u2028\u2029]/g, '');
}

export function unescapeText(text: string): string {
  return text.replace(/\\([\\;,nN])/g, (_, character) =>
    character === 'n' || character === 'N' ? '\n' : character,
  );
}

/** 540 minutes give "PT9H", and 1455 minutes before something "-P1DT15M". */
export function icsDuration(minutes: number): string {
  if (minutes === 0) return 'PT0M';
  const length = Math.abs(minutes);
  const part = (count: number, unit: string) => (count > 0 ? `${count}${unit}` : '');
  const days = part(Math.floor(length / 1440), 'D');
  const time = part(Math.floor(length / 60) % 24, 'H') + part(length % 60, 'M');
  return `${minutes < 0 ? '-' : ''}P${days}${time && `T${time}`}`;
}

/** The minutes of a duration, negative for one that lies before; null for any other text. Android leaves out the T. */
export function parseDuration(text: string): number | null {
  const match =
    /^([+-])?P(?=.)(?:(\d+)W)?(?:(\d+)D)?(?:T(?=.))?(?:(\d+)H)?(?:(\d+)M)?(?:(\d+)S)?$/.exec(text);
  if (!match) return null;
  const [weeks = 0, days = 0, hours = 0, minutes = 0, seconds = 0] = match
    .slice(2)
    .map((digits) => Number(digits ?? 0));
  const length = Math.round(weeks * 10080 + days * 1440 + hours * 60 + minutes + seconds / 60);
  return match[1] === '-' ? 0 - length : length;
}

/** The text behind =E5=BC=80, or nothing where this device can't read its encoding. */
export function fromQuotedPrintable(text: string): string {
  const bytes = new Uint8Array(text.length);
  let length = 0;
  for (let at = 0; at < text.length; at += 1) {
    const [, code] = /^=([\dA-F]{2})/i.exec(text.slice(at, at + 3)) ?? [];
    bytes[length] = code ? Number.parseInt(code, 16) : text.charCodeAt(at);
    length += 1;
    if (code) at += 2;
  }
  try {
    return withoutControls(decodeText(bytes.slice(0, length).buffer));
  } catch {
    return '';
  }
}

function octetsOf(character: string): number {
  const code = character.codePointAt(0) ?? 0;
  if (code < 0x80) return 1;
  if (code < 0x800) return 2;
  return code < 0x10000 ? 3 : 4;
}
