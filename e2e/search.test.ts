import { expect } from 'vitest';
import { journey } from './journey';

journey('what one types is found, opened, and searched again', async ({ open }) => {
  const page = await open({ screen: 'home' });
  await page.getByTestId('search-entry').click();
  await page.getByTestId('search-sample-第33签').click();
  await page.getByTestId('search-result-lot-33').click();
  await page.getByTestId('lot').getByText('第 33 签').waitFor();
  await page.goBack();
  await page.getByTestId('search-input').fill('黃道吉日');
  await page.getByTestId('search-result-tool-zeji').waitFor();
  await page.getByTestId('search-input').fill('旬空');
  await page.getByTestId('search-result-term-旬空').click();
  await page.getByTestId('glossary-modal-close').click();
  expect(await page.getByTestId('search-input').inputValue()).toBe('旬空');
  await page.getByTestId('search-clear').click();
  await page.getByTestId('search-sample-冬至').waitFor();
});
