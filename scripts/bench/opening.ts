import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { SAMPLE_DATA } from '../browser/sampleData';
import type { Row } from './row';
import { comparedRow, middleOf, openReference, timeTap } from './tap';

const ROUNDS = 9;
/** By then the app has fetched ahead what it will. */
const FETCHED_AHEAD_MS = 2000;
/** The heaviest tools; the books with the texts that have been brought to this machine. */
const TOOLS = [
  { key: 'divination', name: '六爻', limit: 10.7 },
  { key: 'books', name: 'books', limit: 4 },
];

/** How long a tool takes from the tap on its tile, when its code hasn't been fetched yet. */
export async function openingRows(
  browser: Browser,
  site: string,
  emptyApp: string,
): Promise<Row[]> {
  const reference = await openReference(browser, emptyApp);
  const least: number[] = [];
  const times = TOOLS.map((tool) => ({ ...tool, taken: [] as number[] }));
  for (let round = 0; round < ROUNDS; round += 1) {
    const { page, close } = await startApp(browser, site, { screen: 'tools', stored: SAMPLE_DATA });
    await page.waitForTimeout(FETCHED_AHEAD_MS);
    for (const { key, taken } of times) {
      least.push(await reference.time());
      taken.push(
        await timeTap(page, await middleOf(page.getByTestId(`tool-${key}`)), '#page-title'),
      );
      await page.getByTestId('back').click();
    }
    await close();
  }
  await reference.close();
  return times.map(({ name, taken, limit }) =>
    comparedRow(`${name} opened, against an empty month`, taken, least, limit),
  );
}
