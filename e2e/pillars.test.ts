/*
 * Goes from picked pillars to the births that fit them, and from the user's own card to their
 * page. The first journey depends on the order of its picks, as the months on offer follow from
 * the stem of the year.
 */
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

journey('pillars lead back to the hours of a birth', async ({ open }) => {
  const page = await open({ screen: 'reverse' });
  for (const pick of ['year-甲', 'year-辰', 'month-丙寅', 'day-戊', 'day-戌', 'go']) {
    await page.getByTestId(`reverse-${pick}`).click();
  }
  // No hour was picked, so the result is a span of the day, and the chart opened from it says
  // 时辰不详.
  await page.getByTestId('found-2024-02-04').getByText('16:14–22:59').waitFor();
  await page.getByTestId('found-2024-02-04-open').click();
  await page.getByText('2024-02-04 时辰不详 · 男').waitFor();
  await page.getByTestId('back').click();
  // Another stem of the year has other months, so that one has to be picked again.
  await page.getByTestId('reverse-year-丙').click();
  await page.getByTestId('found-2024-02-04').waitFor({ state: 'detached' });
  // The month is no longer chosen, so the search is disabled.
  await page.getByRole('button', { name: '反推', disabled: true }).waitFor();
});

journey(
  'today’s page says what the day is to the user, and leads to their birthday',
  async ({ open }) => {
    const page = await open({ stored: SAMPLE_DATA, settings: { selfId: 'a2' } });
    const card = page.getByTestId('personal-card');
    await card.getByText('今日综合 82').waitFor();
    await card.click();
    await page.getByRole('heading', { name: '我', exact: true }).waitFor();
  },
);
