/*
 * Moves the page's clock across the time of a reminder and checks which notifications come, and
 * what the app says when they can't. `watchNotifications` puts a recording class in the page and
 * returns a reader for its list. It has to be called after the last load and before the clock
 * moves on, as a reload drops the class and earlier notifications go unrecorded. Most journeys
 * start one second before the reminder is due, and the others deal with permissions and open
 * forms.
 */
import type { Page } from 'playwright-core';
import { expect, inject } from 'vitest';
import { setClock, startApp, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { isStored, journey } from './journey';

async function watchNotifications(page: Page): Promise<() => Promise<string[]>> {
  await page.evaluate(() => {
    const shown: string[] = [];
    // The list hangs on the global object because the reader runs in a later `evaluate`, which
    // can't see the variables of this one.
    Object.assign(globalThis, { shown });
    globalThis.Notification = class extends Notification {
      constructor(title: string, options?: NotificationOptions) {
        // The real notification is still made, so a refusal by the browser would not be hidden.
        super(title, options);
        shown.push(`${title}: ${options?.body}`);
        // A test can't click a notification of the system, so a `tap` event on the global object
        // stands in and is passed on as its click.
        globalThis.addEventListener('tap', () => this.dispatchEvent(new Event('click')));
      }
    };
  });
  return () => page.evaluate(() => (globalThis as unknown as { shown: string[] }).shown);
}

/** Nobody has decided about reminders yet. */
const NEWCOMER = { 'lanshu.reminders.v1': null };

const toggle = (page: Page) => page.getByTestId('reminders-toggle');

journey('a reminder shows at its time, in one of two open windows', async ({ open }) => {
  const page = await open({
    screen: 'anniversary',
    stored: { 'lanshu.events.v1': SAMPLE_DATA?.['lanshu.events.v1'] },
    settings: { backupRemind: false },
    now: '2025-10-06T13:29:59',
  });
  await toggle(page).click();
  await page.getByText('关闭提醒').waitFor();

  const other = await page.context().newPage();
  await other.goto(page.url());
  // The second window learns from the shared storage that reminders are on.
  await other.getByText('关闭提醒').waitFor();
  // Both windows are watched before either clock moves, so a double would show in the joined list.
  const shown = [await watchNotifications(page), await watchNotifications(other)];
  const all = async () => (await Promise.all(shown.map((read) => read()))).flat();
  const expected = ['接外婆去复查: 1 小时后开始 · 14:30–16:00 · 2025-10-06'];
  await setClock(other, '2025-10-06T13:30:01');
  await expect.poll(all).toEqual(expected);
  // The first window reaches the same time later and has to stay silent, as the other one has
  // already shown the reminder.
  await setClock(page, '2025-10-06T13:30:01');
  await toggle(page).click();
  await page.getByRole('alertdialog').getByRole('button', { name: '关闭提醒' }).click();
  await page.getByText('未开启').waitFor();
  expect(await all()).toEqual(expected);
});

journey('a reminder comes though its code was missing as the page opened', async ({ browser }) => {
  // Not by `open`, which takes a missing file for a fault.
  const { page, close } = await startApp(browser, inject('site'), {
    stored: SAMPLE_DATA,
    now: '2025-10-06T13:29:59',
  });
  await isStored(page, 'evt:e2:2025-10-06');
  // `times: 1` lets the second request through, so the app can get the code when it tries again.
  await page.route(/planner-\w+\.js$/, (route) => route.abort(), { times: 1 });
  // Listening starts before the reload, so that an early failure isn't missed.
  const missing = page.waitForEvent('requestfailed');
  await page.reload();
  await missing;
  const shown = await watchNotifications(page);
  await setClock(page, '2025-10-06T13:30:01');
  // The longer timeout leaves room for the app to fetch the code again.
  await expect.poll(shown, { timeout: 10_000 }).toEqual([expect.stringContaining('接外婆去复查')]);
  await close();
});

journey('a newcomer is offered reminders, and the first one comes', async ({ open }) => {
  const page = await open({
    stored: NEWCOMER,
    settings: { backupRemind: false },
    now: '2025-10-06T20:54:59',
  });
  await tap(page, 'tab-events');
  // At 20:54 the 9点 is taken as 21:00 on the same day, and five minutes before it is 20:55.
  await page.getByPlaceholder('一句话新建').fill('9点关火');
  await page.keyboard.press('Enter');
  await page.getByTestId('event-save').focus();
  await page.keyboard.press('Enter');
  const question = page.getByRole('alertdialog');
  await question.getByText('到时要提醒你吗？').waitFor();
  // Enter is still held down from saving the form; it must not answer the question.
  await page.keyboard.press('Enter');
  // This click would find no button if the held Enter had already answered the question.
  await question.getByRole('button', { name: '开启提醒' }).click();
  await isStored(page, '5 分钟后开始');

  const shown = await watchNotifications(page);
  await setClock(page, '2025-10-06T20:55:01');
  await expect.poll(shown).toEqual(['关火: 5 分钟后开始 · 21:00 · 2025-10-06']);
});

journey('a click on a reminder opens its day over a half-filled form', async ({ open }) => {
  const page = await open({
    screen: 'anniversary',
    stored: SAMPLE_DATA,
    window: { width: 375, height: 667 },
    now: '2025-10-06T13:29:59',
  });
  await isStored(page, 'evt:e2:2025-10-06');
  const shown = await watchNotifications(page);
  await page.getByTestId('anniversary-add').click();
  await page.getByTestId('anniversary-name').fill('外婆');
  // The date field is opened too, so the reminder arrives while a picker covers the form.
  await page.getByTestId('anniversary-date').click();
  await setClock(page, '2025-10-06T13:30:01');
  await expect.poll(shown).toHaveLength(1);
  await page.evaluate(() => globalThis.dispatchEvent(new Event('tap')));
  const event = page.getByRole('main', { name: '万年历' }).getByText('接外婆去复查');
  // The window is 667 high, so a top edge above 600 means that the event has been scrolled into
  // sight.
  await expect.poll(async () => (await event.boundingBox())?.y).toBeLessThan(600);
  await tap(page, 'tab-events');
  await page.getByRole('main', { name: '日程' }).waitFor();
  // One step back leads past the calendar to the form, which still has its name.
  await page.goBack();
  expect(await page.getByTestId('anniversary-name').inputValue()).toBe('外婆');
});

journey('a user who refuses notifications is told, and reminders stay off', async ({ open }) => {
  const page = await open({ screen: 'anniversary', permissions: [] });
  await toggle(page).click();
  await page.getByText('浏览器没有允许通知。').waitFor();
  await page.getByText('知道了').click();
  await page.getByText('未开启').waitFor();
  await page.getByTestId('anniversary-add').click();
  // The refusal has left reminders off, and the form says so before the user relies on one.
  await page.getByText('提醒开关还没开，到时不会弹出').waitFor();
});

journey('reminders are turned on from a form, which stays as it was', async ({ open }) => {
  const page = await open({
    screen: 'events',
    now: '2025-10-06T20:50',
  });
  await page.getByTestId('events-add').click();
  await page.getByTestId('event-title').fill('关火');
  // At 20:50 a new event starts at the next full hour.
  expect(await page.getByTestId('event-start').innerText()).toContain('21:00');
  await page.getByTestId('reminders-on').click();
  await page.getByText('网页开着时才会弹出提醒').waitFor();
  await setClock(page, '2025-10-06T20:55');
  // Five minutes before 21:00 is 20:55, which the clock has just reached, so the form gives notice
  // while it is open.
  await page.getByText('「提前 5 分钟」已经过了，不会再响。').waitFor();
  expect(await page.getByTestId('event-title').inputValue()).toBe('关火');
});

journey(
  'a user who withdraws the permission is told once, and gets reminders when it is back',
  async ({ open }) => {
    const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA, permissions: [] });
    await page.getByText('提醒开着，但一条也弹不出来。').waitFor();
    await page.getByText('知道了').click();
    const card = page.getByTestId('reminder-card');
    await card.getByText('未开启').waitFor();
    await page.context().grantPermissions(['notifications']);
    await page.reload();
    // No tap on the switch is needed: the wish for reminders was kept while the card said 未开启.
    await card.getByText('已开启').waitFor();
    expect(await page.getByRole('alertdialog').count()).toBe(0);
  },
);

