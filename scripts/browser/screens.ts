import '@/shell/declarations';
import type { Page } from 'playwright-core';
import { allScreens } from '@/core/screen';
import { tap } from './app';

export const SCREEN_KEYS = allScreens().map(({ key }) => key);

/** The screens that show nothing at their own addresses, or have none: where to start with the sample data, and what to search for and to tap from there. */
const WAYS: Record<string, { from: string; typed?: string; taps: string[] }> = {
  eventForm: { from: 'events', taps: ['occurrence-e1-2025-10-06'] },
  annDetail: { from: 'anniversary', taps: ['anniversary-a1'] },
  annForm: { from: 'anniversary', taps: ['anniversary-a1', 'detail-edit'] },
  ziwei: { from: 'anniversary', taps: ['anniversary-a2', 'birth-ziwei'] },
  destiny: { from: 'anniversary', taps: ['anniversary-a1', 'birth-chart'] },
  hexagram: { from: 'search', typed: '乾卦', taps: ['search-result-hexagram-乾为天'] },
  festival: { from: 'calendar', taps: ['festival-中秋节'] },
};

/** The screen at whose address the app starts on the way to another. */
export const startFor = (screen: string): string => WAYS[screen]?.from ?? screen;

/** Goes the rest of the way; the app has the sample data. */
export async function goTo(page: Page, screen: string): Promise<void> {
  const { typed, taps = [] } = WAYS[screen] ?? {};
  if (typed) await page.getByTestId('search-input').fill(typed);
  await tap(page, ...taps);
}

/** Waits for what comes late: the screen's own bundle, its data, the fonts, and the lower parts. */
export async function settle(page: Page): Promise<void> {
  // The browser now and then never reports a quiet network to a page that changes its own address.
  await page.waitForLoadState('networkidle', { timeout: 3000 }).catch(() => undefined);
  await page.waitForFunction(() => !document.querySelector('[role=progressbar]'));
  await page.evaluate(async () => {
    await document.fonts.ready;
    const idle = () => new Promise((done) => requestIdleCallback(done, { timeout: 1000 }));
    // What is drawn a picture later begins at the first idle moment and is there by the second.
    await idle();
    await idle();
  });
}
