/*
 * Plays through to-dos, memos and habits as a user would, with attention to what must outlast a
 * reload, a closed window or midnight. Journeys start from an empty store, from `SAMPLE_DATA` or
 * from a few records under `lanshu.notes.v1`, and judge the result by the text on the page.
 * Without a `now` the day is 2025-10-06, so 2025-10-07 reads as 明天. Where a reload must find a
 * text again, `isStored` often comes first. Steps build on each other within a journey, so their
 * order matters.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { setClock, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { isStored, journey, turn } from './journey';

/** The to-dos in their order, each with its state. */
const todos = async (page: Page) => {
  // `all` takes the rows of this very moment and waits for none, so a caller that expects a change
  // has to poll.
  const rows = await page.getByRole('checkbox').all();
  return Promise.all(
    rows.map(async (row) => [await row.getAttribute('aria-label'), await row.isChecked()]),
  );
};

journey('several to-dos are written in one go, and one is done', async ({ open }) => {
  const page = await open({ screen: 'notes' });
  await page.getByTestId('todo-new').click();
  // The field keeps the focus, so that the next title can be typed at once.
  for (const title of ['买菜', '看牙']) {
    await page.keyboard.type(title);
    await page.keyboard.press('Enter');
  }
  await page.keyboard.type('交房租');
  await page.getByTestId('todo-due-2025-10-07').click();
  await page.getByTestId('todo-new-add').click();
  // No click on the field is needed, as the focus has to be back in it after the add button too.
  await page.keyboard.type('给妈妈打');
  await page.getByRole('checkbox', { name: '买菜' }).click();
  // Three to-dos less the finished one make two; the half-typed one doesn't count.
  await page.getByText('还有 2 件没做').waitFor();

  // The reload could otherwise come before the draft is in storage.
  await isStored(page, '给妈妈打');
  await page.reload();
  // The half-typed to-do is still there, and the finished one is folded away.
  expect(await page.getByTestId('todo-new').inputValue()).toBe('给妈妈打');
  // The to-do with a due date stands before the one without, although it was typed last.
  expect(await todos(page)).toEqual([
    ['完成「交房租」', false],
    ['完成「看牙」', false],
  ]);
  await page.getByTestId('todos-done').click();
  expect(await todos(page)).toContainEqual(['完成「买菜」', true]);
});

journey('rent that is paid comes back next month', async ({ open }) => {
  const page = await open({ screen: 'notes', stored: SAMPLE_DATA });
  await page.getByText('1 件过期').waitFor();
  await page.getByRole('button', { name: '交房租, 优先级 高' }).waitFor();
  const rent = page.getByRole('checkbox', { name: '交房租' });
  const isPaid = (paid: boolean) => expect.poll(() => rent.isChecked()).toBe(paid);
  // A double tap, as from a shaking hand, ticks it only once.
  await rent.dblclick();
  // The due day moves on by one month, from 10/5 to 11/5, and the count goes from 9 to 10. A
  // second tap that counted would have undone this.
  await page.getByText('下次 11/5 周三 · 每月 · 已完成 10 次').waitFor();
  // The user takes the tick back, and then ticks it again after all.
  await isPaid(true);
  // The key goes to the focused element, so the checkbox must keep the focus when its row is drawn
  // anew.
  await page.keyboard.press('Space');
  await page.getByText('10/5 周日 · 每月 · 已完成 9 次').waitFor();
  await isPaid(false);
  await page.keyboard.press('Space');
  await isPaid(true);
  // A look at another tab must not make the fresh tick disappear.
  await page.getByTestId('notes-tab-habit').click();
  await page.getByTestId('notes-tab-todo').click();
  await isPaid(true);
  await page.getByTestId('todo-t1').click();
  await page.getByTestId('todo-list-l1').click();
  await turn(page, 'todo-time', '时', '分');
  // A to-do without a time starts the wheels at 09:00, so one hour and one minute more give 10:01.
  await page.getByTestId('todo-time').getByText('10:01').waitFor();
  await page.getByTestId('todo-close').click();
  await page.getByTestId('list-l1').click();
  await page.getByText('交房租').waitFor();
  expect(await page.getByText('季度总结').count()).toBe(0);
  // Written while the list is chosen, the new to-do has to belong to that list, or it wouldn't
  // show up here.
  await page.getByTestId('todo-new').fill('交水费');
  await page.getByTestId('todo-new').press('Enter');
  await page.getByRole('checkbox', { name: '交水费' }).waitFor();
});

