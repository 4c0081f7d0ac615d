import type { Browser, Locator, Page } from 'playwright-core';
import { startApp } from '../browser/app';
import type { Row } from './row';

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

export async function middleOf(button: Locator): Promise<Place> {
  await button.scrollIntoViewIfNeeded();
  const box = await button.boundingBox();
  if (!box) throw new Error(`${button} has no place on the page`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/**
 * Milliseconds on a slow processor from the tap until a picture has been drawn in which the title, found by
 * its selector, is another one, and nothing is still on its way. Only this page is slowed, and only for the
 * tap: a page that waits would take the other's time.
 */
export async function timeTap(page: Page, { x, y }: Place, selector: string): Promise<number> {
  await page.waitForTimeout(REST_MS);
  const drawn = await page.evaluateHandle((titleSelector) => {
    const title = () => {
      const element = document.querySelector(titleSelector);
      return element?.ariaLabel ?? element?.textContent;
    };
    const before = title();
    const isThere = () => title() !== before && !document.querySelector('[role=progressbar]');
    const time = new Promise<number>((resolve) => {
      const look = (tapped: number) =>
        requestAnimationFrame(() => {
          if (!isThere()) return look(tapped);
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
  }, selector);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.mouse.click(x, y, { delay: TOUCH_MS });
  const time = await drawn.evaluate(({ time }) => time);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devTools.detach();
  return time;
}

/** A month in an app that has nothing else: what a tap takes there tells how fast the machine is. */
export async function openReference(browser: Browser, emptyApp: string) {
  const { page, close } = await startApp(browser, emptyApp);
  const boxes = await middleOf(page.getByRole('banner'));
  const time = () => timeTap(page, boxes, '[data-testid=boxes]');
  await time();
  return { time, close };
}

/**
 * How long taps take against those on the reference page. What else the machine does only adds time, so the
 * quicker ones count.
 */
export function comparedRow(
  name: string,
  times: number[],
  reference: number[],
  limit: number,
): Row {
  return { name, value: lowerQuartile(times) / lowerQuartile(reference), unit: 'times', limit };
}

function lowerQuartile(values: number[]): number {
  return [...values].sort((a, b) => a - b)[values.length >> 2] ?? Number.NaN;
}
