import type { Browser, Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { type RunningApp, type Start, startApp, tap } from '../scripts/browser/app';
import { openBrowser } from '../scripts/browser/chromium';

interface Fixtures {
  browser: Browser;
  /** Starts the app as a user finds it. The journey fails when the app logs an error on the way. */
  open: (start?: Start) => Promise<Page>;
}

export const journey = test.extend<Fixtures>({
  browser: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads what a fixture needs from here
    async ({}, use) => {
      const browser = await openBrowser();
      await use(browser);
      await browser.close();
    },
    { scope: 'file' },
  ],
  open: async ({ browser }, use) => {
    const apps: RunningApp[] = [];
    await use(async (start) => {
      const app = await startApp(browser, inject('site'), start);
      apps.push(app);
      return app.page;
    });
    for (const app of apps) await app.close();
    expect(apps.flatMap(({ errors }) => errors)).toEqual([]);
  },
});

/** Waits until a text is in the store: no user leaves a page as soon after a tap as a journey does. */
export async function isStored(page: Page, text: string): Promise<void> {
  await page.waitForFunction(
    (part) => Object.values(localStorage).some((stored) => stored.includes(part)),
    text,
  );
}

/** Picks an option of a birth's field from the sheet that it opens, and waits until that has gone. */
export async function pick(page: Page, field: string, option: string): Promise<void> {
  await tap(page, `anniversary-${field}`, `option-${option}`);
  await page.getByTestId('sheet-close').waitFor({ state: 'detached' });
}

/** Turns some of the wheels that a field opens one step on, and takes what they stand at. */
export async function turn(page: Page, field: string, ...wheels: readonly string[]): Promise<void> {
  await tap(page, field);
  for (const name of wheels) await page.getByRole('spinbutton', { name }).press('ArrowDown');
  await page.locator('[data-testid$=picker-done]').click();
}

/** The eight characters, without what stands around them. */
export const pillarsOf = async (page: Page) =>
  (await page.getByTestId('pillars').innerText()).match(
    /^[甲乙丙丁戊己庚辛壬癸子丑寅卯辰巳午未申酉戌亥]$/gm,
  );
