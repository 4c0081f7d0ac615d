/*
 * Finds a Chromium already on the machine and launches it, as playwright-core brings no browser of
 * its own.
 */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** Starts the machine's own Chromium: the one that CHROMIUM names, else the first on the PATH. */
export async function openBrowser(): Promise<Browser> {
  return chromium.launch({
    executablePath: process.env.CHROMIUM ?? findOnPath(),
    args: ['--disable-quic', '--disable-component-update', '--disable-sync'],
  });
}

function findOnPath(): string {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  // The order of the folders counts before that of the names: chrome in the first folder wins over
  // chromium in the second.
  const found = folders.flatMap((folder) => NAMES.map((name) => join(folder, name))).find(canRun);
  if (!found) throw new Error('Chromium is not on the PATH. Install it, or name it in CHROMIUM.');
  return found;
}

/**
 * accessSync throws for a file that is absent or may not be run; as false, that lets the search go
 * on.
 */
function canRun(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