journey('readers of English keep a lunar birthday and are reminded', async ({ open }) => {
  const page = await open({
    screen: 'anniversary',
    settings: { lang: 'en', backupRemind: false },
    now: '2025-10-06T08:59:59',
  });
  await page.getByTestId('anniversary-add').click();
  await page.getByTestId('anniversary-name').fill('Grandma');
  await page.getByRole('radio', { name: 'Lunar' }).click();
  await page.getByTestId('anniversary-month').click();
  // The `^` keeps 18 and 28 from matching, as they end in 8 as well.
  await page.getByRole('button', { name: /^8 · / }).click();
  await page.getByTestId('anniversary-day').click();
  await page.getByRole('button', { name: /^15 · / }).click();
  await page.getByTestId('anniversary-place').click();
  await page.getByTestId('city-search').fill('wenzhou');
  await page.getByRole('button', { name: /^Wenzhou/ }).click();
  await page.getByRole('button', { name: 'Birthplace Wenzhou' }).waitFor();
  await tap(page, 'anniversary-with-year-false', 'anniversary-save');
  await toggle(page).click();
  await page.getByText('Turn off').waitFor();

  const shown = await watchNotifications(page);
  await setClock(page, '2025-10-06T09:00:01');
  // The 15th day of the 8th lunar month falls on 2025-10-06, so the reminder at 09:00 says Today.
  await expect
    .poll(shown)
    .toEqual([expect.stringMatching(/^Today: Grandma's birthday: .*lunar month 8, day 15/)]);
});
