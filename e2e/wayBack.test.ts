import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

const pathOf = (page: Page) => new URL(page.url()).pathname;

/** Where the app stays on its page, the history returns there, too: only then can it go back again. */
async function goBackAndStay(page: Page): Promise<void> {
  const path = pathOf(page);
  await page.goBack();
  await expect.poll(() => pathOf(page)).toBe(path);
}

journey("the browser's buttons go the way of the app's own arrow", async ({ open }) => {
  const page = await open({ stored: SAMPLE_DATA });
  const path = () => pathOf(page);
  await page.getByTestId('tab-calendar').click();
  await page.getByTestId('festival-中秋节').click();
  await page.getByTestId('festival-next').waitFor();
  expect(path()).toBe('/festival');

  // A reload stays there, although no address could lead there.
  await page.reload();
  await page.getByTestId('festival-next').waitFor();
  await page.goBack();
  await page.getByTestId('calendar-title').waitFor();
  await page.goForward();
  await page.getByTestId('festival-next').waitFor();
  await page.getByTestId('back').click();
  await expect.poll(path).toBe('/calendar');
  await page.goBack();
  await page.getByTestId('today-card').waitFor();
  expect(path()).toBe('/');
});

journey('the way back closes a sheet first, and asks before a form is lost', async ({ open }) => {
  const page = await open({ screen: 'events' });
  await page.getByTestId('events-add').click();
  await page.getByTestId('event-title').fill('交房租');
  await page.getByTestId('event-repeat').click();
  await page.getByText('每天').waitFor();
  await goBackAndStay(page);
  await page.getByText('每天').waitFor({ state: 'detached' });

  await goBackAndStay(page);
  await page.getByText('继续填写').click();
  expect(await page.getByTestId('event-title').inputValue()).toBe('交房租');
  await page.goBack();
  await page.getByText('放弃').click();
  await page.getByTestId('events-add').waitFor();
});
