/*
 * Asks a question of the qimen page, finds its record in the history, and opens a record whose
 * date doesn't exist. A record sets the page to its own moment and matter, and 回到现在 lets go of it.
 */
import { expect } from 'vitest';
import { journey, turn } from './journey';

journey('a question leads to its palaces, and is found again in the history', async ({ open }) => {
  const page = await open({ screen: 'qimen' });
  await page.getByTestId('matter-career').click();
  await page.getByTestId('show-palace-4').click();
  await page.getByTestId('palace-detail').getByText('巽四宫').waitFor();
  // The plate scrolls into sight.
  await expect
    .poll(async () => (await page.getByTestId('palace-4').boundingBox())?.y)
    .toBeGreaterThan(60);
  // The record has to be saved before the page is left, or the history would have nothing to show.
  await page.getByTestId('qimen-share-saved').waitFor();

  await page.goto(new URL('/history', page.url()).href);
  await page.getByText('奇门 · 事业 · 阴遁四局 下元').click();
  await page.getByTestId('qimen-share-from-history').waitFor();
  // The matter comes from the record, not from the page's default.
  expect(await page.getByTestId('matter-career').getAttribute('aria-pressed')).toBe('true');
  // The record's moment holds until the user asks for the present one.
  await page.getByText('回到现在').click();
  await page.getByTestId('qimen-share-from-history').waitFor({ state: 'detached' });
});

journey('a record of a day that doesn’t exist says that it has no plate', async ({ open }) => {
  const record = {
    id: 'q',
    kind: 'qimen',
    createdAt: '2025-10-05T02:00:00.000Z',
    title: '奇门 · 综合',
    payload: { date: '2025-02-30', time: '10:00', method: 'zhirun', matter: 'general' },
  };
  // 2025-02-30 is put straight into storage, past the checks of a form.
  const page = await open({ screen: 'history', stored: { 'lanshu.history.v1': [record] } });
  await page.getByTestId('history-q').click();
  await page.getByText('这个时刻排不出盘').waitFor();
  await page.getByText('回到现在').click();
  await page.getByText('阴遁四局').waitFor();
  await turn(page, 'qimen-date', '日');
  // A 时辰 lasts two hours, so two turns of the hour are sure to reach the next one.
  await turn(page, 'qimen-time', '时', '时');
  for (const pillar of ['己酉日', '庚午时']) await page.getByText(pillar).waitFor();
});
