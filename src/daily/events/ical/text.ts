/** How iCalendar files write lines, texts and lengths of time. */

const MAX_OCTETS = 75;

/** Breaks a line that is too long for the file, but never within a character. */
export function foldLine(line: string): string {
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

/** The lines of content of a file, whichever line breaks it has. */
export function unfold(text: string): string[] {
  return text
    .replace(/\r\n?/g, '\n')
    .replace(/\n[ \t]/g, '')
    .split('\n');
}

export function escapeText(value: unknown): string {
  return String(value)
    .replace(/[\\;,]/g, '\\$&')
    .replace(/\r\n|\r|\n/g, '\\n');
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

/** The minutes of a duration, negative for one that lies before; null for any other text. */
export function parseDuration(text: string): number | null {
  const match =
    /^([+-])?P(?=.)(?:(\d+)W)?(?:(\d+)D)?(?:T(?=.)(?:(\d+)H)?(?:(\d+)M)?(?:(\d+)S)?)?$/.exec(text);
  if (!match) return null;
  const [weeks = 0, days = 0, hours = 0, minutes = 0, seconds = 0] = match
    .slice(2)
    .map((digits) => Number(digits ?? 0));
  const length = Math.round(weeks * 10080 + days * 1440 + hours * 60 + minutes + seconds / 60);
  return match[1] === '-' ? 0 - length : length;
}

function octetsOf(character: string): number {
  const code = character.codePointAt(0) ?? 0;
  if (code < 0x80) return 1;
  if (code < 0x800) return 2;
  return code < 0x10000 ? 3 : 4;
}
