/*
 * Opens two pages on the habits tab, one with a single day of records and one with years of them,
 * and ticks the same habit in both by turns, so that a slow spell of the machine falls on both.
 * The records go through the app's own normalizers and are stored before either page starts. Each
 * page gathers its own times, and the ratio of their lower quartiles becomes the row.
 */
import type { Browser } from 'playwright-core';
import { addDays } from '@/base/dates';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { normalizeNotes } from '@/daily/notes/notes';
import { notesRecord } from '@/daily/notes/notesRecord';
import { type Start, startApp } from '../browser/app';
import { manyEvents } from './events';
import type { Row } from './row';
import { comparedRow, middleOf, timeTap } from './tap';

const ROUNDS = 9;
/**
 * Must be the day on which startApp stops the clock when no time is given, since openHabits gives
 * none.
 */
const TODAY = '2025-10-06';
const HABITS = 12;

/** How long it takes until the tick of a habit shows after ten years, against the first day. */
export async function tickingRows(browser: Browser, site: string): Promise<Row[]> {
  const first = await openHabits(browser, site, noted({ days: 1, memos: 0, todos: 0 }));
  const later = await openHabits(browser, site, tenYears());
  for (let round = 0; round < ROUNDS; round += 1) {
    await first.tick();
    await later.tick();
  }
  await first.close();
  await later.close();
  const name = 'a habit ticked after ten years, against the first day';
  return [comparedRow(name, later.times, first.times, 5.7)];
}

/**
 * The tab has to be open before the check is measured. Its place is measured once and tapped in
 * each round, so the row must not move.
 */
async function openHabits(browser: Browser, site: string, stored: Start['stored']) {
  const { page, close } = await startApp(browser, site, { screen: 'notes', stored });
  await page.getByTestId('notes-tab-habit').click();
  const check = await middleOf(page.getByTestId('habit-h0-check'));
  const times: number[] = [];
  // timeTap ends when the label or text of this row differs from before, so a tick that left the
  // row as it was would wait without end.
  const tick = async () => times.push(await timeTap(page, check, '[data-testid=habit-h0]'));
  return { times, tick, close };
}

/**
 * Events come at a thousand a year from 2018, so the first 4000 reach to the end of 2021.
 */
const tenYears = () => ({
  [eventList.key]: manyEvents().slice(0, 4000),
  [anniversaryList.key]: Array.from({ length: 250 }, (_, index) =>
    normalizeAnniversary({
      id: `a${index}`,
      name: `朋友 ${index}`,
      calendar: index % 3 === 0 ? 'lunar' : 'solar',
      month: 1 + (index % 12),
      day: 1 + (index % 28),
      startYear: 1950 + (index % 60),
    }),
  ),
  ...noted({ days: 3000, memos: 3500, todos: 3000 }),
});

/** The notes of someone who has done all their habits on so many days. */
function noted({ days, memos, todos }: Record<'days' | 'memos' | 'todos', number>) {
  // The checks stop the day before TODAY, which leaves today's tick to the benchmark: 3000 days
  // run from 2017-07-20 to 2025-10-05.
  const begun = addDays(TODAY, -days);
  const createdAt = `${begun}T08:00:00.000Z`;
  const notes = normalizeNotes({
    habits: Array.from({ length: HABITS }, (_, index) => ({
      id: `h${index}`,
      name: `习惯 ${index}`,
      createdAt,
      checks: Array.from({ length: days }, (_, day) => addDays(begun, day)),
    })),
    memos: Array.from({ length: memos }, (_, index) => ({
      id: `m${index}`,
      date: addDays(begun, index % days),
      text: '今天下了雨，桂花开了，满街都是甜味。晚上和妈妈通了电话。'.repeat(1 + (index % 10)),
      createdAt,
    })),
    todos: Array.from({ length: todos }, (_, index) => ({
      id: `t${index}`,
      title: `买菜、交水电费、给自行车打气 ${index}`,
      due: addDays(begun, index % days),
      done: index < todos - 40,
      doneAt: createdAt,
      createdAt,
    })),
  });
  return { [notesRecord.key]: notes };
}
