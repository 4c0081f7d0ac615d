import table from './nearTitles.json';
import { SPEAKERS, type Speaker } from './steps';

/** The ways for each speaker, and then the titles to which they lead. */
const rows = table.titles.split('\n').map((row) => row.split(' '));
const ways = table.ways.split(' ');
const rowOf = new Map(
  rows.flatMap((row) => row.slice(SPEAKERS.length).map((title) => [title, row] as const)).reverse(),
);

/** The library's own ways to a title, at once; null for titles that aren't written down. */
export function nearWays(title: string, speaker: Speaker): string[] | null {
  const numbers = rowOf.get(title)?.[SPEAKERS.indexOf(speaker)];
  if (numbers === undefined) return null;
  return numbers.split('.').flatMap((number) => ways[Number.parseInt(number, 36)] ?? []);
}
