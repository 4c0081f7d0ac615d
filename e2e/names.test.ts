/*
 * Types names into the name page and checks the sums that appear while typing, for single and
 * compound surnames.
 */
import { journey } from './journey';

journey('a name is weighed as it is typed, in its own characters', async ({ open }) => {
  const page = await open({ screen: 'name', settings: { script: 'hant' } });
  const input = page.getByTestId('name-input');
  const summary = page.getByTestId('name-summary');
  await input.fill('范仲淹');
  // With 淹 as 12, the sums are 11 + 6 = 17, 6 + 12 = 18 and 11 + 6 + 12 = 29.
  await summary.getByText('范仲淹：人格 17（半吉）、地格 18（半吉）、總格 29（吉）').waitFor();
  await page.getByTestId('name-reading-ren').getByText('范11 + 仲6 = 17').waitFor();
  await input.fill('李白');
  // In a name of two characters the pair is already the whole, so both sums agree.
  await page.getByTestId('name-reading-zong').getByText('與人格同數。').waitFor();

  await input.fill('欧阳明月');
  await page.getByTestId('name-reading-tian').getByText('歐15 + 陽17 = 32').waitFor();
  await page.getByTestId('name-surname-single').click();
  // A single surname is paired with 1 instead of a second character.
  await page.getByTestId('name-reading-tian').getByText('歐15 + 1 = 16').waitFor();

  await page.getByTestId('name-surname-compound').click();
  await input.fill('欧阳');
  await page.getByRole('alert').getByText('複姓後面至少要有一個名字。').waitFor();
  await page.getByRole('button', { name: '測一測', disabled: true }).waitFor();
});
