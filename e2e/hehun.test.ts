/*
 * Drives the comparison of two births, from picking or entering the people to the score and its
 * record in the history. Stored records with births that cannot be compared are opened as well,
 * and must explain themselves instead of showing a score. Before leaving a fresh result the tests
 * wait for the saved mark, as the history is read after a new page load.
 */
import { expect } from 'vitest';
import { tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey, pick } from './journey';

const BORN = { date: '1990-01-01', time: '12:00' };

/** A comparison in which the second birth has a lunar date that doesn't exist. */
const IMPOSSIBLE = {
  id: 'r9',
  kind: 'hehun',
  createdAt: '2025-10-05T02:00:00.000Z',
  title: '合婚 · 甲 × 乙 · 77分',
  payload: { a: BORN, b: { ...BORN, date: '2022-02-30', calendar: 'lunar' } },
};

/** A comparison with a girl of five. */
const CHILD = { ...IMPOSSIBLE, id: 'r8', payload: { a: BORN, b: { ...BORN, date: '2020-02-29' } } };

journey('two people are compared, found in the history and changed', async ({ open }) => {
  // The later key wins, so the sample's own history is replaced by these two records.
  const stored = { ...SAMPLE_DATA, 'lanshu.history.v1': [IMPOSSIBLE, CHILD] };
  const page = await open({ screen: 'anniversary', stored });
  const woman = page.getByTestId('hehun-female');
  const score = page.getByTestId('hehun-score');

  await tap(page, 'anniversary-a2', 'birth-hehun');
  // The comparison was opened from a2, who already fills the other side; picking a2 here as well
  // makes both the same person.
  await woman.getByTestId('person-a2').click();
  await tap(page, 'hehun-compare');
  await page.getByText('两边是同一个人').waitFor();
  await woman.getByTestId('person-a1').click();
  await tap(page, 'hehun-compare', 'hehun-share-saved');
  const first = await score.innerText();

  await page.goto(new URL('/history', page.url()).href);
  await tap(page, 'history-r9');
  await page.getByText('这一年没有这个日子').waitFor();
  await tap(page, 'back', 'history-r8');
  await page.getByText('还小，长大以后再看').waitFor();
  await tap(page, 'back');
  await page.getByText('合婚 · 我 × 妈妈').click();
  await page.getByTestId('hehun-share-from-history').waitFor();
  expect(await score.innerText()).toBe(first);

  // A changed day no longer belongs to the person who was picked, so the new title says 女方 instead
  // of 妈妈.
  await tap(page, 'hehun-again');
  await woman.getByTestId('hehun-change').click();
  await tap(page, 'anniversary-day', 'option-1');
  await tap(page, 'hehun-compare', 'hehun-share-saved');
  await page.getByText('我 × 女方').waitFor();
});

journey('two people are compared only once both dates are complete', async ({ open }) => {
  // The person named by selfId fills one side from the start, which leaves just the woman's birth
  // to enter.
  const page = await open({
    screen: 'hehun',
    stored: SAMPLE_DATA,
    settings: { selfId: 'a2' },
  });
  const woman = page.getByTestId('hehun-female');
  await woman.getByTestId('birth-hour-false').click();
  await woman.getByTestId('birth-calendar-lunar').click();
  // Year alone is not enough: the comparison must refuse until month and day are picked too.
  await pick(page, 'year', '1991');
  await tap(page, 'hehun-compare');
  await page.getByText('先填好两个人的生辰').waitFor();
  await pick(page, 'month', '8');
  await pick(page, 'day', '15');
  await tap(page, 'hehun-compare', 'hehun-share-saved');
  await page.getByText('农历 1991 年八月十五 时辰不详').waitFor();
});
