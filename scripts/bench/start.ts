import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { settle } from '../browser/screens';
import { median, type Row } from './row';

const ROUNDS = 9;

/** What a start may fetch: some tools can still be declared, but no table or screen has room. */
const MOST_FETCHED_KB = 990;

/** How long the home screen takes to stand in the browser, against an empty app of its packages. */
export async function startRows(browser: Browser, site: string, emptyApp: string): Promise<Row[]> {
  const starts = { home: [] as Start[], empty: [] as Start[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    starts.empty.push(await measureStart(browser, emptyApp));
    starts.home.push(await measureStart(browser, site));
  }
  const time = ({ drawn }: Start) => drawn;
  return [
    {
      name: 'home screen stands, against an empty app',
      value: median(starts.home.map(time)) / median(starts.empty.map(time)),
      unit: 'times',
      limit: 2.1,
    },
    {
      name: 'code fetched before the first picture',
      value: median(starts.home.map(({ fetched }) => fetched)) / 1000,
      unit: 'kB',
      limit: MOST_FETCHED_KB,
    },
  ];
}

interface Start {
  /** Milliseconds from the start of the navigation until the page's main content was painted. */
  drawn: number;
  /** The bytes of the scripts that had come by then. */
  fetched: number;
}

async function measureStart(browser: Browser, site: string): Promise<Start> {
  const { page, close } = await startApp(browser, site);
  await settle(page);
  const start = await page.evaluate(async () => {
    const drawn = await new Promise<number>((resolve) => {
      new PerformanceObserver((list) => {
        resolve(list.getEntries().at(-1)?.startTime ?? Number.NaN);
      }).observe({ type: 'largest-contentful-paint', buffered: true });
    });
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= drawn);
    const fetched = scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    return { drawn, fetched };
  });
  await close();
  return start;
}
