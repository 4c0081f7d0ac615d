import { expect } from 'vitest';
import { journey } from './journey';

journey('the wheels turn by key, mouse wheel and tap, and keep to real days', async ({ open }) => {
  const page = await open({ screen: 'solartime', now: '2024-01-31T09:30' });
  const wheels = page.getByRole('spinbutton');
  const shows = (text: string) => page.locator(`[aria-valuetext="${text}"]`).waitFor();
  await page.getByTestId('solar-date').click();

  await wheels.nth(1).press('ArrowDown');
  await shows('29日');
  await wheels.nth(0).hover();
  await page.mouse.wheel(0, 44);
  await shows('2025年');
  await shows('28日');
  await wheels.nth(2).getByText('26日').click();
  await shows('26日');

  // Each of several fast taps on the row below the middle turns it one on.
  const { x = 0, y = 0, width = 0, height = 0 } = (await wheels.nth(0).boundingBox()) ?? {};
  await page.mouse.move(x + width / 2, y + height / 2 + 44);
  for (const [clickCount, year] of [
    [1, '2026年'],
    [2, '2027年'],
  ] as const) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    await shows(year);
    // The row has reached the middle by then.
    await page.waitForTimeout(300);
  }

  // What the wheels show counts, though this one has yet to come to rest.
  await wheels.nth(1).hover();
  await page.mouse.wheel(0, 44);
  await shows('3月');
  await page.getByTestId('picker-done').click();
  await page.getByTestId('solar-date').getByText('2027-03-26').waitFor();
});

journey('a sheet takes the focus, closes by Escape and gives the focus back', async ({ open }) => {
  const page = await open({ screen: 'solartime', settings: { script: 'hant' } });
  const focused = (id: string) => page.locator(`[data-testid=${id}]:focus`).waitFor();
  await page.getByTestId('solar-place').press('Enter');
  await focused('city-search');
  await page.keyboard.type('瀋陽');
  expect(await page.getByTestId('city-沈阳').innerText()).toContain('瀋陽');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await focused('solar-place');
  // Users who go on to something else while the window fades out stay there.
  await page.keyboard.press('Enter');
  await page.getByTestId('city-search').fill('上海');
  await page.getByTestId('city-上海').click();
  await page.getByTestId('solar-manual').focus();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await focused('solar-manual');
});

journey('a day keeps its almanac where the glossary cannot be loaded', async ({ open }) => {
  const page = await open();
  await page.route('**/components-*.js', (route) => route.fulfill({ body: '' }));
  const asked = page.waitForResponse('**/components-*.js');
  await page.getByRole('tab').nth(1).click();
  await asked;
  await page.getByTestId('almanac').waitFor();
  // A page that fails goes only after a moment.
  await page.waitForTimeout(500);
  expect(await page.getByTestId('almanac').count()).toBe(1);
});

journey(
  'a low window shows the field that is written in, and the button that saves',
  async ({ open }) => {
    const page = await open({
      screen: 'events',
      settings: { fontScale: 1.3 },
      window: { width: 844, height: 390 },
    });
    await page.getByTestId('events-add').click();
    await page.getByTestId('event-location').focus();
    // The keyboard of a phone on its side leaves no more.
    await page.setViewportSize({ width: 844, height: 171 });
    const isInSight = (part: Element) => {
      const { left, top, bottom } = part.getBoundingClientRect();
      const places = [top + 4, bottom - 4];
      return places.every((y) => part.contains(document.elementFromPoint(left + 40, y)));
    };
    for (const id of ['event-location', 'event-save']) {
      await expect.poll(() => page.getByTestId(id).evaluate(isInSight)).toBe(true);
    }
  },
);
