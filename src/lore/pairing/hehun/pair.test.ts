import { describe, expect, it, test } from 'vitest';
import { type Anniversary, normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { hehunPayload, hehunReading } from './history';
import { comparePair, firstPair, isSamePerson, type Pair } from './pair';

const HOME = { longitude: 120, utcOffset: 8 };

const birthday = (id: string, gender: 'male' | 'female', startYear = 1990): Anniversary =>
  normalizeAnniversary({
    id,
    name: id,
    kind: 'birthday',
    calendar: 'solar',
    startYear,
    month: 5,
    day: 1,
    gender,
  });

const [ming, gang, lan, mei] = [
  birthday('明', 'male'),
  birthday('刚', 'male'),
  birthday('兰', 'female'),
  birthday('梅', 'female'),
];
const [blank, blankToo] = firstPair([], undefined, HOME);

it.each([
  ['nobody is saved', [], undefined, ['', '']],
  ['nobody is given', [lan, ming, gang], undefined, ['明', '兰']],
  ['a woman is given', [ming, lan, mei], '梅', ['明', '梅']],
  ['only women are saved', [lan, mei], '兰', ['梅', '兰']],
  ['only men are saved', [ming, gang], '刚', ['刚', '明']],
  ['one who is gone is given', [gang, mei], '明', ['刚', '梅']],
  ['the user is known', [ming, lan, gang, mei], undefined, ['刚', '兰'], '刚'],
  ['a woman is given and the user known', [ming, gang, mei], '梅', ['刚', '梅'], '刚'],
])('who stands on the two sides when %s', (_, people, id, names, selfId = '') => {
  expect(firstPair(people, id, { ...HOME, selfId }).map(({ name }) => name)).toEqual(names);
});

it.each([
  ['爸爸', ['爸爸', '妈妈']],
  ['女儿', ['爸爸', '女儿']],
])('%s is first compared with who is nearest in age', (id, names) => {
  const family = [
    birthday('外婆', 'female', 1936),
    birthday('女儿', 'female', 2021),
    birthday('爸爸', 'male', 1962),
    birthday('妈妈', 'female', 1964),
  ];
  const pair = firstPair(family, id, { ...HOME, selfId: '女儿' });
  expect(pair.map(({ name }) => name)).toEqual(names);
});

describe('the same person on both sides', () => {
  const { id: _, ...lanOfOld } = firstPair([lan], undefined, HOME)[1];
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
    expect(isSamePerson([blank, blankToo])).toBe(false);
  });
});

test('a comparison is kept under the names of the two, and opens as it was', () => {
  const pair: Pair = [blank, firstPair([lan], undefined, HOME)[1]];
  const result = comparePair(pair);
  const { title, payload } = hehunReading(pair, result);
  expect(title).toBe(`合婚 · 男方 × 兰 · ${result.score}分`);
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
  const payload = hehunPayload({ a: blank, b: { ...blank, ...changes } });
  expect(payload?.b).toEqual(read && { ...blank, ...read });
});
