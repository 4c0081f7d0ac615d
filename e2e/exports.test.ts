/*
 * Checks what leaves the app by the export screen: a calendar file, which is brought back in
 * through the events screen, and a printed month view. The printed document is taken from the
 * iframe's srcdoc and laid out in a page of its own, where its headings, its cells and the
 * resulting PDF can be measured.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { tap } from '../scripts/browser/app';
import { journey } from './journey';

/** The document that the app has handed to the printer, in a window of its own. */
async function printedBy(page: Page): Promise<Page> {
  // Waits for attached rather than visible, since the frame need not be shown to hold the
  // document.
  await page.locator('iframe').waitFor({ state: 'attached' });
  const paper = await page.context().newPage();
  await paper.setContent((await page.locator('iframe').getAttribute('srcdoc')) ?? '');
  return paper;
}

journey('the almanac goes into another calendar, and only once', async ({ open }) => {
  const page = await open({ screen: 'export' });
  await page.getByTestId('export-kind-terms').click();
  await page.getByTestId('export-kind-festivals').click();
  await page.getByTestId('export-years-2').click();
  // Two years from 2025-10-06 end on the day before the anniversary. The captured number is what
  // the import must report and store.
  const preview = /^2025-10-06 至 2027-10-05，共 (\d+) 条$/;
  const count = preview.exec(await page.getByText(preview).innerText())?.[1];
  const download = page.waitForEvent('download');
  await page.getByTestId('export-ics').click();
  const file = await (await download).path();

  await page.goto(new URL('/events', page.url()).href);
  await tap(page, 'events-more');
  const stored = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('lanshu.events.v1') ?? '[]').length);
  for (const _ of ['once', 'again']) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('events-import').click();
    await (await chooser).setFiles(file);
    await page.getByText(`导入了 ${count} 条日程`).waitFor();
    await page.getByText('知道了').click();
    // The second round reports the same count again, but the store must not grow.
    expect(await stored()).toBe(Number(count));
  }
});

journey('a full month is printed whole, on one page', async ({ open }) => {
  const titles = ['晨读', '组会', '体检', '交房租', '看牙'];
  const events = titles.map((title) => ({ id: title, title, date: '2026-08-01', repeat: 'daily' }));
  const page = await open({
    screen: 'export',
    now: '2026-08-15T09:30',
    stored: { 'lanshu.events.v1': events },
  });
  await page.getByTestId('export-mine').click();
  await page.getByTestId('export-months-3').click();
  await page.getByTestId('export-print').press('Enter');
  const paper = await printedBy(page);
  // Its button has been busy, and keeps the focus.
  await page.locator('[data-testid=export-print]:focus').waitFor();
  expect(await paper.getByRole('heading', { level: 1 }).allInnerTexts()).toEqual([
    '2026年8月',
    '2026年9月',
    '2026年10月',
  ]);
  // Each day has all five events, so the summary must appear once per day: 92 times in three
  // months.
  expect(await paper.getByText('等 5 项').count()).toBe(31 + 30 + 31);
  // The one pixel of tolerance keeps rounding of heights from counting as cut text.
  const cut = await paper
    .locator('section, td div')
    .evaluateAll((boxes) => boxes.filter((box) => box.scrollHeight > box.clientHeight + 1).length);
  expect(cut).toBe(0);
  const pdf = (await paper.pdf({ preferCSSPageSize: true })).toString('latin1');
  // The word boundary leaves out /Type /Pages, the node of the page tree, so one match stands for
  // one sheet.
  expect(pdf.match(/\/Type \/Page\b/g)).toHaveLength(3);
});
