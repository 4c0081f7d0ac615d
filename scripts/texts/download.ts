import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sources from './sources.json';

/** A file of the Kanseki Repository, at the commit that this app was written with. */
export interface SourceFile {
  /** As in a copy of the repositories: KR5g0110/KR5g0110_000.txt. */
  path: string;
  address: string;
  sha256: string;
}

export type Repository = keyof typeof sources;

export function filesOf(repository: Repository): SourceFile[] {
  const { commit, files } = sources[repository];
  return Object.entries(files).map(([name, sha256]) => ({
    path: `${repository}/${name}`,
    address: `https://raw.githubusercontent.com/kanripo/${repository}/${commit}/${name}`,
    sha256,
  }));
}

/** A file that was downloaded before, or given in a folder; null where it isn't what it should be. */
export function keptFile(folder: string, { path, sha256 }: SourceFile): string | null {
  const file = join(folder, path);
  if (!existsSync(file)) return null;
  const bytes = readFileSync(file);
  return digestOf(bytes) === sha256 ? bytes.toString('utf8') : null;
}

export async function download(
  { address, sha256 }: SourceFile,
  signal: AbortSignal,
): Promise<string> {
  const response = await fetch(address, { signal });
  if (!response.ok) throw new Error(`the server answers ${response.status}`);
  const bytes = Buffer.from(await response.arrayBuffer());
  if (digestOf(bytes) !== sha256) throw new Error('the server sends another file than expected');
  return bytes.toString('utf8');
}

/** Nobody ever finds half a file, however the writing ends. */
export function writeWhole(file: string, content: string): void {
  mkdirSync(dirname(file), { recursive: true });
  const beside = `${file}.${process.pid}`;
  try {
    writeFileSync(beside, content);
    renameSync(beside, file);
  } finally {
    // On a full disk, half a file would take the room that the next attempt needs.
    rmSync(beside, { force: true });
  }
}

const digestOf = (bytes: Buffer): string => createHash('sha256').update(bytes).digest('hex');
