import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { setClock, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

/**
 * A screen shows what is stored, also when it lay below another while that changed. These journeys go
 * the way that people go: from the home page, by taps, and back.
 */

const LISTS: Record<string, [way: string[], enter: (page: Page, name: string) => Promise<void>]> = {
  birthday: [
    ['tab-tools', 'tool-anniversary'],
    async (page, name) => {
      await tap(page, 'anniversary-add');
      await page.getByTestId('anniversary-name').fill(name);
      await tap(page, 'anniversary-save');
      await page.getByRole('button', { name: '是', exact: true }).click();
    },
  ],
  event: [
    ['tab-events'],
    async (page, name) => {
      await tap(page, 'events-add');
      await page.getByTestId('event-title').fill(name);
      await tap(page, 'event-save');
    },
  ],
  memo: [
    ['tab-calendar'],
    async (page, name) => {
      await tap(page, 'add-memo');
      await page.getByTestId('memo-new').fill(name);
      await tap(page, 'memo-save', 'back');
    },
  ],
};

journey.for(Object.entries(LISTS))(
  'a new %s stands in its list, on the first visit and later',
  async ([, [way, enter]], { open }) => {
    const page = await open();
    await tap(page, ...way);
    await enter(page, '外婆');
    await page.getByText('外婆').first().waitFor();
    await setClock(page, '2025-10-06T09:31');
    await enter(page, '舅舅');
    await page.getByText('舅舅').first().waitFor();
  },
);

journey('a form begins with what is stored, so that saving it undoes nothing', async ({ open }) => {
  const page = await open({ stored: SAMPLE_DATA });
  const stored = () =>
    page.evaluate(() => {
      const events = JSON.parse(localStorage.getItem('lanshu.events.v1') ?? '[]');
      const { location, exDates = [] } = events.find(({ id }: { id: string }) => id === 'e6');
      return [location, exDates.length];
    });
  const readings = page.getByText('晨读');
  await tap(page, 'tab-events');
  await readings.first().waitFor();
  await setClock(page, '2025-10-06T09:31');
  await readings.first().click();
  await tap(page, 'event-skip');
  await page.getByRole('button', { name: '删除', exact: true }).click();
  await expect.poll(stored).toEqual([undefined, 1]);
  await readings.first().click();
  await page.getByTestId('event-location').fill('阳台');
  await tap(page, 'event-save', 'choice-all');
  await expect.poll(stored).toEqual(['阳台', 1]);

  // The browser's forward button doesn't open the saved form again.
  await page.goForward();
  await page.getByTestId('events-add').waitFor();
  await expect.poll(() => page.getByTestId('event-save').count()).toBe(0);
});

journey('two windows with one event keep what was changed in each', async ({ open }) => {
  const page = await open({ screen: 'events', stored: SAMPLE_DATA });
  const other = await page.context().newPage();
  await other.goto(page.url());
  for (const window of [page, other]) await tap(window, 'occurrence-e2-2025-10-06');
  await page.getByTestId('event-title').fill('陪外婆复查');
  await other.getByTestId('event-location').fill('市一院');
  for (const window of [page, other]) {
    await tap(window, 'event-save');
    await window.getByTestId('events-add').waitFor();
  }
  for (const window of [page, other]) {
    const event = window.getByTestId('occurrence-e2-2025-10-06');
    await expect.poll(() => event.innerText()).toMatch(/陪外婆复查\n健康\s· 市一院/);
  }
});

journey('what lay below another screen follows the script and the language', async ({ open }) => {
  const page = await open();
  const rows = page.getByTestId('me-settings');
  await tap(page, 'tab-me', 'me-settings', 'settings-language-zh-hant', 'back');
  await expect.poll(() => rows.innerText()).toContain('設置');
  await tap(page, 'me-settings', 'settings-language-zh-hans', 'back');
  await expect.poll(() => rows.innerText()).toContain('设置');
  await tap(page, 'me-settings', 'settings-language-en', 'back');
  await expect.poll(() => rows.innerText()).toContain('Settings');
});

journey(
  'two windows that save at the same moment keep everything, and show it',
  async ({ open }) => {
    const page = await open({ screen: 'notes' });
    const other = await page.context().newPage();
    await other.goto(page.url());
    await Promise.all(
      [page, other].map(async (window, which) => {
        for (let number = 1; number <= 30; number += 1) {
          await window.getByTestId('todo-new').fill(`${which}-${number}`);
          await window.getByTestId('todo-new').press('Enter');
        }
      }),
    );
    for (const window of [page, other]) {
      await expect.poll(() => window.getByTestId('todo-summary').innerText()).toContain('60');
    }
  },
);
