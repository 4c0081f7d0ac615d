import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { settle } from '../browser/screens';
import { median, type Row } from './row';

const ROUNDS = 9;

/** How long the home screen takes to stand in the browser, against an empty app of its packages. */
export async function startRows(browser: Browser, site: string, emptyApp: string): Promise<Row[]> {
  const home: number[] = [];
  const empty: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    empty.push(await timeStart(browser, emptyApp));
    home.push(await timeStart(browser, site));
  }
  return [
    {
      name: 'home screen stands, against an empty app',
      value: median(home) / median(empty),
      unit: 'times',
      limit: 2.1,
    },
  ];
}

/** Milliseconds from the start of the navigation until the page's main content was painted. */
async function timeStart(browser: Browser, site: string): Promise<number> {
  const { page, close } = await startApp(browser, site);
  await settle(page);
  const drawn = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => {
          resolve(list.getEntries().at(-1)?.startTime ?? Number.NaN);
        }).observe({ type: 'largest-contentful-paint', buffered: true });
      }),
  );
  await close();
  return drawn;
}