journey('a note is written for a day of the calendar, and found again', async ({ open }) => {
  const page = await open({ screen: 'calendar', stored: SAMPLE_DATA });
  await page.getByText('给妈妈订生日蛋糕 吃维生素').waitFor();
  await page.getByTestId('day-2025-10-08').click();
  await page.getByText('2025-10-08 星期三').waitFor();
  await page.getByTestId('day-head').getByText('后天').waitFor();
  await page.getByTestId('almanac').getByText('钗钏金').waitFor();
  await page.getByTestId('add-memo').click();
  // One day on and one day back end at 2025-10-08 again, the day the memo is then written for.
  for (const name of ['后一天', '前一天']) await page.getByRole('button', { name }).click();
  await page.getByTestId('memo-new').fill('寒露，早晚凉了');
  await page.getByTestId('memo-save').click();
  await page.getByTestId('back').click();
  await page.getByText('寒露，早晚凉了').waitFor();
  await page.getByTestId('add-event').click();
  // The event form takes over the day that is chosen in the calendar.
  await page.getByTestId('event-date').getByText('2025-10-08').waitFor();
  await page.getByTestId('event-title').fill('看日出');
  // The second tap comes when the form has closed and the tab bar is where its button was.
  await page.getByTestId('event-save').dblclick({ delay: 100 });
  // The day is still in view, so the second tap has not led away to another tab.
  await page.getByTestId('day-detail').getByText('看日出').waitFor();

  // `goto` loads the app anew, so the memo is found from storage and not from the memory of the
  // old page.
  await page.goto(new URL('/notes', page.url()).href);
  await page.getByTestId('notes-tab-memo').click();
  await page.getByTestId('memo-search').fill('早晚');
  await page.getByText('2025-10-08').waitFor();
});

journey('a habit is checked with one tap, and a forgotten day made good', async ({ open }) => {
  const page = await open({ screen: 'notes', stored: SAMPLE_DATA });
  await page.getByTestId('notes-tab-habit').click();
  await page.getByTestId('habit-new').fill('写日记');
  await page.getByTestId('habit-new').press('Enter');
  await page.getByRole('checkbox', { name: '写日记，今天打卡' }).click();
  await page.getByText('连续 1 天 · 最长 1 天 · 共 1 天').click();
  // The tick for 10月5日 joins the one for today, which makes the run two days long.
  await page.getByRole('checkbox', { name: '写日记 10月5日' }).click();
  await turn(page, 'habit-time', '分');
  // The month is counted from the first ticked day, not from the 1st: 10/5 and 10/6 are two days,
  // both done, hence 100%.
  await page.getByText('2025 年 10 月 · 2 天 / 2 天 · 100%').waitFor();
  await isStored(page, '21:01');
  await page.reload();
  await page.getByTestId('notes-tab-habit').click();
  await page.getByText('连续 2 天 · 最长 2 天 · 共 2 天').click();
  await page.getByTestId('habit-time').getByText('21:01').waitFor();
});

journey('the first tap after a night is for the new day', async ({ open }) => {
  const page = await open({ screen: 'notes', now: '2025-10-06T22:00' });
  await page.getByTestId('notes-tab-habit').click();
  await page.getByTestId('habit-new').fill('写日记');
  await page.getByTestId('habit-new').press('Enter');
  const habit = page.getByRole('checkbox', { name: '写日记，今天打卡' });
  await habit.click();
  await page.getByText('共 1 天').waitFor();
  // Unlike `setClock`, this leaves the app's own timers to their time.
  const sleepUntil = (now: string) => page.clock.setFixedTime(`${now}+08:00`);
  await sleepUntil('2025-10-07T08:00');
  // The page may still show last night's tick. The tap has to add the new day, giving 2, and not
  // take the old tick away, which would give 0.
  await habit.click();
  await page.getByText('共 2 天').waitFor();
  await sleepUntil('2025-10-08T08:00');
  // The keyboard takes another way to the same checkbox, and has to notice the new day as well.
  await habit.press('Enter');
  await page.getByText('共 3 天').waitFor();
});

