/*
 * Turns the command line into a list of shots, one for each chosen screen in each view, and
 * photographs them in parallel. The workers share one site, one browser and one queue, while each
 * shot starts the app anew with its own settings and window. What goes wrong comes back as text
 * instead of stopping the run; it is printed at the end and makes the exit code 1. Site and
 * browser must be open before the first worker starts and may close only after the last has ended.
 */
import { mkdir } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import type { Browser, Page } from 'playwright-core';
import { normalizeAlerts } from '@/core/festivalAlerts';
import { PHONE, startApp, WIDE } from './browser/app';
import { openBrowser } from './browser/chromium';
import { SAMPLE_DATA } from './browser/sampleData';
import { goTo, SCREEN_KEYS, settle, startFor } from './browser/screens';
import { openSite } from './browser/site';

const HELP = `Photographs the app's screens into gallery/.

  npm run gallery                                every screen, in the usual views
  npm run gallery -- calendar events             only these screens
  npm run gallery -- calendar --phone --dark     only this view
  npm run gallery -- home --phone --whole        all that the screen holds, not only what fits

A view is made of --phone or --wide, --dark, --hant or --en, and --large.`;

/**
 * The order here is also the order in file names: --dark --phone still gives home-phone-dark.png.
 */
const TRAITS = ['phone', 'wide', 'dark', 'hant', 'en', 'large'] as const;

/** What sets a picture apart; without a trait it is light, Simplified and of standard size. */
type View = (typeof TRAITS)[number][];

/**
 * Traits stand in the order of TRAITS, so that a view asked for by flags overwrites the picture of
 * the same name from a full run.
 */
const USUAL_VIEWS: View[] = [
  ['phone'],
  ['phone', 'dark'],
  ['phone', 'hant'],
  ['phone', 'en'],
  ['phone', 'large'],
  ['phone', 'en', 'large'],
  ['wide'],
  ['wide', 'dark'],
];

interface Shot {
  screen: string;
  view: View;
}

/**
 * parseArgs is strict by default and throws on a flag that isn't listed. The flags whole and help
 * are no traits, so --whole leaves the file name unchanged.
 */
const { values: flags, positionals } = parseArgs({
  allowPositionals: true,
  options: Object.fromEntries(
    [...TRAITS, 'whole', 'help'].map((name) => [name, { type: 'boolean' as const }]),
  ),
});

if (flags.help) {
  console.log(HELP);
} else {
  const view = TRAITS.filter((trait) => flags[trait]);
  // Without a trait flag, two screens make 2 × 8 = 16 shots; with --phone --dark they make 2.
  const views = view.length > 0 ? [view] : USUAL_VIEWS;
  await photograph(chosenScreens().flatMap((screen) => views.map((view) => ({ screen, view }))));
}

function chosenScreens(): string[] {
  const unknown = positionals.filter((name) => !SCREEN_KEYS.some((key) => key === name));
  if (unknown.length > 0) throw new Error(`No screen is called ${unknown.join(' or ')}.`);
  // Filtering the known keys, not the arguments, keeps their order and drops a name given twice.
  return SCREEN_KEYS.filter((key) => positionals.length === 0 || positionals.includes(key));
}

async function photograph(shots: Shot[]): Promise<void> {
  await mkdir('gallery', { recursive: true });
  const site = await openSite();
  const browser = await openBrowser();
  const problems: string[] = [];
  // The workers empty this copy, and the full list is still there to be counted at the end.
  const waiting = [...shots];
  const work = async () => {
    // Nothing is awaited between looking at the queue and taking from it, so no two workers get
    // the same shot.
    for (let shot = waiting.shift(); shot; shot = waiting.shift()) {
      const name = [shot.screen, ...shot.view].join('-');
      // A failure becomes a problem of this shot; uncaught, it would end Promise.all before the
      // browser and the site are closed.
      const found = await take(browser, site.url, shot, name).catch((error) => [String(error)]);
      problems.push(...found.map((problem) => `${name}: ${problem}`));
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  await browser.close();
  await site.close();
  console.log(`${shots.length} pictures in gallery/`);
  // Workers finish in changing order; sorting groups the problems by picture.
  for (const problem of problems.sort()) console.log(problem);
  if (problems.length > 0) process.exitCode = 1;
}

/** Takes one picture and tells what is wrong with the screen. */
async function take(
  browser: Browser,
  site: string,
  { screen, view }: Shot,
  name: string,
): Promise<string[]> {
  const { page, errors, close } = await startApp(browser, site, {
    screen: startFor(screen),
    settings: {
      scheme: view.includes('dark') ? 'dark' : 'light',
      lang: view.includes('en') ? 'en' : 'zh',
      script: view.includes('hant') ? 'hant' : 'hans',
      fontScale: view.includes('large') ? 1.3 : 1,
      festivalAlerts: normalizeAlerts({ on: true }),
    },
    stored: SAMPLE_DATA,
    window: view.includes('wide') ? WIDE : PHONE,
  });
  await goTo(page, screen);
  await settle(page);
  if (flags.whole) await makeRoom(page);
  await page.screenshot({ path: `gallery/${name}.png` });
  // This reads the live page, so it has to come before close.
  const tooWide = await isTooWide(page);
  await close();
  return tooWide ? [...errors, 'holds more than its width'] : errors;
}

/** Makes the window as high as the longest scrolled content needs. */
async function makeRoom(page: Page): Promise<void> {
  const hidden = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('*')].map((e) => e.scrollHeight - e.clientHeight)),
  );
  // If 1300 pixels are hidden in a window 800 high, it grows to 2100. This shows everything only
  // where the scrolled area grows along with the window.
  const { width, height } = page.viewportSize() ?? PHONE;
  await page.setViewportSize({ width, height: height + hidden });
  await settle(page);
}

/** Whether anything that scrolls up and down is wider inside than outside. */
function isTooWide(page: Page): Promise<boolean> {
  // Both widths are rounded to whole pixels, hence the tolerance of one: 391 in 390 passes, 392
  // does not. The root element counts whatever its overflow.
  return page.evaluate(() =>
    [...document.querySelectorAll('*')].some(
      (element) =>
        element.scrollWidth > element.clientWidth + 1 &&
        (element === document.documentElement ||
          ['auto', 'scroll'].includes(getComputedStyle(element).overflowY)),
    ),
  );
}
