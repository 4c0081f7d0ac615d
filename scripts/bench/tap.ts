import type { Locator, Page } from 'playwright-core';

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

export async function slowDown(page: Page): Promise<void> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

export async function middleOf(button: Locator): Promise<Place> {
  await button.scrollIntoViewIfNeeded();
  const box = await button.boundingBox();
  if (!box) throw new Error(`${button} has no place on the page`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/**
 * Milliseconds from the tap until a picture has been drawn in which the title, found by its selector, is
 * another one, and nothing is still on its way.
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
  await page.mouse.click(x, y, { delay: TOUCH_MS });
  return drawn.evaluate(({ time }) => time);
}
