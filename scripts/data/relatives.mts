/**
 * Writes src/kinship/nearRelatives.json: what the kinship library answers for every way of up to five
 * steps. On a phone the library takes seconds to unfold, so only longer ways and look-ups wait for it.
 *
 *   npx tsx scripts/data/relatives.mts
 */
import { writeFileSync } from 'node:fs';
import { dependencies } from '../../package.json';
import { answerOf } from '../../src/kinship/library';
import { type Speaker, STEPS, type Step } from '../../src/kinship/steps';

const LONGEST = 5;

const SPEAKERS: readonly Speaker[] = ['none', 'male', 'female'];

/** Texts that are written once, and named by their number elsewhere. */
class Numbered {
  readonly numbers = new Map<string, string>();

  numberOf(text: string): string {
    const number = this.numbers.get(text) ?? this.numbers.size.toString(36);
    this.numbers.set(text, number);
    return number;
  }

  joined(separator: string): string {
    return [...this.numbers.keys()].join(separator);
  }
}

const titles = new Numbered();
const answers = new Numbered();
const ways = new Numbered();

// For each question the library copies its whole table, and then only reads the copy. Spared that, it
// answers within a minute in place of an hour.
globalThis.Map = new Proxy(Map, {
  construct: (Original, [entries]) =>
    entries instanceof Original && entries.size > 10_000 ? entries : new Original(entries),
});

const start = wayAt([]);
const table = {
  source: `relationship.js ${dependencies['relationship.js']}, MIT License`,
  longest: LONGEST,
  titles: titles.joined(' '),
  answers: answers.joined('\n'),
  ways: ways.joined('\n'),
  start,
};
writeFileSync(
  new URL('../../src/kinship/nearRelatives.json', import.meta.url),
  `${JSON.stringify(table, null, 2)}\n`,
);

/** Ways with the same answer that lead on alike are written once: of 111,111 some 4,000 are left. */
function wayAt(steps: readonly Step[]): string {
  const answer = answers.numberOf(SPEAKERS.map((speaker) => written(steps, speaker)).join(' '));
  const next = steps.length < LONGEST ? STEPS.map((step) => wayAt([...steps, step])) : [];
  return ways.numberOf([answer, ...next].join(' '));
}

/** The titles both ways, as in "a.b>c"; ">" for nobody. */
function written(steps: readonly Step[], speaker: Speaker): string {
  const { call, callMe } = answerOf(steps, speaker);
  return [call, callMe]
    .map((each) => each.map((title) => titles.numberOf(title)).join('.'))
    .join('>');
}
