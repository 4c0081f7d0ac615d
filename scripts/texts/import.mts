import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { CONVERSIONS, type Converted, convertYuanhai } from './conversions';
import { download, filesOf, keptFile, type SourceFile, writeWhole } from './download';
import { CANON_SETS } from './lots';

/**
 * Brings the old texts that aren't part of this repository: seven sets of temple lots and 三命通會, from
 * the Kanseki Repository. They are written where Git doesn't look.
 *
 *     npm run texts                  downloads them
 *     npm run texts -- <folder>      takes them from copies; also 渊海子平, from yuanhai-ziping.txt
 *     npm run texts -- --missing     only what is missing, briefly and once a day: before the app is built
 */

const LONGEST_WAIT = { asked: 10 * 60_000, missing: 3000 };
const YUANHAI = 'yuanhai-ziping.txt';

const here = fileURLToPath(new URL('.', import.meta.url));
const root = join(here, '../..');
const downloads = join(root, '.texts');
/** Holds the day on which texts were last asked for in vain. */
const askedOn = join(downloads, 'asked-on');
const today = new Date().toDateString();

const [argument] = process.argv.slice(2);
const onlyMissing = argument === '--missing';
const folder = onlyMissing ? undefined : argument;
const version = versionOfImporter();
const wanted = CONVERSIONS.filter(({ name }) => !onlyMissing || !isThere(name));
/** The texts that couldn't be brought, by the reason. */
const failures = new Map<string, string[]>();

if (wanted.length > 0 && !(onlyMissing && holds(askedOn, today))) await bring();
// Requests that were given up would hold the process until their connection fails.
process.exit(failures.size > 0 && !onlyMissing ? 1 : 0);

async function bring(): Promise<void> {
  const signal = AbortSignal.timeout(onlyMissing ? LONGEST_WAIT.missing : LONGEST_WAIT.asked);
  let done = 0;
  const tell = () => console.log(`Old texts: ${done} of ${wanted.length}`);
  tell();
  await Promise.all(
    wanted.map(async ({ name, repository, convert }) => {
      try {
        const files = filesOf(repository).map((file) => textOf(file, signal));
        keep(name, convert(await Promise.all(files)));
        done += 1;
        tell();
      } catch (error) {
        fail(name, signal.aborted ? 'it took too long' : reasonOf(error));
      }
    }),
  );
  if (folder) bringYuanhai(folder);
  if (failures.size === 0) return;
  for (const [reason, names] of failures) {
    console.log(`Not brought: ${names.join(', ')} (${reason})`);
  }
  console.log('The app works without them. To download them: npm run texts');
  writeWhole(askedOn, today);
}

/** Every file is kept, so that a later importer can convert it again. */
async function textOf(file: SourceFile, signal: AbortSignal): Promise<string> {
  const kept = keptFile(folder ?? downloads, file);
  if (kept === null && folder) throw new Error(`missing in ${folder}, or changed`);
  const text = kept ?? (await download(file, signal));
  writeWhole(join(downloads, file.path), text);
  return text;
}

function bringYuanhai(from: string): void {
  try {
    const files = readdirSync(from, { recursive: true, encoding: 'utf8' });
    const path = files.find((file) => basename(file) === YUANHAI);
    if (path) keep('yuanhaiziping', convertYuanhai(readFileSync(join(from, path), 'utf8')));
  } catch (error) {
    fail('yuanhaiziping', reasonOf(error));
  }
}

function fail(name: string, reason: string): void {
  failures.set(reason, [...(failures.get(reason) ?? []), name]);
}

/** What was made by another importer is made again. */
function isThere(name: string): boolean {
  return holds(join(placeOf(name), `${name}.version`), version);
}

function holds(file: string, text: string): boolean {
  return existsSync(file) && readFileSync(file, 'utf8') === text;
}

/** The mark comes last: without it the texts count as missing. */
function keep(name: string, converted: Converted): void {
  const place = placeOf(name);
  const mark = join(place, `${name}.version`);
  rmSync(mark, { force: true });
  for (const [file, content] of Object.entries(converted)) {
    writeWhole(join(place, `${file}.json`), JSON.stringify(content));
  }
  writeWhole(mark, version);
}

/** Lots and books each lie with those who read them. */
function placeOf(name: string): string {
  const isLots = CANON_SETS.some(({ id }) => id === name);
  return join(root, 'src/lore', isLots ? 'lots' : 'books', 'imported');
}

function versionOfImporter(): string {
  const digest = createHash('sha256');
  for (const file of [...readdirSync(here).sort(), '../data/openCC.ts']) {
    digest.update(readFileSync(join(here, file)));
  }
  return digest.digest('hex');
}

/** "fetch failed (ENOTFOUND)", "ENOSPC: no space left on device" */
function reasonOf(error: unknown): string {
  const { message, cause } = error as Error & { cause?: { code?: string } };
  return cause?.code ? `${message} (${cause.code})` : message.replace(/, \w+( '.*')?$/, '');
}
