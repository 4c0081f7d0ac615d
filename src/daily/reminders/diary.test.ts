import { expect, test } from 'vitest';
import { dateText, timeText } from '@/base/dates';
import { normalizeSettings } from '@/core/settings';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { toggleCheck } from '@/daily/notes/habits';
import { type Notes, normalizeNotes } from '@/daily/notes/notes';
import { toggleTodo } from '@/daily/notes/todos';
import { planAll } from './plan';
import type { PlannedNotification } from './plannedNotification';

const anniversaries = [
  // The eighth month of 2027 has no 30th.
  { id: 'a', name: '外婆生日', calendar: 'lunar' as const, month: 8, day: 30, startYear: 1943 },
].map((each) => normalizeAnniversary({ ...each, remind: true, remindDaysBefore: 3 }));
const events = [
  normalizeEvent({ title: '回家的火车', date: '2027-10-01', start: '13:40', remind: 120 }),
];
const settings = normalizeSettings({ dailyBrief: true, festivalAlerts: { on: true } });
let notes = normalizeNotes({
  // Due on the last day of each month.
  todos: [{ id: 'rent', title: '交房租', due: '2027-08-31', time: '18:00', repeat: 'monthly' }],
  habits: [{ id: 'sleep', name: '早睡', remindAt: '22:00', checks: ['2027-09-23', '2027-09-24'] }],
});

const diary: string[] = [];
/** What the phone has been given; it goes on with that while the app is closed. */
let waiting: PlannedNotification[] = [];

function passUntil(moment: Date) {
  for (const { fireAt, title, body } of waiting) {
    const time = `${dateText(fireAt).slice(5)} ${timeText(fireAt)}`;
    if (fireAt <= moment) diary.push(`${time} 【${title}】${body}`);
  }
}

function openApp(time: string, use: (notes: Notes) => Partial<Notes> = () => ({})) {
  const moment = new Date(time);
  passUntil(moment);
  notes = { ...notes, ...use(notes) };
  waiting = planAll({ anniversaries, events, notes, settings }, moment);
}

test('a week, of which the app is closed for three days', () => {
  openApp('2027-09-25T19:00', ({ todos }) => ({
    todos: toggleTodo(todos, 'rent', '2027-09-25T11:00:00Z', '2027-09-25'),
  }));
  openApp('2027-09-26T21:00', ({ habits }) => ({
    habits: toggleCheck(habits, 'sleep', '2027-09-26'),
  }));
  openApp('2027-09-27T22:30');
  openApp('2027-10-01T12:00');
  passUntil(new Date('2027-10-02T00:00'));

  expect(diary).toEqual([
    // On Saturday evening the app is set up, and August's rent is ticked off.
    '09-25 20:00 【明天：调休上班】2027-09-26 周日 · 农历八月廿六 · 调休上班',
    '09-25 22:00 【打卡：早睡】已经连续 2 天，今天还没打卡',
    // On Sunday the user goes to bed early, and says so before being asked.
    '09-26 08:00 【八月廿六 周日 · 秋分后第3天】今天调休上班｜3天后外婆生日｜距国庆节放假还有5天｜宜 冠笄 沐浴 出行｜忌 嫁娶 开市',
    '09-26 09:00 【3 天后是外婆生日】第 84 个外婆生日 · 2027-09-29（八月廿九） · 本命年',
    '09-27 08:00 【八月廿七 周一 · 秋分后第4天】2天后外婆生日｜距国庆节放假还有4天｜宜 祭祀 出行｜忌 嫁娶 入宅',
    '09-27 22:00 【打卡：早睡】今天还没打卡',
    // From Tuesday to Thursday the app stays closed.
    '09-28 08:00 【八月廿八 周二 · 秋分后第5天】1天后外婆生日｜距国庆节放假还有3天｜宜 嫁娶 订盟 纳采｜忌 针灸 伐木',
    '09-28 22:00 【打卡：早睡】今天还没打卡',
    '09-29 08:00 【八月廿九 周三 · 秋分后第6天】今天是外婆生日｜距国庆节放假还有2天｜宜 出行 开市 交易｜忌 嫁娶 安葬',
    '09-29 09:00 【今天是外婆生日】第 84 个外婆生日 · 2027-09-29（八月廿九） · 本命年',
    '09-29 22:00 【打卡：早睡】今天还没打卡',
    '09-30 08:00 【九月初一 周四 · 秋分后第7天】距国庆节放假还有1天｜宜 祭祀 沐浴 修饰垣墙｜忌 斋醮 嫁娶',
    '09-30 18:00 【待办：交房租】2027-09-30 18:00',
    '09-30 20:00 【明天：国庆节】2027-10-01 周五 · 农历九月初二 · 国庆节',
    '09-30 22:00 【打卡：早睡】今天还没打卡',
    // On Friday it is opened at noon.
    '10-01 08:00 【九月初二 周五 · 国庆节】今日1项日程：13:40 回家的火车｜国庆节假期中｜宜 嫁娶 造车器 安机械｜忌 纳采 订盟',
    '10-01 11:40 【回家的火车】2 小时后开始 · 13:40 · 2027-10-01',
    '10-01 22:00 【打卡：早睡】今天还没打卡',
  ]);
});
