/*
 * Pins down the Chinese sentences of the voice feed on chosen dates, including how a countdown
 * moves on once its day is over. The expected texts also depend on the holiday and calendar data
 * behind the feed.
 */
import { expect, test } from 'vitest';
import { buildSiriFeed } from './voiceFeed';

/**
 * A feed of one day is enough, as its first entry is the day it was built for.
 */
const answersOn = (date: string, pins: string[] = []) =>
  buildSiriFeed(date, { pins }, 1).entries[0];

test.each([
  [
    '2026-02-14',
    '今天是2026年2月14日，星期六，农历腊月廿七，丙午年庚寅月己未日，也是情人节，调休要上班。黄历宜动土、入殓、嫁娶，忌开市、作灶。',
    '春节明天放假，2月15日开始，一共9天。',
    '下一个节气是雨水，在2月18日，距离今天还有4天，当前物候是鱼陟负冰，正值七九第2天。',
  ],
  [
    '2026-10-07',
    '今天是2026年10月7日，星期三，农历八月廿七，丙午年丁酉月甲寅日，法定假日放假。',
    '今天在国庆节假期中，一共放7天，今天是最后一天。',
    '下一个节气是寒露，在10月8日，就是明天，当前物候是水始涸。',
  ],
  [
    '2099-12-21',
    '',
    '之后的放假安排，这一版岚书还没有收录，公布后更新岚书就能看到。',
    '今天就是二十四节气中的冬至，当前物候是蚯蚓结，正值一九第1天。下一个节气是小寒，在1月5日，还有15天。',
  ],
])('asked on %s, the assistant tells the day, the days off and the season', (date, t, h, j) => {
  const answers = answersOn(date);
  // These two must match in full, while t only has to contain the expected part.
  expect(answers).toMatchObject({ h, j });
  expect(answers?.t).toContain(t);
});

// The last row pins something that doesn't exist, which leads to the same answer as having nothing
// to count down to.
test.each([
  ['2026-02-14', ['holiday'], '明天开始春节放假。'],
  ['2026-02-15', ['holiday'], '今天开始春节放假。'],
  ['2026-02-17', ['fest:春节'], '今天就是春节。'],
  [
    '2026-02-17',
    ['ann:deleted'],
    '还没有要倒数的事。打开岚书，在「我的」里点「倒数日」，挑一件事就行。',
  ],
])('on %s, with %j pinned, the countdown is told as “%s”', (date, pins, c) => {
  expect(answersOn(date, pins)).toMatchObject({ c });
});

test('what has passed on a later day gives way to what comes then', () => {
  const wedding = { id: 'w', title: '婚礼', date: '2026-02-15' } as never;
  const { entries } = buildSiriFeed('2026-02-14', {
    pins: ['event:w', 'fest:元宵节'],
    events: [wedding],
  });
  // No number of days was passed, so the default applies. The wedding is over on the third day,
  // February 16, and the second pin takes its place, 15 days before March 3.
  expect(entries).toHaveLength(60);
  expect(entries.slice(0, 3).map(({ c }) => c)).toEqual([
    '明天就是婚礼。',
    '今天就是婚礼。',
    '距离元宵节还有15天，是3月3日。',
  ]);
});
