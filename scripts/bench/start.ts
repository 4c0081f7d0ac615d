import { mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { openSite } from '../browser/site';
import { median, type Row } from './row';

const ROUNDS = 9;

/** How long the home screen takes to stand in the browser, against an empty app of its packages. */
export async function startRows(browser: Browser, site: string): Promise<Row[]> {
  const project = await makeEmptyApp();
  const empty = await openSite(project);
  const times = { home: [] as number[], empty: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.empty.push(await timeToDraw(browser, empty.url));
    times.home.push(await timeToDraw(browser, site));
  }
  await empty.close();
  await rm(project, { recursive: true });
  const value = median(times.home) / median(times.empty);
  return [{ name: 'home screen stands, against an empty app', value, unit: 'times', limit: 2 }];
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

/** Milliseconds from the start of the navigation until the page's main content was painted. */
async function timeToDraw(browser: Browser, site: string): Promise<number> {
  const { page, close } = await startApp(browser, site);
  await page.waitForLoadState('networkidle');
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => {
          resolve(list.getEntries().at(-1)?.startTime ?? Number.NaN);
        }).observe({ type: 'largest-contentful-paint', buffered: true });
      }),
  );
  await close();
  return time;
}
