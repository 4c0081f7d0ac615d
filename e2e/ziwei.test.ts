import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { goTo, startFor } from '../scripts/browser/screens';
import { journey } from './journey';

const PEOPLE = 'lanshu.anniversaries.v1';

/** Waits until the bar over the board says so. */
const layerIs = (page: Page, ...texts: string[]) =>
  Promise.all(texts.map((text) => page.getByTestId('ziwei-layer').getByText(text).waitFor()));

journey('a birthday leads to its board, whose palaces tell what they hold', async ({ open }) => {
  const page = await open({ screen: startFor('ziwei'), stored: SAMPLE_DATA });
  await goTo(page, 'ziwei');
  await layerIs(page, '流年 乙巳', '虚岁 36', '小限命宫');
  await page.getByTestId('layer-reading').getByText('流年 乙巳（2025）').waitFor();

  const corner = async (branch: string) => page.getByTestId(`palace-${branch}`).boundingBox();
  const [top, bottom] = [await corner('巳'), await corner('寅')];
  expect(top?.x).toBe(bottom?.x);
  expect(top?.y).toBeLessThan(bottom?.y ?? 0);

  await tap(page, 'palace-卯', 'palace-read');
  const detail = page.getByTestId('palace-detail');
  await detail.getByText('官禄、迁移、财帛').waitFor();
  await detail.getByText('在命宫（卯）').first().waitFor();
  await tap(page, 'palace-卯');
  await detail.waitFor({ state: 'detached' });
});

journey('a life is gone through from before the birth to its end', async ({ open }) => {
  const page = await open({ screen: startFor('ziwei'), stored: SAMPLE_DATA });
  await goTo(page, 'ziwei');
  const chosen = page.locator('[data-testid^=decade-][aria-pressed=true]');
  await tap(page, 'decade-2014');
  await layerIs(page, '流年 甲午', '2014-06-15');
  expect(await chosen.innerText()).toMatch('25–34');

  // Born in 1990, with the first decade from 1994 on.
  await tap(page, 'decade-1994', 'step-back', 'ziwei-decadal');
  await layerIs(page, '童限', '虚岁 4');
  await page.getByTestId('ziwei-board').getByText('童限 4岁在夫妻').waitFor();
  expect(await page.locator('[data-testid^=decade-]').count()).toBe(9);
  expect(await chosen.count()).toBe(0);
  await tap(page, 'step-back');
  await layerIs(page, '这一天还没有出生');
  await tap(page, 'ziwei-yearly', 'year-1995');
  await layerIs(page, '流年 乙亥', '虚岁 6');
});

journey('the four pillars lead to the board, which a school casts anew', async ({ open }) => {
  const page = await open({ screen: 'destiny', stored: SAMPLE_DATA });
  await tap(page, 'person-a2', 'chart-ziwei', 'school', 'school-gengMutagen-ft');
  await page.getByText('庚四化阳武府同').waitFor();
  await page.getByText('天府化科').waitFor();
  await page.getByTestId('mutagens').getByText('天府').waitFor();
  await tap(page, 'ziwei-page-compare', 'compare-a1');
  await page.getByText('妈妈的命宫').first().waitFor();
});

journey(
  'the tool asks whose board it is, for an hour that is missing, and keeps the school',
  async ({ open }) => {
    const [mother, me] = SAMPLE_DATA[PEOPLE] as object[];
    const people = [
      { ...mother, hourKnown: false },
      { ...me, gender: null },
    ];
    const page = await open({ screen: 'tools', stored: { [PEOPLE]: people } });
    await tap(page, 'tool-ziwei', 'person-a2');
    const board = page.getByTestId('ziwei-board');
    await board.getByText('我', { exact: true }).waitFor();
    await board.getByText('男 · 土五局').waitFor();
    await page.getByText('没填性别，先按男命排', { exact: true }).waitFor();
    await tap(page, 'school', 'school-gengMutagen-ft', 'person-a1');
    await page.getByText('紫微命盘要看出生的年份和时辰').waitFor();
    await tap(page, 'birth-hour-true', 'ziwei-cast');
    await board.waitFor();
    await page.getByText('庚四化阳武府同').waitFor();
  },
);

journey('a leap month that a year lacks is told, for both of two people', async ({ open }) => {
  const [mother, me] = SAMPLE_DATA[PEOPLE] as object[];
  const wrong = { ...mother, month: 2, day: 1, startYear: 2022, leapMonth: true };
  const page = await open({ screen: 'anniversary', stored: { [PEOPLE]: [wrong, me] } });
  await tap(page, 'anniversary-a2', 'birth-ziwei', 'ziwei-page-compare', 'compare-a1');
  await page.getByText('「妈妈」记下的出生日期在那一年并不存在').waitFor();
  await page.goBack();
  await page.goBack();
  await tap(page, 'anniversary-a1', 'birth-ziwei', 'ziwei-trouble');
  await page.getByTestId('anniversary-month').waitFor();
});
