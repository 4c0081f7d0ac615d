import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { SAMPLE_DATA } from '../browser/sampleData';
import { goTo, startFor } from '../browser/screens';
import { median, type Row } from './row';
import { middleOf, slowDown, timeTap } from './tap';

const ROUNDS = 15;
const CALENDAR_TITLE = '[data-testid=calendar-title]';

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
    months.push(await timeTap(page, nextMonth, CALENDAR_TITLE));
    years.push(await timeTap(page, yearView, CALENDAR_TITLE));
    await timeTap(page, monthView, CALENDAR_TITLE);
  }
  await close();
  return [
    { name: 'month turned, slow processor', value: median(months), unit: 'ms', limit: 40 },
    { name: 'year view opened, slow processor', value: median(years), unit: 'ms', limit: 110 },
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
    days.push(await timeTap(page, nextDay, '[data-testid=ziwei-layer]'));
  }
  await close();
  return {
    name: 'next day on the Ziwei board, slow processor',
    value: median(days),
    unit: 'ms',
    limit: 60,
  };
}
