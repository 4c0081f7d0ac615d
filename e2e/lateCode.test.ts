/*
 * Aborts the requests for single built files, then checks that the app says so and recovers once
 * they can be fetched. Both journeys start the app themselves and so have to call `close` at the
 * end. The block goes up before the tap that needs the file, and comes down before the app tries
 * again.
 */
import { expect, inject } from 'vitest';
import { startApp, tap } from '../scripts/browser/app';
import { journey } from './journey';

journey(
  'code that can’t be loaded is told of, and comes with the next try',
  async ({ browser }) => {
    // Not by `open`, which takes a missing file for a fault.
    const { page, close } = await startApp(browser, inject('site'), { screen: 'events' });
    const missing = /(icalImport|EventForm)-\w+\.js$/;
    await page.route(missing, (route) => route.abort());
    const notice = page.getByRole('alertdialog').getByText('连上网以后刷新页面就好');

    await tap(page, 'events-more');
    // Listening starts before the tap, or the chooser could open unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await tap(page, 'events-import');
    await (await chooser).setFiles({ name: 'a.ics', mimeType: '', buffer: Buffer.from('') });
    await notice.waitFor();
    await page.getByRole('button', { name: '知道了' }).click();
    await page.getByTestId('quick-entry').fill('明天下午3点看牙医');
    await tap(page, 'events-add');
    await page.getByRole('main').getByText('连上网以后刷新页面就好').waitFor();

    await page.unroute(missing);
    await page.getByRole('button', { name: '再试一次' }).click();
    // The quick entry has outlived the failed load: 明天下午3点 is taken as the time, which leaves 看牙医
    // as the title.
    await expect.poll(() => page.getByTestId('event-title').inputValue()).toBe('看牙医');
    await close();
  },
);

journey(
  'a part of a page that can’t be loaded says so in its place until it comes',
  async ({ browser }) => {
    const { page, close } = await startApp(browser, inject('site'), { screen: 'classics' });
    const missing = /LotPage-\w+\.js$/;
    await page.route(missing, (route) => route.abort());
    await tap(page, 'classics-tab-lot');
    await page.getByRole('main').getByText('连上网以后刷新页面就好').waitFor();
    await page.unroute(missing);
    // No tap comes between the unblocking and this wait, so the page has to fetch the part again
    // by itself.
    await page.getByRole('button', { name: '求签' }).waitFor();
    await close();
  },
);
