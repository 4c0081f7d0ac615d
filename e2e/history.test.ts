/*
 * Covers when a reading enters the history, and how records are filtered, opened and deleted. A
 * reading is saved a while after a choice, so the tests either wait for the saved mark or let a
 * fixed time pass to show that nothing was saved. Counts are read from the filter buttons or
 * directly from localStorage.
 */
import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey, turn } from './journey';

journey('only the last of several choices is saved, and no old reading again', async ({ open }) => {
  const page = await open({ screen: 'history', stored: SAMPLE_DATA });
  await page.getByText('奇门 · 求财').click();
  await page.getByTestId('qimen-share-from-history').waitFor();
  // Longer than it takes until a new reading is saved.
  await page.waitForTimeout(1500);
  // One right after the other, but with time to render in between.
  await page.evaluate(async () => {
    // Both clicks run inside the page, 50 ms apart, so the second comes before the first choice
    // would be saved.
    for (const matter of ['exam', 'travel']) {
      document.querySelector<HTMLElement>(`[data-testid="matter-${matter}"]`)?.click();
      await new Promise((next) => setTimeout(next, 50));
    }
  });
  await page.getByTestId('qimen-share-saved').waitFor();
  await page.getByTestId('back').click();
  await page.getByText('奇门 · 出行').waitFor();
  // The stored reading for 求财 and the new one for 出行 make two; a record for exam would make three.
  expect(await page.getByTestId('history-qimen').textContent()).toBe('奇门 2');
});

journey('picking the hour replaces the reading that was saved for the day', async ({ open }) => {
  const page = await open({ screen: 'qimen' });
  const saved = page.getByTestId('qimen-share-saved');
  await turn(page, 'qimen-date', '日');
  await saved.waitFor();
  // In the first round the hour replaces the day's reading, so one record stays. In the second,
  // one hour follows another, and the new reading is added as a second record.
  for (const count of [1, 2]) {
    await turn(page, 'qimen-time', '时', '时');
    // The mark of the previous reading must go first, or the next wait would be met by it at once.
    await saved.waitFor({ state: 'detached' });
    await saved.waitFor();
    const kept = () => JSON.parse(localStorage.getItem('lanshu.history.v1') ?? '[]').length;
    expect(await page.evaluate(kept)).toBe(count);
  }
});

journey('what a screen shows by itself is kept only once it is shared', async ({ open }) => {
  const page = await open({ screen: 'qimen' });
  // Granted beforehand, so that writing to the clipboard is not refused when sharing.
  await page.context().grantPermissions(['clipboard-write']);
  const share = page.getByTestId('qimen-share');
  await share.waitFor();
  // Longer than it takes until a reading is saved.
  await page.waitForTimeout(1500);
  expect(await page.getByTestId('qimen-share-saved').count()).toBe(0);
  await share.click();
  await page.getByTestId('qimen-share-saved').waitFor();
});

journey('records are found by day and kind, and deleted for good', async ({ open }) => {
  const page = await open({ screen: 'me', stored: SAMPLE_DATA });
  await page.getByTestId('me-history').click();
  // It was kept after midnight here, on the evening before in UTC.
  await page.getByText('2025-10-01 · 1 条').waitFor();
  await page.getByTestId('history-qimen').click();
  // This record is of another kind; its going shows that the filter has taken effect.
  await page.getByTestId('history-r3').waitFor({ state: 'detached' });
  await page.getByTestId('history-r1-delete').click();
  await page.getByText('这一类还没有记录。').waitFor();
  await page.getByTestId('history-all').click();
  expect(await page.getByTestId('history-all').textContent()).toBe('全部 3');

  await page.getByTestId('history-clear').click();
  await page.getByRole('button', { name: '清空', exact: true }).click();
  await page.getByText('还没有记录。').waitFor();
  await page.reload();
  await page.getByText('还没有记录。').waitFor();
});

journey('a tap right after a quick scroll leaves a long list its rows', async ({ open }) => {
  // The records lie one minute apart, newest first, so r299 is the last row.
  const records = Array.from({ length: 300 }, (_, index) => ({
    ...{ id: `r${index}`, kind: 'lot', title: `第${index}次`, payload: { number: 1 } },
    createdAt: new Date(Date.UTC(2025, 9, 1) - index * 60_000).toISOString(),
  }));
  const page = await open({ screen: 'history', stored: { 'lanshu.history.v1': records } });
  const last = page.getByTestId('history-r299');
  await page.getByTestId('history-r0').hover();
  // The far rows are not drawn at first, so this scrolls on until the last one exists and is
  // visible.
  while (!(await last.isVisible())) await page.mouse.wheel(0, 9000);
  await last.evaluate(async (row: HTMLElement) => {
    // Scroll events of an element do not bubble, so the listener is set for the capture phase, and
    // before the scroll begins. The click then follows in the page itself, without a round trip to
    // the test.
    const scrolled = new Promise((resolve) => addEventListener('scroll', resolve, true));
    row.scrollIntoView({ block: 'end' });
    await scrolled;
    row.click();
  });
  await page.getByTestId('lot').waitFor();
  // The list gets the scroll event only now, while the lot covers it.
  await page.waitForTimeout(300);
  await page.getByTestId('back').click();
  await last.waitFor();
  // The list draws what it takes to be in sight a little later.
  await page.waitForTimeout(500);
  expect(await last.isVisible()).toBe(true);
});
