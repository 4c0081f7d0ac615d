/*
 * Holds a set of stored records, each under its storage key, which startApp writes to the page's
 * local storage before the app runs. The dates lie around 2025-10-06, the day on which startApp
 * stops the clock by default, so that there are things overdue, due today and still to come. Other
 * scripts find records by their ids: the ways in screens.ts tap e1, a1 and a2, and e1 must fall on
 * 2025-10-06, which it does as a weekly event begun four weeks before. A to-do's list must be the
 * id of one under lists.
 */
import { addDays } from '@/dates';
import type { Start } from './app';

/**
 * Has to stand above SAMPLE_DATA, which reads it while the module loads; checked is a function
 * declaration and may come last. The longest habit reaches back 150 days, to 2025-05-10, and so
 * begins after this date.
 */
const SPRING = '2025-05-01T08:00:00.000Z';

/** What a user has entered after a while, for pictures that show more than empty lists. */
export const SAMPLE_DATA: Start['stored'] = {
  'lanshu.events.v1': [
    {
      id: 'e1',
      title: '部门例会',
      date: '2025-09-08',
      start: '10:00',
      end: '11:00',
      repeat: 'weekly',
      remind: 15,
      category: 'work',
      location: '三楼会议室',
    },
    {
      id: 'e2',
      title: '接外婆去复查',
      date: '2025-10-06',
      start: '14:30',
      end: '16:00',
      category: 'health',
      remind: 60,
      note: '带上医保卡和上次的片子',
    },
    {
      id: 'e7',
      title: '取快递',
      date: '2025-10-06',
      start: '09:25',
      end: '09:30',
      category: 'life',
    },
    { id: 'e3', title: '中秋家宴', date: '2025-10-06', category: 'family' },
    { id: 'e4', title: '初一上香', date: '2025-10-21', repeat: 'lunarMonthly', category: 'life' },
    {
      id: 'e5',
      title: '去杭州看桂花，顺路见老同学',
      date: '2025-10-11',
      start: '07:40',
      category: 'travel',
      remind: 1440,
    },
    {
      id: 'e6',
      title: '晨读',
      date: '2025-09-01',
      start: '06:30',
      end: '07:00',
      repeat: 'workdays',
      category: 'study',
    },
  ],
  'lanshu.anniversaries.v1': [
    {
      id: 'a1',
      name: '妈妈',
      kind: 'birthday',
      calendar: 'lunar',
      month: 8,
      day: 30,
      startYear: 1962,
      birthTime: '05:20',
      hourKnown: true,
      gender: 'female',
      placeName: '绍兴',
      longitude: 120.58,
      utcOffset: 8,
      remind: true,
      remindDaysBefore: 3,
    },
    {
      id: 'a2',
      name: '我',
      kind: 'birthday',
      calendar: 'solar',
      month: 10,
      day: 18,
      startYear: 1990,
      birthTime: '14:05',
      hourKnown: true,
      gender: 'male',
      placeName: '杭州',
      longitude: 120.16,
      utcOffset: 8,
      remind: false,
      remindDaysBefore: 0,
    },
    {
      id: 'a3',
      name: '结婚纪念日',
      kind: 'anniversary',
      calendar: 'solar',
      month: 10,
      day: 20,
      startYear: 2016,
      remind: true,
      remindDaysBefore: 7,
      milestones: true,
    },
    {
      id: 'a4',
      name: '小满',
      kind: 'birthday',
      calendar: 'solar',
      month: 2,
      day: 29,
      startYear: 2020,
      gender: 'female',
      remind: true,
      remindDaysBefore: 1,
    },
  ],
  'lanshu.notes.v1': {
    todos: [
      {
        id: 't1',
        title: '交房租',
        due: '2025-10-05',
        repeat: 'monthly',
        doneCount: 9,
        priority: 3,
      },
      {
        id: 't2',
        title: '给妈妈订生日蛋糕',
        due: '2025-10-06',
        time: '18:00',
        list: 'l1',
        priority: 2,
      },
      {
        id: 't3',
        title: '吃维生素',
        due: '2025-10-06',
        time: '08:30',
        repeat: 'daily',
        doneCount: 41,
      },
      {
        id: 't4',
        title: '把国庆照片整理好发到家庭群，挑十张洗出来寄给外婆',
        due: '2025-10-07',
        list: 'l1',
      },
      {
        id: 't5',
        title: '季度总结',
        due: '2025-10-11',
        repeat: 'workdays',
        list: 'l2',
        priority: 1,
      },
      { id: 't6', title: '换净水器滤芯' },
      { id: 't7', title: '买桂花糕', done: true, doneAt: '2025-10-05T09:00:00.000Z' },
      { id: 't8', title: '体检预约', done: true, doneAt: '2025-10-03T09:00:00.000Z', list: 'l1' },
    ],
    lists: [
      { id: 'l1', name: '家里' },
      { id: 'l2', name: '工作' },
    ],
    memos: [
      {
        id: 'm1',
        date: '2025-10-06',
        text: '中秋。外婆说今年的桂花开得晚，院子里还是一股甜味。',
        createdAt: '2025-10-06T01:00:00.000Z',
      },
      {
        id: 'm2',
        date: '2025-10-06',
        text: `晚饭的菜单：\n${['清蒸鲈鱼', '糖醋排骨', '芋艿烧肉', '毛豆炒丝瓜', '冬瓜汤', '桂花糕', '石榴'].join('\n')}`,
        createdAt: '2025-10-06T02:00:00.000Z',
      },
      { id: 'm3', date: '2025-10-01', text: '高铁上看完了半本书。' },
    ],
    habits: [
      { id: 'h1', name: '早睡', checks: checked(150, 7), remindAt: '22:30', createdAt: SPRING },
      { id: 'h2', name: '读书 30 分钟', checks: checked(90, 3), createdAt: SPRING },
      { id: 'h3', name: '快走', checks: checked(12, 5).slice(0, -1), createdAt: SPRING },
    ],
  },
};

/** A habit of so many days up to today, left out every so often. */
function checked(days: number, leftOut: number): string[] {
  // Counts back from today, which is 0, so the dates come newest first. The last day of every
  // group of leftOut days is dropped: checked(12, 5) drops 4 and 9 days back, 2025-10-02 and
  // 2025-09-27, and keeps ten dates from 2025-10-06 to 2025-09-25. The slice at h3 then takes off
  // the oldest of these. Today stays in as long as leftOut is above 1; with 1 no day would be
  // left. The longest run is leftOut - 1 days, so six for h1.
  return Array.from({ length: days }, (_, back) => back)
    .filter((back) => back % leftOut !== leftOut - 1)
    .map((back) => addDays('2025-10-06', -back));
}
