/*
 * Draws a lot, reopens it from the history and then looks another one up by number. The draw is
 * left to the app, so its text is read from the page and compared later instead of being written
 * here.
 */
import { expect } from 'vitest';
import { journey } from './journey';

journey('a lot is drawn, and found again in the history', async ({ open }) => {
  const page = await open({ screen: 'classics' });
  await page.getByTestId('classics-tab-lot').click();
  await page.getByTestId('lot-draw').click();
  // The page is left by address below, so the lot has to be stored before that.
  await page.getByTestId('lot-share-saved').waitFor();
  const drawn = await page.getByTestId('lot').textContent();

  await page.goto(new URL('/history', page.url()).href);
  await page.getByTestId('history-lot').click();
  await page.getByText('灵签 · 第').click();
  await page.getByTestId('lot-share-from-history').waitFor();
  expect(await page.getByTestId('lot').textContent()).toBe(drawn);
  await page.getByText('2025-10-06 09:30 所问').waitFor();

  await page.getByTestId('lot-again').click();
  // The digit is a full-width one, as Chinese keyboards can type it, and must count as 8.
  await page.getByTestId('lot-number').fill('８');
  await page.getByTestId('lot-look-up').click();
  const lot = page.getByTestId('lot');
  await lot.getByText('年来耕稼苦无收').waitFor();
  await page.getByTestId('classics-original').click();
  await lot.getByText('年來耕稼苦無收').waitFor();
});
