import type { Browser, Locator, Page } from 'playwright-core';
import { startApp } from '../browser/app';
import { SAMPLE_DATA } from '../browser/sampleData';
import { goTo, startFor } from '../browser/screens';
import { median, type Row } from './row';

const ROUNDS = 15;
/** A cheap phone against this machine. */
const SLOWDOWN = 6;
/** Between two taps the page comes to rest, as it does with people. */
const REST_MS = 200;
/** How long a finger stays down. */
const TOUCH_MS = 60;

interface Place {
  x: number;
  y: number;
}

/** How long it takes from a tap to the new picture, on a slow processor. */
export async function turningRows(browser: Browser, site: string): Promise<Row[]> {
  return [...(await calendarRows(browser, site)), await boardRow(browser, site)];
}

async function calendarRows(browser: Browser, site: string): Promise<Row[]> {
  const { page, close } = await startApp(browser, site, {
    screen: 'calendar',
    stored: SAMPLE_DATA,
  });
  const nextMonth = await middleOf(page.getByTestId('step-on'));
  const monthView = await middleOf(page.getByTestId('view-month'));
  const yearView = await middleOf(page.getByTestId('view-year'));
  await slowDown(page);

  const months: number[] = [];
  const years: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    months.push(await timeTap(page, nextMonth, 'calendar-title'));
    years.push(await timeTap(page, yearView, 'calendar-title'));
    await timeTap(page, monthView, 'calendar-title');
  }
  await close();
  return [
    { name: 'month turned, slow processor', value: median(months), unit: 'ms', limit: 50 },
    { name: 'year view opened, slow processor', value: median(years), unit: 'ms', limit: 200 },
  ];
}

async function boardRow(browser: Browser, site: string): Promise<Row> {
  const { page, close } = await startApp(browser, site, {
    screen: startFor('ziwei'),
    stored: SAMPLE_DATA,
  });
  await goTo(page, 'ziwei');
  await page.getByTestId('ziwei-daily').click();
  const nextDay = await middleOf(page.getByTestId('step-on'));
  await slowDown(page);
  const days: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    days.push(await timeTap(page, nextDay, 'ziwei-layer'));
  }
  await close();
  return {
    name: 'next day on the Ziwei board, slow processor',
    value: median(days),
    unit: 'ms',
    limit: 100,
  };
}

async function slowDown(page: Page): Promise<void> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

async function middleOf(button: Locator): Promise<Place> {
  await button.waitFor();
  const box = await button.boundingBox();
  if (!box) throw new Error(`${button} has no place on the page`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Milliseconds from the tap until a picture with another title has been drawn. */
async function timeTap(page: Page, { x, y }: Place, titleId: string): Promise<number> {
  await page.waitForTimeout(REST_MS);
  const drawn = await page.evaluateHandle((id) => {
    const title = () => {
      const element = document.querySelector(`[data-testid=${id}]`);
      return element?.ariaLabel ?? element?.textContent;
    };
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
  }, titleId);
  await page.mouse.click(x, y, { delay: TOUCH_MS });
  return drawn.evaluate(({ time }) => time);
}
