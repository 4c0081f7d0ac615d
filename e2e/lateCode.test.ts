import { expect, inject } from 'vitest';
import { startApp, tap } from '../scripts/browser/app';
import { journey } from './journey';

journey(
  'code that can’t be loaded is told of, and comes with the next try',
  async ({ browser }) => {
    // Not by `open`, which takes a missing file for a fault.
    const { page, close } = await startApp(browser, inject('site'), { screen: 'classics' });
    const missing = /(LotPage|icalImport|EventForm)-\w+\.js$/;
    await page.route(missing, (route) => route.abort());
    const notice = page.getByRole('alertdialog').getByText('连上网以后刷新页面就好');
    const understood = page.getByRole('button', { name: '知道了' });

    await tap(page, 'classics-tab-lot');
    await notice.waitFor();
    await understood.click();
    // A second notice would lie over all that follows.
    await tap(page, 'classics-tab-dream', 'classics-tab-lot', 'tab-events', 'events-more');
    const chooser = page.waitForEvent('filechooser');
    await tap(page, 'events-import');
    await (await chooser).setFiles({ name: 'a.ics', mimeType: '', buffer: Buffer.from('') });
    await notice.waitFor();
    await understood.click();
    await page.getByTestId('quick-entry').fill('明天下午3点看牙医');
    await tap(page, 'events-add');
    await page.getByRole('main').getByText('连上网以后刷新页面就好').waitFor();

    await page.unroute(missing);
    await page.getByRole('button', { name: '再试一次' }).click();
    await expect.poll(() => page.getByTestId('event-title').inputValue()).toBe('看牙医');
    await close();
  },
);
