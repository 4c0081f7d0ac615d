import { expect } from 'vitest';
import { journey } from './journey';

const TABS = ['home', 'calendar', 'events', 'tools', 'me'];

journey('the app starts and its tabs turn', async ({ open }) => {
  const page = await open();
  for (const tab of TABS) {
    await page.getByTestId(`tab-${tab}`).click();
    await page.locator(`[data-testid=tab-${tab}][aria-selected=true]`).waitFor();
  }
  expect(await page.getByRole('tab').count()).toBe(TABS.length);
});
