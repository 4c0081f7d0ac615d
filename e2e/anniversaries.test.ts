/*
 * Walks through the birthday screens as a user would: adding, editing, choosing one's own and
 * deleting. The journeys open a page with chosen settings or sample records, act on it by test id
 * or visible text, and then wait for what the app answers. State passes from step to step within a
 * journey through the page and its local storage, so the order of the taps matters. The expected
 * dates and ages rest on the clock, which stands at 2025-10-06 unless a journey sets another time.
 */
import { expect } from 'vitest';
import { setClock, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey, pick, pillarsOf, turn } from './journey';

journey('a birth abroad in a leap month has its day and its chart', async ({ open }) => {
  const page = await open({ screen: 'anniversary' });
  await page.getByTestId('anniversary-add').click();
  await page.getByTestId('anniversary-save').click();
  await page.getByText('请填写名称。').waitFor();
  // Typing a name has to clear the message by itself, without a second attempt to save.
  await page.getByTestId('anniversary-name').fill('外婆');
  await page.getByText('请填写名称。').waitFor({ state: 'detached' });
  // No date has been picked, so the form asks whether today's is meant.
  await page.getByTestId('anniversary-save').click();
  await page.getByRole('alertdialog').getByText('是 2025-10-06 出生的吗？').waitFor();
  // Names of roles match by substring, so without "exact" a longer label such as 不是今天 would match
  // as well.
  await page.getByRole('button', { name: '不是', exact: true }).click();
  await page.getByText('请选日期；').waitFor();
  // Without a year the form asks the same question in other words, and its message ends at the
  // date instead of going on after a semicolon.
  await tap(page, 'anniversary-with-year-false', 'anniversary-save');
  await page.getByRole('button', { name: '不是今天' }).click();
  await page.getByText('请选日期。').waitFor();
  await tap(page, 'anniversary-with-year-true');
  // Both refusals left the date unpicked, so the field still follows the clock and moves to the
  // new day at midnight.
  await setClock(page, '2025-10-07T09:30');
  await page.getByTestId('anniversary-date').getByText('2025-10-07').waitFor();
  await page.getByTestId('anniversary-calendar-lunar').click();
  // The fourth month came twice in 1963, and comes once in 2026.
  await pick(page, 'year', '1963');
  // 4L is the second, leap fourth month, as distinct from a plain 4.
  await pick(page, 'month', '4L');
  // The later pick replaces this one. Day 8 is 30 May, which puts the first day of this leap month
  // on 23 May.
  await pick(page, 'day', '29');
  await pick(page, 'day', '8');
  await page.getByText('公历是 1963-05-30').waitFor();
  await page.getByText('2026-05-24 · 四月初八').waitFor();
  await page.getByText('该年无此闰月，按普通月计算').waitFor();
  await tap(page, 'anniversary-hour-true', 'anniversary-gender-female', 'anniversary-place');
  await page.getByTestId('city-search').fill('旧金山');
  await tap(page, 'city-旧金山', 'anniversary-save');

  // The id of a new record isn't known beforehand, only its prefix; the sample records have ids
  // such as a1. Reading the text of a locator also fails if more than one card matches.
  const card = page.locator('[data-testid^=anniversary-ann_]');
  // The count is for the coming birthday: 2026 − 1963 = 63.
  expect(await card.innerText()).toMatch(/外婆\s· 第\s63\s个\n农历\s04-08\s· 闰月/);
  await card.click();
  await page.getByTestId('detail-profile').getByText('1963-05-30').waitFor();
  await page.getByTestId('birth-chart').click();
  // By the sun it was 10:50 in San Francisco then, which is still the double-hour 巳.
  expect((await pillarsOf(page))?.join('')).toBe('癸卯丁巳癸酉丁巳');
  await page.getByText('12:00 · 女').waitFor();
});

