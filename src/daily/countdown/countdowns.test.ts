/*
 * Checks what is counted down to on given days: one countdown looked up by its key, the list of
 * what can be pinned, the feed of pinned or picked ones, and the documents made from them. The
 * cases share one set of anniversaries and events, except the two about series, which bring their
 * own events. A document is read again on later days from its stored dates alone.
 */
import { expect, test } from 'vitest';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { buildCountdownAll, buildCountdownDocument, countdownIn } from './countdownDocument';
import { buildCountdownFeed, countdownCandidates, countdownOn } from './countdowns';

const TODAY = '2025-10-02';

const anniversaries = [
  { id: 'ming', name: '小明', month: 3, day: 1, startYear: 2026 },
  { id: 'ma', name: '妈妈', calendar: 'lunar', month: 8, day: 15, startYear: 1962 },
  { id: 'said', name: 'Birthday of Ming', month: 12, day: 1 },
  { id: 'wedding', name: '结婚', kind: 'anniversary', month: 10, day: 20, startYear: 2016 },
].map((each) => normalizeAnniversary({ kind: 'birthday', calendar: 'solar', ...each } as never));

/**
 * The colon in "a:b" shows that a key is split at its first colon only. The last two lie 366 and
 * 367 days after TODAY, on either side of the limit for events on offer.
 */
const events = [
  { id: 'over', title: '看牙', date: '2025-10-01' },
  { id: 'a:b', title: '👨‍👩‍👧团圆饭，在老地方吃', date: '2025-10-05', start: '18:30' },
  { id: 'near', title: '一年零一天', date: '2026-10-03' },
  { id: 'far', title: '一年零两天', date: '2026-10-04' },
].map(normalizeEvent);

const own = { anniversaries, events };

// The text joins title, date and sub, so an empty sub leaves a space at the end. "Birthday of
// Ming" has 16 characters, over the limit of 12, and keeps 11 with an ellipsis.
test.each([
  // One that already runs is over for who counts the days; one that begins today is not.
  ['holiday', TODAY, '元旦放假 2026-01-01 共 3 天', 91],
  ['holiday', '2025-10-01', '国庆节、中秋节放假 2025-10-01 共 8 天', 0],
  ['holiday', '2099-01-01', null],
  ['ann:ma', TODAY, '妈妈生日 2025-10-06 农历八月十五 · 第 63 个', 4],
  ['ann:ming', TODAY, '小明生日 2026-03-01 ', 150],
  ['ann:said', TODAY, 'Birthday of… 2025-12-01 ', 60],
  ['ann:wedding', TODAY, '结婚 2025-10-20 9 周年', 18],
  ['ann:deleted', TODAY, null],
  ['event:a:b', TODAY, '👨‍👩‍👧团圆饭，在老… 2025-10-05 18:30', 3],
  ['event:far', TODAY, '一年零两天 2026-10-04 ', 367],
  ['event:over', TODAY, null],
  ['fest:中秋', TODAY, '中秋节 2025-10-06 农历八月十五', 4],
  ['moon:full', TODAY, null],
])('%s seen from %s is %s', (key, today, text, daysLeft = undefined) => {
  const found = countdownOn(today, key, own);
  expect(found && `${found.title} ${found.date} ${found.sub}`).toBe(text);
  // Rows that expect null have no fourth value; it defaults to undefined, which is also what a
  // missing countdown gives here.
  expect(found?.daysLeft).toBe(daysLeft);
});

test('a day of a series that says more than the others is still its next one', () => {
  const later = { id: 'yearly', title: '全家体检', date: '2026-11-01', repeat: 'yearly' };
  const checkups = { id: 'yearly.part', title: '体检', date: '2024-11-01', series: 'yearly' };
  const fasting = { title: '体检，空腹', date: '2025-11-01', series: 'yearly' };
  // The earlier part leaves out 2025-11-01 and the fasting day stands in for it. That day is found
  // as the next one, but takes its title from the part whose exDates name it, and its key from the
  // event that was asked for.
  const events = [
    later,
    { ...later, ...checkups, repeatUntil: '2025-11-01', exDates: ['2025-11-01'] },
    { ...fasting, seriesDay: '2025-11-01' },
  ].map(normalizeEvent);
  const own = { anniversaries, events };
  const next = { key: 'event:yearly', title: '体检', date: '2025-11-01' };
  expect(countdownOn(TODAY, 'event:yearly', own)).toMatchObject(next);
  const offered = countdownCandidates(TODAY, own).filter(({ kind }) => kind === 'event');
  expect(offered).toMatchObject([next]);
});

