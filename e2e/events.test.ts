/*
 * Drives the events screen from a typed sentence or a filled form to what the list, the day detail
 * and localStorage hold afterwards. Journeys that set no time count from Monday 2025-10-06.
 * Sentences and half-written forms are kept in localStorage, so the tests wait with isStored
 * before a reload or a change of clock could overtake the write. Reads such as count() and
 * allInnerTexts() do not wait for an expected state, so a waitFor or a poll goes before them where
 * the screen is still changing.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { addDays } from '@/base/dates';
import { FULL_EVENT } from '@/daily/events/testEvent';
import { setClock, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { isStored, journey, turn } from './journey';

/** What the agenda shows at first. */
const agenda = async (page: Page) =>
  (await page.locator('[data-testid^=occurrence-]').allInnerTexts()).slice(0, 8);

journey('a sentence becomes an event, and stays in its box until then', async ({ open }) => {
  const page = await open();
  const box = page.getByTestId('quick-entry');
  await tap(page, 'tab-events');
  await page.getByRole('button', { name: '新建日程' }).waitFor();
  await box.fill('后天9点体检，提前12小时禁食，提前4小时禁水');
  // The sentence names 12 and 4 hours; the 15 minutes come on top, and the shortest lead time is
  // listed first.
  await page.getByText('提前 15 分钟提醒 · 提前 4 小时提醒 · 提前 12 小时提醒').waitFor();
  await box.fill('下周五9点体检，提前两天、一天、两小时、一小时提醒');
  // Four lead times are typed, and the one that finds no place is named instead of vanishing
  // silently.
  await page.getByText('没用上「提前 1 小时」').waitFor();
  await box.fill('明天下午3点到4点半陪妈妈复查 @市一院 提前1小时提醒');
  await isStored(page, '陪妈妈复查');

  // On the next day, the sentence's 明天 still means the day after it was typed.
  await setClock(page, '2025-10-07T09:30');
  await page.getByText('2025-10-07 周二（今天） · 15:00–16:30').waitFor();
  await page.reload();
  // The text ends at the bracket because the word after it depends on the clock: further down, the
  // same date is called 明天 again.
  await page.getByText('2025-10-07 周二（').waitFor();
  await page.getByRole('button', { name: '按这句话新建' }).click();
  expect(await page.getByTestId('event-title').inputValue()).toBe('陪妈妈复查');
  expect(await page.getByTestId('event-date').innerText()).toContain('2025-10-07 周二');
  // Leaving the form without saving keeps the sentence in the box; saving it is what empties the
  // box further down.
  await tap(page, 'back');
  expect(await box.inputValue()).toContain('陪妈妈复查');

  await box.press('Enter');
  await tap(page, 'event-save');
  await page.getByText('已保存：陪妈妈复查 · 明天 15:00').click();
  await page.getByTestId('day-detail').getByText('陪妈妈复查').waitFor();
  await tap(page, 'back');
  await page.getByText('明天 · 周二').waitFor();
  // The message about the saved event must not be there again after the way to the day and back.
  expect(await page.getByTestId('event-saved').count()).toBe(0);
  expect(await agenda(page)).toEqual(['15:00\n16:30\n陪妈妈复查\n市一院']);
  expect(await box.inputValue()).toBe('');
  // A second load shows that the emptied box was stored too, not just cleared on the screen.
  await page.reload();
  await page.getByText('陪妈妈复查').waitFor();
  expect(await box.inputValue()).toBe('');

  // Who is still up may mean the morning that comes next.
  await setClock(page, '2025-10-09T01:30');
  await box.fill('明早7点叫我起床');
  await page.getByText('2025-10-10 周五（明天，现在已是周四） · 07:00').waitFor();
  // At 01:30, one o'clock of the same night is half an hour ago: the day stays, and the preview
  // says that it has passed.
  await box.fill('今天凌晨1点看球');
  await page.getByText('2025-10-09 周四（今天，已经过去） · 01:00').waitFor();
  // 2025-10-09 is the 18th of the eighth lunar month, so the next 初八 falls in the ninth, on
  // 2025-10-28. A bare 3:00 is taken as 15:00, and the preview tells how to write the early hour.
  await box.fill('农历初八3:00抢票');
  await page.getByText('2025-10-28 周二（农历九月初八） · 15:00（凌晨请写 03:00）').waitFor();
  await box.fill('给外婆打电话');
  await box.press('Enter');
  await page.getByText('那句话里没读到日期').waitFor();
});

