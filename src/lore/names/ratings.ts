import { bondBetween, ELEMENTS, type Element } from '@/daily/calendar/ganZhi';
import { type LuckWord, type NumberRecord, numbers } from './numbers';
import { ABOVE, BELOW, LUCK_PLAIN, PLAIN_81, type Standing } from './plainReadings';
import { type ElementPattern, sancai } from './threeTalents';

const HIGHEST = 81;

/** What tradition says of a number. */
export interface ShuliEntry extends Omit<NumberRecord, 'n'> {
  /** The number that it is looked up under. */
  lookup: number;
  plain: string;
}

/** What tradition says of the elements of the heaven, person and earth grids. */
export interface SancaiEntry {
  elements: ElementPattern;
  luck: LuckWord;
  /** The three elements as one scene. */
  picture: string;
  plain: string;
}

/** Numbers above 81 begin again at 2. */
export function reduce81(n: number): number {
  return n <= HIGHEST ? n : reduce81(n - (HIGHEST - 1));
}

/** Of a whole number from 1 on. */
export function shuli(n: number): ShuliEntry {
  const lookup = reduce81(n);
  const { title, luck, crossLineage } = numbers[lookup - 1] as NumberRecord;
  return { lookup, title, luck, crossLineage, plain: PLAIN_81[lookup - 1] as string };
}

/** By its last digit: two digits for each element. */
export function elementOf(n: number): Element {
  return ELEMENTS[Math.floor(((n + 9) % 10) / 2)] as Element;
}

export function sancaiOf(heaven: Element, person: Element, earth: Element): SancaiEntry {
  const elements: ElementPattern = `${heaven}${person}${earth}`;
  const { luck, picture } = sancai[elements];
  const [upper, lower] = [relation(heaven, person), relation(person, earth)];
  const meaning = `${ABOVE[upper.stands]}，${BELOW[lower.stands]}`;
  return {
    elements,
    luck,
    picture,
    plain: `放到名字上，旧说是${meaning}。三格的五行是${[...elements].join('、')}：${[...new Set([upper.text, lower.text])].join('，')}。${LUCK_PLAIN[luck]}`,
  };
}

/** How the element of one grid stands to that of the grid below, with the direction. */
function relation(upper: Element, lower: Element): { stands: Standing; text: string } {
  const { kind, from, to } = bondBetween(upper, lower);
  if (kind === 'same') return { stands: 'same', text: `${upper}${lower}比和` };
  const isDown = from === upper;
  const [verb, stands] =
    kind === 'generate'
      ? (['生', isDown ? 'feedsDown' : 'feedsUp'] as const)
      : (['克', isDown ? 'pressesDown' : 'pressesUp'] as const);
  return { stands, text: `${from}${verb}${to}（${isDown ? `上${verb}下` : `下${verb}上`}）` };
}
