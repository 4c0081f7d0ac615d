import { mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { settle } from '../browser/screens';
import { openSite } from '../browser/site';
import { median, type Row } from './row';

const ROUNDS = 9;

/** What a start may fetch: some tools can still be declared, but no table or screen has room. */
const MOST_FETCHED_KB = 980;

/** How long the home screen takes to stand in the browser, against an empty app of its packages. */
export async function startRows(browser: Browser, site: string): Promise<Row[]> {
  const project = await makeEmptyApp();
  const empty = await openSite(project);
  const starts = { home: [] as Start[], empty: [] as Start[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    starts.empty.push(await measureStart(browser, empty.url));
    starts.home.push(await measureStart(browser, site));
  }
  await empty.close();
  await rm(project, { recursive: true });
  const time = ({ drawn }: Start) => drawn;
  return [
    {
      name: 'home screen stands, against an empty app',
      value: median(starts.home.map(time)) / median(starts.empty.map(time)),
      unit: 'times',
      limit: 1.9,
    },
    {
      name: 'code fetched before the first picture',
      value: median(starts.home.map(({ fetched }) => fetched)) / 1000,
      unit: 'kB',
      limit: MOST_FETCHED_KB,
    },
  ];
}

/** An app that loads the packages on which this one stands, and then says one word. */
async function makeEmptyApp(): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'lanshu-empty-'));
  const files = {
    'package.json': '{ "name": "empty", "main": "index.js" }',
    'app.json': JSON.stringify({
      expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } },
    }),
    'index.js': `
      import { registerRootComponent } from 'expo';
      import { Text, View } from 'react-native';
      import '@expo/vector-icons/Ionicons';
      import '@react-native-async-storage/async-storage';
      import 'lunar-typescript';
      import 'react-native-safe-area-context';
      import 'zustand';
      registerRootComponent(() => <View role="banner"><Text>空</Text></View>);`,
  };
  for (const [name, text] of Object.entries(files)) await writeFile(join(folder, name), text);
  await symlink(resolve('node_modules'), join(folder, 'node_modules'));
  return folder;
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
