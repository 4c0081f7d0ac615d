import type { Browser, Page } from 'playwright-core';
import type { Settings } from '@/core/settings';

export const PHONE = { width: 390, height: 844 };
export const WIDE = { width: 1024, height: 768 };

/**
 * How the app is found when it starts. What is left out is as for a new user on a phone in China, who doesn't
 * want to be reminded.
 */
export interface Start {
  /** The screen that the address names. */
  screen?: string;
  settings?: Partial<Settings>;
  /** Other stored records, by their storage keys. */
  stored?: Record<string, unknown>;
  /** The device's time, in China: "2025-10-06T09:30". It stands still until `setClock`. */
  now?: string;
  /** What the user lets the page do, beyond what needs no leave: to notify them, unless it is left out. */
  permissions?: string[];
  window?: { width: number; height: number };
}

export interface RunningApp {
  page: Page;
  /** What the page has complained about: errors thrown and errors logged. */
  errors: string[];
  close: () => Promise<void>;
}

/**
 * Starts the app at a site's address, in a window with nothing of earlier ones, and waits for its
 * first picture.
 */
export async function startApp(
  browser: Browser,
  site: string,
  start: Start = {},
): Promise<RunningApp> {
  const { screen = '', settings, stored = {}, now = '2025-10-06T09:30', window = PHONE } = start;
  const { permissions = ['notifications'] } = start;
  const records = {
    'lanshu.reminders.v1': 0,
    ...stored,
    ...(settings && { 'lanshu.settings.v1': settings }),
  };
  const context = await browser.newContext({
    viewport: window,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    reducedMotion: 'reduce',
    permissions,
  });
  // tsx marks functions with their names, also those that run in the page.
  await context.addInitScript('globalThis.__name = (marked) => marked');
  await context.addInitScript(storeOnce, records);
  await context.addInitScript(stopClock, instantOf(now));
  await context.addInitScript(wakeIntervals);
  // Shorter than a journey's own limit, so that a failure names the step that waited.
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  await page.goto(`${site}/${screen}`);
  await page
    .getByRole('banner')
    .waitFor()
    .catch(() => {
      throw new Error(['The app did not start.', ...errors].join('\n'));
    });
  return { page, errors, close: () => context.close() };
}

/** Taps one thing after the other. */
export async function tap(page: Page, ...testIds: readonly string[]): Promise<void> {
  for (const testId of testIds) await page.getByTestId(testId).click();
}

/** Moves the device's time on; the app's own timers notice it as they would after a long sleep. */
export async function setClock(page: Page, now: string): Promise<void> {
  await page.evaluate(stopClock, instantOf(now));
  await page.evaluate(() => globalThis.dispatchEvent(new Event('overdue')));
}

/** The device's time, in China. */
const instantOf = (now: string): number => Date.parse(`${now}+08:00`);

/** Runs in each page before the app does; a reload or a second window finds what the app has stored since. */
function storeOnce(records: Record<string, unknown>): void {
  if (localStorage.length > 0) return;
  for (const [key, value] of Object.entries(records)) {
    localStorage.setItem(key, JSON.stringify(value));
  }
}

/** Only the date stands still: timers and pictures go on as ever. */
function stopClock(now: number): void {
  const RealDate = Date;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, parts) => Reflect.construct(RealDate, parts.length > 0 ? parts : [now]),
    get: (_, name) => (name === 'now' ? () => now : Reflect.get(RealDate, name)),
  });
}

/** After a sleep, what a page does at intervals is overdue and done at once. */
function wakeIntervals(): void {
  const { setInterval: start, clearInterval: stop } = globalThis;
  const running = new Map<unknown, () => void>();
  globalThis.setInterval = ((act: () => void, milliseconds?: number) => {
    const id = start(act, milliseconds);
    running.set(id, act);
    return id;
  }) as typeof setInterval;
  globalThis.clearInterval = (id?: unknown) => {
    running.delete(id);
    stop(id as number);
  };
  globalThis.addEventListener('overdue', () => {
    for (const act of [...running.values()]) act();
  });
}
