/*
 * Checks the calendar widget's feed: where its 400 days begin, and what single entries say on
 * ordinary and unusual dates.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { buildWidgetFeed, entryFor } from './dayFeed';

// The earlier of yesterday and the first of the month wins. On 2 March both are 1 March; on 1
// March yesterday lies in February, so the feed begins there.
test.each([
  ['2025-03-02', '2025-03-01'],
  ['2025-03-01', '2025-02-28'],
])('the feed of %s begins on %s and leaves no day out', async (today, from) => {
  const { entries } = await buildWidgetFeed(today, 'hans');
  expect(entries.map(({ d }) => d)).toEqual(
    Array.from({ length: 400 }, (_, index) => addDays(from, index)),
  );
});

test('a widget is told all that it shows of a day', () => {
  expect(entryFor('2025-10-06')).toEqual({
    d: '2025-10-06',
    w: '一',
    l: '八月十五',
    g: '乙巳年 乙酉月 戊申日',
    c: '中秋节',
    o: '休',
    s: '中秋节',
    k: 1,
    n: '国庆节、中秋节 放假 8 天',
    y: '冠笄 沐浴 出行 修造 动土',
    j: '嫁娶 开市 祭祀 祈福',
  });
});

test.each([
  ['a day of work in place of another', '2025-10-11', { o: '班', n: '距元旦放假 82 天 · 共 3 天' }],
  ['the begin of a lunar month', '2025-10-21', { c: '菊有黄花', s: '九月', k: 0, o: '' }],
  ['a day that suits nothing', '2024-04-06', { y: '无' }],
  ['a day that forbids nothing', '2024-01-14', { j: '' }],
  ['a year that is not announced', '2035-10-01', { o: '', n: '' }],
])('%s', (_, date, shown) => {
  // Only the keys named in the row are compared.
  expect(entryFor(date)).toMatchObject(shown);
});
