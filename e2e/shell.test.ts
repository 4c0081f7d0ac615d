import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { PHONE, tap, WIDE } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { isStored, journey } from './journey';

const TABS = ['home', 'calendar', 'events', 'tools', 'me'];

journey('the app starts and each tab opens', async ({ open }) => {
  const page = await open();
  for (const tab of TABS) {
    await page.getByTestId(`tab-${tab}`).click();
    await page.locator(`[data-testid=tab-${tab}][aria-selected=true]`).waitFor();
  }
  expect(await page.getByRole('tab').count()).toBe(TABS.length);
});

journey('the first picture takes less than a megabyte of code', async ({ open }) => {
  const page = await open();
  const sizes = await page
    .locator('script[defer]')
    .evaluateAll((scripts: HTMLScriptElement[]) =>
      Promise.all(scripts.map(async ({ src }) => (await (await fetch(src)).blob()).size)),
    );
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(1_000_000);
});

journey('an address opens its screen, and a reload keeps the language', async ({ open }) => {
  const page = await open({ screen: 'Settings?from=a-friend' });
  await page.getByRole('heading', { name: '设置' }).waitFor();
  for (const city of ['Beijing', '北京', 'Beijing']) {
    await page.getByTestId('language').click();
    await page.getByText(`${city} ›`).waitFor();
  }
  await isStored(page, '"lang":"en"');
  await page.reload();
  await page.getByRole('heading', { name: 'Settings' }).waitFor();
  await page.getByTestId('back').click();
  await page.locator('[data-testid=tab-home][aria-selected=true]').waitFor();
});

journey('the way back leads to the place in a long list that was left', async ({ open }) => {
  const page = await open({ screen: 'events', stored: SAMPLE_DATA });
  const late = page.getByTestId('occurrence-e6-2025-10-30');
  // Rows far below aren't drawn yet.
  await page.getByTestId('events-add').hover();
  await page.mouse.wheel(0, 2000);
  await late.click();
  await page.getByTestId('back').click();
  await late.waitFor();
  expect((await late.boundingBox())?.y).toBeLessThan(PHONE.height);
});

journey('records that cannot be read start the app and are not lost', async ({ open }) => {
  const broken = {
    'lanshu.settings.v1': 7,
    'lanshu.events.v1': 'no list',
    'lanshu.anniversaries.v1': { name: 'no list either' },
  };
  const page = await open({ screen: 'events', stored: broken });
  await page.getByRole('alertdialog', { name: '有些设置读不出来' }).getByRole('button').click();
  await page.getByTestId('record-trouble').getByText('没有删掉').waitFor();
  await page.getByTestId('language').click();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('lanshu.settings.v1.damaged')))
    .toBe('7');
});

journey('a notice takes the focus and closes by key', async ({ open }) => {
  const page = await open({ screen: 'events' });
  await tap(page, 'events-more', 'events-export');
  const notice = page.getByRole('alertdialog', { name: '日程' });
  await notice.getByText('还没有日程或纪念日可以导出').waitFor();
  await notice.locator(':focus').waitFor();
  await page.keyboard.press('Escape');
  await notice.waitFor({ state: 'detached' });
});

journey('a setting goes on and off again, and stays so', async ({ open }) => {
  const page = await open({ screen: 'settings' });
  const numbers = page.getByRole('radiogroup', { name: '显示周数' });
  for (const [choice, shown] of [
    ['显示', true],
    ['不显示', false],
  ] as const) {
    await numbers.getByRole('radio', { name: choice, exact: true }).click();
    await isStored(page, `"showWeekNumbers":${shown}`);
    await page.reload();
    await numbers.getByRole('radio', { name: choice, exact: true, checked: true }).waitFor();
  }
});

journey('each choice in the settings is stored, and the calendar follows', async ({ open }) => {
  const page = await open({ screen: 'settings' });
  await tap(page, 'settings-scheme-dark', 'accent-qingci', 'settings-font-1.15');
  await tap(page, 'settings-week-start-1', 'settings-backup-remind-false', 'settings-brief-true');
  await page.getByRole('radio', { name: '周一', checked: true }).waitFor();
  await tap(page, 'alerts-on-true', 'alerts-workdays-false', 'alerts-ten', 'alerts-morning');
  const stored = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('lanshu.settings.v1') ?? '{}'));
  await expect.poll(stored).toMatchObject({
    ...{ scheme: 'dark', accent: 'qingci', fontScale: 1.15, weekStart: 1 },
    ...{ backupRemind: false, dailyBrief: true },
    festivalAlerts: { on: true, festivals: true, workdays: false, zhai: 'ten', timing: 'morning' },
  });
  const faith = page.getByRole('radiogroup', { name: '万年历显示佛道节日' });
  await faith.getByRole('radio', { name: '显示', exact: true }).click();
  await tap(page, 'tab-calendar');
  await page.getByTestId('day-detail').getByText('斋日', { exact: true }).waitFor();
  const left = async (day: string) => (await page.getByTestId(day).boundingBox())?.x ?? 0;
  expect(await left('day-2025-10-06')).toBeLessThan(await left('day-2025-10-12'));
});

journey('high contrast shows which day is chosen', async ({ open }) => {
  const page = await open({ screen: 'calendar' });
  await page.emulateMedia({ forcedColors: 'active' });
  const day = page.getByTestId('day-2025-10-14');
  const before = await day.screenshot();
  await day.click();
  await page.locator('[data-testid=day-2025-10-14][aria-pressed=true]').waitFor();
  expect(before.equals(await day.screenshot())).toBe(false);
});

journey('keys alone scroll, choose a setting and lead back to its tile', async ({ open }) => {
  const page = await open();
  await page.getByTestId('tab-me').press('Enter');
  await page.getByTestId('me-settings').press('Enter');
  await page.waitForFunction(() => document.title === '设置 · 岚书');
  await page.locator('main :focus').waitFor();
  await page.keyboard.press('PageDown');
  await page.waitForFunction(() => (document.activeElement?.scrollTop ?? 0) > 0);
  await page.getByRole('radio', { name: '浅色' }).press('ArrowRight');
  await page.keyboard.press('Space');
  await page.getByRole('radio', { name: '深色', checked: true }).waitFor();
  await page.getByTestId('back').press('Enter');
  await page.locator('[data-testid=me-settings]:focus').waitFor();
});

journey('keys scroll the list beside a pane, and what a search has found', async ({ open }) => {
  const scrolls = async (page: Page) => {
    await page.keyboard.press('PageDown');
    await page.waitForFunction(() => (document.activeElement?.scrollTop ?? 0) > 0);
  };
  const events = await open({ screen: 'events', stored: SAMPLE_DATA, window: WIDE });
  await events.locator('main :focus').waitFor();
  await scrolls(events);
  const search = await open({ screen: 'search', window: { ...PHONE, height: 400 } });
  await search.getByTestId('search-input').fill('水');
  await search.getByText('雨水').waitFor();
  await search.keyboard.press('Enter');
  await search.locator('input:not(:focus)').waitFor();
  await scrolls(search);
});

journey('the tab key stops at a page of text before it leaves it', async ({ open }) => {
  const page = await open({ screen: 'privacy' });
  await page.locator('main :focus').waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('PageDown');
  await page.waitForFunction(() =>
    [...document.querySelectorAll('main *')].some((part) => part.scrollTop > 0),
  );
});
