import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { CONVERSIONS, type Converted, convertYuanhai } from './conversions';
import { download, filesOf, keptFile, writeWhole } from './download';

/**
 * Brings the old texts that aren't part of this repository: seven sets of temple lots and 三命通會, from
 * the Kanseki Repository. They are written where Git doesn't look.
 *
 *     npm run texts                  downloads them
 *     npm run texts -- <folder>      takes them from copies; also 渊海子平, from yuanhai-ziping.txt
 *     npm run texts -- --missing     only what is missing, and not for long: before the app is built
 */

const LONGEST_WAIT = { asked: 10 * 60_000, missing: 20_000 };
const YUANHAI = 'yuanhai-ziping.txt';

const here = fileURLToPath(new URL('.', import.meta.url));
const root = join(here, '../..');
const downloads = join(root, '.texts');
const imported = join(root, 'src/data/imported');

const [argument] = process.argv.slice(2);
const onlyMissing = argument === '--missing';
const folder = onlyMissing ? undefined : argument;
const version = versionOfImporter();
const wanted = CONVERSIONS.filter(({ name }) => !onlyMissing || !isThere(name));

if (wanted.length > 0) await bring();

async function bring(): Promise<void> {
  const signal = AbortSignal.timeout(onlyMissing ? LONGEST_WAIT.missing : LONGEST_WAIT.asked);
  const failures: string[] = [];
  let done = 0;
  await Promise.all(
    wanted.map(async ({ name, repository, convert }) => {
      try {
        const files = await Promise.all(
          filesOf(repository).map(async (file) => {
            const kept = keptFile(folder ?? downloads, file);
            if (kept === null && folder)
              throw new Error(`${file.path} is missing, or another file`);
            return kept ?? (await download(downloads, file, signal));
          }),
        );
        keep(name, convert(files));
        done += 1;
        console.log(`Old texts: ${done} of ${wanted.length}`);
      } catch (error) {
        failures.push(signal.aborted ? 'it took too long' : reasonOf(error));
      }
    }),
  );
  if (folder) bringYuanhai(folder);
  if (failures.length === 0) return;
  console.log(`Some old texts are missing: ${[...new Set(failures)].join('; ')}.`);
  console.log('The app works without them. To try again: npm run texts');
  if (!onlyMissing) process.exitCode = 1;
}

function bringYuanhai(from: string): void {
  const path = readdirSync(from, { recursive: true, encoding: 'utf8' }).find((file) =>
    file.endsWith(YUANHAI),
  );
  if (path) keep('yuanhaiziping', convertYuanhai(readFileSync(join(from, path), 'utf8')));
}

/** What was made by another importer is made again. */
function isThere(name: string): boolean {
  const mark = join(imported, `${name}.version`);
  return existsSync(mark) && readFileSync(mark, 'utf8') === version;
}

/** The mark comes last: without it the texts count as missing. */
function keep(name: string, converted: Converted): void {
  const mark = join(imported, `${name}.version`);
  rmSync(mark, { force: true });
  for (const [file, content] of Object.entries(converted)) {
    writeWhole(join(imported, `${file}.json`), JSON.stringify(content));
  }
  writeWhole(mark, version);
}

function versionOfImporter(): string {
  const digest = createHash('sha256');
  for (const file of [...readdirSync(here).sort(), '../data/openCC.ts']) {
    digest.update(readFileSync(join(here, file)));
  }
  return digest.digest('hex');
}

function reasonOf(error: unknown): string {
  const { message, cause } = error as Error;
  return cause instanceof Error ? `${message} (${cause.message})` : message;
}
