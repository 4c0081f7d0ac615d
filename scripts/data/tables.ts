import { readFileSync, writeFileSync } from 'node:fs';

/** A text that lies beside this file, without its comments. */
export function readText(name: string): string {
  return readFileSync(new URL(name, import.meta.url), 'utf8')
    .replace(/^#.*\n/gm, '')
    .trim();
}

/** Writes a table for the app, named by its place in src/. */
export function writeTable(path: string, table: object): void {
  write(path, JSON.stringify(table, null, 2));
}

/** Writes a table that has an entry to a line. */
export function writeRows(path: string, rows: readonly object[]): void {
  write(path, `[\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n]`);
}

function write(path: string, json: string): void {
  writeFileSync(new URL(`../../src/${path}`, import.meta.url), `${json}\n`);
}