journey(
  'a sentence about a yearly day makes one event, and the form says so until it repeats',
  async ({ open }) => {
    const page = await open({ screen: 'events' });
    await page.getByTestId('quick-entry').fill('婆婆忌日农历正月初四');
    await page.getByTestId('quick-entry').press('Enter');
    await page.getByText('只有这一次').waitFor();
    await tap(page, 'event-repeat', 'choice-lunarYearly');
    await page.getByText('只有这一次').waitFor({ state: 'detached' });
  },
);

journey(
  'the form stores all that an event can have, and deletes it after a question',
  async ({ open }) => {
    const page = await open({ screen: 'events' });
    await tap(page, 'events-add', 'category-work', 'event-repeat', 'choice-monthlyNth1');
    await page.getByRole('button', { name: '间隔加一' }).click();
    // One step on each wheel takes the end from 11:00 to the 12:01 expected below.
    await turn(page, 'event-end', '时', '分');
    // One step makes 2025-10-07 the last day, so the series has a single occurrence, on Monday
    // 2025-10-06.
    await turn(page, 'event-until', '日');
    // The first choice is stored as remind, the added one in the list remindMore.
    await tap(page, 'event-remind', 'choice-5', 'event-remind-add', 'choice-60');
    const written = { title: '例会', location: '三楼', note: '带电脑' };
    for (const [field, text] of Object.entries(written)) {
      await page.getByTestId(`event-${field}`).fill(text);
    }
    await tap(page, 'event-save');
    const meeting = page.locator('[data-testid^=occurrence-]', { hasText: '例会' }).first();
    await meeting.waitFor();
    const [event] = await page.evaluate(() =>
      JSON.parse(localStorage.getItem('lanshu.events.v1') ?? '[]'),
    );
    expect(event).toMatchObject({
      ...{ ...written, category: 'work', repeat: 'monthlyNth', nth: 1, interval: 2 },
      ...{ end: '12:01', repeatUntil: '2025-10-07', remind: 5, remindMore: [60] },
    });
    // These two are set only when days of a series are left out or changed later.
    const later = ['exDates', 'series'];
    // Comparing the sets of keys works both ways: a field that FULL_EVENT gains fails here until
    // the form stores it, and so does a stored field that FULL_EVENT lacks.
    expect(new Set([...Object.keys(event), ...later])).toEqual(new Set(Object.keys(FULL_EVENT)));

    await meeting.click();
    await turn(page, 'event-start', '时');
    await tap(page, 'event-save');
    // It is the first day of the series, so the answer says nothing of earlier ones.
    await page.getByText('从这一次到 2025-10-07', { exact: true }).waitFor();
    // Going back closes the question but not the form, whose delete button is tapped next.
    await page.goBack();
    await tap(page, 'event-delete');
    await page.getByRole('button', { name: '全部删除' }).click();
    await meeting.waitFor({ state: 'detached' });
  },
);

journey('one day of a series is left out', async ({ open }) => {
  const page = await open({ screen: 'events', stored: SAMPLE_DATA });
  await page.getByTestId('occurrence-e1-2025-10-13').click();
  await page.getByText('只删 2025-10-13 这一次').click();
  await page.getByRole('button', { name: '删除', exact: true }).click();
  await page.getByTestId('events-add').waitFor();
  // The following week's meeting must be on the list first: count() does not wait, and a list not
  // yet drawn would also give 0.
  await page.getByTestId('occurrence-e1-2025-10-20').waitFor();
  expect(await page.getByTestId('occurrence-e1-2025-10-13').count()).toBe(0);
});

