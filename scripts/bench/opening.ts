import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { SAMPLE_DATA } from '../browser/sampleData';
import { median, type Row } from './row';
import { middleOf, slowDown, timeTap } from './tap';

const ROUNDS = 5;
/** By then the app has fetched ahead what it will. */
const FETCHED_AHEAD_MS = 2000;
/** The heaviest tools; the books with the texts that have been brought to this machine. */
const TOOLS = { divination: '六爻', books: 'books' };

/** How long a tool takes from the tap on its tile, when its code hasn't been fetched yet. */
export async function openingRows(browser: Browser, site: string): Promise<Row[]> {
  const times = Object.entries(TOOLS).map(([key, name]) => ({ key, name, taken: [] as number[] }));
  for (let round = 0; round < ROUNDS; round += 1) {
    const { page, close } = await startApp(browser, site, { screen: 'tools', stored: SAMPLE_DATA });
    await page.waitForTimeout(FETCHED_AHEAD_MS);
    await slowDown(page);
    for (const { key, taken } of times) {
      taken.push(
        await timeTap(page, await middleOf(page.getByTestId(`tool-${key}`)), '#page-title'),
      );
      await page.getByTestId('back').click();
    }
    await close();
  }
  return times.map(({ name, taken }) => ({
    name: `${name} opened, slow processor`,
    value: median(taken),
    unit: 'ms',
    limit: 350,
  }));
}
