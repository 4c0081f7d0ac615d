/*
 * Covers the calendar with its year, month, week and day views, and the tools that work with
 * dates: good days, holidays, solar terms, date sums and true solar time. Tables of cases repeat a
 * journey for several languages, screens or days. Many checks depend on a fixed clock, which some
 * journeys move on to see whether an open page follows. Where scrolling matters, the position of
 * an element is measured against the window.
 */
import { expect } from 'vitest';
import { findDays } from '@/lore/luckydays/luckyDays';
import { setClock, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { goTo, startFor } from '../scripts/browser/screens';
import { isStored, journey, turn } from './journey';

/**
 * The rows expect the same facts in three ways of writing, so a difference between them can only
 * lie in the texts and formats.
 */
const WAYS_TO_READ = [
  {
    way: 'Simplified',
    settings: { script: 'hans' },
    month: '2026 年 2 月',
    festival: '春节 的来历与习俗 ›',
    weddingDays: '近期适合「结婚嫁娶」的有 7 天',
    leave: '请 3 天 → 连休 8 天',
  },
  {
    way: 'Traditional',
    settings: { script: 'hant' },
    month: '2026 年 2 月',
    festival: '春節 的來歷與習俗 ›',
    weddingDays: '近期適合「結婚嫁娶」的有 7 天',
    leave: '請 3 天 → 連休 8 天',
  },
  {
    way: 'English',
    settings: { lang: 'en' },
    month: '2026-02',
    festival: 'About Spring Festival ›',
    weddingDays: '7 good days for a wedding',
    leave: '3 days of leave → 8 days off',
  },
] as const;

// The row of the table comes as the first argument and the fixtures as the second; $way puts the
// name of the row into the title.
journey.for(WAYS_TO_READ)(
  'the next new year is found and read: $way',
  async ({ settings, month, festival }, { open }) => {
    const page = await open({ screen: 'calendar', settings });
    await page.getByTestId('view-year').click();
    // The same button goes on by a year in the year view and by a month in the month view: 2025 to
    // 2026, then, with January opened, to February.
    await page.getByTestId('step-on').click();
    await page.getByTestId('month-1').click();
    await page.getByTestId('step-on').click();
    await page.getByText(month, { exact: true }).waitFor();
    await page.getByTestId('day-2026-02-17').click();
    await page.getByText(festival).click();
    await page.getByTestId('back').click();
    // After going back, the day is still selected.
    await page.locator('[data-testid=day-2026-02-17][aria-pressed=true]').waitFor();
  },
);

journey.for(WAYS_TO_READ)(
  'a weekend to marry and a long one to travel are found: $way',
  async ({ settings, weddingDays, leave }, { open }) => {
    const page = await open({ settings });
    await page.getByTestId('tab-tools').click();
    await page.getByTestId('tool-zeji').click();
    // From here on only days off count, which is why the number of days in the next line is so
    // small.
    await page.getByTestId('zeji-rest').click();
    await page.getByText(weddingDays).waitFor();
    await page.getByTestId('zeji-day-2025-10-18').click();
    // The first double-hour runs across midnight, so its end is smaller than its start.
    await page.getByText('23:00–00:59').waitFor();

    await page.getByTestId('tab-home').click();
    await page.getByTestId('today-holiday').click();
    await page.getByTestId('holiday-year-2026').click();
    await page.getByTestId('holiday-2026-01-01').getByText(leave).waitFor();
    await page.getByTestId('holiday-open-2026-01-01').click();
    await page.locator('[data-testid=day-2026-01-01][aria-pressed=true]').waitFor();
  },
);

journey('good days start at a chosen date and skip clashes with an animal', async ({ open }) => {
  const page = await open({ screen: 'zeji' });
  await tap(page, 'zeji-matter', 'option-move');
  // One month on from 2025-10-06 is 2025-11-06, the start that is handed to the calculation below.
  await turn(page, 'zeji-from', '月');
  await tap(page, 'zeji-range-30', 'zeji-avoid', 'option-龙');
  const asked = { matter: 'move', from: '2025-11-06', days: 30, restOnly: false };
  // The expected days come from the same function that the app can use. What is tested is that the
  // choices in the form reach it and that its days are listed in order, not the rules for good
  // days themselves.
  const { found } = findDays({ ...asked, avoidAnimal: '龙' });
  const days = page.locator('[data-testid^=zeji-day-]');
  // The prefix "zeji-day-" has nine characters; what is left after cutting it is the date.
  await expect
    .poll(() => days.evaluateAll((rows) => rows.map((row) => row.dataset.testid?.slice(9))))
    .toEqual(found.map(({ date }) => date));
  await page.getByTestId('zeji-day-2025-11-27').getByText('感恩节').waitFor();
});

journey('the first event of a day is seen without scrolling', async ({ open }) => {
  // A backup is overdue, too: home says so below the events, not above them.
  const settings = { firstLaunchAt: '2025-08-01T04:00:00.000Z' };
  const page = await open({ settings, stored: SAMPLE_DATA });
  const expectInSight = async (event: string) => {
    const box = async (testId: string) => page.getByTestId(testId).boundingBox();
    // The tab bar covers the bottom of the window, so its upper edge is where sight ends. If it is
    // missing, the limit becomes 0 and the check fails instead of passing by chance.
    const tabs = (await box('tab-home'))?.y ?? 0;
    await expect
      .poll(async () => {
        // An event that isn't drawn yet counts as infinitely far down, so the poll goes on until
        // it appears.
        const { y, height } = (await box(event)) ?? { y: Infinity, height: 0 };
        return y + height;
      })
      .toBeLessThan(tabs);
  };
  await expectInSight('occurrence-e3-2025-10-06');
  await tap(page, 'tab-calendar', 'day-2025-10-13');
  await expectInSight('occurrence-e6-2025-10-13');
  await page.getByRole('button', { name: /^10月31日.*有日程/ }).waitFor();
});

journey('the wheels lead to a month far away', async ({ open }) => {
  const page = await open({ screen: 'calendar' });
  await page.getByTestId('calendar-title').click();
  const year = page.getByRole('spinbutton', { name: '年' });
  // PageUp takes off five years: 2025, 2020, 2015, 2010. The month then goes from October to
  // November, and its first day becomes the selected one.
  for (let turn = 0; turn < 3; turn += 1) await year.press('PageUp');
  await page.getByRole('spinbutton', { name: '月' }).press('ArrowDown');
  await page.getByTestId('picker-done').click();
  await page.getByText('2010 年 11 月', { exact: true }).waitFor();
  await page.locator('[data-testid=day-2010-11-01][aria-pressed=true]').waitFor();
});

journey('the whole almanac of today is one tap away', async ({ open }) => {
  // The year view is the stored choice, yet the summary on home has to lead to the day's almanac.
  // That detour must not overwrite the choice, which the tab shows at the end.
  const page = await open({ settings: { calendarView: 'year' }, now: '2025-10-21T00:30' });
  await page.getByTestId('almanac-summary').click();
  const almanac = page.getByTestId('almanac');
  await expect.poll(async () => (await almanac.boundingBox())?.y).toBeLessThan(200);
  // At 00:30 the 子 hour is this day's own, not the one from 23:00 on, which belongs to the next.
  await page.getByTestId('hours-toggle').click();
  // The 子 hour of the next day lies twelve double-hours later, which moves the ten stems on by
  // two, from 壬 to 甲. So the stem tells the two apart.
  await almanac.getByText('壬子', { exact: true }).waitFor();
  // The tab itself leads to the top of the view that was chosen last.
  await page.getByTestId('tab-calendar').click();
  await page.getByTestId('month-1').waitFor();
});

journey.for([
  { screen: 'jieqi', now: '2025-10-06T09:30', next: '2025-10-08 08:41' },
  // The winter solstice was the last solar term of the year.
  { screen: 'jieqi', now: '2025-12-23T09:30', next: '2026-01-05 16:23' },
  { screen: 'faith', now: '2025-10-28T09:30', next: '10/29 周三' },
])('$screen opens at what comes next: $next', async ({ screen, now, next }, { open }) => {
  const page = await open({ screen, now });
  const row = page.getByText(next);
  // The row exists in the list from the start; only its height on the screen shows that the page
  // has scrolled to it.
  await expect.poll(async () => (await row.boundingBox())?.y).toBeLessThan(700);
});

// Each row names a text that can only be right on the second day. The natal chart needs two taps
// more to reach the view that shows a date.
journey.for([
  { screen: 'calendar', shows: '2025-10-07' },
  { screen: 'daycard', shows: '10/7 周二' },
  { screen: 'datecalc', shows: '2025-10-07' },
  { screen: 'zeji', shows: '2025-10-07' },
  { screen: 'zodiac', shows: '2025-10-07' },
  { screen: 'natal', taps: ['natal-cast', 'natal-tab-transit'], shows: '2025-10-07' },
  { screen: 'ziwei', shows: '2025-10-07' },
])('$screen is left open overnight and goes on to the new day', async (left, { open }) => {
  // One of the sample people is set as the user, so that screens that read a birth have one to go
  // by.
  const settings = { selfId: 'a2' };
  const page = await open({ screen: startFor(left.screen), stored: SAMPLE_DATA, settings });
  await goTo(page, left.screen);
  await tap(page, ...(left.taps ?? []));
  await setClock(page, '2025-10-07T08:00');
  // The date may stand on a screen more than once, and waiting on several matches would fail,
  // hence the first.
  await page.getByText(left.shows).first().waitFor();
});

// The change falls within 21 January here, so on the 20th the sign is the same all day, while on
// the 21st the hour of birth decides.
journey.for([
  { now: '2004-01-20T09:30', said: '整天都在摩羯座' },
  { now: '2004-01-21T09:30', said: '要看出生时刻' },
])('where the Sun changes signs a day late, $now: $said', async ({ now, said }, { open }) => {
  const page = await open({ screen: 'zodiac', now });
  await page.getByText(said).waitFor();
});

journey('the date calculator keeps one question while the other is open', async ({ open }) => {
  const page = await open({ screen: 'datecalc' });
  const result = page.getByTestId('calc-result');
  // The end date is 100 days off at first, so one day more gives 101.
  await turn(page, 'calc-to', '日');
  await result.getByText('101 天').waitFor();
  await page.getByTestId('calc-swap').click();
  await page.getByTestId('calc-tab-shift').click();
  await page.getByText('100 天后').click();
  // From 6 October, 25 days are left in the month; with 30 in November and 31 in December that
  // makes 86, and 14 more lead to 14 January.
  await result.getByText('2026-01-14').waitFor();
  await page.getByTestId('calc-tab-between').click();
  // The two dates must still be swapped after the visit to the other tab, which is why the end now
  // comes before the start.
  await result.getByText('结束日期早于起始日期').waitFor();
});

journey('an empty hour of the week becomes an event', async ({ open }) => {
  const page = await open({
    screen: 'calendar',
    settings: { calendarView: 'week' },
    stored: SAMPLE_DATA,
  });
  // An hour is 40 high.
  await page.getByTestId('hours-2025-10-09').click({ position: { x: 20, y: 21.5 * 40 } });
  await page.getByTestId('event-title').fill('看牙');
  await page.getByTestId('event-save').click();
  const block = page.getByTestId('week-timeline').getByText('看牙');
  // The timeline is still scrolled to the evening; at the morning, the event would lie below its window.
  expect((await block.boundingBox())?.y).toBeLessThan(750);
  await block.click();
  expect(await page.getByTestId('event-start').innerText()).toContain('21:00');
});

journey('keys come to the events of a day before its empty hours', async ({ open }) => {
  const page = await open({
    screen: 'calendar',
    settings: { calendarView: 'day' },
    stored: SAMPLE_DATA,
  });
  await page.getByTestId('day-timeline').getByRole('button', { name: '中秋家宴' }).focus();
  // The next stop after one event must be the other event of the day, although the empty hours lie
  // on the same timeline.
  await page.keyboard.press('Tab');
  await page.locator('[aria-label*=取快递]:focus').waitFor();
  await page.getByTestId('hour-12').press('Enter');
  await page.getByTestId('event-start').getByText('12:00').waitFor();
});

journey('true solar time begins with the present hour of the place', async ({ open }) => {
  const page = await open({ screen: 'solartime', now: '2025-10-06T09:30' });
  await page.getByTestId('solar-time').getByText('09:30').waitFor();
  await page.getByTestId('solar-place').click();
  await page.getByTestId('city-search').fill('洛杉矶');
  await page.getByTestId('city-洛杉矶').click();
  // 09:30 in China is 01:30 in UTC, and Los Angeles in summer time is seven hours behind that:
  // 18:30 on the day before.
  await page.getByTestId('solar-time').getByText('18:30').waitFor();
  await page.getByTestId('solar-date').getByText('2025-10-05').waitFor();
  // In Los Angeles it is still the day before, until midnight there.
  await tap(page, 'solar-date-quick');
  await page.getByTestId('solar-date').getByText('2025-10-05').waitFor();
  // Fifteen hours earlier it is 00:30 in Los Angeles, so the date there has just changed to the
  // 6th.
  await setClock(page, '2025-10-06T15:30');
  await page.getByTestId('solar-date').getByText('2025-10-06').waitFor();
  // The whole app goes by that place from now on.
  await isStored(page, '"placeName":"洛杉矶","longitude":-118.24,"utcOffset":-8');
});

journey(
  'the hidden view of the calendar isn’t found by a search and can’t take the focus',
  async ({ open }) => {
    const page = await open({ screen: 'calendar' });
    // The browser searches on from the current selection, so a selection left by an earlier call
    // could hide a match. Clearing it makes each search start afresh.
    const seen = (text: string) =>
      page.evaluate((sought) => {
        getSelection()?.removeAllRanges();
        // The browser's own search, which the compiler doesn't know.
        return (globalThis as unknown as { find: (text: string) => boolean }).find(sought);
      }, text);
    // Focusing an element that can't take the focus does nothing and raises no error, so the
    // active element has to be compared afterwards.
    const isReached = (testId: string) =>
      page.getByTestId(testId).evaluate((button) => {
        button.focus();
        return document.activeElement === button;
      });
    // The year view is drawn after the month view.
    await page.getByTestId('month-3').waitFor({ state: 'attached' });
    expect([await seen('3 月'), await seen('当日详情')]).toEqual([false, true]);
    expect([await isReached('month-3'), await isReached('day-2025-10-07')]).toEqual([false, true]);

    await page.getByTestId('view-year').click();
    await page.getByTestId('month-3').waitFor();
    // The answers are exactly the reverse of those before: the view that was left has to be closed
    // to search and keys as well.
    expect([await seen('3 月'), await seen('当日详情')]).toEqual([true, false]);
    expect([await isReached('month-3'), await isReached('day-2025-10-07')]).toEqual([true, false]);
  },
);
