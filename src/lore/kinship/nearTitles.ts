import table from './nearTitles.json';
import { SPEAKERS, type Speaker } from './steps';

/** The ways for each speaker, and then the titles to which they lead. */
const rows = table.titles.split('\n').map((row) => row.split(' '));
const ways = table.ways.split(' ');

/** The library's own ways to a title, at once; null for titles that aren't written down. */
export function nearWays(title: string, speaker: Speaker): string[] | null {
  const row = rows.find((each) => each.includes(title, 3));
  const numbers = row?.[SPEAKERS.indexOf(speaker)];
  if (numbers === undefined) return null;
  return numbers.split('.').flatMap((number) => ways[Number.parseInt(number, 36)] ?? []);
}
