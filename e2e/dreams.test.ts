import { expect } from 'vitest';
import { tap } from '../scripts/browser/app';
import { journey } from './journey';

journey(
  'a dream is looked up in the old book, whose own characters are never converted',
  async ({ open }) => {
    const page = await open({ screen: 'classics', settings: { script: 'hant' } });
    const lines = page.getByTestId('dream-lines');
    await page.getByTestId('dream-chapter-3').click();
    await lines.getByText('齒落更生子孫興').waitFor();
    await page.getByTestId('dream-search').fill('掉牙');
    await page.getByTestId('dream-note').getByText('民俗常見說法 · 掉牙').waitFor();
    await expect.poll(() => lines.getByText('分享').count()).toBe(3);

    // Its chapter lies open again once the search is gone; from there the way leads back to all.
    await page.getByTestId('dream-search').fill('');
    await lines.getByText('梳頭洗面百憂去').waitFor();
    await tap(page, 'dream-chapters', 'dream-chapter-27');
    // The last one opens at its beginning, too.
    await expect
      .poll(async () => (await page.getByTestId('dream-chapters').boundingBox())?.y)
      .toBeGreaterThan(72);
  },
);
