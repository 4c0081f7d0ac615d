import { fromQuotedPrintable, unescapeText, unfold, withoutControls } from './text';

/** One line of content, such as DTSTART;VALUE=DATE:20240501. */
export interface IcsProperty {
  /** In capitals, as are the keys of the parameters. */
  name: string;
  params: Record<string, string>;
  value: string;
}

/** What stands between a BEGIN and its END, such as a VEVENT. */
export interface IcsBlock {
  /** In capitals. */
  name: string;
  properties: IcsProperty[];
  /** The blocks directly within it, such as the VALARMs of an event. */
  parts: IcsBlock[];
}

interface IcsBlocks {
  /** In the order in which they begin, also those within others. */
  blocks: IcsBlock[];
  /** Whether the file ends too early, as a download does that was cut. */
  breaksOff: boolean;
}

/** All blocks of a file, without the event or the time zone within which it breaks off. */
export function readBlocks(text: string): IcsBlocks {
  const blocks: IcsBlock[] = [];
  const open: IcsBlock[] = [];
  /** Counts the open blocks of each name, because searching thousands of them in vain takes long. */
  const openOf = new Map<string, number>();
  const count = (name: string, change: number) =>
    openOf.set(name, (openOf.get(name) ?? 0) + change);
  for (const line of unfold(text)) {
    const property = parseProperty(line);
    if (!property) continue;
    const name = property.value.trim().toUpperCase();
    if (property.name === 'BEGIN') {
      const block: IcsBlock = { name, properties: [], parts: [] };
      open.at(-1)?.parts.push(block);
      open.push(block);
      count(name, 1);
      blocks.push(block);
    } else if (property.name === 'END') {
      if (!openOf.get(name)) continue;
      // It also closes the blocks within that lack their END.
      let closed: string;
      do {
        closed = open.pop()?.name ?? name;
        count(closed, -1);
      } while (closed !== name);
    } else {
      open.at(-1)?.properties.push(property);
    }
  }
  const cut = new Set(open);
  return {
    blocks: blocks.filter((block) => block.name === 'VCALENDAR' || !cut.has(block)),
    breaksOff: open.length > 0,
  };
}

/** Null for a line without a value. */
function parseProperty(line: string): IcsProperty | null {
  const colon = line.indexOf(':');
  const plain = line.slice(0, colon);
  // Most lines have no parameters, and so nothing to be taken apart.
  if (colon >= 0 && !plain.includes(';') && !plain.includes('"')) {
    return { name: plain.toUpperCase(), params: {}, value: line.slice(colon + 1) };
  }
  const pieces: string[] = [];
  let quoted = false;
  let start = 0;
  for (let index = 0; index < line.length; index += 1) {
    const character = line[index];
    if (character === '"') quoted = !quoted;
    if (quoted || (character !== ';' && character !== ':')) continue;
    // Time zones are named "GMT+08:00" and "(UTC+01:00) Amsterdam", without quotes at times.
    if (/[+-]\d\d:\d\d\D/.test(line.slice(index - 3, index + 4))) continue;
    pieces.push(line.slice(start, index));
    start = index + 1;
    if (character === ':') {
      const [name = '', ...pairs] = pieces;
      const params = readParams(pairs);
      const value = line.slice(start);
      const isQuoted = params.ENCODING?.toUpperCase() === 'QUOTED-PRINTABLE';
      return {
        name: name.toUpperCase(),
        params,
        value: isQuoted ? fromQuotedPrintable(value) : value,
      };
    }
  }
  return null;
}

/** The first property of a name. Where a file may have several, the caller looks for all of them. */
export function propertyIn(properties: IcsProperty[], name: string): IcsProperty | undefined {
  return properties.find((property) => property.name === name);
}

export function valueIn(properties: IcsProperty[], name: string): string {
  return propertyIn(properties, name)?.value.trim() ?? '';
}

export function textIn(properties: IcsProperty[], name: string): string {
  return withoutControls(unescapeText(propertyIn(properties, name)?.value ?? '')).trim();
}

function readParams(pieces: string[]): Record<string, string> {
  const params: Record<string, string> = {};
  for (const piece of pieces) {
    // The oldest files write QUOTED-PRINTABLE without ENCODING= before it.
    if (/^quoted-printable$/i.test(piece)) params.ENCODING = piece;
    const equals = piece.indexOf('=');
    if (equals > 0) {
      params[piece.slice(0, equals).toUpperCase()] = piece
        .slice(equals + 1)
        .replace(/^"|"$/g, '')
        .trim();
    }
  }
  return params;
}
