/*
 * Drives the divination screen in a browser: six casts give a reading, which is then reopened from
 * the history. The first journey carries a question, a matter and the table of the cast across a
 * full page load, so what it finds afterwards has to come from storage. The second lets writes to
 * the history key fail and looks for the notice that nothing was recorded.
 */
import { expect } from 'vitest';
import { journey } from './journey';

journey('six tosses answer a question, and are found again in the history', async ({ open }) => {
  const page = await open({ screen: 'divination' });
  await page.getByTestId('cast-question').fill('这份新工作要不要接？');
  const hint = page.getByText('解读不看写了什么');
  await hint.waitFor();
  await page.getByRole('button', { name: '工作事业' }).click();
  await hint.waitFor({ state: 'detached' });
  for (let line = 1; line <= 6; line += 1) {
    // The prompt for this line must be up before the tap, so that each tap casts the line it is
    // meant for.
    await page.getByText(`摇第 ${line} 爻`).waitFor();
    await page.getByTestId('liuyao-cast').click();
  }
  await page.getByText('白话解读 · 工作事业').waitFor();
  // Kept for comparison with the reopened reading, so the test needs no fixed outcome of the
  // casts.
  const table = await page.getByTestId('liuyao-table').innerText();
  // The goto below loads the page anew, so the reading has to be saved by then.
  await page.getByTestId('cast-share-saved').waitFor();
  // Also the terms within the text open by key.
  await page.getByTestId('term-用神').first().press('Enter');
  await page.getByTestId('glossary-modal-close').press('Enter');
  await page.getByTestId('glossary-modal').waitFor({ state: 'detached' });

  await page.goto(new URL('/history', page.url()).href);
  await page.getByText('这份新工作要不要接？').click();
  await page.getByRole('heading', { name: '「这份新工作要不要接？」' }).waitFor();
  await page.getByText('白话解读 · 工作事业').waitFor();
  expect(await page.getByTestId('liuyao-table').innerText()).toBe(table);

  // A look at another method leaves it from the history.
  await page.getByTestId('cast-mode-meihua').click();
  await page.getByTestId('cast-mode-liuyao').click();
  await page.getByTestId('asked-on').waitFor();

  // Read for another matter, it is the same cast: the history neither has this reading nor takes it.
  await page.getByTestId('cast-share-from-history').waitFor();
  await page.getByTestId('asked-matter').click();
  await page.getByTestId('option-wealth').click();
  await page.getByText('白话解读 · 求财').waitFor();
  await page.getByTestId('cast-share-from-history').waitFor({ state: 'detached' });
  await page.getByTestId('back').click();
  // Still one: the reading for 求财 was not added as a second record.
  expect(await page.getByTestId('history-liuyao').textContent()).toBe('六爻 1');
});

journey('a reading that the store does not take says so', async ({ open }) => {
  const page = await open({ screen: 'divination' });
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, text) {
      // Other keys still go through to the real setItem, so the history alone fails.
      if (key === 'lanshu.history.v1') throw new DOMException('full', 'QuotaExceededError');
      setItem.call(this, key, text);
    };
  });
  for (let line = 1; line <= 6; line += 1) {
    await page.getByText(`摇第 ${line} 爻`).waitFor();
    await page.getByTestId('liuyao-cast').click();
  }
  await page.getByText('没有记入记录').waitFor();
});
