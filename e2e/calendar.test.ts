import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

const WAYS_TO_READ = [
  { settings: { script: 'hans' }, month: '2026 年 2 月', festival: '春节 的来历与习俗 ›' },
  { settings: { script: 'hant' }, month: '2026 年 2 月', festival: '春節 的來歷與習俗 ›' },
  { settings: { lang: 'en' }, month: '2026-02', festival: 'About 春节 ›' },
] as const;

journey.for(WAYS_TO_READ)(
  'the next new year is found and read: $festival',
  async (read, { open }) => {
    const page = await open({ screen: 'calendar', settings: read.settings });
    await page.getByTestId('view-year').click();
    await page.getByTestId('step-on').click();
    await page.getByTestId('month-2').click();
    await page.getByText(read.month, { exact: true }).waitFor();
    await page.getByTestId('day-2026-02-17').click();
    await page.getByText(read.festival).click();
    await page.getByTestId('back').click();
    // Whoever comes back finds the day that they left.
    await page.locator('[data-testid=day-2026-02-17][aria-selected=true]').waitFor();
  },
);

journey('the wheels lead to a month far away', async ({ open }) => {
  const page = await open({ screen: 'calendar' });
  await page.getByTestId('calendar-title').click();
  const year = page.getByRole('spinbutton', { name: '年' });
  for (let turn = 0; turn < 3; turn += 1) await year.press('PageUp');
  await page.getByRole('spinbutton', { name: '月' }).press('ArrowDown');
  await page.getByTestId('picker-done').click();
  await page.getByText('2010 年 11 月', { exact: true }).waitFor();
  await page.locator('[data-testid=day-2010-11-01][aria-selected=true]').waitFor();
});

journey('an empty hour of the week becomes an event', async ({ open }) => {
  const page = await open({
    screen: 'calendar',
    settings: { calendarView: 'week' },
    stored: SAMPLE_DATA,
  });
  // The week opens at eight o'clock, and an hour is 40 high.
  await page.getByTestId('hours-2025-10-09').click({ position: { x: 20, y: 13.5 * 40 } });
  await page.getByTestId('event-title').fill('看牙');
  await page.getByTestId('event-save').click();
  const block = page.getByTestId('week-timeline').getByText('看牙');
  await block.click();
  expect(await page.getByTestId('event-start').innerText()).toContain('13:00');
});
