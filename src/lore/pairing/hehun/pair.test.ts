/*
 * Tests how the two people are chosen, told apart, stored and reopened. The fixtures are
 * normalized birthdays that firstPair turns into sides. The later tests change single fields of
 * such a side to reach one edge at a time. The round trip at the end ties choosing, comparing and
 * the history together.
 */
import { describe, expect, it, test } from 'vitest';
import { type Anniversary, normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { hehunPayload, hehunReading } from './history';
import { comparePair, firstPair, grownPeople, isSamePerson, offeredTo, type Pair } from './pair';

const HOME = { longitude: 120, utcOffset: 8 };

/**
 * The id doubles as the name, so the expected lists can be read directly. Everybody is born on
 * 1990-05-01 unless a test spreads changes over the record.
 */
const birthday = (id: string, gender: 'male' | 'female'): Anniversary =>
  normalizeAnniversary({
    id,
    name: id,
    kind: 'birthday',
    calendar: 'solar',
    startYear: 1990,
    month: 5,
    day: 1,
    gender,
  });

const ming = birthday('明', 'male');
const lan = birthday('兰', 'female');
/**
 * With no birthdays to choose from, both sides come out blank: no id, and an empty name and date.
 */
const [nobody, nobodyElse] = firstPair([], undefined, HOME);
const stranger = { ...nobody, date: '1990-01-01' };

it.each([
  ['nobody is known', undefined, '', ['', '']],
  ['the user is known', undefined, '明', ['明', '']],
  ['somebody’s page leads there', '兰', '明', ['', '兰']],
  ['that one is gone', '梅', '明', ['明', '']],
])('only one of the two is filled in: %s', (_, id, selfId, names) => {
  const pair = firstPair([ming, lan], id, { ...HOME, selfId });
  // The place in the list shows the side, male first. 兰 therefore lands second although she is the
  // one given, and an id that matches nobody falls back to the user.
  expect(pair.map(({ name }) => name)).toEqual(names);
});

it('somebody is offered those of their own age first, and not themselves', () => {
  const grandmother = { ...birthday('姥姥', 'female'), startYear: 1936 };
  const mother = { ...birthday('妈妈', 'female'), startYear: 1962 };
  const people = [ming, grandmother, mother, lan];
  const [chosen] = firstPair(people, ming.id, HOME);
  // Measured from 1990 the gaps are 0 for 兰, 28 for 妈妈 and 54 for 姥姥. 明 would also be at 0, but
  // the chosen person is put last.
  expect(offeredTo(chosen, people)).toEqual([lan, mother, grandmother, ming]);
  // A blank side has no id to measure from, so the list keeps its order.
  expect(offeredTo(nobody, people)).toEqual(people);
});

it('nobody under eighteen is offered', () => {
  const people = [ming, { ...lan, startYear: 2008 }] as Anniversary[];
  const countOn = (today: string) => grownPeople(people, today).length;
  // 兰, now born on 2008-05-01, turns eighteen on the second of these days and counts from that
  // very day.
  expect(['2026-04-30', '2026-05-01'].map(countOn)).toEqual([1, 2]);
});

describe('the same person on both sides', () => {
  // Drops the id so that each row can set its own. Equal ids settle the matter even when other
  // fields differ; without them name, date, time and calendar must all agree.
  const { id: _, ...lanOfOld } = firstPair([lan], lan.id, HOME)[1];
  it.each([
    ['one saved birthday, its hour left out once', ['1', '1'], { hourKnown: false }, true],
    ['namesakes born on other days', ['1', '2'], { date: '1991-01-01' }, false],
    ['a saved birthday and one from the history', [undefined, '1'], {}, true],
    ['the same figures on the other calendar', [undefined, '1'], { calendar: 'lunar' }, false],
  ] as const)('%s', (_name, [a, b], changes, same) => {
    expect(
      isSamePerson([
        { ...lanOfOld, id: a },
        { ...lanOfOld, id: b, ...changes },
      ]),
    ).toBe(same);
  });

  it('is not found in two births without a name', () => {
    expect(isSamePerson([stranger, { ...nobodyElse, date: stranger.date }])).toBe(false);
  });
});

test('a comparison is kept under the names of the two, and opens as it was', () => {
  const pair: Pair = [stranger, firstPair([lan], lan.id, HOME)[1]];
  const result = comparePair(pair);
  const { title, payload } = hehunReading(pair, result);
  // The stranger has no name, so the title uses the label of the side.
  expect(title).toBe(`合婚 · 男方 × 兰 · ${result.score}分`);
  // Going through JSON leaves only what a stored record can hold, and the reopened pair must still
  // give an equal result.
  const opened = hehunPayload(JSON.parse(JSON.stringify(payload)));
  expect(opened && comparePair([opened.a, opened.b])).toEqual(result);
});

it.each([
  [
    { hourKnown: false, time: undefined },
    { hourKnown: false, time: '12:00' },
  ],
  [{ time: undefined }, undefined],
  [{ time: '25:00' }, undefined],
  [{ date: '1990-1-1' }, undefined],
  [
    { gender: null, longitude: '120' },
    { gender: 'male', longitude: null },
  ],
  [
    { longitude: 1e300, utcOffset: 99 },
    { longitude: null, utcOffset: 8 },
  ],
])('a stored side with %o', (changes, read) => {
  const payload = hehunPayload({ a: stranger, b: { ...stranger, ...changes } });
  // An unreadable side makes the whole payload null, so the left is undefined, just as `read` is
  // in those rows.
  expect(payload?.b).toEqual(read && { ...stranger, ...read });
});
