import { anyName } from '@/base/anyName';
import { ENGLISH_WAYS } from './englishRelatives';
import { type Way, waysOf } from './waysOf';

/** A relative as people speak of one, by a title or by others. */
export interface NamedRelative {
  /** 老伴的弟弟的媳妇, "mom’s cousin" */
  name: string;
  /** Whether others name the relative. */
  isByOthers: boolean;
  /** One where it is clear who it is. */
  ways: readonly Way[];
  /** What else was said. */
  rest: string;
}

/** Far more than anybody asks about at once. */
const MOST_WAYS = 24;
const MOST_TITLES = 8;
const LONGEST_TITLE = 6;
const BETWEEN = /^家?里?的?/;

/** The relative whom a text names, in small letters and Simplified characters; null where there is none. */
export function relativeNamed(text: string): NamedRelative | null {
  return /[a-z]/.test(text) ? namedInEnglish(text) : namedInChinese(text);
}

/** Of all whom a text names one after the other, the longest row is one relative: 我该叫[老婆的弟弟]什么. */
function namedInChinese(text: string): NamedRelative | null {
  const rows = Array.from({ length: text.length }, (_, from) => ({ from, ...rowAt(text, from) }));
  const lengthOf = ({ from, end }: { from: number; end: number }) => end - from;
  const longest = rows.reduce((a, b) => (lengthOf(b) > lengthOf(a) ? b : a), {
    from: 0,
    end: 0,
    titles: [],
  });
  const { from, end, titles } = longest;
  if (titles.length === 0) return null;
  return {
    name: titles.join('的'),
    isByOthers: titles.length > 1,
    ways: joinedWays(titles.map(waysOf)),
    rest: `${text.slice(0, from)} ${text.slice(end)}`,
  };
}

/** The titles that follow each other from a place on: 舅舅家的儿子, 妈妈弟弟. */
function rowAt(text: string, from: number): { end: number; titles: string[] } {
  const titles: string[] = [];
  let end = from;
  for (let at = from; titles.length < MOST_TITLES; ) {
    const title = titleAt(text, at);
    if (!title) break;
    titles.push(title);
    end = at + title.length;
    at = end + (BETWEEN.exec(text.slice(end, end + 3))?.[0].length ?? 0);
  }
  return { end, titles };
}

/** The longest title at a place. A single character is one only beside 的: 爷爷的哥. */
function titleAt(text: string, at: number): string | undefined {
  for (let length = LONGEST_TITLE; length > 0; length -= 1) {
    const title = text.slice(at, at + length);
    const isClear = length > 1 || text[at - 1] === '的' || text[at + 1] === '的';
    // 老婆舅 is a title, and 老婆舅舅 is the wife's uncle.
    const isDoubled = title.at(-1) === text[at + length];
    const isWhole = title.length === length && isClear && !isDoubled;
    if (isWhole && waysOf(title).length > 0) return title;
  }
  return undefined;
}

const ENGLISH = anyName(ENGLISH_WAYS.keys());
const ONE = new RegExp(`\\b(${ENGLISH})(?:s|ren)?\\b`, 'g');
const ROW = new RegExp(`\\b(?:${ENGLISH})(?:s|ren)?(?: (?:${ENGLISH})(?:s|ren)?)*\\b`);
/** "Sister of my father" is the father's sister. */
const OF = new RegExp(`\\b(${ENGLISH}) of (?:my |the )?((?:(?:${ENGLISH})s? ?)+)`);
/** "Grandma on mom's side", "maternal uncle" */
const SIDE =
  /\b(?:(?:on|from) )?(?:my |the )?(?:(moms?|mothers?|maternal)|dads?|fathers?|paternal) side\b|\b(?:(maternal)|paternal)\b/;

function namedInEnglish(text: string): NamedRelative | null {
  const [side, ofMother, maternal] = SIDE.exec(text) ?? [];
  const parent = ofMother || maternal ? '妈妈' : '爸爸';
  const said = text.replace(SIDE, ' ').replace(OF, '$2 $1').replace(/ +/g, ' ');
  const [row] = ROW.exec(said) ?? [];
  if (!row) return null;
  const names = [...row.matchAll(ONE)].slice(0, MOST_TITLES).map(([, name = '']) => name);
  const ways = joinedWays(names.map((name) => ENGLISH_WAYS.get(name) ?? []));
  return {
    name:
      names.join('’s ') + (side ? ` (${ofMother || maternal ? 'mother' : 'father'}’s side)` : ''),
    isByOthers: names.length > 1 || side !== undefined,
    ways: side ? ways.filter(([first]) => first === parent) : ways,
    rest: said.replace(row, ' '),
  };
}

/** The ways over one relative to the next. */
const joinedWays = (parts: readonly (readonly Way[])[]): Way[] =>
  parts.reduce<Way[]>(
    (ways, next) => ways.flatMap((way) => next.map((on) => [...way, ...on])).slice(0, MOST_WAYS),
    [[]],
  );
