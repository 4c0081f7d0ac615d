import { expect } from 'vitest';
import { journey } from './journey';

journey('ten cards are laid out, and a tap on one leads to what it says', async ({ open }) => {
  const page = await open({ screen: 'tarot' });
  await page.getByTestId('tarot-spread-celtic').click();
  // A card that lies face down is turned over with the others.
  await page.getByTestId('tarot-place-himself').click();
  const outcome = page.getByTestId('tarot-result').getByText('10 · 将来');
  await page.getByTestId('tarot-place-outcome').click();
  await expect.poll(async () => (await outcome.boundingBox())?.y).toBeLessThan(700);
  const told = await page.getByTestId('tarot-result').innerText();

  await page.getByTestId('back').click();
  await page.getByTestId('tab-tools').click();
  await page.getByTestId('tool-tarot').click();
  expect(await page.getByTestId('tarot-result').innerText()).toBe(told);

  await page.getByTestId('tarot-spread-celtic').click();
  await outcome.waitFor({ state: 'detached' });
});

journey('every card can be looked up, one original at a time', async ({ open }) => {
  const page = await open({ screen: 'tarot' });
  await page.getByTestId('tarot-tab-browse').click();
  await page.getByTestId('tarot-suit-cups').click();
  const two = page.getByTestId('tarot-card-cups-02');
  await two.getByText('原书未写此牌的逆位牌意').waitFor();
  await two.getByText('看英文原文').click();
  await two.getByText(/^Upright: Love, passion.*sanctified\.$/).waitFor();
  await page.getByTestId('tarot-en-b-cups-03').click();
  await two.getByText('看英文原文').waitFor();
});
