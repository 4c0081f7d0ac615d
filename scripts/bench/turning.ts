/*
 * Keeps three pages open at once, the empty app, the calendar and the Ziwei board, and taps them
 * in turn for 24 rounds. Each round adds one time to every list, so all three figures share the
 * same reference taps, taken under like conditions.
 */
import type { Browser } from 'playwright-core';
import { startApp } from '../browser/app';
import { SAMPLE_DATA } from '../browser/sampleData';
import { goTo, startFor } from '../browser/screens';
import type { Row } from './row';
import { comparedRow, middleOf, openReference, timeTap } from './tap';

const ROUNDS = 24;
const CALENDAR_TITLE = '[data-testid=calendar-title]';

/** How long it takes from a tap to the new picture, tapped in turn with the empty app. */
export async function turningRows(
  browser: Browser,
  site: string,
  emptyApp: string,
): Promise<Row[]> {
  const reference = await openReference(browser, emptyApp);
  const calendar = await startApp(browser, site, { screen: 'calendar', stored: SAMPLE_DATA });
  // The three places are measured once, in the view the calendar starts with, and tapped by
  // coordinates from then on.
  const nextMonth = await middleOf(calendar.page.getByTestId('step-on'));
  const monthView = await middleOf(calendar.page.getByTestId('view-month'));
  const yearView = await middleOf(calendar.page.getByTestId('view-year'));
  // The board is reached through the anniversary screen: goTo taps the record a2 there, so the
  // sample data must hold it.
  const board = await startApp(browser, site, { screen: startFor('ziwei'), stored: SAMPLE_DATA });
  await goTo(board.page, 'ziwei');
  await board.page.getByTestId('ziwei-daily').click();
  const nextDay = await middleOf(board.page.getByTestId('step-on'));

  const least: number[] = [];
  const months: number[] = [];
  const years: number[] = [];
  const days: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    least.push(await reference.time());
    months.push(await timeTap(calendar.page, nextMonth, CALENDAR_TITLE));
    years.push(await timeTap(calendar.page, yearView, CALENDAR_TITLE));
    // Not kept as a figure: it brings the month view back, and waits until it is drawn, so that
    // the next round starts from there.
    await timeTap(calendar.page, monthView, CALENDAR_TITLE);
    days.push(await timeTap(board.page, nextDay, '[data-testid=ziwei-layer]'));
  }
  for (const { close } of [reference, calendar, board]) await close();
  return [
    comparedRow('month turned, against an empty month', months, least, 1.3),
    comparedRow('year view opened, against an empty month', years, least, 1.3),
    comparedRow('next day on the Ziwei board, against an empty month', days, least, 1.8),
  ];
}
