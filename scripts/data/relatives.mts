/**
 * Writes down what the kinship library answers: src/lore/kinship/nearRelatives.json for every way of up to
 * five steps, src/lore/kinship/nearTitles.json for the titles at their ends. On a phone the library takes
 * seconds to unfold, so only what is asked beyond these waits for it.
 *
 *   npx tsx scripts/data/relatives.mts
 */
import relationship from 'relationship.js';
import { answerOf, waysTo } from '@/lore/kinship/library';
import { spoken } from '@/lore/kinship/spoken';
import { SPEAKERS, type Speaker, STEPS, type Step } from '@/lore/kinship/steps';
import { dependencies } from '../../package.json';
import { writeTable } from './tables';

const LONGEST = 5;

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

const source = `relationship.js ${dependencies['relationship.js']}, MIT License`;

const start = wayAt([]);
writeTable('lore/kinship/nearRelatives.json', {
  source,
  longest: LONGEST,
  titles: titles.joined(' '),
  answers: answers.joined('\n'),
  ways: ways.joined('\n'),
  start,
});

const leading = new Numbered();
const alike = new Map<string, string[]>();
for (const title of titlesInUse()) {
  const numbers = leadingTo(title);
  alike.set(numbers, [...(alike.get(numbers) ?? []), title]);
}
writeTable('lore/kinship/nearTitles.json', {
  source,
  titles: [...alike].map(([numbers, same]) => [numbers, ...same].join(' ')).join('\n'),
  ways: leading.joined(' '),
});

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

/** What the app itself says, and what the library has of words that are short enough to be spoken. */
function titlesInUse(): Set<string> {
  const found = [...relationship.data].flatMap(([relations, words]) => {
    const isInLaw = /^[hw],/.test(relations);
    const isNear = relations.split(',').length <= (isInLaw ? 3 : LONGEST);
    return isNear ? words.filter((word) => word.length <= (isInLaw ? 3 : 4)) : [];
  });
  return new Set([
    ...[...titles.numbers.keys()].flatMap((title) => spoken(title).split('/')),
    ...found,
  ]);
}

/** The ways to a title for each speaker, as in "a.b a b". */
function leadingTo(title: string): string {
  const each = SPEAKERS.map((speaker) => waysTo(title, speaker));
  return each.map((found) => found.map((way) => leading.numberOf(way)).join('.')).join(' ');
}
