/*
 * Casts one birth chart, moves the transit date on, and then compares the chart with a second
 * person's. Both births go through `enter`, whose `form` is the prefix of the test ids. Wrong
 * dates and times are typed on purpose, and the journey goes on from the same form after them.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { journey, turn } from './journey';

/** Types a birth and picks its city, unless one was picked before. */
async function enter(page: Page, form: string, date: string, time: string, city?: string) {
  await page.getByTestId(`${form}-date`).fill(date);
  await page.getByTestId(`${form}-time`).fill(time);
  // A city that was picked for a refused birth is still there for the next try, so the second call
  // leaves it out.
  if (city) {
    await page.getByTestId(`${form}-city`).click();
    await page.getByTestId('city-search').fill(city);
    await page.getByTestId(`city-${city}`).click();
  }
  await page.getByTestId(`${form}-cast`).click();
}

journey('a birth chart, what a day does to it, and a second person', async ({ open }) => {
  const page = await open({ screen: 'natal' });
  await enter(page, 'natal', '1990-02-30', '14:05', '杭州');
  await page.getByText('没有这一天').waitFor();
  await enter(page, 'natal', '1990-10-18', '14:05');
  expect(await page.getByTestId('big-three').innerText()).toMatch(/太阳\s+天秤座\s+月亮\s+天秤座/);

  await page.getByTestId('natal-tab-transit').click();
  await page.getByText('34 周岁 · 小限第11宫（射手座）').waitFor();
  await turn(page, 'transit-date', '年');
  // The house follows the age in rounds of twelve: 34 = 2 × 12 + 10 gives the 11th, and 35 the
  // 12th.
  await page.getByText('35 周岁 · 小限第12宫').waitFor();

  await page.getByTestId('natal-tab-synastry').click();
  await enter(page, 'other', '1988-07-15', '8:10', '上海');
  // The birth typed as 8:10 therefore counts as 7:10.
  await page.getByText('当时实行夏令时，已减去 1 小时').waitFor();
  await page.getByTestId('aspects-all').click();
  await page.getByTestId('comparison-composite').click();
  await page.getByText('组合中点盘内部相位').waitFor();

  // A chart stands until another one is cast.
  await page.getByTestId('other-change').click();
  await enter(page, 'other', '1988-07-15', '25:00');
  await page.getByText('时间请按 14:30 这样填').waitFor();
  await page.getByText('组合中点盘内部相位').waitFor();
});
