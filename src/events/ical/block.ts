import { unescapeText, unfold } from './text';

/** One line of content, such as DTSTART;VALUE=DATE:20240501. */
export interface IcsProperty {
  /** In capitals, as are the keys of the parameters. */
  name: string;
  params: Record<string, string>;
  value: string;
}

/** A VEVENT as the file has it. */
export interface IcsBlock {
  properties: IcsProperty[];
  /** The properties of each VALARM. */
  alarms: IcsProperty[][];
}

/** The events of a file in their order; whatever else it holds is passed over. */
export function readBlocks(text: string): IcsBlock[] {
  const blocks: IcsBlock[] = [];
  const open: { name: string; properties: IcsProperty[] }[] = [];
  for (const line of unfold(text)) {
    const property = parseProperty(line);
    if (!property) continue;
    const name = property.value.trim().toUpperCase();
    if (property.name === 'BEGIN') {
      const properties: IcsProperty[] = [];
      if (name === 'VEVENT') blocks.push({ properties, alarms: [] });
      if (name === 'VALARM' && open.at(-1)?.name === 'VEVENT') {
        blocks.at(-1)?.alarms.push(properties);
      }
      open.push({ name, properties });
    } else if (property.name === 'END') {
      // It also ends what was left open within.
      const index = open.map((component) => component.name).lastIndexOf(name);
      if (index >= 0) open.length = index;
    } else {
      open.at(-1)?.properties.push(property);
    }
  }
  return blocks;
}

/** Null for a line without a value. */
function parseProperty(line: string): IcsProperty | null {
  const pieces: string[] = [];
  let quoted = false;
  let start = 0;
  for (let index = 0; index < line.length; index += 1) {
    const character = line[index];
    if (character === '"') quoted = !quoted;
    if (quoted || (character !== ';' && character !== ':')) continue;
    pieces.push(line.slice(start, index));
    start = index + 1;
    if (character === ':') {
      const [name = '', ...params] = pieces;
      return { name: name.toUpperCase(), params: readParams(params), value: line.slice(start) };
    }
  }
  return null;
}

/** The first property of a name; the others of that name are read where lists are allowed. */
export function propertyIn(properties: IcsProperty[], name: string): IcsProperty | undefined {
  return properties.find((property) => property.name === name);
}

export function valueIn(properties: IcsProperty[], name: string): string {
  return propertyIn(properties, name)?.value.trim() ?? '';
}

export function textIn(properties: IcsProperty[], name: string): string {
  return unescapeText(propertyIn(properties, name)?.value ?? '').trim();
}

function readParams(pieces: string[]): Record<string, string> {
  const params: Record<string, string> = {};
  for (const piece of pieces) {
    const equals = piece.indexOf('=');
    if (equals > 0) {
      params[piece.slice(0, equals).toUpperCase()] = piece.slice(equals + 1).replace(/^"|"$/g, '');
    }
  }
  return params;
}
