import { bondBetween, ELEMENTS, type Element } from '@/daily/calendar/ganZhi';
import { type LuckWord, type NumberRecord, numbers } from './numbers';
import { LUCK_PLAIN, PLAIN_81 } from './plainReadings';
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
  const controls = [upper, lower].filter(({ isControl }) => isControl).length;
  const whole = ['两处都没有相克', '一处相生或比和、一处相克', '两处都是相克'][controls];
  return {
    elements,
    luck,
    picture,
    plain: `天格属${heaven}、人格属${person}、地格属${earth}。天与人：${upper.text}；人与地：${lower.text}，${whole}。${LUCK_PLAIN[luck]}`,
  };
}

/** How the element of one grid stands to that of the grid below. */
function relation(upper: Element, lower: Element): { isControl: boolean; text: string } {
  const { kind, from, to } = bondBetween(upper, lower);
  if (kind === 'same') return { isControl: false, text: `${upper}${lower}比和（同类）` };
  const verb = kind === 'generate' ? '生' : '克';
  const direction = from === upper ? `上${verb}下` : `下${verb}上`;
  return { isControl: kind === 'control', text: `${from}${verb}${to}（${direction}）` };
}