journey('rubbish that is put off to tomorrow for once comes back on Mondays', async ({ open }) => {
  const rubbish = { id: 'r', title: '倒垃圾', due: '2025-10-06', time: '10:30', repeat: 'weekly' };
  const page = await open({
    screen: 'notes',
    stored: { 'lanshu.notes.v1': { todos: [rubbish] } },
  });
  // One wrong tap, which the next one makes good.
  await tap(page, 'todo-r', 'todo-due-none');
  // Without a due date there is no time to choose, so the field for it goes away.
  await page.getByTestId('todo-time').waitFor({ state: 'detached' });
  // Picking the day again has to bring back 10:30 and the weekly repeat, which the text further
  // down shows.
  await tap(page, 'todo-due-2025-10-06');
  const tomorrow = page.getByTestId('todo-due-2025-10-07');
  await tomorrow.click();
  await page.getByText('改哪几次？').waitFor();
  // Going back closes the question without an answer and leaves the to-do on its old day.
  await page.goBack();
  await page.getByText('今天 10:30 · 每周').waitFor();
  await tomorrow.click();
  await page.getByText('只改这一次').click();
  await page.getByText('明天 10:30 · 每周').waitFor();
  await page.getByRole('checkbox').click();
  // The series still counts from its own Monday: 10/6 + 7 days is 10/13, whereas the moved day
  // would have led to Tuesday, 10/14.
  await page.getByText('下次 10/13 周一 10:30').waitFor();
});

journey('to-dos, memos and habits are corrected in place', async ({ open }) => {
  const page = await open({ screen: 'notes', stored: SAMPLE_DATA });
  await page.getByTestId('todo-new').click();
  await page.getByTestId('todo-t1').click();
  // The options of the new to-do have closed; these belong to the one that was opened.
  expect(await page.getByTestId('todo-priority').count()).toBe(1);
  await page.getByTestId('todo-title').fill('交房租和水费');
  // Two turns of the day wheel lead from 10/5 to 10/7, which is 明天.
  await turn(page, 'todo-due-other', '日', '日');
  await tap(page, 'choice-later', 'todo-priority-1', 'todo-repeat', 'choice-weekly');
  await page.getByTestId('todo-close').click();
  await page.getByText('! 交房租和水费', { exact: true }).waitFor();
  // The count of 9 stays with the to-do although its day and its repeat have changed.
  await page.getByText('明天 · 每周 · 已完成 9 次').waitFor();

  await page.getByTestId('notes-tab-memo').click();
  await page.getByTestId('memo-search').fill('甜味');
  await page.getByTestId('memo-m1-change').click();
  await page.getByTestId('memo-text').fill('中秋，月亮很圆。');
  // The same button ends the change. Until then the memo stays in view, though its new text no
  // longer has the 甜味 that was searched for.
  await page.getByTestId('memo-m1-change').click();
  await page.getByText('没有找到这样的记事。').waitFor();

  await page.getByTestId('notes-tab-habit').click();
  await page.getByTestId('habit-h1').click();
  const name = page.getByTestId('habit-name');
  // Read before the field is emptied, since an empty name is not kept and the old one has to
  // return.
  const before = await name.inputValue();
  await name.fill('');
  await page.getByTestId('habit-h1').click();
  await page.getByRole('checkbox', { name: before }).waitFor();
  await page.reload();
  await page.getByText('交房租和水费').waitFor();
  await page.getByTestId('notes-tab-memo').click();
  await page.getByText('中秋，月亮很圆。').waitFor();
});