journey(
  'one meeting of a series is moved, and last month still has all of them',
  async ({ open }) => {
    const page = await open({ stored: SAMPLE_DATA });
    await tap(page, 'tab-events', 'occurrence-e1-2025-10-13');
    // One step on the day wheel moves the meeting from the 13th to the 14th.
    await turn(page, 'event-date', '日');
    await page.getByText('2025-10-14 周二').waitFor();
    // A double tap on "save" must not answer the question that it opens.
    await page.getByTestId('event-save').dblclick();
    await tap(page, 'choice-one');
    await page.getByTestId('occurrence-e1-2025-10-20').click();
    await turn(page, 'event-start', '时');
    // From the 20th on, the series starts an hour later, at 11:00; the days before must keep
    // 10:00.
    await tap(page, 'event-save', 'choice-later', 'tab-calendar');

    const meetings = page
      .getByTestId('day-detail')
      .locator('[data-testid^=occurrence-]', { hasText: '部门例会' });
    // Polls because the day detail may still show the previous day right after the tap. The first
    // five characters of an entry are its start, such as 10:00.
    const expectOn = async (day: string, hours: string[]) => {
      await tap(page, `day-${day}`);
      await expect
        .poll(async () => (await meetings.allInnerTexts()).map((text) => text.slice(0, 5)))
        .toEqual(hours);
    };
    await expectOn('2025-10-13', []);
    await expectOn('2025-10-14', ['10:00']);
    await expectOn('2025-10-20', ['11:00']);
    await page.getByRole('button', { name: '上个月' }).click();
    // The Mondays of September lie before both changes, so they show whether splitting the series
    // has touched its past.
    for (const day of ['08', '15', '22', '29']) await expectOn(`2025-09-${day}`, ['10:00']);
  },
);

journey('a calendar file carries the events to another device', async ({ open }) => {
  const old = await open({ screen: 'events', stored: SAMPLE_DATA });
  // Waiting begins before the taps, since an event fired earlier would be missed; the file chooser
  // below is handled likewise.
  const download = old.waitForEvent('download');
  await tap(old, 'events-more', 'events-export');
  const file = await download;

  // This app starts without stored events, so what its list shows can come from the file alone.
  const next = await open({ screen: 'events' });
  const chooser = next.waitForEvent('filechooser');
  await tap(next, 'events-more', 'events-import');
  await (await chooser).setFiles(await file.path());
  // The count of imported events is fixed at 7, while the numbers of those without a reminder and
  // of those left to the anniversaries may vary with the sample data.
  await next
    .getByText(
      /^导入了 7 条日程\n其中 \d 条没有提醒，点开就能加上\n\d+ 条（如「.+」）：是岚书的纪念日/,
    )
    .waitFor();
  await next.getByText('知道了').click();
  expect(await agenda(next)).toEqual(await agenda(old));
});

journey(
  'what is half written outlives a reload, and goes only when it is given up',
  async ({ open }) => {
    const page = await open({ screen: 'events' });
    await page.getByTestId('events-add').click();
    await page.getByTestId('event-title').fill('交房租');
    await isStored(page, '交房租');
    await page.reload();
    // With something written, going back asks whether to go on or give up.
    await page.getByTestId('back').click();
    await page.getByText('继续填写').click();
    expect(await page.getByTestId('event-title').inputValue()).toBe('交房租');
    await page.getByTestId('back').click();
    await page.getByText('放弃').click();
    await page.getByTestId('events-add').click();
    expect(await page.getByTestId('event-title').inputValue()).toBe('');
    // With the draft given up and nothing typed since, going back leads straight to the list,
    // without a question.
    await page.getByTestId('back').click();
    await page.getByTestId('events-add').waitFor();
  },
);

