/*
 * Pins countdowns, goes over the limit of three and returns to the automatic choice. The keys join
 * a kind and an id or name, as in "ann:a3", and are stored in the order of pinning.
 */
import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { isStored, journey } from './journey';

journey('the countdowns are those that the user pins, up to three', async ({ open }) => {
  const page = await open({ screen: 'me', stored: SAMPLE_DATA });
  const preview = page.getByTestId('countdown-preview');
  const pin = (key: string) => page.getByTestId(`countdown-${key}`).click();
  await page.getByTestId('me-countdown').click();
  expect(await preview.innerText()).toContain('元旦');

  await pin('ann:a3');
  await page.getByText('已选 1 / 3 件').waitFor();
  // The dot has to match line breaks too, as the preview spreads over several lines.
  expect(await preview.innerText()).toMatch(/^结婚纪念日\s.*\s14 天$/s);

  await pin('fest:重阳节');
  await pin('event:e4');
  await pin('ann:a1');
  await page.getByRole('alert').getByText('最多 3 件，先去掉一件再选').waitFor();
  // Tapping a pinned one again takes it off, which also clears the message about the limit.
  await pin('event:e4');
  await page.getByRole('alert').waitFor({ state: 'detached' });

  await isStored(page, '["ann:a3","fest:重阳节"]');
  await page.reload();
  await page.getByText('已选 2 / 3 件').waitFor();
  // Two are still pinned after the reload, so the first tap fills the third place and the second
  // brings the message back. The reset then has to clear both.
  for (const key of ['event:e4', 'ann:a1']) await pin(key);
  await page.getByTestId('countdown-reset').click();
  await page.getByText('自动挑选中').waitFor();
  await page.getByRole('alert').waitFor({ state: 'detached' });
});
