import type { Browser, Locator, Page } from 'playwright-core';
import { startApp } from '../browser/app';
import { SAMPLE_DATA } from '../browser/sampleData';
import { median, type Row } from './row';

const ROUNDS = 15;
/** A cheap phone against this machine. */
const SLOWDOWN = 6;

/** How long the calendar takes from a tap to the new picture, on a slow processor. */
export async function turningRows(browser: Browser, site: string): Promise<Row[]> {
  const { page, close } = await startApp(browser, site, {
    screen: 'calendar',
    stored: SAMPLE_DATA,
  });
  const next = page.getByRole('button', { name: '下个月' });
  const month = page.getByText('月', { exact: true });
  const year = page.getByText('年', { exact: true });
  await next.waitFor();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const months: number[] = [];
  const years: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    months.push(await timeTap(page, next));
    years.push(await timeTap(page, year));
    await month.click();
  }
  await close();
  return [
    { name: 'month turned, slow processor', value: median(months), unit: 'ms', limit: 50 },
    { name: 'year view opened, slow processor', value: median(years), unit: 'ms', limit: 200 },
  ];
}

/** Milliseconds from the tap until a picture with another title has been drawn. */
async function timeTap(page: Page, button: Locator): Promise<number> {
  const drawn = await page.evaluateHandle(() => {
    const title = () => document.querySelector('[aria-label="选择年月跳转"]')?.textContent;
    const before = title();
    const time = new Promise<number>((resolve) => {
      const look = (tapped: number) =>
        requestAnimationFrame(() => {
          if (title() === before) return look(tapped);
          // The next message comes once this frame has been drawn.
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now() - tapped);
          port2.postMessage(null);
        });
      document.addEventListener('click', (event) => look(event.timeStamp), {
        capture: true,
        once: true,
      });
    });
    return { time };
  });
  await button.click();
  return drawn.evaluate(({ time }) => time);
}
