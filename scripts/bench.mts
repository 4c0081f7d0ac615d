import { calendarRows } from './bench/calendar';
import { openEmptyApp } from './bench/emptyApp';
import { eventRows } from './bench/events';
import { openingRows } from './bench/opening';
import { reminderRows } from './bench/reminders';
import type { Row } from './bench/row';
import { startRows } from './bench/start';
import { tickingRows } from './bench/ticking';
import { turningRows } from './bench/turning';
import { openBrowser } from './browser/chromium';
import { openSite } from './browser/site';

/**
 * Prints how fast the app is, each figure beside the most that it may be, and fails when one is above it:
 * npm run bench. Other work on the machine can make them worse. The limits hold on machines of two makes, with a
 * tenth to spare.
 */

print([...calendarRows(), ...eventRows(), ...reminderRows()]);

const site = await openSite();
const empty = await openEmptyApp();
const browser = await openBrowser();
print(await startRows(browser, site.url, empty.url));
print(await turningRows(browser, site.url, empty.url));
print(await openingRows(browser, site.url, empty.url));
print(await tickingRows(browser, site.url));
await browser.close();
await site.close();
await empty.close();

function print(rows: Row[]): void {
  for (const { name, value, unit, limit } of rows) {
    const verdict = value > limit ? '  TOO SLOW' : '';
    if (verdict) process.exitCode = 1;
    console.log(`${value.toFixed(2).padStart(8)} ${unit} of ${limit}  ${name}${verdict}`);
  }
}
