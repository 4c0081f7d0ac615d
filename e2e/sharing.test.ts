import { readFile } from 'node:fs/promises';
import { expect } from 'vitest';
import { journey } from './journey';

journey('a day is sent as text and as a sharp picture', async ({ open }) => {
  const page = await open({ screen: 'calendar' });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.getByTestId('day-2025-10-05').click();
  await page.getByText('2025-10-05 星期日').waitFor();
  await page.getByTestId('day-share').click();
  await page.getByRole('alertdialog').getByText('已复制').waitFor();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('八月十四');
  await page.keyboard.press('Escape');

  await page.getByTestId('day-card-link').click();
  await page.getByLabel('后一天').click();
  const card = page.getByTestId('day-card');
  await card.getByText('水始涸').waitFor();
  const width = (await card.boundingBox())?.width ?? 0;
  const download = page.waitForEvent('download');
  await page.getByTestId('share-image').click();
  const picture = await download;
  expect(picture.suggestedFilename()).toBe('lanshu-2025-10-06.png');
  // The header of a PNG holds its width.
  const png = await readFile(await picture.path());
  expect(png.readUInt32BE(16)).toBeGreaterThanOrEqual(2 * width);
});

journey('where no picture can be made, the text goes out instead', async ({ open }) => {
  const page = await open({ screen: 'daycard' });
  await page.context().grantPermissions(['clipboard-write']);
  await page.evaluate(() => {
    HTMLCanvasElement.prototype.toBlob = () => {
      throw new Error('the canvas is tainted');
    };
  });
  await page.getByTestId('share-image').click();
  await page.getByText('已改为分享文字').waitFor();
  await page.getByRole('alertdialog').getByText('已复制').waitFor();
});
