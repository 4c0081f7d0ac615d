import { execFile, execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs, promisify } from 'node:util';
import * as parts from '@/daily/events/sentence/testParts';

const HELP = `Shows what a change to quick entry does: which sentences are read otherwise than at a commit.

  npx tsx scripts/sentences.mts             than at the last one
  npx tsx scripts/sentences.mts COMMIT      than at this one

The sentences are composed of the parts in src/daily/events/sentence/testParts.ts, and these tell what
each of them means:

  mended     read so now, but not before
  changed    read otherwise, but as right or wrong as before
  BROKEN     no longer read so`;

/** The worst comes last, where one looks first. */
const VERDICTS = ['mended', 'changed', 'BROKEN'];
const EXAMPLES = 5;
/** To read more takes longer than some ten seconds. */
const MOST_SENTENCES = 50_000;

/** Each state is read in a process of its own, where all that quick entry imports is of that state, too. */
const READER = `
  const { parseQuickEvent } = require('./src/daily/events/sentence/quickEntry');
  const { now, sentences } = JSON.parse(require('node:fs').readFileSync(0, 'utf8'));
  const events = sentences.map(([sentence]) => parseQuickEvent(sentence, now));
  console.log(JSON.stringify(events.map(({ recognized, ...event }) => event)));
`;

type Fields = Record<string, unknown>;

const { values: flags, positionals } = parseArgs({
  allowPositionals: true,
  options: { help: { type: 'boolean' } },
});

if (flags.help) {
  console.log(HELP);
} else {
  await compare(positionals[0] ?? 'HEAD');
}

async function compare(commit: string): Promise<void> {
  const sentences = compose();
  const [before, after] = await Promise.all([
    readIn(checkOut(commit), sentences),
    readIn('.', sentences),
  ]);
  const changes = new Map<string, string[]>();
  for (const [index, [sentence, means]] of sentences.entries()) {
    const [was = {}, is = {}] = [before[index], after[index]];
    const fields = Object.keys({ ...was, ...is }).filter((key) => text(was[key]) !== text(is[key]));
    if (fields.length === 0) continue;
    const verdict = VERDICTS[1 + Number(fits(was, means)) - Number(fits(is, means))];
    const kind = `${verdict}: ${fields.join(', ')}`;
    const change = fields.map((key) => `${key} ${text(was[key])} → ${text(is[key])}`);
    const alike = changes.get(kind) ?? [];
    alike.push(`  ${sentence}    ${change.join(', ')}`);
    changes.set(kind, alike);
  }

  const counts = VERDICTS.map((verdict) => {
    const kinds = [...changes].filter(([kind]) => kind.startsWith(verdict));
    for (const [kind, examples] of kinds) {
      const step = Math.ceil(examples.length / EXAMPLES);
      const few = examples.filter((_, index) => index % step === 0);
      console.log(`${kind} (${examples.length})\n${few.join('\n')}\n`);
    }
    return `${kinds.flatMap(([, examples]) => examples).length} ${verdict}`;
  });
  console.log(`${counts.join(', ')}, of ${sentences.length} sentences since ${commit}`);
}

/** All that can be made of the parts or, where that is too much, an even share of it. */
function compose(): parts.Composed[] {
  const { ordered, moved, reminded, titled } = parts;
  const moments = [...parts.MOMENTS, ...parts.SERIES_MOMENTS];
  const all = [...new Map([...ordered(moments), ...moved(), ...reminded(), ...titled(moments)])];
  // Every tenth would leave out what always stands in between; steps of the golden ratio come everywhere.
  return all.filter((_, index) => (index * 0.618034) % 1 < MOST_SENTENCES / all.length);
}

/** A folder with the app's source as it was. It goes when this ends. */
function checkOut(commit: string): string {
  const folder = mkdtempSync(join(tmpdir(), 'lanshu-'));
  process.on('exit', () => rmSync(folder, { recursive: true }));
  process.on('SIGINT', () => process.exit(1));
  const source = execFileSync('git', ['archive', commit, 'src', 'tsconfig.json'], {
    maxBuffer: Infinity,
  });
  execFileSync('tar', ['-xf', '-'], { cwd: folder, input: source });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  return folder;
}

async function readIn(folder: string, sentences: parts.Composed[]): Promise<Fields[]> {
  const reading = promisify(execFile)(process.execPath, ['--import', 'tsx', '-e', READER], {
    cwd: folder,
    maxBuffer: Infinity,
  });
  reading.child.stdin?.end(JSON.stringify({ now: parts.NOW, sentences }));
  return JSON.parse((await reading).stdout);
}

function fits(event: Fields, means: Fields): boolean {
  return Object.entries(means).every(([key, value]) => event[key] === value);
}

/** An empty list is as good as none. */
function text(value: unknown): string {
  return String(value ?? '') || '–';
}