journey('all that is picked for a birthday is stored', async ({ open }) => {
  const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA });
  await tap(page, 'anniversary-a4', 'detail-edit', 'anniversary-hour-true');
  // The record starts at 2020-02-29. One year on, February has 28 days, so the day drops to 28;
  // then the month goes to March and the day to 29. The time goes from 12:00 to 13:01.
  await turn(page, 'anniversary-date', '年', '月', '日');
  await turn(page, 'anniversary-time', '时', '分');
  await tap(page, 'anniversary-gender-male', 'anniversary-ahead-7', 'anniversary-milestones-true');
  // The seven days chosen before must survive switching the reminder off. The last tap waits for
  // the detail screen to return, so that storage is read after the save.
  await tap(page, 'anniversary-remind-false', 'anniversary-save', 'detail-edit');
  const people = await page.evaluate(() =>
    JSON.parse(localStorage.getItem('lanshu.anniversaries.v1') ?? '[]'),
  );
  // The edited record is expected in the last place of the list; fields not named here are
  // ignored.
  expect(people.at(-1)).toMatchObject({
    ...{ name: '小满', startYear: 2021, month: 3, day: 29, birthTime: '13:01', gender: 'male' },
    ...{ remind: false, remindDaysBefore: 7, milestones: true },
  });
});

journey('a newcomer enters their own birth, and home tells of it', async ({ open }) => {
  const page = await open({ settings: { lang: 'en' } });
  await tap(page, 'home-setup', 'anniversary-save');
  await page.getByText('Pick the date on which you were born.').waitFor();
  await tap(page, 'anniversary-date');
  // PageUp takes the year wheel five years back, here from 2025 to 2020. Any turn will do, as it
  // makes the date a picked one.
  await page.getByRole('spinbutton', { name: 'Year' }).press('PageUp');
  await tap(page, 'picker-done', 'anniversary-save');
  await page.getByTestId('personal-card').getByText('Today and you · Me').waitFor();
});

journey(
  'a user who entered others first says on home which birthday is theirs, or enters it',
  async ({ open }) => {
    const page = await open({ stored: SAMPLE_DATA, now: '2025-10-17T09:30' });
    // The next one is tomorrow.
    expect(await page.getByTestId('today-card').innerText()).not.toContain('生日');
    await tap(page, 'home-setup');
    await page.getByText('都不是，填我的生日').click();
    await page.getByRole('heading', { name: '我的生辰' }).waitFor();
    // Going back without saving must leave the question on home open, so that a saved person can
    // still be chosen.
    await tap(page, 'back', 'home-setup', 'choice-a2', 'personal-card');
    // The ways into the charts are in sight, above the table.
    await page.getByTestId('birth-chart').waitFor();
    const top = async (id: string) => (await page.getByTestId(id).boundingBox())?.y;
    expect(await top('birth-chart')).toBeLessThan(500);
    expect(await top('detail-profile')).toBeGreaterThan(500);
  },
);

journey('one of the saved birthdays becomes the user’s own', async ({ open }) => {
  const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA });
  await tap(page, 'anniversary-a2');
  const button = page.getByTestId('detail-self');
  const top = async () => (await button.boundingBox())?.y;
  const asked = await top();
  expect(asked).toBeLessThan(200);
  await button.click();
  await button.getByText('✓ 这是我').waitFor();
  // The button changes its label when tapped but must not move under the finger. Only on the next
  // visit, opened from home, does it lie far down the page.
  expect(await top()).toBe(asked);
  await tap(page, 'tab-home', 'personal-card');
  await expect.poll(top).toBeGreaterThan(800);
});

journey('a birthday is deleted only after a question, and alone', async ({ open }) => {
  const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA });
  // The prefix also fits the button for adding, whose id ends in "add", so that one is taken out
  // of the count.
  const cards = page.locator('[data-testid^=anniversary-a]:not([data-testid$=add])');
  await page.getByTestId('anniversary-a1').waitFor();
  const before = await cards.count();
  // The first round answers "keep" and goes back over two screens to the list, where the card must
  // still be there to be tapped. The second round deletes, after which the app has to return to
  // the list by itself.
  for (const answer of ['保留', '删除']) {
    await page.getByTestId('anniversary-a1').click();
    await page.getByTestId('detail-edit').click();
    await page.getByTestId('anniversary-delete').click();
    await page.getByRole('alertdialog').getByText(answer, { exact: true }).click();
    if (answer === '删除') break;
    await page.getByTestId('back').click();
    await page.getByTestId('back').click();
  }
  await page.getByTestId('anniversary-a1').waitFor({ state: 'detached' });
  // One card fewer, not just the absence of a1, shows that no other record went with it.
  await expect.poll(() => cards.count()).toBe(before - 1);
});