journey(
  'a memo keeps what was typed when its page closes in the middle of a word',
  async ({ open }) => {
    const page = await open({ screen: 'notes', stored: SAMPLE_DATA });
    await page.getByTestId('notes-tab-memo').click();
    await page.getByTestId('memo-search').fill('甜味');
    await page.getByTestId('memo-m1-change').click();
    // The caret goes behind the existing text, so that the typed words are added to it.
    await page.getByTestId('memo-text').press('End');
    await page.keyboard.type('，一路都是桂花');
    // The second page shares the storage of the first. It is opened beforehand, so the context
    // still has a page when the first one closes.
    const next = await page.context().newPage();
    await page.close();
    await next.goto(page.url());
    await next.getByTestId('notes-tab-memo').click();
    // Nothing ended the change on the first page, so the words can only be found if they were kept
    // while typing.
    await next.getByTestId('memo-search').fill('一路都是桂花');
    await next.getByTestId('memo-m1-change').waitFor();
  },
);

journey('what is being saved while its page closes is still there', async ({ open }) => {
  const page = await open({ screen: 'notes' });
  const next = await page.context().newPage();
  await next.goto(page.url());
  // This window now holds the lock for storing, so the first page can't store its notes.
  await next.evaluate(() => {
    // The promise never settles, so the lock is held until this document goes away, which happens
    // at the reload below.
    navigator.locks.request('lanshu.store', () => new Promise(() => {}));
  });
  await page.bringToFront();
  await page.getByTestId('todo-new').fill('看牙');
  await tap(page, 'todo-due-2025-10-07', 'todo-priority-3', 'todo-new-add', 'notes-tab-memo');
  await page.getByTestId('memo-new').fill('桂花开了');
  await tap(page, 'memo-save');
  // The emptied field shows that the app has taken the memo, although it can't be stored yet.
  await expect.poll(() => page.getByTestId('memo-new').inputValue()).toBe('');
  await page.close();
  // The reload frees the lock and lets the app start again with what the closed page has left
  // behind.
  await next.reload();
  // The to-do comes back as a draft in its field, and Enter adds it with the date and priority
  // that were chosen.
  await next.getByTestId('todo-new').press('Enter');
  await next.getByText('!!! 看牙').waitFor();
  // 明天 may also stand elsewhere on the page, so the last match is taken.
  await next.getByText('明天', { exact: true }).last().waitFor();
  await tap(next, 'notes-tab-memo');
  expect(await next.getByTestId('memo-new').inputValue()).toBe('桂花开了');
});

journey('notes that stay open overnight go on with the new day', async ({ open }) => {
  const page = await open({ screen: 'notes', now: '2025-10-06T22:00' });
  const add = async (title: string) => {
    await page.getByTestId('todo-new').fill(title);
    await page.getByTestId('todo-new').press('Enter');
  };
  await page.getByTestId('todo-new').click();
  await page.getByTestId('todo-due-2025-10-06').click();
  await add('买菜');
  await setClock(page, '2025-10-07T08:00');
  await add('看牙');
  // 买菜 was due on 10-06, so the one due today is 看牙: the day picked for the first to-do was kept
  // for the next and moved on to 10-07.
  await page.getByText('今天到期 1 件').waitFor();

  await page.getByTestId('notes-tab-memo').click();
  await setClock(page, '2025-10-08T23:58');
  await page.getByText('2025-10-08（今天）').waitFor();
  await page.getByTestId('memo-new').fill('寒露，早晚凉了');
  await setClock(page, '2025-10-09T00:02');
  await page.getByTestId('memo-save').click();
  // The memo is kept for the day on which it was begun, and the page goes on to the new day.
  await page.getByText('2025-10-09（今天）').waitFor();
  const memo = page.getByText('寒露，早晚凉了');
  await memo.waitFor();
  // The new day has no memos, but a link to the last day with some.
  await tap(page, 'notes-tab-todo', 'notes-tab-memo');
  await memo.waitFor({ state: 'detached' });
  await tap(page, 'memo-last');
  await memo.waitFor();

  // Now from the calendar, which is at today, and with a reload, as when a phone has ended the app.
  await page.goto(new URL('/calendar', page.url()).href);
  // The freshly loaded page is at 10-06 again, so the clock has to be set forward anew.
  await page.getByText('2025-10-06 星期一').waitFor();
  await setClock(page, '2025-10-09T22:00');
  // The calendar had today chosen, and therefore moves along to the new day by itself.
  await page.getByText('2025-10-09 星期四').waitFor();
  await tap(page, 'add-memo');
  await page.getByTestId('memo-new').fill('桂花谢了');
  await isStored(page, '桂花谢了');
  await page.reload();
  // The memo form is open again after the reload, with no tap on `add-memo`.
  await page.getByTestId('memo-save').waitFor();
  await setClock(page, '2025-10-10T08:00');
  await tap(page, 'memo-save');
  // Both memos contain 了, so the search shows them together.
  await page.getByTestId('memo-search').fill('了');
  // The page's own day, then those of the memos.
  const days = page.getByText(/^2025-10-\d\d$/);
  // The draft saved on the morning of 10-10 still counts for 10-09, the day it was begun. The days
  // of the memos run from the newest to the oldest.
  const expected = ['2025-10-10', '2025-10-09', '2025-10-08'];
  await expect.poll(() => days.allInnerTexts()).toEqual(expected);
});