test('a series whose title changes from a day on is one thing, and comes next in its earlier part', () => {
  const meeting = { id: 'weekly', title: '项目例会', date: '2025-10-23', repeat: 'weekly' };
  const before = { id: 'weekly.part', series: 'weekly', title: '部门例会', date: '2025-09-04' };
  // The earlier part runs on Thursdays up to October 16, with October 2 among them. From October
  // 17 on, only the later part has days left, so the title changes while the key stays.
  const events = [meeting, { ...meeting, ...before, repeatUntil: '2025-10-16' }].map(
    normalizeEvent,
  );
  const own = { anniversaries, events };
  const next = { key: 'event:weekly', title: '部门例会', date: TODAY };
  expect(countdownOn(TODAY, 'event:weekly', own)).toMatchObject(next);
  const offered = countdownCandidates(TODAY, own).filter(({ kind }) => kind === 'event');
  expect(offered).toMatchObject([next]);
  const later = countdownOn('2025-10-17', 'event:weekly', own);
  expect(later).toMatchObject({ title: '项目例会', date: '2025-10-23' });
});

test('what can be pinned comes in the order of its dates, events of a year and a day included', () => {
  const candidates = countdownCandidates(TODAY, own);
  const dates = candidates.map(({ date }) => date);
  // Sorting works on a copy, since sort would otherwise reorder the very list it is compared with.
  expect(dates).toEqual([...dates].sort());
  const keys = candidates.map(({ key }) => key);
  // "over" has no day to come and "far" is a day too late, though countdownOn still finds "far" by
  // its key.
  expect(keys.filter((key) => key.startsWith('event:'))).toEqual(['event:a:b', 'event:near']);
  // On one day the user's own goes before the festivals.
  expect(keys.indexOf('ann:ma')).toBeLessThan(keys.indexOf('fest:中秋节'));
});

// With no pins, the holiday comes first, then anniversaries, and festivals only fill what is left
// of three places: the wedding day goes before the nearer 中秋节. Events are not picked. Pins keep
// their own order, and one whose anniversary is gone drops out.
test.each([
  [[], own, TODAY, ['holiday', 'ann:ma', 'ann:wedding']],
  [[], { anniversaries: [], events }, TODAY, ['holiday', 'fest:中秋节', 'fest:重阳节']],
  [[], { anniversaries: [], events }, '2098-12-01', ['fest:冬至', 'fest:腊八节', 'fest:小年']],
  [['fest:冬至', 'ann:deleted', 'ann:ma'], own, TODAY, ['fest:冬至', 'ann:ma']],
])('with the pins %j and %o it counts down from %s to %j', (pins, days, today, keys) => {
  const { auto, items } = buildCountdownFeed(today, { pins, ...days });
  expect(items.map(({ key }) => key)).toEqual(keys);
  expect(auto).toBe(pins.length === 0);
});

// The document holds three dates for each item. On April 5 the 清明 break has already begun, so the
// next is 劳动节, 26 days away; by October 7 all three holidays are past and the item says nothing.
test.each([
  // The first of its holidays runs already.
  ['2025-02-02', ['清明放假 61', '妈妈生日 246']],
  ['2025-04-05', ['劳动节放假 26', '妈妈生日 184']],
  ['2025-10-07', [null, '妈妈生日 353']],
])('a document that was built in February says on %s: %j', (day, told) => {
  const pins = ['holiday', 'ann:ma', 'ann:deleted'];
  const { auto, items } = buildCountdownDocument('2025-02-02', { pins, ...own });
  const found = items.map((item) => countdownIn(item, day));
  expect(found.map((next) => next && `${next.title} ${next.daysLeft}`)).toEqual(told);
  expect(auto).toBe(false);
});

// An event that doesn't repeat has no second date, so its list ends after one.
test('a document of everything has the next two dates of each', () => {
  const { items } = buildCountdownAll(TODAY, own);
  const datesOf = (key: string) => items.find(({ k }) => k === key)?.o.map(({ d }) => d);
  expect(datesOf('holiday')).toEqual(['2026-01-01', '2026-02-15']);
  expect(datesOf('event:near')).toEqual(['2026-10-03']);
});
