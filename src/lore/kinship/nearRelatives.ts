import type { Answer } from './library';
import table from './nearRelatives.json';
import { SPEAKERS, type Speaker, STEPS, type Step } from './steps';

const titles = table.titles.split(' ');
const answers = table.answers.split('\n');
/** Each relative has an answer, followed by the ways on by each step. */
const ways = table.ways.split('\n');

/** The library's own answer, at once; null for ways that are too long to be written down. */
export function nearAnswer(steps: readonly Step[], speaker: Speaker): Answer | null {
  if (steps.length > table.longest) return null;
  let way = table.start;
  for (const step of steps) way = partOf(ways, way, 1 + STEPS.indexOf(step));
  const answer = partOf(answers, partOf(ways, way, 0), SPEAKERS.indexOf(speaker));
  const [call = '', callMe = ''] = answer.split('>');
  return { call: titlesOf(call), callMe: titlesOf(callMe) };
}

const titlesOf = (numbers: string): string[] =>
  numbers === '' ? [] : numbers.split('.').map((number) => titles[numberOf(number)] ?? '');

const partOf = (rows: readonly string[], row: string, place: number): string =>
  rows[numberOf(row)]?.split(' ')[place] ?? '';

const numberOf = (text: string): number => Number.parseInt(text, 36);