journey('a memo that is being changed at midnight stays until it is finished', async ({ open }) => {
  const memos = [{ id: 'm', date: '2025-10-06', text: '桂花', createdAt: '2025-10-06T10:00:00Z' }];
  const stored = { 'lanshu.notes.v1': { memos } };
  const page = await open({ screen: 'notes', stored, now: '2025-10-06T23:59' });
  await tap(page, 'notes-tab-memo', 'memo-m-change');
  await page.getByTestId('memo-text').press('End');
  await setClock(page, '2025-10-07T00:01');
  // The key press goes to whatever has the focus, so the open field must not be replaced when the
  // day changes.
  await page.keyboard.type('开');
  await page.getByText('2025-10-07（今天）').waitFor();
  await page.keyboard.type('了');
  await page.getByTestId('memo-new').fill('冷了');
  await tap(page, 'memo-save');
  await page.getByText('冷了', { exact: true }).waitFor();
  // 桂花 plus the two typed characters: neither midnight nor the saving of another memo has cost a
  // letter.
  expect(await page.getByTestId('memo-text').inputValue()).toBe('桂花开了');
  await tap(page, 'memo-m-change');
  // Once finished, the memo goes to its own day, 10-06, and leaves the page of 10-07.
  await page.getByTestId('memo-m-change').waitFor({ state: 'detached' });
  await page.getByText('冷了', { exact: true }).waitFor();
});

journey('a page that stays open for days ticks the medicine that is tapped', async ({ open }) => {
  // Ids such as `constructor` and `__proto__` name inherited members of plain objects, so a
  // careless lookup by id would find something for a to-do that has no entry.
  const medicine = (id: string, title: string, time: string) => ({
    ...{ id, title, time, due: '2025-10-05' },
    repeat: 'daily',
  });
  const page = await open({
    now: '2025-10-05T21:00',
    stored: {
      'lanshu.notes.v1': {
        todos: [
          // A backup may bring any ids.
          medicine('constructor', '降压药', '08:00'),
          medicine('__proto__', '钙片', '13:00'),
          medicine('c', '降脂药', '20:00'),
        ],
      },
    },
  });
  await tap(page, 'tab-tools', 'tool-notes');
  const lookAway = () => tap(page, 'notes-tab-habit', 'notes-tab-todo');
  const row = (title: string) => page.getByRole('checkbox', { name: title });
  const ticked = async () => (await todos(page)).map(([, isTicked]) => isTicked);
  // The label of a repeating to-do has three characters before the title and four after it, which
  // are cut off here.
  const names = async () => (await todos(page)).map(([name]) => String(name).slice(3, -4));
  const inOrder = ['降压药', '钙片', '降脂药'];
  for (const title of inOrder) await row(title).click();
  await expect.poll(ticked).toEqual([true, true, true]);

  await setClock(page, '2025-10-06T08:05');
  // All three were ticked for 10-05, and the new day brings their next turn.
  await expect.poll(ticked).toEqual([false, false, false]);
  await row('降压药').click();
  await expect.poll(ticked).toEqual([true, false, false]);
  // A ticked row keeps its place for now, so that the next tap doesn't hit another medicine.
  expect(await names()).toEqual(inOrder);

  // The user isn't sure whether it was ticked, and taps again.
  await setClock(page, '2025-10-06T12:30');
  // On return the row stands for its next turn, tomorrow at 08:00. A tap would tick that one off
  // in advance, which is why a question comes first.
  await lookAway();
  await row('降压药').click();
  await page.getByText('今天已经做过了。明天的也算做完吗？').waitFor();
  await page.getByRole('button', { name: '取消' }).click();
  await page.getByText('明天 08:00').waitFor();
  await row('钙片').click();
  // This pill was still open for today, so taking it half an hour early, at 12:30, needs no
  // question.
  await page.getByText('下次 明天 13:00').waitFor();

  // The evening's pill was forgotten, so it is ticked twice on the next day, without a question.
  await setClock(page, '2025-10-07T08:05');
  // The rows now stand by due time: 降脂药 from 10-06 20:00, then 降压药 at 08:00 and 钙片 at 13:00 on
  // 10-07.
  await expect.poll(names).toEqual(['降脂药', '降压药', '钙片']);
  await row('降脂药').click();
  // The first tick settles only the missed evening of 10-06; the one of 10-07 remains to be done.
  await page.getByText('下次 今天 20:00').waitFor();
  await setClock(page, '2025-10-07T20:05');
  await lookAway();
  await row('降脂药').click();
  await page.getByText('下次 明天 20:00').waitFor();
});

