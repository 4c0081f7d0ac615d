/**
 * Prints where the app's texts have a character that takes several Traditional forms, for somebody to
 * read: no rule finds all that is wrong. Each form has its places, alike ones once. Where it isn't the
 * usual one, its neighbours stand with it; else the word, or the neighbours of a character that stands
 * alone. What is wrong goes into scriptWords.txt.
 *
 *     npx tsx scripts/data/scriptPlaces.mts > places.txt
 *     npx tsx scripts/data/scriptPlaces.mts places.txt     only what an earlier list doesn't have
 */
import { readdirSync, readFileSync } from 'node:fs';
import ts from 'typescript';
import { TRADITIONAL_FORMS } from '@/base/script/forms';
import { others } from '@/base/script/phrases.json';
import { toTraditional } from '@/base/script/traditional';
import { readings } from './scriptReadings';

const SOURCE = new URL('../../src/', import.meta.url);
/** Tables of single characters, and tests. */
const NOT_DRAWN = /\b(characters|phrases|strokes)\.json$|\.test\.tsx?$/;
/** A record with one of these has its text in both scripts. Only what explains it is converted. */
const BOTH_SCRIPTS = ['trad', 'traditional', 'simplified'];
/** Stands where a text has a value that isn't known here. */
const VALUE = '○';

const words = new Intl.Segmenter('zh', { granularity: 'word' });

/** Some objects of the readings lead back to themselves. */
const seen = new WeakSet<object>();

/** The places of each form, the rarer forms first. */
const rare = new Map<string, Set<string>>();
const usual = new Map<string, Set<string>>();

const [earlier] = process.argv.slice(2);
const known = earlier ? readPlaces(readFileSync(earlier, 'utf8')) : new Set<string>();

for (const text of new Set(texts())) findPlaces(text);
for (const [form, places] of [...sorted(rare), ...sorted(usual)]) {
  const fresh = [...places].filter((place) => !known.has(`${form} ${place}`)).sort();
  if (fresh.length > 0) console.log(`${form}\n${fresh.join(' ')}\n`);
}

function* texts(): Generator<string> {
  for (const file of readdirSync(SOURCE, { recursive: true, encoding: 'utf8' }).sort()) {
    if (NOT_DRAWN.test(file) || !/\.(json|tsx?)$/.test(file)) continue;
    const content = readFileSync(new URL(file, SOURCE), 'utf8');
    if (file.endsWith('.json')) yield* textsWithin(JSON.parse(content));
    else yield* textsOfCode(ts.createSourceFile(file, content, ts.ScriptTarget.Latest));
  }
  for (const reading of readings()) yield* textsWithin(reading);
}

function* textsWithin(value: unknown): Generator<string> {
  if (typeof value === 'string') yield value;
  if (typeof value !== 'object' || value === null || seen.has(value)) return;
  seen.add(value);
  if (BOTH_SCRIPTS.some((key) => key in value)) {
    if ('plain' in value) yield* textsWithin(value.plain);
    return;
  }
  for (const each of Object.values(value)) yield* textsWithin(each);
}

function* textsOfCode(node: ts.Node): Generator<string> {
  if (ts.isStringLiteralLike(node) || ts.isJsxText(node) || ts.isIdentifier(node)) yield node.text;
  if (ts.isTemplateExpression(node)) {
    yield [node.head, ...node.templateSpans.map(({ literal }) => literal)]
      .map(({ text }) => text)
      .join(VALUE);
  }
  const named = ts.isPropertyAssignment(node) || ts.isJsxAttribute(node);
  if (named && BOTH_SCRIPTS.includes((node.name as ts.Identifier).text)) return;
  const children: ts.Node[] = [];
  ts.forEachChild(node, (child) => {
    children.push(child);
  });
  for (const child of children) yield* textsOfCode(child);
}

function findPlaces(text: string): void {
  const letters = [...text.replace(/\s+/g, '_')];
  const forms = [...toTraditional(letters.join(''))];
  let from = 0;
  for (const { segment } of words.segment(letters.join(''))) {
    const to = from + [...segment].length;
    for (let at = from; at < to; at += 1) {
      const letter = letters[at] ?? '';
      if (!(letter in others)) continue;
      const isUsual = forms[at] === (TRADITIONAL_FORMS.get(letter) ?? letter);
      const isAlone = to - from === 1;
      const place =
        isUsual && !isAlone ? forms.slice(from, to) : forms.slice(Math.max(at - 1, 0), at + 2);
      const all = isUsual ? usual : rare;
      const heading = `${letter} → ${forms[at]}`;
      all.set(heading, (all.get(heading) ?? new Set()).add(place.join('')));
    }
    from = to;
  }
}

function sorted(all: typeof rare): [string, Set<string>][] {
  return [...all].sort(([a], [b]) => (a < b ? -1 : 1));
}

/** Each place after its form. */
function readPlaces(list: string): Set<string> {
  const blocks = list.trim().split('\n\n');
  return new Set(
    blocks.flatMap((block) => {
      const [form, places = ''] = block.split('\n');
      return places.split(' ').map((place) => `${form} ${place}`);
    }),
  );
}