journey('the form of a new event that stays open overnight moves on to today', async ({ open }) => {
  const page = await open({ screen: 'calendar', now: '2025-10-06T21:15' });
  await tap(page, 'add-event');
  await page.getByTestId('event-title').fill('交房租');
  await setClock(page, '2025-10-07T08:00');
  // The date was never touched, so it follows the clock. Saving before it has moved would store
  // the event on 2025-10-06.
  await page.getByTestId('event-date').getByText('2025-10-07').waitFor();
  await tap(page, 'event-save', 'tab-events');
  await page.getByText('今天 · 周二').waitFor();
  expect(await agenda(page)).toEqual(['09:00\n10:00\n交房租']);
});

journey('two windows keep a half written event each', async ({ open }) => {
  const first = await open({ screen: 'events' });
  // A page of the same context shares localStorage with the first window, so the two drafts could
  // overwrite each other there.
  const second = await first.context().newPage();
  await second.goto(first.url());
  const written = [
    { page: first, title: '交房租' },
    { page: second, title: '看牙' },
  ];
  for (const { page, title } of written) {
    await page.getByTestId('events-add').click();
    await page.getByTestId('event-title').fill(title);
    await isStored(page, title);
  }
  // A new window goes on with the draft of the window that was closed.
  await first.close();
  const third = await second.context().newPage();
  await third.goto(new URL('/events', second.url()).href);
  // The form is open without a tap on events-add, and holds the closed window's draft, not the one
  // that the second window is still writing.
  expect(await third.getByTestId('event-title').inputValue()).toBe('交房租');
  await second.reload();
  expect(await second.getByTestId('event-title').inputValue()).toBe('看牙');
});

journey('what cannot be stored stays on the form, and is stored once', async ({ open }) => {
  const page = await open({ screen: 'events' });
  await page.getByTestId('events-add').click();
  await page.getByTestId('event-title').fill('交房租');
  await page.getByTestId('event-allday-true').click();
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, text) {
      if (key !== 'lanshu.events.v1') return setItem.call(this, key, text);
      // Puts the real setItem back before throwing, so just the first write of the events fails
      // and the second tap on save succeeds. Writes to other keys pass through meanwhile.
      Storage.prototype.setItem = setItem;
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await page.getByTestId('event-save').click();
  await page.getByText('没有保存成功').waitFor();
  await page.getByText('知道了').click();
  await page.getByTestId('event-save').click();
  await page.getByTestId('events-add').waitFor();
  // The whole list is compared, so a copy left by the failed attempt would show up as a second
  // entry.
  expect(await agenda(page)).toEqual(['全天\n交房租']);
});

journey('a list of many events goes on while one scrolls', async ({ open }) => {
  // Three events a day for 300 days: numbers 0 to 2 fall on 2025-10-06, and 899 on the 300th day.
  const events = Array.from({ length: 900 }, (_, index) => ({
    ...{ id: `e${index}`, title: `第${index}件` },
    date: addDays('2025-10-06', Math.floor(index / 3)),
  }));
  const page = await open({ screen: 'events', stored: { 'lanshu.events.v1': events } });
  // The wheel acts on what lies under the mouse, so the pointer has to rest on the list first.
  await page.getByText('第0件').hover();
  const inSight = async () => {
    // Scrolls to the end of what is drawn so far; the list draws more a little later.
    await page.mouse.wheel(0, 1_000_000);
    // Takes the first title whose top edge is below the top of the window: 第205件 gives 205. If
    // none is found, Number(undefined) is NaN, which fails the comparison, and the poll tries
    // again.
    const title = await page
      .getByText(/^第\d+件$/)
      .evaluateAll(
        (titles) => titles.find((each) => each.getBoundingClientRect().top > 0)?.textContent,
      );
    return Number(title?.slice(1, -1));
  };
  // A list that loses its place gets past 100, too, before it jumps back.
  await expect.poll(inSight, { interval: 300, timeout: 60_000 }).toBeGreaterThan(200);
});