journey('what was chosen for a half-written note stays with its words', async ({ open }) => {
  const page = await open({
    stored: { 'lanshu.notes.v1': { lists: [{ id: 'l', name: '家里' }] } },
  });
  await tap(page, 'tab-tools', 'tool-notes', 'list-l');
  await page.getByTestId('todo-new').fill('给妈妈打电话');
  await tap(page, 'todo-due-2025-10-07', 'todo-priority-3');
  // The time picker is closed without a turn of its wheels, which gives 09:00.
  await tap(page, 'todo-time', 'todo-picker-done', 'todo-repeat', 'choice-weekly');
  // One wrong tap, which the next one makes good.
  await tap(page, 'todo-due-none', 'todo-due-2025-10-07');
  await tap(page, 'notes-tab-memo');
  await page.getByTestId('memo-new').fill('桂花开了');
  await page.getByRole('button', { name: '前一天' }).click();
  // The previous day of 10-06 must be stored as part of the draft before the reload.
  await isStored(page, '"memoDate":"2025-10-05"');

  await page.reload();
  await tap(page, 'notes-tab-memo');
  await page.getByText('2025-10-05', { exact: true }).waitFor();
  // A new text is still written for the picked day.
  await page.getByTestId('memo-new').fill('');
  await page.getByTestId('memo-new').fill('桂花谢了');
  await page.getByText('2025-10-05', { exact: true }).waitFor();
  await tap(page, 'memo-save', 'notes-tab-todo');
  await page.getByTestId('todo-new').press('Enter');
  // Date, time, repeat and list have all come through the reload, and also through the moment
  // without a date.
  await page.getByText('明天 09:00 · 每周 · 家里').waitFor();
  await page.getByText('!!! 给妈妈打电话').waitFor();
});

journey('notes that cannot be read yet cannot be written over', async ({ open }) => {
  const page = await open({ screen: 'home', stored: SAMPLE_DATA });
  await page.evaluate(() => {
    // The original method is kept aside, since the replacement calls it for other keys and would
    // otherwise call itself without end.
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      if (key === 'lanshu.notes.v1') throw new DOMException('locked', 'SecurityError');
      return getItem.call(this, key);
    };
  });
  // The notes are reached by taps because a full page load would bring back the original
  // `getItem`.
  await page.getByTestId('tab-tools').click();
  await page.getByText('待办 · 记事 · 打卡').click();
  await page.getByTestId('record-trouble').waitFor();
  // Without a text field nothing new can be typed that might replace the unread notes.
  expect(await page.getByRole('textbox').count()).toBe(0);
});
