/*
 * Follows the birth chart from a saved or newly entered birth to its pillars, its outlook and its
 * periods of luck. Births tried out in the form stay on the screen only; a record changes when the
 * button for saving the hour is tapped. Some journeys reload the page to tell what was stored from
 * what was merely shown. The pillars are compared as single characters, two for each pillar.
 */
import { expect } from 'vitest';
import { tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey, pick, pillarsOf, turn } from './journey';

const PEOPLE = 'lanshu.anniversaries.v1';

journey(
  'a birthday leads to its chart; what is tried out there leaves no trace',
  async ({ open }) => {
    const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA });
    await tap(page, 'anniversary-a1', 'birth-chart');
    const pillars = await pillarsOf(page);
    expect(pillars?.join('')).toBe('壬寅己酉己巳丁卯');
    await tap(page, 'birth-change', 'birth-hour-false');
    // Without an hour there are three pillars, hence six characters instead of eight.
    expect(await pillarsOf(page)).toHaveLength(6);
    // Choosing the person again has to drop the trial and bring the recorded hour back.
    await tap(page, 'person-a1');
    expect(await pillarsOf(page)).toEqual(pillars);
  },
);

journey('the lunar date of a birth is picked in months of their true length', async ({ open }) => {
  const page = await open({ screen: 'destiny' });
  await tap(page, 'birth-calendar-lunar');
  // Nobody has picked a date, so it is still today's.
  await page.getByText('公历是 2025-10-06').waitFor();
  await pick(page, 'year', '2023');
  await pick(page, 'month', '2');
  await pick(page, 'day', '30');
  // There is no reading before the form is closed with "done".
  expect(await page.getByTestId('destiny-reading').count()).toBe(0);
  await tap(page, 'birth-done', 'birth-change');
  expect((await pillarsOf(page))?.join('')).toBe('癸卯乙卯戊寅戊午');
  // In 2022 the second month had only 29 days.
  await pick(page, 'year', '2022');
  await page.getByText('这一年没有这个日子').waitFor();
  await pick(page, 'day', '29');
  await turn(page, 'birth-time', '时', '分');
  await tap(page, 'birth-gender-female', 'birth-done');
  await page.getByText('农历 2022 年二月廿九 13:01 · 女').waitFor();
});

journey('an added or corrected hour of birth is saved for the right person', async ({ open }) => {
  // All of them get the same name, so the hour can only reach the right record by its id.
  const people = (SAMPLE_DATA[PEOPLE] as object[]).map((each) => ({ ...each, name: '宝宝' }));
  const page = await open({ screen: 'destiny', stored: { [PEOPLE]: people } });
  await tap(page, 'person-a4', 'destiny-outlook', 'outlook-hour', 'birth-hour-true');
  await page.getByTestId('outlook-card').waitFor();
  await tap(page, 'birth-save-hour');
  await page.getByText('已存回生日记录').waitFor();
  await page.reload();
  await tap(page, 'person-a4');
  await page.getByText('2020-02-29 12:00 · 女').waitFor();
  await tap(page, 'birth-change');
  const keep = page.getByTestId('birth-save-hour');
  // The hour shown is the one already stored, so there is nothing to save until the wheel is
  // turned.
  expect(await keep.count()).toBe(0);
  await turn(page, 'birth-time', '时');
  await keep.waitFor();
  // With another date it is another birth, whose hour must not be saved for this person.
  await turn(page, 'anniversary-date', '月');
  await keep.waitFor({ state: 'detached' });
  // Choosing the person again restores the recorded date, and with it the offer to save an hour.
  await tap(page, 'person-a4', 'birth-change');
  await turn(page, 'birth-time', '时');
  await keep.click();
  await page.getByText('已存回生日记录').waitFor();
  await page.reload();
  await tap(page, 'person-a4');
  // The hour has moved on to 13:00, while the date tried out in between has left the record as it
  // was.
  await page.getByText('2020-02-29 13:00 · 女').waitFor();
});

journey('each page of a chart opens at its top', async ({ open }) => {
  const page = await open({ screen: 'destiny', stored: SAMPLE_DATA, settings: { selfId: 'a2' } });
  await page.getByTestId('destiny-outlook').click();
  await page.getByTestId('outlook-card').waitFor();
  await page.getByTestId('destiny-luck').click();
  // Were the scroll position of the previous page kept, the first decade would lie above the
  // window, at a negative height.
  expect((await page.getByTestId('luck-step-0').boundingBox())?.y).toBeGreaterThan(0);
});

journey('a life opens from its decades down to the days', async ({ open }) => {
  const page = await open({ screen: 'destiny', stored: SAMPLE_DATA, settings: { selfId: 'a2' } });
  await tap(page, 'destiny-luck', 'luck-method-2');
  await page.getByText('出生后 6 年 9 个月 21 天起运').waitFor();
  await tap(page, 'luck-step-1');
  // The years are drawn a frame after their decade.
  await page.getByText('戊子 大运解读').waitFor();
  // Years count from 0 within their decade: this one begins in 2007, so number 3 is 2010.
  await tap(page, 'luck-year-3');
  await page.getByText('2010 庚寅 流年解读').waitFor();
  await page.getByText(/^2010 庚寅年：/).waitFor();
  await tap(page, 'luck-month-11');
  // The last month of a year begins in the next.
  await page.getByText('2011 年 1 月流日').waitFor();
  // A second tap on the same month folds its days away again.
  await tap(page, 'luck-month-11');
  await page.getByText('2011 年 1 月流日').waitFor({ state: 'detached' });
  await tap(page, 'destiny-details');
  // The decade and the year picked on the page of luck stay in force on the page of details.
  await page.getByText('代入大运 戊子、流年 庚寅').waitFor();
  // The years before the first decade have pillars of their own.
  await tap(page, 'destiny-luck', 'luck-childhood-0');
  await page.getByText('在那之前看小运').waitFor();
  // The childhood years start with 1990 as number 0, so this is 1991.
  await tap(page, 'luck-year-1');
  await page.getByText(/^1991 辛未年：.*小运/).waitFor();
});
